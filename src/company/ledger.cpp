/*
 * Keeps the running money in step with the sums for the year and the month, moves credit in and
 * out, and turns amounts into text. Both balances take the same bookings but are emptied
 * separately, so closing a month leaves the year's sums standing.
 */
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "company/numbers.hpp"
#include "text/textScript.hpp"
#include <cstdio>

// The sign comes from the category alone: sums stay positive for expenses too, as
// GetJahresbilanzResult expects.
void mainScript::AddMoney(int category, int64_t amount) {
    if (category < 0 || category >= MoneyCategories) return;
    money += isIncome(category) ? amount : -amount;
    jb[size_t(category)] += amount;
    mb[size_t(category)] += amount;
}

void Ledger::BankAufnehmen(int amount) {
    // A limit below the present credit leaves 0 to borrow, not a negative amount.
    const int left = std::max(0, kreditLimit - kredit);
    amount = amount == -1 ? left : std::min(amount, left);
    money += amount;
    kredit += amount;
}

void Ledger::BankAbzahlen(int amount) {
    // Cut to the debt before the money is checked: 500 offered against a debt of 200 needs only
    // 200.
    amount = amount == -1 ? kredit : std::min(amount, kredit);
    if (money < amount) return;
    money -= amount;
    kredit -= amount;
}

void monatsScript::ResetMonatsBilanz() {
    mS_->mb = {};
}

void monatsScript::ResetJahresBilanz() {
    mS_->jb = {};
}

int64_t monatsScript::GetJahresbilanzResult(int which) const {
    int64_t sum = 0;
    for (int category = 0; category < MoneyCategories; ++category)
        if (which == (isIncome(category) ? 0 : 1)) sum += mS_->jb[size_t(category)];
    return sum;
}

void logicScript::AddJahresbilanz(std::string_view line) {
    mS_->bilanzArray.emplace_back(line);
}

std::string logicScript::GetMoney(int64_t amount) const {
    const std::string million = " " + Caption("M");
    // Whole millions, cut: 1,234,567,890 shows 1234, while 1,234,567 further down shows 1.23.
    if (amount > 1'000'000'000) return std::to_string(amount / 1'000'000) + million;
    const char* sign = amount < 0 ? "-" : "";
    // Negated as unsigned, since the smallest int64_t has no positive counterpart.
    uint64_t size = amount < 0 ? -uint64_t(amount) : uint64_t(amount);
    char text[40];
    if (size < 1000)
        std::snprintf(text, sizeof text, "%s%d", sign, int(size));
    else if (size < 1'000'000)
        std::snprintf(text, sizeof text, "%s%d,%03d", sign, int(size / 1000), int(size % 1000));
    else
        return sign + NumberText(float(RoundEven(float(size) / 1'000'000.0f, 2))) + million;
    return text;
}

std::string mainScript::GetMoney(int64_t amount) const {
    return Main<logicScript>()->GetMoney(amount);
}
