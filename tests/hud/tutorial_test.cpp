/*
 * Plays the tutorial through the game's own dialogs: a Pupil founds a company and does what the
 * highlight asks until tutorialScript has reached a wanted step. The tests lead it there and then
 * make a mistake, click on something that has to wait, move, load a company or end the tutorial.
 * Afterwards they compare the step number with the expected one, and often follow the highlight
 * again. FollowTo is thus both the way to a starting point and the proof that there is a way on.
 */
#include "building/buildObjectScript.hpp"
#include "building/construction.hpp"
#include "building/furnishing.hpp"
#include "company/states/building.hpp"
#include "company/states/concept.hpp"
#include "company/states/messages.hpp"
#include "company/states/release.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/canvas.hpp"
#include "games/gameScript.hpp"
#include "games/newGameScript.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/roomButton.hpp"
#include "hud/tutorialGuide.hpp"
#include "interface/canvasScript.hpp"
#include "interface/overWorld.hpp"
#include "market/publisherScript.hpp"
#include "player.hpp"
#include "research/engineScript.hpp"
#include "robot/gameMoves.hpp"
#include "robot/inspect.hpp"
#include "robot/moves.hpp"
#include "robot/randomPlayer.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "text/loadTextFiles.hpp"
#include "text/textScript.hpp"

namespace {

namespace M = MenuState;
using T = tutorialScript;

struct Pupil : Player {
    explicit Pupil(const char* difficulty = "Normal", const char* year = "1980", uint64_t seed = 1,
                   glm::ivec2 pixels = {1280, 720})
        : Player(seed, pixels) {
        // Comes before found(), since the tutorial starts with the founding of a company.
        tutored = true;
        found("Interstellar Moonbase", difficulty, year);
    }

    // False if it gets no further.
    bool FollowTo(int step) {
        // The limit turns a dead end into a false result instead of an endless loop. A step that
        // has already been reached or passed needs no move and gives true, and a tutorial that
        // ended too early gives false.
        for (int moves = 0; moves < 150 && tutorial->Runs() && tutorial->stepNumber < step; ++moves)
            FollowHighlight(*this);
        return tutorial->stepNumber >= step;
    }

