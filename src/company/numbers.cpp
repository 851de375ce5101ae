#include "company/numbers.hpp"
#include <charconv>
#include <cmath>

double RoundEven(double value, int decimals) {
    double scale = std::pow(10.0, decimals);
    return std::nearbyint(value * scale) / scale;
}

std::string NumberText(float value) {
    char text[64];
    auto end = std::to_chars(text, text + sizeof text, value, std::chars_format::fixed).ptr;
    return {text, end};
}
