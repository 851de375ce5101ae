#pragma once
#include "games/gameScript.hpp"
#include "robot/moves.hpp"

// The life of a game, by the buttons that a player presses.

struct Design {
    std::string name;
    int typ = GameType::retail;
    bool small = true;        // only the basic features, and going online if it has to
    int genre = 0, topic = 0; // rows of their lists
};

// From the wizard's open first page to its last, where nothing is pressed yet.
void FillWizard(RobotPlayer& player, const Design& design);
gameScript& StartGame(RobotPlayer& player, const roomScript& room, const Design& design);
// Until it is finished and the hub asks who sells it. A contract game stands before its review instead.
void FinishGame(RobotPlayer& player, const gameScript& game);

// From the hub, and through all that the player is then told.
void SignPublisher(RobotPlayer& player);
void SellAlone(RobotPlayer& player, int weeksAhead = 0);
void SitThrough(RobotPlayer& player); // closes dialogs until no more open

// Does what the tutorial points at, once.
void FollowHighlight(RobotPlayer& player);

// In the open list of a new engine's features, and back to its page.
void AddScrolling(RobotPlayer& player);

// In the open list of games, the row of this one.
void PressGame(RobotPlayer& player, const gameScript& game);
void Produce(RobotPlayer& player, const gameScript& game, int copies, bool again = false);
void Withdraw(RobotPlayer& player, const gameScript& game);
gameScript& GameNamed(std::string_view name); // the newest
