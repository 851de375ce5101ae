#pragma once
#include "interface/listScript.hpp"
#include "interface/page.hpp"
#include <functional>
#include <memory>

// What a list is sorted by: numbers stand highest first, names in the order of the player's language.
struct SortKey {
    template <class Number>
    requires std::is_arithmetic_v<Number> SortKey(Number number) : number(number) {}
    SortKey(const std::string& name);

    long double number = 0; // holds every sum of 64 bits
    std::string letters;
};

// The entries 0 to `count` - 1 of a table, for lists of genres, topics and the like.
std::vector<int> Numbers(int count);

namespace detail {
// The positions of the keys, best first; equal ones keep their order.
std::vector<size_t> Order(const std::vector<SortKey>& keys);
listScript& ListOn(Widget& widget);
void ShowRank(Widget& row, size_t at);
} // namespace detail

// Fills a list of a dialog: what qualifies, in which order, what a click does and what a row shows.
//
//     Ranked(page["List"], world().all<gameScript>())
//         .where([](const gameScript& game) { return game.playerGame; })
//         .by(&gameScript::wertungGesamt)
//         .click([this](gameScript& game) { ... })
//         .show([](Row row, const gameScript& game) { row["Name"].text(game.gameName); });
//
// The entries are world objects or plain values. Rows are made when they come into view, long after the fill
// has returned: what `click` and `show` need of its variables, they capture by value. A part named "Rank"
// counts the rows.
template <class T> class Ranked {
    static constexpr bool inWorld = std::is_base_of_v<Component, T>;
    using Entry = std::conditional_t<inWorld, Ref<T>, T>;

public:
    using Key = std::function<SortKey(T&)>;
    struct Heading {
        std::string word;
        Key key;
    };

    template <class Range> Ranked(Widget& list, Range&& entries) : list_(detail::ListOn(list)) {
        for (auto&& entry : entries)
            fill_->entries.emplace_back(entry);
    }

    Ranked& where(const std::function<bool(T&)>& qualifies) {
        std::erase_if(fill_->entries, [&](Entry& entry) { return !qualifies(*Get(entry)); });
        return *this;
    }
    // What came last stands first.
    Ranked& newest() {
        std::ranges::reverse(fill_->entries);
        return *this;
    }
    // Without a key the entries stay in the order in which they came.
    Ranked& by(const Key& key) {
        std::vector<SortKey> keys;
        for (Entry& entry : fill_->entries)
            keys.push_back(key(*Get(entry)));
        std::vector<Entry> sorted;
        for (size_t at : detail::Order(keys))
            sorted.push_back(std::move(fill_->entries[at]));
        fill_->entries = std::move(sorted);
        return *this;
    }
    // The player chooses among headings; `filter`, a field of the dialog, is the number of the one that
    // holds.
    Ranked& by(int& filter, const std::vector<Heading>& headings) {
        std::vector<std::string> words;
        for (const Heading& heading : headings)
            words.push_back(heading.word);
        list_.SortsBy(std::move(words), filter);
        return by(headings.at(size_t(filter)).key);
    }
    Ranked& first(size_t count) {
        if (fill_->entries.size() > count) fill_->entries.resize(count);
        return *this;
    }

    Ranked& click(std::function<void(T&)> action) { return click("", std::move(action)); }
    // On a button within the row.
    Ranked& click(std::string part, std::function<void(T&)> action) {
        fill_->clicks.emplace_back(std::move(part), std::move(action));
        return *this;
    }
    // Its rows show something that changes while the list is open.
    Ranked& live() {
        live_ = true;
        return *this;
    }

    // Comes last. Gives the number of rows.
    size_t show(std::function<void(Row, T&)> showRow) {
        fill_->show = std::move(showRow);
        list_.Fill({fill_->entries.size(), [fill = fill_](Widget& row, size_t at) { Show(*fill, row, at); },
                    [fill = fill_](Widget& row, size_t at) { Bind(fill, row, at); }, live_});
        return fill_->entries.size();
    }

private:
    // Lives as long as the rows that were made from it.
    struct Fill {
        std::vector<Entry> entries;
        std::vector<std::pair<std::string, std::function<void(T&)>>> clicks;
        std::function<void(Row, T&)> show;
    };

    static T* Get(Entry& entry) {
        if constexpr (inWorld)
            return entry.get();
        else
            return &entry;
    }
    static void Show(Fill& fill, Widget& row, size_t at) {
        detail::ShowRank(row, at);
        if (T* entry = Get(fill.entries[at])) fill.show(row, *entry);
    }
    static void Bind(const std::shared_ptr<Fill>& fill, Widget& row, size_t at) {
        for (size_t i = 0; i < fill->clicks.size(); ++i) {
            const std::string& part = fill->clicks[i].first;
            (part.empty() ? row : row.part(part)).onClick([fill, at, i] {
                if (T* entry = Get(fill->entries[at])) fill->clicks[i].second(*entry);
            });
        }
    }

    listScript& list_;
    std::shared_ptr<Fill> fill_ = std::make_shared<Fill>();
    bool live_ = false;
};

template <class T> Ranked(Widget&, Walk<T>) -> Ranked<T>;
template <class T> Ranked(Widget&, std::vector<T>) -> Ranked<T>;
template <class T> Ranked(Widget&, std::vector<Ref<T>>) -> Ranked<T>;
