/*
 * Checks rooms the way a player meets them: it opens their lists, presses their buttons, and reads
 * what is shown or what has changed in the company. Most tests share a fixture whose game sits in
 * an unstaffed room, so it stands still until a test pushes it on by Finish or by setting its
 * fields. The first tests are about the options, the next about the signs and panels over the
 * rooms, then come rooms that move jobs or help each other, and at the end the effect of finished
 * work on a game. After a direct change the tests let frames pass or call SitThrough before they
 * look, so that the company can react.
 */
#include "building/construction.hpp"
#include "building/objectScript.hpp"
#include "company/states/release.hpp"
#include "company/states/rooms.hpp"
#include "development/quality.hpp"
#include "development/studios.hpp"
#include "development/updates.hpp"
#include "engine/view/camera.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/roomButton.hpp"
#include "hud/roomOptions.hpp"
#include "hud/roomStatus.hpp"
#include "interface/overWorld.hpp"
#include "player.hpp"
#include "research/engineScript.hpp"
#include "research/trainingScript.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "rooms/roomTask.hpp"
#include "staff/characterScript.hpp"

// What rooms offer, how they work together, and what their work does to a game.

namespace {

using namespace RoomType;

// Finds the entry by name in the list in the world, so OpenOptions has to come first for the room
// in question.
Widget& InList(const char* name) {
    return world().find("Room Options")->get<Widget>()->part(name);
}

// Every kind of room, and a game in the third for development, where nobody works.
struct Rooms : testing::Test {
    Rooms() {
        Grow(player, Growth::staff);
        game = StartGame(player, RoomOf(development, 2), {.name = "Slow"});
        SitThrough(player);
    }
    // Hands over the whole amount of work at once. The room must have a task, as the pointer isn't
    // checked; afterwards it may have none or already the next one.
    void Finish(const roomScript& room) {
        room.JobAs<RoomTask>()->Entwicklung(float(room.JobAs<RoomTask>()->punkteMax));
        SitThrough(player);
    }
    // Takes the last child as the newest notice. There must be at least one, since the last
    // element of an empty list can't be read.
    std::string LastNotice() const {
        const Object& icons = Main<interfaceScript>()->interface_Objects[Hud::workIcons].object();
        return icons.children().back()->get<Widget>()->tooltip();
    }

