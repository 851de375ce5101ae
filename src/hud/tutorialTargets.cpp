/*
 * Turns the number of a step into the widget or the cells to point at. TutorialTarget deals with
 * messages first and then goes by the step, while the wizard's steps share InWizard, which goes by
 * the open dialog instead. The helpers look everything up in the running game at each call and
 * keep nothing, so the answer follows what the player has just done. A target with neither widget
 * nor floor means that there is nothing to show.
 */
#include "building/buildObjectScript.hpp"
#include "building/buildRoomScript.hpp"
#include "building/construction.hpp"
#include "company/mainScript.hpp"
#include "company/states/concept.hpp"
#include "company/states/messages.hpp"
#include "company/states/options.hpp"
#include "company/states/release.hpp"
#include "games/gameScript.hpp"
#include "games/homeLanguage.hpp"
#include "games/newGameScript.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/roomButton.hpp"
#include "hud/tutorialGuide.hpp"
#include "interface/listScript.hpp"
#include "interface/menuScript.hpp"
#include "interface/page.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include <ranges>

// Where the tutorial points.

namespace {

using namespace MenuState;
using T = tutorialScript;
using Target = tutorialGuide::Target;

const Main<mainScript> mS_;

// ---- Widgets

Widget* Part(std::string_view name) {
    menuScript* panel = PanelOf(mS_->menuState);
    return panel ? panel->Find(name) : nullptr;
}

// The first that can be chosen among those in view.
Widget* FirstRow(size_t from = 0, std::string_view name = "List") {
    const Widget* list = Part(name);
    if (!list) return nullptr;
    // Dropping more rows than there are leaves an empty range, and the result is null.
    for (const Object* row :
         list->object().get<listScript>()->rows->object().children() | std::views::drop(from))
        if (Widget::of(row)->interactable()) return Widget::of(row);
    return nullptr;
}

Widget* OnHud(size_t position) {
    return &Main<interfaceScript>()->interface_Objects[position];
}

// ---- The building

Ref<roomScript> FirstStudio() {
    // The first in the order of Rooms() counts, whatever goes on in the others. Rooms that aren't
    // placed yet are passed over.
    for (roomScript& room : Rooms())
        if (room.placed && room.typ == RoomType::development) return room;
    return nullptr;
}

Target Floor(glm::ivec2 cell) {
    return {nullptr, Cells{cell, cell}};
}

// Five by five cells, as far from the boss's office as they fit: later rooms need what is left in one piece.
Target SiteForRoom() {
    // Taken as a cell, so that it can be compared with the middles of sites, which are in cells
    // too.
    const glm::vec2 office = CellOf(world().find<roomScript>("ROOM_", 1)->Centre());
    std::optional<Cells> best;
    // The middle of a site lies halfway between its corners: (2, 3) to (6, 7) adds up to (8, 10)
    // and gives (4, 5).
    const auto distance = [&](const Cells& site) {
        return glm::distance(glm::vec2(site.low + site.high) / 2.f, office);
    };
    Main<floorPlan>()->bounds.each([&](glm::ivec2 corner) {
        const Cells site{corner, corner + 4};
        // The distance is tested first, so CanBuild is asked only about sites that would be better
        // than the one held. Of equally distant ones the first stays.
        if ((!best || distance(site) > distance(*best)) && CanBuild(RoomType::development, site)) best = site;
    });
    // `best` is empty if no site fits, and the target then points at nothing.
    return {nullptr, best};
}

Target SiteForDoor(const Cells& room) {
    std::optional<glm::ivec2> door;
    // The walk over the cells can't be broken off, so once a door is found the rest are skipped by
    // the test.
    room.each([&](glm::ivec2 cell) {
        if (!door && TakesDoor(room, cell)) door = cell;
    });
    return door ? Floor(*door) : Target{};
}

Target InStudio() {
    // Before the first room is placed there is nothing to point at.
    const Ref<roomScript> room = FirstStudio();
    return room ? Floor(CellOf(room->Centre())) : Target{};
}

Widget* ButtonOverStudio() {
    // The canvas may hold children that aren't room buttons, hence the test of `over` before its
    // room is compared.
    for (const Object* child : mS_->CanvasRoomButtons_->object().children())
        if (const Ref<roomButton> over = child->get<roomButton>(); over && over->rS_ == FirstStudio())
            return over->button.get();
    return nullptr;
}

Widget* Option(const char* word) {
    const Widget& options = mS_->CanvasRoomButtons_->part("Room Options");
    // An entry that isn't offered gives null instead of being asked for.
    return options.has(word) ? &options.part(word) : nullptr;
}

// ---- The wizard: whatever is still missing on a page, and then its way on.

// Languages are what makes a first game too dear.
Widget* InFocusPage(const gameScript& game) {
    const Main<newGameScript> ngS_;
    // As long as points are left, it points at the lowest weight: of 20, 10 and 10 at index 1, the
    // first of the equals.
    if (FocusUsed(ngS_->weights) < focusPoints)
        return Part(
            Numbered("Weight", size_t(std::ranges::min_element(ngS_->weights) - ngS_->weights.begin())));
    // The row of the home language is where the search starts. A negative number is raised to 0,
    // since as a size_t it would skip the whole list.
    if (game.GetSprachen() == 0)
        return FirstRow(size_t(std::max(HomeLanguage(mS_->firmenStandort), 0)), "Languages");
    // Points at the languages only if there is more than one, as the last can't be spared.
    return Part(game.devKosten > mS_->money && game.GetSprachen() > 1 ? "SPRACHE" : "JA");
}

Widget* InWizard() {
    const gameScript& game = *Main<newGameScript>()->gS_;
    const bool tooDear = game.devKosten > mS_->money;
    switch (mS_->menuState) {
    case wizardIdea:
        // The first gap in this order wins, and a negative number is one: with a topic but neither
        // genre nor target group, it is MAINGENRE.
        return Part(game.thema < 0        ? "THEMA"
                    : game.maingenre < 0  ? "MAINGENRE"
                    : game.zielgruppe < 0 ? "ZIELGRUPPE"
                                          : "JA");
    case wizardPlatforms:
        return Part(game.platform[0] < 0 ? "P1" : "JA");
    case wizardFeatures:
        // Too many features come before the price, because taking some away may also make the game
        // cheap enough.
        return Part(game.AmountFeatures() > mS_->maxFeaturesSize[game.gameSize] ? "ENABLE"
                    : tooDear                                                   ? "BACK"
                                                                                : "JA");
    case wizardConcept:
        return Part("JA");
    case wizardFocus:
        return InFocusPage(game);
    case pickTopic:
    case pickGenre:
    case pickTargetGroup:
    case pickPlatform:
        // A list in which nothing can be chosen falls through to the way out below.
        if (FirstRow()) return FirstRow();
        [[fallthrough]];
    default: // a refusal, or wherever else the player has strayed
        // CANCEL is preferred to OK where a dialog has both.
        return Part("CANCEL") ? Part("CANCEL") : Part("OK");
    }
}

} // namespace

