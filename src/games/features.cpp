/*
 * Decides which features a game holds and adds up what its development will cost. Features are
 * switched through choose, which keeps alternatives exclusive, or without, which puts back what
 * the game can't lose. Each change ends in CalculateDevCosts, which works the sum out afresh from
 * the whole concept. Code that writes concept fields directly has to call it too, as newGameScript
 * does after copying an older game.
 */
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/gameScript.hpp"
#include "games/homeLanguage.hpp"
#include "games/newGameScript.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "text/textScript.hpp"
#include <algorithm>
#include <span>

// What a game is to consist of, and what that costs.

namespace {

// Features that do the same, each better than the one before: a game has one of them at most. Of the first
// two groups it always has one, since every game shows and plays something.
const std::vector<std::vector<int>> alternatives = {{Feature::basicGrafik, 21, 22, 23, 25, 27, 29},
                                                    {Feature::basicSound, 32, 34, 39},
                                                    {31, 33, 35, 40},
                                                    {24, 28},
                                                    {3, 9, 19},
                                                    {5, 13, 18},
                                                    {1, 7}};

using Features = decltype(GameConcept::features);

// Clears the whole group, the chosen feature included, so that one is set last. With 22 on,
// choosing 25 puts out 22 and then sets 25. A feature outside the groups displaces nothing.
void choose(Features& features, int feature) {
    for (const std::vector<int>& group : alternatives)
        if (std::ranges::count(group, feature))
            for (int other : group)
                features[size_t(other)] = false;
    features[size_t(feature)] = true;
}

void keepBasics(Features& features) {
    for (const auto& group : std::span(alternatives).first(2))
        if (std::ranges::none_of(group, [&](int feature) { return features[size_t(feature)]; }))
            features[size_t(group[0])] = true;
}

// What a game has after it has dropped one.
Features without(const gameScript& game, int feature) {
    Features rest = game.features;
    rest[size_t(feature)] = false;
    // A subscription game gets its online feature back, so KillFeature can't take it away.
    if (game.typ == GameType::abo) rest[Feature::online] = true;
    keepBasics(rest);
    return rest;
}

} // namespace

void gameScript::InitNewGame() {
    // A draw of 500 is thrown away if 499 or 501 is taken.
    do // a cheap edition takes the number after that of its game, so the neighbours must be free as well
        ID = FreeID(prefix, 99999999);
    while (world().find<gameScript>(ID - 1) || world().find<gameScript>(ID + 1));
    object().rename(prefix, ID);
    gameName = Caption("Game ") + std::to_string(mS_->gameNummer);
    // -1 marks an empty slot, which the cost sum skips. The slots must be cleared before
    // ActivateAllFeatures, which already computes the costs.
    platform.fill(-1);
    for (auto slider : conceptSliders)
        this->*slider = 5;
    sprache[0] = true;
    ActivateAllFeatures();
}

void gameScript::SetFeature(int feature) {
    choose(features, feature);
    CalculateDevCosts();
}

void gameScript::KillFeature(int feature) {
    features = without(*this, feature);
    CalculateDevCosts();
}

// Drops the feature on a copy and looks whether it comes back. basicGrafik as the only graphics
// feature does; 22 alone doesn't, since basicGrafik takes its place.
bool gameScript::MustHave(int feature) const {
    return features[size_t(feature)] && without(*this, feature)[size_t(feature)];
}

void gameScript::ResetAllFeatures() {
    features.fill(false);
    CalculateDevCosts();
}

void gameScript::ActivateAllFeatures() {
    myES_ = world().find<engineScript>(engine);
    features.fill(false);
    // Rising numbers let the last of a group win: an engine with 21 and 23 gives the game 23.
    for (int feature = 0; feature < Feature::count; ++feature)
        if (myES_ && myES_->features[size_t(feature)]) choose(features, feature);
    if (!myES_) keepBasics(features);
    CalculateDevCosts();
}

int gameScript::AmountFeatures() const {
    return int(std::ranges::count(features, true));
}

int gameScript::GetSprachen() const {
    return int(std::ranges::count(sprache, true));
}

void gameScript::CalculateDevCosts() {
    const int level = mS_->schwierigkeit + 1;

    // Assigned, not added, so repeated calls give the same sum. The difficulty multiplies only the
    // costs of type and size.
    devKosten = EntryOf(mS_->devKostenTyp, typ) * level;
    for (int id : platform)
        if (Ref<platformScript> found = world().find<platformScript>(id)) devKosten += found->devKosten;
    for (int feature = 0; feature < Feature::count; ++feature)
        if (features[size_t(feature)]) devKosten += EntryOf(mS_->featuresCosts, feature) / (mmoAddon ? 4 : 1);
    // At schwierigkeit 1 a size entry of 10000 costs 20000, or 10000 for an add-on or remaster.
    // Only the add-on also gets its features at a quarter.
    devKosten += EntryOf(mS_->devKostenSize, gameSize) * level / (mmoAddon || remaster ? 2 : 1);

    if (mmoAddon) {
        devKosten += 300000 + 150000 * mS_->schwierigkeit;
        for (int part = 0; part < int(impMMOAddon.size()); ++part)
            if (impMMOAddon[size_t(part)]) devKosten += EntryOf(ngS_->mmoAddonDevCosts, part);
    }
    // The home language is free: three languages with it among them cost two, and without it
    // three.
    devKosten += mS_->languageCosts * ForeignLanguages(sprache, mS_->firmenStandort);
    devKosten += EntryOf(mS_->kopierschutz_devKosten, kopierschutz);
}