    // Declared before the game, so it is built first and destroyed last: the reference goes before
    // the company it points into.
    Player player;
    Ref<gameScript> game;
};

// ---- Options

TEST_F(Rooms, OfferWhatTheirKindCanDo) {
    const char *all = "Rename Resize Personal Lock Pause RemoveRoom ",
               *unstaffed = "Rename Resize RemoveRoom ";
    const char* business = "Lizenz DevKit Kopierschutz Engine Publishing VomMarktNehmen Koordinieren ";
    // Options are the words particular to a room, small those of the six common buttons that can
    // be pressed. Both strings are gathered with a blank after each word, so the expected ones end
    // in a blank too.
    const auto expect = [&](const roomScript& room, const char* options, const char* small) {
        OpenOptions(player, room);
        std::string listed, usable;
        for (const RoomOption* option : OptionsOf(room))
            listed += std::string(option->word) + " ";
        for (const char* button : {"Rename", "Resize", "Personal", "Lock", "Pause", "RemoveRoom"})
            if (InList(button).interactable()) usable += button + std::string(" ");
        EXPECT_EQ(listed, options) << room.ShownName();
        EXPECT_EQ(usable, small) << room.ShownName();
    };
    const std::tuple<int, const char*, const char*> cases[] = {
        {development, "Game Engine Auftragsarbeit Nachfolger GameUpdate SuppDevelopment ", all},
        {office, business, "Rename Resize Personal Lock RemoveRoom "},
        {research, "Genre Feature Thema Sonstiges Konsole ", all},
        {production, "Produce Preis Auftrag Budget ", "Rename Resize Pause RemoveRoom "},
        {marketing, "Marketing ", all},
        {support, "Support ", all},
        {toilet, "", unstaffed},
        {breakRoom, "", unstaffed},
        {motionCapture, "Motion ", all},
        {server, "AboPreis Runterfahren F2P F2P_To_MMO ", unstaffed},
        {qualityAssurance, "Bugs Spielbericht Gameplay ", all},
        {warehouse, "RestVerkauf ", unstaffed},
        {training, "Training ", all},
        {sound, "Sound ", all},
        {grafik, "Grafik ", all},
        {console, "NeueKonsole Preis VomMarktNehmen ", all}};
    for (const auto& [typ, options, small] : cases)
        expect(RoomOf(typ), options, small);
    // Found by its ID, because it offers the same business options as an ordinary office and
    // differs in the common buttons: just Rename can be used.
    expect(*world().find<roomScript>(roomScript::bossOffice), business, "Rename ");
    // The list of the boss's office is still open here. The option is listed there but can't be
    // chosen.
    EXPECT_FALSE(InList("Koordinieren").interactable());
}

TEST_F(Rooms, AreCalledByTheirKindUntilThePlayerNamesThem) {
    const roomScript& room = RoomOf(research);
    // Returns the heading of a list opened after the change, not the one in which the name was
    // chosen.
    const auto rename = [&](const char* name) {
        ChooseOption(player, room, "Rename");
        player.type("Name", name);
        player.press("JA");
        OpenOptions(player, room);
        return InList("Room Name").text();
    };
    EXPECT_EQ(rename("Think Tank"), "Think Tank");
    EXPECT_TRUE(InList("Room Kind").shown());
    // Typing the very name of the kind hides the line for the kind, which would say the same thing
    // twice.
    EXPECT_EQ(rename("Research Room"), "Research Room");
    EXPECT_FALSE(InList("Room Kind").shown());
    // An empty name gives the room back the name of its kind, and that one follows the language,
    // as the next check shows.
    EXPECT_EQ(rename(""), "Research Room");
    player.speak("GER");
    EXPECT_EQ(room.ShownName(), "Forschungsraum");
}

TEST_F(Rooms, KeepAnOpenListTrueToTheirJob) {
    roomScript& room = RoomOf(development);
    OpenOptions(player, room);
    // Taken while the room is idle. It stands for an entry that the player still sees when a job
    // arrives.
    const RoomOption* newGame = OptionsOf(room).front();
    // Both ends of the link are cut, the room's and the game's. The idle room must then take up
    // the game while its list is open.
    RoomOf(development, 2).workID = game->roomID = -1; // it looks for a room, as after a move
    player.wait(0.1f);
    ASSERT_EQ(room.workID, game->ID);
    EXPECT_TRUE(player.sees("Project info"));
    // The old entry is chosen although it no longer fits; it must not begin a new game over the
    // one that has just moved in.
    newGame->Choose(room);
    EXPECT_EQ(room.workID, game->ID);
}

TEST_F(Rooms, SayWhyAnOptionIsLocked) {
    const struct {
        int typ;
        const char* word;
        // A pointer to a member, so one loop can switch off a different unlock in each case. It is
        // switched on again at the end of the case, since the cases share one company.
        bool Unlocks::*unlock;
        // The index of the text that names what is needed; the lock must give exactly that text.
        int reason;
    } cases[] = {{development, "Engine", &Unlocks::freischaltungEngine, 1},
                 {development, "Nachfolger", &Unlocks::freischaltungNachfolger, 2},
                 {office, "DevKit", &Unlocks::freischaltungDevKits, 3},
                 {office, "Kopierschutz", &Unlocks::freischaltungKopierschutz, 4},
                 {office, "Lizenz", &Unlocks::freischaltungLizenz, 6},
                 {office, "Publishing", &Unlocks::freischaltungRoomProduktion, 10}};
    for (const auto& c : cases) {
        OpenOptions(player, RoomOf(c.typ));
        EXPECT_TRUE(InList(c.word).interactable()) << c.word;
        const auto options = OptionsOf(RoomOf(c.typ));
        // Dereferenced twice: once for the iterator, once for the pointer to the option that it
        // yields.
        const RoomOption& option = **std::ranges::find(options, c.word, &RoomOption::word);
        *player.mS.*c.unlock = false;
        EXPECT_EQ(option.Lock(RoomOf(c.typ)),
                  "To unlock this: " + Main<textScript>()->freischaltung_Short[c.reason]);
        // Called directly, past the button. A locked option has to refuse by itself and open no
        // menu.
        option.Choose(RoomOf(c.typ));
        EXPECT_EQ(player.mS->menuState, MenuState::none) << c.word;
        *player.mS.*c.unlock = true;
    }
}

TEST_F(Rooms, LetNobodyLoseTheirServerUnasked) {
    roomScript& servers = RoomOf(server);
    // With no players on the server, choosing it turns the room off and on again without a
    // question.
    const auto choose = [&] { ChooseOption(player, servers, "Runterfahren"); };
    choose();
    EXPECT_TRUE(servers.serverOffline);
    choose();
    EXPECT_FALSE(servers.serverOffline);

    // From here on there is somebody to lose, so shutting down and removing the room both have to
    // ask and name the number. NEIN must change nothing; only the last JA shuts the server down.
    servers.serverVerbraucht = 168069;
    choose();
    EXPECT_TRUE(player.sees("168,069"));
    player.press("NEIN");
    EXPECT_FALSE(servers.serverOffline);
    ChooseOption(player, servers, "RemoveRoom");
    EXPECT_TRUE(player.sees("168,069"));
    player.press("NEIN");
    choose();
    player.press("JA");
    EXPECT_TRUE(servers.serverOffline);
}

TEST_F(Rooms, PayBackWhatIsNotWorkedOffYet) {
    // Returns what the money gained by cancelling. The project asks first, while the course is
    // cancelled at once, so JA is pressed just where the question is open.
    const auto refund = [&](const roomScript& room, const char* word) {
        const int64_t money = player.mS->money;
        ChooseOption(player, room, word);
        if (player.mS->menuState == MenuState::cancelProject) player.press("JA");
        return player.mS->money - money;
    };
    engineScript& engine = engineScript::Create(RoomOf(development, 1).ID, nullptr);
    // Three of eight points are 37.5 percent. The expected 7732 fits a cost taken in whole
    // hundreds: 123 times 37.5 is 4612.5, which leaves 7732.5 of 12345, cut to 7732. An exact five
    // eighths would be 7715.
    engine.devKosten = 12345;
    engine.arbeitspunkteMax = 8;
    engine.arbeitspunkte = 3;
    EXPECT_EQ(refund(RoomOf(development, 1), "ProjektAbbrechen"), 7732);

    Main<trainingScript> courses;
    courses->training_preis[0] = 5000;
    courses->training_needpoints[0] = 10;
    courses->SetTraining(RoomOf(training).ID, 0, false);
    // Three of ten points are done, so three tenths of 5000 are lost and 3500 come back.
    RoomOf(training).JobAs<RoomTask>()->punkte = 3;
    EXPECT_EQ(refund(RoomOf(training), "Abbrechen"), 3500);
}

TEST_F(Rooms, HaveNothingInFrontOfTheirOptions) {
    player.mS->guiSize = 0;
    // Fills the screen with several notices, which could lie over an open list.
    for (int i = 0; i < 5; ++i)
        player.mS->AddWorkDoneIcon(RoomOf(toilet).ID, "Finished", Picture("Icons/bug"));
    // The leading colons reach the function; inside this fixture the bare name means the fixture
    // itself.
    for (roomScript& room : ::Rooms()) {
        // Leaves out the rooms whose Lock button can't be pressed.
        if (!room.TakesStaff() || room.ID == roomScript::bossOffice) continue;
        OpenOptions(player, room);
        // A click at the button's place on the screen: anything lying in front would take it, and
        // the room would stay unlocked.
        player.clickOn(InList("Lock"));
        EXPECT_TRUE(room.lock) << room.ShownName();
    }
}

// ---- What floats over them

TEST_F(Rooms, SayThatNobodyDoesTheirWork) {
    // Both must hold: there is something to describe, and it is marked as unstaffed. A room
    // without a job therefore doesn't count as lacking staff.
    const auto lacksStaff = [](const roomScript& room) {
        RoomStatus status;
        return status.Describe(room) && status.unstaffed;
    };
    roomScript& empty = RoomOf(development, 2);
    EXPECT_TRUE(lacksStaff(empty));
    Hire(player, empty);
    player.wait(1);
    EXPECT_FALSE(lacksStaff(empty));
    // The person hired above stays, yet without a desk the room must again say that nobody works
    // there.
    for (const Ref<objectScript>& piece : empty.objectScripts)
        if (piece->isDesk) piece->object().destroy();
    EXPECT_TRUE(lacksStaff(empty)) << "there is no desk";
    // Gives the office a room to serve. With that it has work of its own and must show that it
    // lacks staff.
    empty.Koordinieren(RoomOf(office));
    EXPECT_TRUE(lacksStaff(RoomOf(office)));
}

TEST_F(Rooms, KeepTheirSignsAndPanelsApartAtEveryZoom) {
    player.mS->gameSpeedOrg = 0;
    // A finished game brings the release button to its room, which the loop below expects in that
    // room alone.
    game->fertig = true;
    player.wait(0.1f);
    SitThrough(player);
    const roomScript& finished = RoomOf(development, 2);
    for (const auto& [zoom, guiSize] : {std::pair(5.f, 300), {15.f, 300}, {25.f, 300}, {25.f, 0}}) {
        SCOPED_TRACE(testing::Message() << "zoom " << zoom << ", interface size " << guiSize);
        player.mS->guiSize = guiSize;
        world().find("Camera")->get<Camera>()->size = zoom;
        // The pointer rests on the room while the areas are measured, and the wait lets the signs
        // find their places.
        player.point(finished.Centre());
        player.wait(0.5f);
        std::vector<Rect> areas;
        player.mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& over) {
            if (!over.object().get<Widget>()->visible()) return;
            for (const Ref<Widget>& part : {over.button, over.deskRow, over.panel})
                if (part->visible()) areas.push_back(part->area());
            // If the panel has something to show, exactly one of the full and the brief form may
            // be visible: true then equals true. Both at once or neither gives false and fails.
            // With nothing to show, one alone would be wrong.
            EXPECT_EQ(over.panel->shown(), over.panel->visible() != over.brief->visible())
                << "a job shows, once";
            EXPECT_EQ(player.ui.takesClick(*over.release), over.rS_ == &finished);
        });
        // Without two areas the loops below would compare nothing and pass.
        ASSERT_GE(areas.size(), 2u);
        for (size_t a = 0; a < areas.size(); ++a)
            for (size_t b = 0; b < a; ++b)
                EXPECT_TRUE(areas[a].common(areas[b]).empty());
    }
}

