/*
 * Dates when a console part stops being up to date, by searching the world's history for later
 * parts of its kind.
 */
#include "market/consoleParts.hpp"
#include "company/mainScript.hpp"
#include <limits>

int LastFreshYear(int part) {
    const std::vector<HistoryEvent>& history = Main<mainScript>()->history;
    const auto isPart = [](const HistoryEvent& event) { return event.kind == HistoryEvent::ConsolePart; };
    const auto own = std::ranges::find_if(
        history, [&](const HistoryEvent& event) { return isPart(event) && event.index == part; });
    // The largest int stands for never: it is returned when the part has no event, or when nothing
    // newer of its kind follows.
    int year = std::numeric_limits<int>::max();
    if (own == history.end()) return year;
    // Of two in the same month the one further down is the better.
    for (const HistoryEvent& event : history)
        if (isPart(event) && kindOfPart(event.index) == kindOfPart(part) &&
            std::pair(event.date, &event) > std::pair(own->date, &*own))
            year = std::min(year, event.date.jahr);
    return year;
}
