#pragma once
#include <cstdint>

class gameScript;

// What a rival's game on one of the studio's engines has brought the studio, once its sales have ended.
int64_t EngineShare(const gameScript& game);
void BookEngineShare(const gameScript& game);