TEST_F(Rooms, KeepTheirPanelsInPlaceWhenOneIsAdded) {
    player.mS->invisInfos = false;
    const roomScript& busy = RoomOf(development, 2);
    Ref<roomButton> over;
    player.mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& each) {
        if (each.rS_ == &busy) over = each;
    });
    // Sets the zoom, points at the room, and returns the side on which its panel settles after the
    // wait.
    const auto sideAt = [&](float zoom) {
        world().find("Camera")->get<Camera>()->size = zoom;
        player.point(busy.Centre());
        player.wait(0.3f);
        return over->panelSide.value();
    };
    const glm::vec2 side = sideAt(14);
    // Areas are in units of the canvas, while the floor is looked up by pixels on the screen. One
    // divided by the units per pixel turns the first into the second.
    const float pixels = 1 / over->panel->canvas()->unitsPerPixel();
    // The cell of the floor that the middle of the panel covers.
    const glm::ivec2 behind = CellOf(FloorAt(over->panel->area().middle() * pixels));
    constexpr int added = 99;
    // Puts a room of three cells to each side right behind the panel, so that its present side is
    // no longer the best one.
    Main<floorPlan>()->Enclose({behind - 3, behind + 3}, behind, added);
    // The zoom is the same as before, so the panel must not jump although it now covers a room.
    // The next check changes the zoom, and then it has to choose another side.
    EXPECT_EQ(sideAt(14), side);
    EXPECT_NE(sideAt(13), side) << "once the view changes, the new room is left in sight";
}

