#pragma once
#include "engine/data/value.hpp"
#include <compare>

// A month of the calendar; the year goes by Clock::jahr, where 1 is 1980.
struct Month {
    int jahr = 0, monat = 0;
    auto operator<=>(const Month&) const = default;
};

// Something that comes into the world, or leaves it. Data writes { 1981, 2, "feature", "Save Games" }.
struct HistoryEvent {
    // In the order in which they happen within a month.
    enum Kind { Feature, Genre, ConsolePart, CopyProtection, Engine, Platform, PlatformEnd };

    Month date;
    Kind kind = Feature;
    int index = 0; // in the list of its kind
};

bool readValue(const Value& value, HistoryEvent& to);
const char* valueName(const HistoryEvent&);
