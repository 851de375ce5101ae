#include "hud/tutorialGuide.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "company/states/concept.hpp"
#include "company/states/messages.hpp"
#include "company/states/release.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/ui/outline.hpp"
#include "engine/view/lines.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/cameraScript.hpp"
#include "interface/canvasScript.hpp"
#include "interface/overWorld.hpp"
#include "market/platformScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/textScript.hpp"

using G = tutorialGuide;
static const auto known = component<G>()
                              .data<&G::tutorialObject, &G::text, &G::lastNote, &G::lastText, &G::lastButton,
                                    &G::highlight, &G::floorHighlight>();

namespace {

using namespace MenuState;
using T = tutorialScript;

// While the studio is being built, a step allows one dialog besides the one that it asks for.
constexpr struct {
    T::Step step;
    int held, next;
} holds[] = {
    {T::openRooms, none, roomCatalogue},
    {T::chooseRoom, roomCatalogue, drawingRoom},
    {T::drawRoom, drawingRoom, placingDoor},
    {T::openFurniture, none, furnitureCatalogue},
    {T::openDesks, furnitureCatalogue, furnitureItems},
    {T::leaveDesks, furnitureItems, furnitureCatalogue},
    {T::leaveFurniture, furnitureCatalogue, none},
    {T::pickUpBoss, none, carrying},
    {T::openOptions, none, none},
    {T::startProject, none, none},
};

// Later the steps follow the dialogs, also where a refusal leads back or a page answers itself.
constexpr int wizardPages[] = {wizardIdea, wizardPlatforms, wizardConcept, wizardFocus, wizardFeatures};
constexpr int releasePages[] = {gameFinished, releaseHub, publisherSearch, experience, competition, review};

void Follow(int& step, int first, std::span<const int> pages, int state) {
    const auto page = std::ranges::find(pages, state);
    if (page != pages.end() && step >= first && step < first + int(pages.size()))
        step = first + int(page - pages.begin());
}

// Enough for a desk and the plainest of games.
int64_t Reserve(const mainScript& company) {
    const Ref<platformScript> pc = world().find<platformScript>("PLATFORM_", platformScript::PC);
    return (company.devKostenTyp[0] + company.devKostenSize[0]) * (company.schwierigkeit + 1) +
           (pc ? pc->devKosten : 0) + 1000;
}

bool ShowsOptions() {
    for (const roomScript& room : Rooms())
        if (room.showOptions && room.typ == RoomType::development) return true;
    return false;
}

} // namespace

bool tutorialGuide::Allows(int dialog) const {
    return std::ranges::none_of(holds,
                                [&](auto& hold) { return tutorial_->At(hold.step) && dialog != hold.next; });
}

// Whoever has begun a game before needs no guide to it, after a move either.
void tutorialGuide::Begin() {
    begun_ = true;
    if (!mS_->tutorialDeaktivieren && mS_->gameNummer == 0) tutorial_->stepNumber = T::openRooms;
}

void tutorialGuide::step(float) {
    if (mS_->menuState == starting) return;
    if (!begun_) Begin();
    if (tutorial_->Runs()) {
        mS_->BankAufnehmen(-1);
        KeepOnPath();
        (tutorial_->At(T::farewell) ? lastText : text)
            ->text(Main<textScript>()->tutorial[tutorial_->stepNumber]);
    }
    tutorialObject->show(tutorial_->Runs() && !tutorial_->At(T::farewell));
    tutorialObject->at(Corner());
    // The last note lies where dialogs do, and waits until none is open.
    const bool parting = tutorial_->At(T::farewell) && mS_->menuState == none, seen = lastNote->shown();
    lastNote->show(parting);
    if (parting) mS_->gameSpeed = 0; // as it does behind a dialog
    if (seen && input().pressed(SDLK_RETURN)) lastButton->press();
    target = parting                                            ? Target{lastButton}
             : tutorial_->Runs() && !tutorial_->At(T::farewell) ? TutorialTarget(tutorial_->stepNumber)
                                                                : Target{};
    Highlight();
    if (std::exchange(shownStep_, tutorial_->stepNumber) != tutorial_->stepNumber) BringIntoView();
}