TEST_F(Rooms, BringTheirPanelsOutFromUnderTheBarsOnceTheViewRests) {
    player.mS->invisInfos = false;
    player.mS->gameSpeedOrg = 0;
    const Widget& hud = *world().find("HUD")->get<Widget>();
    int seen = 0;
    // Offsets from the room to where the camera looks, so that the panel comes near different
    // edges and bars.
    for (const glm::vec3 beside : {glm::vec3(0), {12, 0, -12}, {-12, 0, 12}, {-9, 0, -9}, {9, 0, 9}}) {
        player.lookAt(RoomOf(development, 2).Centre() + beside);
        // Long enough for the view to rest; the panels need not be clear of the bars before that.
        player.wait(1.5f);
        player.mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& over) {
            if (!over.panel->visible() || !over.object().get<Widget>()->visible()) return;
            ++seen;
            const Rect area = over.panel->area();
            const Rect screen = over.panel->canvas()->area();
            // Two opposite corners inside the canvas mean that the whole panel is.
            EXPECT_TRUE(screen.contains(area.at) && screen.contains(area.at + area.size))
                << over.rS_->ShownName();
            for (const char* bar : {"Company Bar", "Time Bar", "Market Cards", "Main Bar"})
                EXPECT_TRUE(hud.part(bar).area().common(area).empty())
                    << over.rS_->ShownName() << ", " << bar;
        });
    }
    // Makes sure that panels were really checked. It is a total over the five views, not a count
    // for each one.
    EXPECT_GE(seen, 5);
}

