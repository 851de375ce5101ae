/*
 * Builds lists of games and fills rows, cards and fields with what is known about a game.
 * ShowGame() walks through the objects below a row and looks up each name in a table of small
 * functions, so a layout decides by its names alone which parts appear. The list helpers return or
 * take a Ranked list, to which callers add their own conditions, clicks and fills. Nothing is kept
 * here between calls: games, texts and pictures are fetched from the world and the main components
 * each time.
 */
#include "dialogs/gameRows.hpp"
#include "company/hue.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "company/states/release.hpp"
#include "development/studios.hpp"
#include "dialogs/thingRows.hpp"
#include "games/gameMenuScripts.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"
#include <unordered_map>

Ranked<gameScript> AllGames(Widget& list) {
    return {list, world().all<gameScript>()};
}

Ranked<gameScript> MyGames(Widget& list) {
    return AllGames(list).where(&gameScript::playerGame).newest();
}

// A negative second index means there is none, so the first name stands alone, without the slash.
// The first index is used untested and has to be valid.
static std::string Pair(const TextTable& names, int first, int second) {
    return second < 0 ? names[first] : names[first] + " / " + names[second];
}

std::string GenresOf(const gameScript& game) {
    return Pair(Main<textScript>()->genres, game.maingenre, game.subgenre);
}

std::string TopicsOf(const gameScript& game) {
    return Pair(Main<textScript>()->themen, game.thema, game.subthema);
}

void ShowMood(Widget& label, bool good) {
    label.textColor(Main<mainScript>()->colors.at(good ? Hue::good : Hue::bad));
}

void ShowProfit(Widget& label, int64_t profit) {
    label.text(Dollars(profit));
    // Breaking even counts as good: a profit of 0 gets the colour of a gain.
    ShowMood(label, profit >= 0);
}

namespace {

using Game = const gameScript&;

void ShowGenre(Widget& part, int genre) {
    part.show(genre >= 0);
    part.picture(Main<mainScript>()->spriteGenres[genre]);
    part.tooltip(Main<textScript>()->genres[genre]);
}

// The slot is a template parameter because the table below holds plain function pointers, which
// cannot carry a number along. A slot without a platform hides its part and stops before the
// pointer is used.
template <size_t slot> void ShowPlatform(Widget& part, Game game) {
    const Ref<platformScript> platform = world().find<platformScript>(game.platform[slot]);
    part.show(bool(platform));
    if (!platform) return;
    part.picture(platform->pic_sprite);
    part.tooltip(platform->platformName);
}

void ShowStudio(Widget& part, Game game) {
    const Ref<npcScript> studio = world().find<npcScript>(game.npcID);
    // A game whose npcID finds no studio hides the logo, and the return keeps the empty reference
    // from being used.
    part.show(bool(studio));
    if (!studio) return;
    part.picture(studio->spriteLogo);
    part.tooltip(studio->npcName);
}

// A bundle has a genre and a topic only for the sake of its sales.
std::string About(Game game) {
    return game.bundle ? Caption("Game bundle") : GenresOf(game) + " · " + TopicsOf(game);
}

// Maps the name of an object to the function that fills it. The lambdas must not capture anything,
// or they would not convert to function pointers. The keys are views of string literals, which
// last as long as the program. A new part needs just an entry here and an object of exactly that
// name.
const std::unordered_map<std::string_view, void (*)(Widget&, Game)> parts = {
    {"Screenshot", [](Widget& part, Game game) { part.picture(game.GetScreenshot()); }},
    {"Genre", [](Widget& part, Game game) { ShowGenre(part, game.maingenre); }},
    {"Subgenre", [](Widget& part, Game game) { ShowGenre(part, game.subgenre); }},
    {"Size", [](Widget& part, Game game) { part.picture(Main<mainScript>()->spriteSizes[game.gameSize]); }},
    {"Platform0", ShowPlatform<0>},
    {"Platform1", ShowPlatform<1>},
    {"Platform2", ShowPlatform<2>},
    {"Platform3", ShowPlatform<3>},
    {"Studio", ShowStudio},

    {"Budget", [](Widget& part, Game game) { part.show(game.budgetGame); }},
    {"Bundle", [](Widget& part, Game game) { part.show(game.bundle); }},
    {"Addon", [](Widget& part, Game game) { part.show(game.mmoAddon); }},
    {"Remaster", [](Widget& part, Game game) { part.show(game.remaster); }},
    {"Sequel", [](Widget& part, Game game) { part.show(game.nachfolgerID != -1); }},
    {"Subscription", [](Widget& part, Game game) { part.show(game.typ == GameType::abo); }},
    {"Free", [](Widget& part, Game game) { part.show(game.typ == GameType::f2p); }},

    {"Name", [](Widget& part, Game game) { part.text(game.gameName); }},
    {"About", [](Widget& part, Game game) { part.text(About(game)); }},
    {"Genres", [](Widget& part, Game game) { part.text(GenresOf(game)); }},
    {"Topics", [](Widget& part, Game game) { part.text(TopicsOf(game)); }},
    {"Type", [](Widget& part, Game game) { part.text(Main<textScript>()->gameTyp[game.typ]); }},
    {"Date",
     [](Widget& part, Game game) { part.text(game.fertig ? Date(game.jahr, game.monat, game.woche) : "–"); }},
    {"Score", [](Widget& part, Game game) { part.text(game.review ? Percent(game.wertungGesamt) : "–"); }},
    {"Sold", [](Widget& part, Game game) { part.text(Amount(game.verkauftInsgesamt)); }},
    {"Weeks", [](Widget& part, Game game) { part.text(Amount(game.wochenImVerkauf)); }},
    {"Profit", [](Widget& part, Game game) { ShowProfit(part, game.GetGewinn()); }},
    {"Income", [](Widget& part, Game game) { part.text(Dollars(game.income)); }},
    {"Weekly", [](Widget& part, Game game) { part.text(Amount(game.verkauftDieseWoche)); }},
    {"Contract", [](Widget& part, Game game) { part.show(game.auftrag); }},
    {"Price", [](Widget& part, Game game) { part.text(Dollars(game.preis)); }},
    {"Stock", [](Widget& part, Game game) { part.text(Amount(game.lagerbestand)); }},
    {"Waiting", [](Widget& part, Game game) { part.text(Amount(game.warteliste)); }},
    {"Subscribers", [](Widget& part, Game game) { part.text(Amount(game.abos)); }},
    {"Bugs", [](Widget& part, Game game) { part.text(Amount(int64_t(game.pointsBugs))); }},
    {"Hype", [](Widget& part, Game game) { part.text(Percent(gameMenuScripts::GetHype(game.marketing))); }},
};

// Descends only through objects whose names are not in the table. A "Name" inside a plain frame is
// found, but one inside a "Genre" is not, since a matched part is filled and its children are left
// alone. The parent's own name is not looked up.
void ShowBelow(const Object& parent, Game game) {
    for (const Object* child : parent.children()) {
        const auto part = parts.find(child->name());
        if (part == parts.end())
            ShowBelow(*child, game);
        else
            part->second(*Widget::of(child), game);
    }
}

} // namespace

