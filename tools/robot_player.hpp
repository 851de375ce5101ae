#pragma once
#include "controller/mainScript.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/ui/ui.hpp"
#include <string>

// The whole game without a window, and somebody who plays it: for tests, benches and the developers'
// commands. The same seed gives the same world. Whatever goes wrong inside the game is logged as a problem.
class RobotPlayer {
public:
    explicit RobotPlayer(uint64_t seed = 1); // stands before the title

    // Clicks the widget of this name, or that shows this text.
    void press(const std::string& word);
    void pressAll(std::initializer_list<const char*> words) {
        for (const char* word : words)
            press(word);
    }
    // Founds a company with the plainest choices, and closes the welcome.
    void found(const std::string& company, const std::string& difficulty = "Normal",
               const std::string& year = "1980");
    // Presses the back key, which opens the options where no panel takes it.
    void escape();
    // Through the pages of the running company, to the slot of this name ("Slot 1").
    void save(const std::string& slot);
    void load(const std::string& slot);
    // Brings back the company of a slot, and no time passes.
    void restore(int slot);

    void frame(float seconds = 0.02f);
    void wait(float seconds);
    // Lets the calendar run, far faster than anybody could play. Every dialog that opens gets its closing
    // word.
    void weeks(int count);
    void years(int count) { weeks(count * 48); }
    void untilLoaded();

    Screen screen;
    Input input;
    Fonts fonts;
    Ui ui;
    World world;
    Main<mainScript> mS;

private:
    void closeDialog();
};
