/*
 * Checks the tools that dialogs are built with, using the dev-kit shop as a stage. A test fills
 * the shop's own list through Ranked, then reads the rows back from the screen or clicks them, so
 * sorting, scrolling and layout are judged by what a player would see. The last test makes
 * mistakes on purpose and looks for them in the player's log.
 */
#include "company/dialogTable.hpp"
#include "company/states/office.hpp"
#include "dialogs/ranked.hpp"
#include "engine/ui/scroll.hpp"
#include "player.hpp"
#include "robot/inspect.hpp"

namespace {

TEST(States, HaveANumberAndANameOfTheirOwn) {
    std::set<int> numbers;
    std::set<std::string_view> names;
    for (const auto [state, name] : MenuState::All())
        EXPECT_TRUE(numbers.insert(state).second && names.insert(name).second) << name << ", " << state;
}

// The list of the dev-kit shop, filled with whatever a test likes.
struct Kit : testing::Test {
    Kit() {
        player.found("Moonbase", "Easy", "2010");
        player.open(MenuState::devKits);
    }
    Widget& list() { return player.widget("List"); }
    Widget& rows() { return *list().object().get<listScript>()->rows; }
    // Goes through the screen: the names are ranked by themselves, shown, and read back from the
    // rows in their order.
    std::vector<std::string> Sorted(const std::vector<std::string>& names) {
        Ranked(list(), names)
            .by([](const std::string& name) { return name; })
            .show([](Row row, const std::string& name) { row["Name"].text(name); });
        return player.column("Name");
    }
    // Whether the last thing logged says this.
    bool Logged(std::string_view part) {
        // Takes the log away as it reads, so each call sees just what was logged since the last
        // one, and expected mistakes do not stay behind.
        const auto said = std::exchange(player.problems, {});
        return std::ranges::any_of(said,
                                   [&](const std::string& line) { return line.find(part) != line.npos; });
    }

    Player player;
};

TEST_F(Kit, RanksByTheWholeKeyAndKeepsTheOrderOfEqualOnes) {
    // The two largest keys differ by one, which a double could not tell apart. The largest comes
    // first, so entry 3 leads entry 1, and the equal fives stay in the order 2, 4.
    const int64_t keys[] = {-1, INT64_MAX - 1, 5, INT64_MAX, 5, -7};
    Ranked(list(), Numbers(6)).by([&](int at) { return keys[at]; }).show([](Row row, int at) {
        row["Name"].text(std::to_string(at));
    });
    EXPECT_EQ(player.column("Name"), (std::vector<std::string>{"3", "1", "2", "4", "0", "5"}));
    EXPECT_FALSE(player.sees("Nothing here yet"));
    Sorted({});
    EXPECT_TRUE(player.sees("Nothing here yet"));
}

TEST_F(Kit, SortsNamesAsTheLanguageDoes) {
    using Names = std::vector<std::string>;
    // Numbers go down but names go up: the umlaut counts as an A, case does not matter, and 2
    // comes before 10.
    EXPECT_EQ(Sorted({"Zoo", "Quest 10", "Ärger", "beta", "Quest 2"}),
              (Names{"Ärger", "beta", "Quest 2", "Quest 10", "Zoo"}));
    // In Czech "ch" is a letter of its own after h, which puts Chata behind Hrad.
    player.speak("CZ");
    EXPECT_EQ(Sorted({"Chata", "Hrad", "Cesta"}), (Names{"Cesta", "Hrad", "Chata"}));
}

TEST_F(Kit, ALongListMakesOnlyWhatIsInViewAndReachesItsEnd) {
    int clicked = -1;
    Ranked(list(), Numbers(9000)).click([&](int at) { clicked = at; }).show([](Row row, int at) {
        row["Name"].text("Entry " + std::to_string(at) + ".");
    });
    player.frame();
    EXPECT_LT(rows().object().children().size(), 30u);
    // Zero is the lower end of the list. The last row must then touch the bottom of the view and,
    // when clicked, report 8,999 and not its place among the few rows that exist.
    rows().value(0);
    player.wait(0.1f);
    Widget& last = *Widget::of(rows().object().children().back());
    EXPECT_NEAR(last.area().bottom(), rows().area().bottom(), 1);
    last.press();
    EXPECT_EQ(clicked, 8999);
    // A single row after the long list must start at the top, although the view was at the far
    // end.
    Sorted({"Alone"});
    player.frame();
    EXPECT_NEAR(Widget::of(rows().object().children()[0])->area().top(), rows().area().top(), 1);
}

TEST_F(Kit, AListStaysScrolledAfterAPurchaseButNotAfterLeaving) {
    // A purchase has to leave the offset at 60; closing the dialog and opening it again starts
    // from 0.
    player.open(MenuState::copyProtections);
    Scroll::of(rows())->to(60);
    player.pressRow(2);
    player.press("JA");
    EXPECT_EQ(Scroll::of(rows())->offset(), 60);
    player.escape();
    player.open(MenuState::copyProtections);
    EXPECT_EQ(Scroll::of(rows())->offset(), 0);
}

TEST_F(Kit, MistakesAreLoud) {
    CallDialog("CANCLE");
    // The log has to name the source file of the dialog that lacks the method, and for the missing
    // widget below the file that asked for it.
    EXPECT_TRUE(Logged("src/dialogs/business/devKits.cpp:"));
    EXPECT_THROW(Page()["Lsit"], Gone);
    EXPECT_TRUE(Logged("kit_test.cpp:"));

    // The row is spoiled in one way after another without repair. That does no harm, as Logged
    // looks for one matching line among however many there are.
    Row first(list().object().get<listScript>()->Reveal(0));
    first["Price"].text("$1,000,000,000,000,000,000");
    Inspect(player);
    EXPECT_TRUE(Logged("is cut off"));
    first["Picture"].picture(Picture("Platforms/none"));
    Inspect(player);
    EXPECT_TRUE(Logged("no picture"));
    first["Picture"].size({3000, 40});
    first["Picture"].minWidth = 3000;
    Widget::of(first["Picture"].object().parent())->size({3000, 0});
    Inspect(player);
    EXPECT_TRUE(Logged("leaves its panel"));
}

} // namespace
