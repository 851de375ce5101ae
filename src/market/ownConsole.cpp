#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "market/consoleParts.hpp"
#include "market/hype.hpp"
#include "market/platformScript.hpp"
#include <algorithm>
#include <array>

// The player's own consoles and handhelds: what they earn, cost and are worth.

namespace {
constexpr int leastCost = 85; // per unit, however well the factory learns

float DemandByGames(int games) {
    constexpr std::array factors = {0.2f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 1.0f};
    return factors[size_t(std::clamp(games, 0, 6))];
}

// Every hundred dollars cost some more buyers.
float DemandByPrice(int price) {
    float demand = 1;
    int hundreds = 0;
    for (float step : {0.95f, 0.95f, 0.9f, 0.8f, 0.7f, 0.6f, 0.5f, 0.4f, 0.3f})
        if (price >= 100 * ++hundreds) demand *= step;
    return demand;
}

float DemandByMonth(int month) {
    return month == 11 ? 1.3f : month == 12 ? 2.0f : month == 1 ? 1.5f : 1.0f;
}
} // namespace

// The next price with a nine at its end that leaves fifteen dollars.
int platformScript::AutomaticPrice() const {
    return (produktionsKosten + 15) / 10 * 10 + 9;
}

void platformScript::SellOwnConsole() {
    if (autoPreis) preis = AutomaticPrice();
    if (GetQuality() < qualitaet) qualitaet -= 1;
    qualitaet = std::max(qualitaet - 0.12f, 0.0f);

    verkauftWoche = int(UnitsWanted());
    mS_->fans += int(RndF(0, float(verkauftWoche) * 0.01f));
    constexpr int most = 2'000'000'000;
    if (verkauftWoche > most - verkauftInsgesamt) {
        verkauftInsgesamt = most;
        verkauftWoche = 0;
    }
    verkauftInsgesamt += verkauftWoche;

    const int64_t income = int64_t(verkauftWoche) * preis,
                  expenses = int64_t(verkauftWoche) * produktionsKosten;
    umsatz += income;
    ausgaben_produktion += expenses;
    mS_->AddMoney(UmsatzKonsolen, income);
    mS_->AddMoney(AusgabenKonsolen, expenses);
    AddZufallProduktionskosten(-Rnd(0, 3));
    if (verkauftInsgesamt >= 50'000'000) mS_->Achieve("ACH_KONSOLE_50");
}

float platformScript::UnitsWanted() {
    float demand = 2500 - float(preis) + 10 * float(games) + 0.001f * float(mS_->fans);
    if (marketing > 0) {
        demand *= 1 + 0.5f * std::min(marketing / 20'000, 2.0f);
        FadeHype(marketing);
    }
    float units = demand * qualitaet - float(Rnd(0, 10'000));
    if (units > 1'000'000) units = float(1'000'000 + Rnd(0, 500'000));
    if (units < 1'000) units = float(Rnd(100, 1'000));
    units += float(std::exchange(bonus, 0));

    // Buyers notice when a console costs much more than it is worth.
    units *= 1 - std::clamp(float(preis - produktionsKosten) / 100, 0.0f, 0.7f);
    constexpr std::array difficulty = {1.5f, 1.0f, 0.8f, 0.6f};
    return units * DemandByGames(games) * DemandByPrice(preis) * DemandByMonth(mS_->monat) *
           std::min(0.30f + 0.03f * float(mS_->jahr), 1.0f) * difficulty[size_t(mS_->schwierigkeit)];
}

float platformScript::GetQuality() const {
    auto aged = [&](int part, float perYear) {
        return perYear * float(std::max(mS_->jahr - LastFreshYear(part), 0));
    };
    const float parts =
        80 - aged(chip, 10) - aged(speicher, 6) - aged(controller, 7) - aged(medium, 7) - aged(design, 5);
    // Good work lasts when the parts are worth nothing any more, but counts less as the years go by.
    constexpr std::array pointsPerPercent = {100.0f, 150.0f, 200.0f, 250.0f};
    const float skill =
        pointsHardware / pointsPerPercent[size_t(mS_->schwierigkeit)] - float(std::min(mS_->jahr, 30));
    return std::min(std::max(parts, 0.0f) + std::max(skill, 0.0f), 100.0f);
}

int platformScript::GetProduktionskosten() const {
    int cost = int(5 * qualitaet) + 25 * mS_->schwierigkeit + (mS_->konsoleProdCosts > 0 ? scarceParts : 0);
    return std::max(cost, leastCost);
}

void platformScript::AddZufallProduktionskosten(int amount) {
    produktionsKosten = std::max(produktionsKosten + amount, leastCost);
}

int platformScript::GetMaxSize() const {
    constexpr std::array sizes = {0, 1, 2, 3, 3}; // of the first chips; all others do anything
    return chip >= 0 && chip < int(sizes.size()) ? sizes[size_t(chip)] : 4;
}

void platformScript::SetSprite() {
    // Cases 21 to 25, then 44 to 48 for handhelds, each in five colours.
    const int picture = 5 * (design < 44 ? design - 21 : design - 39) + farbe;
    pic_sprite = Picture("Consoles/" + (design < 0 ? "none" : std::to_string(picture)));
}

std::vector<Ref<platformScript>> OwnConsoles() {
    std::vector<Ref<platformScript>> own;
    for (const std::string_view tag : {platformScript::tag, platformScript::tagInWork})
        for (platformScript& platform : world().tagged<platformScript>(tag))
            if (platform.player && !platform.removed) own.push_back(platform);
    return own;
}
