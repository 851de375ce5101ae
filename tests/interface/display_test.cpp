#include "company/states/office.hpp"
#include "display.hpp"
#include "engine/store/files.hpp"
#include "offscreen.hpp"
#include "player.hpp"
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
        const std::string kept = shown();
        display.savePicture(file);
        EXPECT_TRUE(kept == readFile(file)) << MenuState::NameOf(state);
    }
}

TEST(Display, NeverExceedsItsScreen) {
    drawOffscreen();
    SDL_SetHint(SDL_HINT_DISPLAY_USABLE_BOUNDS, "0,0,1280,720");
    Screen screen;
    screen.width = screen.height = 99999; // of a damaged file
    EXPECT_TRUE(Window("test").draws());
    EXPECT_EQ(glm::ivec2(screen.width, screen.height), glm::ivec2(1280, 720));
    screen.width = 1024;
    screen.height = 768;
    Window window("test");
    EXPECT_EQ(glm::ivec2(screen.width, screen.height), glm::ivec2(1024, 720));
    screen.width = 99999;
    window.show();
    EXPECT_EQ(screen.width, 1280);
    SDL_ResetHint(SDL_HINT_DISPLAY_USABLE_BOUNDS);
}
