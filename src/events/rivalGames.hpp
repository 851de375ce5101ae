#pragma once

// A rival studio brings out a game, made for this platform first; -1 is any. Without a studio (-1) chance
// decides whether one has a game ready, and which.
void CreateNPCGame(int npc, int platform);
