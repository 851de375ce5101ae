#pragma once
#include "engine/store/files.hpp"
#include "engine/store/saveWriter.hpp"
#include "games/gameScript.hpp"
#include "hud/interfaceScript.hpp"
#include "robot/gameMoves.hpp"
#include "savegame/saveScript.hpp"
#include "savegame/saveSlot.hpp"
#include "staff/characterScript.hpp"
#include <cstring>
#include <gtest/gtest.h>
#include <map>
#include <zlib.h>

// A company as a save holds it: the bytes of each value by its tag.
using SavedCompany = std::map<std::string, std::string>;

inline SavedCompany Parsed(const std::string& file) {
    SavedCompany company;
    for (size_t at = 0; at < file.size();) {
        const size_t letters = uint8_t(file[at + 1]); // no tag is longer than 127
        const std::string tag = file.substr(at + 2, letters);
        int32_t length;
        std::memcpy(&length, &file[at += 2 + letters], sizeof length);
        company[tag] = file.substr(at += sizeof length, size_t(length));
        at += size_t(length);
    }
    return company;
}

// The bytes under which a save holds this value.
template <class T> std::string AsSaved(const T& value) {
    SaveWriter writer;
    writer.put("value", value);
    return Parsed(writer.finish()).at("value");
}

// Puts any values into a slot, with a check sum that fits them.
inline void Forge(int slot, SavedCompany company) {
    std::string file;
    const auto append = [&](const std::string& tag, const std::string& bytes) {
        const auto length = std::bit_cast<std::array<char, 4>>(int32_t(bytes.size()));
        file += std::string{SaveFormat::begin, char(tag.size())} + tag +
                std::string(length.data(), length.size()) + bytes;
    };
    company.erase(SaveFormat::checkSumTag);
    for (const auto& [tag, bytes] : company)
        append(tag, bytes);
    append(SaveFormat::checkSumTag,
           AsSaved(int64_t(crc32_z(0, reinterpret_cast<const Bytef*>(file.data()), file.size()))));
    ASSERT_TRUE(replaceFile(SaveSlot::File(slot), file));
}

// No file of this slot can be written, for once.
inline void FillDisk(int slot) {
    std::filesystem::create_symlink("/dev/full", SaveSlot::File(slot).string() + ".new");
}

// Writes the slot. What tells of the writing itself is left out, and so is where people stand and how
// near they are to their next work point. The counters of sales have run up to their figures.
inline SavedCompany Saved(int slot) {
    std::vector<std::function<void()>> back;
    const auto set = [&](float& field, float value) {
        back.emplace_back([&field, before = std::exchange(field, value)] { field = before; });
    };
    for (characterScript& person : world().all<characterScript>()) {
        back.emplace_back(
            [&body = person.object(), place = person.object().position()] { body.place(place); });
        person.object().place({});
        set(person.arbeitsfortschritt, 0);
    }
    for (gameScript& game : world().all<gameScript>()) {
        set(game.verkauftDieseWoche_Show, float(game.verkauftDieseWoche));
        set(game.verkauftInsgesamt_Show, float(game.verkauftInsgesamt));
    }
    const auto write = [&] { EXPECT_TRUE(Main<saveScript>()->SaveBuffer(slot)); };
    write();
    SavedCompany company = Parsed(readFile(SaveSlot::File(slot)).value());
    for (const auto& restore : back)
        restore();
    write();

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

// Plays on for a month, from what no save holds and every loaded company begins with: all are on their
// feet, and nobody has waited for the next complaint yet.
inline SavedCompany MonthLater(RobotPlayer& player) {
    player.mS->mitarbeiterBeschwerdeTimer = player.mS->timerSec = 0;
    player.mS->gameHinweisTimer = -1e6f;       // which hint comes is left to a chance that no save holds
    Main<mainScript>()->invisInterface = true; // a work bar that is in view starts anew after a break
    for (characterScript& person : world().all<characterScript>())
        person.ChangeRoom(person.roomID);

    int frames = 220; // a good month at the usual pace
    player.playUntil([&] { return --frames == 0; });
    SitThrough(player);
    return Saved(2);
}

// The company that is loaded is the one that was saved, and it fares as that would have. The test goes on
// from the moment of saving, but whatever it knew of the old company is gone.
inline void ExpectSurvivesSaving(RobotPlayer& player, Caller from = Caller::current()) {
    const testing::ScopedTrace trace(from.file_name(), int(from.line()), "saved here");
    SitThrough(player);
    player.wait(2); // until the last work points have arrived
    SitThrough(player);
    const SavedCompany company = Saved(1), unbroken = MonthLater(player);

    const auto load = [&] {
        player.restore(1);
        EXPECT_SAME(Saved(2), company);
        SitThrough(player);
    };
    load();
    EXPECT_SAME(MonthLater(player), unbroken) << "in the following weeks";
    load();
}
