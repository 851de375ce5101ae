/*
 * Moves scrolling lists for a player who steers by keys, and switches off what is out of view. The
 * helpers that follow the focus share one path: FocusedRow gives the place of the focused row or
 * nothing, PlaceOf adds up how far down the list that is, and the helper turns it into an offset
 * for Scroll. The others work on the bar or on their own children, and don't ask for the focus.
 */
#include "interface/listHelpers.hpp"
#include "engine/ui/ui.hpp"
#include <algorithm>

static const auto ensureVisible = component<ScrollRectEnsureVisible>().data<&ScrollRectEnsureVisible::Snap>();
static const auto toSelected = component<ScrollToSelected>().data<&ScrollToSelected::scrollSpeed>();
static const auto snapTo = component<SnapTo>().data<&SnapTo::yPos>();
static const auto lockedBar = component<scrollbarJoypad>();
static const auto runningBar = component<scrollingBar>();
static const auto hideGui = component<hideGuiScript>();

namespace {

struct RowPlace {
    float top = 0; // below the upper edge of the whole list
    float height = 0;
    float share = 0; // of the rows, that come before it
};

Scroll& ScrollOf(const Component& helper) {
    return *helper.object().get<Scroll>();
}

// Rows out of view aren't laid out, so their places are added up here.
RowPlace PlaceOf(const Widget& row, const Scroll& scroll) {
    Widget& list = scroll.widget();
    // The result isn't needed: asking for it has the list laid out before its placing is read
    // below.
    list.area();
    const auto& rows = list.object().children();
    const size_t at = size_t(std::ranges::find(rows, &row.object()) - rows.begin());
    const size_t columns = size_t(std::max(list.columns, 1));
    // Rows out of view have no width of their own yet, so the first one that is placed lends them
    // its width.
    const float width = Widget::of(rows[list.placing.first])->placing.area.size.x;
    const auto height = [&](size_t i) { return heightOf(*Widget::of(rows[i]), width).wish; };

    RowPlace place{scroll.unmadeAbove, height(at), float(at) / float(rows.size())};
    // Only the first row of each line above is measured. With 2 columns, rows 30 high and a gap of
    // 5, row 5 has two lines before it, so its top is 70 plus what isn't made.
    for (size_t line = 0; line < at / columns; ++line)
        place.top += height(line * columns) + list.gap;
    return place;
}

// None unless keys have put the focus on a row of this list.
std::optional<RowPlace> FocusedRow(const Scroll& scroll) {
    const Widget* row = ui().selected();
    // The row must be a direct child of the scrolling object; focus on something deeper inside a
    // row doesn't count.
    if (!ui().steered() || !row || row->object().parent() != &scroll.object()) return {};
    return PlaceOf(*row, scroll);
}

} // namespace

void ScrollRectEnsureVisible::step(float) {
    Scroll& scroll = ScrollOf(*this);
    // Middle on middle: a row at 500 that is 40 high, in a view of 400, asks for offset 320.
    if (const auto row = FocusedRow(scroll); row && Snap)
        scroll.to(row->top + (row->height - scroll.view()) / 2);
}

void ScrollToSelected::step(float) {
    constexpr float length = 1000;
    Scroll& scroll = ScrollOf(*this);
    // A row at 250 in a list that can scroll by 600 goes to about 150.
    if (const auto row = FocusedRow(scroll)) scroll.to((row->top + row->share) / length * scroll.most());
}

void ScrollToSelected::UpdateScrollToSelected(float seconds) {
    Scroll& scroll = ScrollOf(*this);
    const auto row = FocusedRow(scroll);
    if (!row) return;
    // The nearest offset that shows the whole row. For a row at 500, 40 high, in a view of 400,
    // offset 0 leads to 140, 600 leads to 500, and 300 stays.
    const float goal = std::min(std::max(scroll.offset(), row->top + row->height - scroll.view()), row->top);
    // The share is capped at 1, so a long frame ends at the goal and not beyond it.
    scroll.to(std::lerp(scroll.offset(), goal, std::min(scrollSpeed * seconds, 1.f)));
}

void SnapTo::step(float) {
    Scroll& scroll = ScrollOf(*this);
    // Each step covers a tenth of the way that is left: from 0 towards 500 it reaches 50, then 95.
    if (const auto row = FocusedRow(scroll); row && joypad_)
        scroll.to(std::lerp(scroll.offset(), std::clamp(row->top + yPos, 0.f, scroll.most()), 0.1f));
}

// Jumps there at once, without yPos and whether or not the scene has a "JOYPAD".
void SnapTo::SnapToDirect(const Widget& row) {
    Scroll& scroll = ScrollOf(*this);
    scroll.to(PlaceOf(row, scroll).top);
}

void scrollbarJoypad::start() {
    ScrollOf(*this).barLocked = true;
}

void scrollingBar::step(float seconds) {
    Scroll& scroll = ScrollOf(*this);
    // The value falls by 0.01 a second, and once it is no longer above 0 it starts again from 1.
    const float value = scroll.value() - 0.01f * seconds;
    scroll.value(value > 0 ? value : 1);
}

void hideGuiScript::step(float) {
    Widget& widget = *object().get<Widget>();
    const Rect& area = widget.placing.area;
    // Being partly in view is enough: the upper edge must not be below the screen, nor the lower
    // edge above it.
    const bool onScreen = area.top() >= 0 && area.bottom() <= widget.canvas()->area().top();
    // The children are only touched when the answer changes, not in every frame.
    if (onScreen == std::exchange(isActiv_, onScreen)) return;
    for (Object* child : object().children())
        child->activate(onScreen);
}
