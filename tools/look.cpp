#include "controller/mainScript.hpp"
#include "engine/draw/show_pictures.hpp"
#include "engine/log.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/press.hpp"
#include "engine/ui/showpanel.hpp"
#include "engine/view/show_model.hpp"
#include "program.hpp"
#include "text/textScript.hpp"
#include <cstdio>

// A look at the game for its developers, without playing up to there. Each writes a PNG file and ends.
static constexpr const char* usage =
    R"(look SCENE STATE SIZE LANGUAGE [CLICK ...] FILE   the game in a dialog state (- leaves it as it is)
look panel NAME SIZE FILE                         a panel alone
look model NAME SIZE FILE                         a model on a neutral floor
look pictures SET WIDTH FILE                      all pictures of a set, each this wide

A click is the name of a widget, or what it shows. For example:
    look sceneMain - 1280x720 GER "Neues Spiel" title.png
    look model Desk 800x600 desk.png
)";

namespace {

using Words = std::vector<std::string>;

void pass(Program& program, float seconds) {
    for (float passed = 0; passed < seconds; passed += 0.02f)
        program.frame(0.02f);
}

void setSize(const std::string& text) {
    int width = 0, height = 0;
    if (std::sscanf(text.c_str(), "%dx%d", &width, &height) != 2) return;
    preferences().set("screenX", width);
    preferences().set("screenY", height);
}

bool scene(const Words& words) {
    setSize(words[2]);
    for (size_t id = 0; id < languages.size(); ++id)
        if (languages[id].code == words[3]) preferences().set("sprache", int(id));
    Program program;
    program.draws = false; // only the last frame matters
    program.world.openScene(words[0]);
    pass(program, 0.1f);
    if (Main<mainScript> mS_; mS_ && words[1] != "-") mS_->menuState = std::atoi(words[1].c_str());
    pass(program, 0.5f);
    for (size_t i = 4; i + 1 < words.size(); ++i) {
        if (!press(*world().find("CanvasUI"), words[i])) logProblem("can't click " + words[i]);
        pass(program, 0.5f);
    }
    return program.savePicture(words.back());
}

bool panel(const Words& words) {
    setSize(words[2]);
    Program program;
    return showPanel(words[1], program.window, words.back());
}

bool model(const Words& words) {
    setSize(words[2]);
    Program program;
    return showModel(words[1], program.screen.width, program.screen.height, words.back());
}

bool pictures(const Words& words) {
    Fonts fonts; // some pictures are letters
    return showPictures(words[1], std::max(std::atoi(words[2].c_str()), 1), words.back());
}

} // namespace

int main(int count, char** given) {
    const Words words(given + 1, given + count);
    const std::string first = words.empty() ? "" : words[0];
    if (words.size() == 4) {
        if (first == "panel") return !panel(words);
        if (first == "model") return !model(words);
        if (first == "pictures") return !pictures(words);
    }
    if (words.size() >= 5) return !scene(words);
    std::fputs(usage, stderr);
    return 2;
}
