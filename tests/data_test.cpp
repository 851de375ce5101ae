/*
 * Asks every scene in the data folder for its problems and turns each one into a failure of its
 * own.
 */
#include "engine/data/reader.hpp"
#include "engine/data/scenes.hpp"
#include "engine/ui/theme.hpp"
#include <gtest/gtest.h>

TEST(Data, AllScenesAreSound) {
    theme(); // names the colours
    Scenes scenes(dataFolder());
    for (const std::string& name : scenes.names())
        for (const std::string& problem : scenes.problems(name))
            ADD_FAILURE() << problem;
}
