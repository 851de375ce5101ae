/*
 * Fills the panel's bar and the figure beside it.
 */
#include "rooms/jobStatus.hpp"
#include "text/figures.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

void JobStatus::Show(const Picture& what, std::string_view name, float percent, bool repeats) {
    icon = what;
    title = name;
    if (repeats) title = Labelled(Caption("Repeat"), name);
    share = percent / 100;
    figure = Percent(percent, 1);
}

void JobStatus::ShowFilling(int part, int whole) {
    // A whole of 0 leaves the bar empty instead of dividing by it; 3 of 12 fill a quarter.
    share = whole > 0 ? float(part) / float(whole) : 0;
    figure = Amount(part) + " / " + Amount(whole);
}
