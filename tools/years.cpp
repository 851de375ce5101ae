// Plays for years without a window, and tells what happened: for tuning, and for finding faults.
//
//     build/release/years 50 7 Hard 1980             the market, beside a company that does nothing
//     build/release/years 40 7 Hard 1980 ordinary    a company and its manager
//
// The manager is ordinary, careless or gifted. The numbers are the years, the seed and the first year, or in
// its place a save to go on from. A file named after the manager gets the company, for `look saved`.
#include "business/immobilienScript.hpp"
#include "company/logicScript.hpp"
#include "events/freischaltungScript.hpp"
#include "games/gameScript.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "robot/manager.hpp"
#include "robot/robotPlayer.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <vector>

namespace {

std::string Name(const gameScript& game) {
    Ref<npcScript> studio = world().find<npcScript>(game.npcID);
    return game.gameName + (studio ? " (" + studio->npcName + ")" : "");
}

// "PC 41%, Kiyobox 22%", the greatest first.
std::string Platforms() {
    std::vector<const platformScript*> onSale;
    for (const platformScript& platform : world().all<platformScript>())
        if (!platform.removed) onSale.push_back(&platform);
    std::ranges::sort(onSale, std::greater(), &platformScript::marketshare);
    std::string text = std::to_string(onSale.size()) + ":";
    for (size_t i = 0; i < std::min<size_t>(onSale.size(), 6); ++i)
        text +=
            " " + onSale[i]->platformName + " " + std::to_string(int(onSale[i]->marketshare + 0.5f)) + "%";
    return text;
}

// The games that came out in a year.
struct Year {
    std::vector<const gameScript*> games;

