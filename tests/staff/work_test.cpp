/*
 * Measures what comes of working time: the pace, worth and lessons of each kind of job, what slows
 * or speeds somebody up, and what courses, salaries, support and sickness do. The tests build on
 * the Staffed company, whose calendar stands still, so weeks and years pass only where a test
 * calls for them. AtWork sets the progress by hand and runs single short frames, either to read a
 * rate or to force a point in each frame. Amounts that depend on chance are averaged over many
 * points and compared with a tolerance.
 */
#include "building/furnishing.hpp"
#include "company/logicScript.hpp"
#include "contracts/auftragScript.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "robot/jobMoves.hpp"
#include "rooms/roomTask.hpp"
#include "savegame/saveScript.hpp"
#include "staffed.hpp"

// What comes of the time that somebody spends at a desk.

namespace {

namespace Kind = WorkPointKind;
using namespace RoomType;

// The five trades all differ, so a job that drew on the wrong one would show in its worth. Where a
// single skill feeds a gauge below, the expected average is (skill / 10 + 1) / 2: 20 in gamedesign
// gives 1.5, 40 in grafik 2.5 and 50 in sound 3.
constexpr Skills gifts{.gamedesign = 20,
                       .programmierung = 30,
                       .grafik = 40,
                       .sound = 50,
                       .office = 60,
                       .speed = 60,
                       .ausdauer = 70};

// The first letters of the skills that have grown.
std::string Grown(const Skills& now) {
    // The letters pair with skillFields by index. The capital S is sound and the small s is speed,
    // so the case matters in the expected strings.
    constexpr std::string_view letters = "DPGSOsa";
    std::string grown;
    for (size_t i = 0; i < letters.size(); ++i)
        if (now.*skillFields[i] > gifts.*skillFields[i]) grown += letters[i];
    return grown;
}

// Undoes the matches between person, game and engine that would bring a bonus, so that plain
// averages can be measured. Adding 1 modulo the count gives a genre and a feature that surely
// differ and stay in range, even from the last one.
void Forget(characterScript& one, gameScript& game) {
    one.spezialgenre = (game.maingenre + 1) % Genre::count;
    one.spezialfeature = (game.aktFeature + 1) % Feature::count;
    game.subgenre = Genre::none;
    if (game.myES_) game.myES_->genre = one.spezialgenre;
}

struct AtWork : Staffed {
    using Staffed::Staffed;

