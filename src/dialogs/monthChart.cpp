/*
 * Scales and dates a chart of monthly values.
 */
#include "dialogs/monthChart.hpp"
#include "company/mainScript.hpp"
#include "interface/page.hpp"
#include "text/figures.hpp"
#include <algorithm>

// The lowest upper edge that holds a value and divides into four round, whole steps.
static float TopOfScale(int highest) {
    // For 130 the tops 4, 8, 20, 40, 80 and 100 are too low, so 200 is taken, in steps of 50.
    constexpr int steps = 4;
    for (int64_t power = 1;; power *= 10)
        for (int tenths : {10, 20, 25, 50})
            if (const int64_t top = power * tenths / 10 * steps; top >= highest) return float(top);
}

std::string EndOfMonth(int monthsAgo) {
    const Main<mainScript> mS_;
    // Months count from 0: one month before January 2001 is 24011, or December 2000.
    const int month = mS_->jahr * 12 + mS_->monat - 1 - monthsAgo;
    return Date(month / 12, month % 12 + 1, monthsAgo == 0 ? mS_->woche : 4);
}

void ShowMonths(std::span<const int> values, bool withRunningMonth) {
    const Page page;
    const int newest = withRunningMonth ? 0 : 1;
    // max needs at least one value.
    page["Chart"].points(std::vector<float>(values.begin(), values.end()),
                         TopOfScale(std::ranges::max(values)));
    page["From"].text(EndOfMonth(newest + int(values.size()) - 1));
    page["To"].text(values.size() > 1 ? EndOfMonth(newest) : "");
}
