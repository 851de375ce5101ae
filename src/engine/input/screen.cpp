#include "engine/input/screen.hpp"

namespace {
Screen* current = nullptr;
}

Screen::Screen() {
    current = this;
}

Screen::~Screen() {
    current = nullptr;
}

Screen& screen() {
    return *current;
}
