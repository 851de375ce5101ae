/*
 * Checks the signs, bars, group numbers and speech bubbles that float over staff, and that they
 * keep clear of the signs of rooms. Tests bring somebody into view, change their state directly
 * and then call LookAgain, since the overlays follow in later frames. Later children of a canvas
 * lie in front, so their order is part of what is checked.
 */
#include "hud/roomButton.hpp"
#include "interface/roomSigns.hpp"
#include "robot/jobMoves.hpp"
#include "staff/overlays.hpp"
#include "staffed.hpp"

// What floats over the staff.

namespace {

using namespace RoomType;

struct OverHeads : Staffed {
    characterScript& SeatInView(const roomScript& room) {
        characterScript& one = Seat(room);
        lookAt(one.object().position());
        return one;
    }
    // Over whoever was employed last.
    Widget& Icons() {
        // Runs through all children without stopping, so the last match wins. Somebody must have
        // been employed before, as the result is dereferenced.
        Widget* last = nullptr;
        for (const Object* child : mS->CanvasOverlays->object().children())
            if (child->name() == "Employee Icons") last = Widget::of(child);
        return *last;
    }
    // Long enough for the signs to follow, while the studio stands still.
    void LookAgain() {
        for (int i = 0; i < 6; ++i)
            Pass(0.1f, 0);
    }
};

TEST_F(OverHeads, SignsTellWhatSomebodyNeedsAndLacks) {
    roomScript& deskless = RoomOf(research);
    // Without desks here, moving somebody into this room later leaves them deskless.
    for (const Ref<objectScript>& piece : deskless.objectScripts)
        if (piece->isDesk) piece->object().destroy();
    characterScript& one = SeatInView(RoomOf(development));
    // The cases build on each other. The demand stays too high to the end, so each later sign also
    // has to win over the one for unhappiness.
    const std::pair<const char*, std::function<void()>> cases[] = {
        {"", [] {}},
        {"Needs/12", [&] { one.verlangt = mS->roomQualitaet + 1; }}, // is unhappy
        {"Needs/1",
         [&] {
             while (one.pfS_->errand != Errand::WC)
                 one.pfS_->GoToObject(Errand::WC);
         }},
        {"Needs/11", [&] { one.ChangeRoom(deskless.ID); }}, // has no desk
        {"Needs/10", [&] { one.ChangeRoom(0); }},           // has no room
    };
    for (const auto& [sign, arrange] : cases) {
        SCOPED_TRACE(sign);
        arrange();
        LookAgain();
        Widget& need = Icons().part("Need");
        // A hidden sign counts as an empty path, which is what the first case expects.
        EXPECT_EQ(need.shown() ? need.picture().path() : "", sign);
    }
    // Illness has a part of its own and doesn't compete with the need.
    EXPECT_FALSE(Icons().part("Sick").shown());
    one.krank = 1;
    LookAgain();
    EXPECT_TRUE(Icons().part("Sick").shown());
}

TEST_F(OverHeads, ABarShowsTheWorkAndEndsWithIt) {
    roomScript& room = RoomOf(development);
    characterScript& one = SeatInView(room);
    StartEndlessWork(*this, room, WorkPointKind::gameplay);
    for (bool finished : {false, true}) {
        room.JobAs<gameScript>()->fertig = finished;
        // Set again in each round. As the studio stands still, 50 stays exactly 50 unless the
        // finished job clears it.
        one.arbeitsfortschritt = 50;
        LookAgain();
        EXPECT_EQ(Icons().part("Work").shown(), !finished);
        EXPECT_EQ(one.arbeitsfortschritt, finished ? 0 : 50);
    }
}

TEST_F(OverHeads, CtrlShowsTheGroupAlsoOfThoseWhoHaveJustJoinedIt) {
    characterScript& one = SeatInView(RoomOf(development));
    // Held until near the end, so the F3 below counts as Ctrl+F3 and the number stays in sight
    // throughout.
    input.key(SDLK_LCTRL, true);
    LookAgain();
    Widget& group = Icons().part("Group");
    EXPECT_TRUE(group.shown());
    EXPECT_EQ(group.text(), "-");

    // The key puts into the group those who are in hand, so they have to be lifted first.
    one.PickUp();
    key(SDLK_F3);
    click(PlaceOf(CellOf(one.object().position())));
    LookAgain();
    EXPECT_EQ(group.text(), "3");
    input.key(SDLK_LCTRL, false);
    LookAgain();
    EXPECT_FALSE(group.shown());
}

TEST_F(OverHeads, NothingLiesBehindTheSignOfTheRoom) {
    roomScript& room = RoomOf(development);
    for (int i = 0; i < 3; ++i)
        SeatInView(room);
    StartEndlessWork(*this, room, WorkPointKind::gameplay);
    std::vector<Widget*> signs;
    mS->CanvasRoomButtons_->object().each<roomButton>([&](roomButton& button) {
        for (const Ref<Widget>& part : {button.button, button.deskRow})
            signs.push_back(part.get());
    });
    int points = 0;
    for (int i = 0; i < 200; ++i) {
        Pass(0.1f);
        for (const Object* child : mS->CanvasOverlays->object().children()) {
            Widget& overlay = *Widget::of(child);
            if (!overlay.visible()) continue;
            points += child->name() == "Work Point";
            for (Widget* sign : signs) {
                // A sign can be on while its parent is hidden, so both are asked.
                const bool shown = sign->visible() && Widget::of(sign->object().parent())->visible();
                EXPECT_TRUE(!shown || sign->area().common(overlay.area()).empty()) << child->name();
            }
        }
    }
    // Makes sure that enough work points were really seen. Otherwise the test would also pass with
    // nothing on the canvas.
    EXPECT_GT(points, 20);
}

TEST(RoomSigns, LeaveTheCornersBesideThemToWhoeverWorksThere) {
    roomSigns obstacles;
    obstacles.size = 40;
    // Covers x -60 to 60 and y 0 to 64. Above the desks only the middle 40 are blocked, x -20 to
    // 20, which leaves the upper corners free.
    obstacles.signs = {{{-60, 0}, {120, 64}}}; // the lowest 20 of it are a row of desks
    const struct {
        glm::vec2 corner, past;
    } cases[] = {
        {{30, 40}, {0, 0}},  // beside the sign
        {{5, 40}, {19, 0}},  // behind it
        {{30, 20}, {0, 4}},  // behind the upper edge of the desks
        {{30, 5}, {0, -17}}, // and the lower one
        {{55, 10}, {9, 0}},  // and that on the right
    };
    // The shift is the shortest way out plus a gap of 4. From x 5 it takes 19 to reach 24, which
    // is 20 + 4. From y 5 a box 8 high moves down 17 to -12, so that it ends at -4.
    for (const auto& [corner, past] : cases)
        EXPECT_EQ(obstacles.Past({corner, {30, 8}}, Way::nearest), past) << corner.x << ", " << corner.y;
}

TEST_F(OverHeads, WordsStandBeforeTheSignsOfRoomsForAWhile) {
    LetSpeak(SeatInView(RoomOf(development)));
    LookAgain();
    // A reference to the live list, so the last check sees its order after the wait.
    const std::vector<Object*>& signs = mS->CanvasRoomButtons_->object().children();
    EXPECT_EQ(signs.back()->name(), "Speech Bubble");
    EXPECT_TRUE(Widget::of(signs.back())->visible());
    // Eight times 0.6 seconds, 4.8 in all, after which the bubble must have left the front.
    for (int i = 0; i < 8; ++i)
        LookAgain();
    EXPECT_NE(signs.back()->name(), "Speech Bubble");
}

} // namespace
