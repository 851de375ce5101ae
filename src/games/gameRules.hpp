#pragma once
#include "engine/scene/component.hpp"
#include <vector>

struct Value;

// A value for each thing that makes a game good. The score for its technology is wertungSteuerung.
struct Qualities {
    float gameplay = 0, grafik = 0, sound = 0, technik = 0;
};

// What suits a genre.
struct GenreRule {
    Qualities weights;         // what the press looks at; together 1
    std::vector<int> ideal;    // where each ConceptSlider should stand
    std::vector<int> goodWith; // sub-genres
    std::vector<int> unfit;    // target groups that buy less of it
    std::vector<int> reported; // the same as game reports tell it
};

// What makes a good game, for the press and for buyers. Data describes it.
class gameRules : public Component {
public:
    std::vector<GenreRule> genres;
    std::vector<Qualities> featurePoints; // what each feature adds

    // A rule that nothing suits, for no genre.
    const GenreRule& of(int genre) const;
};

bool readValue(const Value& value, Qualities& to);
bool readValue(const Value& value, GenreRule& to);
const char* valueName(const Qualities&);
const char* valueName(const GenreRule&);
