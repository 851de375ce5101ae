#pragma once

class gameScript;

// How many copies of a game buyers want in a week, if there were enough of them.
int WeeklyDemand(const gameScript& game);

// What is left a week later of the hype of a game or a console: the more there was, the more is forgotten.
void FadeHype(float& hype);
