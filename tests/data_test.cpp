#include "engine/data/reader.hpp"
#include "engine/data/scenes.hpp"
#include <gtest/gtest.h>

TEST(Data, AllScenesAreSound) {
    Scenes scenes(dataFolder());
    for (const std::string& name : scenes.names())
        for (const std::string& problem : scenes.problems(name))
            ADD_FAILURE() << problem;
}
