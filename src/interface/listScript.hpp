#pragma once
#include "company/places.hpp"
#include "engine/ui/widget.hpp"
#include <deque>

class Scroll;

// Empties a list that a dialog is about to fill anew.
void RemoveAllChilds(Widget& list);

// The rows of a list in a dialog, its headings and its empty sign. However long it is, only the rows near the
// view are made. Dialogs fill it through Ranked (dialogs/ranked.hpp).
class listScript : public Component {
public:
    static constexpr int place = Place::panel + 1; // after its panel, which may have filled it

    Ref<Widget> rows;  // where they stand
    Ref<Widget> row;   // hidden; each is a copy of it
    Ref<Widget> empty; // shows in their place

    struct Entries {
        size_t count = 0;
        std::function<void(Widget& row, size_t at)> show;
        std::function<void(Widget& row, size_t at)> bind; // its clicks, once
        bool live = false;                                // rows are shown anew in every frame
    };
    // Stays where it is scrolled, unless its dialog has just been opened anew.
    void Fill(Entries entries);
    size_t size() const { return entries_.count; }

    // The words of the headings by which it can be sorted, and where the dialog keeps which of them holds.
    void SortsBy(std::vector<std::string> words, int& filter);
    const std::vector<std::string>& SortWords() const { return sortWords_; }
    // What a heading calls.
    void Sort(std::string_view word);

    // Scrolls to an entry, and gives its row.
    Widget& Reveal(size_t at);

    void step(float seconds) override;

private:
    Scroll& scroll() const;
    Widget& Make(size_t at);
    void Follow();

    Entries entries_;
    std::deque<Ref<Widget>> made_;
    size_t first_ = 0;    // the entry of the first row that is made
    float rowHeight_ = 0; // of a long list, whose rows are all alike; 0 in a short one
    std::vector<std::string> sortWords_;
    int* filter_ = nullptr;
    bool seen_ = false; // since its dialog was opened
    void switchedOff() override { seen_ = false; }
};
