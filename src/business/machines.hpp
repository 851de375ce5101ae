#pragma once

class roomScript;

// How many copies the machines of a production room make in a week if nothing keeps them waiting.
int CopiesAWeek(const roomScript& room);
