#pragma once

class gameScript;

// What a quality-assurance room does besides improving gameplay. Neither costs anything.

void SetAlphaTest(int roomID, const gameScript& game); // removes its bugs, as long as there are any

// A report tells how a released game of the studio fits its genre.
bool MayHaveReport(const gameScript& game);
bool LacksReport(const gameScript& game); // and nobody is writing one
void SetSpielbericht(int roomID, const gameScript& game, bool automatic);
