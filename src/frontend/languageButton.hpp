#pragma once
#include "engine/scene/world.hpp"

class mainScript;
class textScript;

// A row of the languages, in its own language; hidden if there are no texts in it. Its part "Mark" shows
// which one is set.
class languageButton : public Component {
public:
    int sprache = 0; // LanguageId

    void start() override;
    void step(float seconds) override;

private:
    void Action();

    Main<mainScript> mS_;
    Main<textScript> tS_;
};