TEST_F(Rooms, KeepTheirSignsAndPanelsClearOfTheIconsOfFinishedWork) {
    player.mS->invisInfos = false;
    player.mS->gameSpeedOrg = 0;
    game->fertig = true;
    player.wait(0.1f);
    SitThrough(player);
    const roomScript& finished = RoomOf(development, 2);
    // Lengthens the strip of icons, so that the signs have something to give way to.
    for (int i = 0; i < 8; ++i)
        player.mS->AddWorkDoneIcon(finished.ID, "Finished", Picture("Icons/bug"));
    Widget& icons = Main<interfaceScript>()->interface_Objects[Hud::finishedWork];
    Ref<Widget> release;
    constexpr float zoom = 15;
    world().find("Camera")->get<Camera>()->size = zoom;
    for (const float share : {0.5f, 0.6f, 0.7f, 0.8f}) { // the room comes ever lower
        // Looks ever further past the room: at zoom 15 the shift grows from 7.5 to 12 along both
        // axes.
        player.lookAt(finished.Centre() + glm::vec3(share * zoom, 0, share * zoom));
        player.wait(0.5f);
        player.mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& over) {
            if (!over.object().get<Widget>()->visible()) return;
            // Kept from the last view in which it was met, for the click after the loop.
            if (over.rS_ == &finished) release = over.release;
            for (const Ref<Widget>& part : {over.button, over.panel})
                EXPECT_TRUE(!part->visible() || part->area().common(icons.area()).empty())
                    << over.rS_->ShownName() << ", " << share;
        });
    }
    // Clicked at its place on the screen, so an icon over it would take the click and the question
    // would not open.
    player.clickOn(*release);
    ASSERT_EQ(player.mS->menuState, MenuState::confirmRelease);
    player.press("NEIN");
    ChooseOption(player, finished, "Verschieben");
    player.frame();
    EXPECT_FALSE(icons.visible()) << "a room behind them may be chosen";
}

// ---- Together

