#pragma once
#include "company/places.hpp"
#include "engine/ui/widget.hpp"
#include "hud/roomStatus.hpp"

class mainScript;

// Floats over a room: its sign, which opens its options, its desks, and how far its job has come. While the
// player chooses a room for something, the sign chooses this one, and so does a click on the floor.
class roomButton : public Component {
public:
    static constexpr int place = Place::panel; // after the camera has moved

    Ref<roomScript> rS_;
    glm::vec2 home{0}; // on the canvas, over the middle of its room; roomButtonSpacing puts it there or near

    // Its parts.
    Ref<Widget> button, kindIcon, sizeLabel, deskRow, deskCount;
    WidgetList arbeitsplaetze; // a sign for each of the first desks
    Ref<Widget> panel, jobIcon, title, bar, figure, unstaffed, stage, stageBar, hype, weeks, late, release;
    WidgetList counts;
    Ref<Widget> brief;                  // the bar that stands in for a folded panel
    Ref<Widget> stalk;                  // ties the panel to the sign
    std::optional<glm::vec2> panelSide; // of the sign, where the panel hangs; roomButtonSpacing chooses it

    void Action();
    void ButtonSpielVeroeffentlichen();

    // Whether the player is choosing a room.
    bool IsChoice() const { return Now() == Use::choice; }

    void start() override;
    void step(float seconds) override;

private:
    // What it serves for, by the dialog state: the room's own business, choosing the room, telling its size.
    enum class Use { none, room, choice, size };
    Use Now() const;
    bool Float(Use use);
    bool IsPointed() const; // the pointer is on its floor
    void Choose();
    void Arbeitsplaetze();
    void RenderGUI(float seconds);

    float timerArbeitsplatz = 1; // seconds since the desks were counted
    bool pressed_ = false;       // the press that is under way began on its floor
    RoomStatus status_;
    std::array<float, RoomStatus::counters> shown_{}; // run after the counts
    Main<mainScript> mS_;
};
