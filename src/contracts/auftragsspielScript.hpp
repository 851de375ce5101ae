#pragma once
#include "company/kinds.hpp"
#include "engine/scene/world.hpp"
#include <string>

class loadTextFiles;
class mainScript;

// A game that a publisher would like to order. Once a studio works on it, it is an ordinary game and this
// offer is gone.
class auftragsspielScript : public Component {
public:
    static constexpr std::string_view tag = "Auftragsspiel", prefix = "AUFTRAGSSPIEL_";
    static constexpr size_t prefab = 24;

    // What the client pays of the development costs if the game comes late or isn't good enough.
    static constexpr float shareOfCosts = 0.7f;

    int ID = 0; // 0: its terms aren't drawn yet
    int publisher = 0;
    std::string gameName;
    int genre = 0;
    int size = SizeClass::B;
    int typ = GameType::retail;
    int platform = 0;  // the one that it is to be made for
    int bewertung = 0; // the score that it must reach
    int wochen = 0;    // allowed, from the day on which the order is taken
    int gehalt = 0;

    void start() override;

private:
    void DrawTerms();
    int GetRandomPlatform() const;
    int DrawSize() const;
    int DrawPay() const;

    Main<mainScript> mS_;
    Main<loadTextFiles> ltS_;
};
