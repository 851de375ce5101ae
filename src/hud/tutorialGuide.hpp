#pragma once
#include "building/floorPlan.hpp"
#include "engine/ui/widget.hpp"
#include "interface/tutorialScript.hpp"
#include <optional>

// Shows a new player each step of the tutorial: says what to do, points at it, and keeps everything else
// away.
class tutorialGuide : public Component {
public:
    static constexpr int place = Place::interface;

    bool Allows(int dialog) const; // whether the main bar may open it now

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

    int shownStep_ = tutorialScript::off, lastState_ = 0;
    bool begun_ = false;
    Main<tutorialScript> tutorial_;
    Main<mainScript> mS_;
};

// What the player should use next, at this step and in the dialog that is open.
tutorialGuide::Target TutorialTarget(int step);
