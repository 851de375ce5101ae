/*
 * Scales up, rounds in the current floating-point mode, then scales back.
 */
#include "controller/numbers.hpp"
#include <cmath>

double RoundEven(double value, int decimals) {
    double scale = std::pow(10.0, decimals);
    return std::nearbyint(value * scale) / scale;
}
