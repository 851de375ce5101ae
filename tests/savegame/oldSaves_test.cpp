#include "engine/data/reader.hpp"
#include "engine/store/preferences.hpp"
#include "player.hpp"
#include "record/recordFamily.hpp"
#include "saved.hpp"
#include <fstream>

// Whatever players have saved comes back. The folder `old` holds a company of each form that they got, with a
// room for each kind of job. To add today's, named after its day:
//
//     build/debug/look company everyJob 2026-12-27.save && gzip -9n 2026-12-27.save

namespace {

const std::filesystem::path old = dataFolder().parent_path() / "tests/savegame/old";

// A company alone can't tell: a field that moves in its list does so for loading and saving alike.
TEST(OldSaves, EachFieldKeepsItsPlaceInItsList) {
    const std::vector<std::string> lists = RecordFamily::Lists();
    std::set<std::string> moved(lists.begin(), lists.end());
    std::ifstream file(old / "lists.txt");
    for (std::string list; std::getline(file, list);)
        if (moved.erase(list) == 0) moved.insert(list);
    EXPECT_EQ(moved, std::set<std::string>()) << "a new field stands under its name, after the others";
}

TEST(OldSaves, ComeBackWithAllThatTheyHold) {
    for (const auto& file : std::filesystem::directory_iterator(old)) {
        if (file.path().extension() != ".gz") continue;
        SCOPED_TRACE(file.path());
        Player player;
        preferences().set("autoRemove", true); // else a game that nobody buys leaves the shops at once
        player.restore(file.path());
        const SavedCompany before = Parsed(readFile(SaveSlot::File(0)).value());
        // Topics that the game got later stand behind those of its time.
        const size_t topics =
            (before.at("forschung_themen").size() - AsSaved(std::vector<int>()).size()) / sizeof(int);
        for (std::vector<int>* list : {&player.mS->forschung_themen, &player.mS->stars_Themen})
            list->resize(topics);
        ASSERT_TRUE(Main<saveScript>()->SaveBuffer(1));
        SavedCompany after = Parsed(readFile(SaveSlot::File(1)).value());
        std::erase_if(after, [&](const auto& value) { return !before.contains(value.first); });
        for (const char* other : {"saveDate", "checkSum"})
            after[other] = before.at(other);
        EXPECT_SAME(after, before);
    }
}

} // namespace
