/*
 * Checks how the company writes, books and closes its money, what the bank and the monthly bills
 * take, when bankruptcy comes, and how repeated games lose sales. Most tests call the company's
 * methods directly on a small stage with no building or player. The bills need a real firm, with a
 * machine, a subsidiary and a loan. A booking goes through `AddMoney`, which changes the money and
 * adds to a monthly and a yearly balance, and the year's end empties the yearly one.
 */
#include "business/firm.hpp"
#include "business/immobilienScript.hpp"
#include "company/monatsScript.hpp"
#include "company/states/messages.hpp"
#include "company/states/office.hpp"
#include "games/gameStage.hpp"
#include "interface/newsScript.hpp"

namespace {

// The texts have to be loaded before amounts are written, because the word for a million comes
// from them.
struct Books : GameStage {
    monatsScript& months = main.add<monatsScript>();
    Books() {
        main.add<newsScript>();
        texts.LoadText(0);
    }
};

TEST_F(Books, WriteMoneyShortly) {
    const std::string million = " " + texts.text[108];
    // Below a million all digits are written, in groups of three. From there on two decimals are
    // kept and rounded, so 1,015,000 becomes 1.02. From a billion on, decimals are cut off:
    // 1,999,999,999 becomes 1999. The last amount doesn't fit into 32 bits.
    const std::pair<int64_t, std::string> cases[] = {{0, "0"},
                                                     {999, "999"},
                                                     {-42, "-42"},
                                                     {1000, "1,000"},
                                                     {12005, "12,005"},
                                                     {7000, "7,000"},
                                                     {999999, "999,999"},
                                                     {-1000, "-1,000"},
                                                     {1000000, "1" + million},
                                                     {1015000, "1.02" + million},
                                                     {1234567, "1.23" + million},
                                                     {1000000000, "1000" + million},
                                                     {1999999999, "1999" + million},
                                                     {-2500000000, "-2500" + million}};
    for (const auto& [amount, text] : cases)
        EXPECT_EQ(company.GetMoney(amount), text);
}

TEST_F(Books, EveryCategoryMovesTheMoneyAndBothBalances) {
    // The amount is given as positive for income and expenses alike. The category decides the sign
    // for the money, while the balances hold 500 either way.
    for (int category = 0; category < MoneyCategories; ++category) {
        company.money = 0;
        company.AddMoney(category, 500);
        const bool income =
            category <= UmsatzSonstiges || (category >= UmsatzAuftrag && category <= UmsatzKonsolen);
        EXPECT_EQ(company.money, income ? 500 : -500) << moneyCategoryNames[size_t(category)];
        EXPECT_EQ(company.jb[size_t(category)], 500);
        EXPECT_EQ(company.mb[size_t(category)], 500);
    }
    // Numbers just outside the categories must be ignored. The money is still the -500 that the
    // last category, an expense, left behind.
    company.AddMoney(MoneyCategories, 500);
    company.AddMoney(-1, 500);
    EXPECT_EQ(company.money, -500);
    // Seven categories of income give 3500, and eleven of expenses give 5500.
    EXPECT_EQ(months.GetJahresbilanzResult(0), 7 * 500);
    EXPECT_EQ(months.GetJahresbilanzResult(1), 11 * 500);
}

TEST_F(Books, CloseWithTheYear) {
    // Years are counted from 1980 as 1, so 6 is written as 1985. The line then holds income,
    // expenses and the difference, 5000 - 7000 = -2000.
    company.jahr = 6;
    company.AddMoney(UmsatzAuftrag, 5000);
    company.AddMoney(AusgabenPersonal, 7000);
    logic.NeuesJahr();
    EXPECT_EQ(company.bilanzArray, std::vector<std::string>{"1985 5000 7000 -2000"});
    EXPECT_EQ(months.GetJahresbilanzResult(1), 0);
    EXPECT_EQ(company.mb[AusgabenPersonal], 7000) << "the month goes on";
}

TEST_F(Books, TheBankAsksByDifficultyAndCrisis) {
    struct Case {
        int difficulty, credit, crisis, interest;
    };
    // A crisis of 1 or 2 triples the interest alike: 2560 becomes 7680, and 1920 becomes 5760.
    for (const Case& c :
         {Case{0, 1000000, 0, 2560}, {0, 1000000, 2, 7680}, {2, 123456, 0, 1920}, {2, 123456, 1, 5760}}) {
        company.schwierigkeit = c.difficulty;
        company.kredit = c.credit;
        company.bankenkrise = c.crisis;
        EXPECT_EQ(logic.GetZinsen(), c.interest);
    }
    company.jahr = 10;
    company.schwierigkeit = Difficulty::LEGEND;
    months.Kreditlimit();
    EXPECT_EQ(company.kreditLimit, 2500000);
}

TEST_F(Firm, PaysItsBillsEveryMonth) {
    BuildRoom(player, RoomType::production, {{5, 5}, {11, 10}}, -1);
    constexpr int press = 11; // for $300 a month
    ASSERT_TRUE(Buy(player, press, {8, 8}));
    npcScript& subsidiary = *world().find<npcScript>(1);
    // The studio holds all of the shares, so the upkeep falls on it: half a percent of 10 million
    // is 50,000. With the interest of 7560 that makes 57,560 under one category.
    subsidiary.aktien = 100;
    subsidiary.firmenwert = 10'000'000; // of which it costs half a percent
    mS->kredit = 1'000'000;             // for 0.756 percent
    // Building the room and buying the press cost money too, which mustn't count as bills.
    ForgetBookings();
    // Called directly, so no sales or other events of a passing month get into the sums.
    Main<monatsScript>()->MonatsUpdate();
    EXPECT_EQ(Booked(AusgabenProduktion), 300);
    EXPECT_EQ(Booked(AusgabenSonstiges), 50'000 + 7560);
    const Main<immobilienScript> property;
    const int easiest = property->monatskostenImmobilie.at(size_t(property->GetImmoNum()));
    // The firm was founded as "Normal", where the rent is twice the amount in the table.
    EXPECT_EQ(Booked(AusgabenBuero), 2 * easiest);
}

TEST_F(Books, BankruptcyWaitsForOpenDialogs) {
    // Exactly -500,000 is still allowed, and one dollar less is not. While a dialog is open the
    // check leaves the state alone, so it has to be made again after the dialog has closed.
    company.money = -500000;
    logic.CheckBankrott();
    EXPECT_EQ(company.menuState, MenuState::none);
    company.money = -500001;
    company.menuState = MenuState::event;
    logic.CheckBankrott();
    EXPECT_EQ(company.menuState, MenuState::event);
    company.menuState = MenuState::none;
    logic.CheckBankrott();
    EXPECT_EQ(company.menuState, MenuState::bankrupt);
}

TEST_F(Books, RepeatingYourselfSellsLess) {
    // Five places without a game, so nothing is deducted at first.
    company.lastGenres = company.lastThema = {-1, -1, -1, -1, -1};
    company.SetNewGenre(4, 9);
    // The same pair as the latest game costs 0.3. Two games later it costs only 0.15, and genre 4
    // with another topic costs nothing, since both must match.
    EXPECT_FLOAT_EQ(company.GetGenreAbzug(4, 9), 0.7f);
    company.SetNewGenre(4, 2);
    company.SetNewGenre(1, 1);
    EXPECT_FLOAT_EQ(company.GetGenreAbzug(4, 9), 0.85f);
    EXPECT_FLOAT_EQ(company.GetGenreAbzug(4, 3), 1);
    logic.NeuesJahr(); // it forgets the oldest
    EXPECT_FLOAT_EQ(company.GetGenreAbzug(4, 9), 1);
    for (int i = 0; i < 5; ++i)
        company.SetNewGenre(3, 3);
    // With all five places alike the deductions add up to 0.8.
    EXPECT_FLOAT_EQ(company.GetGenreAbzug(3, 3), 0.2f);
}

} // namespace
