/*
 * Starts jobs in the rooms of a grown company and checks what must hold whichever job it is: it
 * goes on after loading, offers the right options, pays back the right sum, and ends with its room
 * or its game. The fixture saves the company once, and Begin restores that save before it starts a
 * job, so no job meets what an earlier one left behind. The later tests treat a saved company as a
 * map from tag to bytes: they change, drop or double entries, write the result to a slot of its
 * own, and look at whether it is refused or what is there after loading.
 */
#include "building/construction.hpp"
#include "company/states/consoles.hpp"
#include "company/states/contracts.hpp"
#include "company/states/options.hpp"
#include "company/states/refusals.hpp"
#include "company/states/rooms.hpp"
#include "contracts/contract.hpp"
#include "games/gameTask.hpp"
#include "hud/roomOptions.hpp"
#include "hud/roomStatus.hpp"
#include "market/platformScript.hpp"
#include "player.hpp"
#include "research/engineScript.hpp"
#include "robot/inspect.hpp"
#include "robot/jobMoves.hpp"
#include "saved.hpp"

// What holds for all kinds of jobs alike: how they are shown, cancelled, interrupted and saved.

namespace {

using namespace RoomType;
namespace M = MenuState;

// Joins the words in list order with single blanks, so comparing the result checks the order of
// the options as well as their presence.
std::string Options(const roomScript& room) {
    std::string words;
    for (const RoomOption* option : OptionsOf(room))
        words += (words.empty() ? "" : " ") + std::string(option->word);
    return words;
}

size_t CountTasks() {
    return RoomTask::All().size();
}

// Meant for a room with a job. A failed description fails the test but doesn't stop it, and the
// status comes back as it is.
RoomStatus StatusOf(const roomScript& room) {
    RoomStatus status;
    EXPECT_TRUE(status.Describe(room));
    return status;
}

struct EveryJob : testing::Test {
    static constexpr int slot = 5;

    // Saved also returns the company's entries; here only the slot it fills matters, as Begin
    // restores from it.
    EveryJob() {
        Grow(player);
        MakeRoomForJobs(player);
        Saved(slot);
    }

    // In the company as it was before any job.
    roomScript& Begin(const SampleJob& job) {
        // Comes before the job starts, so that money, rooms and tasks are those of the
        // constructor's save again. What a test changed for the previous job is undone here.
        player.restore(slot);
        SitThrough(player);
        job.Start(player);
        EXPECT_TRUE(job.Room().IsOnWork());
        return job.Room();
    }
    // Runs until the figure over the room differs from the one at the start, which is the first
    // visible progress, or until the job is gone. The order in the condition matters: StatusOf
    // expects a room that has something to describe, so it is asked only while there is work. A
    // caller must be ready for a room without its job.
    void PlayUntilBegun(const roomScript& room) {
        const std::string figure = StatusOf(room).figure;
        player.playUntil([&] { return !room.IsOnWork() || StatusOf(room).figure != figure; }, 20);
        SitThrough(player);
    }

