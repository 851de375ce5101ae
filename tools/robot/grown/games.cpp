#include "company/states/concept.hpp"
#include "company/states/contracts.hpp"
#include "company/states/development.hpp"
#include "company/states/online.hpp"
#include "company/states/release.hpp"
#include "company/states/rooms.hpp"
#include "engine/store/preferences.hpp"
#include "games/gameMenuScripts.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"

namespace {

using namespace RoomType;
namespace M = MenuState;

gameScript& Finished(RobotPlayer& player, const Design& design) {
    gameScript& game = StartGame(player, RoomOf(development), design);
    FinishGame(player, game);
    return game;
}

// Three old games that have left the shops, two of them for the second time.
const Growth oldGames(Growth::games, [](RobotPlayer& player) {
    const char* names[] = {"Moon Farmer", "Pocket Pirates", "Tiny Trains"};
    for (int i = 0; i < 3; ++i) {
        const gameScript& game = Finished(player, {.name = names[i], .genre = i, .topic = i});
        SellAlone(player);
        Produce(player, game, 20000);
        player.playUntil([&] { return game.wochenImVerkauf > 2; });
        SitThrough(player);
        Withdraw(player, game);
    }
    player.weeks(100);
    SitThrough(player);
    for (const char* name : {"Moon Farmer Classic", "Pocket Pirates Classic"}) {
        ChooseOption(player, RoomOf(production), "Budget");
        player.pressAll({"BUDGET", "#0"});
        player.type("Typed", name);
        SellAlone(player);
        Withdraw(player, GameNamed(name));
    }
});

// One of each kind on sale, a finished one that waits in the second room, and one in work in the first.
const Growth newGames(Growth::release, [](RobotPlayer& player) {
    preferences().set("autoRemove", player.mS->autoRemove = true); // they stay, however badly they sell
    Finished(player, {.name = "Dungeons of Dough", .small = false, .genre = 4, .topic = 3});
    SignPublisher(player);
    Finished(player, {.name = "World of Wombats", .typ = GameType::abo, .genre = 4, .topic = 4});
    SellAlone(player);
    Finished(player, {.name = "Candy Castle", .typ = GameType::f2p, .genre = 2, .topic = 5});
    player.press("F2P");
    SitThrough(player);
    const gameScript& own = Finished(player, {.name = "Star Plumber", .genre = 3, .topic = 6});
    SellAlone(player, 4);
    Produce(player, own, 50000);

    ChooseOption(player, RoomOf(qualityAssurance), "Spielbericht");
    player.press("CREATE");
    PressGame(player, GameNamed("Dungeons of Dough"));

    const gameScript& waiting =
        StartGame(player, RoomOf(development), {.name = "Robot Rodeo", .genre = 1, .topic = 7});
    player.playUntil([&] { return waiting.fertig && GameNamed("Dungeons of Dough").hasSpielbericht; });
    SitThrough(player);
    ChooseOption(player, RoomOf(development), "Verschieben");
    PressOver(player, RoomOf(development, 1), "Open");
    const gameScript& running = StartGame(
        player, RoomOf(development), {.name = "Haunted Harbour", .small = false, .genre = 5, .topic = 8});
    player.playUntil([&] { return running.GetFortschritt() > 10; });
});

// A dialog that the rules open by themselves, about this game.
Route About(int state, const char* name) {
    return {state, [state, name](RobotPlayer& player) {
                Main<gameMenuScripts>()->OpenFor(GameNamed(name), state);
                player.wait(0.3f);
            }};
}

const Routes wizard = {
    {M::wizardIdea,
     InRoom{development, "Game", 2},
     {"THEMA", "#1", "MAINGENRE", "#4", "ZIELGRUPPE", "#1", "ENGINE", "#0"}},
    {M::wizardPlatforms, M::wizardIdea, {"JA", "P1", "#0"}},
    {M::wizardConcept, M::wizardPlatforms, {"JA"}},
    {M::wizardFocus, M::wizardConcept, {"JA"}},
    {M::wizardFeatures, M::wizardFocus, {"JA"}},
    {M::takeLicenceName, M::pickLicence, {"#0"}},
    {M::sequelMenu, InRoom{development, "Nachfolger", 2}},
    {M::changePlatforms, InRoom{development, "Platform"}},
    {M::pickChangedPlatform, M::changePlatforms, {"P2"}},
};

const Routes work = {
    {M::cancelProject, InRoom{development, "ProjektAbbrechen"}},
    {M::movingJob, InRoom{development, "Verschieben"}},
    {M::developmentReport, InRoom{development, "Infos"}},
    About(M::developmentEvent, "Haunted Harbour"),
    {M::bugFixGames, InRoom{qualityAssurance, "Bugs"}},
    {M::gameplayStudio, InRoom{qualityAssurance, "Gameplay"}},
    {M::soundStudio, InRoom{sound, "Sound"}},
    {M::graphicsStudio, InRoom{grafik, "Grafik"}},
    {M::motionStudio, InRoom{motionCapture, "Motion"}},
    {M::reportMenu, InRoom{qualityAssurance, "Spielbericht"}},
    {M::report, M::reports, {"#0"}},
    {M::reportFromWizard, M::reportsFromWizard, {"#0"}},
    {M::reportFromStatistics, M::reportsFromStatistics, {"#0"}},
    {M::updateMenu, InRoom{development, "GameUpdate", 2}},
    {M::addon, M::addonGames, {"#0", "#2", "#7"}},
    {M::patch, M::patchGames, {"#0"}},
    {M::localisation, M::localisationGames, {"#0", "ALLE"}},
    {M::mmoAddonParts, M::mmoAddonGames, {"#0", "#3"}},
    {M::mmoAddonFocus, M::mmoAddonParts, {"JA"}},
};

const Routes release = {
    About(M::gameFinished, "Robot Rodeo"),
    {M::confirmRelease, [](RobotPlayer& player) { PressOver(player, RoomOf(development, 1), "Release"); }},
    {M::releaseHub, M::confirmRelease, {"JA"}},
    {M::publisherSearch, M::releaseHub, {"PUBLISHER"}},
    {M::releaseDate, M::releaseHub, {"VERTRIEB"}},
    {M::packaging, M::releaseDate, {"JA", "#1", "#7"}},
    {M::experience, M::packaging, {"JA"}},
    {M::competition, M::experience, {"JA"}},
    {M::review,
     [](RobotPlayer& player) {
         gameScript& hit = GameNamed("Dungeons of Dough"); // the fullest page that there can be
         hit.wertungGesamt = hit.wertungGameplay = hit.wertungGrafik = 93;
         hit.wertungSound = hit.wertungSteuerung = 84;
         hit.guteGenreKombie = hit.bugReview = true;
         hit.anleitung_bunt = hit.poster = hit.ballon = hit.karten = hit.tshirt = true;
         player.mS->trendGenre = hit.maingenre;
         player.mS->trendThema = hit.thema;
         About(M::review, "Dungeons of Dough").moves(player);
         player.press("CANCEL");
     }},
    {M::priceChange, M::priceGames, {"#0"}},
    About(M::cancellations, "Star Plumber"),
    About(M::newTrend, "Dungeons of Dough"),
    About(M::salesEnded, "Moon Farmer"),
    About(M::revenue, "World of Wombats"),
    About(M::engineIncome, "Star Plumber"),
    About(M::contractGameFinished, "Star Plumber"),
    {M::rereleaseMenu, InRoom{production, "Budget"}},
    {M::budgetReleaseDate,
     [](RobotPlayer& player) {
         Reach(player, M::budgetGames);
         player.pressRow(player.rows() - 1); // the oldest
     }},
    {M::budgetPackaging, M::budgetReleaseDate, {"JA"}},
    {M::bundle,
     [](RobotPlayer& player) {
         if (!Reach(player, M::rereleaseMenu)) return;
         player.press("BUNDLE");
         for (size_t slot : {0, 1}) {
             player.pressRow(slot, "G");
             player.pressRow(0);
         }
     }},
    {M::bundleGames,
     [](RobotPlayer& player) {
         if (Reach(player, M::bundle)) player.pressRow(1, "G");
     }},
    {M::bundleReleaseDate, M::bundle, {"JA"}},
    {M::bundlePackaging, M::bundleReleaseDate, {"JA"}},
};

const Routes online = {
    {M::subscriptionPrice,
     [](RobotPlayer& player) {
         ChooseOption(player, RoomOf(development, 2), "Game");
         FillWizard(player, {.name = "Everquack", .typ = GameType::abo});
         player.press("JA");
     }},
    {M::f2pFeaturesOnSale, M::f2pGames, {"#0", "#2"}},
    {M::confirmMmoToF2p, M::mmoToF2pGames, {"#0"}},
    {M::f2pFeatures, M::confirmMmoToF2p, {"JA"}},
};

} // namespace
