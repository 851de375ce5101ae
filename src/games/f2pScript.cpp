/*
 * Adds up what the offers switched on in a free-to-play game cost in popularity and bring in
 * sales, and turns a subscription game into a free-to-play one. The conversion resets what belongs
 * to shops and subscriptions, then opens the page of offers for that game.
 */
#include "games/f2pScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/online.hpp"
#include "games/box.hpp"
#include "games/gameScript.hpp"

static const auto known =
    component<f2pScript>().data<&f2pScript::f2p_unbeliebtheit, &f2pScript::f2p_umsatz>();

template <class T> static T sumOf(const std::vector<T>& values, const gameScript& game) {
    T sum = 0;
    // An offer has the same position in both lists; the shorter one ends the sum.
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

void f2pScript::WandleMMOzuF2P(gameScript& game) {
    // Sales that had ended start again, with an empty history.
    if (std::exchange(game.verkaufEnde, false)) game.verkauftArray.clear();
    game.typ = GameType::f2p;
    game.publisherID = -1;
    // Subscribers stay as players: 500 of them become 500 active players and no subscriptions.
    game.aktivePlayer = std::exchange(game.abos, 0);
    game.lagerbestand = game.warteliste = game.abopreis = game.produktionskosten = 0;
    for (const BoxExtra& extra : boxExtras)
        game.*extra.chosen = false;
    game.preis = 9;
    game.autoPreis = false;                                         // that goes by the shops
    game.verkauftDieseWoche = std::max(game.verkauftDieseWoche, 1); // or its sales would end at once

    // For players it is nearly a new game.
    game.wochenImGewinnProzentAbzug = 1;
    // After 50 weeks on sale this adds 45.
    game.addonValue = int(float(game.addonValue) + float(game.wochenImVerkauf) * 0.9f);

    game.DestroyMyPanelItem();
    // Cleared together with the item, or the flag would stand for one that is gone.
    game.panelItemCreated = false;
    selectedF2PGame = game.ID;
    Main<mainScript>()->menuState = MenuState::f2pFeatures;
}
