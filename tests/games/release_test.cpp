/*
 * Plays through the life of a game by pressing the buttons of its dialogs, then compares the texts
 * on screen with the numbers behind them. The fixture's helpers are stages that build on one
 * another: a game is begun, finished without work, taken to the release hub and put on sale, and a
 * test enters at the stage it needs. Dialogs and tests work on the same world, so a field set by
 * hand here is what the next dialog reads. Payments are checked by clicking twice within a frame:
 * the sum must move once.
 */
#include "audit.hpp"
#include "building/construction.hpp"
#include "building/objectScript.hpp"
#include "company/states/concept.hpp"
#include "company/states/contracts.hpp"
#include "company/states/development.hpp"
#include "company/states/refusals.hpp"
#include "company/states/release.hpp"
#include "development/quality.hpp"
#include "development/studios.hpp"
#include "development/updates.hpp"
#include "engine/store/preferences.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/newGameScript.hpp"
#include "games/series.hpp"
#include "interface/listScript.hpp"
#include "market/npcScript.hpp"
#include "market/publisherScript.hpp"
#include "player.hpp"
#include "research/engineScript.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "robot/inspect.hpp"
#include "rooms/roomTask.hpp"
#include "savegame/saveScript.hpp"
#include "text/figures.hpp"
#include "text/loadTextFiles.hpp"

// The dialogs around a game, from its first improvement to what the market makes of it.

namespace {

using namespace RoomType;
namespace M = MenuState;
const Main<mainScript> mS_;
const Main<gameMenuScripts> gmS_;

struct AGame : testing::Test {
    AGame() {
        Grow(player, Growth::staff);
        mS_->autoRemove = true;
    }

    // Closes what is still open before it starts, so that a test can begin several games in a row.
    // Two games in development at the same time need different room indices.
    gameScript& Begun(const std::string& name = "Game", int room = 0) {
        SitThrough(player);
        return StartGame(player, RoomOf(development, room), {.name = name});
    }
    // Without the weeks of work. It has announced itself.
    gameScript& Finished(gameScript& game) {
        // The announcement opens during the 0.3 seconds that follow; a press of JA without the
        // wait would find no dialog.
        game.GameFertigStellen();
        player.wait(0.3f);
        return game;
    }
    // JA answers the announcement and leads on to the hub, provided that the platform is out;
    // otherwise platformsNotOut comes up instead.
    gameScript& InHub(const std::string& name = "Game") {
        gameScript& game = Finished(Begun(name));
        player.press("JA");
        return game;
    }
    gameScript& OnSale(const std::string& name = "Game") {
        gameScript& game = InHub(name);
        SellAlone(player);
        return game;
    }
    // A finished game of another studio, of whose income the player would keep this share.
    gameScript& OfAStudio(int share) {
        // The game changes hands before it is completed, so that it is completed as one of the
        // rival's. Unlike Finished this doesn't wait: the tests first set score and cost, on which
        // the dialog that follows depends.
        gameScript& game = Begun();
        game.LeaveRoom();
        game.playerGame = false;
        game.npcID = Rival().ID;
        game.publisherAnteil = share;
        game.GameFertigStellen();
        return game;
    }
    static npcScript& Rival() { return *world().find<npcScript>(1); }

    void Show(gameScript& game, int state) {
        gmS_->OpenFor(game, state);
        player.wait(0.3f);
    }
    // Two clicks within one frame. Gives what they brought the company.
    int64_t DoubleClick(Widget& widget) {
        const int64_t money = mS_->money;
        // The first press has to be accepted. Whether the second is accepted doesn't matter, as
        // long as it changes nothing more. The widget was looked up once, so the second press goes
        // to the same button even if its dialog has closed meanwhile.
        EXPECT_TRUE(widget.press());
        widget.press();
        player.wait(0.3f);
        return mS_->money - money;
    }
    int64_t DoubleClick() { return DoubleClick(player.widget("JA")); }
    std::string Text(const std::string& name) { return player.widget(name).text(); }

