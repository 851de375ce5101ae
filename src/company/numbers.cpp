#include "company/numbers.hpp"
#include <charconv>
#include <cmath>

double RoundEven(double value, int decimals) {
    if (decimals == 0) return std::nearbyint(value);
    // Decimals come from single precision, where 1.015 is a hair less. Scaled there, it is a half again.
    const double scale = std::pow(10.0, decimals);
    return std::nearbyint(float(value) * float(scale)) / scale;
}

std::string NumberText(float value) {
    char text[64];
    auto end = std::to_chars(text, text + sizeof text, value, std::chars_format::fixed).ptr;
    return {text, end};
}
