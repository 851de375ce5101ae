#pragma once
#include "interface/menuScript.hpp"

// Keeps its canvas at the interface size that the player chose.
class canvasScript : public Component {
public:
    static constexpr int place = menuScript::place + 1; // when the open dialog is filled

    Ref<Widget> dialogs; // that lie on it, if they do

    void start() override;
    void step(float seconds) override;

private:
    float Excess(glm::vec2 room) const;

    float upperBar_ = 0; // on another canvas, which dialogs stay below
    Main<mainScript> mS_;
};

// Where a widget lies in the units of a canvas that isn't its own.
Rect AreaOn(const Canvas& canvas, Widget& widget);