    Main<tutorialScript> tutorial;
};

characterScript& Boss() {
    return *world().find<characterScript>(characterScript::player);
}

// Once in each language, which takes it through all sixteen starts as well.
struct Tutorial : testing::TestWithParam<size_t> {};

TEST_P(Tutorial, LeadsToTheFirstReviewByItsHighlightsAlone) {
    constexpr const char *difficulties[] = {"Easy", "Normal", "Hard", "Legendary"},
                         *years[] = {"1980", "1990", "2000", "2010"};
    // The parameter picks everything. 6, for instance, gives the third difficulty, "Hard", the
    // year 6 / 4 % 4 = 1, "1990", the wide screen as it is even, and the largest interface as it
    // is a multiple of 3. 16 and 17 repeat the starts of 0 and 1 in other languages.
    const glm::ivec2 screen = GetParam() % 2 ? glm::ivec2(1024, 768) : glm::ivec2(1280, 720);
    Pupil pupil(difficulties[GetParam() % 4], years[GetParam() / 4 % 4], 1, screen);
    pupil.speak(languages[GetParam()].code);
    const bool cramped = GetParam() % 3 == 0; // the largest interface leaves the note little room
    if (cramped) pupil.mS->guiSize = 0;
    for (int step = 0; step <= T::farewell; ++step) {
        ASSERT_TRUE(pupil.FollowTo(step))
            << "stuck at " << pupil.tutorial->stepNumber << " in " << MenuState::NameOf(pupil.mS->menuState);
        pupil.wait(0.3f);
        Inspect(pupil);
        // The checks below are about the note that goes with a highlight. The farewell has a note
        // of its own.
        if (step == T::farewell) break;
        Widget& note = *Main<tutorialGuide>()->tutorialObject;
        const auto isFree = [&](Widget& other) {
            // The other widget may lie on a canvas of another scale, so its area is first put into
            // the units of the note's canvas.
            return AreaOn(*note.canvas(), other).common(note.area()).empty();
        };
        // Empty where the step points at the floor or at nothing. Then there is no widget to
        // cover.
        const Ref<Widget> target = Main<tutorialGuide>()->target.widget;
        EXPECT_TRUE(!target || isFree(*target)) << "covered at " << step;
        EXPECT_TRUE(cramped || isFree(Main<interfaceScript>()->interface_Objects[Hud::date])) << step;
    }
    const gameScript& game = *Main<newGameScript>()->gS_;
    EXPECT_TRUE(game.review);
    // Following the highlight alone must also give a sensible game: a topic that suits the genre,
    // and the right audience.
    EXPECT_TRUE(Main<loadTextFiles>()->IsThemaPassend(game.thema, game.maingenre));
    EXPECT_TRUE(game.GetZielgruppe(game.maingenre, game.zielgruppe));
    EXPECT_EQ(pupil.mS->kredit, pupil.mS->kreditLimit);

    EXPECT_FALSE(pupil.mS->freischaltungRoomForschung) << "nobody would have read how to use it";
    EXPECT_EQ(pupil.mS->gameSpeed, 0) << "the studio waits for the farewell";
    pupil.escape();
    EXPECT_FALSE(Main<tutorialGuide>()->lastNote->shown()) << "it would lie on the options";
    pupil.closeDialog();
    pupil.wait(0.1f);
    // Both ways to dismiss the farewell get their turn, the highlight with even parameters and the
    // Return key with odd ones.
    if (GetParam() % 2 == 0)
        FollowHighlight(pupil);
    else
        pupil.key(SDLK_RETURN);
    EXPECT_FALSE(pupil.tutorial->Runs());
    // The unlock that was held back comes up as soon as the tutorial has ended. The research room
    // counts as unlocked once that dialog is through.
    EXPECT_EQ(pupil.mS->menuState, M::unlocked);
    SitThrough(pupil);
    EXPECT_TRUE(pupil.mS->freischaltungRoomForschung);
    ChooseOption(pupil, RoomOf(RoomType::development), "Game");
    EXPECT_EQ(pupil.mS->menuState, M::wizardIdea);
}

// Each number is used as an index into `languages`, so the range must not be longer than that
// list.
INSTANTIATE_TEST_SUITE_P(Starts, Tutorial, testing::Range<size_t>(0, 18));

TEST(TutorialPath, HoldsTheDialogsAndTheClockAndCanBeEnded) {
    Pupil pupil;
    const WidgetList& hud = Main<interfaceScript>()->interface_Objects;
    EXPECT_TRUE(hud[Hud::roomsButton].interactable()) << "rooms";
    EXPECT_FALSE(hud[Hud::staffButton].interactable()) << "staff";
    EXPECT_FALSE(hud[Hud::optionsButton].interactable());
    // Neither key may do anything at this step: no staff dialog opens, and the clock stays at 0.
    pupil.key(SDLK_F3);
    pupil.key(SDLK_4);
    EXPECT_EQ(pupil.mS->menuState, M::none);
    EXPECT_EQ(pupil.mS->gameSpeedOrg, 0);

    const characterScript& boss = Boss();
    const glm::vec3 hall = boss.object().position();
    // Draws a selection three units to either side of where the boss stood at first. The same drag
    // is tried twice: while furniture is due it must grab nobody, and when the boss is to be
    // picked up it has to work.
    const auto pullBandOverBoss = [&] { pupil.drag(hall - glm::vec3(3, 0, 0), hall + glm::vec3(3, 0, 0)); };
    ASSERT_TRUE(pupil.FollowTo(T::openFurniture));
    pullBandOverBoss();
    EXPECT_FALSE(boss.grabbed);
    ASSERT_TRUE(pupil.FollowTo(T::pickUpBoss));
    pullBandOverBoss();
    EXPECT_TRUE(boss.grabbed);
    EXPECT_EQ(pupil.tutorial->stepNumber, T::putDownBoss);
    pupil.click(hall);
    EXPECT_FALSE(boss.grabbed);
    pupil.mS->grabEmployees = false;

    ASSERT_TRUE(pupil.FollowTo(T::choosePlatform));
    for (const char* way : {"BACK", "CANCEL"})
        EXPECT_FALSE(pupil.ui.takesClick(pupil.widget(way))) << way;
    for (const char* word : {"JA", "OK"}) {
        pupil.press(word);
        EXPECT_EQ(pupil.tutorial->stepNumber, T::choosePlatform) << "no platform was chosen";
    }

    // "CANCEL" took no click a moment ago. With the tutorial ended it does, and the unfinished
    // project is dropped, which leaves the room without work.
    pupil.pressAll({"End Tutorial", "CANCEL"});
    EXPECT_EQ(pupil.mS->menuState, M::none);
    EXPECT_FALSE(RoomOf(RoomType::development).IsOnWork());
    pupil.frame();
    EXPECT_TRUE(pupil.sees("the bank has lent you"));
}

// At each step the player does something else first. The tutorial goes on from where that has led.
TEST(TutorialPath, ForgivesMistakes) {
    // Starts from the corner of the floor that is highlighted, so it works only at a step that
    // points at a floor. Both corner cells belong to the room: an extent of {2, 4} is three cells
    // by five.
    const auto draw = [](glm::ivec2 extent) {
        return [extent](Pupil& pupil) {
            const glm::ivec2 corner = Main<tutorialGuide>()->target.floor->low;
            pupil.drag(PlaceOf(corner), PlaceOf(corner + extent));
        };
    };
    const auto clickHall = [](Pupil& pupil) { pupil.click(PlaceOf(Main<floorPlan>()->bounds.high - 3)); };
    const auto buyForHall = [&](Pupil& pupil) {
        clickHall(pupil);
        clickHall(pupil);
    };
    const auto closeAll = [](Pupil& pupil) {
        for (int i = 0; i < 3; ++i)
            pupil.escape();
    };
    const struct {
        const char* what;
        int step;
        std::function<void(Pupil&)> mistake;
        // The step expected right after the mistake. Closing everything at startProject falls back
        // to openOptions, as the options have to be opened again, while at drawRoom the number
        // stays the same.
        int after;
    } cases[] = {
        {"a room three cells wide", T::drawRoom, draw({2, 4}), T::drawRoom},
        {"a room three cells deep", T::drawRoom, draw({4, 2}), T::drawRoom},
        {"the smallest room", T::drawRoom, draw({2, 2}), T::drawRoom},
        {"a desk in the hall", T::placeDesk, buyForHall, T::placeDesk},
        {"more desks than one", T::stopPlacing, buyForHall, T::stopPlacing},
        {"the boss in the hall", T::putDownBoss, clickHall, T::pickUpBoss},
        {"no option", T::startProject, closeAll, T::openOptions},
        {"no list of rooms", T::chooseRoom, closeAll, T::chooseRoom},
        {"no room", T::drawRoom, closeAll, T::drawRoom},
        {"no door", T::placeDoor, closeAll, T::placeDoor},
        {"no furniture", T::openDesks, closeAll, T::openDesks},
        {"no desk", T::chooseDesk, closeAll, T::chooseDesk},
        {"a desk too many", T::placeDesk, closeAll, T::placeDesk},
        {"no idea", T::fillIdea, closeAll, T::fillIdea},
        {"a genre out of fashion, before the topic", T::fillIdea,
         [](Pupil& pupil) {
             // Takes the first genre and then makes that very one unpopular, so a choice already
             // made turns into a bad one. The step must not count as done.
             pupil.press("MAINGENRE");
             pupil.pressRow(0);
             pupil.mS->trendGenreAnti = Main<newGameScript>()->gS_->maingenre;
         },
         T::fillIdea},
        {"no platform", T::choosePlatform, closeAll, T::choosePlatform},
        {"no features", T::chooseFeatures, closeAll, T::chooseFeatures},
        {"nobody at work", T::letTimeRun,
         [&](Pupil& pupil) {
             // Sends the boss to the hall by way of the staff list, which is still open to the
             // player while time runs. The studio is then without anyone to work.
             pupil.pressAll({"PERSONAL", "ANSICHT", "The Boss", "SELECT"});
             clickHall(pupil);
         },
         T::pickUpBoss},
    };
    for (const auto& test : cases) {
        Pupil pupil;
        ASSERT_TRUE(pupil.FollowTo(test.step)) << test.what;
        test.mistake(pupil);
        EXPECT_EQ(pupil.tutorial->stepNumber, test.after) << test.what;
        // The right number isn't enough: from there the highlight has to lead on to the release.
        // Each case has a Pupil of its own, so no mistake adds to another.
        EXPECT_TRUE(pupil.FollowTo(T::release)) << test.what << ", stuck at " << pupil.tutorial->stepNumber;
    }
}

TEST(TutorialPath, SaysWhatHasToWait) {
    const auto clickOn = [](size_t button) {
        // Looks the interface up only when the click is made, since each case gets its building
        // after this table has been filled.
        return [button](Pupil& pupil) { pupil.clickOn(Main<interfaceScript>()->interface_Objects[button]); };
    };
    const struct {
        const char* what;
        int step;
        std::function<void(Pupil&)> click;
    } cases[] = {
        {"the bank", T::openRooms, clickOn(Hud::bankButton)},
        {"the list of unlocks", T::openRooms, clickOn(Hud::unlockAnimation)},
        {"another room", T::chooseRoom, [](Pupil& pupil) { pupil.clickOn(pupil.widget("Furnish")); }},
        {"the way out", T::drawRoom, [](Pupil& pupil) { pupil.clickOn(pupil.widget("NEIN")); }},
        {"the boss", T::openFurniture,
         [](Pupil& pupil) { pupil.click(Boss().object().position() + glm::vec3(0, 0.6f, 0)); }},
        {"the options of the studio", T::letTimeRun,
         [](Pupil& pupil) {
             // Goes through the buttons of all rooms and clicks only the one that belongs to the
             // studio.
             pupil.mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& over) {
                 if (over.rS_ == &RoomOf(RoomType::development)) pupil.clickOn(*over.button);
             });
         }},
        {"the desk", T::letTimeRun,
         [](Pupil& pupil) {
             const objectScript& desk = *RoomOf(RoomType::development).objectScripts.at(0);
             pupil.click(desk.object().position() + glm::vec3(0, 0.7f, 0));
         }},
    };
    for (const auto& test : cases) {
        Pupil pupil;
        ASSERT_TRUE(pupil.FollowTo(test.step)) << test.what;
        // Kept for comparison: a refused click may neither open a dialog nor close the one that is
        // open.
        const int state = pupil.mS->menuState;
        test.click(pupil);
        EXPECT_TRUE(pupil.sees("Not yet!")) << test.what;
        EXPECT_EQ(pupil.mS->menuState, state) << test.what;
        // The list of unlocks is no menu state, so the comparison above wouldn't notice it.
        EXPECT_FALSE(Main<interfaceScript>()->interface_Objects[Hud::unlockPanel].shown());
        pupil.wait(5);
        EXPECT_FALSE(pupil.sees("Not yet!")) << test.what;
        EXPECT_FALSE(Main<tutorialGuide>()->tutorialObject->playing()) << test.what;
    }
}

