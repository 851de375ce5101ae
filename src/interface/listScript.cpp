/*
 * Keeps a window of made rows over a list of entries. Fill takes the entries and starts afresh,
 * Follow works out which rows the scroll offset calls for and makes or destroys the difference,
 * and Make copies the hidden row and has the dialog's callbacks fill and bind it. The made rows
 * are the entries from first_ on, without a gap, and whatever changes made_ must keep first_ in
 * step. A list of up to shortList entries has rowHeight_ 0 and is made whole.
 */
#include "interface/listScript.hpp"
#include "company/dialogTable.hpp"
#include "company/mainScript.hpp"
#include "engine/log.hpp"
#include "engine/ui/ui.hpp"

static const auto known = component<listScript>()
                              .data<&listScript::rows, &listScript::row, &listScript::empty>()
                              .calls<&listScript::Sort>();

namespace {
constexpr size_t shortList = 40; // is made whole, so its rows may differ in height
constexpr float reach = 900;     // below the upper edge of the view; no screen shows more
constexpr float anyWidth = 1000; // for a row that hasn't been laid out yet
} // namespace

void RemoveAllChilds(Widget& list) {
    // The index runs down from a count taken once, so it stays valid whether or not destroy
    // shortens the list at once.
    for (size_t left = list.object().children().size(); left > 0; --left)
        list.object().children()[left - 1]->destroy();
}

Scroll& listScript::scroll() const {
    return *Scroll::of(*rows);
}

void listScript::Fill(Entries entries) {
    if (!seen_ && !Main<mainScript>()->returned) scroll().to(0);
    entries_ = std::move(entries);
    empty->show(entries_.count == 0);
    // The rows are about to go, so the focus is remembered as the number of its entry, and returns
    // below if that entry has a row again.
    const auto selected = std::ranges::find(made_, ui().selected(), &Ref<Widget>::get);
    const size_t focus = selected == made_.end() ? SIZE_MAX : first_ + size_t(selected - made_.begin());
    RemoveAllChilds(*rows);
    made_.clear();
    first_ = 0;
    // It must be 0 before the sample is made, or Make would force the old height on it and that
    // would be measured.
    rowHeight_ = 0;
    if (entries_.count > shortList) {
        Widget& sample = Make(0);
        rowHeight_ = heightOf(sample, anyWidth).wish;
        sample.object().destroy();
    }
    Follow();
    if (focus >= first_ && focus < first_ + made_.size()) ui().select(made_[focus - first_].get());
}

Widget& listScript::Make(size_t at) {
    Widget& made = *world().copy(row->object(), &rows->object()).get<Widget>();
    made.show(true);
    if (rowHeight_ > 0) made.height = rowHeight_;
    entries_.show(made, at);
    entries_.bind(made, at);
    return made;
}

// Rows that have left the view go, and those that come near it are made.
void listScript::Follow() {
    size_t first = 0, end = entries_.count;
    float above = 0, below = 0;
    if (rowHeight_ > 0) {
        const size_t columns = size_t(std::max(1, rows->columns));
        const float line = rowHeight_ + rows->gap;
        // With 100 entries in one column, lines of 30 and an offset of 600, near is 33 and wanted
        // 19, so entries 19 to 51 are made, with 570 above and 1440 below.
        const size_t lines = (end + columns - 1) / columns, near = size_t(reach / line) + 3;
        const size_t wanted = size_t(std::max(0.f, scroll().offset() / line - 1));
        const size_t last = std::min(lines, wanted + near), top = last - std::min(last, near);
        first = top * columns;
        end = std::min(end, last * columns);
        above = float(top) * line;
        below = float(lines - last) * line;
    }
    // Stands in for the rows that aren't made, so that the list scrolls as if it were whole.
    scroll().unmadeAbove = above;
    scroll().unmadeBelow = below;
    if (first == first_ && end == first_ + made_.size()) return;

    for (; !made_.empty() && first_ < first; ++first_, made_.pop_front())
        made_.front()->object().destroy();
    for (; !made_.empty() && first_ + made_.size() > end; made_.pop_back())
        made_.back()->object().destroy();
    // After a jump no old row is left. Without this the rows between the old place and the new one
    // would be made too.
    if (made_.empty()) first_ = first;
    while (first_ > first)
        made_.push_front(Make(--first_));
    while (first_ + made_.size() < end)
        made_.push_back(Make(first_ + made_.size()));
    // Rows added at the front were copied last. Raising all of them in turn puts the children back
    // in the order of the entries.
    for (const Ref<Widget>& one : made_)
        one->object().toFront();
    rows->changed();
}

void listScript::step(float) {
    seen_ = true;
    Follow();
    for (size_t i = 0; entries_.live && i < made_.size(); ++i)
        entries_.show(*made_[i], first_ + i);
}

// The entry must be below size(), or at() throws. In a short list nothing scrolls, since every row
// is there; in a long one Follow runs here so that the row exists at once.
Widget& listScript::Reveal(size_t at) {
    rows->area(); // so that it knows how far it can scroll
    if (rowHeight_ > 0)
        scroll().to(float(at / size_t(std::max(1, rows->columns))) * (rowHeight_ + rows->gap));
    Follow();
    return *made_.at(at - first_);
}

void listScript::SortsBy(std::vector<std::string> words, int& filter) {
    sortWords_ = std::move(words);
    // Only the address is kept, and Sort writes through it, so the dialog's variable must outlive
    // its use here.
    filter_ = &filter;
    for (size_t i = 0; i < sortWords_.size(); ++i)
        object().get<Widget>()->part(sortWords_[i]).chosen(int(i) == filter);
}

void listScript::Sort(std::string_view word) {
    const auto found = std::ranges::find(sortWords_, word);
    // Before SortsBy has been called there are no words, so this also keeps filter_ from being
    // used while it is null.
    if (found == sortWords_.end())
        return logProblem("the list \"" + object().name() + "\" can't be sorted by " + std::string(word));
    *filter_ = int(found - sortWords_.begin());
    // It has to happen here, because Fill leaves the offset alone once returned is set.
    scroll().to(0);
    Main<mainScript>()->returned = true; // what the player has ticked stays
    RefillDialog();
}
