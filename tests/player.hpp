#pragma once
#include "problems.hpp"
#include "robot/robotPlayer.hpp"

// Somebody who plays the whole game in a test. It reads like a story:
//
//     player.found("Moonbase");
//     player.weeks(4);
//     EXPECT_EQ(player.mS->monat, 2);
//
// Whatever goes wrong inside the game fails the test.
struct Player : NoProblems, RobotPlayer {
    using RobotPlayer::RobotPlayer;
};
