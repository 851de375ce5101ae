/*
 * Ranks platforms, publishers and the player's own consoles. The platform and publisher pages list
 * the whole world, with headings that choose the order through filterPlatform and filterPublisher.
 * The console overviews share Consoles, which keeps the player's platforms and sorts them by a
 * given key, so each page adds only its own figures to ShowConsole. From the game counts, a click
 * stores the console in selectedKonsole_ and opens the list of its games.
 */
#include "company/states/statistics.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "market/consoleDesign.hpp"

using namespace MenuState;

// The platforms and publishers of the world, and how the studio's own machines have done among them.
class marketStatisticsScript : public Family {
public:
    void GUI_Statistik_DevKit_Init() {
        Ranked(Page()["List"], world().all<P>())
            .by(filterPlatform, PlatformHeadings())
            .show([](Row row, const P& platform) {
                // ShowPlatform has to come first: it writes the share and the chosen mark itself,
                // and the lines below replace them.
                ShowPlatform(row, platform);
                if (platform.removed) row["Share"].text("---");
                row["Picture"].alpha(platform.removed ? 0.4f : 1);
                row["Name"].alpha(platform.removed ? 0.6f : 1);
                row->tooltip(platform.removed ? Caption("No longer on the market") : "");
                row->chosen(platform.imBesitz);
            });
    }

    void GUI_Statistik_Publisher_Init() {
        Ranked(Page()["List"], world().all<publisherScript>())
            .by(filterPublisher, PublisherHeadings())
            .show(ShowPublisher);
    }

    // ---- The studio's own machines
    void GUI_Konsolen_Gewinn_Init() {
        Consoles(Profit).show([](Row row, const P& console) {
            ShowConsole(row, console);
            ShowProfit(row["Figure"], Profit(console));
        });
    }

    void GUI_Konsolen_Verkauft_Init() {
        Consoles(&P::verkauftInsgesamt).show([](Row row, const P& console) {
            ShowConsole(row, console);
            row["Figure"].text(Amount(console.verkauftInsgesamt));
        });
    }

    void GUI_Konsolen_Bewertung_Init() {
        // Ranked by units sold, not by the stars that the rows show.
        Consoles(&P::verkauftInsgesamt).show([](Row row, const P& console) {
            ShowConsole(row, console);
            row["Stars"].picture(Stars(QualityStars(float(console.start_qualitaet)), 5));
        });
    }

    void GUI_Konsolen_Komponenten_Init() {
        Consoles(&P::verkauftInsgesamt).show([this](Row row, const P& console) {
            ShowConsole(row, console);
            for (size_t slot = 0; slot < consoleSlots.size(); ++slot) {
                // consoleSlots holds member pointers, so each slot reads its own field of the
                // console. The number found there picks both the picture and the tooltip.
                const int part = console.*consoleSlots[slot].part;
                row[Numbered("Part", slot)].picture(mS_->spriteKonsolenForschung[part]);
                row[Numbered("Part", slot)].tooltip(tS_->resKonsole[part]);
            }
        });
    }

    void GUI_Konsolen_Spiele_Init() {
        Consoles(&P::games)
            .click([this](P& console) {
                // Set before Open, because GUI_Konsolen_Spiele_Show_Init takes the title and the
                // ID from it.
                selectedKonsole_ = console;
                Open(consoleGames);
            })
            .show([](Row row, const P& console) {
                ShowConsole(row, console);
                row["Figure"].text(Amount(console.games));
            });
    }

    void GUI_Konsolen_Spiele_Show_Init() {
        Page()["Title"].text(selectedKonsole_->platformName);
        Reviewed(AllGames(Page()["List"]))
            .where([this](const gameScript& game) {
                // A game belongs here when at least one of its platform entries has this console's
                // ID; a count of 0 reads as false.
                return game.veroeffentlicht && std::ranges::count(game.platform, selectedKonsole_->ID);
            })
            .by(BySales)
            .show(ShowAmongAll);
    }

private:
    using P = platformScript;

    // The player filter sits here, so a new console page needs only a key and a row function.
    static Ranked<P> Consoles(const Ranked<P>::Key& key) {
        return Ranked(Page()["List"], world().all<P>()).where(&P::player).by(key);
    }

    // What the revenue leaves after production and development: 900 taken with 500 and 300 spent
    // gives 100. A machine that hasn't earned back both comes out negative.
    static int64_t Profit(const P& console) {
        return console.umsatz - console.ausgaben_produktion - console.devCosts;
    }

    Ref<P> selectedKonsole_;
    int filterPlatform = 0, filterPublisher = 0;
};

using S = marketStatisticsScript;
static const auto known = family<S>()
                              .list<&S::GUI_Statistik_DevKit_Init>({{devKitStatistics, statistics}})
                              .list<&S::GUI_Statistik_Publisher_Init>({{publisherStatistics, statistics}})
                              .list<&S::GUI_Konsolen_Gewinn_Init>({{consoleProfits, consolesMenu}})
                              .list<&S::GUI_Konsolen_Verkauft_Init>({{consoleSales, consolesMenu}})
                              .list<&S::GUI_Konsolen_Bewertung_Init>({{consoleRatings, consolesMenu}})
                              .list<&S::GUI_Konsolen_Komponenten_Init>({{consoleParts, consolesMenu}})
                              .list<&S::GUI_Konsolen_Spiele_Init>({{consoleGameCounts, consolesMenu}})
                              .list<&S::GUI_Konsolen_Spiele_Show_Init>({{consoleGames, consoleGameCounts}});
