#pragma once
#include "controller/places.hpp"
#include <string>
#include <vector>

class mainScript;
class textScript;

// Research of genres, topics, features, console parts and of everything else, the misc items.
class forschungScript : public Component {
public:
    static constexpr int place = Place::controller;

    // The names of the misc items: sizes of games, then the improvements of gameplay, graphics, sound and
    // motion.
    std::vector<std::string> fText;
    // Takes them from the texts of the language shown.
    void CreateTextArray();

private:
    Main<textScript> tS_;
};
