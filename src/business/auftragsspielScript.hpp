#pragma once
#include "engine/scene/world.hpp"

// A game that a publisher would like to order. Its object bears the tag "Auftragsspiel".
class auftragsspielScript : public Component {
public:
    int ID = 0;
    int platform = -1; // the one that it is to be made for
};
