#pragma once
#include "engine/scene/component.hpp"

// Somebody removes the bugs of a game. Its object has the tag "AlphaTest".
class aktiveAlphaTestScript : public Component {
public:
    int gameID = -1;
};
