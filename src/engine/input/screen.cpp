/*
 * Gives callers the current `Screen` by reference, so changes reach it directly.
 */
#include "engine/input/screen.hpp"

Screen& screen() {
    return Screen::current();
}
