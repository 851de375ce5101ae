/*
 * Reads the rules of genres and the points of features from data and hands out a rule by genre
 * number. The readValue overloads return false for data of the wrong shape.
 */
#include "games/gameRules.hpp"
#include "engine/data/value.hpp"
#include "engine/scene/type.hpp"

bool readValue(const Value& value, Qualities& to) {
    std::vector<float> four;
    // Anything but four numbers is refused before the target is touched.
    if (!readValue(value, four) || four.size() != 4) return false;
    to = {four[0], four[1], four[2], four[3]};
    return true;
}
const char* valueName(const Qualities&) {
    return "{ gameplay, graphics, sound, technology }";
}

bool readValue(const Value& value, GenreRule& to) {
    auto read = [&](const char* key, auto& field) { return value[key] && readValue(*value[key], field); };
    if (!read("weights", to.weights) || !read("ideal", to.ideal) || !read("goodWith", to.goodWith) ||
        !read("unfit", to.unfit))
        return false;
    // The default when the data has no "reported"; the next line may replace it.
    to.reported = to.unfit;
    return to.ideal.size() == 5 && (!value["reported"] || read("reported", to.reported));
}
const char* valueName(const GenreRule&) {
    return "{ weights, ideal, goodWith, unfit }";
}

static const auto known = component<gameRules>().data<&gameRules::genres, &gameRules::featurePoints>();

const GenreRule& gameRules::of(int genre) const {
    // Five zeros keep every ConceptSlider a valid index into ideal, even for genre -1.
    static const GenreRule none{{}, std::vector<int>(5), {}, {}, {}};
    return genre >= 0 && size_t(genre) < genres.size() ? genres[size_t(genre)] : none;
}
