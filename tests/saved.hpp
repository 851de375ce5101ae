#pragma once
#include "engine/store/files.hpp"
#include "games/gameScript.hpp"
#include "robot/gameMoves.hpp"
#include "savegame/saveScript.hpp"
#include "savegame/saveSlot.hpp"
#include "staff/characterScript.hpp"
#include <cstring>
#include <gtest/gtest.h>
#include <map>

// A company as a save holds it: the bytes of each value by its tag.
using SavedCompany = std::map<std::string, std::string>;

// Writes the slot. What tells of the writing itself is left out, and so is where people stand and how
// near they are to their next work point. So are the charts and counters of sales, which are still running.
inline SavedCompany Saved(int slot) {
    std::vector<std::pair<Object*, glm::vec3>> places;
    for (Object& person : world().tagged("Character")) {
        places.emplace_back(&person, person.position());
        person.place({});
        person.get<characterScript>()->arbeitsfortschritt = 0;
    }
    for (gameScript& game : world().tagged<gameScript>("Game")) {
        game.verkauftArray.clear();
        game.verkauftDieseWoche_Show = game.verkauftInsgesamt_Show = 0;
    }
    const auto write = [&] { EXPECT_TRUE(Main<saveScript>()->SaveBuffer(slot)); };
    write();
    const std::string file = readFile(SaveSlot::File(slot)).value();
    for (const auto& [person, place] : places)
        person->place(place);
    write();

    SavedCompany company;
    for (size_t at = 0; at < file.size();) {
        const size_t letters = uint8_t(file[at + 1]); // no tag is longer than 127
        const std::string tag = file.substr(at + 2, letters);
        int32_t length;
        std::memcpy(&length, &file[at += 2 + letters], sizeof length);
        company[tag] = file.substr(at += sizeof length, size_t(length));
        at += size_t(length);
    }
    for (const char* writing : {"saveDate", "checkSum"})
        company.erase(writing);
    return company;
}

// The tags under which two companies differ.
inline std::vector<std::string> Differences(const SavedCompany& one, const SavedCompany& other) {
    SavedCompany differing;
    std::ranges::set_symmetric_difference(one, other, std::inserter(differing, differing.end()));
    std::vector<std::string> tags;
    for (const auto& [tag, bytes] : differing) {
        if (!one.contains(tag) || !other.contains(tag))
            tags.push_back(tag);
        else
            tags.push_back(
                tag + " at byte " +
                std::to_string(std::ranges::mismatch(one.at(tag), other.at(tag)).in1 - one.at(tag).begin()));
    }
    return tags;
}

#define EXPECT_SAME(one, other) EXPECT_EQ(Differences(one, other), std::vector<std::string>())

// Saves and loads. Whatever the test knew of the old company is gone afterwards.
inline void ExpectSurvivesSaving(RobotPlayer& player,
                                 std::source_location from = std::source_location::current()) {
    const testing::ScopedTrace trace(from.file_name(), int(from.line()), "saved here");
    SitThrough(player);
    player.wait(2); // until the last work points have arrived
    SitThrough(player);
    const SavedCompany company = Saved(1);
    player.restore(1);
    EXPECT_SAME(Saved(2), company);
    SitThrough(player);
}
