#pragma once
#include <cstdint>
#include <vector>

class gameScript;

// The copies in stock.

int64_t CopiesOf(const std::vector<gameScript*>& games);
int64_t ClearanceValue(int64_t copies); // what a dealer pays for them
void SellOff(const std::vector<gameScript*>& games);
