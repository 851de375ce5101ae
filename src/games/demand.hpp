#pragma once

class gameScript;

// How many copies of a game buyers want in a week, if there were enough of them.
int WeeklyDemand(const gameScript& game);

// How many of those who wait for a copy leave when it becomes so many dollars dearer; by chance.
int CancelledOrders(const gameScript& game, int rise);
