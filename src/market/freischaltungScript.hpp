#pragma once
#include "controller/places.hpp"
#include "engine/ui/widget.hpp"
#include <string>

class logicScript;
class mainScript;
class textScript;
class tutorialScript;

// Opens rooms and choices to the studio, one by one, as it gets on.
class freischaltungScript : public Component {
public:
    static constexpr int place = Place::controller;

    // Opens the next thing that the studio has earned, and tells the player. Asked every frame.
    void CheckFreischaltung();
    int GetFreischaltungen() const; // how many are open

    void GUI_Freischaltung(const std::string& word);
    WidgetList GUI_Freischaltung_Objects; // 0 text

private:
    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<logicScript> lS_;
    Main<tutorialScript> tutS_;
};
