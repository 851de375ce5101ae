#include "business/warehouse.hpp"
#include "company/constants.hpp"
#include "company/dialogTable.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "company/states/title.hpp"
#include "engine/input/screen.hpp"
#include "events/eventScript.hpp"
#include "events/freischaltungScript.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/tutorialScript.hpp"
#include "interface/controlsBridge.hpp"
#include "rooms/roomScript.hpp"
#include "savegame/saveScript.hpp"
#include "staff/characterScript.hpp"
#include <algorithm>
#include <cmath>

// False once it has ended. The title has none.
static bool TutorialIsPast(tutorialScript::Step step) {
    const Main<tutorialScript> tutorial;
    return tutorial && tutorial->stepNumber > step;
}

void mainScript::step(float seconds) {
    SettleDialog(); // a click may have left one
    if (Constants::Cheats) money = 100000;
    if (!fullscreen) {
        screen().sync = 0;
        screen().frameRate = focus ? 60 : 30;
    }
    // Whoever wants a tooltip asks for it in every frame; the first frame without hides it.
    if (!tooltipOn) {
        tooltipTimer = 0;
        if (tooltipMain) tooltipMain->show(false);
    } else {
        tooltipTimer += seconds;
        tooltipOn = false;
    }
    if (!ControlsBridge::GetLeftClickReleased()) mouseOff = false;
    if (InBuilding()) UpdateTimer(seconds);
    SettleDialog();
    xpBalkenTimer = xpBalkenTimer + seconds > 1 ? 0.1f : xpBalkenTimer + seconds;
    UpdateBlur();
    OnGUI_Update();
    if (InBuilding()) UpdateAchievements(seconds);
}

void mainScript::focusChanged(bool focused) {
    focus = focused;
    screen().frameRate = focused ? 60 : 30;
    screen().sync = focused && !vsync;
}

// ---- The clock

void mainScript::UpdateTimer(float seconds) {
    Main<logicScript> lS_;
    showRoomOptions = roomScript::ShowsAnyOptions();
    timerSec += seconds;
    if (timerSec > 1) {
        timerSec = 0;
        // It goes through all games, which would make a long list stutter as it scrolls.
        if (menuState == MenuState::none) Main<monatsScript>()->CalcAmountAuftraege();
        fans = std::min(fans, 1'000'000'000);
    }
    HideBadges(seconds);
    UpdateRain(seconds);
    UpdateSnow(seconds);
    moneyShow = std::lerp(double(money), moneyShow, std::pow(0.8, 60 * seconds));

    if (menuState != MenuState::none) return; // the world waits for the player
    SetGamesToLager();
    const float gameTime = seconds * float(gameSpeed);
    mitarbeiterBeschwerdeTimer += gameTime;
    if (mitarbeiterBeschwerdeTimer > 120) lS_->MitarbeiterBeschwerde();
    if (mitarbeiterBeschwerde > 0) mitarbeiterBeschwerde -= gameTime;
    gameHinweisTimer += gameTime;
    if (gameHinweisTimer > 60) lS_->GameHinweis();

    dateTimer += gameTime * spielgeschwindigkeit;
    if (dateTimer < 2) {
        Main<eventScript>()->Events();
        // What a first game unlocks waits until the tutorial has said its last word.
        if (!TutorialIsPast(tutorialScript::signPublisher)) Main<freischaltungScript>()->CheckFreischaltung();
        lS_->CheckBankrott();
    } else if (dateTimer > 2) {
        Calendar();
    }
}

// In the next frame: the month's new offers have their terms only once this one is over.
static Routine Autosave() {
    co_await NextFrame{};
    Main<saveScript>()->Autosave();
}

// A week is over, and with it perhaps a month and a year. However long the frame was, it is one week.
void mainScript::Calendar() {
    Main<logicScript> lS_;
    Main<monatsScript> monS_;
    dateTimer = 0;
    ++woche;
    if (woche > 4) monS_->ResetMonatsBilanz();
    lS_->WochenUpdate(false);
    if (woche < 5) return;
    woche = 1;
    ++monat;
    monS_->MonatsUpdate();
    if (monat < 13) return;
    lS_->NeuesJahr();
    monat = 1;
    ++jahr;
    run(Autosave());
}

// ---- Dialogs

void mainScript::UpdateBlur() {
    const bool clear = !InBuilding() || MenuState::ShowsBuilding(menuState);
    // Dialogs that answer themselves within three frames don't make the picture flicker.
    blurTimer = clear ? 0 : std::min(blurTimer + 1, 4);
    blurred = blurTimer == 4;
}

void mainScript::OnGUI_Update() {
    gameSpeed = showRoomOptions || TutorialIsPast(tutorialScript::readReview) ? 0 : gameSpeedOrg;
    RenderMainInterface();
    Main<logicScript> lS_;
    if (InBuilding()) {
        lS_->RenderObjectGUI();
        lS_->RenderCharacterStatsGUI();
    }
    CallDialog();
}

void mainScript::RenderMainInterface() {
    if (!InBuilding() || menuState == MenuState::newCompany || menuState == MenuState::logos ||
        menuState == MenuState::countries)
        return;
    Main<interfaceScript> ifS_;
    ifS_->GUI_RenderBars("");
    ifS_->RenderMyGames();
    ifS_->GUI_MainButtons("");
}

void mainScript::UpdateAchievements(float seconds) {
    achievementsTimer += seconds;
    if (achievementsTimer < 5) return;
    achievementsTimer = 0;
    const size_t staff = world().all<characterScript>().size();
    if (fans >= 1'000'000) Achieve("ACH_FANS");
    if (staff >= 100) Achieve("ACH_MITARBEITER");
    if (staff >= 50 && schwierigkeit >= Difficulty::SCHWER) Achieve("ACH_MITARBEITER50");
    if (money >= 1'000'000'000 && schwierigkeit == Difficulty::LEGEND) Achieve("ACH_LEGEND");
}
