/*
 * Gives each path a number at its first use and finds the source behind that number again. Equal
 * paths share one number and so one source, which lets a Picture be compared as a plain int.
 */
#include "engine/draw/picture.hpp"
#include "engine/draw/pictureSource.hpp"
#include <deque>
#include <map>

namespace {

// All pictures that were ever named, by their number - 1; they never move.
std::deque<PictureSource>& sources() {
    static std::deque<PictureSource> all;
    return all;
}

} // namespace

const PictureSource& sourceOf(const Picture& picture) {
    static const PictureSource none("");
    return picture ? sources()[size_t(picture.number() - 1)] : none;
}

Picture::Picture(std::string_view path) {
    static std::map<std::string, int, std::less<>> numbers;
    if (path.empty()) return;
    const auto known = numbers.find(path);
    if (known != numbers.end()) {
        number_ = known->second;
        return;
    }
    sources().emplace_back(std::string(path));
    // Taken after the append, so the first picture gets 1 and 0 stays free for no picture.
    number_ = int(sources().size());
    numbers.emplace(path, number_);
}

const std::string& Picture::path() const {
    return sourceOf(*this).path();
}

bool Picture::exists() const {
    return sourceOf(*this).exists();
}

glm::vec2 Picture::size() const {
    return sourceOf(*this).size();
}

// Empty text is accepted as no picture. `to` is overwritten even if the file turns out missing.
bool readValue(const Value& value, Picture& to) {
    if (value.kind != Value::Text) return false;
    to = Picture(value.text);
    return !to || to.exists();
}

const char* valueName(const Picture&) {
    return "a picture of data/pictures (its path without ending)";
}
