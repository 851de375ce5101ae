#pragma once
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "engine/data/reader.hpp"
#include "engine/data/scenes.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/ui/ui.hpp"
#include "text/loadTextFiles.hpp"
#include "text/textScript.hpp"

// A company without a building: the real tables, templates and texts, and the controllers and panels that
// every building has. The clock stands still; a test sets the date and calls what it wants to happen.
struct BareStudio {
    Screen screen;
    Input input;
    Fonts fonts;
    Ui ui;
    World world;
    Main<mainScript> mS;
    Main<logicScript> lS;
    Main<textScript> tS;

    BareStudio() {
        static Scenes scenes(dataFolder());
        world.maker = [this](World&, const std::string&) {
            scenes.open((dataFolder().parent_path() / "tests/bareStudio").string());
            mS->enable(false);
            tS->LoadText(0);
        };
        world.openScene("scene002");
    }

    void SetDate(int year, int month, int week = 1) {
        mS->jahr = year - 1979;
        mS->monat = month;
        mS->woche = week;
    }
};
