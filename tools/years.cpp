// Plays for years without a window, and tells what happened: for tuning, and for finding faults.
//
//     build/release/years 50 7 Hard 1980             the market, beside a company that does nothing
//     build/release/years 40 7 Hard 1980 ordinary    a company, run by the ordinary or the careless manager
//
// The numbers are the years, the seed and the first year, or in its place a save to go on from. A file named
// after the manager gets the company, for `look saved`.
#include "business/immobilienScript.hpp"
#include "company/logicScript.hpp"
#include "events/freischaltungScript.hpp"
#include "games/gameScript.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "robot/manager.hpp"
#include "robot/robotPlayer.hpp"
#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <vector>

namespace {

std::string Name(const gameScript& game) {
    Ref<npcScript> studio = world().find<npcScript>("NPC_", game.npcID);
    return game.gameName + (studio ? " (" + studio->npcName + ")" : "");
}

// "PC 41%, Kiyobox 22%", the greatest first.
std::string Platforms() {
    std::vector<const platformScript*> onSale;
    for (const platformScript& platform : world().tagged<platformScript>("Platform"))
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

void Print(const std::map<int, std::string>& platforms) {
    std::map<int, Year> years;
    std::vector<const gameScript*> best;
    for (const gameScript& game : world().tagged<gameScript>("Game")) {
        if (!game.veroeffentlicht) continue;
        years[game.jahr].games.push_back(&game);
        best.push_back(&game);
    }
    std::puts("year  games  score (from-to)  copies each  platforms on sale");
    for (const auto& [jahr, shares] : platforms) {
        const Year& year = years[jahr];
        std::printf("%4d  %5zu  %5.0f  %3.0f-%-3.0f   %11.0f  %s\n", jahr + 1979, year.games.size(),
                    year.Average(&gameScript::wertungGesamt), year.Extreme(false), year.Extreme(true),
                    year.Average(&gameScript::verkauftInsgesamt), shares.c_str());
    }
    std::ranges::sort(best, std::greater(), &gameScript::verkauftInsgesamt);
    std::puts("\nbest sellers");
    for (size_t i = 0; i < std::min<size_t>(best.size(), 10); ++i)
        std::printf("%12ld  %3.0f  %d  %s\n", long(best[i]->verkauftInsgesamt), best[i]->wertungGesamt,
                    best[i]->jahr + 1979, Name(*best[i]).c_str());
}

void WatchMarket(RobotPlayer& player, int years) {
    std::map<int, std::string> platforms;
    while (years-- > 0) {
        const int jahr = player.mS->jahr;
        for (int month = 0; month < 12; ++month) {
            player.mS->money = std::max<int64_t>(player.mS->money, 100'000);
            player.weeks(4);
        }
        platforms[jahr] = Platforms();
    }
    Print(platforms);
}

void PrintCompany(const mainScript& company, int jahr) {
    Year own;
    for (const gameScript& game : world().tagged<gameScript>("Game"))
        if (game.playerGame && game.review && game.jahr == jahr) own.games.push_back(&game);
    std::printf("%4d %13ld %5zu %5zu %5zu %5.0f %9d %7d %8d %8zu\n", jahr + 1979,
                long(company.money - company.kredit), world().tagged("Character").size(),
                world().tagged("Room").size(), own.games.size(), own.Average(&gameScript::wertungGesamt),
                company.fans, Main<freischaltungScript>()->GetFreischaltungen(),
                Main<immobilienScript>()->GetImmoNum() + 1, OwnConsoles().size());
}

void RunCompany(RobotPlayer& player, int years, Manager::Style style) {
    Manager manager(player, style);
    std::puts("year         money staff rooms games score      fans unlocks building consoles");
    while (years-- > 0) {
        const int jahr = player.mS->jahr;
        bool solvent = true;
        while (solvent && player.mS->jahr == jahr)
            solvent = manager.PlayWeek();
        PrintCompany(*player.mS, jahr);
        if (!solvent) return (void)std::printf("bankrupt in %d\n", jahr + 1979);
    }
    std::puts("solvent");
}

} // namespace

int main(int count, char** words) {
    auto given = [&](int place, const char* otherwise) { return count > place ? words[place] : otherwise; };
    RobotPlayer player(std::strtoull(given(2, "1"), nullptr, 10));
    const std::filesystem::path start = given(4, "1980");
    if (start.has_extension())
        player.restore(start);
    else
        player.found("Nobody", given(3, "Normal"), start);
    const int years = std::atoi(given(1, "50"));
    const std::string_view style = given(5, "");
    if (style.empty())
        WatchMarket(player, years);
    else
        RunCompany(player, years, style == "careless" ? Manager::careless : Manager::ordinary);
    if (const char* file = given(6, nullptr)) return !player.store(file);
}
