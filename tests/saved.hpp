#pragma once
#include "engine/store/files.hpp"
#include "savegame/saveScript.hpp"
#include "savegame/saveSlot.hpp"
#include <cstring>
#include <gtest/gtest.h>
#include <map>

// A company as a save holds it: the bytes of each value by its tag.
using SavedCompany = std::map<std::string, std::string>;

// Writes the slot. What tells of the writing itself is left out, and so is where people stand.
inline SavedCompany Saved(int slot) {
    std::vector<std::pair<Object*, glm::vec3>> places;
    for (Object& person : world().tagged("Character")) {
        places.emplace_back(&person, person.position());
        person.place({});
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
    for (const auto& entry : differing)
        tags.push_back(entry.first);
    return tags;
}

#define EXPECT_SAME(one, other) EXPECT_EQ(Differences(one, other), std::vector<std::string>())
