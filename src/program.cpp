#include "program.hpp"
#include "controller/mainScript.hpp"
#include "engine/data/scenes.hpp"
#include "engine/store/preferences.hpp"
#include "frontend/gameName.hpp"
#include <chrono>

namespace {

using Time = std::chrono::steady_clock;

// What `quality` means to the view; its values are stored and don't follow each other.
WorldView::Quality viewQuality(int quality) {
    constexpr WorldView::Quality all[] = {WorldView::Low, WorldView::Medium, WorldView::High,
                                          WorldView::Plain};
    return all[quality];
}

} // namespace

Program::StoredScreen::StoredScreen() {
    width = std::max(preferences().whole("screenX", 1024), 320);
    height = std::max(preferences().whole("screenY", 768), 200);
    fullscreen = preferences().has("screenX") && preferences().whole("fullscreen") == 1;
}

Program::Program() : window(std::string(gameName)) {
    if (window.draws()) {
        view_.emplace();
        painter_.emplace();
    }
    window.focusChanged = [this](bool focused) { world.tellFocus(focused); };
    ui.typing = [this](const Rect* field) {
        if (!field) return window.stopTyping();
        window.startTyping(int(field->left()), int(field->bottom()), int(field->size.x), int(field->size.y));
    };
    world.fate.state = world.effects.state = uint64_t(Time::now().time_since_epoch().count());
    openScenes(world);
    world.openScene("start");
}

void Program::run() {
    auto last = Time::now();
    while (!screen.quit) {
        window.readEvents();
        const auto now = Time::now();
        frame(std::chrono::duration<float>(now - last).count());
        last = now;
    }
}

void Program::frame(float seconds) {
    ui.events();
    world.frame(seconds);
    ui.layout();
    if (draws && painter_) draw();
    if (draws) window.show();
    input.endFrame();
}

bool Program::savePicture(const std::filesystem::path& file) {
    if (!painter_) return false;
    draw();
    return window.saveImage(file);
}

void Program::draw() {
    Main<mainScript> mS_;
    if (mS_) view_->quality(viewQuality(mS_->quality));
    view_->draw();
    blur_ = std::clamp(blur_ + (mS_ && mS_->blurred ? 0.12f : -0.12f), 0.f, 1.f);
    if (blur_ > 0) {
        painter_->begin({screen.width, screen.height}, 1);
        painter_->blur(blur_);
        painter_->end();
    }
    ui.draw(*painter_);
}
