#include "staff/characterScript.hpp"
#include "building/objectScript.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/gameScript.hpp"
#include "rooms/roomScript.hpp"
#include <algorithm>

using C = characterScript;

static const auto known =
    component<C>()
        .data<&C::ID, &C::slot, &C::female, &C::fotoSprite, &C::gehalt, &C::gamedesign, &C::programmierung,
              &C::grafik, &C::sound, &C::office, &C::speed, &C::ausdauer>();

void characterScript::made() {}
void characterScript::step(float) {}

void characterScript::start() {
    object().rename("CHAR_" + std::to_string(ID));
    object().turn({0, 225, 0}); // towards the player
    for (auto skill : skillFields)
        this->*skill = std::max(this->*skill, 10.0f);
}

int characterScript::GetLevel() const {
    float sum = 0;
    for (auto skill : skillFields)
        sum += this->*skill;
    return int(RoundEven(sum / 70));
}

void characterScript::CalcGehalt() {
    constexpr int rate[] = {500, 1000, 1500, 2500}; // by difficulty
    gehalt = ID == player ? 0 : GetLevel() * rate[mS_->schwierigkeit] + 2000;
}

void characterScript::Gehalt() {
    if (ID == player) return;
    mS_->AddMoney(AusgabenPersonal, gehalt);
    // Whoever works on a game adds to what it has cost.
    if (isOnWork && rS_ && oS_ && rS_->workID != -1 && rS_->gS_) rS_->gS_->devKosten += gehalt;
}

void characterScript::UpdateKrank() {
    if (krank > 0)
        --krank;
    else if (Rnd(0, 100 * mS_->amountArztSchrank + 400) == 1)
        krank = Rnd(1, mS_->schwierigkeit + 6);
}

// Waits for the bubbles over the staff.
void characterScript::UpdateSprechblase() {}

// Waits for employees that can be picked up.
void characterScript::GUI_Grab(int) {}

void characterScript::RemoveFromArbeitsplatz() {
    if (!rS_) return;
    if (oS_) oS_->workerID = -1;
    arbeitsplatzID = -1;
    oS_ = nullptr;
    roomID = 0;
    rS_ = nullptr;
}