TEST_F(Rooms, CanBeChosenOnlyWhereItMakesSense) {
    // Starts a choice of rooms from the list, gathers the kinds that can be pressed, and cancels.
    // Sorting makes the result independent of the order in which the buttons are visited.
    const auto choices = [&](const roomScript& from, const char* word) {
        ChooseOption(player, from, word);
        std::vector<int> kinds;
        player.mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& over) {
            player.lookAt(over.rS_->Centre());
            if (over.button->interactable()) kinds.push_back(over.rS_->typ);
        });
        player.press("CANCEL");
        std::ranges::sort(kinds);
        return kinds;
    };
    using Kinds = std::vector<int>;
    // Round brackets on purpose: one element with the value development. In braces it would be a
    // list of two numbers.
    EXPECT_EQ(choices(RoomOf(development), "SuppDevelopment"), Kinds(1, development)) << "the busy one";
    EXPECT_EQ(choices(RoomOf(development, 2), "Verschieben"), Kinds(2, development));
    // Compared with a sorted list, so these have to stand in the order of their numbers.
    EXPECT_EQ(choices(RoomOf(office), "Koordinieren"),
              (Kinds{development, development, development, research, marketing, support, motionCapture,
                     qualityAssurance, training, sound, grafik, console}));

    // Without this game no development room has a project that could be helped, so a message must
    // come instead of a choice.
    game->LeaveRoom();
    player.frame();
    ChooseOption(player, RoomOf(development), "SuppDevelopment");
    EXPECT_TRUE(player.sees("No other room fits right now."));
}

TEST_F(Rooms, HandOverAnOrderForCopiesWithItsAmount) {
    // Remembered before the break room is removed, as the second production room is built on the
    // same cells.
    const Cells site = CellsOf(RoomOf(breakRoom));
    ChooseOption(player, RoomOf(breakRoom), "RemoveRoom");
    player.press("JA");
    roomScript &first = RoomOf(production), &second = BuildRoom(player, production, site, -1);
    first.SetProduktion(*game, 5000, true);
    // Part of the order is already made. The move must bring this number along with the full
    // amount, otherwise copies would be made twice or lost.
    first.produziert = 2000;
    ChooseOption(player, first, "Verschieben");
    PressOver(player, second, "Open");
    EXPECT_FALSE(first.IsOnWork());
    // The last value is the flag that SetProduktion was given above; it has to move with the order
    // too.
    EXPECT_EQ(
        std::tuple(second.produktionID, second.produktionsMenge, second.produziert, second.nachproduzieren),
        std::tuple(game->ID, 5000, 2000, true));
    EXPECT_EQ(game->roomID, RoomOf(development, 2).ID) << "only its copies have moved";
}

TEST_F(Rooms, DoOneJobAfterTheOther) {
    const roomScript& room = RoomOf(development, 2);
    // Now two jobs name the same room. The game keeps its turn, and the engine gets the room once
    // the game has left.
    engineScript::Create(room.ID, nullptr);
    EXPECT_EQ(room.WorkKind(), WorkPointKind::gameplay);
    game->LeaveRoom();
    // The room looks for its next job in a frame, not in LeaveRoom itself.
    player.frame();
    EXPECT_EQ(room.WorkKind(), WorkPointKind::engine);
}

TEST_F(Rooms, TakeTheirHelpersAlongWhenAJobMoves) {
    roomScript &helper = RoomOf(development), &idle = RoomOf(development, 1), &busy = RoomOf(development, 2);
    ChooseOption(player, helper, "SuppDevelopment");
    PressOver(player, busy, "Open");
    ChooseOption(player, busy, "Verschieben");
    PressOver(player, idle, "Open");
    EXPECT_EQ(game->roomID, idle.ID);
    // The helper must point to the room where the game is now, not to the one it was first told to
    // help.
    EXPECT_EQ(helper.suppDev, idle.ID);
    EXPECT_FALSE(busy.IsOnWork());

    // The helper itself takes the job. It can't help itself, so the room that gives the job away
    // becomes the helper.
    ChooseOption(player, idle, "Verschieben");
    PressOver(player, helper, "Open");
    EXPECT_EQ(game->roomID, helper.ID) << "they have changed parts";
    EXPECT_EQ(idle.suppDev, helper.ID);

    // With the project gone there is nothing left to help, so the link has to be cleared as well.
    ChooseOption(player, helper, "ProjektAbbrechen");
    player.press("JA");
    EXPECT_FALSE(idle.IsOnWork());
    EXPECT_EQ(idle.suppDev, -1);
}

