#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/world.hpp"
#include <array>
#include <string>

class mainScript;
class textScript;

// A rival studio. The player can buy its shares; once he has them all it is his subsidiary, and the orders
// below count.
class npcScript : public Component {
public:
    static constexpr std::string_view tag = "NPC", prefix = "NPC_";
    int ID = 0; // from 1 on, by its line in the text table of studios
    std::string npcName;
    Picture spriteLogo;
    int bmpLogoID = 0; // from 1 on
    void SetLogo();

    int entwickelteSpiele = 0;
    int firmenwert = 5000000; // grows with what its games sell
    int stars = 0;            // how good its games are, 0 to 5
    int aktien = 0;           // the player's share in percent, in blocks of 25
    bool IsTochterfirma() const { return aktien >= 100; }

    static constexpr int block = 25, mostStars = 5;
    int BlockPrice() const; // to buy and to sell
    void BuyBlock();
    void SellBlock();
    int FinancePrice() const; // of its next star
    void Finance();

    // ---- Orders of its owner
    bool closed = false;                    // makes no games and costs nothing
    int ceo_topic = -1, ceo_maingenre = -1; // what its games have to be about; -1: what it likes
    bool automatic = false;                 // releases its games without asking
    bool onlyOwnKonsole = false;            // works for the player's consoles alone

    int GetMonatskosten() const; // of a subsidiary

    std::array<int, 12> umsatzbeteiligung{}; // what it paid its owner in each of the last months, newest last

    // Whoever makes a studio may need its name at once.
    void made() override;
    void TakeName(); // from the texts, unless its owner has given it one

private:
    Main<mainScript> mS_;
    Main<textScript> tS_;
};

void CreateNPCs(); // all that there are, in a new scene
