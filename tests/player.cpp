/*
 * Carries out a player's actions in a test. Each press or escape is followed by 0.3 seconds of
 * frames, so the next action meets the dialog it led to, and loading is waited for before play
 * goes on. Problems are collected from construction on and compared with an empty list at the end.
 */
#include "player.hpp"
#include "engine/data/scenes.hpp"
#include "engine/log.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/press.hpp"
#include "frontend/startmenuScript.hpp"

Player::Player() {
    listenToProblems([this](std::string_view text) { problems.emplace_back(text); });
    preferences().set("sprache", 0);
    preferences().set("tutorialDeaktivieren", 0);
    openScenes(world);
    world.openScene("sceneMain");
    wait(0.3f);
}

Player::~Player() {
    // The listener holds this object, so it is taken off before the object is gone.
    listenToProblems({});
    EXPECT_EQ(problems, std::vector<std::string>());
}

void Player::frame(float seconds) {
    ui.events();
    world.frame(seconds);
    ui.layout();
    input.endFrame();
}

void Player::wait(float seconds) {
    for (float passed = 0; passed < seconds; passed += 0.02f)
        frame();
}

void Player::press(const std::string& word) {
    EXPECT_TRUE(::press(*world.find("CanvasUI"), word)) << word << " in state " << mS->menuState;
    wait(0.3f);
}

void Player::escape() {
    input.key(SDLK_ESCAPE, true);
    frame();
    input.key(SDLK_ESCAPE, false);
    wait(0.3f);
}

void Player::save(const std::string& slot) {
    escape();
    press("Save game");
    press(slot);
}

void Player::load(const std::string& slot) {
    if (mS->InBuilding()) escape();
    press("Load game");
    press(slot);
    untilLoaded();
}

void Player::untilLoaded() {
    // Gives up after 100 frames, so a scene that never loads can't hang the test.
    for (int i = 0; i < 100 && world.loading(); ++i)
        frame();
    wait(0.3f);
}

void Player::found(const std::string& company, const std::string& difficulty, const std::string& year) {
    press("New game");
    Main<startmenuScript> menu;
    menu->GUI_Spielstart_Objects[4].text(company);
    press("Next");
    menu->GUI_Characterwerte_Objects[1].value(6); // all points into game design
    press("Next");
    press("Normal");
    press(year);
    press(difficulty);
    untilLoaded();
    EXPECT_EQ(mS->menuState, MenuState::event);
    press("OK");
}

void Player::weeks(int count) {
    mS->gameSpeedOrg = 4;
    // Counts changes of the week, not time. At most 2000 frames per week are spent, in case the
    // game stands still.
    for (int passed = 0, frames = 0; passed < count && frames < count * 2000; ++frames) {
        const int before = mS->woche;
        // An open dialog is simply dropped, unanswered, so that the weeks go on.
        if (mS->menuState != MenuState::none) mS->menuState = MenuState::none;
        frame(World::longestFrame);
        passed += mS->woche != before;
    }
}
