/*
 * Shows what floats over the building: icons over employees, speech bubbles, rising markers for
 * work points, and the light on whoever is pointed at. Icons, bubbles and markers are placed by
 * Float in each step. Icons and bubbles belong to one employee, which the functions at the end
 * hand over right after making them, and they destroy themselves when it is gone. Markers come
 * from a pool: one switches itself off when its time is over, and ShowWorkPoint takes it again.
 */
#include "staff/overlays.hpp"
#include "company/hue.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "company/templates.hpp"
#include "engine/input/input.hpp"
#include "engine/view/highlight.hpp"
#include "interface/overWorld.hpp"
#include "rooms/workPointKind.hpp"
#include "staff/characterScript.hpp"
#include "staff/pathfindScript.hpp"
#include "text/textScript.hpp"

namespace {

const Main<mainScript> mS_;
const Main<roomSigns> obstacles;

Object& MakeOverlay(size_t prefab, const Ref<Widget>& canvas = mS_->CanvasOverlays) {
    return mS_->prefabsGUI.at(prefab).make(&canvas->object());
}

// Shows a widget over a place, as long as nothing else has the player's attention.
bool Float(Object& overlay, const glm::vec3& place, Way way, bool wanted = true, glm::vec2 shift = {}) {
    // Hiding sets the scale to 0 and leaves the object active. PlaceOver is only asked when the
    // overlay may be shown at all, and its own refusal hides the widget too.
    Widget& widget = *overlay.get<Widget>();
    const bool shown = wanted && mS_->ShowsOverlays() && PlaceOver(widget, place, way, shift);
    widget.scale(shown);
    return shown;
}

// How far somebody is with the next work point, and what it needs or lacks; with Ctrl, its group.
class characterIcons : public Component {
public:
    static constexpr int place = roomSigns::after;
    Ref<characterScript> cS_;
    Ref<Widget> boss, sick, need, workBar, group, bestSkill;

    // Puts it in its place before any time has passed. As the timer begins at 1, the icons are set
    // in the same call if the employee is seen.
    void start() override { step(0); }

    void step(float seconds) override {
        if (!cS_) return object().destroy();
        if (!Float(object(), cS_->OverHead(), Way::nearest, cS_->seen && !cS_->grabbed)) {
            updateIconTimer = 1; // whatever has changed meanwhile shows at once when it is back
            // Hidden here as well, so that with Ctrl still held the sign is filled in anew when it
            // returns.
            group->show(false);
            return;
        }
        updateIconTimer += seconds;
        // Twice a second is enough for the icons; the work bar below follows in each step.
        if (updateIconTimer >= 0.5f) SetIcon();

        workBar->show(cS_->HasWork());
        // From afar the desks lie close together.
        workBar->size({std::round(obstacles->size * 0.75f), 0});
        workBar->fill(cS_->arbeitsfortschritt / 100);

        const bool asked = input().ctrlHeld();
        // Filled in only when the sign appears. A change of group or skills while Ctrl stays down
        // shows at the next press.
        if (asked && !group->shown()) SetBestSkill();
        group->show(asked);
    }

private:
    // Of `bmpCharIcons`; -1 is none.
    int Need() const {
        // The values are positions in the list of pictures, counted up from `wc` = 1 to `unhappy`
        // = 12, so the order here must match that list.
        enum {
            none = -1,
            wc = 1,
            arcade,
            drink,
            armchair,
            snack,
            bin,
            cabinet,
            copier,
            music,
            noRoom,
            noDesk,
            unhappy
        };
        // Indexed by the errand, so its order must follow that of the kinds of break. The one
        // without a picture falls through to the tests below.
        constexpr int byBreak[kindsOfBreak] = {arcade, wc,  drink, cabinet, cabinet, armchair,
                                               snack,  bin, none,  copier,  music};
        // A break comes before a missing desk, and that before discontent, because there is room
        // for one picture only.
        if (const int errand = int(cS_->pfS_->errand); errand < kindsOfBreak && byBreak[errand] != none)
            return byBreak[errand];
        // Whoever is still falling can't have claimed a desk yet, so the complaint waits for the
        // landing.
        if (!cS_->oS_ && cS_->object().position().y <= 0) return cS_->rS_ ? noDesk : noRoom;
        return cS_->unzufrieden ? unhappy : none;
    }

