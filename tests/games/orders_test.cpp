/*
 * Checks what BookDelivery pays for an ordered game and how it moves the contract fame: the whole
 * fee and 3 fame more, or 70% of the development cost and 1.5 fame less, kept within 0 and 100.
 */
#include "games/gameStage.hpp"
#include "games/orders.hpp"

namespace {

TEST_F(GameStage, AnOrderIsPaidInFullOnlyIfItIsInTimeAndGoodEnough) {
    gameScript& ordered = game();
    ordered.auftrag_gehalt = 300'000;
    ordered.auftrag_bewertung = 60;
    // 70% of this is 70,000.7, of which 70,000 is paid.
    ordered.devKosten = 100'001;
    const struct {
        int weeksLeft;
        float score, fame;
        int pay;
        float fameAfter;
    } cases[] = {{0, 60, 10, 300'000, 13},
                 {5, 90, 99, 300'000, 100},
                 {-1, 100, 10, 70'000, 8.5f},
                 {5, 59.4f, 1, 70'000, 0}};
    for (const auto& c : cases) {
        ordered.auftrag_wochen = c.weeksLeft;
        ordered.wertungGesamt = c.score;
        company.auftragsFame = c.fame;
        company.money = 0;
        BookDelivery(ordered);
        EXPECT_EQ(company.money, c.pay) << c.score;
        EXPECT_EQ(company.auftragsFame, c.fameAfter) << c.score;
    }
}

} // namespace
