#include "events/rivalGames.hpp"
#include "company/chance.hpp"
#include "company/fromPrefab.hpp"
#include "company/mainScript.hpp"
#include "events/randomGenre.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/gameScript.hpp"
#include "games/newGameScript.hpp"
#include "interface/newsScript.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "market/publisherScript.hpp"
#include "research/engineScript.hpp"
#include "text/figures.hpp"
#include "text/loadTextFiles.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"
#include <algorithm>

// Rival studios don't work on their games for months: one is there at once, in the steps that a game goes
// through, from its concept to the shops.

namespace {

const Main<mainScript> mS_;

constexpr int retailPrice = 19, f2pPrice = 9, abopreis = 5;
constexpr int onlineGamesFrom = 21;

// Features on the market.
int GetAnzahlFeaturesAktiv() {
    const auto& exist = mS_->forschung_FeaturesExist;
    return int(std::count(exist.begin(), exist.end(), true));
}

// In most weeks nobody has a game ready.
Ref<npcScript> NextStudio() {
    return Chance(30) ? RndOf<npcScript>() : nullptr;
}

// A subsidiary that works for the player's consoles alone waits until there is one.
bool CanWork(const npcScript& studio) {
    if (studio.closed) return false;
    return !studio.IsTochterfirma() || !studio.onlyOwnKonsole || mS_->myPlatform != -1 ||
           mS_->myHandheld != -1;
}

// ---- Concept

void DrawTopic(gameScript& game, const npcScript& studio) {
    game.thema = Rnd(0, mS_->anzThemen);
    if (Chance(40)) game.subthema = Rnd(0, mS_->anzThemen);
    if (studio.IsTochterfirma() && studio.ceo_topic >= 0) game.thema = studio.ceo_topic;
    if (game.subthema == game.thema) game.subthema = -1;
}

// Some part of a list, each with the same chance.
template <size_t count> void DrawSome(std::array<bool, count>& list, int percent) {
    for (bool& one : list)
        one = one || Chance(percent);
}

void DrawFocus(gameScript& game) {
    const auto one = [&game]() -> int& {
        return game.*focusWeights[size_t(Rnd(0, int(focusWeights.size())))];
    };
    int sum = 0;
    for (auto weight : focusWeights)
        sum += game.*weight = Rnd(1, 10);
    for (; sum > focusPoints; --sum)
        --one();
    for (; sum < focusPoints; ++sum)
        ++one();
}

void DrawConcept(gameScript& game, const npcScript& studio) {
    DrawTopic(game, studio);
    game.zielgruppe = Rnd(TargetGroup::child, TargetGroup::all);
    if (Chance(40)) game.subgenre = RndGenre();
    if (game.subgenre == game.maingenre) game.subgenre = Genre::none;
    DrawSome(game.sprache, 20);
    for (auto* improvements : {&game.impGameplay, &game.impSound, &game.impGrafik, &game.impMotionCapture})
        DrawSome(*improvements, 40);
    for (auto slider : conceptSliders)
        game.*slider = float(Rnd(1, 10));
    DrawFocus(game);
}

// ---- Engine

// The game has all that the engine can do, and is as big as that makes it.
void Equip(gameScript& game, const engineScript& engine) {
    for (int feature = 0; feature < Feature::count; ++feature)
        if (engine.features[size_t(feature)]) game.SetFeature(feature);
    for (int size = SizeClass::Bplus; size <= SizeClass::AAA; ++size)
        if (game.AmountFeatures() > mS_->maxFeaturesSize[size_t(size - 1)]) game.gameSize = size;
}

// The player earns something from a rival, and hears of it.
void Earn(int category, int amount, const npcScript& studio, std::string_view title, const std::string& what,
          std::string_view picture) {
    mS_->AddMoney(category, amount);
    Main<newsScript>()->AddNachricht(Filled(Caption(title), "<firma>", studio.npcName),
                                     what + " [" + Dollars(amount) + "]", Picture(picture));
}

// A studio pays for an engine once, with its first game.
void License(gameScript& game, const npcScript& studio, engineScript& engine) {
    game.engine = engine.ID;
    game.myES_ = engine;
    Equip(game, engine);
    if (engine.eigenproduktion) game.engine_lizenzabgabe = int(engine.lizenzabgaben);
    if (Main<gameMenuScripts>()->HasPublisherMyEngine(engine.ID, studio.ID)) return;
    ++engine.anzahlLizenz;
    engine.einnahmen += engine.preis;
    if (engine.eigenproduktion)
        Earn(UmsatzEngines, engine.preis, studio, "<firma> licenses your engine", engine.engineName,
             "Icons/engine");
}

// Whether a rival wants the player's engine: it has to suit the game, be cheap enough, and be up to date.
bool IsWorthIt(const engineScript& engine, const gameScript& game) {
    const int level = mS_->schwierigkeit;
    return engine.fertig && engine.engineVerkaufen && Chance(40) &&
           (engine.genre == game.maingenre || Chance(40)) && Rnd(0, engine.preis) < 100000 - 10000 * level &&
           RndF(0, engine.lizenzabgaben) < float(20 - 5 * level) &&
           engine.AmountFeatures() > GetAnzahlFeaturesAktiv() - 10;
}

void MaybeGoOnline(gameScript& game) {
    if (mS_->jahr < onlineGamesFrom || !game.features[Feature::online]) return;
    if (Chance(10)) game.typ = GameType::abo;
    if (!Chance(10)) return;
    game.typ = GameType::f2p;
    game.preis = f2pPrice;
}

// A subsidiary may use any engine for nothing.
void EquipSubsidiary(gameScript& game) {
    if (Ref<engineScript> engine = RndOf<engineScript>()) Equip(game, *engine);
    MaybeGoOnline(game);
    if (game.typ == GameType::abo) game.abopreis = abopreis;
}

void EquipWithPlayersEngine(gameScript& game, const npcScript& studio) {
    for (engineScript& engine : world().all<engineScript>())
        if (IsWorthIt(engine, game)) return License(game, studio, engine);
}

void EquipFromMarket(gameScript& game, const npcScript& studio) {
    Ref<engineScript> engine = RndOf<engineScript>();
    if (!engine || engine->eigenproduktion) return;
    License(game, studio, *engine);
    MaybeGoOnline(game);
}

// ---- Who gets it, and where

// The studio would rather have the player publish it, and leaves him a share of each copy.
void OfferToPlayer(gameScript& game) {
    game.publisherAnteil = Rnd(25, 50);
    game.veroeffentlicht = false;
    game.typ = GameType::retail;
    game.preis = retailPrice;
}

// Whether a studio makes a game for the player's console. The dearer the dev kit, the fewer want it; over the
// years they have more to spend. They pay for their first two games.
bool BuysDevKit(const npcScript& studio, const platformScript& console) {
    if (!console.thirdparty || Rnd(0, mS_->jahr * 30000 + 50000) < console.devKitPreis) return false;
    if (!Main<gameMenuScripts>()->HasEntwicklerMyKonsole(console.ID, studio.ID))
        Earn(UmsatzKonsolen, console.devKitPreis, studio, "<firma> buys your dev kit", console.platformName,
             "Icons/devkit");
    return true;
}

void ChoosePlatforms(gameScript& game, const npcScript& studio, int first) {
    auto uses = [&game](int id) { return std::ranges::count(game.platform, id) > 0; };
    auto add = [&game](int id) { *std::ranges::find(game.platform, -1) = id; };

    const bool ownOnly = studio.IsTochterfirma() && studio.onlyOwnKonsole;
    if (!ownOnly) add(first == -1 ? platformScript::PC : first);
    if (studio.IsTochterfirma())
        for (int own : {mS_->myPlatform, mS_->myHandheld})
            if (own != -1) add(own);
    if (ownOnly) return;

    for (const platformScript& platform : world().all<platformScript>()) {
        if (!uses(-1)) return; // all four are chosen
        if (platform.ID == platformScript::PC || platform.removed || !platform.complete || uses(platform.ID))
            continue;
        if (!Chance(40) && platform.games > 0) continue; // a new platform gets a game for certain
        if (!platform.player || BuysDevKit(studio, platform)) add(platform.ID);
    }
}

// ---- Development

void DrawQuality(gameScript& game, const npcScript& studio) {
    const int year = mS_->jahr;
    for (float* points : {&game.pointsGrafik, &game.pointsSound, &game.pointsTechnik, &game.pointsGameplay})
        *points = float(std::min(9000, Rnd(year * 10, year * (studio.stars * 30 + 100))));
    if (Chance(20)) game.pointsBugs = float(Rnd(0, year * 5));
    game.CalculateDevCosts();
    game.devKosten += Rnd(10, year + 15) * 2500;
}

} // namespace

