/*
 * Joins window, input, interface and world, opens the first scene, and then runs frames until
 * `screen.quit` is set. In each frame the interface takes its events before the world moves on,
 * and it is laid out again before drawing, so the picture shows what the world has just become.
 */
#include "program.hpp"
#include "engine/data/scenes.hpp"
#include "engine/store/preferences.hpp"
#include "frontend/quitting.hpp"
#include <chrono>

using Time = std::chrono::steady_clock;

Program::StoredScreen::StoredScreen() {
    width = 1024;
    height = 768;
    const int chosenWidth = preferences().whole("screenX"), chosenHeight = preferences().whole("screenY");
    // One unusable side discards both: a stored 1920 by 0 gives 1024 by 768, and the fullscreen
    // setting isn't read either.
    if (chosenWidth < 1 || chosenHeight < 1) return;
    width = chosenWidth;
    height = chosenHeight;
    fullscreen = preferences().whole("fullscreen") == 1;
}

Program::Program() {
    Window& window = display.window;
    window.focusChanged = [this](bool focused) { world.tellFocus(focused); };
    ui.typing = [&window](const Rect* field) {
        if (!field) return window.stopTyping();
        window.startTyping(int(field->left()), int(field->bottom()), int(field->size.x), int(field->size.y));
    };
    constexpr int lowQuality = 0;
    // Only while nothing is stored, so a quality already chosen stays.
    if (window.drawsBySoftware() && !preferences().has("quality")) preferences().set("quality", lowQuality);
    world.fate.state = world.effects.state = uint64_t(Time::now().time_since_epoch().count());
    openScenes(world);
    world.openScene("start");
}

void Program::run() {
    auto last = Time::now();
    while (!screen.quit) {
        display.window.readEvents();
        // Not in the middle of a drag: nobody would see where it ends.
        const bool handsFree = input.press() == Press::None;
        if (!world.loading() && handsFree && display.window.closeWanted()) AskToQuit();
        const auto now = Time::now();
        frame(std::chrono::duration<float>(now - last).count());
        // `now` was taken before the frame, so the time the frame itself took counts towards the
        // next one.
        last = now;
    }
}

void Program::frame(float seconds) {
    ui.events(seconds);
    world.frame(seconds);
    ui.layout();
    if (display.draw())
        display.window.show();
    else
        display.window.rest();
    input.endFrame();
}
