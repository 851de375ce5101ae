#pragma once

class gameScript;

// How many copies of a game buyers want in a week, if there were enough of them.
int WeeklyDemand(const gameScript& game);
