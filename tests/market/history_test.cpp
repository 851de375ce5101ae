/*
 * Checks the calendar of the world: which features, engines, protections and platforms appear, age
 * and vanish at which date. Run sets a date and lets the events catch up with it in one go, and
 * Play does so month by month, so the tests can compare a world that was lived through with one
 * that begins late. Known copies what can be seen of the world at that moment, and two copies are
 * compared as a whole. No weeks of business pass in between; whatever changes comes from the
 * events.
 */
#include "bareStudio.hpp"
#include "company/states/concept.hpp"
#include "company/templates.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "events/eventScript.hpp"
#include "games/gameScript.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "record/recordFamily.hpp"
#include "research/engineScript.hpp"
#include "text/loadTextFiles.hpp"
#include <algorithm>
#include <gtest/gtest.h>
#include <map>
#include <optional>
#include <set>

namespace {

struct History : testing::Test {
    // Optional so that a test can replace the whole company with emplace(), which destroys the old
    // one before it builds the new one. References into the old world are dead after that, while
    // copies such as Known stay good.
    std::optional<BareStudio> studio{std::in_place};
    Main<mainScript> mS;

    // A jump over many years is allowed: a single call has to bring everything up to the date.
    // Calling it again for the same date must add nothing.
    void Run(int year, int month, int week = 1) {
        studio->SetDate(year, month, week);
        Main<eventScript>()->Events();
    }
    void Play(int from, int to) {
        for (int year = from; year <= to; ++year)
            for (int month = 1; month <= 12; ++month)
                Run(year, month);
    }
    static int Count(const std::vector<bool>& flags) { return int(std::ranges::count(flags, true)); }
    static platformScript& Platform(int id) { return *world().find<platformScript>(id); }
};

// What a player can see of the world, whenever the company was founded.
struct Known {
    // Everything here is held by value, since a Known is often compared after its studio is gone.
    // A new member takes part in the comparison by itself, as operator== is defaulted.
    std::vector<bool> features, genres, parts;
    std::vector<int> protection;
    std::map<std::string, engineScript::Features> engines;
    std::map<std::string, bool> platforms; // by name; gone from the market