    Player player;
};

// ---- Before the release

TEST_F(AGame, IsImprovedAsFarAsItsFeaturesAllowAndPaysOnce) {
    std::ranges::fill(mS_->forschung_Sonstiges, 1);
    gameScript& talking = Begun("A");
    gameScript& mute = Begun("B", 1);
    talking.features[36] = true; // voices
    mute.impSound[0] = true;
    const Studio& studio = studios[1];
    // What can still be bought for the mute game: slot 0 is done, and slots 4 and 5 need a feature
    // that it lacks.
    const int cost = mute.devKosten, price = studio.Price(1) + studio.Price(2) + studio.Price(3);

    ChooseOption(player, RoomOf(sound), "Sound");
    player.press("ALLES");
    EXPECT_EQ(Text("Costs"), Dollars(studio.Price(0) + price + studio.Price(5)));
    // Changing the game keeps the selection but drops what the new one can't have. So ALLES,
    // pressed for the talking game, ends up as slots 1 to 3 here without another choice.
    player.pressAll({"GAME", "#1"});
    EXPECT_EQ(player.column("Obstacle"),
              (std::vector<std::string>{"Finished", "", "", "", "The game lacks the feature",
                                        "The game lacks the feature"}));
    EXPECT_EQ(player.column("Price")[5], Dollars(studio.Price(5)));

    // With one dollar too little JA has to leave the dialog open and start nothing. The old sum is
    // put back before the double click, which measures from there.
    const int64_t money = std::exchange(mS_->money, price - 1);
    player.press("JA");
    ASSERT_EQ(mS_->menuState, M::soundStudio);
    mS_->money = money;
    EXPECT_EQ(DoubleClick(), -price);
    EXPECT_EQ(mute.devKosten, cost + price);
    // Three improvements, at one point of work per feature.
    EXPECT_EQ(RoomOf(sound).JobAs<RoomTask>()->punkteMax, 3 * mute.AmountFeatures());
    EXPECT_TRUE(studio.InWork(mute, 3));
    EXPECT_FALSE(studio.InWork(talking, 3));
}

TEST_F(AGame, ClimbsTheLaddersOfMotionCaptureFromWhereItStands) {
    std::ranges::fill(mS_->forschung_Sonstiges, 1);
    gameScript& game = Begun("A");
    game.impMotionCapture[0] = true;
    Begun("B", 1);
    ChooseOption(player, RoomOf(motionCapture), "Motion");
    // Nothing is chosen in the animation row yet, so there is nothing to take back. The fourth
    // step below presses the same button for the same game.
    EXPECT_FALSE(player.widget("NOTHING0").interactable());

    // The buttons run along the rows, #0 to #2 for animation and #3 to #5 for film, while the
    // slots alternate: animation has 0, 2, 4 and film 1, 3, 5. A button pays for its own step and
    // the missing ones below it. With slot 0 done, #2 costs 2 and 4; #5 adds 1, 3 and 5; #3 then
    // goes back to 1 alone. NOTHING0 and NOTHING1 empty a row. The second game has nothing yet, so
    // there #1 costs 0 and 2.
    const struct {
        std::vector<std::string> presses; // the upper row is animation, the lower one film
        std::vector<int> paid;
    } steps[] = {{{"#2"}, {2, 4}},
                 {{"#5"}, {1, 2, 3, 4, 5}},
                 {{"#3"}, {1, 2, 4}},
                 {{"NOTHING0"}, {1}},
                 {{"#1", "NOTHING1", "GAME", "#1"}, {0, 2}},
                 {{"GAME", "#0"}, {2}}};
    for (const auto& [presses, paid] : steps) {
        player.pressAll(presses);
        int sum = 0;
        for (int slot : paid)
            sum += studios[3].Price(slot);
        EXPECT_EQ(Text("Costs"), Dollars(sum)) << presses[0];
    }
    player.press("JA");
    // Only one step was bought, slot 2, and yet it takes three points of work per feature, as many
    // as three improvements in the sound studio.
    EXPECT_EQ(RoomOf(motionCapture).JobAs<RoomTask>()->punkteMax, 3 * game.AmountFeatures());
    // Slot 4 counts as in work although only slot 2 was paid for, because it stands above it on
    // the same ladder. Slot 1 belongs to film and stays free.
    EXPECT_TRUE(studios[3].InWork(game, 4)) << "the whole ladder waits";
    EXPECT_FALSE(studios[3].InWork(game, 1));
}

TEST_F(AGame, TellsWhatHappenedToItAndCanBeRenamed) {
    gameScript& game = Begun();
    // The event decides the sign and the scale. The first three show their amount as it is stored,
    // the last two a much smaller number: 1000 becomes +2 and 9999 becomes -25.
    const struct {
        int event, amount;
        const char* shown;
    } events[] = {{0, 12, "+12"}, {4, 3, "-3"}, {5, 12, "-12"}, {10, 1000, "+2"}, {11, 9999, "-25"}};
    for (const auto& [event, amount, shown] : events) {
        game.randomTyp = event;
        game.randomAmount = amount;
        Show(game, M::developmentEvent);
        EXPECT_EQ(Text("Amount"), shown);
        player.press("JA");
    }
    ChooseOption(player, RoomOf(development), "Infos");
    player.type("Typed", "Renamed");
    // Leaving by escape keeps the typed name; it needs no confirmation.
    player.escape();
    EXPECT_EQ(game.gameName, "Renamed");
}

// ---- The release

TEST_F(AGame, CanBeReleasedOrDiscardedWhateverHasHappenedToIt) {
    // A Ref, because the game is destroyed below and the test then asks whether it is gone. A
    // plain reference would dangle.
    const Ref<gameScript> game = Begun();
    // The list cuts the fraction off instead of rounding. Pressing the row also sets the room to
    // work on this game, and the end of the test expects that work to stop when the game is
    // discarded.
    game->pointsBugs = 1234.9f;
    ChooseOption(player, RoomOf(qualityAssurance), "Bugs");
    EXPECT_EQ(player.column("Bugs"), std::vector<std::string>{"1,234"});
    player.pressRow(0);

    // Its platform isn't out yet.
    const int platform = std::exchange(game->platform[0], -1);
    Finished(*game);
    player.press("JA");
    ASSERT_EQ(mS_->menuState, M::platformsNotOut);
    SitThrough(player);
    // The room offers the release again after the dialog was closed, and the answer has to stay
    // the same until the platform is put back.
    PressOver(player, RoomOf(development), "Release");
    ASSERT_EQ(mS_->menuState, M::platformsNotOut);
    SitThrough(player);
    ChooseOption(player, RoomOf(development), "ProjektAbbrechen");
    player.press("NEIN");
    game->platform[0] = platform;
    PressOver(player, RoomOf(development), "Release");
    player.press("JA");
    // Confirming the release frees the room at once, before the game is sold or discarded.
    EXPECT_FALSE(RoomOf(development).IsOnWork());

    // Nobody wants it, and the studio can't sell it.
    for (publisherScript& publisher : world().all<publisherScript>())
        publisher.mindestSpielspass = 200;
    // Both ways to sell are closed now: the publishers ask for 200 on a scale that ends at 100,
    // and without this unlock the studio can't produce by itself.
    mS_->freischaltungRoomProduktion = false;
    player.press("PUBLISHER");
    EXPECT_EQ(player.rows(), 0u);
    player.escape();
    // The first escape leaves the search. This one meets the hub, which has to stay open until the
    // game's fate is decided.
    player.escape();
    ASSERT_EQ(mS_->menuState, M::releaseHub);
    EXPECT_FALSE(player.widget("VERTRIEB").interactable());
    EXPECT_TRUE(player.widget("No Production").shown());

    // Copied now, since the game can't be asked any more once it has been discarded.
    const auto [genre, topic] = std::pair(game->maingenre, game->thema);
    player.pressAll({"VERWERFEN", "NEIN", "VERWERFEN"});
    EXPECT_EQ(DoubleClick(), 0);
    EXPECT_FALSE(game);
    EXPECT_EQ(mS_->GetGenreAbzug(genre, topic), 1) << "a game that never came out tires nobody";
    SitThrough(player);
    EXPECT_FALSE(RoomOf(qualityAssurance).IsOnWork());
}

TEST_F(AGame, SaysWhichWorkItsReleaseWouldEnd) {
    gameScript& game = Begun();
    studios[1].Start(RoomOf(sound).ID, game, {true});
    Finished(game);
    EXPECT_TRUE(player.widget("Unfinished").shown());
    player.press("NEIN");
    // In the first round the sound job is still running. It is discarded at the end of that round,
    // so the second one opens the same dialog for a game without open work.
    for (const bool working : {true, false}) {
        PressOver(player, RoomOf(development), "Release");
        EXPECT_EQ(player.widget("Unfinished").shown(), working);
        player.press("NEIN");
        if (working) RoomOf(sound).JobAs<RoomTask>()->Discard();
    }
}

TEST_F(AGame, ThatContinuesAnotherLeavesThatToANewSequelIfItIsDiscarded) {
    const gameScript& first = OnSale("First");
    const auto review = [&](const char* name) {
        gameScript& sequel = Begun(name);
        // nachfolgerID points back from the sequel to the game it continues. While this sequel
        // exists the first game can't have another, which is checked from the hub, before the
        // sequel has come out.
        sequel.nachfolgerID = first.ID;
        Finished(sequel);
        player.pressAll({"JA", "PUBLISHER", "CANCEL"});
        EXPECT_FALSE(MayHaveSequel(first));
    };
    review("Second");
    player.pressAll({"VERWERFEN", "JA"});
    EXPECT_TRUE(MayHaveSequel(first));

    // Now one sequel is on sale while another waits in the hub. Discarding the latter must not
    // free the first game without looking for further sequels, or it could be continued twice.
    review("Third");
    SellAlone(player);
    review("Begun at the same time");
    player.pressAll({"VERWERFEN", "JA"});
    EXPECT_FALSE(MayHaveSequel(first)) << "the third continues it";
}

TEST_F(AGame, FindsAPublisherWhoKnowsTheStudioAndSignsOnce) {
    gameScript& game = InHub();
    game.wertungGesamt = 50;
    std::vector<publisherScript*> all;
    for (publisherScript& publisher : world().all<publisherScript>()) {
        // With a beziehung of 1 a publisher is content with a little less than he asks for: the
        // score of 50 is enough for a demand of 55 but not for one of 56. So exactly one of them
        // is left in the list.
        publisher.mindestSpielspass = 56;
        publisher.beziehung = 1;
        all.push_back(&publisher);
    }
    publisherScript& old = *all[2];
    old.mindestSpielspass = 55;

    player.press("PUBLISHER");
    ASSERT_EQ(player.column("Name"), std::vector{old.publisherName});
    EXPECT_TRUE(player.sees("The other publishers only take better games."));
    const int stars = mS_->stars_Genre[game.maingenre];
    // The row itself signs the contract. A second signing would show in the relationship, 3
    // instead of 2, and in a second star for the genre.
    DoubleClick(player.widget("List").object().get<listScript>()->Reveal(0));
    EXPECT_EQ(game.publisherID, old.ID);
    EXPECT_EQ(old.beziehung, 2);
    EXPECT_EQ(mS_->stars_Genre[game.maingenre], stars + 1);
    for (int state : {M::experience, M::competition}) {
        ASSERT_EQ(mS_->menuState, state);
        player.press("JA");
    }
    EXPECT_EQ(mS_->menuState, M::review);
}

TEST_F(AGame, SaysBeforeItsReleaseWhatIsMissingToSellIt) {
    gameScript& game = InHub();
    EXPECT_FALSE(player.widget("Needs").shown());
    RoomAbreissen(RoomOf(production));
    for (const Ref<objectScript>& piece : RoomOf(warehouse).objectScripts)
        piece->object().destroy();
    // The hub is open already. Another dialog in between makes it open anew and look again at what
    // the studio has.
    Show(game, M::developmentReport);
    Show(game, M::releaseHub);
    EXPECT_TRUE(player.sees("you still need: Production · Small Shelf"));
}

TEST_F(AGame, IsPackedAndPricedAndAHigherPriceCostsOrders) {
    gameScript& game = InHub();
    engineScript& engine = *world().find<engineScript>(game.engine);
    engine.eigenproduktion = false;
    engine.lizenzabgaben = 10;
    player.pressAll({"VERTRIEB", "JA", "#0", "#1", "#1", "#7"}); // of two manuals it takes none
    player.slide("Asked Slider", 25);
    player.escape();
    // Escape leads back to the date. The choice stays on the page, where JA finds it again, but
    // the game gets it only when the packaging itself is confirmed.
    EXPECT_EQ(mS_->menuState, M::releaseDate);
    EXPECT_FALSE(game.anleitung_bunt || game.tshirt) << "a publisher doesn't pack what was tried here";
    player.press("JA");
    // 10% of the $25 price is 2.5, shown as $2. With 7 for production, 25 - 7 - 2 leaves the
    // margin of 16.
    EXPECT_EQ(Text("Licence"), "$2");
    EXPECT_EQ(Text("Margin"), "$16");
    player.press("JA");
    EXPECT_EQ(game.produktionskosten, 7);
    EXPECT_TRUE(game.anleitung_bunt && game.tshirt && !game.anleitung_sw);
    SitThrough(player);

    game.warteliste = game.lagerbestand = 1000;
    ChooseOption(player, RoomOf(production), "Preis");
    player.pressRow(0);
    EXPECT_FALSE(player.widget("List").object().get<listScript>()->Reveal(2).press()) << "they are packed";
    // A price that is tried and left by escape has to be forgotten; the game still costs 25
    // afterwards.
    player.slide("Asked Slider", 20);
    player.escape();
    EXPECT_EQ(mS_->menuState, M::priceGames);
    EXPECT_EQ(game.preis, 25);
    player.pressRow(0);
    player.slide("Asked Slider", 20);
    // Going down to 20 is accepted without a question, so the list is back and #0 opens the game
    // again. Going up to 30 asks first, because orders will be cancelled.
    player.pressAll({"JA", "#0"});
    player.slide("Asked Slider", 30);
    player.press("JA");
    DoubleClick();
    EXPECT_EQ(mS_->menuState, M::priceGames);
    // If the double click cancelled twice, the number would be missing twice. The loss isn't
    // fixed, so the next line accepts 500 to 750 orders left of 1000.
    EXPECT_EQ(game.warteliste, 1000 - gmS_->anzStornierungen);
    EXPECT_NEAR(game.warteliste, 625, 125);
    EXPECT_EQ(game.produktionskosten, 7);
}

TEST_F(AGame, SellsAtTheAutomaticPriceThatItsPageShows) {
    gameScript& game = InHub();
    player.pressAll({"VERTRIEB", "JA"});
    player.slide("Asked Slider", 25);
    // Pressed twice, the automatic price is off again and the 25 set by hand is back. The third
    // press turns it on and locks the slider.
    player.pressAll({"Automatic", "Automatic"});
    EXPECT_EQ(Text("Asked"), "$25");
    player.press("Automatic");
    EXPECT_EQ(Text("Asked"), "$49");
    EXPECT_EQ(Text("Margin"), "$47");
    EXPECT_FALSE(player.widget("Asked Slider").interactable());
    player.press("JA");
    SitThrough(player);
    const struct {
        int weeks;
        bool budget;
    } cases[] = {{0, false}, {12, false}, {0, true}, {60, true}};
    for (const auto& [weeks, budget] : cases) {
        game.wochenImVerkauf = weeks;
        game.budgetGame = budget;
        // A price far from the automatic one, so that neither the page nor UpdateVerkauf can pass
        // by leaving it as it is. With 1000 orders waiting, the raise would bring up the
        // cancellations if it were made by hand.
        game.preis = 9;
        game.warteliste = 1000;
        ChooseOption(player, RoomOf(production), "Preis");
        player.pressRow(0);
        const std::string shown = Text("Asked");
        player.press("JA");
        EXPECT_EQ(mS_->menuState, M::priceGames) << "only who raises it by hand loses orders";
        SitThrough(player);
        game.UpdateVerkauf();
        EXPECT_EQ(Dollars(game.preis), shown) << weeks << " weeks" << (budget ? ", budget" : "");
    }
}

TEST_F(AGame, HasItsScoresCountedUpAlikeAtEveryFrameRate) {
    gameScript& game = OnSale();
    game.wertungGesamt = game.wertungGrafik = 80;
    game.wertungSound = 81;
    for (int rate : {20, 240}) {
        gmS_->OpenFor(game, M::review);
        // A frame of no length lets the dialog open without using up time, and the one after the
        // loop lets it show where the count stands. In between pass two seconds, as 40 frames of
        // 0.05 or 480 of 1/240.
        player.frame(0);
        for (int frame = 0; frame < 2 * rate; ++frame)
            player.frame(1.f / float(rate));
        player.frame(0);
        // After two seconds the count has come to 56 of 80 and the seals are hidden. The first
        // escape skips to the final state, the second one closes the dialog.
        EXPECT_EQ(Text("Overall"), "56%") << rate;
        EXPECT_EQ(player.widget("Seals").alpha(), 0);
        player.escape();
        EXPECT_EQ(Text("Overall"), "80%");
        EXPECT_EQ(player.widget("Seals").alpha(), 1);
        // 81 earns the sound its praise, while the graphics with 80 get none. The overall 80 is
        // recommended but no masterpiece.
        EXPECT_TRUE(player.sees("Recommended") && player.sees("Great sound"));
        EXPECT_FALSE(player.sees("Masterpiece") || player.sees("Great graphics"));
        player.escape();
        ASSERT_EQ(mS_->menuState, M::none);
    }
    game.wertungGesamt = 81.5f;
    Show(game, M::review);
    // Long enough for the count to end by itself, without an escape. 81.5 is then rounded up.
    player.wait(13);
    EXPECT_EQ(Text("Overall"), "82%");
}

TEST_F(AGame, HearsWhatHeldItBack) {
    gameScript& game = OnSale();
    // Polish is expected from the second year on. Together with the cleared improvements and the
    // single language this gives two complaints that stay through the cases below; the reasons
    // under test appear beside them.
    game.jahr = 2;
    game.impGameplay = game.impGrafik = game.impSound = {};
    game.sprache = {true};
    const Main<loadTextFiles> texts;
    const auto topic = [&](bool suits) {
        int any = 0;
        // Takes the first topic of the wanted kind, counting up from 0. There has to be one, or
        // the search wouldn't end.
        while (texts->IsThemaPassend(any, game.maingenre) != suits)
            ++any;
        return any;
    };
    // Puts the sliders where the genre wants them, so that only gameplay_grafik is off, by the gap
    // of the case: 1 makes the concept not ideal, 16 makes it weak.
    for (int slider = 0; slider < ConceptSlider::count; ++slider)
        game.*conceptSliders[size_t(slider)] = float(game.GetEinstellung(slider, game.maingenre));
    const float ideal = game.gameplay_grafik;

    const struct {
        bool ordered;
        float gap;
        bool suits, secondSuits;
        std::string_view reason;
    } cases[] = {{false, 0, true, true, ""},
                 {true, 1, true, true, "Concept not ideal"},
                 {false, -16, true, true, "Weak concept"},
                 {true, 0, false, true, "Odd topic"},
                 {false, 0, true, false, "Odd topic"}};
    for (const auto& c : cases) {
        game.auftrag = c.ordered;
        game.gameplay_grafik = ideal + c.gap;
        game.thema = topic(c.suits);
        game.subthema = topic(c.secondSuits);
        Show(game, M::review);
        EXPECT_TRUE(player.sees("Few languages") && player.sees("Little polish")) << c.ordered;
        // Looks for the absent reasons too: a case must name its own and not the other two, and
        // the first case none of them.
        for (std::string_view reason : {"Concept not ideal", "Weak concept", "Odd topic"})
            EXPECT_EQ(player.sees(reason), reason == c.reason) << reason;
        player.open(M::none);
    }
    game.subthema = -1;
    EXPECT_FALSE(game.HasOddTopic()) << "to have no second topic is something else";
}

TEST_F(AGame, ThatWasOrderedIsPaidOnceAndInFullOnlyIfItIsInTime) {
    // The late delivery goes first, while the achievement is still unset. After the punctual one
    // it would already be there.
    for (int weeksLeft : {-1, 0}) {
        gameScript& game = Begun();
        game.auftrag = true;
        game.auftrag_publisher = 1;
        game.auftrag_gehalt = 900'000;
        game.auftrag_wochen = weeksLeft;
        game.auftrag_bewertung = 60;
        game.wertungGesamt = 59.6f; // which is shown as 60%
        game.devKosten = 1000;
        Finished(game);
        player.press("JA");
        // Goes through whatever comes before the contract's dialog, but four times at most, so
        // that a dialog that never comes fails the test instead of hanging it.
        for (int i = 0; i < 4 && mS_->menuState != M::contractGameFinished; ++i)
            player.escape();
        // The result is the payment less the development cost: late, 70% of 1000 is 700, which
        // makes -300; in time, 900,000 - 1000. The money moves by the payment alone.
        EXPECT_EQ(Text("Result"), Dollars(weeksLeft < 0 ? -300 : 899'000));
        EXPECT_EQ(DoubleClick(), weeksLeft < 0 ? 700 : 900'000);
        EXPECT_EQ(preferences().whole("ACH_ASPIEL") == 1, weeksLeft == 0);
        EXPECT_FALSE(game.playerGame || RoomOf(development).IsOnWork());
        EXPECT_EQ(mS_->menuState, M::none);
    }
}

// ---- On sale

TEST_F(AGame, OfTheSameIdeaSellsLessUntilTheFansHaveHadEnough) {
    // One earlier game of the same idea leaves 0.7 of the buyers. After four the loss of buyers is
    // smaller, 0.9, but now the fans go as well, 5,000 to 10,000 of 100,000.
    const struct {
        int earlier;
        float buyers;
        int leastFans, mostFans;
    } cases[] = {{0, 1, 100'000, 100'000}, {1, 0.7f, 100'000, 100'000}, {4, 0.9f, 90'000, 95'000}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.earlier);
        gameScript& game = InHub();
        // Clears what earlier rounds have left, so that only the entries made here count as
        // earlier games.
        std::ranges::fill(mS_->lastGenres, -1);
        for (int i = 0; i < c.earlier; ++i)
            mS_->SetNewGenre(game.maingenre, game.thema);
        mS_->fans = 100'000;
        SellAlone(player);
        player.wait(0.3f);
        SitThrough(player);
        EXPECT_FLOAT_EQ(game.genreAbzug, c.buyers);
        EXPECT_GE(mS_->fans, c.leastFans);
        EXPECT_LE(mS_->fans, c.mostFans);
    }
}

TEST_F(AGame, SetsATrendOnceAndLosesFansOnce) {
    gameScript& game = OnSale();
    mS_->trendGenre = game.maingenre + 1;
    mS_->trendGenreAnti = game.maingenre; // fashion has changed since the review
    mS_->trendThemaAnti = game.thema;
    mS_->fans = 1000;
    // The text cuts 99.9 to 99, while 1000 - 99.9 = 900.1 leaves 900 fans. Taken twice, about 800
    // would be left.
    gmS_->fansAbzug = 99.9f;
    game.setNewTrend = game.fansSauer = true;
    game.verkauftInsgesamt = 10'000'000;
    player.wait(0.3f);
    ASSERT_EQ(mS_->menuState, M::newTrend);
    // The second click must not answer the dialog that follows, which is why the loss of fans
    // still has to be on screen below.
    DoubleClick();
    EXPECT_EQ(std::tuple(mS_->trendGenre, mS_->trendThema), std::tuple(game.maingenre, game.thema));
    // What has just become the trend can't be out of fashion too, so both aversions have to move
    // elsewhere.
    EXPECT_NE(mS_->trendGenreAnti, game.maingenre);
    EXPECT_NE(mS_->trendThemaAnti, game.thema);
    EXPECT_TRUE(preferences().whole("ACH_TREND") == 1);
    ASSERT_TRUE(player.sees("-99 Fans"));
    DoubleClick();
    EXPECT_EQ(mS_->fans, 900);
    EXPECT_EQ(mS_->menuState, M::none);
}

TEST_F(AGame, PaysForAnUpdateOnceAndNothingForOneThatIsLeft) {
    gameScript& game = OnSale();
    game.pointsBugs = 37.5f;
    game.devKosten = 100'000;
    const int features = game.AmountFeatures();
    // Price and work are reckoned separately. Of 37.5 bugs 37 are paid for, at 125 each, which is
    // 4,625, and they take 18 points of work, half of them without the fraction. Nine languages at
    // 5,000 cost 45,000.
    const struct {
        std::vector<std::string> presses;
        int64_t price;
        int goal;
    } updates[] = {{{"UPDATE", "#0", "#0", "JA", "OK", "#7"},
                    std::lround(100'000 * (mS_->addonCosts[0] + mS_->addonCosts[7])),
                    13 * features},
                   {{"PATCH", "#0"}, 37 * 125, 18},
                   {{"LOKA", "#0", "ALLE"}, 9 * 5000, 9 * features + 20}};
    for (const auto& [presses, price, goal] : updates) {
        SCOPED_TRACE(presses[0]);
        // The choice is first made and left, which must neither cost nor start anything. Then the
        // same presses are repeated and confirmed.
        const int64_t money = mS_->money;
        ChooseOption(player, RoomOf(development), "GameUpdate");
        player.pressAll(presses);
        SitThrough(player);
        EXPECT_EQ(mS_->money, money);
        ASSERT_FALSE(RoomOf(development).IsOnWork());

        ChooseOption(player, RoomOf(development), "GameUpdate");
        player.pressAll(presses);
        EXPECT_EQ(DoubleClick(), -price);
        EXPECT_EQ(RoomOf(development).JobAs<RoomTask>()->punkteMax, goal);
        // Frees the room again, without which the next update couldn't be started there.
        ChooseOption(player, RoomOf(development), "ProjektAbbrechen");
        player.press("JA");
    }
}

TEST_F(AGame, BySubscriptionHasAnAddonThatIsPaidOnceOrLeavesNoTrace) {
    gameScript& game = OnSale();
    game.typ = GameType::abo;
    game.wertungGesamt = 95;
    const Main<newGameScript> ngS_;
    // Designing creates a game object. If the design is left, that object has to go too, so the
    // count must be back at this number.
    const size_t games = world().all<gameScript>().size();
    const auto design = [&] {
        ChooseOption(player, RoomOf(development), "GameUpdate");
        player.pressAll({"MMOADDON", "#0", "JA", "OK", "#2", "JA"});
    };
    design();
    player.slide("Weight 1", 9);
    SitThrough(player);
    EXPECT_EQ(world().all<gameScript>().size(), games);
    EXPECT_FALSE(RoomOf(development).IsOnWork());
    EXPECT_EQ(ngS_->weights, (std::array{5, 5, 5, 5})) << "those of the next game";

    design();
    const gameScript& addon = *ngS_->gS_;
    EXPECT_EQ(addon.marketing, 19'750);
    EXPECT_EQ(addon.gewichtung_sound, 9);
    EXPECT_EQ(addon.gewichtung_grafik, 1);
    EXPECT_EQ(DoubleClick(), -addon.devKosten);
    EXPECT_EQ(RoomOf(development).workID, addon.ID);
}

TEST_F(AGame, ThatWaitsForItsDateSellsTheSameAfterLoading) {
    InHub().wertungGesamt = 75;
    // Two weeks of delay. Of the six weeks played below, four are therefore on sale.
    SellAlone(player, 2);
    Show(GameNamed("Game"), M::review);
    EXPECT_TRUE(Text("Released").starts_with("Finished")) << "the press has it before the shops";
    player.open(M::none);
    // More than the shops can sell in this time, so that the stock doesn't hide a difference in
    // demand.
    GameNamed("Game").lagerbestand = 1'000'000;
    // Finds the game by name each time, so that nothing rests on an object from before the
    // loading.
    const auto sixWeeks = [&] {
        player.weeks(6);
        const gameScript& game = GameNamed("Game");
        return std::tuple(game.wochenImVerkauf, game.verkauftInsgesamt, game.GetGewinn(), mS_->money,
                          mS_->fans);
    };
    ASSERT_TRUE(Main<saveScript>()->SaveBuffer(1));
    const auto unbroken = sixWeeks();
    EXPECT_EQ(std::get<0>(unbroken), 4);
    // Plays the same six weeks again from the save. Equal sums require that whatever the sales
    // depend on was saved with the game.
    player.restore(1);
    EXPECT_EQ(sixWeeks(), unbroken);
}

TEST_F(AGame, LendsTheConceptInItsReportToTheNextOne) {
    for (const char* name : {"First", "Second"})
        OnSale(name).hasSpielbericht = true;
    gameScript& first = GameNamed("First");
    first.maingenre = Genre::geschick;
    first.story_spiellaenge = 9;

    ASSERT_TRUE(Reach(player, M::reportsFromWizard));
    // After this and the sorting, First has to be on top, since #0 then picks the report whose
    // concept is copied.
    player.pressRow(1, "Pin");
    player.press("SORT");
    EXPECT_EQ(player.column("Name"), (std::vector<std::string>{"First", "Second"}));
    player.pressAll({"#0", "COPY"});
    ASSERT_EQ(mS_->menuState, M::wizardConcept);
    player.press("JA");
    const gameScript& next = *Main<newGameScript>()->gS_;
    EXPECT_EQ(next.story_spiellaenge, 9);
    EXPECT_EQ(next.gewichtung_gameplay, 10);
    EXPECT_EQ(next.gewichtung_technik, 6);
}

TEST_F(AGame, OfAVeryLongNameBreaksNoDialog) {
    gameScript& game = OnSale();
    // Four troubles in one name: markup that a text field might interpret, a word too wide for its
    // line, characters outside the Latin script and a placeholder that formatting might fill.
    game.gameName = "<b>" + std::string(60, 'W') + "</b> 漢字 %s";
    for (int state : {M::developmentReport, M::developmentEvent, M::gameFinished, M::confirmRelease,
                      M::releaseHub, M::discardGame, M::publisherSearch, M::releaseDate, M::priceChange,
                      M::review, M::cancellations, M::newTrend, M::salesEnded, M::revenue, M::engineIncome}) {
        Show(game, state);
        // A dialog shows the name as text or, where it can be changed, in the input field. The
        // field is looked up only if the text wasn't found.
        EXPECT_TRUE(player.sees(game.gameName) || Text("Typed") == game.gameName) << MenuState::NameOf(state);
        Inspect(player);
    }
}

// ---- Of another studio

TEST_F(AGame, ThatIsOfferedIsPaidWithItsDateAndSharesItsIncome) {
    gameScript& game = OfAStudio(33);
    game.devKosten = 100'000;
    game.wertungGesamt = 70;
    // The game is offered for 80% of its development cost, 80,000, so this is one dollar short.
    const int64_t money = std::exchange(mS_->money, 79'999);
    Show(game, M::publishingOffer);
    player.press("JA");
    EXPECT_FALSE(game.playerGame);
    ++mS_->money;
    // With the last dollar the offer leads to the date, but CANCEL there still leaves the game to
    // its studio and costs nothing. It is paid for when the date is confirmed.
    player.pressAll({"JA", "CANCEL"});
    EXPECT_FALSE(game.playerGame || game.veroeffentlicht);
    player.press("JA");
    player.slide("Delay Slider", 0);
    EXPECT_EQ(DoubleClick(), -80'000);
    // For the player the game has cost what he paid for it, not what the studio spent.
    EXPECT_EQ(game.devKosten, 80'000);
    player.escape();
    ASSERT_EQ(mS_->menuState, M::packaging) << "it has been paid for";
    player.press("JA");

    mS_->money = money;
    game.lagerbestand = 777;
    // Begins after the money was put back by hand, a change that no booking would explain.
    Audit audit;
    player.weeks(4);
    audit.ExpectAgreement();
    // With a share of 33 the smaller part stays with the player, so the studio must get more than
    // he books.
    EXPECT_GT(game.publishingAbgaben, audit.seen[UmsatzVerkauf]);
}

TEST_F(AGame, OfASubsidiaryIsOfferedOnlyIfItHasTheStars) {
    mS_->minStarsTochterfirma = 3;
    // Three stars begin between 53 and 54. A studio set to automatic releases its game without
    // asking, even one of 99.
    const struct {
        float score;
        bool automatic, asks;
    } cases[] = {{53, false, false}, {99, true, false}, {54, false, true}};
    for (const auto& [score, automatic, asks] : cases) {
        gameScript& game = OfAStudio(0);
        game.wertungGesamt = score;
        Rival().automatic = automatic;
        player.wait(0.3f);
        ASSERT_EQ(mS_->menuState == M::subsidiaryFinished, asks) << score;
        if (asks) {
            player.type("Typed", "Renamed");
            // SELBST followed by CANCEL returns to the question and keeps the new name. TOCHTER
            // then leaves the release to the studio, so in the end all three games are out and
            // none is the player's.
            player.pressAll({"SELBST", "CANCEL", "TOCHTER"});
            EXPECT_EQ(game.gameName, "Renamed");
        }
        EXPECT_TRUE(game.veroeffentlicht && !game.playerGame) << score;
        EXPECT_NE(game.publisherID, -1) << score;
    }
}

TEST_F(AGame, OfASubsidiaryThatThePlayerReleasesBringsHimMoneyButTeachesNobody) {
    Rival().aktien = 100;
    mS_->minStarsTochterfirma = 0;
    const auto stars = mS_->stars_Genre;
    for (const int typ : {GameType::retail, GameType::f2p}) {
        SCOPED_TRACE(typ);
        const bool free = typ == GameType::f2p;
        gameScript& game = OfAStudio(0);
        game.typ = typ;
        game.devKosten = 100'000;
        game.wertungGesamt = 95;
        player.wait(0.3f);
        ASSERT_EQ(mS_->menuState, M::subsidiaryFinished);
        // A free game needs no production and can be released by the player either way. The
        // unlocked state comes last because the release below needs it.
        for (const bool press : {false, true}) {
            mS_->freischaltungRoomProduktion = press;
            Show(game, M::developmentReport);
            Show(game, M::subsidiaryFinished);
            EXPECT_EQ(player.widget("SELBST").interactable(), press || free);
            EXPECT_EQ(player.widget("No Production").shown(), !press && !free);
        }
        Audit audit;
        player.press("SELBST");
        free ? player.pressAll({"#1", "JA"}) : SellAlone(player);
        SitThrough(player);
        Show(game, M::experience);
        EXPECT_EQ(mS_->menuState, M::none) << "there is nothing to tell of";
        // The game must not count as one of the player's own: his next one with this idea finds
        // all its buyers, and neither stars nor the achievement for 95 points come from it.
        EXPECT_EQ(mS_->GetGenreAbzug(game.maingenre, game.thema), 1);
        EXPECT_EQ(mS_->stars_Genre, stars);
        EXPECT_EQ(preferences().whole("ACH_95"), 0);
        EXPECT_FALSE(MayHaveReport(game));

        // The free game has no stock and lives on its active players, the other one sells copies.
        // Both have to bring booked income within two weeks.
        game.lagerbestand = free ? 0 : 100;
        game.aktivePlayer = 100'000;
        player.weeks(2);
        audit.ExpectAgreement();
        EXPECT_GT(audit.seen[UmsatzVerkauf], 0);
        EXPECT_EQ(game.tochterfirmaAnteil, 0) << "what it brings is paid once";
        // The 100,000 of development are not deducted, since the subsidiary has borne them.
        EXPECT_EQ(game.GetGewinn(),
                  game.income + game.income_inApp - game.engineabgabe - game.ausgaben_server);
        EXPECT_GT(Addon::Price(game, 1), 0) << "updates aren't free";
        // Ends the sale, so that this game brings no income into the next round's audit.
        game.verkaufEnde = true;
    }
}

TEST_F(AGame, OnTheStudiosEngineBringsItsShareOnce) {
    gameScript& game = OfAStudio(33);
    const engineScript& engine = *world().find<engineScript>(game.engine);
    game.engine_lizenzabgabe = 25;
    // A quarter of this is 4 billion, more than a 32-bit integer holds, so it shows whether the
    // sum is kept wide all the way.
    game.income = 16'000'000'000;
    Show(game, M::engineIncome);
    EXPECT_EQ(DoubleClick(), 4'000'000'000);
    // With this set the dialog no longer opens, but the engine's takings still grow by the same 4
    // billion, to 8 in total.
    mS_->engineUmsatzbeteiligung = true;
    Show(game, M::engineIncome);
    EXPECT_EQ(mS_->menuState, M::none);
    EXPECT_EQ(engine.einnahmen, 8'000'000'000);
}

} // namespace
