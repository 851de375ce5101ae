/*
 * Makes one move at a time by chance: a click or drag in the building, a stretch of time, the back
 * key or some widget. The menu state decides which moves are possible, and a single draw picks
 * among them. Choices come from the same seeded source, so adding, dropping or reordering a draw
 * changes all that follows for a seed.
 */
#include "robot/randomPlayer.hpp"
#include "company/states/options.hpp"
#include "engine/ui/slider.hpp"
#include "engine/ui/textInput.hpp"
#include "interface/menuScript.hpp"
#include "robot/inspect.hpp"

namespace {
// Typed into text fields: nothing, plain and negative numbers, one too large for 64 bits, markup
// with quotes and Chinese letters, and a long name.
constexpr const char* texts[] = {"",
                                 "7",
                                 "-1",
                                 "99999999999999999999",
                                 "<b>漢字</b> \"%s\" <firma>",
                                 "A name that goes on and on and on and on and on and on and on and on"};
}

void RandomPlayer::act() {
    const int state = player_.mS->menuState, draw = chance_.whole(0, 100);
    // The share of draws for the building. With no dialog it is 20: 0 to 12 click and 13 to 19
    // drag. With a dialog over the building it is 70: 0 to 45 click and 46 to 69 drag. Elsewhere
    // it is 0.
    const int inBuilding = MenuState::ShowsBuilding(state) ? state == MenuState::none ? 20 : 70 : 0;
    if (state == MenuState::options || state == MenuState::leaveBankrupt || draw >= 95) {
        player_.escape();
    } else if (draw < inBuilding * 2 / 3) {
        // One draw in eight clicks with button 1, the right one.
        player_.click(somewhere(), draw % 8 == 0);
    } else if (draw < inBuilding) {
        const glm::vec3 from = somewhere();
        player_.drag(from, from + glm::vec3(chance_.whole(-6, 7), 0, chance_.whole(-6, 7)));
    } else if (state == MenuState::none && draw >= 85) {
        player_.mS->gameSpeedOrg = 4;
        for (int i = 0; i < 30; ++i)
            player_.frame(World::longestFrame);
    } else {
        pressSomething();
    }
    player_.untilLoaded();
}

void RandomPlayer::pressSomething() {
    const menuScript* panel = PanelOf(player_.mS->menuState);
    const bool overRooms = MenuState::ShowsBuilding(player_.mS->menuState) && chance_.whole(0, 3) > 0;
    const Object& root = overRooms ? player_.mS->CanvasRoomButtons_->object()
                         : panel   ? panel->object()
                                   : player_.mS->myCanvas_->object();
    // About a quarter of the sliders that take a click are moved, before any button is pressed.
    root.each<Slider>([&](Slider& slider) {
        if (!ui().takesClick(slider.widget()) || chance_.whole(0, 4) > 0) return;
        slider.widget().value(chance_.real(slider.low, slider.high));
        slider.widget().act();
    });
    const auto buttons = Buttons(root, 6);
    if (buttons.empty()) return;
    Widget& button = *buttons[size_t(chance_.whole(0, int(buttons.size())))];
    // Asked before the press, which may do away with the button.
    const bool writes = bool(button.object().get<TextInput>());
    button.press();
    if (!writes) return;
    player_.input.type(texts[chance_.whole(0, int(std::size(texts)))]);
    player_.frame();
    player_.ui.focus(nullptr);
}

// On the floor, and mostly where something stands.
glm::vec3 RandomPlayer::somewhere() {
    // Ground stands twice, so it comes up in two of five draws.
    constexpr const char* tags[] = {"Ground", "Ground", "Object", "Character", "Door"};
    // The origin is always among the places, so the draw below has something to pick even if no
    // object bears the tag.
    std::vector<glm::vec3> places{glm::vec3(0)};
    for (const Object& object : world().tagged(tags[chance_.whole(0, int(std::size(tags)))]))
        if (const glm::vec3 at = object.worldPosition(); MapGrid::inside(int(at.x), int(at.z)))
            places.push_back(at);
    return places[size_t(chance_.whole(0, int(places.size())))];
}
