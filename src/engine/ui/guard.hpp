#pragma once
#include "engine/ui/widget.hpp"

// On a canvas or a panel: may keep the player from single buttons in it.
struct Guard : Component {
    std::function<bool(const Widget& button)> allows;
    std::function<void(const Widget& button)> refused; // a click has met one that takes none now
};