Target TutorialTarget(int step) {
    // Positions among the buttons of the interface: the furniture button has to follow directly
    // after the one for rooms. Position 1 of the furniture list is where the search for the desks
    // starts.
    constexpr size_t roomsButton = Hud::firstLocked, furnitureButton = roomsButton + 1, desksCategory = 1;
    const int state = mS_->menuState;
    Main<buildRoomScript> builder;
    // These can come up during any step, so they are dealt with before the step is looked at.
    if (state == event || state == unlocked) return {Part("OK") ? Part("OK") : Part("JA")};
    switch (step) {
    case T::openRooms:
        return {OnHud(roomsButton)};
    case T::chooseRoom:
        return {FirstRow()};
    case T::drawRoom:
        // Shows a site until what is drawn can be built, then the button that confirms it.
        return !builder->cantCreateRoom ? Target{Part("JA")} : SiteForRoom();
    case T::placeDoor:
        return builder->outline ? SiteForDoor(*builder->outline) : Target{};
    case T::openFurniture:
        return {OnHud(furnitureButton)};
    case T::openDesks:
        return {FirstRow(desksCategory)};
    case T::chooseDesk:
        return {FirstRow()};
    case T::placeDesk:
        return InStudio();
    case T::stopPlacing:
    case T::leaveDesks:
    case T::leaveFurniture:
        return {Part("CANCEL")};
    case T::pickUpBoss:
    case T::putDownBoss:
        // What is in hand decides, not which of the two steps it is: if the boss is put down too
        // early, the pointer goes back to him.
        if (state == carrying) return InStudio();
        return Floor(CellOf(world().find("CHAR_", characterScript::player)->position()));
    case T::openOptions:
        // The floor is given as well, so something is shown even if no button is found over the
        // room.
        return {ButtonOverStudio(), InStudio().floor};
    case T::startProject:
        return {Option("Game")};
    case T::fillIdea:
    case T::choosePlatform:
    case T::setConcept:
    case T::setFocus:
    case T::chooseFeatures:
        return {InWizard()};
    case T::letTimeRun:
        // Only while time stands still and no dialog is open; once it runs, nothing is pointed at.
        return {state == none && mS_->gameSpeedOrg == 0 ? OnHud(Hud::speed4) : nullptr};
    case T::seekPublisher:
        // The state is tested first because F2P is followed untested, and the part is looked up in
        // the panel that is open.
        return {state != releaseHub ? nullptr : Part("F2P")->shown() ? Part("F2P") : Part("PUBLISHER")};
    case T::signPublisher:
        // Without an offer that can be taken, the way out is shown.
        return {FirstRow() ? FirstRow() : Part("CANCEL")};
    case T::readReview:
        return {Part("CANCEL")};
    // Reached by release, seeExperience, seeCompetition and farewell, for which the button that
    // agrees is the target.
    default:
        return {Part("JA")};
    }
}
