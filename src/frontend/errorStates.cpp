#include "frontend/errorStates.hpp"
#include <algorithm>

const std::vector<ErrorState> errorStates = {
    // The concept of a game
    {93, 276, 3},    // the engine can't go online
    {94, 277, 3},    // no genre
    {95, 278, 3},    // no topic
    {284, 602, 3},   // no target group
    {308, 664, 3},   // the engine can't go online, free to play
    {96, 279, 8},    // no platform
    {97, 280, 13},   // focus points are left
    {98, 281, 13},   // no language
    {132, 340, 34},  // too many features
    {309, 665, 34},  // an online game without the online feature
    {301, 279, 299}, // no platform after a change
    // Something to buy, but no office
    {128, 337, 8},
    {129, 337, 11},
    {130, 337, 12},
    {199, 337, 0},
    {327, 337, 7},
    {335, 337, 299},
    // Releases and updates
    {172, 433, 170}, // a bundle of one
    {175, 441, 120}, // an empty stand at the fair
    {204, 516, 114}, // an add-on without content
    {255, 549, 253}, // the same for an online game
    {272, 586, 0},   // none of its platforms is on the market
    // Engines and consoles
    {86, 256, 81},   // the engine is in use
    {305, 657, 219}, // an engine without a genre
    {306, 658, 219}, // an engine without features
    {268, 577, 262}, // a console that lacks a part
    {316, 683, 0},   // no own console is on the market
    // Contracts
    {197, 503, 0}, // no free development room
    {198, 504, 0}, // no free production room
    // The title
    {137, 354, 61},                    // skill points are left
    {256, 552, ErrorState::comesFrom}, // a save of another version
    {341, 553, ErrorState::comesFrom}, // a damaged save
    // The disk refused
    {342, 181, 0},  // to save
    {343, 181, 49}, // to found a new company
};

const ErrorState* FindErrorState(int menuState) {
    auto found = std::find_if(errorStates.begin(), errorStates.end(),
                              [menuState](const ErrorState& error) { return error.state == menuState; });
    return found == errorStates.end() ? nullptr : &*found;
}