    Player player;
};

TEST_F(EveryJob, GoesOnAfterLoadingAsItWouldHave) {
    std::set<const JobKind*> begun;
    for (const SampleJob& job : SampleJobs()) {
        SCOPED_TRACE(job.name);
        const roomScript& room = Begin(job);
        // Noted before playing on, as the room may have lost its job by the end of PlayUntilBegun.
        begun.insert(room.jobKind);
        PlayUntilBegun(room);
        ExpectSurvivesSaving(player);
    }
    // The check the other way round: a kind in jobKinds that no sample job begins fails here, so a
    // new kind needs a sample too.
    for (const JobKind& kind : jobKinds)
        EXPECT_TRUE(begun.contains(&kind)) << kind.prefix << ": tools/robot/jobMoves.cpp can't begin it";
}

TEST_F(EveryJob, OffersItsOptionsAndIsCancelledForItsPrice) {
    using Refund = int64_t (*)(const roomScript& room, int64_t paid);
    // These lambdas capture nothing and so become plain function pointers, which is what lets the
    // loop below compare a refund with fine. A negative refund is money the company loses.
    const Refund nothing = [](const roomScript&, int64_t) { return int64_t(0); };
    const Refund all = [](const roomScript&, int64_t paid) { return paid; };
    const Refund fine = [](const roomScript& room, int64_t) {
        return -int64_t(room.JobAs<Contract>()->strafe);
    };
    const char *game = "ProjektAbbrechen Infos Platform Verschieben",
               *project = "ProjektAbbrechen Verschieben", *once = "Abbrechen Verschieben",
               *repeated = "Abbrechen Verschieben EndAuto";
    const struct {
        const char *job, *options; // the first one cancels it
        // The menu that opens when the first option is chosen; M::none means that the job is
        // cancelled without a question.
        int question;
        Refund refund; // before any work is done
    } cases[] = {
        {"Game", game, M::cancelProject, all},
        {"OnlineAddon", game, M::cancelProject, all},
        {"ContractGame", game, M::cancelContractGame,
         [](const roomScript& room, int64_t) {
             // The quarter is cut to whole dollars before the sign is turned: a fee of 1001 gives
             // 250.25, then 250, then -250.
             return -int64_t(room.JobAs<gameScript>()->auftrag_gehalt * 0.25);
         }},
        {"Engine", project, M::cancelProject, all},
        {"Addon", project, M::cancelProject, nothing},
        {"Patch", project, M::cancelProject, nothing},
        {"Localisation", project, M::cancelProject, nothing},
        {"Contract", "AuftragAbbrechen Verschieben EndAuto", M::contractPenalty, fine},
        {"CopiesForOthers", "AuftragAbbrechen Verschieben Preis Budget", M::productionPenalty, fine},
        {"Copies", "ProduktionAbbrechen Verschieben Preis Budget", M::none, nothing},
        {"Research", repeated, M::none, all},
        {"Marketing", once, M::none, all},
        {"ConsoleMarketing", once, M::none, all},
        {"Fans", once, M::none, all},
        {"Training", once, M::none, all},
        {"Report", repeated, M::none, nothing},
        {"Bugs", once, M::none, nothing},
        {"Gameplay", once, M::none, nothing},
        {"Sound", once, M::none, nothing},
        {"Graphics", once, M::none, nothing},
        {"Motion", once, M::none, nothing},
        {"Console", "Abbrechen Verschieben Preis VomMarktNehmen", M::cancelConsole, all},
    };
    // Counts games, engines, platforms in work and tasks together, so that a cancelled job which
    // leaves its object behind shows up whatever its type.
    const auto projects = [] {
        return world().all<gameScript>().size() + world().all<engineScript>().size() +
               world().tagged(platformScript::tagInWork).size() + CountTasks();
    };
    const size_t before = projects();
    // Stands for the money before each job, since Begin goes back to the same save each time.
    const int64_t money = player.mS->money;
    for (const auto& c : cases) {
        SCOPED_TRACE(c.job);
        roomScript& room = Begin(JobNamed(c.job));
        EXPECT_EQ(Options(room), c.options);
        Inspect(player);

        // Worked out before cancelling, because a refund may read the job itself. If 100 falls to
        // 70 when the job begins, 30 was paid: all then expects 100 again, while nothing expects
        // 70.
        const int64_t expected = player.mS->money + c.refund(room, money - player.mS->money);
        ChooseOption(player, room, std::string(OptionsOf(room).front()->word));
        EXPECT_EQ(player.mS->menuState, c.question);
        // Jobs with a fine get no JA here; SitThrough has to get past their menu. ContractGame has
        // a refund function of its own, so it is answered with JA like the projects.
        if (c.question != M::none && c.refund != fine) player.press("JA");
        SitThrough(player);
        EXPECT_EQ(player.mS->money, expected);
        EXPECT_FALSE(room.IsOnWork());
        EXPECT_EQ(projects(), before);
    }
}

TEST_F(EveryJob, WaitsForNewStaffAndEndsWithItsRoom) {
    for (const SampleJob& job : SampleJobs()) {
        SCOPED_TRACE(job.name);
        roomScript& room = Begin(job);
        OpenOptions(player, room);
        // A room with a job can't be removed from its list, which is why the end of this test
        // calls RoomAbreissen directly.
        EXPECT_FALSE(world().find("Room Options")->get<Widget>()->part("RemoveRoom").interactable());
        roomScript::CloseAllOptions();
        if (!room.JobAs<RoomTask>()) continue;

        PlayUntilBegun(room);
        // Asked again, because the job may have ended while it was played.
        if (!room.JobAs<RoomTask>()) continue;
        // The player's own character is moved out to room 0 instead of being fired like the
        // others.
        for (characterScript& person : world().all<characterScript>())
            if (person.roomID == room.ID)
                person.ID == characterScript::player ? person.ChangeRoom(0) : person.Fire();
        // Keeps the room empty for the week that follows; the checks below count on zero workers
        // and an unchanged figure.
        room.lock = true;
        const std::string figure = StatusOf(room).figure;
        const int week = player.mS->woche;
        player.playUntil([&] { return player.mS->woche != week; });
        SitThrough(player);
        EXPECT_EQ(room.amountWorkers, 0);
        EXPECT_EQ(StatusOf(room).figure, figure);

        // Tearing down must take the task along but pay nothing back, unlike cancelling.
        const int64_t money = player.mS->money;
        RoomAbreissen(room);
        player.wait(0.1f);
        EXPECT_EQ(CountTasks(), 0u);
        EXPECT_EQ(player.mS->money, money);
    }
}

TEST_F(EveryJob, FreesItsRoomThoughItsGameLeavesTheMarket) {
    constexpr std::pair<const char*, const char*> cases[] = {
        {"Addon", "Star Plumber"},  {"Patch", "Star Plumber"},  {"Localisation", "Star Plumber"},
        {"Report", "Star Plumber"}, {"Copies", "Star Plumber"}, {"OnlineAddon", "World of Wombats"}};
    for (const auto& [job, game] : cases) {
        SCOPED_TRACE(job);
        roomScript& room = Begin(JobNamed(job));
        // A repeating job could otherwise go on with another game, and the room would not become
        // free.
        room.job->automatic = false;
        Withdraw(player, GameNamed(game));
        player.playUntil([&] { return !room.IsOnWork(); });
        SitThrough(player);
        EXPECT_EQ(CountTasks(), 0u);
    }
    roomScript& room = Begin(JobNamed("Marketing"));
    // Points the campaign at the game that is about to be withdrawn. Here the room must be free
    // without being played any further.
    room.JobAs<GameTask>()->gameID = GameNamed("Star Plumber").ID;
    Withdraw(player, GameNamed("Star Plumber"));
    SitThrough(player);
    EXPECT_FALSE(room.IsOnWork());
    EXPECT_EQ(CountTasks(), 0u);
}

// ---- Files that the game didn't write like this

constexpr std::pair<const char*, const char*> families[] = {{"Research", "forschung_"},
                                                            {"Fans", "fanaktion_"},
                                                            {"Training", "training_"},
                                                            {"Marketing", "marketing_"},
                                                            {"Report", "spielbericht_"},
                                                            {"Patch", "patch_"},
                                                            {"Localisation", "lokalisierung_"},
                                                            {"Addon", "addon_"},
                                                            {"Bugs", "alpha_"},
                                                            {"Gameplay", "gameplay_"},
                                                            {"Sound", "sound_"},
                                                            {"Graphics", "grafik_"},
                                                            {"Motion", "motion_"}};

struct TaskRecords : EveryJob {
    // Differs from the slot of EveryJob, so a forged company can't overwrite the one that Begin
    // restores.
    static constexpr int forged = 0;

