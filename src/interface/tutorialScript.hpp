#pragma once
#include "engine/scene/world.hpp"

// Leads a new player through the first company.
class tutorialScript : public Component {
public:
    static constexpr int off = -1;
    int stepNumber = off; // 0 to 27 while it runs

    bool Runs() const { return stepNumber != off; }
    bool At(int number) const { return Runs() && stepNumber == number; }

    void NextStep(); // the player has done what this one asks for
    // The same, if the tutorial stands at this step.
    void Done(int number) {
        if (At(number)) NextStep();
    }
};
