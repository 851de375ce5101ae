/*
 * Leads a new game of the player through the wizard: creates it, fills it from an older game or an
 * offer, then starts its development or discards it. CreateGame first drops the project that gS_
 * still holds, so only one is open at a time. Sequels, remasters, add-ons and orders then write
 * into gS_ and compute the costs again. A change of platforms on an existing game borrows gS_ too;
 * changingPlatforms_ tells the two uses apart, and DropProject undoes either.
 */
#include "games/newGameScript.hpp"
#include "company/fromPrefab.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "company/numbers.hpp"
#include "company/states/concept.hpp"
#include "company/states/development.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "games/gameScript.hpp"
#include "games/homeLanguage.hpp"
#include "games/series.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/textScript.hpp"
#include <algorithm>
#include <numeric>
#include <utility>

static const auto known = component<newGameScript>().data<&newGameScript::mmoAddonDevCosts>();

// ---- Ways in

int newGameScript::CreateGame(int roomID) {
    // Has to come before gS_ is overwritten, since it discards or restores the game that gS_
    // refers to.
    DropProject();
    ++mS_->gameNummer;
    gS_ = FromPrefab<gameScript>();
    gameScript& game = *gS_;
    game.InitNewGame();
    game.roomID = roomID;
    game.playerGame = true;
    if (const int home = HomeLanguage(mS_->firmenStandort); home >= 0) game.sprache[size_t(home)] = true;
    // The loop doesn't stop at a match, so the highest owned system wins.
    for (int system = 0; system < Licences::systems; ++system) // the newest that the studio owns
        if (!tS_->kopierschutz[system].empty() && mS_->kopierschutz[size_t(system)] >= 1)
            game.kopierschutz = system;
    // InitNewGame computed the costs before the home language and the copy protection were chosen.
    game.CalculateDevCosts();
    return game.ID;
}

gameScript& newGameScript::OpenWizard(roomScript& room) {
    room.workID = CreateGame(room.ID);
    mS_->menuState = MenuState::wizardIdea;
    return *gS_;
}

void newGameScript::NewGame(roomScript& room) {
    OpenWizard(room);
}

void newGameScript::NewSequel(roomScript& room, const gameScript& predecessor) {
    gameScript& game = OpenWizard(room);
    game.teil = predecessor.teil + 1;
    // Holds the predecessor's ID. Any value but -1 also spares the game the genre penalty in
    // SetGenreList.
    game.nachfolgerID = predecessor.ID;
    game.marketing = SequelHype(predecessor);
    TakeOver(predecessor);
}

void newGameScript::NewRemaster(roomScript& room, const gameScript& original) {
    gameScript& game = OpenWizard(room);
    game.remaster = true;
    game.marketing = RemasterHype(original);
    TakeOver(original);
    // Kept apart from the game's name, so that another suffix replaces the last one instead of
    // being added to it. SetRemasterName comes after TakeOver, which would overwrite its result.
    remasterGameName = original.gameName;
    remasterGameSize = original.gameSize;
    SetRemasterName(0);
}

// The idea lives on; engine, platforms, licence and features are those of a new game.
void newGameScript::TakeOver(const gameScript& old) {
    gameScript& game = *gS_;
    game.gameName = old.gameName;
    // Replaces the whole choice, including the home language that CreateGame has set.
    game.sprache = old.sprache;
    for (auto choice :
         {&GameConcept::typ, &GameConcept::thema, &GameConcept::subthema, &GameConcept::maingenre,
          &GameConcept::subgenre, &GameConcept::gameSize, &GameConcept::zielgruppe})
        game.*choice = old.*choice;
    for (auto slider : conceptSliders)
        game.*slider = old.*slider;
    for (auto weight : focusWeights)
        game.*weight = old.*weight;
    // The wizard keeps its own copy of sliders and weights, which has to match the game.
    CopyKonzept(old);
    game.CalculateDevCosts();
}

// It is the same game once more, but for what it adds and the languages that it speaks.
void newGameScript::SetMMOAddon(roomScript& room, const gameScript& mmo) {
    gameScript& game = OpenWizard(room);
    // The assignment below overwrites the whole concept, so the languages are saved first and
    // whatever differs from the main game is set afterwards.
    const auto languages = game.sprache;
    static_cast<GameConcept&>(game) = mmo;
    game.typ = GameType::retail;
    game.sprache = languages;
    game.mmoAddon = true;
    game.mmoID = mmo.ID;
    game.gameName = mmo.gameName + " " + Caption("Expansion");
    game.marketing = SequelHype(mmo);
    for (auto done : {&gameScript::impGameplay, &gameScript::impGrafik, &gameScript::impSound,
                      &gameScript::impMotionCapture})
        game.*done = mmo.*done;
    // Only now is mmoAddon set, on which the reduced rates and the surcharge depend.
    game.CalculateDevCosts();
    mS_->menuState = MenuState::mmoAddonParts;
}

void newGameScript::NewContractGame(roomScript& room, auftragsspielScript& offer) {
    gameScript& game = OpenWizard(room);
    // Remembered so that StartProject can take the offer off the market; until then it stays open,
    // and leaving the wizard costs nothing.
    selectedAuftragsspiel = offer;
    game.gameName = offer.gameName;
    game.maingenre = offer.genre;
    game.typ = offer.typ;
    game.gameSize = offer.size;
    // The other slots keep the -1 from InitNewGame.
    game.platform[0] = offer.platform;
    game.auftrag = true;
    game.auftrag_gehalt = offer.gehalt;
    game.auftrag_publisher = offer.publisher;
    game.auftrag_bewertung = offer.bewertung;
    game.auftrag_wochen = offer.wochen;
    game.CalculateDevCosts();
}

