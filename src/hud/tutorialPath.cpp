#include "building/buildRoomScript.hpp"
#include "company/mainScript.hpp"
#include "engine/ui/guard.hpp"
#include "games/gameScript.hpp"
#include "games/newGameScript.hpp"
#include "hud/hud.hpp"
#include "hud/hudButtons.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/tutorialSteps.hpp"
#include "market/platformScript.hpp"
#include "rooms/roomType.hpp"

// How far the tutorial has come, and what it allows.

using namespace MenuState;
using T = tutorialScript;

namespace {

const Main<mainScript> mS_;

int OpenDialogOrOptions() {
    return mS_->menuState == none && mS_->showRoomOptions ? roomOptions : mS_->menuState;
}

// The open dialog tells which of the steps it is that lead to what the studio lacks. One that comes between,
// such as a refusal, changes nothing.
int StepAfter(int before) {
    const auto first = std::ranges::find_if(tutorialSteps, [](auto& step) { return !step.done(); });
    // Whoever carries himself elsewhere while the game is being made doesn't lose his place.
    if (before == T::letTimeRun && first->step < before && mS_->menuState != none) return before;
    auto last = first;
    for (; last != tutorialSteps.end() && last->done == first->done; ++last)
        if (last->dialog == OpenDialogOrOptions()) return last->step;
    return std::clamp(before, int(first->step), int(std::prev(last)->step));
}

constexpr int simpleDesk = 1000;

// Enough for a desk and the plainest of games.
int64_t Reserve() {
    const Ref<platformScript> pc = world().find<platformScript>(platformScript::PC);
    return (mS_->devKostenTyp[0] + mS_->devKostenSize[0]) * (mS_->schwierigkeit + 1) +
           mS_->featuresCosts[Feature::basicGrafik] + mS_->featuresCosts[Feature::basicSound] +
           (pc ? pc->devKosten : 0) + simpleDesk;
}

// Whether the studio can pay for what it still lacks.
bool CanGoOn() {
    constexpr int area = 16; // of the room that the player is shown how to draw
    const auto lacks = [](T::Step step) { return !tutorialSteps[step].done(); };
    int64_t costs = 0;
    if (lacks(T::placeDoor))
        costs += area * buildRoomScript::groundPrice +
                 Main<buildRoomScript>()->preisRooms.at(RoomType::development);
    if (lacks(T::startProject))
        costs += Reserve();
    else if (lacks(T::placeDesk))
        costs += simpleDesk;
    return costs == 0 || mS_->money >= costs;
}

bool LeadsOut(const Widget& button) {
    const std::string& word = button.object().name();
    // A game that has become too dear can be changed.
    if (word == "BACK") return Main<newGameScript>()->gS_->devKosten <= mS_->money;
    return word == "CANCEL" || word == "NEIN";
}

} // namespace

void tutorialGuide::start() {
    // All that can be clicked lies on these, but for the tutorial's own notes.
    for (const Ref<Widget>& canvas : {mS_->CanvasRoomButtons_, mS_->myCanvas_, mS_->CanvasUI}) {
        Guard& guard = canvas->object().add<Guard>();
        guard.allows = [this](const Widget& button) { return Allows(button); };
        guard.refused = [this](const Widget& button) {
            if (!Allows(button)) Refuse();
        };
    }
}

void tutorialGuide::Follow() {
    int& step = tutorial_->stepNumber;
    if (!tutorial_->Runs() && !mS_->tutorialDeaktivieren) step = T::openRooms;
    target = {};
    if (!tutorial_->Runs()) return;

    mS_->BankAufnehmen(-1);
    step = StepAfter(step);
    if (step < T::letTimeRun) {
        mS_->gameSpeedOrg = 0;
        if (!CanGoOn()) step = T::farewell; // it has nothing to offer a spendthrift
    }
    if (tutorialSteps[size_t(step)].allows == TutorialStep::people)
        mS_->grabEmployees = true; // the player may have switched that off
    target = TutorialTarget(step, OpenDialogOrOptions());
    // The list of unlocks lies over the building.
    if (target.floor) Main<interfaceScript>()->interface_Objects[Hud::unlockSwitch].check(false);
}

// ---- What the player may do now

bool tutorialGuide::Allows(const Widget& button) const {
    if (!tutorial_->Runs() || target.widget == &button) return true;
    const Canvas* canvas = button.canvas();
    if (canvas == mS_->CanvasRoomButtons_->canvas())
        return mS_->menuState != none; // where a room is chosen for something
    if (canvas == mS_->myCanvas_->canvas()) {
        const WidgetList& hud = Main<interfaceScript>()->interface_Objects;
        const auto is = [&](size_t position) { return &hud[position] == &button; };
        if (tutorial_->stepNumber >= T::letTimeRun) return !target.floor || !is(Hud::unlockAnimation);
        return std::ranges::any_of(viewSwitches, is, &ViewSwitch::button);
    }

    const TutorialStep& now = tutorialSteps[size_t(tutorial_->stepNumber)];
    if (button.object().name() == "Furnish") return false; // to do that by hand is the lesson
    return mS_->menuState != now.dialog || now.allows == TutorialStep::anything ||
           (now.allows == TutorialStep::noWayOut && !LeadsOut(button));
}

bool tutorialGuide::AllowsCarrying() const {
    return !tutorial_->Runs() || tutorialSteps[size_t(tutorial_->stepNumber)].allows == TutorialStep::people;
}

void tutorialGuide::Refuse() {
    constexpr double secondsToRead = 4;
    refusedUntil_ = world().seconds() + secondsToRead;
}
