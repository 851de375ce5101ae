#pragma once
#include <array>
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

// What an amount of money was earned with or spent on. The numbers are stored and must stay.
enum MoneyCategory {
    UmsatzVerkauf,
    UmsatzAbos,
    UmsatzEngines,
    UmsatzSonstiges,
    AusgabenPersonal,
    AusgabenBuero,
    AusgabenEntwicklung,
    AusgabenServer,
    AusgabenProduktion,
    AusgabenForschung,
    AusgabenMarketing,
    AusgabenTraining,
    AusgabenSupport,
    AusgabenSonstiges,
    UmsatzAuftrag,
    UmsatzTochterfirmen,
    UmsatzKonsolen,
    AusgabenKonsolen,
    MoneyCategories
};

inline constexpr std::array<std::string_view, MoneyCategories> moneyCategoryNames = {
    "UmsatzVerkauf",      "UmsatzAbos",        "UmsatzEngines",       "UmsatzSonstiges",
    "AusgabenPersonal",   "AusgabenBuero",     "AusgabenEntwicklung", "AusgabenServer",
    "AusgabenProduktion", "AusgabenForschung", "AusgabenMarketing",   "AusgabenTraining",
    "AusgabenSupport",    "AusgabenSonstiges", "UmsatzAuftrag",       "UmsatzTochterfirmen",
    "UmsatzKonsolen",     "AusgabenKonsolen"};

constexpr bool isIncome(int category) {
    return moneyCategoryNames[size_t(category)].starts_with("Umsatz");
}

// The money and the books.
struct Ledger {
    using Balance = std::array<int64_t, MoneyCategories>;

    int64_t money = 0;
    double moneyShow = 0;                 // the figure on the screen, running after `money`
    Balance jb{}, mb{};                   // sums of this year and of this month, by MoneyCategory
    std::vector<std::string> bilanzArray; // a line for each closed year: "1985 income expenses result"
    int kredit = 0, kreditLimit = 0;

    static constexpr int64_t bankruptcy = -500000; // with less than this a company can't go on

    // Credit is no income and no expense, and stands in no balance. An amount of -1 is all that there is.
    void BankAufnehmen(int amount);
    void BankAbzahlen(int amount); // nothing at all, if the money isn't there
};
