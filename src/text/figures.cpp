/*
 * Builds the strings for figures on top of mainScript's GetMoney and GetDatum, with the words
 * taken from Caption.
 */
#include "text/figures.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"
#include <charconv>

std::string Amount(int64_t amount) {
    return Main<mainScript>()->GetMoney(amount);
}

std::string Dollars(int64_t amount) {
    // The dollar sign goes behind a minus: "-300" becomes "-$300".
    return Amount(amount).insert(amount < 0 ? 1 : 0, "$");
}

std::string Percent(double percent, int decimals) {
    return NumberText(float(RoundEven(percent, decimals))) + "%";
}

std::string Date(int jahr, int monat, int woche) {
    return Main<mainScript>()->GetDatum(jahr, monat, woche);
}

std::string Weeks(int weeks) {
    // Compared without the sign, so -1 takes the singular too.
    return Amount(weeks) + " " + (std::abs(weeks) == 1 ? Caption("week") : Caption("weeks"));
}

// Some languages put the number last, where it doesn't change the word.
std::string Fans(std::string_view amount) {
    return Filled(Caption("<VALUE> Fans"), "<VALUE>", amount);
}

std::optional<int> Typed(std::string_view text, int least, int most) {
    int64_t number = 0;
    const std::errc error = std::from_chars(text.data(), text.data() + text.size(), number).ec;
    // Reading stops at the first character that is no digit: "12abc" gives 12, while "+5", " 5"
    // and empty text give none.
    if (error == std::errc::invalid_argument) return std::nullopt;
    // A number too long for 64 bits still counts and lands on the limit of its side.
    if (error == std::errc::result_out_of_range) return text.starts_with('-') ? least : most;
    return int(std::clamp<int64_t>(number, least, most));
}

Picture Stars(int lit, int of) {
    return Picture("Stars/" + std::to_string(std::clamp(lit, 0, of)) + "of" + std::to_string(of));
}
