#pragma once
#include <algorithm>
#include <array>
#include <span>

// The language of a country by its place in `GameConcept::sprache`: a studio there needs no translation for
// it. -1 for countries whose language no game speaks, and for no country.
constexpr int HomeLanguage(int country) {
    constexpr std::array languages = {0, 0, 1, 2, 3, 4, 5, 6, 7, 0, 8, 9, -1, -1};
    return country >= 0 && country < int(languages.size()) ? languages[size_t(country)] : -1;
}

// How many of these languages a studio there has to translate a game into.
constexpr int ForeignLanguages(std::span<const bool> spoken, int country) {
    const int home = HomeLanguage(country);
    return int(std::ranges::count(spoken, true)) - (home >= 0 && spoken[size_t(home)]);
}
