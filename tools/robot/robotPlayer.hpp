#pragma once
#include "company/mainScript.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/ui/ui.hpp"
#include <filesystem>
#include <string>
#include <vector>

class Display;

// The whole game without a window, and somebody who plays it: for tests, benches and the developers'
// commands. The same seed gives the same world. Whatever goes wrong inside the game is logged as a problem,
// and so is whatever the robot is told to do and can't.
class RobotPlayer {
public:
    explicit RobotPlayer(uint64_t seed = 1, glm::ivec2 pixels = {1280, 720}); // stands before the title
    ~RobotPlayer();

    // ---- Widgets. Each is known by its name, which for a button is its word, or by a text that it shows.
    // Those of the open dialog come first, and lists are scrolled through. "#2" is the third row of a list.
    void press(const std::string& word);
    void pressAll(const std::vector<std::string>& words) {
        for (const std::string& word : words)
            press(word);
    }
    // Within the widget of this name, where several bear the same word.
    void pressIn(const std::string& around, const std::string& word);
    // The row with this number, from 0, or a button in it.
    void pressRow(size_t row, const std::string& part = "", const std::string& list = "List");
    void clickOn(Widget& widget); // with the mouse, in its middle
    void slide(const std::string& name, float value);
    void type(const std::string& name, const std::string& text); // in place of what stands there

    // ---- What the open dialog shows
    Widget& widget(const std::string& name);
    size_t rows(const std::string& list = "List");
    // The texts of one part in all rows, from top to bottom.
    std::vector<std::string> column(const std::string& part, const std::string& list = "List");
    // Whether this text stands anywhere on the screen, alone or within a longer one.
    bool sees(std::string_view text);

    // ---- The building. Places are those of the world: the cell (3, 5) lies at {3, 0, 5}. The camera goes
    // there first if it has to.
    void lookAt(const glm::vec3& place);
    void point(const glm::vec3& place);
    void click(const glm::vec3& place, int button = 0); // 0 left, 1 right
    void drag(const glm::vec3& from, const glm::vec3& to);
    void key(SDL_Keycode code);
    // Presses the back key, which opens the options where no panel takes it.
    void escape() { key(SDLK_ESCAPE); }
    // Opens a dialog as the rules do, without the way there.
    void open(int state);

    // ---- Companies
    // Founds one with the plainest choices, and closes the welcome.
    void found(const std::string& company, const std::string& difficulty = "Normal",
               const std::string& year = "1980");
    bool tutored = false; // the next one has the tutorial
    // Through the pages of the running company, to the slot of this name ("Slot 1").
    void save(const std::string& slot);
    void load(const std::string& slot);
    // Brings back the company of a slot. No time passes, and the clock keeps its speed.
    void restore(int slot);
    // The company as a file of its own, and back; gzip may have packed it.
    bool store(const std::filesystem::path& file);
    void restore(const std::filesystem::path& file);
    void speak(std::string_view languageCode); // "GER"

    // ---- Time
    void frame(float seconds = 0.02f);
    void wait(float seconds);
    // Lets the calendar run, far faster than anybody could play or work. Every dialog that opens is closed.
    // A problem, if something holds the calendar.
    void weeks(int count);
    void years(int count) { weeks(count * 48); }
    // Plays at the highest speed until something has come about, and closes the dialogs that open before.
    // False, and a problem, if it hasn't after so many weeks.
    bool playUntil(const std::function<bool()>& done, int mostWeeks = 100);
    bool playUntil(int state, int mostWeeks = 100);
    // Leaves the open dialog with the back key, or else by its "OK".
    void closeDialog();
    void untilLoaded();

    // The screen as it is now, as a PNG file.
    bool picture(const std::filesystem::path& file);

    Screen screen;
    Input input;
    Fonts fonts;
    Ui ui;
    World world;
    Main<mainScript> mS;

private:
    void settle(); // after a click
    void complain(const std::string& what);
    glm::vec2 pixelOf(const glm::vec3& place);

    std::unique_ptr<Display> display_; // from the first picture on
};
