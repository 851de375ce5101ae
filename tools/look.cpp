/*
 * A command-line tool that drives the game to a wished sight and writes it as a picture. For the
 * scenes of a game, play makes a RobotPlayer, brings it to its starting point and hands the
 * remaining words one after another to step, which tells by their form what to do. The commands
 * all and tutorial instead walk through a whole series. A model and a set of pictures need no
 * player and are handled apart. While a game is played, any logged problem turns the exit code to
 * 1.
 */
#include "company/dialogTable.hpp"
#include "company/options.hpp"
#include "company/states/options.hpp"
#include "company/states/title.hpp"
#include "engine/draw/window.hpp"
#include "engine/log.hpp"
#include "engine/view/camera.hpp"
#include "hud/tutorialScript.hpp"
#include "interface/menuScript.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "robot/inspect.hpp"
#include "savegame/saveScript.hpp"
#include "showModel.hpp"
#include "showPictures.hpp"
#include "text/textScript.hpp"
#include <cstdio>
#include <span>

// A look at the game for its developers, without playing up to there. Each writes a PNG file and ends.
static constexpr const char* usage =
    R"(look company STEP... FILE      a company that has some of everything
look new STEP... FILE          one on its first day
look saved SAVE STEP... FILE   the company of a save file
look title STEP... FILE        the title
look all FOLDER [SIZE] [STEP...]   every dialog state; fails on any problem
look tutorial FOLDER [SIZE] [STEP...]   every step of the tutorial
look model NAME SIZE FILE      a model on a neutral floor
look pictures SET WIDTH FILE   all pictures of a set, each this wide

A step is the name of a dialog state, which is reached from the building, or of a Snapshot such as jobPatch;
the name or text of a widget, or #0 for the first row of a list, which is pressed; +4 for four weeks; @9,8,5 to
look at the cell 9, 8 from as near as 5; a sight of tools/robot/grown such as property3; or another FILE. A size
such as 1600x720, a language such as GER and an interface size from gui0 (the largest) to gui900 may stand among
them. JA is Japanese: a button of that name goes by its text. For example:
    look company devKits PREIS kits.png "#0" question.png
    look title 1024x768 GER "New game" title.png
)";

