#include "engine/ui/showpanel.hpp"
#include "engine/view/show_model.hpp"
#include "program.hpp"
#include <cstdio>
#include <cstdlib>
#include <string>
#include <vector>

namespace {

// What developers look at without playing: studio --panel Bank bank.png 1920 1080
struct Snapshot {
    std::string_view option, what;
    bool (*take)(const std::string& name, int width, int height, const std::filesystem::path& file);
};

bool showScene(const std::string& name, int width, int height, const std::filesystem::path& file) {
    Program program;
    program.screen.width = width;
    program.screen.height = height;
    program.world.openScene(name);
    for (int i = 0; i < 60; ++i) { // panels open, and people take their first steps
        program.window.readEvents();
        program.frame(1 / 60.0f);
    }
    return program.savePicture(file);
}

const Snapshot looks[] = {
    {"--scene", "a scene as it stands after a second", showScene},
    {"--panel", "a panel alone",
     [](const std::string& name, int width, int height, const std::filesystem::path& file) {
         Program program;
         return showPanel(name, width, height, file);
     }},
    {"--model", "a model on a neutral floor",
     [](const std::string& name, int width, int height, const std::filesystem::path& file) {
         return showModel(name, width, height, file);
     }},
};

int usage() {
    std::puts("studio                                   plays\n"
              "studio OPTION NAME FILE [WIDTH HEIGHT]   writes a picture and ends. The options:");
    for (const Snapshot& look : looks) std::printf("  %-8s %s\n", look.option.data(), look.what.data());
    return 2;
}

} // namespace

int main(int count, char** words) {
    const std::vector<std::string> given(words + 1, words + count);
    if (given.empty()) {
        Program().run();
        return 0;
    }
    for (const Snapshot& look : looks) {
        if (look.option != given[0] || (given.size() != 3 && given.size() != 5)) continue;
        const int width = given.size() == 5 ? std::atoi(given[3].c_str()) : 1280;
        const int height = given.size() == 5 ? std::atoi(given[4].c_str()) : 720;
        return look.take(given[1], width, height, given[2]) ? 0 : 1;
    }
    return usage();
}
