// The market moves by itself, and this shows how: for tuning, and for finding faults.
//
//     build/release/years 50 7 Hard 1980
//
// Years, seed, difficulty and first year. The company does nothing but pay its bills.
#include "company/logicScript.hpp"
#include "games/gameScript.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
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

} // namespace

int main(int count, char** words) {
    auto given = [&](int place, const char* otherwise) { return count > place ? words[place] : otherwise; };
    // Its autosaves aren't the player's.
    const std::filesystem::path home = std::filesystem::temp_directory_path() / "studio-years";
    ::setenv("XDG_DATA_HOME", home.c_str(), 1);

    RobotPlayer player(std::strtoull(given(2, "1"), nullptr, 10));
    player.found("Nobody", given(3, "Normal"), given(4, "1980"));
    std::map<int, std::string> platforms;
    for (int year = std::atoi(given(1, "50")); year > 0; --year) {
        const int jahr = player.mS->jahr;
        for (int month = 0; month < 12; ++month) {
            player.mS->money = std::max<int64_t>(player.mS->money, 100'000);
            player.weeks(4);
        }
        platforms[jahr] = Platforms();
    }
    Print(platforms);
}
