/*
 * Takes a game from its first feature to completion and lets a room treat it as a job.
 * StartDevelopment() books the cost and picks the first feature; Entwicklung() then adds progress
 * until needPoints is reached, credits the feature's points and has SetNextFeature() pick another.
 * When none is left, the game is marked as finished. The state they share is aktFeature,
 * aktFortschritt and needPoints.
 */
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "company/states/release.hpp"
#include "games/developmentEvents.hpp"
#include "games/gameTask.hpp"
#include "rooms/jobStatus.hpp"
#include "text/textScript.hpp"
#include <algorithm>

// A game in development, feature by feature.

void gameScript::StartDevelopment() {
    startDevelopment = true;
    if (typ == GameType::f2p) preis = 9;
    // A licence is used up by one game; an add-on takes none of its own.
    if (lizenz >= 0 && !mmoAddon) --mS_->lizenz[size_t(lizenz)];
    if (subgenre >= 0) guteGenreKombie = GetGenreKombination(maingenre, subgenre);
    // A game without features is finished right here.
    SetNextFeature();
    mS_->AddMoney(AusgabenEntwicklung, devKosten);
}

// Searches from aktFeature on, including it, so the caller must first step past a feature that is
// done. The result 0 can be the first feature or the end; fertig tells which.
int gameScript::SetNextFeature() {
    // After the last feature aktFeature equals the count, and the limit keeps the search from
    // starting beyond the end.
    auto next = std::find(features.begin() + std::min(aktFeature, int(Feature::count)), features.end(), true);
    if (next == features.end()) {
        GameFertigStellen();
        return 0;
    }
    aktFeature = int(next - features.begin());
    aktFortschritt = 0;
    // Half the research points: a feature that took 40 to research needs 20 here.
    needPoints = float(EntryOf(mS_->forschungsPoints_Features, aktFeature)) * 0.5f;
    return aktFeature;
}

void gameScript::Entwicklung(float speed) {
    if (!startDevelopment || fertig) return;

    // An add-on is quick work, and quicker the less it brings; a remaster knows where it is going.
    if (auto parts = std::ranges::count(impMMOAddon, true); mmoAddon && parts)
        aktFortschritt += speed * float(7 - parts);
    if (remaster) aktFortschritt += speed;
    // Added for every game, so an add-on with 3 parts moves at 4 + 1 = 5 times the speed and a
    // plain remaster at twice the speed.
    aktFortschritt += speed;

    // Hype fades with each call, whether a feature gets done or not.
    if (marketing > 0) marketing = std::max(marketing - float(Rnd(0, 5)), 0.0f);
    if (aktFortschritt < needPoints) return;

    const Qualities points = EntryOf(rules_->featurePoints, aktFeature);
    pointsGameplay += points.gameplay;
    pointsGrafik += points.grafik;
    pointsSound += points.sound;
    pointsTechnik += points.technik;
    ++fertigeFeatures;
    ++aktFeature;
    // Resets the progress if another feature follows, so a surplus is lost: at 23 of 20 the 3 are
    // dropped, and one call completes one feature at most.
    SetNextFeature();
}

int gameScript::GetFortschritt() const {
    const int all = AmountFeatures();
    if (all == 0) return fertig ? 100 : 0;
    const float current = needPoints > 0 ? aktFortschritt / needPoints : 0;
    // With 10 features, 4 done and the fifth half done, this is 10 * 4.5 = 45. After the last
    // feature its progress is not reset and would count twice, giving 110, hence the limit.
    return std::min(int(RoundEven(100.0f / float(all) * (float(fertigeFeatures) + current))), 100);
}

void gameScript::GameFertigStellen() {
    jahr = mS_->jahr;
    monat = mS_->monat;
    woche = mS_->woche;
    fertig = true;
}

bool gameScript::CheckBugfixing() const {
    return pointsBugs > 0 && GameTask::AnyFor(&RoomJobs::alphaID, ID);
}

void gameScript::PayWork(int64_t price) {
    mS_->AddMoney(AusgabenEntwicklung, price);
    devKosten = Whole(double(devKosten + price));
}

// ---- As the job of a room

Ref<gameScript> gameScript::Game() const {
    return object().get<gameScript>();
}

int64_t gameScript::Refund() const {
    // Dividing first keeps the product small and drops the remainder: of 12345 at 40 percent, 123
    // * 40 = 4920 are lost and 7425 come back.
    return std::max(devKosten - devKosten / 100 * GetFortschritt(), 0);
}

// The kind is an index into this table, so its order must match WorkPointKind, with bugs first.
void gameScript::Work(int kind, float amount) {
    constexpr float gameScript::*points[] = {&gameScript::pointsBugs, &gameScript::pointsGameplay,
                                             &gameScript::pointsGrafik, &gameScript::pointsSound,
                                             &gameScript::pointsTechnik};
    this->*points[kind] += amount;
    // Rounding lets a rest such as 0.3 become 0, which CheckBugfixing() needs to see the bugs as
    // gone.
    if (kind == WorkPointKind::bugs) pointsBugs = float(RoundEven(pointsBugs));
}

void gameScript::Describe(JobStatus& status) const {
    status.Show(mS_->spriteGenres[maingenre], gameName, float(GetFortschritt()));
    status.counts = {pointsGameplay, pointsGrafik, pointsSound, pointsTechnik, pointsBugs};
    if (auftrag)
        status.weeks = auftrag_wochen;
    else
        status.marketing = marketing;
    status.releases = fertig;
    // An unfinished add-on shows its overall progress but no single feature.
    if (mmoAddon && !fertig) return;
    status.stage = fertig ? Caption("Finished") : tS_->features[aktFeature];
    status.stageShare = fertig ? 1 : needPoints > 0 ? aktFortschritt / needPoints : 0;
}

void gameScript::RandomEvent() {
    if (fertig || veroeffentlicht) return;
    if (mS_->menuState != MenuState::none || mS_->keinZufall) return;
    // The range shrinks with the difficulty, so events are slightly more frequent in harder
    // companies.
    if (Rnd(0, 100 - mS_->schwierigkeit) != 1) return;
    if (std::min({pointsGameplay, pointsGrafik, pointsSound, pointsTechnik}) < 5) return;

    randomTyp = Rnd(0, int(developmentEvents.size()));
    const auto [figure, up] = developmentEvents[size_t(randomTyp)];
    float& points = this->*figure;
    // Marketing moves by a fixed range, other figures by up to a twentieth, with 5 more for a
    // rise: 200 points fall by up to 10 or rise by up to 15.
    if (figure == &gameScript::marketing)
        randomAmount = Rnd(1000, 10000);
    else
        randomAmount = int(RndF(1, points * 0.05f) + (up ? 5 : 0));
    points = std::max(points + float(up ? randomAmount : -randomAmount), 0.0f);

    // A change that was cut down to zero opens no dialog.
    if (randomAmount != 0) OpenAbout(MenuState::developmentEvent);
}
