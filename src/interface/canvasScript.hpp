#pragma once
#include "company/places.hpp"

class mainScript;

// Keeps its canvas at the interface size that the player chose.
class canvasScript : public Component {
public:
    static constexpr int place = Place::controller;

    void start() override { step(0); }
    void step(float seconds) override;

private:
    Main<mainScript> mS_;
};
