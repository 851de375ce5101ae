/*
 * Moves the company from one property to another and checks what goes along, what stays behind and
 * what the move costs. A move saves the company to a hand-over slot and loads it in the scene of
 * the new property, so objects are made anew: whoever looks for one afterwards does so by ID or
 * name. Further tests make that slot or the company unusable, watch the player's own saves during
 * a move, and visit properties for their size, walkways and comfort.
 */
#include "building/walkwaysScript.hpp"
#include "business/immobilienScript.hpp"
#include "company/fromPrefab.hpp"
#include "company/logicScript.hpp"
#include "company/states/office.hpp"
#include "company/states/refusals.hpp"
#include "contracts/auftragScript.hpp"
#include "cornerShop.hpp"
#include "engine/store/preferences.hpp"
#include "interface/overWorld.hpp"

namespace {

using namespace RoomType;
namespace M = MenuState;

namespace fs = std::filesystem;

// Outlives the world of each test and is made before the first, so it can only look up its object
// when it is used.
const Main<immobilienScript> imS_;

TEST(Move, TakesPeopleAndProjectsAndLeavesRoomsTasksAndContracts) {
    Player player;
    Grow(player, Growth::staff);
    const gameScript& game = StartGame(player, RoomOf(development), {.name = "On the Move"});
    // A progress above zero is needed, or a game that started over would pass as one that was
    // kept.
    player.playUntil([&] { return game.GetFortschritt() > 10; });
    SitThrough(player);
    player.mS->gameSpeedOrg = 0;
    // Starts a training, so that there is a task to be left behind.
    ChooseOption(player, RoomOf(training), "Training");
    player.pressRow(0);
    const auto offer = [&]() -> auftragScript& {
        auftragScript& made = FromPrefab<auftragScript>();
        player.frame();
        return made;
    };
    const int open = offer().ID;
    auftragScript& taken = offer();
    taken.Accept(RoomOf(development, 1).ID, false);

    const int progress = game.GetFortschritt(), takenID = taken.ID;
    const size_t people = world().all<characterScript>().size();
    // The new property is paid in full, the old one brings half its price, and so does each piece
    // of furniture.
    int64_t money =
        player.mS->money - imS_->GetImmobilienpreis(2) + imS_->GetImmobilienpreis(imS_->GetImmoNum()) / 2;
    // Halved piece by piece, as whole dollars: two pieces at 25 give 12 and 12, not 25. The sum
    // must be taken now, as the furniture is gone after the move.
    for (const objectScript& piece : world().all<objectScript>())
        money += piece.price / 2;
    player.pressAll({"IMMOBILIE", "#2"});
    EXPECT_TRUE(player.widget("Paused").shown());
    player.press("JA");
    player.untilLoaded();
    // Reads the speed and stops the clock in one step, before time can change the money that is
    // compared next.
    EXPECT_EQ(std::exchange(player.mS->gameSpeedOrg, 0), 1) << "as it was told";

    EXPECT_EQ(world().scene(), "scene003");
    EXPECT_EQ(player.mS->money, money);
    EXPECT_EQ(world().all<characterScript>().size(), people);
    EXPECT_EQ(world().all<roomScript>().size(), 1u) << "the boss's office";
    EXPECT_EQ(world().all<objectScript>().size() + world().tagged("Training").size(), 0u);
    EXPECT_TRUE(world().find<auftragScript>(open));
    EXPECT_FALSE(world().find<auftragScript>(takenID));
    EXPECT_EQ(GameNamed("On the Move").GetFortschritt(), progress);
    // Nobody assigns the game to this room; the project without a room has to find it by itself
    // once the clock runs.
    const roomScript& room = BuildRoom(player, development, {{5, 6}, {9, 10}});
    EXPECT_TRUE(player.playUntil([&] { return room.workID == GameNamed("On the Move").ID; }));
}

TEST_F(Building, AMoveThatFailsLeavesTheCompanyWhereItIs) {
    const roomScript& room = BuildRoom(*this, development, {{9, 7}, {15, 12}});
    Hire(*this, room);
    StartGame(*this, room, {.name = "Stay at Home"});
    const fs::path file = SaveSlot::File(saveScript::handOver);
    // The cases build on each other. The third leaves the money 10 short of the price, although
    // selling the old property would cover it, and the fourth adds those 10 so that the purchase
    // gets as far as the file, which a room at 500 makes unloadable.
    const struct {
        const char* what;
        std::function<void()> arrange;
        int state;
    } cases[] = {
        {"a full disk", [] { FillDisk(saveScript::handOver); }, M::notMoved},
        {"a file that can't be replaced", [&] { fs::create_directories(file / "in the way"); }, M::notMoved},
        {"the refund doesn't count", [&] { mS->money = imS_->GetImmobilienpreis(2) - 10; }, M::buyProperty},
        {"a file that wouldn't load",
         [&] { mS->money += 10, world.find<roomScript>(roomScript::bossOffice)->posX = 500; }, M::notMoved},
    };
    for (const auto& one : cases) {
        fs::remove_all(file);
        one.arrange();
        // Taken after the case is arranged, so that only what the move itself did can make a
        // difference.
        const SavedCompany company = Saved(1);
        MoveTo(*this, 2);
        EXPECT_EQ(mS->menuState, one.state) << one.what;
        EXPECT_SAME(Saved(1), company) << one.what;
        SitThrough(*this);
    }
    // The failures were wanted here, so what they left in `problems` is dropped.
    problems.clear();
}

// Whatever is on the disk in any frame is what a player finds after the game was killed in it.
TEST_F(Building, AMoveNeverTouchesThePlayersOwnSaves) {
    BuildRoom(*this, development, {{9, 7}, {15, 12}});
    Main<saveScript>()->SaveBuffer(0);
    Main<saveScript>()->SaveBuffer(saveScript::autosave);
    const auto files = [] {
        return std::pair(readFile(SaveSlot::File(0)), readFile(SaveSlot::File(saveScript::autosave)));
    };
    const auto before = files();
    mS->gameSpeedOrg = 4;
    pressAll({"IMMOBILIE", "#2"});
    ASSERT_TRUE(widget("JA").press());
    // Looks at the files before the first frame and after each of the next nine, by which time the
    // new scene must be open.
    for (int i = 0; i < 10; ++i, frame())
        EXPECT_TRUE(files() == before) << i;
    EXPECT_EQ(world.scene(), "scene003");
    restore(0);
    EXPECT_EQ(world.scene(), "scene001");
    EXPECT_GT(RoomOf(development).CountDesks(), 0);
}

TEST_F(Building, ALoadedCompanyIsInViewAlsoFarFromTheEntrance) {
    mS->money = 1'000'000'000;
    MoveTo(*this, immobilienScript::count - 1);
    // Three rooms, each six cells wide, with two cells between them. The one looked for at the end
    // is the second, from 78 to 83.
    for (int x : {70, 78, 86})
        BuildRoom(*this, development, {{x, 60}, {x + 5, 65}}, -1);
    Main<saveScript>()->SaveBuffer(0);
    restore(0);
    frame();
    EXPECT_TRUE(PixelOf(RoomOf(development, 1).Centre()));
}

TEST_F(Building, NobodyExpectsComfortInTheTwoSmallest) {
    constexpr int signalBox = 3, fans = 1;
    for (int property : {immobilienScript::garage, immobilienScript::shop, signalBox}) {
        mS->money = 1'000'000'000;
        if (imS_->GetImmoNum() != property) MoveTo(*this, property);
        ASSERT_EQ(imS_->GetImmoNum(), property);
        // Bare objects with the right tags stand in for two rooms and three employees, as
        // FurnitureBought shall find a company of some size.
        for (const char* tag : {"Room", "Room", "Character", "Character", "Character"})
            world.make(tag).retag(tag);
        mS->mitarbeiterBeschwerdeID = fans;
        mS->mitarbeiterBeschwerde = 30;
        Main<logicScript>()->FurnitureBought();
        EXPECT_EQ(mS->mitarbeiterBeschwerde > 0, property == signalBox) << property;
    }
}

TEST_F(Building, EachPropertyIsLargerThanTheLastAndAllOfItCanBeReached) {
    int smaller = 0;
    for (int property = 0; property < immobilienScript::count; ++property) {
        // Asked before each move, so the achievement may not come until the last property has been
        // reached.
        EXPECT_EQ(preferences().whole("ACH_OFFICE"), 0);
        mS->money = 1'000'000'000;
        SitThrough(*this);
        MoveTo(*this, property);
        ASSERT_EQ(imS_->GetImmoNum(), property);
        EXPECT_GT(mS->anzGrounds, smaller) << property;
        smaller = mS->anzGrounds;

        const glm::vec3 wayIn = world.find("SPAWNPOINT")->position();
        std::vector<glm::vec3> way;
        Main<floorPlan> plan;
        plan->bounds.each([&](glm::ivec2 cell) {
            // Tries about one floor cell in seven, spread over all rows, to keep the search short:
            // 3, 2 gives 7 and is tried, 4, 2 gives 8 and isn't.
            if (!plan->at(cell).floor || (cell.x + 2 * cell.y) % 7 != 0) return;
            EXPECT_TRUE(Main<walkwaysScript>()->Grid().find(wayIn, PlaceOf(cell), way)) << property;
        });
    }
    EXPECT_EQ(preferences().whole("ACH_OFFICE"), 1);
}

} // namespace
