/*
 * Calls CreateNPCGame in a world set up by MarketStage and checks the games it leaves behind,
 * along with what the player earns from them. The fixture adds a finished PC platform and an
 * engine, and Make then compares the number of games before and after the call, because a studio
 * may well bring out nothing. Tests steer the outcome through fields of the studio, of mS and of
 * the player's own engine and consoles. Chance plays a part in the results, so many tests repeat
 * the call hundreds of times and check limits, totals or a frequency with a tolerance.
 */
#include "company/fromPrefab.hpp"
#include "company/templates.hpp"
#include "events/rivalGames.hpp"
#include "games/gameScript.hpp"
#include "market/marketStage.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include <algorithm>
#include <map>
#include <set>

namespace {

struct Rivals : MarketStage {
    Rivals() {
        platformScript::Create(platformScript::PC).complete = true;
        mS->prefabs[Prefab::basicEngine].make();
        world().startWaiting();
    }
    // The result of find is dereferenced unchecked, so the id has to be that of an existing
    // studio.
    static npcScript& Studio(int id) { return *world().find<npcScript>(id); }
    // A game of this studio; none if it has made none.
    Ref<gameScript> Make(int npc, int platform = -1) {
        // A studio's own id brings a game every time as long as nothing forbids it, whereas -1
        // leaves it to chance whether one appears.
        const int before = Count<gameScript>();
        CreateNPCGame(npc, platform);
        Ref<gameScript> newest;
        // Without this comparison a call that makes nothing would return the last game of an
        // earlier call. The loop keeps the last game it meets, so it relies on all() listing the
        // newest one at the end.
        if (Count<gameScript>() > before)
            for (gameScript& game : world().all<gameScript>())
                newest = game;
        return newest;
    }
    engineScript& PlayersEngine() {
        engineScript& engine = FromPrefab<engineScript>();
        engine.ID = 100;
        engine.eigenproduktion = engine.fertig = engine.engineVerkaufen = true;
        engine.preis = 40000;
        engine.lizenzabgaben = 5.5f;
        // Comes after the fields are set, so that whatever the start does already finds a finished
        // engine of the player's that is for sale.
        world().startWaiting();
        return engine;
    }
    // A console that studios may develop for, at a price they can pay. Tests that want it refused
    // change a single field afterwards.
    platformScript& PlayersConsole(int id) {
        platformScript& console = platformScript::Create(id);
        console.player = console.complete = true;
        console.devKitPreis = 30000;
        return console;
    }
};

TEST_F(Rivals, HaveNamesLogosAndAPrice) {
    EXPECT_EQ(Count<npcScript>(), 24);
    const npcScript& studio = Studio(3);
    // Ids count from 1 but the names from 0, so studio 3 has the name at index 2.
    EXPECT_EQ(studio.npcName, tS->npcStudios[2]);
    EXPECT_TRUE(studio.spriteLogo);
    // A copy, so that the studio in the world keeps its value and stays open.
    npcScript owned = studio;
    // A two-hundredth of 5000100 is 25000.5, exactly between two whole numbers, so the expected
    // 25000 tells rounding to even from rounding up.
    owned.firmenwert = 5000100;
    EXPECT_EQ(owned.GetMonatskosten(), 25000) << "halves go to the even neighbour";
    owned.closed = true;
    EXPECT_EQ(owned.GetMonatskosten(), 0);
}

// In year 10, from a studio with two stars.
TEST_F(Rivals, BringOutAFinishedGame) {
    npcScript& studio = Studio(1);
    studio.stars = 2;
    std::set<std::string> names;
    // Both start beyond any expected value, so the first game replaces them.
    float least = 9000, most = 0;
    for (int i = 0; i < 300; ++i) {
        const Ref<gameScript> game = Make(1);
        // Stops the test here, since the lines below would otherwise dereference an empty Ref.
        ASSERT_TRUE(game);
        EXPECT_TRUE(game->fertig && game->veroeffentlicht && !game->playerGame);
        EXPECT_EQ(game->npcID, 1);
        EXPECT_EQ(game->preis, 19);
        EXPECT_EQ(game->typ, GameType::retail);
        EXPECT_EQ(std::tuple(game->jahr, game->monat, game->woche), std::tuple(10, 1, 1));
        EXPECT_TRUE(mS->forschung_GenreExist[size_t(game->maingenre)]);
        EXPECT_NE(game->subgenre, game->maingenre);
        EXPECT_NE(game->subthema, game->thema);
        EXPECT_EQ(game->platform[0], platformScript::PC);
        EXPECT_TRUE(game->features[Feature::basicGrafik] && game->features[Feature::basicSound]);
        // The four weights share out a fixed sum, so raising one has to lower another.
        EXPECT_EQ(game->gewichtung_grafik + game->gewichtung_sound + game->gewichtung_technik +
                      game->gewichtung_gameplay,
                  20);
        // All four kinds of points go into the same two extremes, which makes 1200 values from 300
        // games.
        for (float points :
             {game->pointsGrafik, game->pointsSound, game->pointsTechnik, game->pointsGameplay}) {
            least = std::min(least, points);
            most = std::max(most, points);
        }
        EXPECT_TRUE(world().find<publisherScript>(game->publisherID));
        EXPECT_GE(game->devKosten, 25000);
        names.insert(game->gameName);
    }
    EXPECT_EQ(names.size(), 300u) << "a name that is taken again gets a number";
    // The lower limit is 100 and must nearly be reached: a least value of 130 or more would mean
    // that part of the range is never drawn. The same goes for 1599 at the top.
    EXPECT_TRUE(least >= 100 && least < 130) << least;
    EXPECT_TRUE(most <= 1599 && most > 1570) << most;
    EXPECT_EQ(studio.entwickelteSpiele, 300);
    // Each published game leaves one line of history, and the line names its studio.
    EXPECT_EQ(mS->historyArray.size(), 300u);
    EXPECT_NE(mS->historyArray[0].find(studio.npcName), std::string::npos);
}

TEST_F(Rivals, ReleaseInThreeOfTenWeeks) {
    int games = 0;
    for (int week = 0; week < 1000; ++week)
        games += bool(Make(-1));
    // 1000 weeks at three in ten give 300. The standard deviation is about 14.5, so 45 leaves room
    // for roughly three of them.
    EXPECT_NEAR(games, 300, 45);
}

TEST_F(Rivals, WorkOnlyIfTheirOwnerLetsThem) {
    struct Case {
        const char* why;
        int shares;
        bool closed, onlyOwn;
        int console, handheld;
        std::array<int, 4> platforms; // {} is no game
    };
    // The orders of the owner count only while he holds all the shares. With 100 shares and
    // onlyOwn, the player's console and handheld fill the slots from the front, -1 marks an empty
    // slot, and having neither means no game. Without onlyOwn the PC comes first and both devices
    // follow. With 75 shares onlyOwn is ignored, so the PC is used although the order still
    // stands.
    const Case cases[] = {
        {"closed", 100, true, false, -1, -1, {}},
        {"without a console of the player's", 100, false, true, -1, -1, {}},
        {"a handheld alone", 100, false, true, -1, 502, {502, -1, -1, -1}},
        {"both", 100, false, true, 501, 502, {501, 502, -1, -1}},
        {"for all", 100, false, false, 501, 502, {platformScript::PC, 501, 502, -1}},
        {"an order from before the shares were sold",
         75,
         false,
         true,
         -1,
         -1,
         {platformScript::PC, -1, -1, -1}},
    };
    for (const Case& c : cases) {
        // The same studio serves every case, so each field that matters is written again, and the
        // counter goes back to 0 to show whether this one call has added a game.
        npcScript& studio = Studio(2);
        studio.aktien = c.shares;
        studio.closed = c.closed;
        studio.onlyOwnKonsole = c.onlyOwn;
        mS->myPlatform = c.console;
        mS->myHandheld = c.handheld;
        studio.entwickelteSpiele = 0;
        const Ref<gameScript> game = Make(2);
        // An empty platforms array holds 0 in front, which no expected platform has, so this one
        // value tells whether a game is due.
        EXPECT_EQ(bool(game), c.platforms[0] != 0) << c.why;
        EXPECT_EQ(studio.entwickelteSpiele, int(bool(game))) << c.why;
        if (!game) continue;
        EXPECT_EQ(game->platform, c.platforms) << c.why;
    }
}

// A studio wholly owned by the player takes its topic and main genre from the ceo fields, while
// the second topic is still drawn and must differ from the first. With a production of his own the
// player is asked first, so the game stays unpublished and has no publisher's share yet.
TEST_F(Rivals, SubsidiariesDoAsTheyAreToldAndAsk) {
    npcScript& studio = Studio(2);
    studio.aktien = 100;
    studio.ceo_topic = 7;
    studio.ceo_maingenre = 4;
    mS->freischaltungRoomProduktion = true;
    for (int i = 0; i < 100; ++i) {
        const Ref<gameScript> game = Make(2);
        EXPECT_EQ(game->thema, 7);
        EXPECT_NE(game->subthema, 7);
        EXPECT_EQ(game->maingenre, 4);
        EXPECT_FALSE(game->veroeffentlicht);
        EXPECT_EQ(game->publisherAnteil, 0);
    }
    EXPECT_TRUE(mS->historyArray.empty()) << "the owner hears of it when he is asked";
}

// The loop adds up what the player should have earned and compares it after each game, so a wrong
// payment stops the test at the game that caused it.
TEST_F(Rivals, PayForAnEngineOnceAndForADevKitTwice) {
    engineScript& engine = PlayersEngine();
    const platformScript& console = PlayersConsole(501);
    int withEngine = 0, withConsole = 0;
    int64_t paid = 0;
    // Goes on past the last payment of each kind, to three uses of the engine and four of the
    // console, so that one charge too many would show.
    while (withEngine < 3 || withConsole < 4) {
        const Ref<gameScript> game = Make(5);
        const bool uses = game->engine == engine.ID, on = std::ranges::count(game->platform, console.ID) > 0;
        // The player asks for 5.5 but the game stores 5, so the fraction is dropped, not rounded.
        EXPECT_EQ(game->engine_lizenzabgabe, uses ? 5 : 0);
        // The counter moves only when the engine is used, since && stops early, and it is compared
        // before it is raised. The first use therefore pays 40000 and later ones nothing.
        paid += uses && withEngine++ == 0 ? 40000 : 0;
        // Compares with 2 instead of 0, so the first two games on the console pay 30000 each,
        // 60000 together, and the third pays nothing.
        paid += on && withConsole++ < 2 ? 30000 : 0;
        ASSERT_EQ(mS->money, paid);
    }
    EXPECT_EQ(engine.anzahlLizenz, 1);
    EXPECT_EQ(engine.einnahmen, 40000);
    EXPECT_EQ(mS->jb[UmsatzEngines], 40000);
    EXPECT_EQ(mS->jb[UmsatzKonsolen], 60000);
}

TEST_F(Rivals, TurnDownWhatIsTooDearOrClosed) {
    engineScript& engine = PlayersEngine();
    engine.preis = 2000000000;
    platformScript& console = PlayersConsole(501);
    // Its kit costs an affordable 30000, so this flag alone has to keep the studios away.
    console.thirdparty = false;
    platformScript& dear = PlayersConsole(502);
    dear.devKitPreis = 350000; // year 10 has 349999 to spare at most
    for (int i = 0; i < 300; ++i) {
        const Ref<gameScript> game = Make(5);
        ASSERT_NE(game->engine, engine.ID);
        // Both consoles have ids above 500. Empty slots hold -1 and don't count.
        ASSERT_EQ(std::ranges::count_if(game->platform, [](int id) { return id > 500; }), 0);
    }
    EXPECT_EQ(mS->money, 0);
}

TEST_F(Rivals, GoOnlineAfterTheMillennium) {
    // Online types need an engine that can do it, so every engine gets the feature and only the
    // year makes the difference.
    for (engineScript& engine : world().all<engineScript>())
        engine.features[Feature::online] = true;
    for (int year : {1999, 2000}) {
        studio->SetDate(year, 1);
        std::map<int, int> types;
        for (int i = 0; i < 400; ++i) {
            const Ref<gameScript> game = Make(1);
            ++types[game->typ];
            EXPECT_EQ(game->preis, game->typ == GameType::f2p ? 9 : 19);
        }
        // In 1999 all 400 games are of one type. From 2000 on there are three, and 400 draws are
        // plenty to meet each of them.
        EXPECT_EQ(types.size(), year < 2000 ? 1u : 3u) << year;
    }
}

TEST_F(Rivals, LookForAPublisherWhoHasAProduction) {
    // Without a production room the player gets no offers, so every game has to be published
    // already.
    for (bool production : {false, true}) {
        mS->freischaltungRoomProduktion = production;
        int offers = 0;
        for (int i = 0; i < 1000; ++i) {
            const Ref<gameScript> game = Make(1);
            if (game->veroeffentlicht) continue;
            ++offers;
            EXPECT_TRUE(game->publisherAnteil >= 25 && game->publisherAnteil < 50);
        }
        // 1000 games times 0.19 times 0.6 give 114. A standard deviation is about 10, so 35 is
        // generous, while without a production the tolerance is 0 and a single offer fails.
        EXPECT_NEAR(offers, production ? 114 : 0, production ? 35 : 0); // 19 % of 60 %
    }
}

TEST_F(Rivals, GiveEveryPlatformAFirstGame) {
    for (int id = 1; id <= 3; ++id)
        platformScript::Create(id).complete = true;
    platformScript& gone = platformScript::Create(4);
    // Complete as well, so that only its removal can keep it out of the list.
    gone.complete = gone.removed = true;
    // The platform that is asked for comes first, the remaining available ones follow in order of
    // their ids, and the slot left over is -1.
    EXPECT_EQ(Make(1, 2)->platform, (std::array{2, 1, 3, -1})) << "a new platform's own game";
}

TEST_F(Rivals, NeedSomethingToMake) {
    // Keeps one entry for each genre, so that looking one up stays valid although none exists.
    mS->forschung_GenreExist.assign(size_t(Genre::count), false);
    EXPECT_FALSE(Make(1));
    EXPECT_FALSE(Make(99));
}

} // namespace
