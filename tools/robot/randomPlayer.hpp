#pragma once
#include "engine/random.hpp"
#include "robot/robotPlayer.hpp"

// Somebody who has no idea what the game is about: presses what there is, clicks, drags and types anywhere.
// The same seed does the same. It keeps away from the options, where it would leave the game.
class RandomPlayer {
public:
    RandomPlayer(RobotPlayer& player, uint64_t seed) : player_(player), chance_{seed} {}

    void act();

private:
    void pressSomething();
    glm::vec3 somewhere();

    RobotPlayer& player_;
    Random chance_;
};
