/*
 * Tells the player what an unlock still takes: a short text from the tables, with the year added
 * for inventions that lie ahead.
 */
#include "text/condition.hpp"
#include "company/kinds.hpp"
#include "company/mainScript.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

// What can be researched only once the world has invented it.
static constexpr struct {
    // The same member pointer that callers pass in, so comparing pointers finds the row.
    bool Unlocks::*unlock;
    HistoryEvent::Kind kind;
    int index;
} inventions[] = {{&Unlocks::freischaltungRoomServerRaum, HistoryEvent::Feature, Feature::online},
                  {&Unlocks::freischaltungRoomMotionCapturing, HistoryEvent::Genre, Genre::movie}};

std::string Condition(bool Unlocks::*unlock) {
    const Main<mainScript> mS_;
    if (!unlock || *mS_.*unlock) return {};
    std::string condition = Main<textScript>()->freischaltung_Short[UnlockIndex(unlock)];
    // Only events later than the current month add their year. Year 1 is 1980, so an event in year
    // 10 adds " (1989)".
    for (const auto& invention : inventions)
        for (const HistoryEvent& event : mS_->history)
            if (unlock == invention.unlock && event.kind == invention.kind &&
                event.index == invention.index && event.date > Month{mS_->jahr, mS_->monat})
                condition += " (" + std::to_string(event.date.jahr + 1979) + ")";
    return condition;
}

std::string HowToUnlock(std::string_view condition) {
    return condition.empty() ? "" : Labelled(Caption("To unlock this"), condition);
}
