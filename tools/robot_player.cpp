/*
 * Drives the game from outside: it presses words on the main canvas, sends the back key, and
 * passes frames until the game has caught up. Founding, saving and loading are chains of such
 * presses, where each step relies on the dialog that the one before has opened. A word that can't
 * be pressed is logged and the chain goes on.
 */
#include "robot_player.hpp"
#include "controller/dialogs.hpp"
#include "controller/logicScript.hpp"
#include "engine/data/scenes.hpp"
#include "engine/log.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/press.hpp"
#include "frontend/startmenuScript.hpp"

RobotPlayer::RobotPlayer(uint64_t seed) {
    // Preferences and seed come before the scene, so that it starts out from them.
    preferences().set("sprache", 0);
    preferences().set("tutorialDeaktivieren", 0);
    world.fate.state = seed;
    openScenes(world);
    world.openScene("sceneMain");
    wait(0.3f);
}

void RobotPlayer::frame(float seconds) {
    ui.events();
    world.frame(seconds);
    ui.layout();
    input.endFrame();
}

void RobotPlayer::wait(float seconds) {
    for (float passed = 0; passed < seconds; passed += 0.02f)
        frame();
}

// The wait of 0.3 seconds follows a failed press too, so the next one finds the dialogs settled
// either way.
void RobotPlayer::press(const std::string& word) {
    if (!::press(*world.find("CanvasUI"), word))
        logProblem("can't click " + word + " in state " + std::to_string(mS->menuState));
    wait(0.3f);
}

void RobotPlayer::untilLoaded() {
    for (int i = 0; i < 100 && world.loading(); ++i)
        frame();
    wait(0.3f);
}

void RobotPlayer::found(const std::string& company, const std::string& difficulty, const std::string& year) {
    press("New game");
    Main<startmenuScript> menu;
    // Name and points are put straight into the widgets, not typed or dragged. The indexes follow
    // the order in which the menu holds them.
    menu->GUI_Spielstart_Objects[4].text(company);
    press("Next");
    menu->GUI_Characterwerte_Objects[1].value(6); // all points into game design
    press("Next");
    press("Normal");
    press(year);
    press(difficulty);
    untilLoaded();
    if (mS->menuState != MenuState::event) logProblem("nobody welcomes the new company");
    press("OK");
}

void RobotPlayer::escape() {
    input.key(SDLK_ESCAPE, true);
    // The key stays down for a frame, so that the game notices it before it is released.
    frame();
    input.key(SDLK_ESCAPE, false);
    wait(0.3f);
}

void RobotPlayer::save(const std::string& slot) {
    escape();
    press("Save game");
    press(slot);
}

void RobotPlayer::load(const std::string& slot) {
    if (mS->InBuilding()) escape();
    press("Load game");
    press(slot);
    untilLoaded();
}

void RobotPlayer::restore(int slot) {
    Main<logicScript>()->LoadOldGame(slot);
    // Zero seconds a frame: the loading goes on, but no game time passes. There is no limit to the
    // frames.
    while (world.loading())
        frame(0);
}

void RobotPlayer::weeks(int count) {
    const float pace = std::exchange(mS->spielgeschwindigkeit, 1.5f); // four frames a week
    mS->gameSpeedOrg = 4;
    // Ends after 100 frames for each week at the latest: for 4 weeks that is 400, even if the
    // calendar stands still.
    for (int passed = 0, frames = 0; passed < count && frames < count * 100; ++frames) {
        const int before = mS->woche;
        // Dialogs are closed before the frame, as an open one may hold the calendar.
        closeDialog();
        frame(World::longestFrame);
        passed += mS->woche != before;
    }
    // Puts back the pace that was exchanged above; the speed stays at 4.
    mS->spielgeschwindigkeit = pace;
}

// Refuses what can be refused, and takes note of the rest.
void RobotPlayer::closeDialog() {
    // The words are tried in this order until one changes the state, so "JA" comes up only when
    // the three before it had no effect.
    for (const char* word : {"NEIN", "CANCEL", "CLOSE", "JA"})
        if (const int state = mS->menuState; state != MenuState::none) {
            CallDialog(mS->object(), state, word);
            if (mS->menuState != state) break;
        }
    // Whatever the answers led to, no dialog counts as open afterwards, not even one that an
    // answer has opened.
    mS->menuState = MenuState::none;
}
