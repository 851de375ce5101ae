/*
 * Gathers the pictures of a set from its recipes and its folder, and lays them out row by row on
 * one sheet.
 */
#include "showPictures.hpp"
#include "engine/data/reader.hpp"
#include "engine/draw/pictureSource.hpp"
#include "engine/draw/recipe.hpp"
#include <algorithm>

std::vector<Picture> picturesOf(const std::string& set) {
    std::vector<std::string> names = recipeNames(set);
    std::error_code none; // a set of recipes has no folder
    // With the error code, a missing folder gives an empty loop instead of an exception.
    for (const auto& file : std::filesystem::directory_iterator(dataFolder() / "pictures" / set, none))
        if (file.path().extension() != ".lua" && file.is_regular_file()) names.push_back(file.path().stem());

    std::vector<Picture> pictures;
    for (const std::string& name : names)
        pictures.emplace_back(set + "/" + name);
    return pictures;
}

bool showPictures(const std::string& set, int size, const std::filesystem::path& file) {
    constexpr int gap = 12, widest = 1600;
    const std::vector<Picture> pictures = picturesOf(set);
    if (pictures.empty()) return false;
    const glm::vec2 own = pictures[0].size();
    // Every cell takes the proportions of the first picture. The clamp below needs a count of at
    // least 1, which the return above ensures.
    const int height = std::max(int(float(size) * own.y / own.x), 1), count = int(pictures.size());
    // At size 100, 1600 / 112 allows 14 columns, so 30 pictures need 43 / 14 = 3 rows.
    const int columns = std::clamp(widest / (size + gap), 1, count), rows = (count + columns - 1) / columns;

    Image sheet(columns * (size + gap) + gap, rows * (height + gap) + gap);
    // On this grey both white and dark ones show.
    std::fill_n(sheet.data(), size_t(sheet.width() * sheet.height()) * 4, uint8_t(200));
    // The fill also wrote 200 into the alpha bytes.
    sheet.makeOpaque();
    for (int i = 0; i < count; ++i)
        sheet.draw(sourceOf(pictures[size_t(i)]).draw(size, height), gap + i % columns * (size + gap),
                   gap + i / columns * (height + gap));
    return sheet.save(file);
}
