/*
 * Follows what a studio learns, in research, in courses and in engines of its own. Some tests set
 * the known items directly and compare what is then on offer; others start tasks by the buttons,
 * let their last points arrive at once and look at what the room does next. Money is set or read
 * just before a step that costs some, so that each amount can be accounted for.
 */
#include "company/states/refusals.hpp"
#include "company/states/research.hpp"
#include "interface/listScript.hpp"
#include "player.hpp"
#include "research/engineScript.hpp"
#include "research/research.hpp"
#include "research/trainingScript.hpp"
#include "robot/grown.hpp"
#include "rooms/roomTask.hpp"
#include "saved.hpp"
#include "staff/characterScript.hpp"

// What a studio learns: research, engines of its own, and courses.

namespace {

using namespace RoomType;
namespace M = MenuState;
using Items = std::vector<int>;
// Shared by the helpers and the tests, and used only after a test has made its player.
const Main<mainScript> mS_;

Items Available(int typ) {
    Items slots;
    // Leaves out what is locked, but not what is too dear.
    for (const ResearchItem& item : OpenResearch(typ))
        if (!item.locked) slots.push_back(item.slot);
    return slots;
}

// Overwrites the whole list, so nothing stays known from the row before.
void Know(std::vector<int>& state, const Items& known) {
    std::ranges::fill(state, 0);
    for (int slot : known)
        state[size_t(slot)] = 1;
}

// The last points of a room's task arrive.
void Finish(RobotPlayer& player, int typ) {
    // Hands over the full number of points, so the task ends however far it was. The messages are
    // closed afterwards, and an automatic task may by then have started its successor.
    RoomOf(typ).JobAs<RoomTask>()->Entwicklung(float(RoomOf(typ).JobAs<RoomTask>()->punkteMax));
    SitThrough(player);
}

TEST(Research, OpensSizesInTurnAndImprovementsWithTheirRoom) {
    Player player;
    player.found("Moonbase");
    // With 0 known, 1 is next in turn, and 3 leads to 4 in the same way. The second row knows 23
    // and 24, but without their room no improvement is offered. In the last row the room is there,
    // and known improvements are left out.
    const struct {
        Items known;
        bool Unlocks::*room;
        Items available;
    } cases[] = {
        {{0, 3}, nullptr, {1, 4}},
        {{0, 23, 24}, nullptr, {1}},
        {{0}, &Unlocks::freischaltungRoomAlphaTesting, {1, 5, 6, 7, 8, 9, 10}},
        {{0}, &Unlocks::freischaltungRoomGrafik, {1, 11, 12, 13, 14, 15, 16}},
        {{0}, &Unlocks::freischaltungRoomSound, {1, 17, 18, 19, 20, 21, 22}},
        {{0, 24, 26}, &Unlocks::freischaltungRoomMotionCapturing, {1, 23, 28}},
    };
    for (const auto& test : cases) {
        Know(mS_->forschung_Sonstiges, test.known);
        // Sets one flag and clears the others. With a null pointer no flag matches, so all rooms
        // are closed.
        for (const auto flag : unlockFlags)
            *mS_.*flag = flag == test.room;
        EXPECT_EQ(Available(ResearchKind::misc), test.available);
        EXPECT_EQ(GetNumForschung(ResearchKind::misc), int(test.available.size()));
    }
}

TEST(Research, OpensOnePartOfEachKindAndNoneAboveOneUnderWay) {
    Player player;
    player.found("Moonbase");
    // All parts count as existing, so the date doesn't hide any of them.
    mS_->forschung_KonsolenExist.assign(mS_->forschung_KonsolenExist.size(), true);
    // Of each kind the part after the known ones is offered: 0, 1, 2 lead to 3, and 9 leads to 10.
    // While 3 is under way, 10 and 45 vanish too, but kinds not yet begun, such as 15, can still
    // be started.
    const struct {
        Items known;
        int running;
        Items available;
    } cases[] = {
        {{0, 1, 2, 9, 44}, -1, {3, 10, 15, 21, 26, 45, 49, 55}},
        {{0, 1, 2, 9, 44}, 3, {15, 21, 26, 49, 55}},
        {{0, 9, 10, 11, 12, 13, 14, 26, 27, 28, 29}, 30, {1, 15, 21, 44, 49, 55}},
    };
    for (const auto& test : cases) {
        Know(mS_->forschung_Konsolen, test.known);
        if (test.running >= 0)
            ResearchItem{ResearchKind::consolePart, test.running}.Start(roomScript::bossOffice, false);
        EXPECT_EQ(Available(ResearchKind::consolePart), test.available);
        // Unlike the list above, this number includes locked parts: of 59 with five known there
        // are 54, and 53 while one is in work.
        EXPECT_EQ(GetNumForschung(ResearchKind::consolePart),
                  59 - int(test.known.size()) - (test.running >= 0));
        // Ends the research of this row, or it would still run in the next one.
        for (RoomTask* task : RoomTask::All(&RoomJobs::forschenID))
            task->Discard();
    }
}

TEST(Research, GoesOnByItselfWithWhatCanBePaidUntilItIsToldToStop) {
    Player player;
    Grow(player, Growth::rooms);
    std::ranges::fill(mS_->forschung_Features, 1);
    // Everything else is known, so these four are the whole choice.
    for (int open : {0, 16, 22, 23})
        mS_->forschung_Features[size_t(open)] = 0;
    const auto price = [](int feature) { return ResearchItem{ResearchKind::feature, feature}.Price(); };

    ChooseOption(player, RoomOf(research), "Feature");
    // One dollar is missing, so the press must start nothing and leave the dialog open.
    mS_->money = price(0) - 1;
    player.pressAll({"Automatic", "#0"});
    ASSERT_EQ(mS_->menuState, M::researchFeatures) << "a dollar short";
    player.press("CANCEL");
    ChooseOption(player, RoomOf(research), "Genre");
    // The tick was set for features and must not carry over to another kind of research.
    EXPECT_FALSE(player.widget("Automatic").checked());
    player.press("CANCEL");

    // Enough for 0, 22 and 23 but not for 16. When 0 is done, the room skips 16 and starts 22,
    // which leaves 16 and 23 on offer.
    mS_->money = price(0) + price(22) + price(23);
    ChooseOption(player, RoomOf(research), "Feature");
    EXPECT_TRUE(player.widget("Automatic").checked());
    player.pressRow(0);
    Finish(player, research);
    EXPECT_EQ(Available(ResearchKind::feature), (Items{16, 23})) << "the dear one is passed over";

    // What is under way is still finished, but nothing follows, so the money for 23 is left over.
    ChooseOption(player, RoomOf(research), "EndAuto");
    Finish(player, research);
    EXPECT_FALSE(RoomOf(research).IsOnWork());
    EXPECT_EQ(mS_->forschung_Features[22], 1);
    EXPECT_EQ(mS_->money, price(23));
}

TEST(Research, OfConsolePartsNeverPassesOverTheNextInTurn) {
    Player player;
    Grow(player, Growth::rooms);
    constexpr int chip = 0, controller = 9, medium = 15;
    mS_->forschung_KonsolenExist.assign(mS_->forschung_KonsolenExist.size(), true);
    // Makes a later part almost free. If the room took whatever it can pay, it would go on with
    // this one when the controller is a dollar too dear.
    mS_->forschungsKosten_Konsolen[medium] = 1;
    const int price = ResearchItem{ResearchKind::consolePart, controller}.Price();
    // One dollar short the room must stop; with the exact price it goes on.
    for (const int money : {price - 1, price}) {
        Know(mS_->forschung_Konsolen, {});
        ResearchItem{ResearchKind::consolePart, chip}.Start(RoomOf(research).ID, true);
        mS_->money = money;
        Finish(player, research);
        EXPECT_EQ(RoomOf(research).IsOnWork(), money == price);
    }
}

TEST(Training, UsesUpEachCourseOfATradeAndGetsThemBackWithTheYear) {
    Player player;
    Grow(player, Growth::rooms);
    Main<trainingScript> courses;
    constexpr int sound = 6;
    // Closes the third course of the trade for years, so two are left, each held three times a
    // year. That gives the six below.
    courses->training_freischaltung_jahr[sound + 2] = mS_->jahr + 5;
    const int64_t money = mS_->money;

    ChooseOption(player, RoomOf(training), "Training");
    player.pressAll({"Automatic", "#6"});
    int held = 0;
    // The limit of 10 ends the loop if the courses never run out.
    for (; RoomOf(training).IsOnWork() && held < 10; ++held)
        Finish(player, training);
    EXPECT_EQ(held, 6) << "the third course isn't offered yet";
    EXPECT_EQ(money - mS_->money, 3 * (courses->training_preis[sound] + courses->training_preis[sound + 1]));
    EXPECT_FALSE(courses->IsOpen(sound));

    player.years(1);
    EXPECT_EQ(courses->training_projahr[sound], 3);

    // A course ends when nobody can learn anything from it any more. The rest is paid back, and no other
    // follows.
    ChooseOption(player, RoomOf(training), "Training");
    player.pressAll({"Automatic", "#6"});
    // Half of the points are done, so half of the price has to come back.
    RoomOf(training).JobAs<RoomTask>()->punkte = courses->training_needpoints[sound] / 2;
    const int64_t paid = mS_->money;
    // The course teaches three skills. It must go on while one of them can still be learned and
    // end after the third is full. It has been used up all the same: two of three are left for the
    // year.
    for (const Skill taught : {&Skills::sound, &Skills::ausdauer, &Skills::speed}) {
        player.wait(0.5f);
        EXPECT_TRUE(RoomOf(training).IsOnWork());
        for (characterScript& person : world().all<characterScript>())
            person.*taught = 100;
    }
    player.wait(0.5f);
    EXPECT_FALSE(RoomOf(training).IsOnWork());
    EXPECT_EQ(mS_->money - paid, courses->training_preis[sound] / 2);
    EXPECT_EQ(courses->training_projahr[sound], 2);
    ChooseOption(player, RoomOf(training), "Training");
    EXPECT_FALSE(player.widget("List").object().get<listScript>()->Reveal(sound).interactable())
        << "it would end at once";
}

TEST(Training, GoesOnOnlyForThoseWhoCanStillLearn) {
    Player player;
    Grow(player, Growth::staff);
    const roomScript& school = RoomOf(training);
    for (const bool othersCome : {false, true})
        for (const float skill : {50.f, 100.f}) {
            // Gives the people in the school one level and all others 10, so there is somebody
            // left to teach outside the room.
            const auto teach = [&](float learned) {
                for (characterScript& person : world().all<characterScript>())
                    person.sound = person.speed = person.ausdauer = person.roomID == school.ID ? learned : 10;
            };
            mS_->mitarbeiterKI = othersCome;
            teach(10);
            // Each round uses up courses, so the year's number is restored first.
            Main<trainingScript>()->training_projahr.assign(trainingScript::courses, 3);
            ChooseOption(player, school, "Training");
            // The tick may remain from the round before, and another press would take it away.
            if (!player.widget("Automatic").checked()) player.press("Automatic");
            player.pressRow(6);
            teach(skill);
            Finish(player, training);
            // The room stops in one case of four: those inside know everything and nobody else
            // comes.
            EXPECT_EQ(school.IsOnWork(), othersCome || skill < 100);
            if (school.IsOnWork()) ChooseOption(player, school, "Abbrechen");
        }
}

TEST(Training, OffersATradeThatAllKnowOnlyToThoseWhoStay) {
    Player player;
    Grow(player, Growth::staff);
    for (characterScript& person : world().all<characterScript>())
        person.sound = 100;
    roomScript& school = RoomOf(training);
    // People who may move would leave a course that teaches them nothing, unless the room is
    // locked.
    for (const auto& [moves, locked] : {std::pair(false, false), {true, false}, {true, true}}) {
        mS_->mitarbeiterKI = moves;
        school.lock = locked;
        ChooseOption(player, school, "Training");
        EXPECT_EQ(player.widget("List").object().get<listScript>()->Reveal(6).interactable(),
                  !moves || locked)
            << "they would leave after a lesson";
        player.escape();
    }

    ChooseOption(player, school, "Training");
    player.pressRow(6);
    // The last row left the room locked. Opening it now must not end a course that has been paid
    // for.
    school.lock = false;
    player.wait(0.5f);
    EXPECT_TRUE(school.IsOnWork()) << "whoever has paid for a course may still lock the room again";
}

engineScript& Develop(RobotPlayer& player) {
    player.press("JA");
    engineScript& engine = *RoomOf(development).JobAs<engineScript>();
    // Leaves 20 points for the game to work off, so the end comes through normal play.
    engine.arbeitspunkte = engine.arbeitspunkteMax - 20;
    return engine;
}

void UntilDone(RobotPlayer& player) {
    player.playUntil([] { return !RoomOf(development).IsOnWork(); });
    SitThrough(player);
}

TEST(OwnEngine, IsUpdatedAndThenEarnsFromRivals) {
    Player player;
    Grow(player, Growth::staff);
    mS_->forschung_Features.assign(Feature::count, 1);
    ChooseOption(player, RoomOf(development), "Engine");
    // Confirming without a genre brings a message instead of an engine.
    player.pressAll({"NEW_ENGINE", "JA"});
    EXPECT_EQ(mS_->menuState, M::engineWithoutGenre);
    player.pressAll({"OK", "GENRE", "#0", "FEATURES", "Scrolling", "JA", "Offered"});
    // Tags and Japanese characters must come through naming, saving and the update unchanged.
    player.type("Typed", "<i>踏み車</i>");
    // Far too high on purpose: the price ends at 500,000.
    player.type("Price", "999999999");
    const int id = Develop(player).ID;
    UntilDone(player);
    // Looks the engine up by its ID, which stays the same through saving and the update.
    const auto engine = [id] { return world().find<engineScript>(id); };
    EXPECT_EQ(engine()->preis, 500000);

    // The update can't lose a feature, and must gain one.
    ChooseOption(player, RoomOf(development), "Engine");
    // Pressing a feature the engine already has must not remove it. Nothing has been gained
    // either, so the game refuses.
    player.pressAll({"UPDATE_ENGINE", "#0", "FEATURES", "Scrolling", "JA", "JA"});
    EXPECT_EQ(mS_->menuState, M::engineWithoutFeatures);
    player.pressAll({"OK", "FEATURES", "ENABLE", "JA"});
    player.type("Price", "4000");
    // Read before the confirmation, which takes the costs.
    const int64_t money = mS_->money;
    const int updateID = Develop(player).ID;
    EXPECT_EQ(money - mS_->money, RoomOf(development).JobAs<engineScript>()->devKosten);
    ChooseOption(player, RoomOf(development, 1), "Engine");
    player.press("UPDATE_ENGINE");
    EXPECT_EQ(player.rows(), 0) << "it is being updated already";
    ExpectSurvivesSaving(player);
    UntilDone(player);
    EXPECT_EQ(engine()->engineName, "<i>踏み車</i>+");
    EXPECT_EQ(engine()->AmountFeatures(), Feature::count);
    EXPECT_EQ(engine()->preis, 4000);
    EXPECT_FALSE(world().find<engineScript>(updateID));

    // First the price of a licence, and when the rival's game has left the shops, a share of its income.
    int64_t booked = 0;
    const int64_t before = engine()->einnahmen;
    // Income above the sum of the licences proves a share: three licences at 4,000 explain 12,000
    // and no more.
    const auto shared = [&] { return engine()->einnahmen > int64_t(engine()->anzahlLizenz) * 4000; };
    for (int week = 0; week < 600 && !shared(); ++week) {
        const int64_t soFar = mS_->jb[UmsatzEngines];
        const int year = mS_->jahr;
        player.weeks(1);
        SitThrough(player);
        // The year's book starts again with the year. From 10,000 to 13,000 within a year adds
        // 3,000; if the year has turned, the new amount counts in full.
        booked += mS_->jb[UmsatzEngines] - (mS_->jahr == year ? soFar : 0);
    }
    EXPECT_GT(engine()->anzahlLizenz, 0);
    EXPECT_TRUE(shared());
    EXPECT_EQ(engine()->einnahmen - before, booked);
}

} // namespace
