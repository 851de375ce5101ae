#include "display.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"
#include "engine/view/camera.hpp"
#include "frontend/gameName.hpp"
#ifdef __GLIBC__
#include <malloc.h>
#endif

namespace {

// What `quality` means to the view; its values are stored and don't follow each other.
constexpr WorldView::Quality qualities[] = {WorldView::Low, WorldView::Medium, WorldView::High,
                                            WorldView::Plain};

bool Blurred() {
    Main<mainScript> mS_;
    return mS_ && mS_->blurred;
}

// A driver without a card takes memory for each model that it draws, and returns it. As long as the C library
// gave it back to the system every time, that took longer than the drawing.
void KeepMemory() {
#ifdef __GLIBC__
    constexpr int megabyte = 1 << 20;
    mallopt(M_MMAP_THRESHOLD, 32 * megabyte);
    mallopt(M_TRIM_THRESHOLD, 256 * megabyte);
    mallopt(M_TOP_PAD, 64 * megabyte);
#endif
}

// Whether a button, a finger or a key went down or up in this frame, or the wheel was turned.
bool PlayerActs() {
    const Input& hands = input();
    bool acts = hands.anyKey() || hands.wheel() != 0;
    for (int button = 0; button < 3; ++button)
        acts = acts || hands.mousePressed(button) || hands.mouseReleased(button);
    return acts || (hands.press() != Press::None && hands.press() != Press::Held);
}

} // namespace

Display::Display() : window(std::string(gameName)), bySoftware_(window.drawsBySoftware()) {
    if (bySoftware_) KeepMemory();
    if (window.draws()) brushes_.emplace();
}

bool Display::draw() {
    blur_ = std::clamp(blur_ + (Blurred() ? 0.12f : -0.12f), 0.f, 1.f);
    return brushes_ && !window.hidden() && !rests() && paint(window.uncovered());
}

// A processor that has to draw as well does so for every second frame. What the player does shows at once.
bool Display::rests() {
    rested_ = bySoftware_ && !rested_ && !PlayerActs();
    return rested_;
}

bool Display::savePicture(const std::filesystem::path& file) {
    if (!brushes_) return false;
    blur_ = Blurred();
    paint(true);
    return window.saveImage(file);
}

bool Display::paint(bool whole) {
    auto& [painter, picture, behindDialog] = *brushes_;
    const glm::ivec2 size{screen().width, screen().height};
    Patches changed(size);
    if (whole || !picture.has(size)) changed.addAll();

    const bool kept = !whole && blur_ == 1 && behindDialog.has(size);
    const bool sees = Camera::current(); // not at the start-up: its panel fills the screen
    if (!kept) {
        behindDialog.forget();
        if (blur_ > 0 || blurShown_ > 0) changed.addAll();
        if (sees) lookAtWorld(changed);
    }
    painter.hold([&painter = painter] { ui().draw(painter); });
    painter.compare(changed);
    if (changed.empty()) return false;

    picture.open(size);
    if (kept)
        behindDialog.show(picture, changed);
    else if (sees)
        paintWorld(changed);
    painter.draw(changed);
    picture.show(0, Patches::whole(size));
    blurShown_ = blur_;
    return true;
}

void Display::lookAtWorld(Patches& changed) {
    Main<mainScript> mS_;
    const WorldView::Quality quality = mS_ ? qualities[mS_->quality] : WorldView::High;
    if (!view_) view_.emplace(quality, !bySoftware_);
    view_->quality(quality);
    view_->look(changed);
}

void Display::paintWorld(const Patches& parts) {
    auto& [painter, picture, behindDialog] = *brushes_;
    view_->draw(parts);
    if (blur_ == 0) return;
    painter.blur(blur_);
    if (blur_ < 1) return;
    behindDialog.open(parts.picture());
    picture.show(behindDialog, parts);
    glBindFramebuffer(GL_FRAMEBUFFER, picture);
}
