#include "building/floorPlan.hpp"
#include "building/objectScript.hpp"
#include "company/mainScript.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/view/camera.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/roomButton.hpp"
#include "hud/tutorialGuide.hpp"
#include "interface/canvasScript.hpp"
#include "interface/overWorld.hpp"
#include "rooms/roomScript.hpp"
#include <numbers>

namespace {

constexpr float gap = 4;                             // canvas units between any two things
constexpr float smallestSign = 32, largestSign = 48; // canvas units
constexpr float signMetres = 1.2f;                   // between those, a sign is as wide as so much floor
constexpr float stalkWidth = 10;
constexpr float nudge = 6, farthestNudge = 180; // of a sign that makes way
constexpr float sample = 12; // between the points for which it is found out what a panel hides

constexpr float calm = 0.5f;    // seconds that the view rests before panels come out of hiding
constexpr float slowest = 0.2f; // metres a second; the view swings out below that

// The parts of the HUD that are always there.
const Name cards[] = {"Company Bar", "Time Bar", "Market Cards", "Games on Sale", "Main Bar", "View Bar"};

// On which side of its sign something hangs: -1 is left or below, 1 right or above, 0 in the middle, and a
// half is flush with one edge.
using Side = glm::vec2;
constexpr Side above{0, 1}, below{0, -1};
constexpr Side panelSides[] = {above,       {0.5f, 1}, {-0.5f, 1}, {1, 0}, {-1, 0},    {1, -0.5f},
                               {-1, -0.5f}, {1, 0.5f}, {-1, 0.5f}, below,  {0.5f, -1}, {-0.5f, -1}};

Rect Beside(const Rect& sign, glm::vec2 size, Side side) {
    const glm::vec2 outside = (sign.size + size) / 2.f + gap, flush = size - sign.size;
    const glm::vec2 shift = side * glm::mix(flush, outside, glm::equal(glm::abs(side), Side(1)));
    return {sign.middle() + shift - size / 2.f, size};
}

Rect Around(const Rect& a, const Rect& b) {
    const glm::vec2 low = glm::min(a.at, b.at);
    return {low, glm::max(a.at + a.size, b.at + b.size) - low};
}

// Whose panel the player would miss most comes first.
auto Rank(const roomButton* button) {
    const roomScript& room = *button->rS_;
    return std::tuple(!room.IsGameWaiting(), room.workID == -1 && room.consoleID == -1, !room.IsOnWork(),
                      room.ID);
}

// Keeps what floats over the rooms from covering each other. From afar the signs are smaller and make way for
// each other. A status panel hangs on that free side of its sign where it hides least of the rooms, and stays
// there until its job ends, the zoom changes, a new sign needs the place, or the view comes to rest where the
// HUD or the edge of the screen hides it. If no side is free, it folds into a bar on the sign until the
// pointer rests there.
class roomButtonSpacing : public Component {
public:
    static constexpr int place = roomSigns::placed;

    void step(float seconds) override {
        shown_->signs.clear();
        shown_->panels.clear();
        floating_.clear();
        taken_.clear();
        seats_.clear();
        for (Object* child : object().children())
            if (const Ref<roomButton> button = child->get<roomButton>();
                button && button->rS_ && Widget::of(child)->visible())
                floating_.push_back({.button = button.get(), .whole = Widget::of(child)});
        if (floating_.empty()) return;
        std::ranges::sort(floating_, {}, [](const Floating& one) { return Rank(one.button); });

        const Canvas& canvas = *object().get<Canvas>();
        // Nothing may cover somebody whom the tutorial asks to click.
        const tutorialGuide& guide = *Main<tutorialGuide>();
        if (guide.target.floor && !guide.target.widget && guide.highlight->shown())
            taken_.push_back(AreaOn(canvas, *guide.highlight));
        finished_ = AreaOn(canvas, Main<interfaceScript>()->interface_Objects[Hud::finishedWork]);
        if (!finished_.empty()) taken_.push_back(finished_);
        const glm::vec2 extent = canvas.area().size, pixels = extent / canvas.unitsPerPixel();
        const glm::vec3 corner = FloorAt({});
        const bool rests = glm::distance(std::exchange(corner_, corner), corner) < slowest * seconds;
        rested_ = rests ? rested_ + seconds : 0;
        screen_ = {{}, extent};
        across_ = (FloorAt({pixels.x, 0}) - corner_) / extent.x;
        up_ = (FloorAt({0, pixels.y}) - corner_) / extent.y;

        const float metre = extent.y / (2 * Camera::current()->size);
        if (std::exchange(metre_, metre) != metre)
            object().each<roomButton>([](roomButton& button) { button.panelSide.reset(); });
        const float signSize = std::round(std::clamp(signMetres * metre, smallestSign, largestSign));
        shown_->size = signSize;
        for (Floating& one : floating_)
            PlaceSign(one, signSize);
        for (Floating& one : floating_) {
            HangDesks(one);
            shown_->signs.push_back(one.withDesks);
        }
        if (rested_ > calm && Main<mainScript>()->menuState == MenuState::none) LeaveHiding();
        for (Floating& one : floating_)
            KeepSide(one);
        for (Floating& one : floating_)
            HangPanel(one);
    }

private:
    struct Floating {
        roomButton* button;
        Widget* whole;
        Rect sign{}, withDesks{};
        glm::vec2 panel{0}; // its size, if it has one to show
        bool hangs = false; // its panel has a place
    };
    struct Seat {
        glm::vec2 head, bar;
    };