TEST(TutorialPath, NeverComesToALoadedCompany) {
    Player veteran;
    veteran.found("Moonbase");
    veteran.save("Slot 1");
    // Loads once out of the running company and once from the title.
    for (const bool fromTitle : {false, true}) {
        if (fromTitle) {
            veteran.escape();
            veteran.pressAll({"Back to the title", "JA"});
            veteran.untilLoaded();
        }
        preferences().set("tutorialDeaktivieren", 0); // for a company that was founded since
        veteran.load("Slot 1");
        EXPECT_EQ(veteran.mS->companyName, "Moonbase");
        EXPECT_FALSE(Main<tutorialScript>()->Runs());
        // A company in the tutorial owes the bank its whole credit. A loaded one must not be given
        // that loan.
        EXPECT_EQ(veteran.mS->kredit, 0);
    }
}

// The rooms have stayed behind, and new ones cost money.
TEST(TutorialPath, GoesOnAfterMoving) {
    for (const bool rich : {true, false}) {
        Pupil pupil("Easy");
        ASSERT_TRUE(pupil.FollowTo(T::letTimeRun));
        MoveTo(pupil, 1);
        // Too little for a new room. Instead of pointing at something that can't be paid, the
        // tutorial goes straight to its farewell; with money it begins again at the rooms.
        if (!rich) pupil.mS->money = 100;
        pupil.frame();
        EXPECT_EQ(pupil.tutorial->stepNumber, rich ? T::openRooms : T::farewell);
        EXPECT_TRUE(pupil.FollowTo(T::farewell)) << "stuck at " << pupil.tutorial->stepNumber;
    }
}