    void SetIcon() {
        updateIconTimer = 0;
        boss->show(cS_->ID == characterScript::player);
        sick->show(cS_->krank > 0);
        need->show(Need() >= 0);
        need->picture(mS_->bmpCharIcons[Need()]);
    }

    void SetBestSkill() {
        constexpr const char* signs[trades] = {"Icons/gameplay", "Icons/technique", "Icons/graphics",
                                               "Icons/sound", "Icons/office"};
        // Among equals max_element returns the first, so a tie goes to the trade that stands
        // earlier in skillFields. `signs` has to keep the same order.
        const Skill* best = std::max_element(skillFields, skillFields + trades,
                                             [this](Skill a, Skill b) { return *cS_.*a < *cS_.*b; });
        bestSkill->picture(Picture(signs[best - skillFields]));
        group->text(cS_->group > 0 ? std::to_string(cS_->group) : "-");
    }

    float updateIconTimer = 1;
};

// Something that an employee says, for five seconds.
class sprechblaseUI : public Component {
public:
    static constexpr int place = roomSigns::after;
    Ref<characterScript> cS_;
    Ref<Widget> tail;

    void start() override {
        const TextTable& quotes = Main<textScript>()->quotes;
        object().get<Widget>()->text(quotes[world().effects.whole(0, quotes.size())]);
        step(0);
    }

    void step(float seconds) override {
        // Counts the seconds of the step without regard to the game speed, so there is the same
        // time to read it at any speed.
        sprechblaseTimer += seconds;
        if (!cS_ || sprechblaseTimer > 5) return object().destroy();
        const glm::vec3 tip = cS_->OverHead() + glm::vec3(0, 0.8f, 0);
        // The first time it is visible it lies straight above its speaker, which FindRoom needs
        // for measuring. The second call of step then moves it and returns here, since `aside_` is
        // set. That shift stays for the rest of its life, so the bubble doesn't jump about.
        if (!Float(object(), tip, Way::straight, true, {aside_.value_or(0), 0}) || aside_) return;
        aside_ = FindRoom();
        step(0);
    }

private:
    // How far the bubble lies beside its speaker, so that it covers as little as possible. Its tail stays.
    float FindRoom() {
        constexpr float corner = 12, nudge = 8; // canvas units
        const Rect home = PlacedArea(*object().get<Widget>());
        // How far the tail may move from the middle and still keep 12 units from the edge: with a
        // half width of 100 and a tail of 20 that is 78.
        const float half = home.size.x / 2, reach = half - corner - SizeOf(*tail).x / 2;
        float best = 0, least = obstacles->InTheWay(home);
        // Tries 8, 16, 24 and so on, to the right before the left. Only a smaller overlap replaces
        // the best one, so among equals the nearest place wins, and staying at home wins over all
        // of them.
        for (float far = nudge; far <= half + corner; far += nudge)
            for (const float aside : {far, -far})
                if (const float bad = obstacles->InTheWay(home.moved({aside, 0})); bad < least) {
                    least = bad;
                    best = aside;
                }
        // Shifts the tail against the bubble, so that it still points at the speaker. With the
        // numbers above, a shift of 32 puts it at 58 instead of 90; for shifts beyond 78 it stops
        // at 12.
        tail->at({half - glm::clamp(best, -reach, reach) - SizeOf(*tail).x / 2, 0});
        return best;
    }

    std::optional<float> aside_;
    float sprechblaseTimer = 0;
};

// What a marker shows beside its number.
namespace Kind = WorkPointKind;
struct PointPicture {
    int kind;
    const char* picture;
};
constexpr PointPicture pointPictures[] = {
    {Kind::bugs, "Icons/bug"},
    {Kind::gameplay, "Icons/gameplay"},
    {Kind::grafik, "Icons/graphics"},
    {Kind::sound, "Icons/sound"},
    {Kind::technik, "Icons/technique"},
    {Kind::research, "Icons/research"},
    {Kind::engine, "Icons/technique"},
    {Kind::contract, "Icons/technique"},
    {Kind::fanCampaign, "Icons/fans"},
    {Kind::training, "Rooms/12"}, // that of the room
    {Kind::marketing, "Icons/office"},
    {Kind::addon, "Icons/technique"},
    {Kind::bugFixing, "Icons/bug"},
    {Kind::gameplayPolish, "Icons/gameplay"},
    {Kind::soundPolish, "Icons/sound"},
    {Kind::grafikPolish, "Icons/graphics"},
    {Kind::report, "Icons/game_report"},
    {Kind::patch, "Icons/bug"},
    {Kind::localisation, "Icons/localisation"},
    {Kind::motionCapture, "Icons/technique"},
    {Kind::console, "Icons/hardware"},
};
// StartFunction takes for granted that its search finds an entry. The assertion compares only the
// number of entries, so a new kind needs a line of its own.
static_assert(std::size(pointPictures) == Kind::count, "each kind of work needs its picture");

// One of a pool of markers. While it is idle its object is switched off.
class devPointScript : public Component {
public:
    static constexpr int place = roomSigns::after;
    Ref<Widget> kindIcon, number;

