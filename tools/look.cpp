#include "engine/draw/showPictures.hpp"
#include "engine/draw/window.hpp"
#include "engine/log.hpp"
#include "engine/view/showModel.hpp"
#include "robot/grown.hpp"
#include "text/textScript.hpp"
#include <cstdio>

// A look at the game for its developers, without playing up to there. Each writes a PNG file and ends.
static constexpr const char* usage =
    R"(look company STEP... FILE      a company that has some of everything
look new STEP... FILE          one on its first day
look title STEP... FILE        the title
look model NAME SIZE FILE      a model on a neutral floor
look pictures SET WIDTH FILE   all pictures of a set, each this wide

A step is the name of a dialog state, which is reached from the building; the name or text of a widget, or #0
for the first row of a list, which is pressed; +4 for four weeks; or another FILE. A size such as 1600x720 and a
language such as GER may stand among them. For example:
    look company devKits PREIS kits.png "#0" question.png
    look title 1024x768 GER "New game" title.png
)";

namespace {

using Words = std::vector<std::string>;

bool readSize(const std::string& text, glm::ivec2& size) {
    glm::ivec2 read;
    const bool is = std::sscanf(text.c_str(), "%dx%d", &read.x, &read.y) == 2;
    if (is) size = read;
    return is;
}

void step(RobotPlayer& player, const std::string& word) {
    if (word.ends_with(".png")) {
        if (!player.picture(word)) logProblem("can't write " + word);
    } else if (const MenuState::Entry* named = MenuState::Find(word)) {
        if (!player.mS->InBuilding()) return player.open(named->state);
        player.open(MenuState::none);
        Reach(player, named->state);
    } else if (std::ranges::count(languages, word, &Language::code) > 0) {
        player.speak(word);
    } else if (word.starts_with('#')) {
        player.pressRow(std::stoul(word.substr(1)));
    } else if (word.starts_with('+')) {
        player.weeks(std::stoi(word));
    } else {
        player.press(word);
    }
}

void play(Words words) {
    glm::ivec2 size(1280, 720);
    std::erase_if(words, [&](const std::string& word) { return readSize(word, size); });
    RobotPlayer player(1, size);
    if (words[0] == "company") Grow(player);
    if (words[0] == "new") player.found("Moonbase");
    for (size_t i = 1; i < words.size(); ++i)
        step(player, words[i]);
}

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

bool pictures(const Words& words) {
    Fonts fonts; // some pictures are letters
    return showPictures(words[1], std::max(std::atoi(words[2].c_str()), 1), words.back());
}

} // namespace

int main(int count, char** given) {
    ::setenv("SDL_VIDEODRIVER", "offscreen", 0);
    ::setenv("SDL_AUDIODRIVER", "dummy", 0);
    const Words words(given + 1, given + count);
    const std::string first = words.size() < 2 ? "" : words[0];
    if (first == "model" && words.size() == 4) return !model(words);
    if (first == "pictures" && words.size() == 4) return !pictures(words);
    if (first != "company" && first != "new" && first != "title") return std::fputs(usage, stderr), 2;

    bool sound = true;
    listenToProblems([&](std::string_view text) {
        std::fprintf(stderr, "problem: %.*s\n", int(text.size()), text.data());
        sound = false;
    });
    play(words);
    return !sound;
}
