#include "games/demand.hpp"
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/box.hpp"
#include "games/gameScript.hpp"
#include "market/platformScript.hpp"
#include "market/publisherScript.hpp"
#include <algorithm>
#include <cmath>

// Buyers first look at the game and its box, then each of the factors below takes its share, and in the end
// the game's age tells. Every step leaves a whole number of copies.

namespace {

const Main<mainScript> mS_;
const Main<logicScript> lS_;
const Main<gameRules> rules_;

// A choice of the game is the one in question; none is never.
bool Is(int choice, int wanted) {
    return choice >= 0 && choice == wanted;
}

// ---- The game and its box

// The market grows every year, more slowly in harder companies.
int Substance(const gameScript& game) {
    constexpr int perYear[] = {1000, 900, 800, 700};
    int sum = Rnd(1, 20) + mS_->jahr * perYear[mS_->schwierigkeit];
    for (float points : {game.pointsGrafik, game.pointsSound, game.pointsTechnik, game.pointsGameplay,
                         10 * game.wertungGrafik, 10 * game.wertungSound, 10 * game.wertungSteuerung})
        sum = Whole(double(sum) + points);
    return sum;
}

int Extras(const gameScript& game) {
    constexpr int languages[] = {500, 200, 190, 120, 120, 200, 300, 200, 100, 100};

    int sum = 0;
    for (const BoxExtra& extra : boxExtras)
        if (game.*extra.chosen) sum += extra.appeal;
    for (size_t language = 0; language < game.sprache.size(); ++language)
        if (game.sprache[language]) sum += languages[language];
    sum += EntryOf(mS_->lizenz_beliebtheit, game.lizenz) * 40;
    sum += EntryOf(mS_->kopierschutz_leistung, game.kopierschutz) * 20;
    sum += Whole(game.marketing);
    if (game.guteGenreKombie >= 1) sum += 1000;
    return sum + Times(std::min(mS_->fans, 10000000), 0.01f);
}

// ---- What takes its share

float Audience(const gameScript& game) {
    if (game.zielgruppe == TargetGroup::all || game.bundle) return 0.9f;
    return std::ranges::count(rules_->of(game.maingenre).unfit, game.zielgruppe) ? 0.7f : 1;
}

// Good games sell many times better than decent ones. From 50 and from 70 on the press changes nothing.
float Press(const gameScript& game) {
    constexpr std::pair<float, float> scores[] = {{97, 2.5f}, {95, 2},    {90, 1.6f}, {80, 1.3f},
                                                  {70, 1},    {60, 0.5f}, {50, 1},    {40, 0.4f},
                                                  {30, 0.3f}, {20, 0.2f}, {10, 0.1f}, {5, 0.05f}};
    for (auto [from, factor] : scores)
        if (game.wertungGesamt >= from) return factor;
    return 0.01f;
}

float Bugs(const gameScript& game) {
    return 1 - std::min(game.pointsBugs / 2500, 0.9f);
}

// The studio's country prefers one genre.
float HomeMarket(const gameScript& game) {
    if (!game.playerGame || game.bundle || mS_->firmenStandort < 0) return 1;
    const int preferred = EntryOf(mS_->verkaufsbonus, mS_->firmenStandort);
    return Is(game.maingenre, preferred) ? 1.05f : Is(game.subgenre, preferred) ? 1.01f : 1;
}

// More people play every year.
float Year(const gameScript&) {
    constexpr float most[] = {2, 0.87f, 0.75f, 0.6f};
    const int year = std::clamp(mS_->jahr, 0, 24);
    const float players = year <= 5 ? 0.4f + 0.01f * float(year) : 0.48f + 0.03f * float(year - 6);
    return std::min(players, most[mS_->schwierigkeit]);
}

float Platforms(const gameScript& game) {
    float share = 5;
    for (int id : game.platform)
        if (auto platform = world().find<platformScript>(id)) share += platform->marketshare;
    return share / 100;
}

// Prices that no dialog offers change nothing.
float Price(const gameScript& game) {
    constexpr float from9[] = {2,     1.9f,  1.8f,  1.7f,  1.6f,  1.5f,  1.4f,  1.3f,  1.2f,  1.1f,  1,
                               0.9f,  0.85f, 0.8f,  0.75f, 0.7f,  0.65f, 0.6f,  0.55f, 0.45f, 0.4f,  0.39f,
                               0.38f, 0.37f, 0.36f, 0.35f, 0.34f, 0.33f, 0.32f, 0.31f, 0.3f,  0.29f, 0.28f,
                               0.27f, 0.26f, 0.25f, 0.24f, 0.23f, 0.22f, 0.21f, 0.2f};
    return game.preis >= 9 && game.preis < 9 + int(std::size(from9)) ? from9[game.preis - 9] : 1;
}

float Repetition(const gameScript& game) {
    return game.IsMadeHere() ? game.genreAbzug : 1;
}

// ---- The mood of the market, a sum of advantages

float Trends(const gameScript& game) {
    float sum = 0;
    if (Is(game.thema, mS_->trendThema)) sum += 0.2f;
    if (Is(game.maingenre, mS_->trendGenre)) sum += 0.2f;
    if (Is(game.subgenre, mS_->trendGenre)) sum += 0.1f;
    if (Is(game.thema, mS_->trendThemaAnti)) sum -= 0.2f;
    if (Is(game.maingenre, mS_->trendGenreAnti)) sum -= 0.2f;
    if (Is(game.subgenre, mS_->trendGenreAnti)) sum -= 0.1f;
    return sum;
}

float Series(const gameScript& game) {
    Ref<gameScript> before = world().find<gameScript>(game.nachfolgerID);
    if (!before) return 0;
    float sum = 0;
    for (float poor : {40, 30, 20})
        if (before->wertungGesamt < poor) sum -= 0.1f;
    for (float good : {70, 80, 90})
        if (before->wertungGesamt >= good) sum += 0.1f;
    return sum;
}

float Publisher(const gameScript& game) {
    Ref<publisherScript> publisher = world().find<publisherScript>(game.publisherID);
    return publisher ? publisher->SalesBonus(game.maingenre, game.subgenre) : 0;
}

float Hype(const gameScript& game) {
    return std::clamp(game.marketing / 20000, 0.0f, 2.0f);
}

float Season(const gameScript&) {
    return mS_->monat == 11 ? 0.3f : mS_->monat == 12 ? 1 : mS_->monat == 1 ? 0.5f : 0;
}

float Competition(const gameScript& game) {
    const int others =
        EntryOf(lS_->konkurrenz_Genres, game.maingenre) + EntryOf(lS_->konkurrenz_Themen, game.thema) - 2;
    return std::min(float(others) * 0.03f, 0.4f);
}

float Mood(const gameScript& game) {
    constexpr float difficulty[] = {1.5f, 0.9f, 0.4f, 0};
    float sum = 1 + Series(game) + Publisher(game) + Hype(game) + std::max(game.messe, 0.0f) + Season(game) +
                difficulty[mS_->schwierigkeit];
    if (!game.bundle) sum += Trends(game) - Competition(game);
    return std::max(sum, 0.1f);
}

// ---- Age

int Age(const gameScript& game, int copies) {
    constexpr float firstWeeks[] = {1, 1, 1.1f, 1.2f, 1.1f, 1.15f, 1.07f};
    constexpr struct { int perWeek, always; } lost[] = {{5, 50}, {8, 75}, {15, 100}, {25, 150}};

    const int age = game.GetWIV();
    if (age <= 6) return Times(copies, firstWeeks[age]);
    const auto [perWeek, always] = lost[mS_->schwierigkeit];
    return Whole(double(Times(copies, 6 / (float(age) * 1.2f))) -
                 double(game.wochenImVerkauf * perWeek + always) * (age - 6));
}

// ---- What kind of game it is

// Own games sell less once they have earned their money. Rivals are helped, so that they stay rivals.
float Maker(const gameScript& game) {
    constexpr float rivals[] = {1.2f, 1.5f, 2.5f, 3.5f};
    return game.playerGame ? game.wochenImGewinnProzentAbzug : rivals[mS_->schwierigkeit];
}

// Only who has the game buys its add-on.
int Addon(const gameScript& game, int copies) {
    Ref<gameScript> extended = world().find<gameScript>(game.mmoID);
    if (!game.mmoAddon || !extended) return copies;
    if (extended->verkauftInsgesamt < game.verkauftInsgesamt + copies + 5000) return 0;
    return copies <= 299 ? Rnd(0, 100) : copies;
}

int Kind(const gameScript& game, int copies) {
    const std::pair<bool, float> factors[] = {{game.budgetGame, 0.1f},
                                              {game.bundle, 0.6f},
                                              {mS_->gameCrash > 0, 0.5f},
                                              {mS_->gameBoom > 0, 1.5f},
                                              {game.typ == GameType::abo, 0.3f},
                                              {game.typ == GameType::f2p, 1.35f},
                                              {game.mmoAddon, 0.5f}};
    for (auto [applies, factor] : factors)
        if (applies) copies = Times(copies, factor);
    return copies;
}

// From the tenth week on, shops give a game less room: one percent for each week, three times for a second
// edition.
int ShopTime(const gameScript& game, int copies) {
    const bool secondEdition = game.budgetGame || game.bundle;
    if (game.wochenImVerkauf < 10 || (game.typ != GameType::retail && !secondEdition)) return copies;
    const int64_t left = std::max(100 - game.wochenImVerkauf, 0);
    for (int times = secondEdition ? 3 : 1; times > 0; --times)
        copies = int(copies * left / 100);
    return copies;
}

// Add-ons bring players to their subscription game.
int AddonPlayers(const gameScript& game, int copies) {
    if (game.typ != GameType::abo) return copies;
    const float addons = float(game.AddonSales());
    return Whole(double(copies) + RndF(0.01f * addons, 0.1f * addons));
}

// Nobody buys a game without a platform to play it on; a few buy it again.
int Owners(const gameScript& game, int copies) {
    const int64_t left = lS_->HowManyConsoles(game) - game.verkauftInsgesamt;
    if (copies < 1 || copies <= left) return copies;
    return left > 0 ? int(left) : Rnd(1, 10);
}

} // namespace

int WeeklyDemand(const gameScript& game) {
    int copies = Substance(game) + Extras(game);
    copies = Whole(copies + std::pow(double(game.wertungGesamt), 3) / 50);
    for (auto factor : {Audience, Press, Bugs, HomeMarket, Year, Platforms, Price, Repetition, Mood})
        copies = Times(copies, factor(game));
    copies = std::max(Times(Age(game, copies), Maker(game)), 0);
    for (auto step : {Addon, Kind, ShopTime, AddonPlayers, Owners})
        copies = step(game, copies);
    return copies;
}

// Each dollar costs up to a twentieth of them.
int CancelledOrders(const gameScript& game, int rise) {
    const float most =
        std::min(std::trunc(float(rise) * 0.05f * float(game.warteliste)), float(game.warteliste));
    return int(RndF(most * 0.5f, most));
}
