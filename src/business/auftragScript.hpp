#pragma once
#include "engine/scene/world.hpp"
#include <string>

// Contract work: an offer, or the job of a development room. Its object bears the tag "Auftrag".
class auftragScript : public Component {
public:
    int ID = 0;
    int roomID = -1; // -1: nobody has taken it
    int typ = 0;     // what is to be done
    std::string auftraggeber;
    int auftraggeberID = -1;           // the publisher who pays
    int gehalt = 0, strafe = 0;        // pay, and what a late job costs
    int auftragspunkteMax = 0, auftragspunkte = 0; // work needed and done
    int wochen = 0;                    // left; below 0 it is late
    bool fertig = false;
    bool automatic = false; // the room takes the next offer by itself
};
