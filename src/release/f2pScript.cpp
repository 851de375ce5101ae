/*
 * Keeps two values for each offer and adds up those of the offers that a game has switched on.
 */
#include "release/f2pScript.hpp"
#include "engine/scene/type.hpp"
#include "games/gameScript.hpp"

static const auto known =
    component<f2pScript>().data<&f2pScript::f2p_unbeliebtheit, &f2pScript::f2p_umsatz>();

template <class T> static T sumOf(const std::vector<T>& values, const gameScript& game) {
    T sum = 0;
    // The shorter list sets the end: of 5 values and 3 switches only the first 3 count.
    for (size_t offer = 0; offer < values.size() && offer < game.f2pFeatures.size(); ++offer)
        if (game.f2pFeatures[offer]) sum += values[offer];
    return sum;
}

int f2pScript::GetUnbeliebt(const gameScript& game) const {
    return sumOf(f2p_unbeliebtheit, game);
}

float f2pScript::GetUmsatz(const gameScript& game) const {
    return sumOf(f2p_umsatz, game);
}
