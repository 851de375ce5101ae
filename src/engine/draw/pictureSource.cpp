#include "engine/draw/pictureSource.hpp"
#include "engine/data/reader.hpp"
#include "engine/draw/recipe.hpp"
#include "engine/log.hpp"
#include "engine/store/files.hpp"
#include "engine/view/sketch.hpp"
#include <algorithm>
#include <chrono>
#include <cstdlib>
#include <cstring>
#include <mutex>
#include <utility>

namespace {

namespace fs = std::filesystem;

// A name can't lead out of the folder.
bool staysInside(const fs::path& path) {
    return path.is_relative() && std::find(path.begin(), path.end(), "..") == path.end();
}

// The size that an SVG file states for itself.
glm::vec2 svgSize(const std::string& text) {
    const size_t box = text.find("viewBox=");
    if (box != std::string::npos) {
        char* at = const_cast<char*>(text.c_str()) + box + 9;
        float numbers[4] = {};
        for (float& number : numbers) {
            at += std::strspn(at, " ,");
            number = std::strtof(at, &at);
        }
        if (numbers[2] > 0 && numbers[3] > 0) return {numbers[2], numbers[3]};
    }
    const auto attribute = [&](const char* name) {
        const size_t at = text.find(name);
        return at == std::string::npos ? 0.f : std::strtof(text.c_str() + at + std::strlen(name), nullptr);
    };
    const glm::vec2 size{attribute(" width=\""), attribute(" height=\"")};
    return size.x > 0 && size.y > 0 ? size : glm::vec2(64);
}

// A PNG file has its size at a fixed place.
glm::vec2 pngSize(const std::string& content) {
    const auto number = [&](size_t at) {
        int sum = 0;
        for (size_t i = at; i < at + 4; ++i)
            sum = sum * 256 + static_cast<unsigned char>(content[i]);
        return float(sum);
    };
    return content.size() < 24 ? glm::vec2(0) : glm::vec2{number(16), number(20)};
}

// Part of every name in the cache: raise it when the same description gives another drawing.
constexpr int drawingVersion = 1;

// A drawing's time says when it was last used, to the month.
constexpr std::chrono::days renewed{30}, forgotten{90};

// Whether the cache holds this drawing; it is kept from now on.
bool finds(const fs::path& drawing) {
    std::error_code missing;
    const auto used = fs::last_write_time(drawing, missing), now = fs::file_time_type::clock::now();
    std::error_code unchangeable; // a folder that can only be read serves as well
    if (!missing && used < now - renewed) fs::last_write_time(drawing, now, unchangeable);
    return !missing;
}

// Draws only if the cache doesn't hold the result already, under a name made from all that it depends on.
template <class Draw> Image cached(const std::string& content, int width, int height, const Draw& draw) {
    char name[64];
    std::snprintf(name, sizeof name, "%d-%016zx-%dx%d.png", drawingVersion, std::hash<std::string>()(content),
                  width, height);
    const fs::path folder = cacheFolder() / "pictures", file = folder / name;
    if (finds(file)) {
        Image image = Image::load(file);
        if (image.width() == width && image.height() == height) return image;
    }
    Image image = draw();
    if (!image.empty()) makeFile(file, [&image](const fs::path& to) { return image.save(to); });
    // A start that finds all its drawings here has nothing to tidy, and loses no time.
    static std::once_flag tidied;
    std::call_once(tidied, tidyDrawings, folder);
    return image;
}

} // namespace

void tidyDrawings(const fs::path& folder) {
    const auto oldest = fs::file_time_type::clock::now() - forgotten;
    std::error_code error;
    for (const auto& drawing : fs::directory_iterator(folder, error))
        if (drawing.last_write_time(error) < oldest) fs::remove(drawing, error);
}

const PictureSource::Found& PictureSource::found() const {
    if (found_.kind == Unknown) found_ = find();
    return found_;
}

PictureSource::Found PictureSource::find() const {
    if (!path_.empty() && staysInside(path_)) {
        const fs::path file = dataFolder() / "pictures" / path_;
        if (const auto svg = readFile(file.string() + ".svg"))
            return {Svg, file.string() + ".svg", {}, svgSize(*svg)};
        if (const auto png = readFile(file.string() + ".png"))
            return {Pixels, file.string() + ".png", {}, pngSize(*png)};
        if (const Value* recipe = findRecipe(path_)) return {Recipe, {}, recipe, recipeSize(*recipe)};
    }
    return {Missing, {}, {}, {}};
}

glm::vec2 PictureSource::size() const {
    if (!exists() && !path_.empty() && !std::exchange(reported_, true)) logProblem("no picture " + path_);
    return found().size;
}

Image PictureSource::draw(int width, int height) const {
    const Found& from = found();
    switch (from.kind) {
    case Svg: {
        const std::string text = readFile(from.file).value_or("");
        return cached(text, width, height, [&] { return Image::fromSvg(text, width, height); });
    }
    case Pixels:
        return Image::load(from.file).scaled(width, height);
    case Recipe:
        if ((*from.recipe)["models"]) return sketchModels(*from.recipe, width, height);
        return cached(recipeText(*from.recipe), width, height,
                      [&] { return drawRecipe(*from.recipe, width, height); });
    default:
        return {};
    }
}