    Known() {
        Main<mainScript> mS;
        features = mS->forschung_FeaturesExist;
        genres = mS->forschung_GenreExist;
        parts = mS->forschung_KonsolenExist;
        protection = mS->kopierschutz_exist;
        // Engines and platforms are keyed by name and not by position, so the order in which a
        // world created them doesn't matter.
        for (engineScript& e : world().all<engineScript>())
            engines[e.object().name()] = e.features;
        for (platformScript& p : world().all<platformScript>())
            platforms[p.platformName] = p.removed;
    }
    bool operator==(const Known&) const = default;
};

TEST_F(History, FortyYearsWithoutAPlayer) {
    // At the end of a year: what can be researched, engines on sale, and platforms that come and go.
    const struct {
        int year, features, genres, parts, protection, engines;
        std::vector<std::string> onSale, gone;
    } years[] = {
        {1980, 5, 6, 5, 0, 1, {"PC", "Telebaron"}, {}},
        {1985, 14, 12, 15, 3, 6, {"PC", "Kiyobox"}, {"Telebaron"}},
        {1999, 34, 16, 38, 10, 17, {"PC", "Solo"}, {"Kiyobox"}},
        {2021, 53, 16, 59, 19, 25, {"PC"}, {"Solo"}},
    };
    // The first year not yet played. The rows continue one world: 1980, then 1981 to 1985, 1986 to
    // 1999 and 2000 to 2021, so the rows must stay in rising order.
    int played = 1980;
    for (const auto& year : years) {
        SCOPED_TRACE(year.year);
        Play(played, year.year);
        played = year.year + 1;
        const Known known;
        EXPECT_EQ(Count(known.features), year.features);
        EXPECT_EQ(Count(known.genres), year.genres);
        EXPECT_EQ(Count(known.parts), year.parts);
        EXPECT_EQ(std::ranges::count(known.protection, 1), year.protection);
        EXPECT_EQ(int(known.engines.size()), year.engines);
        // at() throws for a name that is missing, so a platform that never appeared fails here and
        // doesn't pass as one still on sale.
        for (const std::string& name : year.onSale)
            EXPECT_FALSE(known.platforms.at(name)) << name;
        for (const std::string& name : year.gone)
            EXPECT_TRUE(known.platforms.at(name)) << name;
    }
}

TEST_F(History, ALaterStartFindsTheSameWorldInSilence) {
    Play(1980, 2005);
    // January 2006 is run in the old world too, so that both worlds stand at the same date when
    // they are compared.
    Run(2006, 1);
    const Known played;
    studio.emplace();
    Run(2006, 1);
    EXPECT_TRUE(Known() == played);
    // The new company has caught up on 26 years without any of it being told as news.
    EXPECT_EQ(mS->historyArray, std::vector<std::string>());
}

TEST_F(History, EveryPlatformCanReachItsUnitsAndNewOnesKeepComing) {
    Run(1980, 1);
    std::set<int> years;
    for (const ModPlatform& record : Main<loadTextFiles>()->modPlatform) {
        // Even with many games it gains 150,000 a week, and only until the fifth year after its release.
        const int weeks = 4 * (5 * 12 + 1 - record.Month);
        EXPECT_LE(record.Units, 150'000 * weeks) << record.Name;
        years.insert(1979 + record.Year);
    }
    // lower_bound finds the first release in or after the year, and it may be at most two years
    // off. For 2044 this needs a platform in 2046 at the latest.
    for (int year = 1980; year < 2045; ++year)
        EXPECT_TRUE(years.lower_bound(year) != years.end() && *years.lower_bound(year) <= year + 2) << year;
}

TEST_F(History, OldInventionsAreCommonKnowledge) {
    Run(1990, 4);
    // Network play is news of this month; everything before it needs no research any more.
    EXPECT_TRUE(mS->forschung_FeaturesExist[11]);
    // Feature 11 exists but is still to be researched, 10 counts as researched, and 12 isn't there
    // yet: three states side by side at one date.
    EXPECT_EQ(mS->forschung_Features[11], 0);
    EXPECT_EQ(mS->forschung_Features[10], 1);
    EXPECT_FALSE(mS->forschung_FeaturesExist[12]);
    EXPECT_EQ(mS->historyArray[0], "Y1990 M4 W1: New feature: Network Play");
}

TEST_F(History, CopyProtectionHasWornOff) {
    Run(2000, 1);
    // One call has to work out the wear of all the years before: protection 5 is down to 1, while
    // 10 still has 88.
    EXPECT_EQ(mS->kopierschutz_leistung[5], 1);
    EXPECT_EQ(mS->kopierschutz_leistung[10], 88);
    EXPECT_EQ(mS->kopierschutz_leistung[11], 0);
}

TEST_F(History, ANewPlatformMakesOwnConsolesLookOld) {
    Run(1980, 1);
    // Sets myPlatform to 501 and myHandheld to 502 and creates a platform under each number, so
    // that the events find both as the player's own.
    for (int* own : {&mS->myPlatform, &mS->myHandheld})
        platformScript::Create(*own = own == &mS->myPlatform ? 501 : 502);
    Run(1981, 12);
    for (int id : {501, 502}) {
        EXPECT_LE(Platform(id).qualitaet, 98);
        EXPECT_GE(Platform(id).qualitaet, 50);
        // Almost nothing is left to lose, so the next loss has to stop at 0 and not go below it.
        Platform(id).qualitaet = 1;
    }
    Run(1983, 12);
    EXPECT_EQ(Platform(501).qualitaet, 0);
}

TEST_F(History, ANewPlatformComesWithAGame) {
    mS->prefabs[Prefab::basicEngine].make();
    // Needs an engine and the rivals in the world before the events run, as a bare studio starts
    // without them.
    CreateNPCs();
    Run(1980, 1); // whatever is there already has its games
    EXPECT_EQ(world().all<gameScript>().size(), 0u);
    Play(1980, 1982);
    std::set<int> withGame, released;
    for (const gameScript& game : world().all<gameScript>())
        withGame.insert(game.platform[0]);
    // Left out are the PC and platforms dated before year 1, which were there from the start. The
    // sets also make several games on one platform count once.
    for (const platformScript& platform : world().all<platformScript>())
        if (platform.jahr >= 1 && platform.ID != platformScript::PC) released.insert(platform.ID);
    EXPECT_FALSE(released.empty());
    EXPECT_EQ(withGame, released);
}

TEST_F(History, APlatformLeavesTheMarket) {
    constexpr int telebaron = 1;
    Run(1984, 2);
    auto& offer = world().make("Offer").add<auftragsspielScript>();
    offer.object().retag(auftragsspielScript::tag);
    offer.platform = telebaron;

    // The same week is run twice, first with a menu open and then without. The removal must be put
    // off, not lost.
    mS->menuState = MenuState::wizardIdea; // the world waits for the player
    Run(1984, 3);
    EXPECT_FALSE(Platform(telebaron).removed);
    mS->menuState = MenuState::none;
    Run(1984, 3);
    EXPECT_TRUE(Platform(telebaron).removed);
    EXPECT_EQ(Platform(telebaron).marketshare, 0);
    // An open offer for the vanished platform is moved to the PC, so it can still be carried out.
    EXPECT_EQ(offer.platform, platformScript::PC);
    EXPECT_NE(mS->historyArray.back().find("Telebaron"), std::string::npos);
}

TEST_F(History, ALoadedCompanyMeetsNothingTwice) {
    const char* const families[] = {"Globals", "Engine", "Platform"};
    Play(1980, 1986);
    // A figure the history would not produce, which shows later that it came from the file.
    Platform(platformScript::PC).verkauftInsgesamt = 1234567;
    const Known before;
    const std::vector<std::string> told = mS->historyArray;
    const std::vector<int> researched = mS->forschung_Features;
    SaveWriter writer;
    for (const char* family : families)
        RecordFamily::find(family)->write(writer);

    studio.emplace();
    const SaveReader reader(writer.finish());
    for (const char* family : families) {
        // Each family is checked before it is read; an empty answer means that it can be.
        EXPECT_EQ(RecordFamily::find(family)->check(reader), "");
        RecordFamily::find(family)->read(reader);
    }
    // December 1986 was already played before saving, so any line added to the history here would
    // be news told twice.
    Run(1986, 12);
    EXPECT_TRUE(Known() == before);
    EXPECT_EQ(mS->forschung_Features, researched);
    EXPECT_EQ(mS->historyArray, told);
    // What isn't stored is known from the history.
    const platformScript& pc = Platform(platformScript::PC);
    EXPECT_EQ(pc.verkauftInsgesamt, 1234567);
    EXPECT_TRUE(pc.unendlich);
    EXPECT_EQ(pc.pic_sprite.path(), "Platforms/pc");
}

} // namespace
