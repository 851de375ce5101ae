/*
 * Builds small studios by hand and checks the numbers that the simulation's upkeep calls leave
 * behind: storage, server load, staff complaints, running costs, sickness, fans and random game
 * events. Each test puts objects with known values into a fresh stage, calls one update directly
 * and compares the fields it wrote. Nothing advances by itself, so a test has to repeat a call for
 * each week or step it wants to see.
 */
#include "building/objectScript.hpp"
#include "business/servers.hpp"
#include "business/warehouse.hpp"
#include "company/fromPrefab.hpp"
#include "company/states/rivals.hpp"
#include "games/gameStage.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/newsScript.hpp"
#include "market/marketStage.hpp"
#include "staff/characterScript.hpp"

namespace {

// A studio with rooms, people and furniture, by number.
struct StudioCare : GameStage {
    StudioCare() {
        main.add<interfaceScript>();
        main.add<newsScript>();
        company.beraterHinweise = true; // nobody reads the advice here
    }
    // The caller gets the room itself, so capacity or the offline flag can still be set before the
    // update that reads it runs.
    roomScript& room(int id, int typ) {
        roomScript& made = add<roomScript>(id);
        made.typ = typ;
        return made;
    }
};

TEST_F(StudioCare, CopiesFillOneWarehouseAfterTheOther) {
    roomScript &first = room(10, RoomType::warehouse), &second = room(11, RoomType::warehouse);
    first.lagerplatz = second.lagerplatz = 1000;
    game().lagerbestand = 1500;
    // The rival's 400 must not count: 1,500 copies fill the first room with 1,000 and the second
    // with 500, which leaves 500 of 2,000 places.
    gameScript& rival = game(2);
    rival.playerGame = false;
    rival.lagerbestand = 400;
    SetGamesToLager();
    EXPECT_EQ(first.lagerplatzVerbraucht, 1000);
    EXPECT_EQ(second.lagerplatzVerbraucht, 500);
    EXPECT_EQ(GetRestlicherLagerplatz(), 500);
}

TEST_F(StudioCare, PlayersWithoutAServerAreLost) {
    // With no server room at all the answer is 99, while two rooms that are switched off give back
    // the full 300 below.
    EXPECT_FLOAT_EQ(logic.VerteileAbos(300), 99);
    roomScript &first = room(10, RoomType::server), &second = room(11, RoomType::server);
    first.serverkapazitaet = 200;
    second.serverkapazitaet = 300;
    EXPECT_EQ(logic.VerteileAbos(400), 0);
    EXPECT_EQ(second.serverVerbraucht, 200);
    EXPECT_TRUE(HasFreeServers());
    // Calls add up until the players are removed: 400 of 500 places are taken, so 150 more find
    // 100 places and 50 are left over.
    EXPECT_EQ(logic.VerteileAbos(150), 50);
    EXPECT_FALSE(HasFreeServers());
    // Empties both rooms first, so that the 300 refused next are down to the switch and not to
    // full servers.
    logic.RemoveAllAbos();
    first.serverOffline = second.serverOffline = true;
    EXPECT_EQ(logic.VerteileAbos(300), 300);
    EXPECT_FALSE(HasFreeServers()) << "they are off";
}

TEST_F(StudioCare, StaffComplainAboutWhatIsMissingUntilItIsThere) {
    for (int id = 10; id < 20; ++id)
        room(id, RoomType::development);
    for (int id = 2; id < 6; ++id)
        add<characterScript>(id);
    constexpr int plants = 3; // five for ten rooms
    // Which complaint comes up differs from pass to pass, so the loop goes on until it is the
    // plants; the bound keeps it from running forever.
    for (int passes = 0; passes < 1000 && company.mitarbeiterBeschwerdeID != plants; ++passes)
        logic.MitarbeiterBeschwerde();
    ASSERT_EQ(company.mitarbeiterBeschwerdeID, plants);
    // Checks before it adds, so the complaint must stand at 30 with none to four plants and may
    // drop to 0 only after the fifth.
    for (int there = 0; there < 5; ++there) {
        logic.FurnitureBought();
        EXPECT_EQ(company.mitarbeiterBeschwerde, 30) << there;
        add<objectScript>(there + 1).isPflanze = true;
    }
    logic.FurnitureBought();
    EXPECT_EQ(company.mitarbeiterBeschwerde, 0);
}

TEST_F(StudioCare, MachinesAndServersCostMoney) {
    auto& server = add<objectScript>(1);
    server.isServer = true;
    server.upkeep = 10000;
    server.Monatskosten_Objekte();
    EXPECT_EQ(company.mb[AusgabenServer], 0) << "it stands in no room";
    roomScript& servers = room(10, RoomType::server);
    server.rS_ = servers;
    // First month in a room: 10,000. The next, with strom at 3, costs 20,000, and the month
    // offline adds nothing to the 30,000.
    server.Monatskosten_Objekte();
    company.strom = 3;
    server.Monatskosten_Objekte();
    EXPECT_EQ(company.mb[AusgabenServer], 10000 + 20000);
    servers.serverOffline = true;
    server.Monatskosten_Objekte();
    EXPECT_EQ(company.mb[AusgabenServer], 30000);
}

TEST_F(StudioCare, SicknessLastsItsWeeks) {
    auto& employee = add<characterScript>(2);
    employee.krank = 3;
    for (int left : {2, 1, 0}) {
        employee.UpdateKrank();
        EXPECT_EQ(employee.krank, left);
    }
}

TEST_F(MarketStage, FansLeaveInTiersWithoutSupport) {
    mS->fans = 24999;
    lS->WochenUpdate(true);
    EXPECT_EQ(mS->fans, 24999);
    EXPECT_TRUE(mS->fansHappy);
    mS->fans = 60000; // two tiers: at most 19 and 39 leave
    lS->WochenUpdate(true);
    // The loss is checked as a range: at least one fan per tier goes and at most 58, so between
    // 59,942 and 59,998 remain.
    EXPECT_GE(mS->fans, 60000 - 19 - 39);
    EXPECT_LE(mS->fans, 60000 - 2);
    EXPECT_FALSE(mS->fansHappy);
}

TEST_F(MarketStage, NothingHappensToGamesWhileTheTradeMeets) {
    // A thousand games make it next to certain that an ordinary week strikes at least one of them.
    for (int i = 0; i < 1000; ++i) {
        gameScript& game = FromPrefab<gameScript>();
        game.playerGame = true;
        game.pointsGameplay = game.pointsGrafik = game.pointsSound = game.pointsTechnik = 100;
    }
    const auto happened = [games = world().all<gameScript>()] {
        return std::any_of(games.begin(), games.end(), [](auto& game) { return game.randomAmount > 0; });
    };
    for (auto [month, week, dialog] : {std::tuple(6, 3, MenuState::fair), {12, 2, MenuState::awards}}) {
        studio->SetDate(1989, month, week);
        // Cleared before each update, so that the dialog found afterwards was opened by this very
        // week.
        mS->menuState = MenuState::none;
        lS->WochenUpdate(false);
        EXPECT_EQ(mS->menuState, dialog);
        EXPECT_FALSE(happened()) << "and nobody was told";
    }
    // The counterpart: the same games in an ordinary week must be struck, or the silence before
    // would prove nothing.
    studio->SetDate(1989, 6, 4);
    mS->menuState = MenuState::none;
    lS->WochenUpdate(false);
    EXPECT_TRUE(happened());
}

} // namespace
