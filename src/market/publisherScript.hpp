#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/world.hpp"
#include <string>

class mainScript;
class textScript;

// A publisher, who sells other studios' games.
class publisherScript : public Component {
public:
    static constexpr std::string_view tag = "Publisher", prefix = "PUBLISHER_";
    int ID = 0; // from 1 on, by its line in the text table of publishers
    std::string publisherName;
    Picture spriteLogo;
    int bmpLogoID = 0; // from 1 on
    void SetLogo();    // and its name

    float marktDominanz = 0;
    float anteil = 10;         // dollars for the studio from each copy
    int mindestSpielspass = 0; // the score that a game needs
    int beziehung = 0;         // with the player, 0 to 3
    int genre = 0;             // what its customers like best

    // How much better a game of these genres sells: 0.1 for a tenth.
    float SalesBonus(int maingenre, int subgenre) const;

    void start() override;

private:
    Main<mainScript> mS_;
    Main<textScript> tS_;
};
