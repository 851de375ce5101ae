/*
 * Sorts and numbers the entries of Ranked lists, and finds the list behind a widget.
 */
#include "dialogs/ranked.hpp"
#include "engine/log.hpp"
#include "text/collation.hpp"
#include <algorithm>
#include <numeric>

// number stays 0 for names, so two names are compared by their letters.
SortKey::SortKey(const std::string& name) : letters(CollationKey(name)) {}

std::vector<int> Numbers(int count) {
    // A negative count gives an empty list.
    std::vector<int> numbers(size_t(std::max(count, 0)));
    std::iota(numbers.begin(), numbers.end(), 0);
    return numbers;
}

std::vector<size_t> detail::Order(const std::vector<SortKey>& keys) {
    // Sorts positions instead of keys, so the caller can move its entries to match: the numbers 5,
    // 9, 5 give 1, 0, 2.
    std::vector<size_t> order(keys.size());
    std::iota(order.begin(), order.end(), 0);
    std::ranges::stable_sort(order, [&](size_t a, size_t b) {
        return keys[a].number != keys[b].number ? keys[a].number > keys[b].number
                                                : keys[a].letters < keys[b].letters;
    });
    return order;
}

listScript& detail::ListOn(Widget& widget) {
    Ref<listScript> list = widget.object().get<listScript>();
    if (!list) logProblem("\"" + widget.object().name() + "\" is neither a ranking nor a gallery");
    return *list;
}

void detail::ShowRank(Widget& row, size_t at) {
    static const Name rank("Rank");
    if (row.has(rank)) row.part(rank).text(std::to_string(at + 1) + ".");
}
