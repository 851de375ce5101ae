#pragma once
#include "hud/tutorialGuide.hpp"
#include <span>

struct TutorialStep {
    tutorialScript::Step step;
    int dialog;     // in which the player takes it
    bool (*done)(); // whether the studio has what this step leads to, among others
    tutorialGuide::Target (*target)();

    // What the player may do besides, in that dialog.
    enum Freedom { onlyThat, people, noWayOut, anything };
    Freedom allows; // `people`: pick them up and put them down
};
extern const std::span<const TutorialStep> tutorialSteps; // in their order

constexpr int roomOptions = -1; // they count as a dialog here

// What it points at while this dialog is open: the way back to the step's own, if that is another one.
tutorialGuide::Target TutorialTarget(int step, int dialog);
