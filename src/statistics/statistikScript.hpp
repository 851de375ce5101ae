#pragma once
#include "engine/scene/world.hpp"

// What the screens of figures share.
class statistikScript : public Component {};