TEST(TutorialPath, ClearsTheViewOfWhatItPointsAt) {
    Pupil pupil;
    const WidgetList& hud = Main<interfaceScript>()->interface_Objects;
    const Widget& highlight = *Main<tutorialGuide>()->highlight;
    // The key is held by hand so that the loop can stop in the very frame in which the dialog
    // starts to open. pupil.key might already be past it.
    pupil.input.key(SDLK_F1, true);
    while (pupil.mS->menuState != M::roomCatalogue)
        pupil.frame();
    pupil.input.key(SDLK_F1, false);
    pupil.frame();
    EXPECT_FALSE(highlight.shown()) << "the dialog is only opening";
    pupil.wait(0.3f);
    EXPECT_TRUE(highlight.shown());

    ASSERT_TRUE(pupil.FollowTo(T::letTimeRun));
    pupil.clickOn(hud[Hud::unlockAnimation]);
    EXPECT_TRUE(hud[Hud::unlockPanel].shown());
    // Takes the boss out of the studio without the player's doing. The tutorial then has something
    // to point at again, so it closes the list that was allowed until now, and refuses the next
    // click on it.
    Boss().ChangeRoom(0);
    pupil.wait(0.1f);
    EXPECT_TRUE(highlight.shown());
    EXPECT_FALSE(hud[Hud::unlockPanel].shown());
    pupil.clickOn(hud[Hud::unlockAnimation]);
    EXPECT_FALSE(hud[Hud::unlockPanel].shown());
    EXPECT_TRUE(pupil.sees("Not yet!"));
}

