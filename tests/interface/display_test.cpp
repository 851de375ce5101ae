/*
 * Checks that a display which redraws only what has changed shows the same picture as a whole one,
 * that it rests while nothing changes, and that a window cuts a stored size to the usable screen.
 * The picture tests put a Player into some state, let frames pass, save the window to a file and
 * read it, then have savePicture() write the same file for comparison. Every test calls
 * drawOffscreen() before it makes a display or window.
 */
#include "company/states/office.hpp"
#include "display.hpp"
#include "engine/store/files.hpp"
#include "offscreen.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "staff/characterScript.hpp"
#include <SDL.h>

TEST(Display, KeepsTheBuildingBehindADialogAsItWouldDrawIt) {
    drawOffscreen();
    Player player(1, {640, 360});
    player.found("Moonbase");
    player.mS->quality = 0;
    Display display;
    const auto file = userFolder() / "picture.png";
    const auto shown = [&] {
        for (int frame = 0; frame < 12; ++frame) // until the blur has come or gone
            display.draw();
        display.window.saveImage(file);
        return readFile(file).value();
    };
    for (int state : {MenuState::bank, MenuState::none}) {
        player.open(state);
        // These bytes have to be in memory before savePicture() overwrites the same file.
        const std::string kept = shown();
        display.savePicture(file);
        // Compared inside EXPECT_TRUE, so a failure prints the state's name and not the bytes of
        // two pictures.
        EXPECT_TRUE(kept == readFile(file)) << MenuState::NameOf(state);
    }
}

// A frame draws only what has changed. However long that goes on, it is the picture that a whole one would
// be.
TEST(Display, ChangesAddUpToTheWholePicture) {
    drawOffscreen();
    Player player(1, {480, 270});
    Grow(player, Growth::staff);
    player.mS->gameSpeedOrg = 1;
    Display display;
    const auto file = userFolder() / "picture.png";
    const auto pass = [&] {
        for (int frame = 0; frame < 12; ++frame) {
            player.frame();
            display.draw();
        }
    };
    // Nothing is reset between the moments: the rain of the second lasts until the third ends it,
    // so their order matters.
    const std::pair<const char*, std::function<void()>> moments[] = {
        {"at work", [] {}},
        {"rain", [&] { player.mS->rain = true, player.mS->rainTimer = 100; }},
        {"dry again", [&] { player.mS->rain = false; }},
        {"somebody in light",
         [&] { player.point((*world().tagged(characterScript::tag).begin()).worldPosition()); }},
        {"after a dialog", [&] { player.open(MenuState::bank), pass(), player.open(MenuState::none); }},
        {"in fine quality", [&] { player.mS->quality = 2; }},
    };
    player.mS->quality = 0;
    for (const auto& [name, move] : moments) {
        move();
        pass();
        display.draw(); // a processor draws every second frame only
        display.window.saveImage(file);
        const std::string shown = readFile(file).value();
        display.savePicture(file);
        EXPECT_TRUE(shown == readFile(file)) << name;
    }
}

TEST(Display, RestsWhileNothingChanges) {
    drawOffscreen();
    Player player(1, {640, 360});
    player.found("Moonbase");
    player.open(MenuState::bank);
    Display display;
    const auto drawn = [&](int frames) {
        int count = 0;
        for (int frame = 0; frame < frames; ++frame) {
            player.frame();
            // Adds up what draw() returns, so a sum of 0 means that no frame reported any drawing.
            count += display.draw();
        }
        return count;
    };
    drawn(60); // until the dialog stands and the building behind it is blurred
    EXPECT_EQ(drawn(60), 0);
    screen().width = 600;
    EXPECT_GT(drawn(2), 0) << "another size";
    player.input.key(SDLK_ESCAPE, true);
    EXPECT_GT(drawn(4), 0) << "the dialog goes";
}

TEST(Display, NeverExceedsItsScreen) {
    drawOffscreen();
    // The bounds are x, y, width and height. A hint holds for the whole process, so it is set
    // before the first window and reset at the end.
    SDL_SetHint(SDL_HINT_DISPLAY_USABLE_BOUNDS, "0,0,1280,720");
    Screen screen;
    screen.width = screen.height = 99999; // of a damaged file
    EXPECT_TRUE(Window("test").draws());
    EXPECT_EQ(glm::ivec2(screen.width, screen.height), glm::ivec2(1280, 720));
    // Width and height are cut separately: 1024 fits and stays, 768 becomes 720.
    screen.width = 1024;
    screen.height = 768;
    Window window("test");
    EXPECT_EQ(glm::ivec2(screen.width, screen.height), glm::ivec2(1024, 720));
    // A size that is spoilt after the window was made is cut again by show().
    screen.width = 99999;
    window.show();
    EXPECT_EQ(screen.width, 1280);
    SDL_ResetHint(SDL_HINT_DISPLAY_USABLE_BOUNDS);
}
