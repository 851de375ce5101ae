#include "text/figures.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"

std::string Amount(int64_t amount) {
    return Main<mainScript>()->GetMoney(amount);
}

std::string Dollars(int64_t amount) {
    return Amount(amount).insert(amount < 0 ? 1 : 0, "$");
}

std::string Percent(double percent, int decimals) {
    return NumberText(float(RoundEven(percent, decimals))) + "%";
}

std::string Date(int jahr, int monat, int woche) {
    return Main<mainScript>()->GetDatum(jahr, monat, woche);
}

Picture Stars(int lit, int of) {
    return Picture("Stars/" + std::to_string(std::clamp(lit, 0, of)) + "of" + std::to_string(of));
}
