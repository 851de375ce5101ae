#include "engine/input/input.hpp"
#include <algorithm>
#include <utility>

namespace {
Input* current = nullptr;

template <class T> bool contains(const std::vector<T>& list, T one) {
    return std::find(list.begin(), list.end(), one) != list.end();
}
} // namespace

Input::Input() {
    current = this;
}

Input::~Input() {
    current = nullptr;
}

Input& input() {
    return *current;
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

void Input::touch(long id, glm::vec2 position, bool down, bool finger) {
    pointer_ = position;
    byFinger_ = finger;
    auto known = std::find_if(touches_.begin(), touches_.end(), [id](const Touch& t) { return t.id == id; });
    if (known != touches_.end()) {
        known->position = position;
        if (!down && known->phase == Touch::Began)
            known->lifted = true;
        else if (!down)
            known->phase = Touch::Ended;
    } else if (down) {
        touches_.push_back({id, position, Touch::Began});
    }
}

void Input::mouseMove(glm::vec2 position) {
    if (buttonsPressed_ | buttonsReleased_) return later_.push_back([=, this] { mouseMove(position); });
    pointer_ = position;
    byFinger_ = false;
    if (mouseHeld(0)) touch(0, position, true, false);
}

void Input::mouseButton(int button, bool down) {
    if (buttonsPressed_ | buttonsReleased_) return later_.push_back([=, this] { mouseButton(button, down); });
    unsigned bit = 1u << button;
    if (down == mouseHeld(button)) return;
    buttons_ ^= bit;
    (down ? buttonsPressed_ : buttonsReleased_) |= bit;
    if (button == 0) touch(0, pointer_, down, false);
}

void Input::turnWheel(float notches) {
    wheel_ += notches;
}

void Input::key(SDL_Keycode key, bool down) {
    if (down == contains(held_, key)) return; // the keyboard's own repetition
    if (down)
        held_.push_back(key);
    else
        std::erase(held_, key);
    (down ? pressed_ : released_).push_back(key);
}

void Input::type(std::string_view text) {
    typed_ += text;
    composing_.clear();
}

void Input::compose(std::string_view text) {
    composing_ = text;
}

void Input::release() {
    while (!held_.empty())
        key(held_.back(), false);
    later_.clear();
    buttonsReleased_ |= std::exchange(buttons_, 0);
    for (Touch& touch : touches_)
        touch.phase = Touch::Ended;
    composing_.clear();
}

void Input::endFrame() {
    std::erase_if(touches_, [](const Touch& touch) { return touch.phase == Touch::Ended; });
    for (Touch& touch : touches_)
        touch.phase = touch.lifted ? Touch::Ended : Touch::Held;
    buttonsPressed_ = buttonsReleased_ = 0;
    wheel_ = 0;
    pressed_.clear();
    released_.clear();
    typed_.clear();
    for (const auto& event : std::exchange(later_, {}))
        event();
}
