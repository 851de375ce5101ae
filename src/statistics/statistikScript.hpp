#pragma once
#include "savegame/saveDialogs.hpp"

// Statistics, and the lists of saved games.
class statistikScript : public Component, public SaveDialogs {
public:
};
