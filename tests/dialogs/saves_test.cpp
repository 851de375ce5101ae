/*
 * Saves, loads and deletes companies through the save pages and checks both the dialog that
 * follows and the files on disk. The first group starts from four prepared slots and walks through
 * the clicks, keys and questions of the two lists. The second writes companies with impossible
 * numbers into a slot and expects them to be refused or, for money, brought back to a size that
 * can still be added to.
 */
#include "company/states/options.hpp"
#include "company/states/refusals.hpp"
#include "company/states/title.hpp"
#include "interface/listScript.hpp"
#include "market/consoleDesign.hpp"
#include "player.hpp"
#include "savegame/saveScript.hpp"
#include "savegame/saveSlot.hpp"

namespace {

using namespace MenuState;

// Slot 0 holds a company, 1 nothing, 2 an old one, 3 a damaged one.
struct SavePages : testing::Test {
    SavePages() {
        player.found("Moonbase");
        Main<saveScript> saves;
        for (int slot : {0, 3})
            saves->SaveBuffer(slot);
        // Slot 2 is written under version 7 and so counts as old. The 8 is put back at once, or
        // later saves would be outdated too.
        saves->saveGameVersion = 7;
        saves->SaveBuffer(2);
        saves->saveGameVersion = 8;
        // Cutting the file to 500 bytes damages slot 3.
        std::filesystem::resize_file(SaveSlot::File(3), 500);
    }
    // What state a click on a row leads to, or on a button in it.
    int click(int list, size_t slot, const char* part = nullptr) {
        player.open(list);
        // Brings the row into being first, as the list need not hold rows that are out of view.
        Widget& row = player.widget("List").object().get<listScript>()->Reveal(slot);
        (part ? row.part(part) : row).press();
        player.wait(0.1f);
        return player.mS->menuState;
    }
    int press(const char* word) {
        player.press(word);
        return player.mS->menuState;
    }
    bool taken(int slot) { return std::filesystem::exists(SaveSlot::File(slot)); }

    Player player;
};

TEST_F(SavePages, RowsOfTheLists) {
    EXPECT_EQ(click(saveList, 1), none) << "an empty slot is taken at once";
    EXPECT_TRUE(taken(1));
    // Old and damaged saves are asked about as well, not just the good one.
    for (size_t slot : {0, 2, 3})
        EXPECT_EQ(click(saveList, slot), overwriteSave);

    EXPECT_EQ(click(loadList, 5), loadList) << "nothing to load";
    EXPECT_EQ(click(loadList, 2), saveOutdated);
    EXPECT_EQ(press("OK"), loadList);
    EXPECT_EQ(click(loadList, 3), saveCorrupted);
    EXPECT_EQ(click(loadList, 5, "Delete"), loadList) << "nothing to delete";
    player.problems.clear(); // the damaged file was named in the log

    EXPECT_EQ(click(loadList, 0), leaveForSave) << "the running company would be lost";
    EXPECT_EQ(press("NEIN"), loadList);
    // Once the running company has been left, the same click loads without a question.
    player.pressAll({"EXIT", "LEAVEGAME", "JA"});
    click(loadList, 0);
    player.untilLoaded();
    EXPECT_EQ(player.mS->companyName, "Moonbase");
}

TEST_F(SavePages, ArrowsChooseTheSlot) {
    player.open(saveList);
    // Ten presses reach slot 9: the first shows the focus on slot 0 and the other nine each go one
    // further.
    for (int down = 0; down < 10; ++down) // the first shows where the focus is
        player.key(SDLK_DOWN);
    EXPECT_TRUE(player.widget("List").area().contains(player.ui.selected()->area().middle()));
    player.key(SDLK_RETURN);
    EXPECT_EQ(player.mS->menuState, none);
    EXPECT_TRUE(taken(9));
}

TEST_F(SavePages, QuestionsAndTheirAnswers) {
    // Deleting has a state of its own for each list, so that either answer leads back to the list
    // it came from.
    EXPECT_EQ(click(saveList, 0, "Delete"), deleteFromSaveList);
    EXPECT_EQ(press("NEIN"), saveList);
    EXPECT_TRUE(taken(0));
    EXPECT_EQ(click(loadList, 0, "Delete"), deleteFromLoadList);
    EXPECT_EQ(press("JA"), loadList);
    EXPECT_FALSE(taken(0));
    EXPECT_EQ(player.column("Company")[0], saveScript::empty);

    player.open(saveList);
    player.pressAll({"ALLE", "NEIN"});
    EXPECT_TRUE(taken(3));
    player.pressAll({"ALLE", "JA"});
    // Deleting everything includes the slot for handing over.
    for (int slot : {2, 3, saveScript::handOver})
        EXPECT_FALSE(taken(slot)) << slot;
    EXPECT_FALSE(player.widget("ALLE").interactable()) << "nothing is left to delete";

    player.pressAll({"EXIT", "LEAVEGAME"});
    EXPECT_EQ(press("NEIN"), options);
    player.pressAll({"LEAVEGAME", "JA"});
    EXPECT_EQ(player.world.scene(), "sceneMain");
}

TEST_F(SavePages, TheAutosaveOfAnotherCompanyMovesIntoAFreeSlot) {
    // Autosaves as the company with this number; firstFate tells companies apart, the name does
    // not.
    const auto newYear = [this](int64_t company, const char* name) {
        Main<saveScript>()->firstFate = company;
        player.mS->companyName = name;
        Main<saveScript>()->Autosave();
    };
    newYear(1, "My Studio");
    // Same name, other number: the first company's autosave has to move to slot 1, the first free
    // one, as 0, 2 and 3 are taken.
    newYear(2, "My Studio");
    EXPECT_EQ(SaveSlot::Look(1).firstFate, 1) << "namesakes are two companies";
    // Same number, new name: the autosave is simply replaced, and slot 4, the next free one, stays
    // empty.
    newYear(2, "Sunrise");
    EXPECT_EQ(SaveSlot::Look(saveScript::autosave).companyName, "Sunrise");
    EXPECT_FALSE(taken(4)) << "its own it replaces, whatever it was called";
}

TEST_F(SavePages, ASlotThatWasTakenMeanwhileAsksAfterAll) {
    player.open(saveList);
    // The list was opened while slot 1 was empty. The click therefore has to look at the file
    // again instead of relying on what the row shows.
    Main<saveScript>()->SaveBuffer(1); // as another running game does
    player.widget("List").object().get<listScript>()->Reveal(1).press();
    player.wait(0.1f);
    EXPECT_EQ(player.mS->menuState, overwriteSave);
}

} // namespace

