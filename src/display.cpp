#include "display.hpp"
#include "company/mainScript.hpp"
#include "engine/ui/ui.hpp"
#include "engine/view/camera.hpp"
#include "frontend/gameName.hpp"

namespace {

// What `quality` means to the view; its values are stored and don't follow each other.
constexpr WorldView::Quality qualities[] = {WorldView::Low, WorldView::Medium, WorldView::High,
                                            WorldView::Plain};

bool Blurred() {
    Main<mainScript> mS_;
    return mS_ && mS_->blurred;
}

} // namespace

Display::Display() : window(std::string(gameName)) {
    if (!window.draws()) return;
    painter_.emplace();
    behindDialog_.emplace();
}

void Display::draw() {
    blur_ = std::clamp(blur_ + (Blurred() ? 0.12f : -0.12f), 0.f, 1.f);
    if (painter_) paint();
}

bool Display::savePicture(const std::filesystem::path& file) {
    if (!painter_) return false;
    blur_ = Blurred();
    behindDialog_->forget();
    paint();
    return window.saveImage(file);
}

void Display::paint() {
    const glm::ivec2 size{screen().width, screen().height};
    if (blur_ < 1) behindDialog_->forget();
    if (!behindDialog_->show(size)) paintWorld(size);
    ui().draw(*painter_);
}

void Display::paintWorld(glm::ivec2 size) {
    if (!Camera::current()) return; // the start-up: its panel fills the screen
    Main<mainScript> mS_;
    const WorldView::Quality quality = mS_ ? qualities[mS_->quality] : WorldView::High;
    if (!view_) view_.emplace(quality);
    view_->quality(quality);
    view_->draw();
    if (blur_ == 0) return;
    painter_->begin(size, 1);
    painter_->blur(blur_);
    painter_->end();
    if (blur_ == 1) behindDialog_->keep(size);
}
