#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "market/consoleDesign.hpp"

using enum MenuState::Named;

// The platforms and publishers of the world, and how the studio's own machines have done among them.
class marketStatisticsScript : public Family {
public:
    void GUI_Statistik_DevKit_Init() {
        CountGames();
        auto headings = PlatformHeadings();
        headings.back().key = [this](const P& platform) { return games_[platform.ID]; };
        Ranked(Page()["List"], world().tagged<P>("Platform"))
            .by(filterPlatform, headings)
            .show([this](Row row, const P& platform) {
                ShowPlatform(row, platform);
                row["Games"].text(Amount(games_[platform.ID]));
                if (platform.removed) row["Share"].text("---");
                row["Picture"].alpha(platform.removed ? 0.4f : 1);
                row->chosen(platform.imBesitz);
            });
    }

    void GUI_Statistik_Publisher_Init() {
        Ranked(Page()["List"], world().tagged<publisherScript>("Publisher"))
            .by(filterPublisher, PublisherHeadings())
            .show(ShowPublisher);
    }

    void GUI_Konsolen_Init() {
        CountGames();
        auto list = Ranked(Page()["List"], world().tagged<P>("Platform")).where(&P::player);
        if (In(consoleGameCounts))
            list.by([this](const P& console) { return games_[console.ID]; }).click([this](P& console) {
                selectedKonsole_ = console;
                Open(consoleGames);
            });
        else
            In(consoleProfits) ? list.by(Profit) : list.by(&P::verkauftInsgesamt);
        list.show([this, state = mS_->menuState](Row row, const P& console) {
            ShowConsole(row, console);
            if (state == consoleProfits) ShowProfit(row["Figure"], Profit(console));
            if (state == consoleSales) row["Figure"].text(Amount(console.verkauftInsgesamt));
            if (state == consoleGameCounts) row["Figure"].text(Amount(games_[console.ID]));
            if (state == consoleRatings)
                row["Stars"].picture(Stars(QualityStars(float(console.start_qualitaet)), 5));
            for (size_t i = 0; state == consoleParts && i < consoleSlots.size(); ++i) {
                row[Numbered("Part", i)].picture(mS_->spriteKonsolenForschung[console.*consoleSlots[i].part]);
                row[Numbered("Part", i)].tooltip(tS_->resKonsole[console.*consoleSlots[i].part]);
            }
        });
    }

    void GUI_Konsolen_Spiele_Show_Init() {
        Page()["Title"].text(selectedKonsole_->platformName);
        Reviewed(AllGames(Page()["List"]))
            .where([this](const gameScript& game) {
                return game.veroeffentlicht && std::ranges::count(game.platform, selectedKonsole_->ID);
            })
            .by(BySales)
            .show(ShowAmongAll);
    }

private:
    using P = platformScript;

    static int64_t Profit(const P& console) {
        return console.umsatz - console.ausgaben_produktion - console.devCosts;
    }

    // Looking at figures changes none, so the platforms keep their own count.
    void CountGames() {
        games_.clear();
        for (const gameScript& game : world().tagged<gameScript>("Game"))
            for (int platform : game.platform)
                if (game.veroeffentlicht && platform != -1) ++games_[platform];
    }

    std::unordered_map<int, int> games_; // released, by platform
    Ref<P> selectedKonsole_;
    int filterPlatform = 0, filterPublisher = 0;
};

using S = marketStatisticsScript;
static const auto known = family<S>()
                              .list<&S::GUI_Statistik_DevKit_Init>({{devKitStatistics, statistics}})
                              .list<&S::GUI_Statistik_Publisher_Init>({{publisherStatistics, statistics}})
                              .list<&S::GUI_Konsolen_Init>({{consoleProfits, consolesMenu},
                                                            {consoleSales, consolesMenu},
                                                            {consoleRatings, consolesMenu},
                                                            {consoleGameCounts, consolesMenu},
                                                            {consoleParts, consolesMenu}})
                              .list<&S::GUI_Konsolen_Spiele_Show_Init>({{consoleGames, consoleGameCounts}});
