#pragma once
#include "interface/menuScript.hpp"

// The one panel that all refusals share.
class errorScript : public menuScript {
public:
    bool IsMenuState(int state) const override;
};
