#pragma once
#include "robot/moves.hpp"
#include "rooms/roomScript.hpp"

// A company that has been played for a while and has some of everything, and the way to each dialog in it.
// Every subsystem adds what it knows in a file of tools/robot/grown.

using Moves = std::function<void(RobotPlayer&)>;

// A stretch of the company's life, played by buttons. They follow each other in this order.
struct Growth {
    enum Order {
        credit,
        rooms,
        furniture,
        staff,
        research,
        games,
        release,
        updates,
        business,
        consoles,
        rivals,
        years
    };
    Growth(Order order, Moves moves);
};

struct InRoom {
    int typ;
    std::string option;
    int number = 0; // of the rooms of that type
};

// How a player gets from the building into a dialog.
struct Route {
    // From another dialog, with these presses.
    Route(int state, int from, std::vector<std::string> presses);
    // By an option of the first room of a RoomType, and then these presses.
    Route(int state, InRoom room, std::vector<std::string> presses = {});
    Route(int state, Moves moves);

    int state;
    Moves moves;
};
// States without one are opened from the state to which they lead back.
struct Routes {
    Routes(std::initializer_list<Route> routes);
};

// Something worth a picture that is no dialog state, such as the options of a room.
struct Snapshot {
    Snapshot(std::string name, Moves moves);
    static std::map<std::string, Moves>& All();
};

// Founds the company, and plays its stages up to and with this one.
void Grow(RobotPlayer& player, Growth::Order last = Growth::years);
// From the building with no dialog open. False, and a problem, if it ends elsewhere.
bool Reach(RobotPlayer& player, int state);
