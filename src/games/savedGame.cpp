/*
 * Lists which members of a game go into a save and in what order, one table serving both writing
 * and reading. The first package makes each game from the prefab, under a name with its ID; the
 * second looks that game up by the ID and adds the later fields, so the first has to be loaded
 * before it. Weekly sales pass through 16 places that they share with the running week, and a last
 * step takes that week off the list again.
 */
#include "company/fromPrefab.hpp"
#include "games/gameScript.hpp"
#include "record/record.hpp"

// How games stand in a save.

namespace {
using G = gameScript;

// Numbers by which something is looked up.
bool IsSound(const G& stored) {
    // `end` itself is refused: zielgruppe may be -1 to 4. For aktFeature the end is Feature::count
    // + 1, so Feature::count still passes.
    auto within = [](int value, int low, int end) { return value >= low && value < end; };
    return within(stored.typ, 0, 3) && within(stored.gameSize, 0, 5) && within(stored.zielgruppe, -1, 5) &&
           within(stored.maingenre, -1, Genre::count) && within(stored.subgenre, -1, Genre::count) &&
           within(stored.aktFeature, 0, Feature::count + 1) && within(stored.lizenz, -1, Licences::count) &&
           within(stored.kopierschutz, -1, Licences::systems) && stored.thema >= -1 && stored.subthema >= -1;
}

// Sets nothing but the name; no member of `stored` is copied here.
Ref<G> Make(const G& stored) {
    G& made = FromPrefab<G>();
    made.object().rename(gameScript::prefix, stored.ID);
    return made;
}

// The fields carry no keys, so their position tells them apart, and one put in the middle would
// shift those behind it. The number after a list is its count of places, arrays taken by element:
// 53 single ints, 4 for platform and 5 for bundleGames make 62. Part takes a start and a length,
// here 0 to 40 and later 41 to 47.
const auto saved =
    records<G>()
        .flat("games_anzahl", "0")
        .longs<&G::income, &G::income_abos, &G::verkauftInsgesamt, &G::publishingAbgaben,
               &G::tochterfirmaAnteil, &G::ausgaben_marketing>(6)
        .ints<&G::ID, &G::roomID, &G::thema, &G::maingenre, &G::subgenre, &G::lizenz, &G::engine,
              &G::kopierschutz, &G::devKosten, &G::guteGenreKombie, &G::aktFeature, &G::preis,
              &G::publisherID, &G::subthema, &G::nachfolgerID, &G::warteliste, &G::lagerbestand,
              &G::ausgaben_produktion, &G::produktionskosten, &G::fertigeFeatures, &G::wochenImVerkauf,
              &G::verkauftDieseWoche, &G::aktivePlayer, &G::gewichtung_grafik, &G::gewichtung_sound,
              &G::gewichtung_technik, &G::gewichtung_gameplay, &G::jahr, &G::monat, &G::woche, &G::platform,
              &G::wochen_bis_veroeffentlicht, &G::engineabgabe, &G::typ, &G::abopreis, &G::abos,
              &G::inappkaeufe, &G::teil, &G::npcID, &G::addons, &G::addonValue, &G::publisherAnteil,
              &G::wochenSeitVeroeffentlichung, &G::bundleSperre, &G::bundleGames, &G::engine_lizenzabgabe,
              &G::mmoID, &G::gameSize, &G::zielgruppe, &G::pin, &G::pin_bericht, &G::auftrag_gehalt,
              &G::auftrag_publisher, &G::auftrag_bewertung, &G::auftrag_wochen>(62)
        .floats<&G::gameplay_grafik, &G::story_spiellaenge, &G::atmosphaere_funktionen,
                &G::spieltiefe_einsteigerfreundlichkeit, &G::coregamer_casual, &G::aktFortschritt,
                &G::needPoints, &G::marketing, &G::verkauftDieseWoche_Show, &G::verkauftInsgesamt_Show,
                &G::wertungGesamt, &G::wertungGrafik, &G::wertungSound, &G::wertungSteuerung,
                &G::pointsGrafik, &G::pointsSound, &G::pointsGameplay, &G::pointsTechnik, &G::pointsBugs,
                &G::messe, &G::genreAbzug>(21)
        .texts<&G::gameName>(1)
        .bools<&G::playerGame, &G::fertig, &G::review, &G::verkaufEnde, &G::veroeffentlicht, &G::anleitung_sw,
               &G::anleitung_bunt, &G::tshirt, &G::poster, &G::aufkleber, &G::ballon, &G::karten,
               &G::kugelschreiber, &G::startDevelopment, &G::warteAufAbschluss, &G::sprache, &G::impGameplay,
               &G::impGrafik, &G::impSound, &G::gameNotes, Part{&G::features, 0, 41}, &G::setNewTrend,
               &G::newTrend, &G::budgetGame, &G::budgetGameExist, &G::bundle, &G::bugReview,
               &G::hasNachfolger, &G::hasSpielbericht, &G::mmoAddon, &G::impMMOAddon, &G::impMotionCapture,
               &G::fansSauer, Part{&G::features, 41, 7}, &G::auftrag>(134)
        .fields<&G::studioKosten, &G::weakSpot>()
        .later()
        .valid(IsSound)
        .make(Make);

// The last weeks of games that still sell, and behind them what the running one has shown so far. 0 is no
// week at all.
constexpr size_t chart = 16;
constexpr long noSale = -1;
constexpr Through weeks{chart,
                        [](const G& game, int week) {
                            const std::vector<float>& closed = game.verkauftArray;
                            const size_t running = closed.size();
                            // Leaves out the oldest weeks so that the running one still gets a
                            // place. With 20 closed weeks, place 0 reads entry 5 and place 15 is
                            // the running week; with 3 closed, place 3 is the running week and the
                            // rest are 0.
                            const size_t at = size_t(week) + (running < chart ? 0 : running + 1 - chart);
                            if (game.verkaufEnde || at > running) return 0L;
                            if (at == running) return long(game.verkauftDieseWoche_Show);
                            // A closed week without sales becomes -1, as a 0 would be dropped on
                            // reading.
                            return closed[at] >= 1 ? long(closed[at]) : noSale;
                        },
                        [](G& game, int, long sold) {
                            if (sold == 0 || game.verkaufEnde) return;
                            game.verkauftArray.push_back(float(std::max(sold, 0L)));
                        }};
void SetRunningWeekApart(G& game) {
    // If the running week had sold at least one copy, reading has put it last among the closed
    // ones; a smaller figure was saved as 0 and not added. verkauftDieseWoche_Show holds it
    // already.
    if (game.verkauftDieseWoche_Show >= 1 && !game.verkauftArray.empty()) game.verkauftArray.pop_back();
}
// Fills text places that no field uses: a dash goes out, and what comes in is ignored.
constexpr Through unused{5, [](const G&, int) { return std::string("-"); },
                         [](G&, int, const std::string&) {}};

// There are more places than fields here: 2 longs and 16 weeks take 18 of 20. The ID is listed
// again because make() finds the game by it.
const auto savedLaterFields =
    records<G>("Game, package 2", G::tag)
        .flat("games_anzahl", "2")
        .countedElsewhere()
        .later()
        .longs<&G::income_inApp, &G::ausgaben_server, weeks>(20)
        .ints<&G::ID>(20)
        .floats<&G::wochenImGewinnProzentAbzug, &G::wertungGameplay>(20)
        .texts<unused>(5)
        .bools<&G::f2pFeatures, Part{&G::features, 48, 5}, &G::autoPreis, &G::remaster>(30)
        .make([](const G& stored) { return world().find<G>(stored.ID); })
        .finish(SetRunningWeekApart);

} // namespace
