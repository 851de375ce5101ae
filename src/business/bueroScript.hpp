#pragma once
#include "controller/places.hpp"

// What is done in an office: offers, licences, engines and dev kits.
class bueroScript : public Component {
public:
    static constexpr int place = Place::controller;

    void GUI_PublishingAngebote_Liste_Init(); // fills the list before its dialog opens
};