    // A finished game's panel holds the button that releases it, so it is never folded.
    static bool KeepsPanel(const roomButton& button) {
        return button.panel->shown() && button.release->shown();
    }

    bool Free(const Rect& area) const {
        const Rect wide = area.inset(0.5f - gap);
        return std::ranges::none_of(taken_, [&](const Rect& other) { return !wide.common(other).empty(); });
    }

    bool Take(const Rect& area) {
        const bool free = Free(area);
        if (free) taken_.push_back(area);
        return free;
    }

    // The shortest way to a free place, which is then taken.
    glm::vec2 MakeWay(const Rect& area) {
        constexpr int directions = 8;
        if (Take(area)) return {};
        for (float far = nudge; far <= farthestNudge; far += nudge)
            for (int i = 0; i < directions; ++i) {
                const float angle = 2 * std::numbers::pi_v<float> * float(i) / directions;
                const glm::vec2 way = far * glm::vec2(std::sin(angle), std::cos(angle));
                if (Take(area.moved(way))) return way;
            }
        return {};
    }

    // The icons of finished work lie in front of the rooms. What would be behind them rises above: further
    // down it would only hide behind the main bar.
    glm::vec2 Rise(const Rect& area) const {
        const bool behind = !finished_.common(area.inset(-gap)).empty();
        return {0, behind ? finished_.top() + gap - area.bottom() : 0};
    }

    // Whoever chooses a room clicks what lies on it, so no sign may lie on another one then.
    glm::vec2 StayOnFloor(const Rect& home) {
        const glm::vec2 way{0, -home.size.y / 2};
        taken_.push_back(home.moved(way));
        return way;
    }

    void PlaceSign(Floating& one, float signSize) {
        roomButton& button = *one.button;
        button.button->size(glm::vec2(signSize));
        const glm::vec2 size = SizeOf(*one.whole);
        const Rect home{button.home - glm::vec2(size.x / 2, 0), size};
        const Rect area =
            KeepsPanel(button) ? Around(home, Beside(home, SizeOf(*button.panel), above)) : home;
        const glm::vec2 rise = Rise(area),
                        way = button.IsChoice() ? StayOnFloor(home) : rise + MakeWay(area.moved(rise));
        one.sign = one.withDesks = home.moved(way);
        if (button.panel->shown()) one.panel = SizeOf(*button.panel);
        one.whole->at(button.home + way);
    }

    void HangDesks(Floating& one) {
        Widget& desks = *one.button->deskRow;
        if (!desks.shown() || desks.alpha() == 0) return;
        const Rect area = Beside(one.sign, SizeOf(desks), below);
        const bool fits = Take(area);
        if (fits) one.withDesks = Around(one.sign, area);
        Hang(one, desks, area, fits);
    }

    static Rect PanelOn(const Floating& one, Side side) {
        return Beside(side.y == 1 ? one.sign : one.withDesks, one.panel, side);
    }

    bool InSight(const Rect& area) const {
        return screen_.contains(area.at) && screen_.contains(area.at + area.size) &&
               std::ranges::all_of(shown_->cards,
                                   [&](const Rect& card) { return card.common(area).empty(); });
    }

