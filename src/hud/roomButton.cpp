/*
 * Drives the sign that floats over a room. Each step asks Now what the sign serves for in the
 * current dialog state, handles a click on the room's floor, projects the middle of the room to
 * the canvas position in home, and then fills in the size, the desks and the panel of the job.
 * RenderGUI draws from status_, which Describe has to fill first in the same step.
 */
#include "hud/roomButton.hpp"
#include "building/buildRoomScript.hpp"
#include "building/floorPlan.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "company/states/building.hpp"
#include "company/states/release.hpp"
#include "company/states/rooms.hpp"
#include "company/templates.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/ui/ui.hpp"
#include "engine/view/camera.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/gameScript.hpp"
#include "hud/roomChoice.hpp"
#include "interface/overWorld.hpp"
#include "interface/page.hpp"
#include "rooms/roomScript.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"

using B = roomButton;
static const auto known =
    component<B>()
        .data<&B::button, &B::kindIcon, &B::sizeLabel, &B::deskRow, &B::deskCount, &B::arbeitsplaetze,
              &B::panel, &B::jobIcon, &B::title, &B::bar, &B::figure, &B::unstaffed, &B::stage, &B::stageBar,
              &B::hype, &B::weeks, &B::late, &B::release, &B::counts, &B::brief, &B::stalk>()
        .calls<&B::Action, &B::ButtonSpielVeroeffentlichen>();

// The sign and its desks float clear of the people at work. What is chosen lies on the floor.
constexpr float heights[] = {0, 2.5f, 0, 1.25f}; // by Use
constexpr float roomForDesks = 26;               // canvas units

// The room has to be set before start or step runs, since step destroys a sign without one.
void logicScript::PutSign(roomScript& room) {
    const Template& sign = mS_->prefabsGUI.at(PrefabGUI::roomButton);
    sign.make(&mS_->CanvasRoomButtons_->object()).get<roomButton>()->rS_ = room;
}

// ---- Clicks

void roomButton::Action() {
    mS_->SoundKlick();
    // step comes here too for a click on the floor, but only during a choice, so that path leads
    // to Choose.
    IsChoice() ? Choose() : rS_->KlickOnMainButton();
}

bool roomButton::IsPointed() const {
    return Main<floorPlan>()->at(PointedCell()).roomID == rS_->ID;
}

// Dereferences the open choice unchecked, and so relies on Action having asked IsChoice first.
void roomButton::Choose() {
    OpenChoice()->make(*rS_, *SelectedRoom());
    mS_->menuState = MenuState::none;
}

void roomButton::ButtonSpielVeroeffentlichen() {
    // IsGameWaiting has to be asked before the job is dereferenced as a gameScript.
    if (mS_->menuState == MenuState::none && rS_->IsGameWaiting())
        Main<gameMenuScripts>()->OpenFor(*rS_->JobAs<gameScript>(), MenuState::confirmRelease);
}

// ---- What it shows

void roomButton::start() {
    // These hang around the sign, and take no room in it.
    for (const Ref<Widget>& part : {panel, stalk, deskRow})
        part->at({});
    if (rS_) kindIcon->picture(mS_->spriteRooms[rS_->typ]);
    // Fills the sign in at once. timerArbeitsplatz starts above its limit, so a visible row of
    // desks is counted in this call too.
    step(0);
}

// An open choice outranks everything else. Without a dialog, a placed room has its ordinary sign,
// while an unplaced one falls through to none. During resizing each room with an outline tells its
// size, during drawing only the one being drawn.
roomButton::Use roomButton::Now() const {
    const int state = mS_->menuState;
    if (OpenChoice()) return Use::choice;
    if (state == MenuState::none && rS_->placed) return Use::room;
    const buildRoomScript& builder = *Main<buildRoomScript>();
    const bool drawn = builder.myRoomScript == rS_;
    if (state != MenuState::resizingRoom && !(state == MenuState::drawingRoom && drawn)) return Use::none;
    return builder.OutlineOf(*rS_) ? Use::size : Use::none;
}

// Over the middle of its room; false if there is nothing to show.
bool roomButton::Float(Use use) {
    Widget& whole = *object().get<Widget>();
    const bool ordinary = use == Use::room;
    const std::optional<Cells> outline = Main<buildRoomScript>()->OutlineOf(*rS_);
    const glm::vec3 centre = outline ? outline->middle() : rS_->Centre();
    const glm::vec3 over = centre + glm::vec3(0, heights[size_t(use)], 0);
    // One of the two points in view is enough, so the sign stays when only the raised one has left
    // the screen.
    const bool inView = PixelOf(over) || PixelOf(centre);
    whole.scale(use != Use::none && !Main<mainScript>()->invisInterface && inView);
    if (whole.scale() == 0) return false;
    // Pixels become canvas units here. An ordinary sign is lifted by 26 of them, which leaves
    // space for the desks that hang below it.
    home = glm::vec2(Camera::current()->project(over)) * whole.canvas()->unitsPerPixel() +
           glm::vec2(0, ordinary ? roomForDesks : 0);
    return true;
}

