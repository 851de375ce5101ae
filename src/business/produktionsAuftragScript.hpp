#pragma once
#include "engine/scene/world.hpp"
#include <string>

// An order for copies of a publisher's game: an offer, or the job of a production room. Its object bears the tag
// "Produktionsauftrag".
class produktionsAuftragScript : public Component {
public:
    int ID = 0;
    int roomID = -1; // -1: nobody has taken it
    std::string auftraggeber;
    int gehalt = 0, strafe = 0;                    // pay, and what a late order costs
    int auftragspunkteMax = 0, auftragspunkte = 0; // copies ordered and delivered
    int wochen = 0;                                // left; below 0 it is late
    bool fertig = false;
    bool automatic = false; // the room takes the next offer by itself
};