    // The progress starts at 0 and the frame is a tenth of a second, so that no point falls due
    // meanwhile and sets it back: even 160 percent a second comes only to 16.
    float ProgressInASecond(characterScript& one, int speed = 1) {
        one.arbeitsfortschritt = 0;
        Pass(0.1f, speed);
        return one.arbeitsfortschritt * 10;
    }
    // With the progress at 100 each frame yields one point. The need is cleared each time, as a
    // break would take the person away from the desk in the middle of the count.
    void MakePoints(characterScript& one, int points) {
        for (int i = 0; i < points; ++i) {
            one.arbeitsfortschritt = 100;
            one.want_beduerfniss = 0;
            Pass(0.01f);
        }
    }
    // The skills are set only after the person is seated. The cast assigns just the Skills part
    // and leaves name, room and desk as they are.
    characterScript& Gifted(const roomScript& room) {
        characterScript& one = Seat(room);
        static_cast<Skills&>(one) = gifts;
        return one;
    }
};

struct AtEveryWork : AtWork {
    AtEveryWork() : AtWork(Growth::years) {}
};

// All jobs start from one saved company, which is restored for each row, so no job sees what an
// earlier one changed. A row names a gauge to read before and after the points. The gauge of the
// bugs is negated, so that their removal counts as a gain like the rest.
TEST_F(AtEveryWork, EachJobHasItsPaceItsWorthAndItsLessons) {
    using Gauge = double (*)(const roomScript&);
    constexpr Gauge task = [](const roomScript& room) -> double { return room.JobAs<RoomTask>()->punkte; };
#define GAUGE(expression) [](const roomScript& room) -> double { return expression; }
    const struct {
        int kind;
        float pace;   // percent of a point in a second
        Gauge gauge;  // of the job
        double worth; // that a point adds to it on average
        const char* grown;
        int points = 200;
    } cases[] = {
        {Kind::engine, 48, GAUGE(room.JobAs<engineScript>()->arbeitspunkte), 1.5, "Psa"},
        {Kind::contract, 110, GAUGE(room.JobAs<auftragScript>()->auftragspunkte), 5.5, "DPGSsa"},
        {Kind::addon, 110, task, 1.5, "DPGSsa"},
        {Kind::research, 80, task, 1.1, "DPGSsa"},
        {Kind::fanCampaign, 30, task, 3, "Osa"},
        {Kind::marketing, 160, task, 3, "Osa"},
        {Kind::bugFixing, 15, GAUGE(-room.job->Game()->pointsBugs), 2, "DPsa"},
        {Kind::gameplayPolish, 15, GAUGE(room.job->Game()->pointsGameplay), 1.5, "DPsa"},
        {Kind::soundPolish, 15, GAUGE(room.job->Game()->pointsSound), 3, "Ssa"},
        {Kind::grafikPolish, 15, GAUGE(room.job->Game()->pointsGrafik), 2.5, "Gsa"},
        {Kind::report, 15, task, 1, "Dsa"},
        {Kind::patch, 15, task, 1, "DPGSsa"},
        {Kind::localisation, 15, task, 1, "Osa"},
        {Kind::motionCapture, 15, GAUGE(room.job->Game()->pointsTechnik), 2, "Psa"},
        {Kind::console, 48, GAUGE(room.JobAs<platformScript>()->pointsHardware), 2, "Psa"},
        {Kind::training, 17.5f, task, 1, "Psa", 50}, // more would teach all there is, and end it
    };
#undef GAUGE
    constexpr int slot = 3;
    // With all rooms emptied before the save, the one whom each row employs works alone, and the
    // gauge shows that person's points only.
    for (characterScript& one : world.all<characterScript>())
        one.ChangeRoom(0);
    ASSERT_TRUE(Main<saveScript>()->SaveBuffer(slot));

    for (const auto& job : cases) {
        SCOPED_TRACE("kind " + std::to_string(job.kind));
        restore(slot);
        // Set again as in the fixture, so that nothing hangs on what a restore does to them.
        mS->spielgeschwindigkeit = 0;
        mS->mitarbeiterKI = false;
        roomScript& room = RoomOf(RoomTypeFor(job.kind), RoomTypeFor(job.kind) == development ? 2 : 0);
        characterScript& one = Gifted(room);
        StartEndlessWork(*this, room, job.kind);
        EXPECT_EQ(room.WorkKind(), job.kind);
        // The gauges take the job for the type of their row, so a room that does another kind of
        // work must be left out once that is reported.
        if (room.WorkKind() != job.kind) continue;
        if (room.job->Game()) Forget(one, *room.job->Game());

        // The pace is read before the points are made, while the skills are still exactly the
        // gifts.
        EXPECT_NEAR(ProgressInASecond(one), job.pace, 0.01);
        const double before = job.gauge(room);
        MakePoints(one, job.points);
        // For the engine 200 points at 1.5 make about 300, and the tolerance of 12 percent admits
        // 264 to 336.
        EXPECT_NEAR((job.gauge(room) - before) / job.points, job.worth, job.worth * 0.12);
        EXPECT_EQ(Grown(one), job.grown);
    }
}

TEST_F(AtWork, ThePaceFollowsMoodHealthAndCoordination) {
    roomScript& room = RoomOf(development);
    characterScript& one = Gifted(room);
    StartEndlessWork(*this, room, Kind::gameplay);
    EXPECT_FLOAT_EQ(ProgressInASecond(one), 15);
    EXPECT_FLOAT_EQ(ProgressInASecond(one, 4), 60);
    EXPECT_EQ(ProgressInASecond(one, 0), 0);

    // A demand equal to the room's quality is still met. One more, and the pace is halved from 15
    // to 7.5.
    one.verlangt = mS->roomQualitaet;
    EXPECT_FLOAT_EQ(ProgressInASecond(one), 15);
    ++one.verlangt;
    EXPECT_FLOAT_EQ(ProgressInASecond(one), 7.5f);
    mS->mitarbeiterBeschwerde = 30;
    // The first demand is too high for the room and the second is not, while the complaint lasts
    // through both: 15 * 0.1 / 2 = 0.75 each time. It takes frame itself, since Pass would clear
    // the complaint.
    for (int demand : {one.verlangt, 0}) {
        one.verlangt = demand;
        one.arbeitsfortschritt = 0;
        frame(0.1f);
        EXPECT_FLOAT_EQ(one.arbeitsfortschritt, 0.75f) << "a complaint halves it, but only once";
    }

    one.krank = 1;
    EXPECT_EQ(ProgressInASecond(one), 0);
    // The sickness must be over before the pause is tried, or the 0 would prove nothing about the
    // pause.
    one.UpdateKrank();
    room.pause = true;
    EXPECT_EQ(ProgressInASecond(one), 0);
    room.pause = false;

    PutFurniture(1, CellOf(RoomOf(office).Centre()), 0, RoomOf(office).ID);
    // Somebody with 100 in office who coordinates the room adds half again: 15 becomes 22.5.
    Seat(RoomOf(office)).office = 100;
    room.Koordinieren(RoomOf(office));
    wait(0.5f);
    EXPECT_NEAR(ProgressInASecond(one), 22.5f, 0.02f);

    // A bonus of 20 brings the point forward from 100 to 80. The short frame adds only about 0.2,
    // so 79 stays below the mark while 80 has reached it.
    one.oS_->bonusSpeed = 20;
    for (const auto& [progress, due] : {std::pair(79.f, false), {80.f, true}}) {
        one.arbeitsfortschritt = progress;
        Pass(0.01f);
        EXPECT_EQ(one.arbeitsfortschritt == 0, due);
    }
}

TEST_F(AtWork, ABegunPointIsLostWithTheDeskWhetherSomebodyLooksOrNot) {
    roomScript& room = RoomOf(development);
    characterScript& one = Seat(room);
    StartEndlessWork(*this, room, Kind::gameplay);
    for (const bool inView : {true, false}) {
        // Far from the loft nobody is in view. Checking seen below makes sure that the two passes
        // really cover both cases.
        lookAt(inView ? one.object().position() : glm::vec3(1000, 0, 1000));
        one.arbeitsfortschritt = 20;
        Pass(0.01f);
        ASSERT_EQ(one.seen, inView);
        EXPECT_GT(one.arbeitsfortschritt, 0);
        // The frame before has shown that the progress was still above 0, so its loss comes from
        // leaving the desk. The second wait brings the person back for the next pass.
        one.pfS_->GoToObject(Errand::WC);
        EXPECT_TRUE(Until([&] { return one.arbeitsfortschritt == 0; }, 5));
        EXPECT_TRUE(Until([&] { return one.isOnWork; }));
    }
}

// A point reaches a trade with a chance of (weight + 1) / 15: the weight 14 hits each time, 6 in 7
// of 15 cases and 0 still in one of 15. The expected averages are this chance times the average
// for the skill.
TEST_F(AtWork, AGameGetsWhatItsConceptWeighsAndMoreFromASpecialist) {
    constexpr int passes = 600;
    roomScript& room = RoomOf(development);
    characterScript& one = Gifted(room);
    StartEndlessWork(*this, room, Kind::gameplay);
    gameScript& game = *room.JobAs<gameScript>();
    Forget(one, game);
    std::tie(game.gewichtung_gameplay, game.gewichtung_grafik, game.gewichtung_sound,
             game.gewichtung_technik) = std::tuple(14, 6, 0, 0);
    // Points and skills are reset, since the points of an earlier pass have taught something. At
    // speed 0 no new points arise during the wait, while those under way still arrive.
    const auto work = [&] {
        game.pointsGameplay = game.pointsGrafik = game.pointsSound = game.pointsBugs = game.aktFortschritt =
            0;
        static_cast<Skills&>(one) = gifts;
        MakePoints(one, passes);
        mS->gameSpeedOrg = 0;
        wait(2); // the last points are still on their way
    };

    work();
    EXPECT_EQ(game.aktFortschritt, 5 * passes);
    EXPECT_NEAR(game.pointsGameplay / passes, 1.5, 0.1);
    EXPECT_NEAR(game.pointsGrafik / passes, 2.5 * 7 / 15, 0.2);
    EXPECT_NEAR(game.pointsSound / passes, 3.0 / 15, 0.1);
    EXPECT_NEAR(game.pointsBugs / passes, 2.2 * 0.1, 0.09);
    EXPECT_EQ(Grown(one), "DPGSsa");

    mS->schwierigkeit = 3;
    // The opposite of Forget: genre, sub-genre, engine and feature all match the person now.
    one.spezialgenre = game.subgenre = game.myES_->genre = game.maingenre;
    one.spezialfeature = game.aktFeature;
    work();
    // The bonuses of 7 join the 2 that come from a gamedesign of 20, and by the same average (9 +
    // 1) / 2 = 5.
    EXPECT_NEAR(game.pointsGameplay / passes, 5, 0.3) << "a bonus of 3 + 2 + 1 + 1";
    EXPECT_NEAR(game.pointsBugs / passes, 2.2 * 0.4, 0.15);
}

TEST_F(AtWork, WhoeverHasLearnedAllLeavesTheCourseIfStaffMayMove) {
    roomScript& school = RoomOf(training);
    characterScript& one = Gifted(school);
    // The room that the player chose is made another than the school, so that there is a place to
    // go back to after the course.
    one.roomIDmanuell = RoomOf(research).ID;
    StartEndlessWork(*this, school, Kind::training);
    MakePoints(one, 20);
    EXPECT_NEAR(one.programmierung, gifts.programmierung + 20 * 0.75, 1.5);

    // A point is worth about 0.75 here, so 99.9 would pass 100 if it weren't capped. With
    // mitarbeiterKI off, the person stays although there is nothing left to learn.
    one.programmierung = 99.9f;
    MakePoints(one, 2);
    EXPECT_EQ(one.programmierung, 100);
    EXPECT_EQ(one.roomID, school.ID);
    mS->mitarbeiterKI = true;
    // Either flag must suffice alone, the person's or the room's, so each is set and cleared in
    // turn.
    for (bool* stays : {&one.kiDisable, &school.lock}) {
        *stays = true;
        MakePoints(one, 1);
        EXPECT_EQ(one.roomID, school.ID) << "it is to stay";
        *stays = false;
    }
    // The desk is remembered before the move, since oS_ changes with it, and must afterwards
    // belong to nobody.
    const Ref<objectScript> desk = one.oS_;
    MakePoints(one, 1);
    EXPECT_EQ(one.roomID, RoomOf(research).ID);
    EXPECT_EQ(desk->workerID, -1);
}

TEST_F(AtWork, SalariesFollowTheLevelAndCountForTheGameInWork) {
    characterScript &developer = Seat(RoomOf(development)), &researcher = Seat(RoomOf(research));
    const struct {
        float skill;
        int difficulty, salary;
    } cases[] = {
        {10, 0, 2500}, {25, 1, 4000}, {35, 1, 6000}, {50, 2, 9500}, {100, 3, 27000}}; // halves go to even
    for (const auto& [skill, difficulty, salary] : cases) {
        // All skills get the same value, so the level doesn't depend on which of them the salary
        // goes by.
        for (Skill each : skillFields)
            developer.*each = skill;
        mS->schwierigkeit = difficulty;
        Main<logicScript>()->NeuesJahr();
        EXPECT_EQ(developer.gehalt, salary) << skill;
    }
    EXPECT_EQ(Boss().gehalt, 0);

    StartEndlessWork(*this, RoomOf(development), Kind::gameplay);
    // Both sums are noted first, since the company has already had costs. The developer's 27,000
    // count as staff and as costs of the game, the researcher's only as staff, and the boss adds
    // nothing.
    const int64_t costs = RoomOf(development).JobAs<gameScript>()->devKosten, paid = mS->jb[AusgabenPersonal];
    for (characterScript* one : {&Boss(), &developer, &researcher})
        one->Gehalt();
    EXPECT_EQ(mS->jb[AusgabenPersonal] - paid, 27000 + researcher.gehalt);
    EXPECT_EQ(RoomOf(development).JobAs<gameScript>()->devKosten - costs, 27000);
}

TEST_F(AtWork, SupportKeepsTheFans) {
    characterScript& one = Seat(RoomOf(support));
    for (const bool answers : {true, false}) {
        // Set by hand, and no frame runs before the update that could correct it.
        one.isOnWork = answers;
        mS->fans = 40'000; // which is enough for one
        Main<logicScript>()->WochenUpdate(true);
        EXPECT_EQ(mS->fans == 40'000, answers);
        EXPECT_EQ(mS->fansHappy, answers);
    }
}

// Sickness is a matter of chance, so it is counted over many weeks: one spell in 400 weeks makes
// about 3,000 of them, one in 600 about 2,000. The longest spell grows from 5 weeks to 8 with
// difficulty 3.
TEST_F(AtWork, FirstAidMakesSicknessRarerAndDifficultyMakesItLonger) {
    constexpr int weeks = 1'200'000;
    for (const auto& [cabinets, difficulty, once, longest] : {std::array{0, 0, 400, 5}, {2, 3, 600, 8}}) {
        mS->amountArztSchrank = cabinets;
        mS->schwierigkeit = difficulty;
        characterScript& boss = Boss();
        std::multiset<int> spells;
        for (int week = 0; week < weeks; ++week) {
            boss.UpdateKrank();
            // Each spell is ended as soon as it is noted, so it counts once and the next week
            // starts in health. The multiset is sorted, so its ends are the shortest and the
            // longest spell.
            if (boss.krank > 0) spells.insert(std::exchange(boss.krank, 0));
        }
        EXPECT_NEAR(weeks / double(spells.size()), once, once * 0.08);
        EXPECT_EQ(std::pair(*spells.begin(), *spells.rbegin()), std::pair(1, longest));
    }
}

} // namespace