    double Average(auto value) const {
        double sum = 0;
        for (const gameScript* game : games)
            sum += double(game->*value);
        return games.empty() ? 0 : sum / double(games.size());
    }
    double Extreme(bool best) const {
        float score = best ? 0 : 100;
        for (const gameScript* game : games)
            score = best ? std::max(score, game->wertungGesamt) : std::min(score, game->wertungGesamt);
        return score;
    }
};

// Of a rival studio, in millions of dollars.
double AverageWorth() {
    double sum = 0;
    const auto studios = world().all<npcScript>();
    for (const npcScript& studio : studios)
        sum += studio.firmenwert / 1e6;
    return sum / double(studios.size());
}

struct Market {
    std::string platforms;
    double worth;
};

void Print(const std::map<int, Market>& market) {
    std::map<int, Year> years;
    std::vector<const gameScript*> best;
    for (const gameScript& game : world().all<gameScript>()) {
        if (!game.veroeffentlicht) continue;
        years[game.jahr].games.push_back(&game);
        best.push_back(&game);
    }
    std::puts("year  games  score (from-to)  copies each  a studio is worth  platforms on sale");
    for (const auto& [jahr, then] : market) {
        const Year& year = years[jahr];
        std::printf("%4d  %5zu  %5.0f  %3.0f-%-3.0f   %11.0f  %15.0f M  %s\n", jahr + 1979, year.games.size(),
                    year.Average(&gameScript::wertungGesamt), year.Extreme(false), year.Extreme(true),
                    year.Average(&gameScript::verkauftInsgesamt), then.worth, then.platforms.c_str());
    }
    std::ranges::sort(best, std::greater(), &gameScript::verkauftInsgesamt);
    std::puts("\nbest sellers");
    for (size_t i = 0; i < std::min<size_t>(best.size(), 10); ++i)
        std::printf("%12ld  %3.0f  %d  %s\n", long(best[i]->verkauftInsgesamt), best[i]->wertungGesamt,
                    best[i]->jahr + 1979, Name(*best[i]).c_str());
}

void WatchMarket(RobotPlayer& player, int years) {
    std::map<int, Market> market;
    while (years-- > 0) {
        const int jahr = player.mS->jahr;
        for (int month = 0; month < 12; ++month) {
            player.mS->money = std::max<int64_t>(player.mS->money, 100'000);
            player.weeks(4);
        }
        market[jahr] = {Platforms(), AverageWorth()};
    }
    Print(market);
}

void PrintCompany(const mainScript& company, int jahr) {
    Year own;
    for (const gameScript& game : world().all<gameScript>())
        if (game.playerGame && game.review && game.jahr == jahr) own.games.push_back(&game);
    std::printf("%4d %13ld %5zu %5zu %5zu %5.0f %9d %7d %8d %8zu\n", jahr + 1979,
                long(company.money - company.kredit), world().all<characterScript>().size(),
                world().all<roomScript>().size(), own.games.size(), own.Average(&gameScript::wertungGesamt),
                company.fans, Main<freischaltungScript>()->GetFreischaltungen(),
                Main<immobilienScript>()->GetImmoNum() + 1, OwnConsoles().size());
}

// All games that the company has made, for itself or to order.
void PrintGames() {
    std::puts("\ncame out  score features platforms   copies       cost    brought");
    for (const gameScript& game : world().all<gameScript>()) {
        if (!game.veroeffentlicht || !(game.playerGame || game.auftrag)) continue;
        std::printf("%4d-%02d %7.0f %8d %9d %8ld %10d ", game.jahr + 1979, game.monat, game.wertungGesamt,
                    game.AmountFeatures(),
                    int(std::ranges::count_if(game.platform, [](int id) { return id != -1; })),
                    long(game.verkauftInsgesamt), game.devKosten);
        game.auftrag ? std::printf("%10s\n", "to order") : std::printf("%10ld\n", long(game.income));
    }
}

// Whether money is a worry; docs/balance.md says how much of one it should be.
class Purse {
public:
    // To be called every week.
    void Watch() {
        const int64_t booked = company_->jb[AusgabenBuero];
        rooms_ += booked - (booked < booked_ ? 0 : booked_); // the books begin anew each January
        booked_ = booked;
        borrowed_ |= company_->kredit > 0;
        if (company_->kredit > 0)
            owed_ = company_->jahr + 1979;
        else if (borrowed_ && repaid_ == 0)
            repaid_ = company_->jahr + 1979;
        for (const gameScript& game : world().all<gameScript>())
            if (game.veroeffentlicht && game.wochenSeitVeroeffentlichung == 1) Note(game);
    }

    void Print() const {
        if (const Ref<gameScript> game = world().find<gameScript>(first_))
            std::printf("\nfirst game: $%ld for $%ld, %.1f times\n", long(game->income), long(spent_),
                        double(game->income) / double(spent_));
        if (borrowed_)
            std::printf("loan paid back: %s\nlast in debt: %d\n",
                        repaid_ ? std::to_string(repaid_).c_str() : "never", owed_);
        for (const auto& [orders, what] : {std::pair(small_, "smallest"), {larger_, "larger"}})
            if (orders.count > 0)
                std::printf("%s contract games: %d, which left %.0f %%\n", what, orders.count,
                            orders.left / orders.count);
    }

private:
    void Note(const gameScript& game) {
        const bool paid = game.wertungGesamt >= float(game.auftrag_bewertung) && game.auftrag_wochen >= -1;
        if (game.auftrag && paid) {
            Orders& orders = game.gameSize == SizeClass::B ? small_ : larger_;
            ++orders.count;
            orders.left += 100 - 100.0 * game.devKosten / game.auftrag_gehalt;
        }
        if (!game.playerGame || game.publisherID == -1 || first_ != 0) return;
        first_ = game.ID;
        spent_ = std::max<int64_t>(game.DevelopmentPaid() + game.ausgaben_marketing + rooms_, 1);
    }

    Main<mainScript> company_;
    int first_ = 0;     // the first game with a publisher
    int64_t spent_ = 1; // on it, its staff and all rooms, until it came out
    int64_t rooms_ = 0,
            booked_ = 0; // for the building and all in it; of that, what stands in this year's books
    bool borrowed_ = false;
    int owed_ = 0;   // the last year in which it owed anything
    int repaid_ = 0; // the first year in which a company that had borrowed owed nothing

    // Contract games that were paid in full, and what was left of that pay after their costs and wages, in
    // percent, for all together.
    struct Orders {
        int count = 0;
        double left = 0;
    } small_, larger_;
};

void RunCompany(RobotPlayer& player, int years, Manager::Style style) {
    Manager manager(player, style);
    Purse purse;
    std::puts("year         money staff rooms games score      fans unlocks building consoles");
    bool solvent = true;
    while (years-- > 0) {
        const int jahr = player.mS->jahr;
        while (solvent && player.mS->jahr == jahr)
            solvent = manager.PlayWeek(), purse.Watch();
        PrintCompany(*player.mS, jahr);
        if (!solvent) break;
    }
    PrintGames();
    purse.Print();
    if (solvent) return (void)std::puts("solvent");
    std::printf("bankrupt in %d\n", player.mS->jahr + 1979);
}

const std::map<std::string_view, Manager::Style> managers = {
    {"ordinary", Manager::ordinary}, {"careless", Manager::careless}, {"gifted", Manager::gifted}};

} // namespace

int main(int count, char** words) {
    auto given = [&](int place, const char* otherwise) { return count > place ? words[place] : otherwise; };
    const std::string_view style = given(5, "");
    const auto manager = managers.find(style);
    if (!style.empty() && manager == managers.end()) {
        std::fprintf(stderr, "no manager is %s\n", words[5]);
        return 1;
    }
    RobotPlayer player(std::strtoull(given(2, "1"), nullptr, 10));
    const std::filesystem::path start = given(4, "1980");
    if (start.has_extension())
        player.restore(start);
    else
        player.found("Nobody", given(3, "Normal"), start);
    if (!player.mS->InBuilding()) {
        std::fprintf(stderr, "no company can begin with %s %s\n", given(3, "Normal"), start.c_str());
        return 1;
    }
    const int years = std::atoi(given(1, "50"));
    if (style.empty())
        WatchMarket(player, years);
    else
        RunCompany(player, years, manager->second);
    if (const char* file = given(6, nullptr)) return !player.store(file);
}