    SavedCompany SavedWith(const char* job) {
        Begin(JobNamed(job));
        return Saved(forged);
    }
    // Writes the company to the slot and has it checked, but doesn't load it: the running company
    // stays as it is.
    bool Accepted(const SavedCompany& company) {
        Forge(forged, company);
        return Main<saveScript>()->CheckSlot(forged);
    }
    // A failed ASSERT leaves only this function. The calling test then goes on with the company
    // that was running before.
    void Load(const SavedCompany& company) {
        ASSERT_TRUE(Accepted(company));
        player.restore(forged);
        SitThrough(player);
    }
};

TEST_F(TaskRecords, NeedEachOfTheirValuesButThoseThatCameLater) {
    const std::set<std::string> later = {"forschung_automatic_0", "training_automatic_0",
                                         "spielbericht_automatic_0", "marketing_maxHype_0", "motion_check_0"};
    for (const auto& [job, prefix] : families) {
        const SavedCompany sound = SavedWith(job);
        const std::string id = prefix + std::string("ID_0");
        ASSERT_TRUE(sound.contains(id) && Accepted(sound)) << job;
        for (const auto& [tag, bytes] : sound) {
            // Leaves just the entries of the first record of this family; the rest of the save
            // stays sound.
            if (!tag.starts_with(prefix) || !tag.ends_with("_0")) continue;
            SavedCompany company = sound;
            // A float, so this tests the type only for entries that hold something else.
            company[tag] = AsSaved(0.5f);
            EXPECT_FALSE(Accepted(company)) << tag << " of another type";
            company.erase(tag);
            // A save without the ID entry still passes, as does one that lacks a later value.
            // Erasing the entry also removes the wrong type set above, so this is the single flaw
            // left.
            EXPECT_EQ(Accepted(company), tag == id || later.contains(tag)) << "without " << tag;
        }
    }
}

TEST_F(TaskRecords, OutOfRangeAreRefusedAndTheRunningCompanyStays) {
    const struct {
        const char *job, *tag;
        int value;
    } cases[] = {{"Research", "forschung_typ_0", 5},   {"Research", "forschung_slot_0", -1},
                 {"Fans", "fanaktion_typ_0", 6},       {"Training", "training_slot_0", 1000},
                 {"Marketing", "marketing_typ_0", -1}, {"Sound", "sound_typ_0", 6},
                 {"Patch", "patch_ID_0", -1}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.tag);
        SavedCompany company = SavedWith(c.job);
        // Copied before the value is changed, so it describes the company that keeps running.
        const SavedCompany running = company;
        company.at(c.tag) = AsSaved(c.value);
        Forge(forged, company);
        player.open(M::loadList);
        // Goes through the menu, as Accepted would only check the file and show nothing of what a
        // refused load does to the company.
        player.pressRow(forged);
        EXPECT_EQ(player.mS->menuState, M::saveCorrupted);
        SitThrough(player);
        EXPECT_SAME(Saved(1), running);
    }
}

