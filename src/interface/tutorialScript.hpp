#pragma once
#include "building/floorPlan.hpp"
#include "company/places.hpp"
#include "engine/ui/widget.hpp"
#include <optional>

class mainScript;

// Leads a new player through the first company: from an empty building to the first review. It sees none of
// the player's actions; whoever handles one that a step asks for says `Done`.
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
    void Done(Step step) {
        if (At(step)) ++stepNumber;
    }
    bool Allows(int dialog) const; // whether the main bar may open it now
    void CloseTutorial();          // for good

    // What it points at: a widget, or else a part of the floor, or nothing. A widget that floats over the
    // building has both.
    struct Target {
        Ref<Widget> widget;
        std::optional<Cells> floor{};
    };
    Target target;

    Ref<Widget> tutorialObject, text;           // the note that says what to do
    Ref<Widget> lastNote, lastText, lastButton; // the one that says goodbye
    Ref<Widget> highlight, floorHighlight;

    void step(float seconds) override;

private:
    void Begin();
    void KeepOnPath();
    void Highlight();
    void HighlightFloor(const Cells& cells);
    glm::vec2 Corner() const;
    void BringIntoView() const;

    int shownStep_ = off, lastState_ = 0;
    bool begun_ = false;
    Main<mainScript> mS_;
};

// What the player should use next, at this step and in the dialog that is open.
tutorialScript::Target TutorialTarget(int step);
