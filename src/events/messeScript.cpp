/*
 * Runs the yearly fair. CheckMesse() opens its menu, BerechneMesseErgebnis() charges for the
 * chosen stand and stores visitors and new fans, and SetMesseErgebnis() then credits those stored
 * fans and the hype, so it has to come second.
 */
#include "events/messeScript.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/states/rivals.hpp"
#include "games/gameScript.hpp"
#include "market/platformScript.hpp"

static const auto known = component<messeScript>().data<&messeScript::preisMesse>();

void messeScript::CheckMesse() {
    if (mS_->quarvelConvention || mS_->monat != 6 || mS_->woche != 3) return;
    mS_->menuState = MenuState::fair;
    mS_->PlaySound("SoundFanfare");
}

static int FansAmong(int visitors) {
    return int(float(visitors) * 0.2f);
}

int messeScript::Crowd(int stand) const {
    constexpr int drawPerYear[stands] = {2000, 5000, 10000};
    return mS_->fans / 100 + drawPerYear[stand - 1] * mS_->jahr;
}

// Counts half the passers-by as the average: stand 1 in year 1 without fans gives 2000 + 500
// visitors, so 500 fans.
int messeScript::ExpectedFans(int stand) const {
    return FansAmong(std::min(Crowd(stand) + passersBy / 2, fullHalls));
}

void messeScript::BerechneMesseErgebnis() {
    mS_->Achieve("ACH_MESSE");
    mS_->AddMoney(AusgabenMarketing, preisMesse.at(selectedMesseStand - 1));
    anzahlBesucher = Crowd(selectedMesseStand) + Rnd(0, passersBy);
    if (anzahlBesucher > fullHalls) anzahlBesucher = fullHalls + Rnd(1000, 10000);
    neueFans = FansAmong(anzahlBesucher);
}

void messeScript::SetMesseErgebnis() const {
    const float hype = Hype(selectedMesseStand);
    mS_->fans += neueFans;
    if (selectedKonsole) selectedKonsole->marketing += hype;
    for (const Ref<gameScript>& game : selectedGames) {
        if (!game) continue;
        game->messe = float(selectedMesseStand) * 0.1f;
        game->marketing += hype;
    }
}

// From the fair's own week on, it counts to next year's: June, week 3 gives 4 * (18 - 6) + 3 - 3 =
// 48.
int messeScript::WochenBisMesse() const {
    const bool over = mS_->monat > 6 || (mS_->monat == 6 && mS_->woche >= 3);
    return 4 * ((over ? 18 : 6) - mS_->monat) + 3 - mS_->woche;
}
