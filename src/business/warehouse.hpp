#pragma once
#include <cstdint>
#include <string>
#include <vector>

class gameScript;

// The copies in stock, and the rooms that they fill.

void SetGamesToLager();            // counts the whole stock anew
void PutOnShelves(int64_t copies); // those that were just made
int GetRestlicherLagerplatz();     // for so many more copies
std::string NeededForCopies();     // what must be built before any can be made; empty if all stands

int64_t CopiesOf(const std::vector<gameScript*>& games);
int64_t ClearanceValue(int64_t copies); // what a dealer pays for them
void SellOff(const std::vector<gameScript*>& games);
