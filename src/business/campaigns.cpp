/*
 * Runs the campaigns of marketing and support rooms as room tasks. SetMarketing and SetFanAktion
 * pay first and then start a task, which copies the kind, the work needed and the wish to repeat.
 * Marketing raises the hype in one go when it completes, while a fan campaign wins its fans as the
 * work is done. A finished task that repeats starts its successor through the same two methods,
 * and so pays again. Neither method asks whether the money is there; the repeating tasks do so
 * before they call.
 */
#include "business/campaigns.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/gameScript.hpp"
#include "games/gameTask.hpp"
#include "market/platformScript.hpp"
#include "rooms/savedTask.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

static const auto knownMarketing =
    component<marketingScript>()
        .data<&marketingScript::marketing_preis, &marketingScript::marketing_needpoints>();
static const auto knownSupport =
    component<supportScript>().data<&supportScript::fanaktion_preis, &supportScript::fanaktion_auswirkung>();

// ---- Marketing

const std::string& Advertised::Name() const {
    // A game takes precedence over a console. One of them must be set, since the console is used
    // unasked.
    return game ? game->gameName : console->platformName;
}

// Hands out the field itself, so that a finished campaign can write to it.
float& Advertised::Hype() const {
    return game ? game->marketing : console->marketing;
}

class aktivMarketingScript : public GameTask {
public:
    aktivMarketingScript() : GameTask(&RoomJobs::marketingID) {}

    int typ = 0;
    int konsoleID = 0;    // in place of a game
    bool maxHype = false; // it repeats only until the hype is full

    // The game or console may be gone while the room still works, hence the empty title.
    std::string Title() const override { return Target() ? Target().Name() : ""; }
    Picture Icon() const override { return marketingScript::Icon(typ); }
    bool ShowsRepeat() const override { return automatic && Game(); }

private:
    Advertised Target() const {
        return {Game(), konsoleID > 0 ? world().find<platformScript>(konsoleID) : nullptr};
    }

    // Taken from the price list by kind, as the task doesn't remember what was paid.
    int64_t Refund() const override { return markS_->marketing_preis[typ]; }
    bool Pointless() const override { return !Target() || (Game() && Game()->verkaufEnde); }

    void Complete() override {
        const Advertised target = Target();
        const int price = markS_->marketing_preis[typ];
        const float cap = marketingScript::HypeCap(typ);
        float& hype = target.Hype();
        // The inner limit stops the gain at the cap, the outer one keeps hype that is already
        // beyond it. With a cap of 5000 and a gain of 1000, 4800 becomes 5000, while 12000 stays
        // 12000.
        hype = std::max(hype, std::min(hype + markS_->Hype(typ), cap));
        if (target.game) target.game->ausgaben_marketing += price;
        Announce(Caption("Marketing"), tS_->marketing[typ], target.Name());
        // At the cap another round would add nothing, so it ends there. SetMarketing may still
        // decline if the hype is to be filled and is full.
        if (automatic && hype < cap && mS_->money >= price && !(target.console && target.console->removed))
            markS_->SetMarketing(roomID, target, typ, true, maxHype);
    }

    Main<marketingScript> markS_;
};

using Advert = aktivMarketingScript;
static const auto knownAdvert = component<Advert>();
// The kind is held to 0 to 5, because it indexes the price lists, the caps and the texts.
static const auto savedAdverts = taskRecords<Advert>("marketing_", "marketingpunkte")
                                     .fields<&Advert::gameID, Within{&Advert::typ, 0, campaignKinds - 1}>()
                                     .field<&Advert::automatic>("autorepeat")
                                     .fields<&Advert::maxHype>()
                                     .later()
                                     .fields<&Advert::konsoleID>();

Picture marketingScript::Icon(int kind) {
    return Picture("Campaigns/" + std::to_string(kind));
}

float marketingScript::HypeCap(int kind) {
    // The last kind has no cap that matters, so its repeats end for want of money or by the other
    // conditions.
    constexpr float caps[campaignKinds] = {5000,  10000, 15000,
                                           20000, 30000, std::numeric_limits<float>::max()};
    return caps[kind];
}

bool marketingScript::IsNeedless(const Advertised& target, bool repeat, bool maxHype) {
    return repeat && maxHype && gameMenuScripts::GetHype(target.Hype()) >= 100;
}

void marketingScript::SetMarketing(int roomID, Advertised target, int kind, bool repeat, bool maxHype) const {
    // Asked before the money is taken, so a needless campaign costs nothing.
    if (IsNeedless(target, repeat, maxHype)) return;
    Main<mainScript>()->AddMoney(AusgabenMarketing, marketing_preis[kind]);
    Advert& task = GameTask::Start<Advert>(roomID, target.game ? target.game->ID : 0);
    // Either gameID or konsoleID is set and the other is 0; Target tells by this which one is
    // meant.
    task.konsoleID = target.game ? 0 : target.console->ID;
    task.typ = kind;
    // The same number decides the gain: 100 work points bring 1000 hype.
    task.punkteMax = marketing_needpoints[kind];
    task.automatic = repeat;
    task.maxHype = maxHype;
}

// ---- Fans

class fanaktionScript : public RoomTask {
public:
    fanaktionScript() : RoomTask(&RoomJobs::fanaktionID) {}

    int typ = 0;

    std::string Title() const override { return tS_->fanAktion[typ]; }
    Picture Icon() const override { return supportScript::Icon(typ); }
    void Work(int, float amount) override {
        // Summed as a double, since a float can't hold every whole number above 16,777,216.
        mS_->fans = Whole(double(mS_->fans) + amount);
        Entwicklung(amount);
    }

private:
    int64_t Refund() const override { return supS_->fanaktion_preis[typ]; }
    void Complete() override {
        Announce(Labelled(Caption("Fan campaign finished"), tS_->fanAktion[typ]));
        // There is no cap for fans, so it goes on for as long as the price can be paid.
        if (automatic && mS_->money >= supS_->fanaktion_preis[typ]) supS_->SetFanAktion(roomID, typ, true);
    }

    Main<supportScript> supS_;
};

static const auto knownFanAction = component<fanaktionScript>();
static const auto savedFanActions = taskRecords<fanaktionScript>("fanaktion_", "fanaktionspunkte")
                                        .fields<Within{&fanaktionScript::typ, 0, campaignKinds - 1}>()
                                        .field<&fanaktionScript::automatic>("autoRepeat");

Picture supportScript::Icon(int kind) {
    return Picture("FanCampaigns/" + std::to_string(kind));
}

void supportScript::SetFanAktion(int roomID, int kind, bool repeat) const {
    Main<mainScript>()->AddMoney(AusgabenSupport, fanaktion_preis[kind]);
    fanaktionScript& task = RoomTask::Start<fanaktionScript>(roomID);
    task.typ = kind;
    // As a work point wins a fan, the fans promised are also the work needed: an effect of 50
    // makes 500 points.
    task.punkteMax = Fans(kind);
    task.automatic = repeat;
}
