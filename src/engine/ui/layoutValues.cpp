/*
 * Turns parsed data into the layout's flows, alignments, anchors and edges, and gives a phrase for
 * the forms that each of them accepts. Every reader returns false for a value that doesn't fit.
 * Flow and alignment share one lookup in a table of words, while anchors are put together word by
 * word and edges from one, two or four lengths.
 */
#include "engine/data/readValue.hpp"
#include "engine/ui/layout.hpp"

// How data writes the values of a layout.

namespace {
// Compares whole words exactly, so "Row" is not "row". N comes from the table itself, so a new
// word needs no count. Without a match `to` keeps what it had.
template <class T, size_t N>
bool readWord(const Value& value, const std::pair<std::string_view, T> (&words)[N], T& to) {
    for (const auto& [word, meaning] : words)
        if (value.kind == Value::Text && value.text == word) {
            to = meaning;
            return true;
        }
    return false;
}
} // namespace

bool readValue(const Value& value, Flow& to) {
    static constexpr std::pair<std::string_view, Flow> words[] = {
        {"stack", Flow::Stack}, {"row", Flow::Row}, {"column", Flow::Column}, {"grid", Flow::Grid}};
    return readWord(value, words, to);
}

bool readValue(const Value& value, Align& to) {
    static constexpr std::pair<std::string_view, Align> words[] = {{"start", Align::Start},
                                                                   {"middle", Align::Middle},
                                                                   {"end", Align::End},
                                                                   {"fill", Align::Fill},
                                                                   {"apart", Align::Apart}};
    return readWord(value, words, to);
}

bool readValue(const Value& value, Anchor& to) {
    if (value.kind != Value::Text) return false;
    // An axis that no word names stays in the middle: "top" gives {0.5, 1}, and an empty text
    // gives the middle of both. This is written before the words are checked, so a refused text
    // has already changed `to`.
    to = {0.5f, 0.5f};
    std::string_view rest = value.text;
    while (!rest.empty()) {
        std::string_view word = rest.substr(0, rest.find(' '));
        // Drops the word and the space behind it; the last word has no space, so the minimum stops
        // at the end. "top left" loses 4 of its 8 letters, then the remaining 4. Two spaces in a
        // row make an empty word, which is refused.
        rest.remove_prefix(std::min(rest.size(), word.size() + 1));
        if (word == "left")
            to.x = 0;
        else if (word == "right")
            to.x = 1;
        else if (word == "wide")
            to.x = Anchor::fill;
        else if (word == "bottom")
            to.y = 0;
        else if (word == "top")
            to.y = 1;
        else if (word == "high")
            to.y = Anchor::fill;
        else if (word != "middle")
            return false;
    }
    return true;
}

bool readValue(const Value& value, Edges& to) {
    std::vector<float> lengths;
    if (value.kind == Value::Number)
        lengths = {float(value.number)};
    else if (!readValue(value, lengths))
        return false;
    // The order is left, top, right, bottom, so { 8, 4 } becomes 8, 4, 8, 4. An empty list or
    // three lengths are refused and leave `to` alone.
    if (lengths.size() == 1)
        to = {lengths[0], lengths[0], lengths[0], lengths[0]};
    else if (lengths.size() == 2)
        to = {lengths[0], lengths[1], lengths[0], lengths[1]};
    else if (lengths.size() == 4)
        to = {lengths[0], lengths[1], lengths[2], lengths[3]};
    else
        return false;
    return true;
}

const char* valueName(const Flow&) {
    return "\"stack\", \"row\", \"column\" or \"grid\"";
}
const char* valueName(const Align&) {
    return "\"start\", \"middle\", \"end\", \"fill\" or \"apart\"";
}
const char* valueName(const Anchor&) {
    return "a place like \"top left\", \"bottom\", \"middle\", \"wide top\" or \"high left\"";
}
const char* valueName(const Edges&) {
    return "a length, { sideways, upright } or { left, top, right, bottom }";
}
