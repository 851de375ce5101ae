/*
 * Finds recipes in Lua files and turns them into images. findRecipe() reads a file once and
 * returns a pointer into the kept table, which stays valid because entries are not removed.
 * drawRecipe() paints the parts in their order, at full size or coarsely and then magnified.
 * recipeText() flattens a recipe into a string by which a finished drawing can be recognised, so
 * whatever changes the look has to show up in it.
 */
#include "engine/draw/recipe.hpp"
#include "engine/data/dataFiles.hpp"
#include "engine/data/readValue.hpp"
#include "engine/data/reader.hpp"
#include "engine/draw/face.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/log.hpp"
#include <algorithm>
#include <charconv>
#include <cmath>
#include <map>

namespace {

// A missing item, or one that isn't a number, gives `otherwise`.
float numberAt(const Value& table, size_t item, float otherwise = 0) {
    return item < table.items.size() && table.items[item].kind == Value::Number
               ? float(table.items[item].number)
               : otherwise;
}

// The recipes of one file, in its order.
const Value& recipesOf(const std::string& name) {
    static std::map<std::string, Value> files;
    // The entry is made before reading, so a file that is missing or broken stays as an empty
    // value: it is not tried again, and its problem is logged once.
    const auto [known, fresh] = files.try_emplace(name);
    if (!fresh) return known->second;
    const std::filesystem::path folder = dataFolder() / "pictures", file = folder / (name + ".lua");
    if (!std::filesystem::exists(file)) return known->second;
    std::vector<std::filesystem::path> shared = {folder / "shared.lua"};
    // Differs from the first one only for a name with a folder in it, such as "Logos/old", which
    // may have a shared.lua beside it.
    const std::filesystem::path own = file.parent_path() / "shared.lua";
    if (own != shared[0] && std::filesystem::exists(own)) shared.push_back(own);
    std::ranges::copy(sharedFiles(dataFolder()), std::back_inserter(shared));
    try {
        known->second = DataReader({"picture", "shape", "emoji", "letters"}, shared).read(file);
    } catch (const DataError& error) {
        logProblem(error.what());
    }
    return known->second;
}

Image drawShapes(const std::string& shapes, glm::vec2 own, int width, int height) {
    // The viewBox keeps the shapes in the recipe's own units, whatever size is asked for.
    return Image::fromSvg("<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 " + std::to_string(own.x) +
                              " " + std::to_string(own.y) + "' width='" + std::to_string(own.x) +
                              "' height='" + std::to_string(own.y) + "'>" + shapes + "</svg>",
                          width, height);
}

void drawEmoji(Image& on, const Value& emoji, float factor) {
    constexpr const char* colored = "\uFE0F"; // some characters are letters as well as emoji
    // This size serves only to find the glyph and its face; the drawing below gets its own.
    const Text text = fonts().layout(emoji.items.empty() ? "" : emoji.items[0].text + colored, {.size = 64});
    const Face* face = text->glyphs.empty() ? nullptr : fonts().face(text->glyphs[0]);
    if (!face) return;
    constexpr float emojiInLetter = 1.17f; // the drawing is larger than the letter size that it belongs to
    Image image =
        face->draw(text->glyphs[0].number, numberAt(emoji, 3, 32) * factor / emojiInLetter, 0).image;
    if (emoji.numberOf("flip")) image.mirror();
    // From the middle in recipe units to the left or upper edge in pixels: middle 32, factor 2 and
    // length 50 give 64 - 25 = 39.
    const auto corner = [factor](float middle, int length) {
        return int(std::lround(middle * factor - float(length) / 2));
    };
    on.draw(image, corner(numberAt(emoji, 1), image.width()), corner(numberAt(emoji, 2), image.height()),
            float(emoji.numberOf("alpha", 1)));
}

void drawLetters(Image& on, const Value& letters, float factor) {
    Color color;
    if (letters.items.size() < 5 || !readValue(letters.items[4], color))
        return logProblem("letters in line " + std::to_string(letters.line) +
                          ": want text, x, y, size, colour");
    const float size = numberAt(letters, 3) * factor;
    const Text text = fonts().layout(letters.items[0].text, {.size = size, .bold = true});
    const float left = numberAt(letters, 1) * factor - text->size.x / 2;
    // Y runs downwards, so the base line lies below the wanted middle.
    const float baseLine = numberAt(letters, 2) * factor + size * TextStyle::middle;
    for (const TextBlock::Glyph& glyph : text->glyphs) {
        const Face* face = fonts().face(glyph);
        if (!face) continue;
        Face::Drawing drawn = face->draw(glyph.number, size, 0);
        drawn.image.tint(color);
        on.draw(drawn.image, int(std::lround(left + glyph.x)) + drawn.at.x,
                int(std::lround(baseLine)) - drawn.at.y);
    }
}

Image drawParts(const Value& recipe, int width, int height) {
    const glm::vec2 own = recipeSize(recipe);
    Image result(width, height);
    std::string shapes; // neighbouring ones are drawn together
    const auto finishShapes = [&] {
        if (!shapes.empty()) result.draw(drawShapes(shapes, own, width, height), 0, 0);
        shapes.clear();
    };
    for (const Value& part : recipe.items) {
        if (part.text == "shape" && !part.items.empty()) shapes += part.items[0].text;
        if (part.text != "emoji" && part.text != "letters") continue;
        // Shapes gathered so far must be on the picture first, or they would cover this part
        // instead of lying under it. The factor comes from the width alone, so emoji and letters
        // keep their proportions if the height is stretched.
        finishShapes();
        (part.text == "emoji" ? drawEmoji : drawLetters)(result, part, float(width) / own.x);
    }
    // Those after the last emoji or letters are still waiting.
    finishShapes();
    return result;
}

// Which files emoji and letters come from: whoever installs a font that was missing wants new pictures.
std::string fontFiles() {
    std::string files;
    for (const Text& text : {fonts().layout("😀", {}), fonts().layout("A", {.bold = true})})
        if (const Face* face = text->glyphs.empty() ? nullptr : fonts().face(text->glyphs[0]))
            files += face->source() + "\n";
    return files;
}

} // namespace

