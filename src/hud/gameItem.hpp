#pragma once
#include "engine/scene/world.hpp"
#include "engine/ui/widget.hpp"

class gameScript;
class mainScript;
class textScript;

// One of the player's games in the strip of those on sale. A click folds it to its name and sales, or opens
// it again.
class gameItem : public Component {
public:
    Ref<gameScript> gS_;

    WidgetList gui_objects; // gameItem.cpp names the positions
    WidgetList balken;      // a bar for each of the last 16 weeks, oldest first

    void Action(); // the click

    void start() override;
    void step(float seconds) override;

private:
    void WriteHint();
    void RenderFigures();
    void RenderSales();
    void CalcBalken();

    bool aufgeklappt = true; // unfolded

    Main<mainScript> mS_;
    Main<textScript> tS_;
    int hintLanguage_ = -1;
};