void ShowGame(Row row, const gameScript& game) {
    ShowBelow(row->object(), game);
}

// Sets the row clickable or not in either case, so a caller with another reason to block it has to
// do so afterwards. With 3 weeks left the row shows the wait and is blocked; with 0 or less the
// text is empty.
void ShowWait(Row row, int weeks) {
    row["Wait"].text(weeks > 0 ? Weeks(weeks) : "");
    row->interactable(weeks <= 0);
}

void ShowWork(const gameScript& game) {
    const Page page;
    // The position is the number of the "Points" label. The add-on dialog numbers its labels in
    // the same order, with the bugs last.
    const float points[] = {game.pointsGameplay, game.pointsGrafik, game.pointsSound, game.pointsTechnik,
                            game.pointsBugs};
    for (size_t i = 0; i < std::size(points); ++i)
        page[Numbered("Points", i)].text(Amount(int64_t(RoundEven(points[i]))));

    for (const Studio& studio : studios)
        ShowImprovements(page[Numbered("Improvements", studio.Number())], studio, game);
}

void ShowImprovements(Row marks, const Studio& studio, const gameScript& game) {
    // Studio holds a pointer to the member of the game with its finished improvements, so one
    // function serves all studios.
    const auto& done = game.*studio.done;
    for (int mark = 0; mark < Studio::slots; ++mark) {
        int slot = mark; // of a ladder, the highest step
        // With slots 0 and 2 finished but not 4, mark 0 climbs to 2 and shows that step unfaded.
        // With nothing finished it stays at 0 and is faded. The bound is tested before the next
        // step is read.
        while (studio.ladders && slot + 2 < Studio::slots && done[slot + 2])
            slot += 2;
        Widget& sign = marks[Numbered("Mark", mark)];
        // A ladder studio needs one mark for each of its two ladders, so the remaining marks are
        // hidden.
        sign.show(!studio.ladders || mark < 2);
        sign.picture(studio.Icon(slot));
        sign.tooltip(studio.Name(slot));
        Fade(sign, !done[slot]);
    }
}

// Returns the first match in the order of the world's list, and an empty reference if there is
// none, which callers have to expect. It takes a plain function pointer, so a test cannot capture
// anything.
Ref<gameScript> FirstGame(bool (*qualifies)(const gameScript&)) {
    for (gameScript& game : world().all<gameScript>())
        if (qualifies(game)) return game;
    return nullptr;
}

void ShowChosenGame(Row field, Ref<gameScript> game, bool needed) {
    Main<mainScript> mS_;
    // The missing game is handled first, because the other two cases read from it. A bundle gets
    // the gift in place of a genre picture.
    const Picture picture = !game          ? Picture()
                            : game->bundle ? Picture("Icons/gift")
                                           : mS_->spriteGenres[game->maingenre];
    // The field is marked as needed only while it is empty: once a game is chosen, `needed` has no
    // effect.
    ShowField(field, picture, game ? game->gameName : Caption("Choose a game"), needed && !game);
}

// The member pointer says which field the pin toggles, so different lists can keep separate pins
// on the same games.
void Pinned(Ranked<gameScript> list, int GameIdentity::*pin) {
    list.click("Pin", [pin](gameScript& game) { game.*pin = !(game.*pin); })
        .show([pin](Row row, const gameScript& game) {
            ShowGame(row, game);
            row["Pin"].check(game.*pin);
        });
}

void ShowAmongAll(Row row, const gameScript& game) {
    ShowGame(row, game);
    row->chosen(game.playerGame);
}

Ranked<gameScript> Reviewed(Ranked<gameScript> list) {
    return list.click([](gameScript& game) {
        // A click on a bundle does nothing. The menu component is looked up at the click, not when
        // the list is built.
        if (!game.bundle) Main<gameMenuScripts>()->OpenFor(game, MenuState::review);
    });
}
