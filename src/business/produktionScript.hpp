#pragma once
#include "controller/places.hpp"

// Has copies made: of the player's games, and for others.
class produktionScript : public Component {
public:
    static constexpr int place = Place::controller;

    void GUI_ChooseProduktionsauftrag_Init(); // fills the list before its dialog opens
};
