#include "company/history.hpp"
#include "text/textFiles.hpp"
#include <algorithm>

namespace {
struct Kind {
    std::string_view word, file; // in data, and the English names
    HistoryEvent::Kind kind;
    int first = 0; // the line of the list's first entry
};
const Kind kinds[] = {
    {"feature", "EN/Features_EN", HistoryEvent::Feature},
    {"genre", "EN/Genres_EN", HistoryEvent::Genre},
    {"part", "EN/Res_Console_EN", HistoryEvent::ConsolePart},
    {"protection", "EN/CopyProtect_EN", HistoryEvent::CopyProtection},
    {"engine", "EN/Engines_EN", HistoryEvent::Engine, 1}, // nobody invents the basic engine
};
} // namespace

bool readValue(const Value& value, HistoryEvent& to) {
    if (value.items.size() != 4) return false;
    const Value &year = value.items[0], &month = value.items[1], &word = value.items[2],
                &name = value.items[3];
    if (year.number < 1980 || month.number < 1 || month.number > 12) return false;
    auto kind = std::ranges::find(kinds, word.text, &Kind::word);
    if (kind == std::end(kinds)) return false;
    const auto& names = GetLinesByName(kind->file);
    auto line = std::ranges::find(names, name.text);
    to = {{int(year.number) - 1979, int(month.number)}, kind->kind, int(line - names.begin()) - kind->first};
    return line != names.end() && to.index >= 0;
}

const char* valueName(const HistoryEvent&) {
    return "{ year, month, kind, English name }";
}