const Value* findRecipe(const std::string& path) {
    const size_t slash = path.rfind('/');
    if (slash == std::string::npos || slash + 1 == path.size()) return nullptr;
    const std::string_view name = std::string_view(path).substr(slash + 1);
    const std::vector<Value>& recipes = recipesOf(path.substr(0, slash)).items;
    // Names go first: in "Genres/3" a recipe named "3" wins over the fourth one.
    for (const Value& recipe : recipes)
        if (recipe.textOf("name") == name) return &recipe;

    size_t number = 0;
    const char* end = name.data() + name.size();
    const auto read = std::from_chars(name.data(), end, number);
    // The whole name must be a number within the list: "3a" stops before its end, and one too
    // large for size_t sets an error.
    return read.ptr == end && read.ec == std::errc() && number < recipes.size() ? &recipes[number] : nullptr;
}

std::vector<std::string> recipeNames(const std::string& file) {
    std::vector<std::string> names;
    for (const Value& recipe : recipesOf(file).items)
        names.emplace_back(recipe.textOf("name", std::to_string(names.size())));
    return names;
}

glm::vec2 recipeSize(const Value& recipe) {
    return {numberAt(recipe, 0, 64), numberAt(recipe, 1, 64)};
}

Image drawRecipe(const Value& recipe, int width, int height) {
    const int columns = int(recipe.numberOf("columns"));
    // Without columns, or with at least as many as there are pixels, there is nothing to make
    // coarser.
    if (columns < 1 || columns >= width) return drawParts(recipe, width, height);
    // 80 columns for 320 x 240 give 80 x 60; a very flat picture still keeps one row.
    Image coarse = drawParts(recipe, columns, std::max(columns * height / width, 1));
    std::vector<Color> colors;
    // Colours that can't be read leave the picture with all it has.
    if (const Value* wanted = recipe["colors"]; wanted && readValue(*wanted, colors)) coarse.reduce(colors);
    return coarse.magnified(width, height);
}

// Goes down through all items and keys. The line in the file is left out, so moving a recipe
// doesn't change its text.
std::string recipeText(const Value& recipe) {
    std::string text = recipe.text + std::to_string(recipe.number);
    // Only these parts depend on installed fonts, so recipes without them keep their text when a
    // font is added.
    if (recipe.text == "emoji" || recipe.text == "letters") text += fontFiles();
    for (const Value& item : recipe.items)
        text += "," + recipeText(item);
    for (const auto& [key, value] : recipe.keys)
        text += "," + key + "=" + recipeText(value);
    // Closes each value, so that nested items can't be mistaken for those of the table around
    // them.
    return text + ";";
}