    void StartFunction(int typ, float amount, const glm::vec3& from) {
        kindIcon->picture(Picture(std::ranges::find(pointPictures, typ, &PointPicture::kind)->picture));
        // Anything above 10 shows as 10.
        number->text(std::to_string(std::min(int(RoundEven(amount)), 10)));
        number->textColor(mS_->colors.at(typ == Kind::bugs ? Hue::bad : Hue::good));
        // Place and age must be set before step(0) below: a marker that has run out keeps an age
        // of at least `life`, and would switch itself off again at once.
        from_ = from;
        age_ = 0;
        object().activate(true);
        object().toFront();
        object().get<Widget>()->play("open");
        step(0);
    }

    void step(float seconds) override {
        constexpr float life = 1.5f, rise = 2;
        // At speed 3 a marker lasts half a real second, and at speed 0 it stands still.
        age_ += seconds * float(mS_->gameSpeed);
        if (age_ >= life) return object().activate(false);
        Widget& marker = *object().get<Widget>();
        // It is opaque for the first half of its life and then fades, to one half at 1.125
        // seconds. Clearness can only make it fainter than that.
        if (Float(object(), from_ + glm::vec3(0, rise * age_, 0), Way::beside))
            marker.alpha(std::min(1 - glm::smoothstep(life / 2, life, age_),
                                  obstacles->Clearness(PlacedArea(marker))));
    }

private:
    glm::vec3 from_{0};
    float age_ = 0; // in game seconds
};

// The light on whoever is pointed at or carried: it swells and fades. It sits beside the Highlight.
class characterLightScript : public Component {
public:
    void step(float) override {
        constexpr double brightest = 0.7, perSecond = 1.1;
        const bool onStaff = mS_->menuState == MenuState::none || mS_->menuState == MenuState::carrying;
        // The remainder runs from -0.7 to 0.7 and then jumps back; without its sign this is an
        // even rise and fall between 0 and 0.7. After one second 1.1 becomes -0.3, so the glow is
        // 0.3. A full swell takes about 1.27 seconds.
        const double intensity = std::abs(std::remainder(world().seconds() * perSecond, 2 * brightest));
        object().get<Highlight>()->glow = onStaff ? float(intensity) : 0;
    }
};

using I = characterIcons;
const auto knownIcons =
    component<I>().data<&I::boss, &I::sick, &I::need, &I::workBar, &I::group, &I::bestSkill>();
const auto knownLight = component<characterLightScript>();
const auto knownBubble = component<sprechblaseUI>().data<&sprechblaseUI::tail>();
const auto knownPoint =
    component<devPointScript>().data<&devPointScript::kindIcon, &devPointScript::number>();

} // namespace

void ShowIconsOver(characterScript& employee) {
    MakeOverlay(PrefabGUI::employeeIcons).get<characterIcons>()->cS_ = employee;
}

void LetSpeak(characterScript& employee) {
    // Among the signs of the rooms, which would cover its words.
    MakeOverlay(PrefabGUI::speechBubble, mS_->CanvasRoomButtons_).get<sprechblaseUI>()->cS_ = employee;
}

// Takes the first idle marker of the pool. When all of them are busy it makes no new one, and
// returns false with nothing shown.
bool ShowWorkPoint(int kind, float amount, const glm::vec3& from) {
    static const Name tag = "DevPoint";
    for (Object& marker : world().tagged(tag)) {
        if (marker.activeSelf()) continue;
        marker.get<devPointScript>()->StartFunction(kind, amount, from);
        return true;
    }
    return false;
}
