/*
 * Passes achievements noted in the preferences on to the achievements service. At the start each
 * key is set to 0; every five seconds Unlock looks for keys that have become 1, and reported_
 * keeps accepted ones from being sent twice.
 */
#include "hud/storeArc.hpp"
#include "engine/scene/world.hpp"
#include "engine/store/preferences.hpp"
#include "hud/achievements.hpp"

static const auto known = component<StoreArc>();

// The key in the preferences is the achievement's name.
constexpr std::string_view keys[] = {
    "ACH_100",         "ACH_95",          "ACH_GRAFIK",        "ACH_SOUND",      "ACH_CONTROLS",
    "ACH_GENRE",       "ACH_EGO",         "ACH_MOVIE",         "ACH_SPORT",      "ACH_ARCADE",
    "ACH_RPG",         "ACH_STRATEGY",    "ACH_TREND",         "ACH_MMO",        "ACH_PLATFORM",
    "ACH_1MIL",        "ACH_10MIL",       "ACH_OFFICE",        "ACH_FANS",       "ACH_DEV",
    "ACH_ENGINE",      "ACH_MITARBEITER", "ACH_STUDIO",        "ACH_MESSE",      "ACH_GAME",
    "ACH_PRODUCE",     "ACH_30MIL",       "ACH_KONSOLE",       "ACH_KONSOLE_50", "ACH_LEGEND",
    "ACH_FOLLOWTREND", "ACH_PUZZLE",      "ACH_MITARBEITER50", "ACH_BUY1DEV",    "ACH_FULLENGINE",
    "ACH_ASPIEL",      "ACH_WORST",       "ACH_BUNDLE",        "ACH_BUDGET"};

// If a scene brings a second tagged object, the newcomer finds two and destroys itself, so the
// first keeps its reported_.
void StoreArc::made() {
    if (world().tagged("StoreArc").size() > 1)
        object().destroy();
    else
        object().staysOnLoad = true;
}

// Only what is achieved from now on counts.
void StoreArc::start() {
    for (std::string_view key : keys)
        preferences().set(key, 0);
}

void StoreArc::step(float seconds) {
    timer_ += seconds;
    if (timer_ < 5) return;
    timer_ = 0;
    Unlock();
}

void StoreArc::Unlock() {
    for (std::string_view key : keys)
        if (preferences().whole(key) == 1 && !reported_.contains(key) && achievements().set(key))
            reported_.insert(key);
}
