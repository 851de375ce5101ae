/*
 * Collects what the devices report into a state that holds still for one frame. Events act at once
 * until a button or touch changes; from then on inTurn() queues them, in order, and endFrame()
 * plays them back up to the next such change. So a click quicker than a frame is still seen as a
 * press in one frame and a release in a later one.
 */
#include "engine/input/input.hpp"
#include <algorithm>
#include <utility>

namespace {
constexpr long mouse = 0; // as a touch

template <class T> bool contains(const std::vector<T>& list, T one) {
    return std::find(list.begin(), list.end(), one) != list.end();
}
} // namespace

Input& input() {
    return Input::current();
}

bool Input::mouseHeld(int button) const {
    return buttons_ >> button & 1;
}
bool Input::mousePressed(int button) const {
    return buttonsPressed_ >> button & 1;
}
bool Input::mouseReleased(int button) const {
    return buttonsReleased_ >> button & 1;
}
// Up to the end of the frame in which it goes up: Ctrl + F1 may be quicker than a slow frame.
bool Input::held(SDL_Keycode key) const {
    return contains(held_, key) || contains(released_, key);
}
bool Input::pressed(SDL_Keycode key) const {
    return contains(pressed_, key);
}
bool Input::released(SDL_Keycode key) const {
    return contains(released_, key);
}

void Input::inTurn(std::function<void()> event) {
    if (waits_)
        later_.push_back(std::move(event));
    else
        event();
}

void Input::put(long id, bool down) {
    const auto known = std::ranges::find(touches_, id, &Touch::id);
    // Drops a second press of the same touch, and a release whose press isn't known.
    if (down == (known != touches_.end())) return;
    waits_ = true;
    if (down) {
        touches_.push_back({id, pointer_});
        // A second finger calls the press off, and it stays so until all have gone up.
        press_ = touches_.size() == 1 ? Press::Began : Press::CalledOff;
    } else {
        touches_.erase(known);
        // Began can't occur here: the release has waited for endFrame(), which made it Held.
        if (press_ == Press::Held) press_ = Press::Ended;
    }
}

void Input::touch(long id, glm::vec2 position, bool down) {
    // First, because put() starts a new touch at pointer_.
    moveTouch(id, position);
    inTurn([=, this] { put(id, down); });
}

void Input::moveTouch(long id, glm::vec2 position) {
    inTurn([=, this] {
        pointer_ = position;
        byFinger_ = id != mouse;
        for (Touch& touch : touches_)
            if (touch.id == id) touch.position = position;
    });
}

void Input::mouseMove(glm::vec2 position) {
    moveTouch(mouse, position);
}

void Input::mouseButton(int button, bool down) {
    inTurn([=, this] {
        if (down == mouseHeld(button)) return;
        const unsigned bit = 1u << button;
        buttons_ ^= bit;
        (down ? buttonsPressed_ : buttonsReleased_) |= bit;
        waits_ = true;
        if (button == 0) put(mouse, down);
    });
}

void Input::turnWheel(float notches) {
    // Added up at once, without waiting in the queue.
    wheel_ += notches;
}

void Input::key(SDL_Keycode key, bool down) {
    inTurn([=, this] { putKey(key, down); });
}

void Input::putKey(SDL_Keycode key, bool down) {
    if (down == contains(held_, key)) return; // the keyboard's own repetition
    if (down)
        held_.push_back(key);
    else
        std::erase(held_, key);
    (down ? pressed_ : released_).push_back(key);
}

// Whoever clicks into a field and writes at once means that field.
void Input::type(std::string_view text) {
    // Copied, because the event may run after the caller's text is gone.
    inTurn([text = std::string(text), this] {
        typed_ += text;
        composing_.clear();
    });
}

void Input::compose(std::string_view text) {
    inTurn([text = std::string(text), this] { composing_ = text; });
}

void Input::release() {
    inTurn([this] {
        while (!held_.empty())
            putKey(held_.back(), false);
        composing_.clear();
        waits_ = true;
        // Cleared without a mark in buttonsReleased_, so that losing the focus doesn't look like a
        // click.
        buttons_ = 0;
        touches_.clear();
        if (press_ != Press::None) press_ = Press::CalledOff;
    });
}

void Input::endFrame() {
    if (touches_.empty())
        press_ = Press::None;
    else if (press_ == Press::Began)
        press_ = Press::Held;
    waits_ = false;
    buttonsPressed_ = buttonsReleased_ = 0;
    wheel_ = 0;
    pressed_.clear();
    released_.clear();
    typed_.clear();
    // The queue is emptied first, since inTurn() may fill it again during the loop.
    for (auto& event : std::exchange(later_, {}))
        inTurn(std::move(event));
}