void roomButton::step(float seconds) {
    if (!rS_) return object().destroy();
    const Use use = Now();
    const bool mayBeChosen = use == Use::choice && MayBeChosen(*rS_);
    // Remembers where the press began, so that dragging the view and letting go over this room
    // doesn't choose it. The release is claimed last, only by a room that is about to act on it.
    if (input().press() == Press::Began) pressed_ = mayBeChosen && IsPointed();
    const bool released = pressed_ && input().press() == Press::Ended;
    if (mayBeChosen && released && IsPointed() && ui().claimRelease()) return Action();
    // Nothing below runs for a sign out of view: its status and its running counts stand still
    // until it returns.
    if (!Float(use)) return;

    sizeLabel->show(use == Use::size);
    // Now gives size only if there is an outline, so it can be dereferenced.
    if (sizeLabel->shown()) sizeLabel->text(SizeText(*Main<buildRoomScript>()->OutlineOf(*rS_)));
    static const Look ordinary("light"), choice("button");
    button->look = mayBeChosen ? choice : ordinary;
    button->show(use != Use::size);
    button->interactable(use != Use::choice || mayBeChosen);
    button->alpha(rS_->pause && mS_->timerSec > 0.5f ? 0.4f : 1);
    const bool inTheWay = rS_->showOptions && button->hovered(); // the tooltip would lie on the options
    button->tooltip(inTheWay ? std::string_view() : Main<textScript>()->roomHints[rS_->typ]);

    deskRow->show(rS_->TakesStaff() &&
                  (use == Use::room || mS_->menuState == MenuState::choosingCoordinated));
    // Runs on while the row is hidden, so a row that was away for longer than 0.2 seconds is
    // counted in the frame in which it returns.
    timerArbeitsplatz += seconds;
    if (timerArbeitsplatz > 0.2f && deskRow->shown()) Arbeitsplaetze();

    const bool hasJob = status_.Describe(*rS_);
    // Lets roomButtonSpacing look for a new side when the next job begins.
    if (!hasJob) panelSide.reset();
    panel->show(hasJob && use != Use::size && !mS_->invisInfos && !mS_->showRoomOptions);
    if (panel->shown()) RenderGUI(seconds);
}

// More desks than there are signs are told in figures.
void roomButton::Arbeitsplaetze() {
    static const Picture free("Icons/desk_free"), taken("Icons/desk_taken");
    timerArbeitsplatz = 0;
    const int desks = rS_->CountDesks(), staff = rS_->amountWorkers, signs = int(arbeitsplaetze.size());
    const bool many = desks > signs;
    for (int i = 0; i < signs; ++i) {
        // With 8 signs, 5 desks and 3 staff, five signs show and the first three are taken. With
        // 12 desks only the first sign stays, as a taken one, beside "3 / 12".
        arbeitsplaetze[size_t(i)].show(i < (many ? 1 : desks));
        arbeitsplaetze[size_t(i)].picture(many || i < staff ? taken : free);
    }
    // Transparent instead of hidden, since step sets show again in every frame. roomButtonSpacing
    // leaves out a row with an alpha of 0.
    deskRow->alpha(desks > 0);
    deskCount->show(many);
    deskCount->text(std::to_string(staff) + " / " + std::to_string(desks));
    Warn(*deskCount, staff > desks);
}

void roomButton::RenderGUI(float seconds) {
    jobIcon->picture(status_.icon);
    title->text(status_.title);
    Warn(*title, status_.alarm);
    bar->fill(status_.share);
    brief->fill(status_.share);
    figure->text(status_.figure);
    Warn(*figure, status_.lacks);
    unstaffed->show(status_.unstaffed);

    stage->show(!status_.stage.empty());
    stage->text(status_.stage);
    Warn(*stage, status_.late);
    stageBar->show(status_.stageShare.has_value());
    stageBar->fill(status_.stageShare.value_or(0));
    hype->show(status_.marketing.has_value());
    hype->text(Percent(gameMenuScripts::GetHype(status_.marketing.value_or(0))));
    // No deadline counts as 0, which keeps late hidden. With 3 or 0 left, weeks shows that number;
    // with -2 it gives way to late, which shows 2.
    const int left = status_.weeks.value_or(0);
    weeks->show(status_.weeks && left >= 0);
    weeks->text(Amount(left));
    late->show(left < 0);
    late->text(Amount(-left));
    release->show(status_.releases && mS_->menuState == MenuState::none);

    // Makes the easing independent of the frame rate. At 60 frames a second each frame closes 0.1
    // of the gap; at 30 it closes 1 - 0.81 = 0.19, as much as two of the shorter frames.
    const float eased = 1 - std::pow(0.9f, 60 * seconds);
    for (size_t i = 0; i < shown_.size(); ++i) {
        counts[i].show(status_.counts[i].has_value());
        // A counter without a value keeps its shown_ and runs on from there later.
        if (!status_.counts[i]) continue;
        shown_[i] += (*status_.counts[i] - shown_[i]) * eased;
        // Only the text is rounded. If shown_ were rounded too, a gap of 4 would move by 0.4 and
        // fall back each time.
        counts[i].text(Amount(int64_t(RoundEven(shown_[i]))));
    }
}
