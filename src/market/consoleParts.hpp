#pragma once

// What a console part is, by its index in the console research.
enum class ConsolePartKind {
    Chip,
    Controller,
    Medium,
    Design,
    Memory,
    HandheldDesign,
    HandheldMedium,
    Screen
};

constexpr ConsolePartKind kindOfPart(int part) {
    using enum ConsolePartKind;
    // The last index of each stretch. New parts were appended, so some kinds come again.
    constexpr struct {
        int last;
        ConsolePartKind kind;
    } stretches[] = {
        {8, Chip},        {14, Controller}, {20, Medium}, {25, Design},         {39, Memory},
        {40, Controller}, {42, Chip},       {43, Medium}, {48, HandheldDesign}, {54, HandheldMedium}};
    for (auto [last, kind] : stretches)
        if (part <= last) return kind;
    return Screen;
}

// A part is up to date until the year in which a better one of its kind appears.
int LastFreshYear(int part);