TEST(TutorialPath, LeavesTheFiguresOfTheGameInView) {
    Pupil pupil;
    pupil.mS->guiSize = 0; // the note lies over the building
    ASSERT_TRUE(pupil.FollowTo(T::letTimeRun));
    pupil.wait(1);
    Widget& note = *Main<tutorialGuide>()->tutorialObject;
    // Counted so that the test can't pass for want of a visible panel. There has to be exactly
    // one.
    int panels = 0;
    pupil.mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& over) {
        if (!over.panel->visible()) return;
        ++panels;
        EXPECT_TRUE(AreaOn(*note.canvas(), *over.panel).common(note.area()).empty());
    });
    EXPECT_EQ(panels, 1);
}

TEST(TutorialPath, LeavesRoomForTheNextDesksAndRooms) {
    Pupil pupil;
    ASSERT_TRUE(pupil.FollowTo(T::stopPlacing));
    // At this step the next desk is already in the player's hand. It serves as the measure of what
    // else fits.
    const objectScript& ghost = *Main<buildObjectScript>()->oS_;
    const roomScript& studio = RoomOf(RoomType::development);
    int more = 0;
    for (const int turn : {0, 90}) {
        ghost.object().turn({0, turn, 0});
        CellsOf(studio).each([&](glm::ivec2 cell) {
            // Fits takes a shift and not a place: the cell to be tried less the one where the
            // ghost is now.
            if (!Fits(ghost, cell - CellOf(ghost.object().position()))) return;
            // Puts the desk down at once, so that the cells after it are tried against a fuller
            // room and the same floor isn't counted twice.
            PutFurniture(ghost.typ, cell, turn, studio.ID);
            ++more;
        });
    }
    EXPECT_GE(more, 2);

    bool another = false;
    Main<floorPlan>()->bounds.each([&](glm::ivec2 cell) {
        // One place is enough, and `|=` keeps it whatever the later cells say.
        another |= CanBuild(RoomType::development, {cell, cell + 4});
    });
    EXPECT_TRUE(another);
}

