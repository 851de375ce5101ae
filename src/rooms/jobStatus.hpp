#pragma once
#include "engine/draw/picture.hpp"
#include <array>
#include <optional>
#include <string>

// What the panel over a room tells of its job. Whatever is empty isn't shown.
struct JobStatus {
    Picture icon;
    std::string title;
    float share = 0;    // of the bar
    std::string figure; // beside it
    bool lacks = false; // that figure is bad news,
    bool alarm = false; // or the title

    std::string stage;               // a second line,
    std::optional<float> stageShare; // perhaps with a bar of its own
    bool late = false;               // that line is bad news
    std::optional<float> marketing;  // its hype, in points

    // Figures that count up. A game has gameplay, graphics, sound, technology and bugs.
    enum Counter { gameplay, grafik, sound, technik, bugs, hardware, stock, counters };
    std::array<std::optional<float>, counters> counts;
    std::optional<int> weeks; // that a contract game has left; below 0 it is late
    bool releases = false;    // its game is finished

    void Show(const Picture& what, std::string_view name, float percent, bool repeats = false);
    void ShowFilling(int part, int whole); // in place of the percentage
};
