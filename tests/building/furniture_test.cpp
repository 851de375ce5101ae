/*
 * Plays through furniture and production in the corner shop: each test sets up rooms and pieces,
 * acts through the helpers, clicks and keys a player would use, and compares what the company then
 * holds. The first tests settle where a piece fits and how one is bought, turned, carried and put
 * back; the next look at the drawn picture and the catalogue. The last ones run on Pressing, which
 * adds a press, a shelf and a game, and lets time pass in whole batches. Since the fixture's clock
 * stands still, a test that needs time has to start it itself.
 */
#include "company/fromPrefab.hpp"
#include "company/states/building.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "cornerShop.hpp"
#include "interface/listScript.hpp"
#include "offscreen.hpp"
#include "text/textScript.hpp"

namespace {

using namespace RoomType;
namespace M = MenuState;

TEST_F(Building, KnowsWhereFurnitureMayStand) {
    const roomScript& room = BuildRoom(*this, development, {{9, 7}, {15, 12}}, -1); // its door is at 10, 7
    enum { desk = 1, radiator = 3, plant = 5, rug = 7, poster = 46 };
    // Both pieces stand before the table is tried, and its results hang on them. A desk fits at
    // 15, 9 but not at 14, 9, so desks two cells apart don't touch. The poster takes wall and no
    // floor: a plant fits before it, while a radiator and a second poster, which need the same
    // wall, don't.
    PutFurniture(desk, {13, 9}, 0, room.ID);
    PutFurniture(poster, {12, 12}, 270, room.ID);
    const struct {
        const char* what;
        int kind;
        glm::ivec2 cell;
        bool fits;
    } cases[] = {
        {"beside the desk", desk, {15, 9}, true},
        {"into the desk", desk, {14, 9}, false},
        {"through the wall", desk, {9, 10}, false},
        {"in the doorway", plant, {10, 7}, false},
        {"under the desk", rug, {13, 9}, true},
        {"before the poster", plant, {12, 12}, true},
        {"over the poster", poster, {12, 12}, false},
        {"a radiator there", radiator, {12, 12}, false},
        {"a poster in mid-air", poster, {11, 10}, false},
        {"a poster on the low front", poster, {8, 3}, false},
        {"in the hall", desk, {6, 6}, true},
        {"out of doors", plant, {1, 1}, false},
    };
    for (const auto& one : cases) {
        objectScript& ghost = Main<buildObjectScript>()->Make(one.kind);
        ghost.object().place(PlaceOf(one.cell));
        EXPECT_EQ(Fits(ghost), one.fits) << one.what;
        // Each ghost has to go before the next case, or it would itself be a piece in the way.
        ghost.object().destroy();
    }
}

TEST_F(Building, AHighWallStandsForTheCellBeforeIt) {
    BuildRoom(*this, development, {{9, 7}, {15, 12}}, -1);
    const glm::ivec2 before(12, 12), behind(13, 13);
    // The point is 1.5 above the floor and just inside the edge of cell 12, 12. With invisWalls
    // set, the wall there catches the pointer and its cell is meant; without it, the same line of
    // sight runs on to the floor of 13, 13.
    point({12, 1.5f, 12.45f});
    EXPECT_EQ(PointedCell(), before);
    mS->invisWalls = false;
    EXPECT_EQ(PointedCell(), behind) << "nothing hides it";
    mS->invisWalls = true;
    point({12, 0, 8});
    EXPECT_EQ(PointedCell(), glm::ivec2(12, 8)) << "the walls in front are low";
}

TEST_F(Building, ADearerWorkplaceIsNeverSlower) {
    std::vector<std::pair<int, float>> workplaces; // the price, and how much it spares
    const Main<buildObjectScript> catalogue;
    for (const std::vector<int>& category : catalogue->categories)
        for (int entry : category)
            if (const objectScript& piece = catalogue->Sample(entry); piece.isDesk)
                workplaces.emplace_back(piece.price, piece.bonusSpeed);
    // Pairs sort by price and then by speed, so two workplaces of one price can't fail the check
    // below. Prices 500 and 800 with speeds 0.2 and 0.1 would.
    std::ranges::sort(workplaces);
    ASSERT_GT(workplaces.size(), 30u);
    EXPECT_TRUE(std::ranges::is_sorted(workplaces, {}, &std::pair<int, float>::second))
        << testing::PrintToString(workplaces);
}

TEST_F(Building, FurnitureIsPaidForOnlyWhenItStands) {
    // Enough for one desk at 500 and not for two: 700 leaves 200, and that sum must survive both
    // the blocked plant and the second desk.
    mS->money = 700;
    EXPECT_EQ(Buy(*this, 1, {6, 6})->roomID, 0);
    EXPECT_EQ(mS->money, 200);
    EXPECT_FALSE(Buy(*this, 5, {6, 6})) << "the desk is in the way";
    pressAll({"OBJEKTE", "#0", "#0"});
    EXPECT_EQ(mS->menuState, M::furnitureItems) << "a second desk is too dear";
    EXPECT_EQ(mS->money, 200);
}

TEST_F(Building, AGhostTurnsLandsAndIsFollowedByAnother) {
    pressAll({"OBJEKTE", "#1", "#0"});
    point({8, 0, 8});
    press("RIGHT");
    // Outside the building the ghost has no place to stand, so OK is locked; the turn made before
    // must outlast this.
    point({-5, 0, 8});
    EXPECT_FALSE(widget("OK").interactable()) << "it is out of sight";
    click({8, 0, 8});
    const Ref<objectScript> desk = Main<buildObjectScript>()->oS_;
    press("OK");
    ASSERT_TRUE(desk->placed);
    EXPECT_EQ(std::tuple(desk->posX, desk->posZ, desk->rot), std::tuple(8, 8, 90));

    ASSERT_EQ(mS->menuState, M::placingObject);
    // One dollar short, so the ghost that followed the first desk can't be paid for: neither the
    // money nor the number of pieces may change.
    mS->money = desk->price - 1;
    click({14, 0, 8});
    press("OK");
    EXPECT_EQ(mS->money, desk->price - 1);
    EXPECT_EQ(world.all<objectScript>().size(), 1u);
}

TEST_F(Building, WhatWasPickedUpByMistakeIsPutBackAsItStood) {
    const roomScript& room =
        BuildRoom(*this, development, {{9, 7}, {11, 9}}); // so small that its desk fills it
    const objectScript& desk = *room.objectScripts.front();
    const characterScript& designer = Hire(*this, room);
    ASSERT_EQ(desk.workerID, designer.ID);
    // Otherwise the click meant for the desk could pick up the employee.
    mS->grabEmployees = false; // she sits before it
    const SavedCompany company = Saved(1);
    // Clicks half a unit above the middle of the desk's blocks. OK must work at once, although the
    // desk is the only one that fits in its room: where it came from counts as free.
    const auto pickUp = [&] {
        click(desk.Blocks().center() + glm::vec3(0, 0.5f, 0));
        ASSERT_EQ(mS->menuState, M::movingObject);
        EXPECT_TRUE(widget("OK").interactable());
    };
    pickUp();
    press("OK");
    EXPECT_EQ(mS->menuState, M::none);
    EXPECT_SAME(Saved(1), company);

    pickUp();
    click({15, 0, 12});
    press("RIGHT");
    escape();
    EXPECT_EQ(mS->menuState, M::none);
    EXPECT_SAME(Saved(1), company) << "wherever it was carried";

    // This time the desk is set down at 15, 12, outside its room. The room loses its only desk,
    // but carrying costs nothing and neither adds nor removes a piece.
    const int64_t money = mS->money;
    const size_t pieces = world.all<objectScript>().size();
    pickUp();
    click({15, 0, 12});
    press("OK");
    EXPECT_EQ(room.CountDesks(), 0);
    EXPECT_EQ(world.all<objectScript>().size(), pieces);
    EXPECT_EQ(mS->money, money);
}

// Whatever moves is drawn anew, and a paused game shall leave the processor alone.
TEST_F(Building, EverythingStandsStillInAPausedStudio) {
    drawOffscreen();
    const roomScript& room = BuildRoom(*this, development, {{9, 7}, {15, 12}});
    Hire(*this, room);
    enum { fan = 27 };
    ASSERT_TRUE(Buy(*this, fan, {6, 6}));
    const auto picture = [this] {
        const std::filesystem::path file = userFolder() / "studio.png";
        // The class has to be named, since a plain `picture` in here would mean the lambda that is
        // being defined.
        RobotPlayer::picture(file);
        return readFile(file);
    };
    // Rain would make two pictures differ even with the studio paused.
    mS->disableRain = true;
    mS->gameSpeedOrg = 1;
    wait(3);                   // until the employee is at work
    SetAnimationsForObjects(); // the fan surely turns
    const auto running = picture();
    mS->gameSpeedOrg = 0;
    wait(3);
    const auto paused = picture();
    wait(0.65f); // no full turn of the fan
    // Proves that a picture shows movement at all; without it, two equal pictures of the paused
    // studio would say little.
    EXPECT_NE(running, paused);
    EXPECT_EQ(picture(), paused);
}

TEST_F(Building, TheListOfAllFurnitureBeginsEachCategoryOnANewRow) {
    pressAll({"OBJEKTE", "#0"});
    const std::vector<std::string> names = column("Name");
    // The one name beyond the number of kinds is the empty one, shared by the blanks that fill up
    // rows. The first category has nine pieces, so 9 to 11 are blank and the next begins at 12.
    EXPECT_EQ(std::set(names.begin(), names.end()).size(), size_t(objectScript::Kinds()) + 1);
    EXPECT_EQ(names[9] + names[10] + names[11], "");
    EXPECT_EQ(names[12], Main<textScript>()->objects[58]) << "the first of the boss's desks";
}

TEST_F(Building, TheCatalogueSaysWhatAMachineMakesAndCosts) {
    pressAll({"OBJEKTE", "Production"});
    const std::string hint = widget("List").object().get<listScript>()->Reveal(0).tooltip();
    EXPECT_TRUE(hint.starts_with("Makes 1,000 copies per run")) << hint;
    EXPECT_NE(hint.find("$300 a month"), hint.npos) << hint;
}

TEST_F(Building, ThereIsOneDeskForTheBossAndTheBestTakeUnlocks) {
    // Counts the locks that are hidden on entries that are shown, which are the pieces that can be
    // bought, and then closes the menu so that it can be called again.
    const auto onOffer = [&] {
        pressAll({"OBJEKTE", "#2"});
        int count = 0;
        widget("List").object().each<Widget>([&](Widget& part) {
            count += part.object().name() == "Lock" && part.object().parent()->active() && !part.shown();
        });
        SitThrough(*this);
        return count;
    };
    EXPECT_EQ(onOffer(), 8);
    mS->allesFreischalten = false;
    mS->money = 10'000;
    mS->freischaltungRoomConsole = mS->freischaltungRoomServerRaum = mS->freischaltungRoomMotionCapturing =
        false;
    EXPECT_EQ(onOffer(), 6) << "with 18 unlocks";
    // Once this desk stands, the whole category is closed, whatever has been unlocked.
    ASSERT_TRUE(Buy(*this, 59, {8, 8}));
    EXPECT_EQ(onOffer(), 0);
}

// A press that makes 3,000 copies at a time, and a shelf for 20,000.
struct Pressing : Building {
    // One batch takes a little less than three seconds.
    void Batches(int count) {
        mS->spielgeschwindigkeit = 0; // nothing is sold meanwhile
        mS->gameSpeedOrg = 1;
        // 58 frames of 0.05 make 2.9 seconds for each batch. Longer or shorter frames in sum would
        // let a count of batches drift from what the tests expect.
        for (int i = 0; i < count * 58; ++i)
            frame(0.05f);
    }
    // These members are made in the order they stand in: the press needs the ID of its room, and
    // the floor plans mustn't overlap.
    roomScript& plant = BuildRoom(*this, production, {{4, 5}, {9, 9}}, -1);
    // Hides the player's press(), so a test on this fixture can't press a button by that name
    // without naming the class.
    objectScript& press = PutFurniture(68, {7, 7}, 0, plant.ID);
    objectScript& shelf =
        PutFurniture(67, {14, 8}, 0, BuildRoom(*this, warehouse, {{12, 7}, {15, 10}}, -1).ID);
    gameScript& game =
        StartGame(*this, BuildRoom(*this, development, {{10, 12}, {14, 15}}, -1), {.name = "Boxed"});
};

TEST_F(Pressing, ARunEndsWithWhatIsLeftOfIt) {
    game.produktionskosten = 2;
    const int64_t money = mS->money;
    // 4,500 copies are one batch of 3,000 and a rest of 1,500, and at 2 apiece they cost 9,000.
    // The pause holds the rest back, and the spare batch of time at the end shows that no more
    // follows.
    plant.SetProduktion(game, 4500, false);
    Batches(1);
    EXPECT_EQ(game.lagerbestand, 3000);
    plant.pause = true;
    Batches(1);
    EXPECT_EQ(game.lagerbestand, 3000);
    plant.pause = false;
    Batches(2);
    EXPECT_EQ(game.lagerbestand, 4500);
    EXPECT_EQ(mS->money, money - 9000);
    EXPECT_FALSE(plant.IsOnWork());
}

TEST_F(Pressing, ARepeatedRunWaitsUntilItsCopiesAreSold) {
    plant.SetProduktion(game, 3000, true);
    // Time for three batches, but only one is made while its copies lie in stock. Emptying the
    // stock sets off just one more, and the end of sales ends the run within a frame.
    Batches(3);
    EXPECT_EQ(game.lagerbestand, 3000);
    game.lagerbestand = 0;
    Batches(2);
    EXPECT_EQ(game.lagerbestand, 3000);
    game.verkaufEnde = true;
    frame();
    EXPECT_FALSE(plant.IsOnWork());
}

TEST_F(Pressing, NeedsAProductionRoom) {
    // The press in `plant` has been given no run, so a copy could only come from this one in the
    // development room.
    PutFurniture(68, {12, 14}, 0, game.roomID);
    Batches(2);
    EXPECT_EQ(game.lagerbestand, 0);
}

TEST_F(Pressing, StopsWhenAWholeBatchNoLongerFitsOnTheShelves) {
    game.lagerbestand = 15'000;
    // 15,000 and one batch make 18,000. The last 1,000 would still fit under 20,000, but the press
    // asks for room for a full 3,000, so it halts and the run stays open.
    plant.SetProduktion(game, 4000, false);
    Batches(3);
    EXPECT_EQ(game.lagerbestand, 18'000);
    EXPECT_FALSE(press.playAnim);
    EXPECT_TRUE(plant.IsOnWork());
}

TEST_F(Pressing, AnOrderOfAPublisherNeedsNeitherMoneyNorShelves) {
    shelf.object().destroy();
    // Held by a Ref and not by a reference, since the order destroys itself when it is done and
    // the test asks for that.
    const Ref<produktionsAuftragScript> order = FromPrefab<produktionsAuftragScript>();
    frame();
    // The first batch brings 3,000 and the second the remaining 2,000. The fee is the only change
    // to the money, so the copies are made at no cost.
    order->auftragspunkteMax = 5000;
    const int64_t paid = mS->money + order->gehalt;
    order->Accept(plant.ID, false);
    Batches(1);
    EXPECT_EQ(order->auftragspunkte, 3000);
    Batches(1);
    SitThrough(*this);
    EXPECT_FALSE(order);
    EXPECT_EQ(mS->money, paid);
}

} // namespace
