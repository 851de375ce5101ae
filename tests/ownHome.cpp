#include "engine/store/files.hpp"
#include "engine/store/preferences.hpp"
#include "hud/achievements.hpp"
#include <gtest/gtest.h>

// Each test begins at the home of a new player: no companies, options or achievements of another test.
namespace {
struct OwnHome : testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override {
        std::filesystem::remove_all(userFolder());
        std::filesystem::create_directories(userFolder());
        preferences() = Preferences(userFolder() / "preferences.txt");
        achievements() = Achievements(userFolder() / "achievements.txt");
    }
};
const bool listens = (testing::UnitTest::GetInstance()->listeners().Append(new OwnHome), true);
} // namespace
