#pragma once
#include "engine/log.hpp"
#include <gtest/gtest.h>

// Listens to what the game complains about, for as long as it lives.
struct HeardProblems {
    HeardProblems() {
        listenToProblems([this](std::string_view text) { problems.emplace_back(text); });
    }
    ~HeardProblems() { listenToProblems({}); }
    std::vector<std::string> problems;
};

// The same for a test in which nothing may go wrong: whatever the game complains about fails it.
struct NoProblems : HeardProblems {
    ~NoProblems() { EXPECT_EQ(problems, std::vector<std::string>()); }
};