namespace {

using Words = std::vector<std::string>;

// The size is changed only if the whole word fits, so the caller's default stays otherwise. %n
// gives how far the reading came: 8 of the 12 characters in "1024x768.png".
bool readSize(const std::string& text, glm::ivec2& size) {
    glm::ivec2 read;
    int length = 0;
    const bool is = std::sscanf(text.c_str(), "%dx%d%n", &read.x, &read.y, &length) == 2 &&
                    size_t(length) == text.size(); // 1024x768.png is a file
    if (is) size = read;
    return is;
}

// The order of the cases decides what a word means: endings of files come first, then dialog
// states, sights, languages and the forms with numbers. Only what is none of these is pressed, so
// a widget that shares its name with a dialog state can't be pressed by that name.
void step(RobotPlayer& player, const std::string& word) {
    if (word.ends_with(".png")) {
        Inspect(player);
        if (!player.picture(word)) logProblem("can't write " + word);
    } else if (word.ends_with(".save")) {
        if (!player.store(word)) logProblem("can't write " + word);
    } else if (const MenuState::Entry* named = MenuState::Find(word)) {
        // Outside the building a dialog is opened directly. Within it, whatever is open is closed
        // first, and the dialog is reached by its proper way.
        if (!player.mS->InBuilding()) return player.open(named->state);
        player.open(MenuState::none);
        Reach(player, named->state);
    } else if (Snapshot::All().contains(word)) {
        Snapshot::All().at(word)(player);
    } else if (std::ranges::count(languages, word, &Language::code) > 0) {
        player.speak(word);
        player.wait(0.6f); // until the bars have written their figures anew
    } else if (int size; std::sscanf(word.c_str(), "gui%d", &size) == 1) {
        player.mS->guiSize = size;
        StoreOptions(*player.mS); // it holds for the next scene too
        player.frame();
    } else if (glm::vec3 view; std::sscanf(word.c_str(), "@%f,%f,%f", &view.x, &view.z, &view.y) == 3) {
        // For "@9,8,5" the view gets x = 9, z = 8 and y = 5. The y is only the size of the camera,
        // and the point looked at lies on the ground.
        world().find("Camera")->get<Camera>()->size = view.y;
        player.lookAt({view.x, 0, view.z});
        player.wait(1.2f);
    } else if (word.starts_with('+')) {
        // stoi takes the plus sign as part of the number. A word without a number throws, which
        // steps reports.
        player.weeks(std::stoi(word));
    } else {
        player.press(word);
    }
}

// What a step needs may be missing: the way to a review leads over a game of the grown company.
void steps(RobotPlayer& player, std::span<const std::string> words) {
    // The first step that throws ends the sequence, since those after it build on what it should
    // have reached.
    for (const std::string& word : words)
        try {
            step(player, word);
        } catch (const std::exception& error) {
            return logProblem("the company lacks what " + word + " needs: " + error.what());
        }
}

// The pages of the title; those that a building has too are shown there.
bool OnTitle(int state) {
    const DialogMethod* dialog = DialogOf(state);
    return dialog && dialog->owner->name == "startmenuScript" && state != MenuState::options;
}

// Each dialog and each other sight begins in the company as it was saved.
void all(RobotPlayer& player, const std::filesystem::path& folder) {
    // First come the pages of the title, while there is no company yet. Then a grown company is
    // saved once, and each dialog and each Snapshot is shown from that save. The set of states
    // shown keeps a page of the title from being visited a second time.
    constexpr int slot = 11;
    std::filesystem::create_directories(folder);
    const auto picture = [&](std::string_view name) { step(player, folder / (std::string(name) + ".png")); };
    // A picture is taken only if the moves succeed. An exception becomes a logged problem and a
    // false, so that one sight that fails doesn't end the series.
    const auto afresh = [&](std::string_view name, const std::function<bool()>& moves) {
        try {
            player.restore(slot);
            player.mS->gameSpeedOrg = 0;
            player.wait(0.1f);
            return moves() && (picture(name), true);
        } catch (const std::exception& error) {
            return logProblem(std::string(name) + ": " + error.what()), false;
        }
    };
    std::set<int> shown;
    for (const auto [state, name] : MenuState::All()) {
        if (!HasPanel(state) || !OnTitle(state)) continue;
        player.open(state);
        picture(name);
        shown.insert(state);
    }
    player.open(MenuState::title);
    Grow(player);
    Main<saveScript>()->SaveBuffer(slot);
    int states = 0;
    for (const MenuState::Entry& entry : MenuState::All()) {
        if (!MenuState::IsDialog(entry.state)) continue;
        ++states;
        if (shown.contains(entry.state)) continue;
        // A state without a panel is only printed. It isn't logged as a problem and doesn't make
        // the run fail.
        if (!HasPanel(entry.state))
            std::printf("no panel: %s\n", entry.name.data());
        else if (afresh(entry.name, [&] { return Reach(player, entry.state); }))
            shown.insert(entry.state);
    }
    for (const auto& [name, moves] : Snapshot::All())
        afresh(name, [&, &moves = moves] { return moves(player), true; });
    std::printf("%zu of %d states shown\n", shown.size(), states);
}

// Each picture is named by its place in the order, the step and the open dialog.
void tutorial(RobotPlayer& player, const std::filesystem::path& folder) {
    std::filesystem::create_directories(folder);
    player.tutored = true;
    player.found("Moonbase");
    const Main<tutorialScript> lesson;
    // Counting from 100 keeps the numbers at three digits, so the files sort in the order of the
    // lesson. The limit of 300 ends a lesson that gets stuck after 200 pictures.
    for (int move = 100; lesson->Runs() && move < 300; ++move) {
        player.wait(0.5f);
        step(player, folder / (std::to_string(move) + "-" + std::to_string(lesson->stepNumber) + "-" +
                               std::string(MenuState::NameOf(player.mS->menuState)) + ".png"));
        // The picture is taken before the move, so it shows what the lesson asks for at that
        // moment.
        FollowHighlight(player);
    }
}

void load(RobotPlayer& player, const std::filesystem::path& file) {
    player.restore(file);
    player.mS->gameSpeedOrg = 0;
    player.wait(0.1f);
}

// The sizes are taken out first, wherever they stand, because the player needs the size when it is
// made and the other words go by their position. If several are given, the last one counts.
void play(Words words) {
    glm::ivec2 size(1280, 720);
    std::erase_if(words, [&](const std::string& word) { return readSize(word, size); });
    RobotPlayer player(1, size);
    if (words[0] == "all" || words[0] == "tutorial") {
        // For a whole series the steps come before it, so that a language or an interface size
        // holds for its pictures. The command and the folder are skipped.
        steps(player, std::span(words).subspan(2));
        return (words[0] == "all" ? all : tutorial)(player, words[1]);
    }
    if (words[0] == "company") Grow(player);
    if (words[0] == "new") player.found("Moonbase");
    if (words[0] == "saved") load(player, words[1]);
    // The name of the save file is no step, so after "saved" two words are skipped. For "title"
    // nothing has been founded, and the steps begin there.
    steps(player, std::span(words).subspan(words[0] == "saved" ? 2 : 1));
}

// Without a RobotPlayer, the parts of the engine are set up here. They aren't handed to showModel
// but live until it returns. A size that can't be read leaves 800 by 600.
bool model(const Words& words) {
    glm::ivec2 size(800, 600);
    readSize(words[2], size);
    Screen screen;
    screen.width = size.x;
    screen.height = size.y;
    Input input;
    Fonts fonts;
    Window window("look");
    Ui ui;
    World world;
    return showModel(words[1], size.x, size.y, words.back());
}

// A width that is no number is read as 0 and raised to 1.
bool pictures(const Words& words) {
    Fonts fonts; // some pictures are letters
    return showPictures(words[1], std::max(std::atoi(words[2].c_str()), 1), words.back());
}

} // namespace

// The last argument of setenv is 0, so a driver that the environment already names is kept, and
// the scenes can be watched in a real window. The exit code is 0 on success, 1 on failure and 2
// for a wrong call.
int main(int count, char** given) {
    ::setenv("SDL_VIDEODRIVER", "offscreen", 0);
    ::setenv("SDL_AUDIODRIVER", "dummy", 0);
    const Words words(given + 1, given + count);
    // With fewer than two words the command counts as empty, which matches nothing below and leads
    // to the usage.
    const std::string first = words.size() < 2 ? "" : words[0];
    if (first == "model" && words.size() == 4) return !model(words);
    if (first == "pictures" && words.size() == 4) return !pictures(words);
    constexpr std::string_view games[] = {"company", "new", "saved", "title", "all", "tutorial"};
    if (!std::ranges::count(games, first)) return std::fputs(usage, stderr), 2;

    bool sound = true;
    // The listener is in place before the game starts, so that problems during its loading count
    // too. The text is printed by its length, as a string_view need not end with a zero.
    listenToProblems([&](std::string_view text) {
        std::fprintf(stderr, "problem: %.*s\n", int(text.size()), text.data());
        sound = false;
    });
    play(words);
    return !sound;
}
