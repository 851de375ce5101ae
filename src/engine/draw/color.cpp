/*
 * Turns texts of data files into colours, from hex digits or through one table of names that the
 * whole program shares. nameColor() fills the table, and readValue() fails for names not yet in
 * it.
 */
#include "engine/draw/color.hpp"
#include <charconv>
#include <glm/packing.hpp>
#include <map>
#include <string>

namespace {

std::map<std::string, Color, std::less<>>& named() {
    static std::map<std::string, Color, std::less<>> colors;
    return colors;
}

// "#rrggbb" or "#rrggbbaa"
bool readHex(std::string_view text, Color& to) {
    if (text.size() != 7 && text.size() != 9) return false;
    float parts[4] = {0, 0, 0, 1};
    // Each step reads two digits: "#ff8000" gives 1, 128/255 and 0, and opacity stays 1.
    for (size_t i = 1; i < text.size(); i += 2) {
        unsigned part = 0;
        const char* end = text.data() + i + 2;
        // Parsing stops at the first character that is no hex digit, so "1g" is refused. `to` is
        // untouched until all parts are read.
        if (std::from_chars(text.data() + i, end, part, 16).ptr != end) return false;
        parts[i / 2] = float(part) / 255;
    }
    to = {parts[0], parts[1], parts[2], parts[3]};
    return true;
}

} // namespace

uint32_t packed(const Color& color) {
    return glm::packUnorm4x8({color.r, color.g, color.b, color.a});
}

void nameColor(std::string_view name, const Color& color) {
    // A name given again takes the new colour.
    named().insert_or_assign(std::string(name), color);
}

bool readValue(const Value& value, Color& to) {
    if (value.kind != Value::Text) return false;
    if (value.text.starts_with('#')) return readHex(value.text, to);
    const auto found = named().find(value.text);
    if (found == named().end()) return false;
    to = found->second;
    return true;
}

const char* valueName(const Color&) {
    return "a colour (\"#rrggbb\" or a name of the theme)";
}