TEST(TutorialPath, PointsAtThePublisherWhoBringsInTheMost) {
    const struct {
        const char* what;
        void (*change)(publisherScript&);
    } cases[] = {
        {"its customers", [](auto& one) { one.genre = Main<newGameScript>()->gS_->maingenre; }},
        {"its power", [](auto& one) { one.marktDominanz = 3; }},
        {"its pay, for all the power of others", [](auto& one) { one.anteil = 14; }},
    };
    Pupil pupil;
    ASSERT_TRUE(pupil.FollowTo(T::seekPublisher));
    for (publisherScript& one : world().all<publisherScript>()) {
        // With no demand on quality, none of them is ruled out, and all start equal: the same pay
        // and power, and a genre that isn't the game's.
        one.mindestSpielspass = 0;
        one.anteil = 10;
        one.marktDominanz = 1;
        one.genre = Main<newGameScript>()->gS_->maingenre + 1;
    }
    // The changes add up, so the order of the cases matters. Publisher 3 wins by its genre, then 4
    // by its power over that, and at last 5 by its pay, though 3 and 4 still have their
    // advantages. `id` lives through the whole loop.
    for (int id = 3; const auto& best : cases) {
        publisherScript& publisher = *world().find<publisherScript>(id++);
        best.change(publisher);
        pupil.press("PUBLISHER");
        pupil.wait(0.3f);
        EXPECT_EQ(Main<tutorialGuide>()->target.widget->part("Name").text(), publisher.publisherName)
            << best.what;
        // Goes back from the list, so that the next press opens it anew with the changed figures.
        pupil.mS->menuState = M::releaseHub;
        pupil.wait(0.3f);
    }
}

// People can still be sent elsewhere through their list. It notices what then lacks.
TEST(TutorialPath, LeadsOnWhateverThePlayerDoesWhileTheGameIsMade) {
    const auto studio = []() -> roomScript& { return RoomOf(RoomType::development); };
    const struct {
        const char* what;
        std::function<void(Pupil&)> act;
        int after = T::letTimeRun;
    } cases[] = {
        {"sees what a room has finished",
         [&](Pupil& pupil) {
             pupil.mS->AddWorkDoneIcon(studio().ID, "Finished", {});
             pupil.frame();
             // The last child is the notice that was just added.
             pupil.clickOn(*Widget::of(
                 Main<interfaceScript>()->interface_Objects[Hud::workIcons].object().children().back()));
         }},
        {"moves the boss within the studio", [&](Pupil& pupil) { Carry(pupil, Boss(), studio()); }},
        {"sends the boss back to the office",
         [](Pupil& pupil) { Carry(pupil, Boss(), *world().find<roomScript>(roomScript::bossOffice)); },
         T::pickUpBoss},
        {"puts the boss where the game's figures hang",
         [&](Pupil& pupil) {
             glm::ivec2 behind{0};
             const Canvas& canvas = *pupil.mS->CanvasRoomButtons_->canvas();
             pupil.mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& over) {
                 if (over.rS_ != &studio()) return;
                 // Finds the floor that lies behind the panel on the screen: its middle in canvas
                 // units is turned into pixels, then into a point on the floor and into a cell. A
                 // click there has to reach the floor and not the panel.
                 behind = CellOf(FloorAt(AreaOn(canvas, *over.panel).middle() / canvas.unitsPerPixel()));
             });
             pupil.pressAll({"PERSONAL", "ANSICHT", "The Boss", "SELECT"});
             pupil.click(PlaceOf(behind));
         },
         T::pickUpBoss},
    };
    for (const auto& test : cases) {
        SCOPED_TRACE(test.what);
        Pupil pupil;
        ASSERT_TRUE(pupil.FollowTo(T::letTimeRun));
        pupil.mS->gameSpeedOrg = 2;
        pupil.frame();
        test.act(pupil);
        pupil.wait(0.1f);
        EXPECT_EQ(pupil.mS->menuState, M::none);
        // A click on a notice of finished work normally opens the options of its room. In the
        // tutorial it must not.
        EXPECT_FALSE(pupil.mS->showRoomOptions);
        EXPECT_EQ(pupil.tutorial->stepNumber, test.after);
        // The speed that the player chose is kept while the game is being made. When the tutorial
        // falls back to an earlier step it stops the clock.
        EXPECT_EQ(pupil.mS->gameSpeedOrg, test.after == T::letTimeRun ? 2 : 0);
        EXPECT_TRUE(pupil.FollowTo(T::farewell)) << "stuck at " << pupil.tutorial->stepNumber;
    }
}

TEST(TutorialPath, LeadsOutOfAQuestionWithoutAYes) {
    Pupil pupil("Normal", "1990");
    ASSERT_TRUE(pupil.FollowTo(T::fillIdea));
    pupil.pressAll({"LIZENZ", "BUY", "#0"});
    pupil.wait(0.3f);
    // The purchase asks whether it is meant. The highlight has to be on the refusal, which leads
    // back to the idea.
    EXPECT_EQ(Main<tutorialGuide>()->target.widget, &pupil.widget("NEIN"));
}