TEST(DamagedCompany, IsRefusedWhateverNumberIsOutOfItsRange) {
    Player player;
    player.found("Moonbase");
    mainScript& company = *player.mS;
    platformScript& console = CreateNewKonsole(false);
    // Each entry is a field and a value outside its range. They are tried one at a time, so a
    // refusal can be put down to a single field.
    const std::pair<int*, int> damages[] = {{&console.design, 30},           {&console.chip, 1000},
                                            {&company.schwierigkeit, 9999},  {&company.jahr, 1 << 24},
                                            {&company.playerCharacter, 500}, {&company.lastGenres[0], 16},
                                            {&company.firmenStandort, 14},   {&company.trendGenre, -2}};
    Main<saveScript>()->SaveBuffer(1);
    // The company has to pass unharmed first, or the refusals below would say nothing about the
    // damage.
    ASSERT_TRUE(Main<saveScript>()->CheckSlot(1));
    for (const auto& [field, wrong] : damages) {
        // The right value returns to memory after the check, but not to the file: slot 1 still
        // holds the last damage, trendGenre at -2, when it is restored below.
        const int right = std::exchange(*field, wrong);
        Main<saveScript>()->SaveBuffer(1);
        EXPECT_FALSE(Main<saveScript>()->CheckSlot(1)) << wrong;
        *field = right;
    }

    player.restore(1); // as if it had been damaged after the list had checked it
    player.untilLoaded();
    // One refusal has to leave exactly one line in the log.
    EXPECT_EQ(std::exchange(player.problems, {}).size(), 1u);
    EXPECT_EQ(player.mS->menuState, MenuState::saveCorrupted);
    player.press("OK");
    EXPECT_EQ(player.mS->menuState, MenuState::title);
}

TEST(DamagedCompany, HasNoMoneyBeyondCounting) {
    Player player;
    player.found("Moonbase");
    // Saves both ends of the range and restores them. Loading has to pull the sums in far enough
    // that the bookings of 1,000 and 2,000 cannot overflow.
    for (const int64_t wrong : {INT64_MAX, INT64_MIN}) {
        player.mS->money = player.mS->jb[UmsatzKonsolen] = wrong;
        Main<saveScript>()->SaveBuffer(1);
        player.restore(1);
        player.mS->AddMoney(UmsatzKonsolen, 1000);
        player.mS->AddMoney(AusgabenKonsolen, 2000);
        for (const int64_t sum : {player.mS->money, player.mS->jb[UmsatzKonsolen]}) {
            // However much is cut, debts must stay debts and riches stay riches.
            EXPECT_EQ(sum < 0, wrong < 0);
            // Halved before abs, because INT64_MIN has no positive counterpart. The sum has to lie
            // within about half of what the type can hold.
            EXPECT_LT(std::abs(sum / 2), INT64_MAX / 4);
        }
    }
}
