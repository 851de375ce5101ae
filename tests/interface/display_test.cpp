#include "display.hpp"
#include "engine/store/files.hpp"
#include "offscreen.hpp"
#include "player.hpp"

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
