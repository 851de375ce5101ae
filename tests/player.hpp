#pragma once
#include "engine/log.hpp"
#include "robot/robotPlayer.hpp"
#include <gtest/gtest.h>
#include <vector>

// Somebody who plays the whole game in a test. It reads like a story:
//
//     player.found("Moonbase");
//     player.weeks(4);
//     EXPECT_EQ(player.mS->monat, 2);
//
// Whatever goes wrong inside the game fails the test.
namespace detail {
struct Problems {
    Problems() {
        listenToProblems([this](std::string_view text) { problems.emplace_back(text); });
    }
    ~Problems() {
        listenToProblems({});
        EXPECT_EQ(problems, std::vector<std::string>());
    }
    std::vector<std::string> problems;
};
} // namespace detail

struct Player : detail::Problems, RobotPlayer {
    using RobotPlayer::RobotPlayer;
};
