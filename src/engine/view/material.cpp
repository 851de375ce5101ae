/*
 * Fills the palette from its data file on first use and gives out materials as positions in it. A
 * Material holds just such a number, so blend() changes the shared surface for whoever uses it.
 * Each real change raises a counter, by which the painter knows that its copy of the palette is
 * old.
 */
#include "engine/view/material.hpp"
#include "engine/data/reader.hpp"
#include "engine/log.hpp"
#include "engine/view/palette.hpp"
#include <algorithm>

Palette::Palette() {
    try {
        for (const Value& line : readData(dataFolder() / "models/Palette.lua", {"material"}).items)
            add(line);
    } catch (const DataError& error) {
        // The surfaces that were added before the faulty line stay.
        logProblem(error.what());
    }
    if (surfaces.empty()) surfaces.emplace_back(); // a world in white is better than none
}

void Palette::add(const Value& line) {
    auto fail = [&](const std::string& what) { throw DataError("data/models/Palette.lua", line.line, what); };
    Surface surface;
    if (line.items.size() != 2 || line.items[0].kind != Value::Text ||
        !readValue(line.items[1], surface.color))
        fail("a material wants a name and a colour");
    surface.name = line.items[0].text;
    // Without a second colour both are the same, so blending changes nothing, and the painter lets
    // the surface glow from the start.
    surface.second = surface.color;
    if (const Value* second = line["second"]; second && !readValue(*second, surface.second))
        fail("second must be a colour");
    surface.glow = float(line.numberOf("glow"));
    surface.shine = float(line.numberOf("shine"));
    surface.mottle = float(line.numberOf("mottle"));
    surface.dye = int(line.numberOf("dye"));
    // Its own position, as it is appended below: a surface leads itself unless "with" names
    // another, whose blend it then follows.
    surface.leader = surfaces.size();
    if (const Value* with = line["with"]) {
        // Finds only surfaces that are already in the list, so a leader has to stand above its
        // followers.
        int leader = find(with->text);
        if (leader < 0) fail("there is no material '" + with->text + "' above");
        surface.leader = size_t(leader);
    }
    if (surfaces.size() == most) fail("there are too many materials");
    surfaces.push_back(surface);
}

int Palette::find(std::string_view name) const {
    auto found = std::ranges::find(surfaces, name, &Surface::name);
    return found == surfaces.end() ? -1 : int(found - surfaces.begin());
}

Palette& palette() {
    static Palette palette;
    return palette;
}

Material::Material(std::string_view name) : number_(palette().find(name)) {
    if (number_ >= 0) return;
    logProblem("there is no material '" + std::string(name) + "'");
    number_ = 0;
}

void Material::blend(float share) {
    Palette::Surface& surface = palette().surfaces[size_t(number_)];
    // The same share again must not count as a change, since that would draw the whole picture
    // anew.
    if (surface.blend == share) return;
    surface.blend = share;
    ++palette().changes;
}

bool readValue(const Value& value, Material& to) {
    if (value.kind != Value::Text || palette().find(value.text) < 0) return false;
    to = Material(value.text);
    return true;
}

const char* valueName(const Material&) {
    return "a material of data/models/Palette.lua";
}
