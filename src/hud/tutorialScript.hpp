#pragma once
#include "company/places.hpp"

class mainScript;

// How far the tutorial has led a new player through the first company: from an empty building to the first
// review. Nobody reports to it: tutorialGuide follows the studio from step to step.
class tutorialScript : public Component {
public:
    static constexpr int place = Place::interface;

    // What it asks for, in the order of its texts.
    enum Step {
        off = -1,
        openRooms,
        chooseRoom,
        drawRoom,
        placeDoor,
        openFurniture,
        openDesks,
        chooseDesk,
        placeDesk,
        stopPlacing,
        leaveDesks,
        leaveFurniture,
        pickUpBoss,
        putDownBoss,
        openOptions,
        startProject,
        fillIdea,
        choosePlatform,
        setConcept,
        setFocus,
        chooseFeatures,
        letTimeRun,
        release,
        seekPublisher,
        signPublisher,
        seeExperience,
        seeCompetition,
        readReview,
        farewell
    };
    int stepNumber = off;

    bool Runs() const { return stepNumber != off; }
    bool At(Step step) const { return Runs() && stepNumber == step; }
    void CloseTutorial(); // for good

private:
    Main<mainScript> mS_;
};
