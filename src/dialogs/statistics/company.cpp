/*
 * Fills the pages on the company's books, chronicle, competition, fans and name from the current
 * figures when a page is set up. The month and the year balance share one method, which asks
 * In(monthBalance) which of the two it is showing. The market analysis has lS_ recount before it
 * draws its two lists, and GUI_Statistik_CompanyName writes the typed name back to mS_.
 */
#include "company/states/statistics.hpp"
#include "dialogs/family.hpp"
#include "dialogs/monthChart.hpp"
#include "dialogs/thingRows.hpp"
#include <sstream>

using namespace MenuState;

// The way to all figures, and those of the company itself: its books, its history and its fans.
class statistikScript : public Family {
public:
    void GUI_Bilanz_Init() {
        const Ledger::Balance& balance = In(monthBalance) ? mS_->mb : mS_->jb;
        const Page page;
        // Indexed by the bool from isIncome: totals[false] gathers the expenses, totals[true] the
        // income. Expenses are summed as amounts and subtracted only for the result, so 500 income
        // and 300 expenses show 200.
        int64_t totals[2] = {};
        for (int category = 0; category < MoneyCategories; ++category) {
            Widget& label = page[moneyCategoryNames[category]];
            label.text(Dollars(balance[category]));
            label.alpha(balance[category] == 0 ? 0.5f : 1);
            totals[isIncome(category)] += balance[category];
        }
        // A month's books open with the sales and bills at the end of the one before; a year's don't.
        const bool hasMonthBefore = !mS_->fanEntwicklung.empty();
        // fanEntwicklung serves only as a sign that a month has passed. While it is empty there is
        // no earlier month end to name, and the period begins with the year.
        const std::string start = In(monthBalance) && hasMonthBefore ? EndOfMonth(1) : Date(mS_->jahr, 1, 1);
        const std::string today = Date(mS_->jahr, mS_->monat, mS_->woche);
        page["Title"].text(Caption(In(monthBalance) ? "Month balance" : "Year balance"));
        page["Period"].text(start == today ? today : start + " – " + today);
        page["Income"].text(Dollars(totals[true]));
        page["Expenses"].text(Dollars(totals[false]));
        ShowResult(page["Result"], totals[true] - totals[false]);
    }

    void GUI_BilanzAlleJahre_Init() {
        Ranked(Page()["List"], mS_->bilanzArray).show([](Row row, const std::string& line) {
            int64_t year = 0, income = 0, expenses = 0, result = 0;
            // A line holds four numbers parted by blanks, such as "3 900 400 500" for year,
            // income, expenses and result. The result is taken from the line, not worked out
            // again. Numbers missing at the end stay 0.
            std::istringstream(line) >> year >> income >> expenses >> result;
            row["Year"].text(std::to_string(year));
            row["Income"].text(Dollars(income));
            row["Expenses"].text(Dollars(expenses));
            ShowResult(row["Result"], result);
        });
        BeginAtTheEnd();
    }

    void GUI_Statistik_History_Init() {
        Ranked(Page()["List"], mS_->historyArray).show([](Row row, std::string_view line) {
            // Split at the first ": " only, so "A: b: c" gives the date "A" and the text "b: c". A
            // line without the separator goes whole into the text, with an empty date.
            const size_t colon = line.find(": ");
            row["Date"].text(colon == line.npos ? "" : line.substr(0, colon));
            row["Text"].text(colon == line.npos ? line : line.substr(colon + 2));
        });
        BeginAtTheEnd();
    }

    void GUI_Statistik_Marktanalyse_Init() {
        // Comes before both lists, because they and their common scale read the konkurrenz
        // vectors.
        lS_->CalcKonkurrenz();
        Competition("Genres", lS_->konkurrenz_Genres, [this](Row row, int genre) {
            ShowOption(row, mS_->spriteGenres[genre], tS_->genres[genre]);
        });
        Competition("Topics", lS_->konkurrenz_Themen,
                    [this](Row row, int topic) { ShowOption(row, TopicPicture(topic), tS_->themen[topic]); });
    }

    void GUI_Statistik_Fans_Init() {
        const bool firstMonth = mS_->fanEntwicklung.empty();
        // Until a month is on record, the present number of fans is the only entry. That also
        // keeps max and min below from getting an empty range, for which they have no result.
        const std::vector<int> months = firstMonth ? std::vector{mS_->fans} : mS_->fanEntwicklung;
        ShowMonths(months, firstMonth);
        Page()["Most"].text(Amount(std::ranges::max(months)));
        Page()["Fewest"].text(Amount(std::ranges::min(months)));
    }

    void GUI_Statistik_Company_Init() {
        Page()["Picture"].picture(mS_->spriteFirmenLogo[mS_->firmenLogo]);
        Page()["Name"].text(mS_->companyName);
    }

    void GUI_Statistik_CompanyName_Init() { Page()["Typed"].text(mS_->companyName); }

    void GUI_Statistik_CompanyName(Word word) {
        const std::string& typed = Page()["Typed"].text();
        // An empty name is ignored, and the old one stays.
        if (word == "JA" && !typed.empty()) mS_->companyName = typed;
    }

private:
    // Of a chronicle, whose last lines are the news.
    static void BeginAtTheEnd() { Page()["List"].part("Rows").value(0); }

    static void ShowResult(Widget& label, int64_t result) {
        label.text(Dollars(result));
        Warn(label, result < 0);
    }

    // Both lists have the same scale, on which a single game never looks like a crowd.
    void Competition(const char* list, const std::vector<int>& games,
                     std::function<void(Row, int)> showName) const {
        // With the floor of 5, a single game fills at most a fifth of the bar; if the busiest
        // genre or topic has 20 games, it fills a twentieth. Both vectors need at least one entry
        // for max.
        const int fullBar =
            std::max({5, std::ranges::max(lS_->konkurrenz_Genres), std::ranges::max(lS_->konkurrenz_Themen)});
        Ranked(Page()[list], Numbers(int(games.size())))
            .where([&](int one) { return games[one] > 0; })
            .show([games, showName, fullBar](Row row, int one) {
                showName(row, one);
                row["Games"].text(Amount(games[one]));
                row["Games Bar"].fill(float(games[one]) / float(fullBar));
            });
    }
};

using S = statistikScript;
static const auto known =
    family<S>()
        .menu({{statistics}, {chartsMenu}, {myGamesMenu}, {financeMenu}, {infoMenu}})
        .menu({{consolesMenu, statistics}})
        .list<&S::GUI_Bilanz_Init>({{monthBalance, financeMenu}, {yearBalance, financeMenu}})
        .list<&S::GUI_BilanzAlleJahre_Init>({{allYears, financeMenu}})
        .list<&S::GUI_Statistik_History_Init>({{history, infoMenu}})
        .list<&S::GUI_Statistik_Marktanalyse_Init>({{marketAnalysis, infoMenu}})
        .list<&S::GUI_Statistik_Fans_Init>({{fanHistory, infoMenu}})
        .list<&S::GUI_Statistik_Company_Init>({{companyInfo}})
        .question<&S::GUI_Statistik_CompanyName, &S::GUI_Statistik_CompanyName_Init>(
            {{companyName, companyInfo}});