TEST_F(Rooms, AreSpedUpByAnOfficeWhileBothStand) {
    roomScript &room = RoomOf(research), &other = RoomOf(marketing);
    ASSERT_TRUE(Buy(player, 1, CellOf(RoomOf(office).Centre()))) << "an office comes without a desk";
    // The same skill for everybody, so the result doesn't depend on who sits in the office. The
    // bonus is half of it: 60 gives 30, and the 80 further down gives 40.
    for (characterScript& person : world().all<characterScript>())
        person.office = 60;
    ChooseOption(player, RoomOf(office), "Koordinieren");
    PressOver(player, room, "Open");
    // The bonus starts only after some play, hence the limit instead of a fixed wait.
    ASSERT_TRUE(player.playUntil([&] { return room.koordinierenBonus_Speed > 0; }, 8));
    SitThrough(player);
    // Looks at each of twenty frames, because a bonus that is cleared and set again in turn could
    // look right in a single one.
    for (int frame = 0; frame < 20; ++frame, player.frame())
        ASSERT_EQ(room.koordinierenBonus_Speed, 30) << "the boss's office doesn't take it away";
    roomScript& second = *world().find<roomScript>(roomScript::bossOffice);
    world().find<characterScript>(characterScript::player)->ChangeRoom(second.ID);
    other.Koordinieren(second);
    ASSERT_TRUE(player.playUntil([&] { return other.koordinierenBonus_Speed > 0; }, 8));
    for (int frame = 0; frame < 20; ++frame, player.frame())
        ASSERT_EQ(std::pair(room.koordinierenBonus_Speed, other.koordinierenBonus_Speed),
                  std::pair(30.f, 30.f))
            << "each office serves its own room";
    world().find<characterScript>(characterScript::player)->office = 80;
    // Two offices now serve this room, with 30 and 40. They must not add up to 70.
    room.Koordinieren(second);
    player.wait(0.5f);
    EXPECT_EQ(room.koordinierenBonus_Speed, 40) << "the better of two counts";
    // Ends the help of the boss's office, so that the bonus at the end depends on the removed
    // office alone.
    second.DeleteKoordinieren();

    ChooseOption(player, RoomOf(office), "RemoveRoom");
    player.press("JA");
    player.wait(0.3f);
    EXPECT_EQ(room.koordinierenBonus_Speed, 0);
}

TEST_F(Rooms, OfServersCostADollarForEachPlayer) {
    roomScript& room = RoomOf(server);
    // A shortage of 3 doubles the cost from 500 to 1000; it doesn't multiply it by the shortage.
    // The free month comes first, as money still flying from a paid one could be found in its
    // check.
    for (const auto& [players, shortage, cost] : {std::tuple{0, 0, 0}, {500, 0, 500}, {500, 3, 1000}}) {
        const int64_t before = player.mS->jb[AusgabenServer];
        room.serverVerbraucht = players;
        player.mS->strom = shortage;
        room.Monatskosten_Room();
        EXPECT_EQ(player.mS->jb[AusgabenServer] - before, cost);
        EXPECT_EQ(bool(world().find("Flying Money")), cost > 0);
    }
}

// ---- Work on a game

TEST_F(Rooms, ImproveAGameStepByStepUntilItIsReleased) {
    const roomScript& room = RoomOf(qualityAssurance);
    // The second and fourth flags are the ones found again in impGameplay at the end; the first
    // and third stay off.
    studios[0].Start(room.ID, *game, {false, true, false, true, true, true});
    // The steps cost different amounts of work for each feature: a game with ten would take 30
    // points, then 50. The first Finish must lead to the second step without a new order.
    for (int work : {3, 5}) {
        ASSERT_TRUE(room.JobAs<RoomTask>());
        EXPECT_EQ(room.JobAs<RoomTask>()->punkteMax, game->AmountFeatures() * work);
        Finish(room);
    }
    game->veroeffentlicht = game->review = true;
    SitThrough(player);
    EXPECT_FALSE(room.IsOnWork());
    EXPECT_EQ(game->impGameplay, (Studio::Slots{false, true, false, true}));
}

