#pragma once
#include "engine/scene/world.hpp"

// Leads a new player through the first company.
class tutorialScript : public Component {
public:
    static constexpr int off = -1;

    int stepNumber = 0; // 0 to 27 while it runs

    void NextStep(); // the player has done what this one asks for
    // The same, if the tutorial stands at this step.
    void Done(int number) {
        if (stepNumber != off && stepNumber == number) NextStep();
    }
};
