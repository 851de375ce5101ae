#include "company/mainScript.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/view/camera.hpp"
#include "rooms/roomButton.hpp"
#include "rooms/roomScript.hpp"
#include <numbers>

namespace {

constexpr float gap = 4;                             // canvas units between any two things
constexpr float smallestSign = 32, largestSign = 48; // canvas units
constexpr float signMetres = 1.2f;                   // between those, a sign is as wide as so much floor
constexpr float stalkWidth = 10;
constexpr float nudge = 6, farthestNudge = 180; // of a sign that makes way

// On which side of its sign something hangs: -1 is left or below, 1 right or above, 0 in the middle, and a
// half is flush with one edge.
using Side = glm::vec2;
constexpr Side above{0, 1}, below{0, -1};
constexpr Side panelSides[] = {above,       {0.5f, 1}, {-0.5f, 1}, {1, 0}, {-1, 0},    {1, -0.5f},
                               {-1, -0.5f}, {1, 0.5f}, {-1, 0.5f}, below,  {0.5f, -1}, {-0.5f, -1}};

glm::vec2 SizeOf(Widget& widget) {
    const float width = widthOf(widget).wish;
    return {width, heightOf(widget, width).wish};
}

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
    return std::tuple(!room.IsGameWaiting(), !room.gS_ && !room.consoleS_, !room.IsOnWork(), room.ID);
}

// Keeps what floats over the rooms from covering each other. From afar the signs are smaller and make way for
// each other, and a status panel takes whichever side of its sign is free. If none is, it folds into a bar on
// the sign until the pointer rests there.
class roomButtonSpacing : public Component {
public:
    static constexpr int place = roomButton::place + 1;

    void step(float) override {
        floating_.clear();
        taken_.clear();
        for (Object* child : object().children())
            if (const Ref<roomButton> button = child->get<roomButton>();
                button && button->rS_ && Widget::of(child)->visible())
                floating_.push_back({.button = button.get(), .whole = Widget::of(child)});
        if (floating_.empty()) return;
        std::ranges::sort(floating_, {}, [](const Floating& one) { return Rank(one.button); });

        const float metre = object().get<Canvas>()->area().size.y / (2 * Camera::current()->size);
        const float signSize = std::round(std::clamp(signMetres * metre, smallestSign, largestSign));
        for (Floating& one : floating_)
            PlaceSign(one, signSize);
        for (Floating& one : floating_)
            HangDesks(one);
        for (Floating& one : floating_)
            HangPanel(one);
    }

private:
    struct Floating {
        roomButton* button;
        Widget* whole;
        Rect sign{}, withDesks{};
    };

    // A finished game's panel holds the button that releases it, so it is never folded.
    static bool KeepsPanel(const roomButton& button) {
        return button.panel->shown() && button.release->shown();
    }

    bool Take(const Rect& area) {
        const Rect wide = area.inset(0.5f - gap);
        if (std::ranges::any_of(taken_, [&](const Rect& other) { return !wide.common(other).empty(); }))
            return false;
        taken_.push_back(area);
        return true;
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

    void PlaceSign(Floating& one, float signSize) {
        roomButton& button = *one.button;
        button.button->size(glm::vec2(signSize));
        const glm::vec2 size = SizeOf(*one.whole);
        const Rect home{button.home - glm::vec2(size.x / 2, 0), size};
        const glm::vec2 way =
            MakeWay(KeepsPanel(button) ? Around(home, Beside(home, SizeOf(*button.panel), above)) : home);
        one.sign = one.withDesks = home.moved(way);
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

    void HangPanel(const Floating& one) {
        Widget& panel = *one.button->panel;
        if (!panel.shown()) {
            one.button->brief->show(false);
            return one.button->stalk->show(false);
        }
        const glm::vec2 size = SizeOf(panel);
        const auto on = [&](Side side) { return Beside(side.y == 1 ? one.sign : one.withDesks, size, side); };
        const Side* side = KeepsPanel(*one.button)
                               ? panelSides
                               : std::ranges::find_if(panelSides, [&](Side each) { return Take(on(each)); });
        const bool fits = side != std::end(panelSides);
        const Rect area = on(fits ? *side : above);
        Hang(one, panel, area, fits);
        one.button->brief->show(!fits);
        one.button->stalk->show(panel.visible());

        const glm::vec2 from = one.sign.middle(),
                        to = glm::clamp(from, area.at + stalkWidth, area.at + size - stalkWidth);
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

    std::vector<Floating> floating_;
    std::vector<Rect> taken_;
};

const auto known = component<roomButtonSpacing>();

} // namespace
