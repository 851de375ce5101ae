#pragma once
#include "controller/mainScript.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/ui/ui.hpp"
#include <gtest/gtest.h>
#include <string>
#include <vector>

// The whole game without a window, and somebody who plays it. Tests read like a story:
//
//     player.found("Moonbase");
//     player.press("OK");
//     player.weeks(4);
//     EXPECT_EQ(player.mS->monat, 2);
//
// Whatever goes wrong inside the game fails the test.
class Player {
public:
    Player(); // stands before the title
    ~Player();

    // Clicks the widget of this name, or that shows this text.
    void press(const std::string& word);
    void pressAll(std::initializer_list<const char*> words) {
        for (const char* word : words) press(word);
    }
    // Founds a company with the plainest choices, and closes the welcome.
    void found(const std::string& company, const std::string& difficulty = "Normal", const std::string& year = "1980");

    // Presses the back key, which opens the options where no panel takes it.
    void escape();
    // Through the pages of the running company, to the slot of this name ("Slot 1").
    void save(const std::string& slot);
    void load(const std::string& slot);

    void frame(float seconds = 0.02f);
    void wait(float seconds);
    // Lets the calendar run at full speed; answers every dialog that opens with its closing word.
    void weeks(int count);
    void years(int count) { weeks(count * 48); }
    void untilLoaded();

    Screen screen;
    Input input;
    Fonts fonts;
    Ui ui;
    World world;
    Main<mainScript> mS;
    std::vector<std::string> problems;
};