// ---- Ways out

void newGameScript::StartProject() {
    gS_->StartDevelopment();
    // Testing auftrag keeps an offer remembered from an abandoned wizard from being destroyed when
    // an ordinary game starts.
    if (!gS_->auftrag || !selectedAuftragsspiel) return;
    selectedAuftragsspiel->object().destroy();
    Main<monatsScript>()->CalcAmountAuftraege();
}

void newGameScript::DropProject() {
    // Reads the flag and clears it in one go. A change of platforms that wasn't paid for gets the
    // old ones back; after PayPlatformChange the flag is down and the new ones stay.
    if (std::exchange(changingPlatforms_, false) && gS_) gS_->platform = platform_buf;
    // A game in development or finished is never discarded here, only let be.
    if (!gS_ || gS_->startDevelopment || gS_->fertig) return;
    gS_->Discard();
}

// However the wizard was left, no room stays busy with a game that nobody will make.
void newGameScript::step(float) {
    if (mS_->menuState == MenuState::none) DropProject();
}

// ---- Designing

void newGameScript::CopyKonzept(const gameScript& gameKonzept) {
    for (size_t i = 0; i < sliders.size(); ++i)
        sliders[i] = gameKonzept.*conceptSliders[i];
    for (size_t i = 0; i < weights.size(); ++i)
        weights[i] = gameKonzept.*focusWeights[i];
}

void newGameScript::CopySpielbericht(const gameScript& oldGS_, const Qualities& advice) {
    CopyKonzept(oldGS_);
    // A share of 0.35 becomes 35 and then 35 percent of focusPoints. Rounding first removes float
    // noise, and multiplying before the division keeps the integer result from becoming 0.
    auto points = [](float share) { return int(RoundEven(share * 100)) * focusPoints / 100; };
    // The order is that of focusWeights, with gameplay last, unlike in Qualities.
    weights = {points(advice.grafik), points(advice.sound), points(advice.technik), points(advice.gameplay)};
}

int FocusUsed(const std::array<int, 4>& weights) {
    return std::accumulate(weights.begin(), weights.end(), 0);
}

// Takes the excess from the front: with 30 too many, weights that begin 20, 40 become 0, 30. If
// the sum is within the limit, clamp gives 0 and nothing changes. No weight may be negative, since
// clamp needs its bounds in order.
void CapFocus(std::array<int, 4>& weights) {
    int excess = FocusUsed(weights) - focusPoints;
    for (int& weight : weights) {
        const int taken = std::clamp(excess, 0, weight);
        weight -= taken;
        excess -= taken;
    }
}

std::string newGameScript::RemasterSuffix(int suffix) const {
    const std::array<std::string, remasterSuffixes> suffixes = {
        Caption("Remastered"), Caption("Special Edition"), Caption("Anniversary Edition"),
        Caption("Gold Edition")};
    // A suffix outside the list throws instead of reading past its end.
    return suffixes.at(size_t(suffix));
}

void newGameScript::SetRemasterName(int suffix) {
    remasterGameNameID = suffix;
    gS_->gameName = remasterGameName + " - " + RemasterSuffix(suffix);
}

// Empties the slots whose platform can't hold a game of this size. The costs aren't computed again
// here, so the caller has to do that.
void newGameScript::RemovePlattformCheckSize() {
    for (int& id : gS_->platform)
        if (Ref<platformScript> platform = world().find<platformScript>(id);
            platform && platform->maxSize < gS_->gameSize)
            id = -1;
}

bool newGameScript::IsEngineReadyForMMO(int engineID) const {
    const Ref<engineScript> engine = world().find<engineScript>(engineID);
    return engine && engine->features[Feature::online];
}

bool newGameScript::IsGameReadyForMMO(const gameScript& game) const {
    return game.features[Feature::online];
}

// ---- Changing platforms

void newGameScript::ChangePlatforms(gameScript& game) {
    // An open project must go first, while gS_ still refers to it and platform_buf isn't
    // overwritten.
    DropProject();
    changingPlatforms_ = true;
    gS_ = game;
    platform_buf = game.platform;
    mS_->menuState = MenuState::changePlatforms;
}

// Compares slot by slot, so a platform that moves from slot 0 to slot 1 counts as new there.
bool newGameScript::IsPlatformNew(size_t slot) const {
    return gS_->platform[slot] != -1 && gS_->platform[slot] != platform_buf[slot];
}

// A slot is free to change if it was empty or its platform has been removed; a platform still
// present has to stay.
bool newGameScript::MayChangePlatform(size_t slot) const {
    const Ref<platformScript> before = world().find<platformScript>(platform_buf[slot]);
    return !before || before->removed;
}

int newGameScript::PlatformChangeCosts() const {
    int costs = 0;
    for (size_t slot = 0; slot < platform_buf.size(); ++slot)
        if (Ref<platformScript> platform = world().find<platformScript>(gS_->platform[slot]);
            platform && IsPlatformNew(slot))
            costs += platform->devKosten;
    return costs;
}

void newGameScript::PayPlatformChange() {
    // The costs come from comparing with platform_buf, so they are paid before the change becomes
    // final. With the flag down, DropProject no longer puts the old platforms back.
    gS_->PayWork(PlatformChangeCosts());
    changingPlatforms_ = false;
}