    void LeaveHiding() {
        rested_ = 0;
        shown_->cards.clear();
        if (const Ref<Object> hud = world().find("HUD"))
            for (const Name& name : cards)
                if (Widget& card = hud->get<Widget>()->part(name); card.visible())
                    shown_->cards.push_back(card.area());
        if (Widget& note = *Main<tutorialGuide>()->tutorialObject; note.visible())
            shown_->cards.push_back(AreaOn(*object().get<Canvas>(), note));
        for (const Floating& one : floating_)
            if (std::optional<Side>& side = one.button->panelSide; side && !InSight(PanelOn(one, *side)))
                side.reset();
    }

    void KeepSide(Floating& one) {
        std::optional<Side>& side = one.button->panelSide;
        const bool reserved = KeepsPanel(*one.button); // together with its sign
        if (reserved) side = above;
        one.hangs = reserved || (side && one.button->panel->shown() && Take(PanelOn(one, *side)));
    }

    void ChooseSide(Floating& one) {
        int least = std::numeric_limits<int>::max();
        for (const Side side : panelSides) {
            const Rect area = PanelOn(one, side);
            const int hidden = InSight(area) && Free(area) ? Hides(area) : least;
            if (hidden >= least) continue;
            least = hidden;
            one.button->panelSide = side;
            one.hangs = true;
        }
        if (one.hangs) Take(PanelOn(one, *one.button->panelSide));
    }

    // How much of the rooms lies behind an area. Whoever works there counts the most.
    int Hides(const Rect& area) {
        constexpr int worker = 40; // samples
        if (seats_.empty()) FindSeats();
        int hidden = worker * int(std::ranges::count_if(seats_, [&](const Seat& seat) {
                         return area.contains(seat.head) || area.contains(seat.bar);
                     }));
        const floorPlan& plan = *Main<floorPlan>();
        for (float x = area.left() + sample / 2; x < area.right(); x += sample)
            for (float y = area.bottom() + sample / 2; y < area.top(); y += sample)
                hidden += plan.at(CellOf(corner_ + x * across_ + y * up_)).roomID != 0;
        return hidden;
    }

    // Where people sit, as it is seen. Somebody is hidden if a panel covers the head or the bar above it.
    void FindSeats() {
        constexpr glm::vec3 head(0, 1, 0), bar(0, 2.5f, 0);
        const auto seen = [units = object().get<Canvas>()->unitsPerPixel()](const glm::vec3& place) {
            return glm::vec2(Camera::current()->project(place)) * units;
        };
        for (const Floating& one : floating_)
            for (const Ref<objectScript>& piece : one.button->rS_->objectScripts)
                if (const Ref<Object> seat = piece && piece->isDesk ? piece->Waypoint() : nullptr)
                    seats_.push_back({seen(seat->worldPosition() + head), seen(seat->worldPosition() + bar)});
    }

    void HangPanel(Floating& one) {
        Widget& panel = *one.button->panel;
        if (!panel.shown()) {
            one.button->brief->show(false);
            return one.button->stalk->show(false);
        }
        // The buttons that choose a room are in its way only for a moment.
        if (!one.hangs && Main<mainScript>()->menuState == MenuState::none) ChooseSide(one);
        const Rect area = PanelOn(one, one.hangs ? *one.button->panelSide : above);
        Hang(one, panel, area, one.hangs);
        one.button->brief->show(!one.hangs);
        one.button->stalk->show(panel.visible());
        if (panel.visible()) shown_->panels.push_back(area);

        const glm::vec2 from = one.sign.middle(),
                        to = glm::clamp(from, area.at + stalkWidth, area.at + area.size - stalkWidth);
        const Rect stalk = Around({from}, {to}).inset(-stalkWidth / 2);
        one.button->stalk->at(stalk.at - one.sign.at);
        one.button->stalk->size(glm::round(stalk.size));
    }

    static void Hang(const Floating& one, Widget& part, const Rect& area, bool fits) {
        const bool pointed = one.whole->hovered();
        part.at(area.at - one.sign.at);
        part.scale(fits || pointed);
        if (pointed && !fits && !Main<mainScript>()->showRoomOptions) one.whole->object().toFront();
    }

    float metre_ = 0;                // in canvas units
    glm::vec3 corner_, across_, up_; // the floor behind the canvas: its lower left, and the way for each unit
    std::vector<Floating> floating_;
    std::vector<Rect> taken_;
    std::vector<Seat> seats_; // found only while a panel looks for its place
    float rested_ = 0;        // seconds since the view has moved, or panels have come out of hiding
    Rect screen_;
    Rect finished_; // the icons of finished work
    Main<roomSigns> shown_;
};

const auto known = component<roomButtonSpacing>();

} // namespace
