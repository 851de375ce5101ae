#pragma once
#include <string>

// Rounds to a number of decimals, halves to the even neighbour: 0.5 becomes 0, 1.5 becomes 2.
double RoundEven(double value, int decimals = 0);

// The shortest text of a number: "12.5", "10".
std::string NumberText(float value);