void CreateNPCGame(int npc, int platform) {
    const Ref<npcScript> studio = npc == -1 ? NextStudio() : world().find<npcScript>(npc);
    if (!studio || !CanWork(*studio)) return;
    const bool subsidiary = studio->IsTochterfirma();
    const int genre = subsidiary && studio->ceo_maingenre >= 0 ? studio->ceo_maingenre : RndGenre();
    if (genre == Genre::none) return;

    gameScript& game = FromPrefab<gameScript>();
    game.InitNewGame();
    game.npcID = studio->ID;
    ++studio->entwickelteSpiele;
    game.jahr = mS_->jahr;
    game.monat = mS_->monat;
    game.woche = mS_->woche;
    game.preis = retailPrice;
    game.fertig = true;
    game.veroeffentlicht = !subsidiary; // its owner decides

    game.maingenre = genre;
    game.gameName = Main<loadTextFiles>()->TakeNpcGameName(genre);
    DrawConcept(game, *studio);

    game.engine = -1; // until the studio has chosen one
    game.myES_ = nullptr;
    if (subsidiary)
        EquipSubsidiary(game);
    else if (Chance(40))
        EquipWithPlayersEngine(game, *studio);
    else {
        EquipFromMarket(game, *studio);
        if (Chance(19) && mS_->freischaltungRoomProduktion) OfferToPlayer(game);
    }

    ChoosePlatforms(game, *studio, platform);
    if (Ref<publisherScript> publisher = RndOf<publisherScript>()) game.publisherID = publisher->ID;
    DrawQuality(game, *studio);
    if (game.SeeksPublisher()) game.CalcReview(); // the player sees its stars among the offers

    if (!mS_->releaseMessages && !subsidiary)
        Main<newsScript>()->TellOfRelease(game.gameName, studio->npcName);
}
