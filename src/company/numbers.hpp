#pragma once
#include <algorithm>
#include <limits>
#include <string>
#include <vector>

// Rounds to a number of decimals, halves to the even neighbour: 0.5 becomes 0, 1.5 becomes 2.
double RoundEven(double value, int decimals = 0);

// The shortest text of a number: "12.5", "10".
std::string NumberText(float value);

// Figures are cut to whole numbers toward zero, and stop at the largest that there is.
inline int Whole(double value) {
    constexpr double most = std::numeric_limits<int>::max();
    return int(std::clamp(value, -most, most));
}
inline int Times(int figure, float factor) {
    return Whole(float(figure) * factor);
}

// An entry of a table, or 0 where it has none: choices may be -1.
template <class T> T EntryOf(const std::vector<T>& table, int index) {
    return index >= 0 && size_t(index) < table.size() ? table[size_t(index)] : T();
}