// It speaks between the two upper bars, where it covers nothing that it points at. If they leave no room, it
// lies below them, or over the calendar while a dialog or a room's options need that place.
glm::vec2 tutorialGuide::Corner() const {
    constexpr glm::vec2 between(368, 8), below(8, 72), above(8, 8);
    constexpr float barEnd = 26; // of the company's bar, beyond its last figure
    const Canvas& canvas = *tutorialObject->canvas();
    const glm::vec2 size = canvas.area().size;
    Widget& lastFigure = Main<interfaceScript>()->interface_Objects[Hud::roomQuality];
    const float room = size.x - between.x - AreaOn(canvas, lastFigure).right() - barEnd;
    if (room >= tutorialObject->area().size.x) return size - between;
    return size - (mS_->menuState == none && !mS_->showRoomOptions ? below : above);
}

// The player may have looked elsewhere. From then on the camera is his again.
void tutorialGuide::BringIntoView() const {
    if (!target.floor) return;
    const glm::vec3 place = (PlaceOf(target.floor->low) + PlaceOf(target.floor->high)) / 2.f;
    if (!cameraScript::ShowsWell(place)) cameraScript::GlideTo(place);
}

void tutorialGuide::KeepOnPath() {
    int& state = mS_->menuState;
    if (std::exchange(lastState_, state) == state) { // a page that is refused opens for one frame only
        Follow(tutorial_->stepNumber, T::fillIdea, wizardPages, state);
        Follow(tutorial_->stepNumber, T::release, releasePages, state);
    }
    if (tutorial_->stepNumber >= T::letTimeRun) return; // until then the calendar stands still

    mS_->gameSpeedOrg = 0;
    if (tutorial_->At(T::pickUpBoss) || tutorial_->At(T::putDownBoss))
        mS_->grabEmployees = true; // the player may have switched that off
    if (tutorial_->At(T::startProject) && !ShowsOptions()) tutorial_->stepNumber = T::openOptions;
    if (tutorial_->At(T::openOptions) && !ShowsOptions())
        roomScript::CloseAllOptions(); // another room's would cover the button
    if (mS_->money < Reserve(*mS_))
        tutorial_->stepNumber = T::farewell;         // it has nothing to offer a spendthrift
    if (state == event || state == unlocked) return; // they only wait to be read
    for (const auto& hold : holds)
        if (tutorial_->At(hold.step) && state != hold.next) state = hold.held;
}

void tutorialGuide::Highlight() {
    floorHighlight->show(target.floor && !target.widget && mS_->menuState != none);
    if (floorHighlight->shown()) {
        highlight->show(false);
        return HighlightFloor(*target.floor);
    }

    // A frame around a widget, or around somebody who stands on the floor.
    constexpr float margin = 6;
    glm::vec2 low(std::numeric_limits<float>::max()), high = -low;
    const auto cover = [&](glm::vec2 point) {
        low = glm::min(low, point);
        high = glm::max(high, point);
    };
    if (target.widget) {
        const Rect area = AreaOn(*highlight->canvas(), *target.widget);
        cover(area.at);
        cover(area.at + area.size);
    }
    for (int corner = 0; !target.widget && target.floor && corner < 8; ++corner) {
        const Cells& cells = *target.floor;
        const glm::vec3 place(corner & 1 ? float(cells.high.x) + 0.5f : float(cells.low.x) - 0.5f,
                              corner & 4 ? 1.f : 0.f,
                              corner & 2 ? float(cells.high.y) + 0.5f : float(cells.low.y) - 0.5f);
        if (const auto pixel = PixelOf(place)) cover(*pixel * highlight->canvas()->unitsPerPixel());
    }
    highlight->show(low.x < high.x);
    if (!highlight->shown()) return;
    highlight->at(low - margin);
    highlight->size(high - low + 2 * margin);
    highlight->play("glow");
}

// Where something is to be put. Across more than one cell an arrow shows how to drag.
void tutorialGuide::HighlightFloor(const Cells& cells) {
    Outline& outline = *floorHighlight->object().get<Outline>();
    const glm::vec3 half(0.5f, 0, 0.5f), low = PlaceOf(cells.low) - half, high = PlaceOf(cells.high) + half;
    outline.corners.clear();
    for (const glm::vec3& corner : {low, {high.x, 0, low.z}, high, {low.x, 0, high.z}})
        if (const auto pixel = PixelOf(corner))
            outline.corners.push_back(*pixel * floorHighlight->canvas()->unitsPerPixel());
    floorHighlight->play("glow");
    if (cells.low != cells.high)
        WorldLine{PlaceOf(cells.low), PlaceOf(cells.high), outline.color, 18, float(world().seconds())}
            .draw();
}
