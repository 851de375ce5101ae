#pragma once
#include <cstdint>

class gameScript;

// What games and the engines that they are made with mean to each other.

bool CheckIsEngineInUse(int engineID); // by a game that is being made or sold

// What a rival's game on one of the studio's engines has brought the studio, once its sales have ended.
int64_t EngineShare(const gameScript& game);
void BookEngineShare(const gameScript& game);
