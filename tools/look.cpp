// A look at the game for its developers, as the player sees it:
//
//     SDL_VIDEODRIVER=offscreen build/debug/look sceneMain 15 1280x720 GER company.png
//
// Scene, dialog state, size, language and file. Words before the file are clicked in turn: names of widgets,
// or what they show.
#include "controller/mainScript.hpp"
#include "engine/log.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/press.hpp"
#include "program.hpp"
#include "text/textScript.hpp"
#include <cstdio>

static void pass(Program& program, float seconds) {
    for (float passed = 0; passed < seconds; passed += 0.02f)
        program.frame(0.02f);
}

int main(int count, char** words) {
    if (count < 6) return std::puts("look SCENE STATE WIDTHxHEIGHT LANGUAGE [CLICK ...] FILE.png"), 1;
    int width = 1280, height = 720;
    std::sscanf(words[3], "%dx%d", &width, &height);
    preferences().set("screenX", width);
    preferences().set("screenY", height);
    for (size_t id = 0; id < languages.size(); ++id)
        if (languages[id].code == words[4]) preferences().set("sprache", int(id));

    Program program;
    program.draws = false; // only the last frame matters
    program.world.openScene(words[1]);
    pass(program, 0.1f);
    if (Main<mainScript> mS_; mS_) mS_->menuState = std::atoi(words[2]);
    pass(program, 0.5f);
    for (int i = 5; i < count - 1; ++i) {
        if (!press(*world().find("CanvasUI"), words[i])) logProblem(std::string("can't click ") + words[i]);
        pass(program, 0.5f);
    }
    return program.savePicture(words[count - 1]) ? 0 : 1;
}
