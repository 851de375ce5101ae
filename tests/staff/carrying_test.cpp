/*
 * Drives a studio through simulated pointer, touch and key input and checks how people are picked
 * up, carried, put down, grouped, hired, fired and sent to rooms. Many tests seat somebody, call
 * HoldStill, and then aim at chests or floor cells so that the input hits what it is meant to.
 * Outcomes are read from the menu state, from a person's room IDs and from the room's worker
 * count, which have to agree after a move. References to people and rooms are taken first, and
 * later checks look through them at the live state.
 */
#include "building/construction.hpp"
#include "company/states/office.hpp"
#include "company/states/staff.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/view/camera.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/cameraScript.hpp"
#include "interface/overWorld.hpp"
#include "staff/freePersonalScript.hpp"
#include "staffed.hpp"

// The staff in the player's hand: by the pointer, by keys and from their lists.

namespace {

using namespace RoomType;
namespace M = MenuState;

struct InHand : Staffed {
    // Furniture can be lifted as well as staff, so a click that means a person may also hit a
    // desk. Tests that need picking up disabled clear the flags themselves.
    InHand() { mS->grabEmployees = mS->grabObjects = true; }

    // From afar, the button over a room covers its staff.
    void Zoom(float size) { world.find("Camera")->get<Camera>()->size = size; }

    // Aims 0.9 above the feet: for somebody standing at height 0 the pointer goes to 0.9, so it
    // meets the body and not the floor under it.
    static glm::vec3 Chest(const characterScript& one) {
        return one.object().position() + glm::vec3(0, 0.9f, 0);
    }
    static Widget& Card() { return Main<interfaceScript>()->personal_Objects[0]; }
    // A cell of its floor that the room's button doesn't cover.
    static glm::vec3 Inside(const roomScript& room) { return PlaceOf(CellOf(room.Centre()) - 1); }

