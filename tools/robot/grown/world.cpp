#include "company/states/consoles.hpp"
#include "company/states/messages.hpp"
#include "company/states/release.hpp"
#include "company/states/rivals.hpp"
#include "company/states/statistics.hpp"
#include "games/gameMenuScripts.hpp"
#include "market/consoleDesign.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "text/textScript.hpp"

namespace {

namespace M = MenuState;
constexpr int workshop = RoomType::console;

// A console on the market, and all parts for a handheld.
const Growth buildsConsole(Growth::consoles, [](RobotPlayer& player) {
    for (int part = 0; part < player.mS->anzKonsolenforschung; ++part) // years of research
        player.mS->forschung_Konsolen[part] = player.mS->forschung_KonsolenExist[part];
    player.mS->AddMoney(UmsatzSonstiges, 140'000'000); // enough for another one later
    ChooseOption(player, RoomOf(workshop), "NeueKonsole");
    player.pressAll({"KONSOLE", "RANDOM", "FARBE3", "JA"});
    platformScript& console = *OwnConsoles().front();
    console.punkte = console.punkteMax - 3;
    player.playUntil(M::consoleFinished);
    player.pressAll({"JA", "JA"});
    player.weeks(2);
});

const Growth buysRival(Growth::rivals, [](RobotPlayer& player) {
    player.mS->AddMoney(UmsatzSonstiges, 100'000'000);
    player.pressAll({"STATISTIK", "NPC", "#0", "BUY", "BUY", "BUY", "BUY"});
    SitThrough(player);
    GameNamed("Dungeons of Dough").gameNotes[1] = GameNamed("Dungeons of Dough").gameNotes[4] = true;
});

const Routes consoles = {
    {M::consoleMenu, InRoom{workshop, "NeueKonsole"}},
    {M::confirmNewConsole, M::consoleMenu, {"KONSOLE"}},
    {M::consoleDesign, M::consoleMenu, {"HANDHELD", "FARBE2"}},
    {M::cancelConsole,
     [](RobotPlayer& player) {
         if (!Reach(player, M::consoleDesign)) return;
         player.press("JA");
         ChooseOption(player, RoomOf(workshop), "Abbrechen");
     }},
    {M::consoleFinished,
     [](RobotPlayer& player) {
         player.mS->fertigeKonsole = OwnConsoles().front()->ID;
         player.open(M::consoleFinished);
     }},
    {M::consolePriceMenu, InRoom{workshop, "Preis"}},
    {M::consolePrice, M::consolePriceMenu, {"KONSOLE"}},
    {M::withdrawConsoleMenu, InRoom{workshop, "VomMarktNehmen"}},
    {M::withdrawConsole, M::withdrawConsoleMenu, {"KONSOLE"}},
    {M::consoleGames, M::consoleGameCounts, {"#0"}},
};

// As the rules would have written them.
Route Message(int state) {
    return {state, [state](RobotPlayer& player) {
                const Main<textScript> tS;
                player.mS->Welcome();
                player.mS->eventTitle = tS->freischaltung_Title[0];
                player.mS->freischaltungString = tS->freischaltung_Text[0];
                player.open(state);
            }};
}

const Routes occasions = {
    Message(M::event),
    Message(M::worldEvent),
    Message(M::unlocked),
    {M::fairStand, M::fair, {"A2", "G1", "#0"}},
    {M::fairResult, M::fairStand, {"JA", "JA"}},
    {M::awards,
     [](RobotPlayer& player) {
         player.mS->monat = 12;
         player.mS->woche = 1;
         player.playUntil(M::awards);
         player.wait(6.5f);
     }},
};

const Routes figures = {
    {M::rival, M::rivals, {"#0"}},
    {M::subsidiaryFinished,
     [](RobotPlayer& player) {
         gameScript& game = GameNamed("Robot Rodeo");
         game.npcID = 1;
         Main<gameMenuScripts>()->OpenFor(game, M::subsidiaryFinished);
         player.wait(0.3f);
     }},
    {M::bundleView,
     [](RobotPlayer& player) {
         if (!Reach(player, M::bundlePackaging)) return;
         player.press("JA");
         if (Reach(player, M::bundles)) player.pressRow(0);
     }},
    {M::conceptView, M::concepts, {"#3"}},
    {M::conceptViewFromWizard, M::conceptsFromWizard, {"#3"}},
    {M::fanLetters, M::fanLetterGames, {"#0"}},
    {M::fanLettersFromWizard, M::fanLetterGamesFromWizard, {"#0"}},
};

} // namespace