TEST_F(Rooms, FixBugsUntilAFinishedGameHasNone) {
    const roomScript& room = RoomOf(qualityAssurance);
    // Not a whole number, to fix how it is shown: 12, where cutting it off would give 11.
    game->pointsBugs = 11.6f;
    SetAlphaTest(room.ID, *game);
    RoomStatus status;
    ASSERT_TRUE(status.Describe(room));
    EXPECT_EQ(status.figure, "Bugs: 12");
    EXPECT_EQ(status.share, 0);

    // No bugs left is not enough to end the job while the game is still being made. It ends when
    // the game is finished as well.
    game->pointsBugs = 0;
    SitThrough(player);
    EXPECT_TRUE(room.IsOnWork()) << "more will come";
    game->fertig = game->warteAufAbschluss = true;
    SitThrough(player);
    EXPECT_FALSE(room.IsOnWork());
    EXPECT_EQ(LastNotice(), "Bug fixing finished: Slow (Bugs)");
}

TEST_F(Rooms, PatchAShareOfTheBugsAndAtLeastOne) {
    const roomScript& room = RoomOf(development);
    for (const auto& [bugs, percent, left] :
         {std::tuple{37, 50, 19}, {1, 50, 0}, {200, 25, 150}, {0, 50, 0}, {53, 100, 0}}) {
        game->pointsBugs = float(bugs);
        Patch{percent}.Start(room.ID, *game);
        EXPECT_EQ(room.JobAs<RoomTask>()->GetFortschritt(), bugs > 1 ? 0 : 100) << "so few take no work";
        Finish(room);
        EXPECT_EQ(game->pointsBugs, left) << bugs;
    }
}

TEST_F(Rooms, MakeAddonsThatBringLessEachTime) {
    const struct {
        Addon addon;
        float bugs, gameplay;
        float bugsAfter, gameplayAfter;
        // One for each part of the addon, and one more for the first addon: 9, then 17, then 18.
        int younger;
        // Each addon adds less than the one before: 0.2, then 0.2 / 2, then 0.2 / 3, whatever its
        // number of parts. From 0.5 that makes 0.7, 0.8 and about 0.867.
        float sales;
    } cases[] = {
        {{{true, true, true, true, true, true, true, true}}, 37, 150, 25, 158, 9, 0.7f},
        {{{true, true, true, true, true, true, true, true}}, 3, 0, 0, 1, 9 + 8, 0.8f},
        {{{false, false, true}}, 3, 125, 3, 128, 9 + 8 + 1, 0.8f + 0.2f / 3},
    };
    const roomScript& room = RoomOf(development);
    game->wochenImGewinnProzentAbzug = 0.5f;
    // The order of the cases matters: bugs and gameplay are set anew for each, but the last two
    // values build up on the same game.
    for (const auto& c : cases) {
        game->pointsBugs = c.bugs;
        game->pointsGameplay = c.gameplay;
        c.addon.Start(room.ID, *game);
        Finish(room);
        EXPECT_EQ(game->pointsBugs, c.bugsAfter);
        EXPECT_EQ(game->pointsGameplay, c.gameplayAfter);
        EXPECT_EQ(game->addonValue, c.younger);
        EXPECT_FLOAT_EQ(game->wochenImGewinnProzentAbzug, c.sales);
    }
}

TEST(Reports, FollowEachOtherUntilNoGameLacksOne) {
    Player player;
    Grow(player, Growth::games);
    const roomScript& room = RoomOf(qualityAssurance);
    // The last argument lets the room go on with the next game by itself, so nothing is ordered
    // again in the loop.
    SetSpielbericht(room.ID, GameNamed("Pocket Pirates"), true);
    for (const char* name : {"Pocket Pirates", "Moon Farmer", "Tiny Trains"}) { // but no budget edition
        ASSERT_TRUE(room.JobAs<RoomTask>());
        EXPECT_EQ(room.JobAs<RoomTask>()->Title(), name);
        // Assumed to be more than any of these reports needs, so one call finishes each.
        room.JobAs<RoomTask>()->Entwicklung(1000);
        SitThrough(player);
        EXPECT_TRUE(GameNamed(name).hasSpielbericht);
    }
    // After the third game the room must stop instead of starting on one that already has its
    // report.
    EXPECT_FALSE(room.IsOnWork());
}

} // namespace
