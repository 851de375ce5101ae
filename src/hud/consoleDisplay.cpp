/*
 * Shows one of two consoles, the handheld or the other, by the ids that mainScript keeps for them.
 * Each step first settles which of them can be shown and hides the panel if neither can. It then
 * moves the two sales counters in every frame, but renews the rest only twice a second or when
 * another console comes up.
 */
#include "company/mainScript.hpp"
#include "games/gameMenuScripts.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "market/platformScript.hpp"
#include "text/figures.hpp"

// The figures of the studio's console or handheld, beside the building for as long as one is on the market.
class consoleDisplay : public Component {
public:
    static constexpr int place = Place::interface;

    // Only turns the wish around. The next step turns it back if nothing of that kind is on sale.
    void SwitchKonsole() {
        handheld_ = !handheld_;
        ifS_->interface_Objects[Hud::console].play("open");
    }

    void step(float seconds) override {
        const WidgetList& hud = ifS_->interface_Objects;
        // True if only the handheld is on sale, false if only the other is or neither.
        if (!Sold(handheld_)) handheld_ = bool(Sold(true)) && !Sold(false);
        const Ref<platformScript> shown = Sold(handheld_), other = Sold(!handheld_);
        hud[Hud::console].show(bool(shown));
        if (!shown) return;
        hud[Hud::consoleSwitch].show(bool(other));
        if (other) hud[Hud::consoleSwitch].picture(other->pic_sprite);

        // The counters close in by a tenth, sixty times a second.
        const float left = std::pow(0.9f, 60 * seconds);
        // The counter is a reference into the platform itself, so it goes on from there after a
        // switch. From 0 towards 1000 it reaches 100 after a sixtieth of a second and 190 after
        // two, in however many frames.
        const auto count = [&](size_t label, float& counter, int figure) {
            counter = std::lerp(float(figure), counter, left);
            hud[label].text(Amount(std::llround(counter)));
        };
        count(Hud::consoleSold, shown->verkauftInsgesamt_Show, shown->verkauftInsgesamt);
        count(Hud::consoleSoldWeek, shown->verkauftWoche_Show, shown->verkauftWoche);

        // Remembers the new ID at once, so a switch forces one renewal and not one in each frame.
        const bool another = std::exchange(showConsoleID, shown->ID) != shown->ID;
        // The time is added before the comparison, so it counts in either case.
        if ((updateKonsoleTimer += seconds) < slowly && !another) return;
        updateKonsoleTimer = 0;
        const float hype = gameMenuScripts::GetHype(shown->marketing);
        hud[Hud::consolePicture].picture(shown->pic_sprite);
        hud[Hud::consoleName].text(shown->platformName);
        hud[Hud::consoleShare].text(Percent(shown->marketshare, 2));
        hud[Hud::consoleQuality].fill(shown->qualitaet / 100);
        hud[Hud::consoleSize].picture(mS_->spriteSizes[shown->maxSize]);
        hud[Hud::consoleMarketing].fill(hype / 100);
        hud[Hud::consoleMarketingPercent].text(Percent(hype));
    }

private:
    static constexpr float slowly = 0.5f; // seconds between two looks at what hardly changes

    // An id of -1, an unfinished console and a removed one all give null, so step needs one test
    // for them.
    Ref<platformScript> Sold(bool handheld) const {
        const int id = handheld ? mS_->myHandheld : mS_->myPlatform;
        const Ref<platformScript> console = id == -1 ? nullptr : world().find<platformScript>(id);
        return console && console->complete && !console->removed ? console : nullptr;
    }

    bool handheld_ = false;
    int showConsoleID = -1; // the one whose figures stand there
    float updateKonsoleTimer = 0;
    Main<mainScript> mS_;
    Main<interfaceScript> ifS_;
};

static const auto known = component<consoleDisplay>().calls<&consoleDisplay::SwitchKonsole>();
