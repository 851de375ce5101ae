#pragma once
#include "company/places.hpp"
#include "interface/messageQueue.hpp"

class mainScript;
class textScript;

// What the player is told while the game runs. Whoever has something to say says it here, and the HUD shows
// it as soon as no dialog covers the building.
class newsScript : public Component {
public:
    static constexpr int place = Place::interface;

    MessageQueue news, advice;

    void AddNachricht(std::string_view title, std::string_view text, const Picture& picture);
    void AddGuy(std::string text); // what the adviser says, whether the player wants advice or not

    // These two only speak to somebody who wants advice. Both are lines of their text table; a hint may name
    // a game and a studio.
    void SetGameHinweis(int hint, std::string_view name, std::string_view studio = "");
    void SetMitarbeiterHinweis(int complaint);
    // Somebody else brings out a game. It stands in the chronicle, whether the player wants advice or not.
    void TellOfRelease(std::string_view game, std::string_view seller);

private:
    Main<mainScript> mS_;
    Main<textScript> tS_;
};
