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
    enum Position : size_t {
        name = 0,
        sold = 1,
        soldWeek = 2,
        weeksOnSale = 3,
        profit = 4,
        budget = 5,
        bundle = 6,
        rival = 7,
        players = 8, // subscribers or active players
        waiting = 9, // waiting list or purchases
        stock = 10,
        playersCaption = 11,
        waitingCaption = 12,
        stockCaption = 13,
        untilRelease = 20,
        untilReleaseText = 21,
        onlineAddon = 22,
        hype = 24,
        soldCaption = 25,
        remaster = 26,
        sequel = 27
    };

    Ref<gameScript> gS_;

    NamedWidgets<Position> gui_objects;
    WidgetList balken; // a bar for each of the last 16 weeks, oldest first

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
