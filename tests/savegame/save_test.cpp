/*
 * Saves a company to a slot's file and loads it again, and looks at what happens when the file is
 * missing, old, cut short or can't be written. Each test builds a Studio, a world whose object
 * Main holds the scripts that the tests work with. SaveBuffer writes the slot, CheckSlot tells
 * whether it can be loaded, load brings it back, and LoadSlot and LoadSavedate give the lines that
 * the lists show.
 */
#include "company/kinds.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "company/states/refusals.hpp"
#include "engine/input/screen.hpp"
#include "problems.hpp"
#include "saved.hpp"
#include "text/loadTextFiles.hpp"
#include "text/textScript.hpp"

namespace {

// A studio with nothing but its books.
struct Studio {
    Studio() {
        world.openScene("scene002");
        Object& main = world.make("Main");
        texts = &main.add<textScript>();
        main.add<loadTextFiles>();
        company = &main.add<mainScript>();
        main.add<logicScript>();
        main.add<monatsScript>();
        saves = &main.add<saveScript>();
    }
    // The tests look at the company as soon as this returns, so run has to carry the load through
    // to its end.
    void load(int slot) { saves->run(saves->LoadBuffer(slot)); }

    Screen screen;
    World world;
    mainScript* company;
    textScript* texts;
    saveScript* saves;
};

struct SaveTest : testing::Test, HeardProblems {};

TEST_F(SaveTest, ACompanyComesBack) {
    {
        // Gone at the end of this block, before the second studio is built, so the company has to
        // come back from the file.
        Studio studio;
        mainScript& company = *studio.company;
        company.companyName = "Moonbase \"M\" \xE6\xBC\xA2";
        company.money = 5'000'000'000;
        company.newGame = false;
        company.jb[UmsatzKonsolen] = 7;
        company.mb[AusgabenServer] = -8;
        company.freischaltungRoomConsole = true;
        company.lizenz[999] = 3;
        company.forschung_Features.assign(53, 1);
        company.forschung_FeaturesExist.assign(53, true);
        company.forschung_GenreExist.assign(Genre::count + 1, true); // one that nobody has heard of
        company.randomGenreKombiList = {{1, 2, -1}};
        company.historyArray = {"Y1980 M1 W1: founded", ""};
        EXPECT_TRUE(studio.saves->SaveBuffer(3));
        EXPECT_GT(company.showSpielGespeichert, 0);
    }
    Studio studio;
    ASSERT_TRUE(studio.saves->CheckSlot(3));
    studio.company->fanEntwicklung = {1, 2, 3};
    studio.load(3);
    const mainScript& company = *studio.company;
    EXPECT_EQ(company.companyName, "Moonbase \"M\" \xE6\xBC\xA2");
    EXPECT_EQ(company.money, 5'000'000'000);
    EXPECT_FALSE(company.newGame);
    EXPECT_EQ(company.jb[UmsatzKonsolen], 7);
    EXPECT_EQ(company.mb[AusgabenServer], -8);
    EXPECT_TRUE(company.freischaltungRoomConsole);
    EXPECT_EQ(company.lizenz[999], 3);
    EXPECT_EQ(company.forschung_Features, std::vector<int>(53, 1));
    // Saved with one entry more than there are genres, the table comes back with Genre::count
    // entries: the extra one is dropped and the file still loads.
    EXPECT_EQ(company.forschung_GenreExist, std::vector<bool>(Genre::count, true));
    EXPECT_EQ(company.randomGenreKombiList, (std::vector<glm::ivec3>{{1, 2, -1}}));
    EXPECT_EQ(company.historyArray.size(), 2u);
    EXPECT_TRUE(company.fanEntwicklung.empty()) << "lists that grow are replaced";
    EXPECT_TRUE(problems.empty());
}

TEST_F(SaveTest, AFullDiskKeepsTheOldCompanyAndTellsThePlayer) {
    Studio studio;
    studio.company->companyName = "Old";
    ASSERT_TRUE(studio.saves->SaveBuffer(0));
    // Taken while the company is called Old. The same caption after the failed saves shows that
    // the file in slot 0 was kept.
    std::string caption = studio.saves->LoadSlot(0);
    studio.company->companyName = "New";
    studio.company->showSpielGespeichert = 0;
    // A failed save to slot 0 opens the notSaved menu, while one to handOver leaves the menu
    // alone. Both are reported, which makes the two problems counted at the end. The menu is reset
    // in each round, or the second would still find it open from the first.
    for (int slot : {0, saveScript::handOver}) {
        studio.company->menuState = MenuState::none;
        FillDisk(slot);
        EXPECT_FALSE(studio.saves->SaveBuffer(slot));
        EXPECT_EQ(studio.company->menuState, slot == 0 ? MenuState::notSaved : MenuState::none);
    }
    EXPECT_EQ(studio.company->showSpielGespeichert, 0);
    EXPECT_EQ(studio.saves->LoadSlot(0), caption);
    EXPECT_EQ(problems.size(), 2u);
}

// What the lists say of the files that may lie there.
TEST_F(SaveTest, CaptionsOfSlots) {
    struct Case {
        // The tag named in without is not written, and cut is the share of the file's bytes that
        // is kept. A row that stops early takes version 8, difficulty 1 and the whole file.
        const char *why, *without, *caption, *date;
        int version = 8, difficulty = 1;
        double cut = 1;
    };
    const Case cases[] = {
        {"sound", "", "Ann / Moon [Y1982 M4 W2 | Normal]", "today"},
        {"unknown difficulty", "", "Ann / Moon [Y1982 M4 W2 | ]", "today", 8, 5},
        {"older version", "", "Savegame outdated", "today", 7},
        {"no version", "saveGameVersion", "Savegame outdated", "today"},
        {"no week", "woche", "Corrupted", "today"},
        {"no date", "saveDate", "Ann / Moon [Y1982 M4 W2 | Normal]", "---"},
        {"cut off at the end", "", "Corrupted", "today", 8, 1, 0.9},
        {"empty", "", "Savegame outdated", "---", 8, 1, 0},
    };
    Studio studio;
    studio.texts->LoadText(0);
    EXPECT_EQ(studio.saves->LoadSlot(1), "---");
    EXPECT_EQ(studio.saves->LoadSavedate(1), "---");
    for (const Case& c : cases) {
        SCOPED_TRACE(c.why);
        SaveWriter writer;
        auto put = [&](const std::string& tag, const auto& value) {
            if (tag != c.without) writer.put(tag, value);
        };
        put("saveGameVersion", c.version);
        put("saveDate", std::string("today"));
        put("playerName", std::string("Ann"));
        put("companyName", std::string("Moon"));
        put("jahr", 3);
        put("monat", 4);
        put("woche", 2);
        put("schwierigkeit", c.difficulty);
        // Bulk behind the other values: with the last tenth of the file cut off, the tags before
        // it are still whole, so the date is found although the caption says Corrupted.
        put("more", std::vector<int>(100));
        std::string content = writer.finish();
        ASSERT_TRUE(
            replaceFile(SaveSlot::File(1), content.substr(0, size_t(double(content.size()) * c.cut))));
        EXPECT_EQ(studio.saves->LoadSlot(1), c.caption);
        EXPECT_EQ(studio.saves->LoadSavedate(1), c.date);
        EXPECT_FALSE(studio.saves->CheckSlot(1)) << "there is no company in it";
    }
    studio.saves->DeleteSave(1);
    EXPECT_EQ(studio.saves->LoadSlot(1), "---");
}

TEST_F(SaveTest, ADamagedCompanyChangesNothing) {
    Studio studio;
    ASSERT_TRUE(studio.saves->SaveBuffer(2));
    const std::string sound = readFile(SaveSlot::File(2)).value();
    studio.company->money = 77;
    for (int tenth = 0; tenth < 10; ++tenth) {
        // Goes from an empty file up to nine tenths of the sound one. That last piece stays in the
        // slot and is what the load below gets.
        ASSERT_TRUE(replaceFile(SaveSlot::File(2), sound.substr(0, sound.size() * size_t(tenth) / 10)));
        EXPECT_FALSE(studio.saves->CheckSlot(2)) << tenth;
    }
    studio.load(2);
    EXPECT_EQ(studio.company->money, 77);
    EXPECT_TRUE(studio.world.loading()) << "the title, since this building has no company";
    // CheckSlot turned down ten files without reporting a problem, so the one counted here comes
    // from the load.
    EXPECT_EQ(problems.size(), 1u);
}

} // namespace
