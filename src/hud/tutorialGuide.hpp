#pragma once
#include "building/floorPlan.hpp"
#include "engine/ui/widget.hpp"
#include "hud/tutorialScript.hpp"
#include <optional>

// Leads a new player through the tutorial: follows the studio from step to step, says what to do, points at
// it, and keeps everything else away. tutorialSteps.cpp has the table of the steps.
class tutorialGuide : public Component {
public:
    static constexpr int place = Place::interface;

    // What it points at: a widget, or else a part of the floor, or nothing. A widget that floats over the
    // building has both.
    struct Target {
        Ref<Widget> widget;
        std::optional<Cells> floor{};
    };
    Target target;

    // ---- What the player may do now
    bool Allows(const Widget& button) const;
    bool AllowsCarrying() const; // people
    void Refuse();               // tells the player that something has to wait

    Ref<Widget> tutorialObject, text;           // the note that says what to do
    Ref<Widget> lastNote, lastText, lastButton; // the one that says goodbye
    Ref<Widget> highlight, floorHighlight;
    Ref<Widget> names; // of company and boss, which leave the note its place
    Ref<Widget> clock; // the bar beside which it stands

    void start() override;
    void step(float seconds) override;

private:
    void Follow();
    void Say();
    void Highlight();
    void HighlightFloor(const Cells& cells);
    glm::vec2 CornerBetweenBars() const; // the upper right one of the note
    float RoomForNames() const;
    void CutNames(float width); // 0: not at all
    void PlaceNote();
    void BringIntoView() const;

    int shownStep_ = tutorialScript::off;
    double refusedUntil_ = 0; // seconds of the world
    Main<tutorialScript> tutorial_;
    Main<mainScript> mS_;
};