TEST(TutorialPath, HoldsTheLoanUntilItEnds) {
    Pupil pupil;
    ASSERT_TRUE(pupil.FollowTo(T::letTimeRun));
    pupil.press("BANK");
    Widget& repay = pupil.widget("Repay");
    EXPECT_FALSE(repay.interactable());
    // The tooltip gives the reason for the lock, so it has to go when the lock does.
    EXPECT_NE(repay.tooltip(), "");
    pupil.press("End Tutorial");
    EXPECT_EQ(repay.tooltip(), "");
    pupil.pressIn("Repay", "$100,000");
    EXPECT_EQ(pupil.mS->kredit, pupil.mS->kreditLimit - 100'000);
}

TEST(TutorialPath, CanBeEndedAtEveryStep) {
    for (int step = 0; step < T::farewell; ++step) {
        // A new company for each step, as the tutorial doesn't come back once it is ended. Leave
        // then shows that the player isn't caught in whatever dialog was open.
        Pupil pupil;
        ASSERT_TRUE(pupil.FollowTo(step));
        pupil.press("End Tutorial");
        EXPECT_FALSE(pupil.tutorial->Runs());
        EXPECT_TRUE(Leave(pupil)) << "at " << step;
    }
}

TEST(TutorialPath, LeadsBackFromTooLittleFocusAndTooManyLanguages) {
    Pupil pupil("Legendary");
    ASSERT_TRUE(pupil.FollowTo(T::setFocus));
    // Spoils two things at once, the weights and the number of languages. The highlight has to
    // lead back to both before the game can be started.
    pupil.slide("Weight 2", 0);
    pupil.pressAll({"SPRACHE", "SPRACHE"});
    pupil.mS->money = 126'000; // for the game, but not for every language
    EXPECT_TRUE(pupil.FollowTo(T::letTimeRun));
    EXPECT_TRUE(GameNamed("Game 1").startDevelopment);
}

// The first engine can't go online. One that the player has bought can, but has too many features.
TEST(TutorialPath, LeadsOnFromAnOnlineGame) {
    for (const bool shopped : {false, true}) {
        Pupil pupil("Legendary", "2000");
        ASSERT_TRUE(pupil.FollowTo(T::fillIdea));
        pupil.pressAll({"TYP", "Subscription Game"});
        for (engineScript& engine : world().all<engineScript>()) {
            // Without shopping every engine is passed over, and the project keeps the one it has.
            if (!shopped || !engine.features[Feature::online]) continue;
            engine.imBesitz = true;
            pupil.pressAll({"ENGINE", engine.engineName});
            break;
        }
        EXPECT_TRUE(pupil.FollowTo(T::farewell)) << "stuck at " << pupil.tutorial->stepNumber;
        // The bought engine can carry the subscription, so the player's choice stands. With the
        // first one the tutorial has to lead back to a retail game.
        EXPECT_EQ(Main<newGameScript>()->gS_->typ, shopped ? GameType::abo : GameType::retail);
    }
}

// Whatever the player does in between, there is a way on, or the tutorial has let go.
TEST(TutorialPath, HasNoDeadEnd) {
    for (int step = 1; step < T::farewell; step += 2) {
        Pupil pupil("Legendary", "1980", uint64_t(step));
        ASSERT_TRUE(pupil.FollowTo(step));
        // The step is the seed as well, so the steps get different nonsense, but the same in each
        // run.
        RandomPlayer fool(pupil, uint64_t(step));
        for (int i = 0; i < 25; ++i)
            fool.act();
        // Any of three outcomes will do. Outside the building there is nothing to follow, so that
        // is asked first. Runs() comes last because following the highlight may itself end the
        // tutorial.
        EXPECT_TRUE(!pupil.mS->InBuilding() || pupil.FollowTo(T::farewell) || !pupil.tutorial->Runs())
            << "from " << step << ", stuck at " << pupil.tutorial->stepNumber << " in "
            << MenuState::NameOf(pupil.mS->menuState);
    }
}

} // namespace
