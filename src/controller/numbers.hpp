#pragma once

// Rounds to a number of decimals, halves to the even neighbour: 0.5 becomes 0, 1.5 becomes 2.
double RoundEven(double value, int decimals = 0);