    size_t Staff() { return world.all<characterScript>().size(); }
    // One short step with the studio's time at zero, so that nobody walks away between being aimed
    // at and being clicked.
    void HoldStill() { Pass(0.02f, 0); }
    // Ctrl is down only around this one key. The closing frame lets its release take effect before
    // the next input.
    void WithCtrl(SDL_Keycode code) {
        input.key(SDLK_LCTRL, true);
        key(code);
        input.key(SDLK_LCTRL, false);
        frame();
    }
};

TEST_F(InHand, AClickPicksSomebodyUpAndTheNextPutsThemDown) {
    roomScript &from = RoomOf(development), &to = RoomOf(research);
    characterScript& one = Seat(from);
    // Kept before the click, so that the desk can still be checked once its owner has left it.
    const Ref<objectScript> desk = one.oS_;
    HoldStill();
    Zoom(5);
    point(Chest(one));
    EXPECT_FALSE(Card().shown());
    // The card needs the pointer to rest: it is absent right after pointing and there 0.6 seconds
    // later.
    wait(0.6f);
    EXPECT_TRUE(Card().shown() && sees(one.characterName));
    // Pointing at somebody doesn't offer to fire them. The hiring test presses this same button
    // with somebody in hand.
    EXPECT_FALSE(Card().part("Fire").shown());

    click(Chest(one));
    ASSERT_TRUE(one.grabbed);
    // Lifting somebody gives up the desk at once: its workerID returns to -1 and the room's count
    // falls from 1 to 0.
    EXPECT_EQ(std::tuple(desk->workerID, from.amountWorkers, one.isOnWork), std::tuple(-1, 0, false));
    click({1, 0, 1});
    EXPECT_TRUE(one.grabbed) << "outside the building";

    // The next click lands on a piece of furniture. If it were handled twice, it would put the
    // person down and then lift the piece.
    const size_t furniture = world.all<objectScript>().size();
    click(to.objectScripts.back()->object().position());
    EXPECT_EQ(mS->menuState, M::none);
    EXPECT_EQ(world.all<objectScript>().size(), furniture) << "the same click takes nothing up";
    EXPECT_EQ(std::tuple(one.roomID, one.roomIDmanuell, to.amountWorkers), std::tuple(to.ID, to.ID, 1));
    EXPECT_TRUE(Until([&] { return one.isOnWork; }));

    HoldStill();
    one.PickUp();
    click(Inside(RoomOf(toilet)));
    wait(0.3f);
    // A toilet employs nobody, so being put down there leaves room 0 and no assigned room, which
    // is -1.
    EXPECT_EQ(std::tuple(one.grabbed, one.roomID, one.roomIDmanuell), std::tuple(false, 0, -1));
    // Carried people float above 1, so a height of 0 shows that they are really back on the floor.
    EXPECT_EQ(one.object().position().y, 0);
}

TEST_F(InHand, TheirCardCoversNeitherTheMainBarNorThem) {
    characterScript& one = Seat(RoomOf(development));
    HoldStill();
    mS->guiSize = 0; // the largest
    Zoom(5);
    cameraScript::JumpTo(one.object().position());
    point(Chest(one));
    wait(0.6f);
    ASSERT_TRUE(Card().shown());
    const Rect card = Card().area();
    EXPECT_TRUE(card.common(Main<interfaceScript>()->interface_Objects[Hud::mainBar].area()).empty());

    // The card's area is in canvas units. Dividing by units per pixel gives the pixel at its
    // middle: at 2 units per pixel, 400 units are pixel 200.
    const glm::vec2 behind = card.middle() / Card().canvas()->unitsPerPixel();
    // Shifts the view until the person stands behind the card. With the person at x 10 and the
    // floor behind the card at x 4, the view moves by 6 to 16, and the card's pixel then shows x
    // 10.
    cameraScript::JumpTo(one.object().position() * 2.f - FloorAt(behind));
    input.mouseMove(PixelOf(Chest(one)).value());
    wait(0.1f);
    // Looks ten times, 0.2 seconds apart, so that a card flickering on and off would be caught
    // too.
    for (int i = 0; i < 10; ++i) {
        wait(0.2f);
        EXPECT_TRUE(one.showGrabGUI && !Card().shown());
    }
}

TEST_F(InHand, TheCarriedStayInSightAtEveryZoomAndThroughADialog) {
    Boss().PickUp();
    for (float size : {5.f, 25.f}) {
        Zoom(size);
        for (const glm::vec2 pixel : {glm::vec2(300, 20), {900, 700}}) {
            input.mouseMove(pixel);
            wait(0.1f);
            EXPECT_GT(Boss().object().position().y, 1);
            // Projects the carried person back onto the screen, where they must be within a pixel
            // of the pointer, near or far.
            EXPECT_LT(glm::distance(glm::vec2(Camera::current()->project(Boss().object().position())), pixel),
                      1);
        }
    }
    // The dialog takes over the menu state. Closing it has to return to carrying, or the person
    // would hang in the air.
    open(M::bank);
    closeDialog();
    frame();
    EXPECT_EQ(mS->menuState, M::carrying);
}

TEST_F(InHand, AFingerThatHasLeftPointsAtNobody) {
    characterScript& one = Seat(RoomOf(development));
    // With picking up disabled, the press can only bring up the card.
    mS->grabEmployees = mS->grabObjects = false;
    HoldStill();
    Zoom(5);
    point(Chest(one));
    for (bool down : {true, false}) {
        // The finger lifts exactly where it touched, so the last known position still lies on the
        // person, and yet the card has to go.
        input.touch(1, input.pointer(), down);
        wait(0.7f);
        EXPECT_EQ(Card().shown(), down);
    }
    EXPECT_FALSE(one.grabbed);
}

TEST_F(InHand, ABandTakesAllWithinAndGroupKeysBringThemBack) {
    roomScript &from = RoomOf(development), &to = RoomOf(development, 1);
    characterScript &ann = Seat(from), &bob = Seat(from), &other = Seat(RoomOf(console));
    HoldStill();
    // The camera looks along the diagonal: these two lie left below and right above on the screen.
    const glm::vec3 low = from.Centre() + glm::vec3(-7, 0, 0), high = from.Centre() + glm::vec3(7, 0, 0);
    const Widget& band = Main<interfaceScript>()->interface_Objects[Hud::rubberBand];
    lookAt(from.Centre());
    // The second touch comes without a release between, which stretches the band from the first
    // place to the second.
    for (const glm::vec3& place : {low, high}) {
        input.touch(1, Camera::current()->project(place), true);
        wait(0.1f);
    }
    EXPECT_TRUE(band.shown());
    // Letting go of all input must drop the band without taking those inside it.
    input.release();
    wait(0.1f);
    EXPECT_FALSE(band.shown());
    EXPECT_EQ(mS->menuState, M::none) << "the window lost the focus before the band was let go";
    mS->grabEmployees = false;
    drag(low, high);
    EXPECT_EQ(mS->menuState, M::none) << "staff can't be picked up";
    mS->grabEmployees = true;
    drag(low, high);
    ASSERT_EQ(mS->menuState, M::carrying);
    EXPECT_TRUE(ann.grabbed && bob.grabbed && !other.grabbed);
    EXPECT_EQ(from.amountWorkers, 0);
    // Several people in one hand keep a distance, so that they don't merge into one figure.
    EXPECT_GT(glm::distance(ann.object().position(), bob.object().position()), 0.5f);
    EXPECT_FALSE(band.shown());

    // With people in hand, Ctrl+F3 makes them group 3. With an empty hand, the same keys further
    // down pick that group up.
    WithCtrl(SDLK_F3);
    EXPECT_TRUE(sees("(3) " + bob.characterName));
    click(Inside(to));
    EXPECT_EQ(to.amountWorkers, 2);

    WithCtrl(SDLK_F3);
    EXPECT_TRUE(ann.grabbed && bob.grabbed && !other.grabbed);
    // Delete takes the carried people out of their group, and -1 stands for none.
    key(SDLK_DELETE);
    EXPECT_EQ(ann.group, -1);
}

TEST_F(InHand, HiringLeadsBackToTheApplicantsAndOnlyTheListIgnoresDemands) {
    while (world.all<freePersonalScript>().size() < 5)
        freePersonalScript::Apply();
    const size_t applicants = world.all<freePersonalScript>().size();
    freePersonalScript& star = *world.all<freePersonalScript>().begin();
    star.sound = 99;
    // One more than the office offers. Hiring from the list works all the same, while the way
    // through "#0" leaves the button disabled.
    star.verlangt = mS->roomQualitaet + 1;
    // A copy, because the applicant has left the market by the time the new employee is compared
    // with it.
    const Person wanted = star;

    pressAll({"PERSONAL", "EINSTELLEN", "SOUND"});
    EXPECT_FALSE(widget("EINSTELLEN").interactable()) << "nobody is ticked";
    pressRow(0, "Tick");
    pressAll({"GRAFIK", "SOUND", "#0"});
    EXPECT_FALSE(widget("EINSTELLEN").interactable());
    press("CANCEL"); // and the star is still ticked
    press("EINSTELLEN");
    click(Chest(Boss()));
    EXPECT_FALSE(Boss().grabbed) << "nobody else is picked up with a newcomer";
    // The click on the boss may already have put the newcomer down, so this one is made only while
    // somebody is still carried.
    if (mS->menuState == M::carrying) click(Inside(RoomOf(sound)));
    ASSERT_EQ(mS->menuState, M::applicants);
    EXPECT_EQ(rows(), applicants - 1);
    const characterScript& hired = *world.find<characterScript>(wanted.ID);
    EXPECT_EQ(std::tuple(hired.characterName, hired.sound, hired.gehalt),
              std::tuple(wanted.characterName, 99.f, wanted.gehalt));

    const int64_t money = mS->money;
    pressRow(0, "Tick");
    pressRow(1, "Tick");
    press("EINSTELLEN");
    click(Inside(RoomOf(sound)));
    EXPECT_EQ(mS->menuState, M::applicants) << "two at once lead back just like one";

    pressRow(0, "Tick");
    press("EINSTELLEN");
    wait(0.6f);
    clickOn(Card().part("Fire"));
    EXPECT_EQ(mS->menuState, M::applicants);
    // The boss, the star and the two hired together make four. The last newcomer was fired
    // straight from the hand.
    EXPECT_EQ(Staff(), 4u);
    EXPECT_LT(mS->money, money);
}

TEST_F(InHand, FiringCostsASalarySparesTheBossAndFreesTheToilet) {
    roomScript& room = RoomOf(development);
    characterScript &ann = Seat(room), &bob = Seat(room);
    Boss().ChangeRoom(room.ID);
    ann.gehalt = 3000;
    bob.gehalt = 4500;
    // Repeated until the errand has been taken up, so that the test doesn't depend on the first
    // attempt.
    while (bob.pfS_->errand != Errand::WC)
        bob.pfS_->GoToObject(Errand::WC);

    const int64_t paid = mS->jb[AusgabenPersonal];
    ChooseOption(*this, room, "Personal");
    for (const char* answer : {"NEIN", "JA"}) {
        ASSERT_EQ(rows(), 3u);
        if (answer == std::string("NEIN")) // after which all are still ticked
            for (size_t row : {0, 1, 2})
                pressRow(row, "Tick");
        press("ENTLASSEN");
        // One salary each, 3000 + 4500. The boss is ticked as well but adds nothing.
        EXPECT_EQ(widget("Severance").text(), "$7,500");
        press(answer);
        EXPECT_EQ(mS->menuState, M::staffInRoom);
    }
    EXPECT_EQ(column("Name"), std::vector{Boss().characterName});
    EXPECT_TRUE(Boss().toggle);
    EXPECT_FALSE(widget("ENTLASSEN").interactable());
    EXPECT_TRUE(widget("ENTLASSEN").tooltip().starts_with("That's you."));
    EXPECT_EQ(mS->jb[AusgabenPersonal] - paid, 7500);
    EXPECT_EQ(room.amountWorkers, 1);
    // Bob was fired on his way to the toilet, so his claim on it must be gone too. Desks may now
    // belong only to nobody, -1, or to the boss.
    EachPlacedObject([](const objectScript& piece) {
        EXPECT_TRUE(!piece.inUse && piece.workerID <= characterScript::player);
    });
}

TEST_F(InHand, TheListsRenameGroupCountAndSend) {
    roomScript &from = RoomOf(development), &to = RoomOf(grafik);
    characterScript& ann = Seat(from);
    // Puts her above the boss when the list is sorted by this skill, so row 0 is hers.
    ann.grafik = 90;
    Boss().ChangeRoom(0);
    HoldStill();

    pressAll({"PERSONAL", "ANSICHT", "GRAFIK"});
    EXPECT_EQ(std::tuple(widget("All").text(), widget("Room 0").text(), widget("None").text()),
              std::tuple("2", "1", "1"));
    pressRow(0, "Stays");
    EXPECT_TRUE(ann.kiDisable);
    pressRow(0);
    type("Name", "Ann");
    press("CANCEL");
    pressRow(0);
    type("Name", ""); // who is only erased keeps the name
    pressAll({"CANCEL", "CANCEL", "GROUPS", "GROUP7", "GRAFIK"});
    EXPECT_FALSE(widget("SELECT").interactable()) << "nobody is in the group";
    press("Ann");
    EXPECT_EQ(column("Name", "Members"), std::vector<std::string>{"(7) Ann"});
    EXPECT_EQ(column("Sorted", "Members"), std::vector<std::string>{"90"});
    press("SELECT");
    EXPECT_TRUE(ann.grabbed && !Boss().grabbed);
    click(Inside(from));

    const auto corner = [](const roomScript& room) { return PlaceOf(CellsOf(room).low + 1); };
    // She sits in one room but is assigned to the other, so that sending her to the room she is
    // already in has something to change.
    ann.roomIDmanuell = to.ID;
    for (const roomScript* room : {&from, &to}) {
        ChooseOption(*this, from, "Personal");
        press("VERSENDEN");
        drag(corner(from), corner(to));
        EXPECT_EQ(mS->menuState, MenuState::sendingToRoom) << "who lets go of a drag chooses nothing";
        click(corner(*room));
        EXPECT_EQ(std::pair(ann.roomID, ann.roomIDmanuell), std::pair(room->ID, room->ID));
    }
    EXPECT_EQ(std::pair(from.amountWorkers, to.amountWorkers), std::pair(0, 1));
    EXPECT_TRUE(Until([&] { return ann.isOnWork; }));
    EXPECT_EQ(ann.oS_->roomID, to.ID);
}

} // namespace
