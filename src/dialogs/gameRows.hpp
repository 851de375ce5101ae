#pragma once
#include "dialogs/ranked.hpp"
#include "games/gameScript.hpp"

// How a game looks in a list or at the head of a dialog. data/words/games.lua has the parts.
//
//     MyGames(page["List"])
//         .where(OnSale)
//         .by(filter, {{"SELLS", BySales}, {"NAME", ByName}})
//         .click([this](gameScript& game) { ... })
//         .show(ShowGame);

// A list of the player's games, newest first, and one of everybody's.
Ranked<gameScript> MyGames(Widget& list);
Ranked<gameScript> AllGames(Widget& list);

// The oldest that passes a test, or none.
Ref<gameScript> FirstGame(bool (*qualifies)(const gameScript&));

// Fills those of these parts that the row or card has:
//   pictures  Screenshot, Genre, Subgenre, Size, Platform0 to Platform3, Studio (the logo of a rival who made
//             it), and the marks Budget, Bundle, Addon, Remaster, Sequel, Subscription, Free, Contract
//   texts     Name, About (genres and topics), Genres, Topics, Type, Date, Score, Sold, Weeks, Profit, Price,
//             Income, Weekly (copies), Stock, Waiting, Subscribers, Bugs, Hype
void ShowGame(Row row, const gameScript& game);
// The same in a list of everybody's games, where the player's stand out.
void ShowAmongAll(Row row, const gameScript& game);

// A click on a row opens the review of its game.
Ranked<gameScript> Reviewed(Ranked<gameScript> list);
// Shows a list whose rows have a `pin`, which sets this field of their game.
void Pinned(Ranked<gameScript> list, int GameIdentity::*pin);
// A `field` that leads to a list of games.
void ShowChosenGame(Row field, Ref<gameScript> game, bool needed = true);
// The `gamepoints` and `improvementmarks` of the open dialog.
void ShowWork(const gameScript& game);
// The `improvements` that one studio has made to it.
void ShowImprovements(Row marks, const struct Studio& studio, const gameScript& game);
// The column `wait` of a row, which takes no click until so many weeks have passed.
void ShowWait(Row row, int weeks);

std::string GenresOf(const gameScript& game); // "Arcade / Sports"
std::string TopicsOf(const gameScript& game); // "Pirates / Islands"
// Money in the colour of a gain or a loss.
void ShowProfit(Widget& label, int64_t profit);
void ShowMood(Widget& label, bool good); // the colour alone

// ---- For `where`
inline bool OnSale(const gameScript& game) {
    return game.veroeffentlicht && !game.verkaufEnde;
}

// ---- For `by`; any other field will do as it is: &gameScript::lagerbestand
inline constexpr auto ByName = &gameScript::gameName;
inline constexpr auto ByScore = &gameScript::wertungGesamt;
inline constexpr auto BySales = &gameScript::verkauftInsgesamt;
inline constexpr auto ByProfit = &gameScript::GetGewinn;