TEST_F(TaskRecords, ThatLeadNowhereLeaveNothingBehind) {
    const SavedCompany sound = SavedWith("Patch");
    for (const char* link : {"patch_ID_0", "patch_roomID_0", "patch_gameID_0"}) {
        SCOPED_TRACE(link);
        SavedCompany company = sound;
        // The value passes the check of the file but is meant to match no ID, so loading itself
        // has to drop the patch. Each link is broken alone, starting from the sound save.
        company.at(link) = AsSaved(77);
        Load(company);
        EXPECT_EQ(CountTasks(), 0u);
        EXPECT_FALSE(RoomOf(development).IsOnWork());
        // A patch that is dropped must not have taken any bugs away.
        EXPECT_EQ(GameNamed("Star Plumber").pointsBugs, 200);
    }

    // Copies record 0 to record 1 by changing the last character of each tag, ID included. One of
    // the two must go.
    SavedCompany twice = sound;
    for (const auto& [tag, bytes] : sound)
        if (tag.starts_with("patch_")) twice[tag.substr(0, tag.size() - 1) + "1"] = bytes;
    Load(twice);
    EXPECT_EQ(CountTasks(), 1u);

    SavedCompany course = SavedWith("Training");
    // Read while the course that SavedWith began is running, before the forged company is loaded.
    const int64_t price = player.mS->mb[AusgabenTraining];
    // Points far below zero must not raise the refund above the price of the course.
    course.at("training_trainingpunkte_0") = AsSaved(-1'000'000);
    Load(course);
    const int64_t money = player.mS->money;
    ChooseOption(player, RoomOf(training), "Abbrechen");
    EXPECT_EQ(player.mS->money - money, price);
}

TEST_F(TaskRecords, OfARoomThatIsLeftOutFindAnother) {
    roomScript& room = Begin(JobNamed("Game"));
    // Kept as a number, to look for the room after loading.
    const int id = room.ID;
    room.posX = room.doorX = room.doorZ = 0; // off the grid
    Load(Saved(forged));
    EXPECT_FALSE(world().find<roomScript>(id));
    ChooseOption(player, RoomOf(development, 1), "ProjektAbbrechen");
    player.press("JA");
    // Once the moved game is cancelled, the same room must be at work on Sofa Safari, another
    // project of the company.
    EXPECT_EQ(RoomOf(development, 1).workID, GameNamed("Sofa Safari").ID);
}

} // namespace
