/*
 * Builds new games out of old ones and takes them back. Both kinds start as a copy from `Unsold`,
 * which clears sales, books and online figures; the budget edition then takes over its source's
 * stock, while a bundle replaces the first part's scores with sums over its parts. Creating also
 * marks the sources, with `budgetGameExist` or `bundleSperre`, and the undo functions clear those
 * marks, so a creation that is called off needs its undo.
 */
#include "games/rerelease.hpp"
#include "company/chance.hpp"
#include "games/gameScript.hpp"

static constexpr int restingWeeks = 100;

// The same game under another ID, as if it had never been sold.
static gameScript& Unsold(const gameScript& source, int id) {
    gameScript& copy = *world().copy(source.object()).get<gameScript>();
    copy.ID = id;
    copy.object().rename(gameScript::prefix, id);
    copy.publisherID = -1;
    copy.verkaufEnde = copy.newTrend = copy.setNewTrend = copy.panelItemCreated = false;
    copy.myPanel_ = nullptr;
    copy.devKosten = copy.wochenImVerkauf = copy.verkauftDieseWoche = copy.warteliste = copy.lagerbestand = 0;
    copy.addons = copy.addonValue = 0;
    copy.verkauftInsgesamt = 0;
    copy.verkauftDieseWoche_Show = copy.verkauftInsgesamt_Show = copy.messe = 0;
    copy.verkauftArray.clear();
    copy.wochenImGewinnProzentAbzug = 1;
    // Assigning to the base part alone resets those fields and leaves the rest of the copy as it
    // is; `publisherAnteil` is kept.
    static_cast<GameOnline&>(copy) = {};
    static_cast<GameBooks&>(copy) = {.publisherAnteil = source.publisherAnteil};
    return copy;
}

bool MayHaveBudgetEdition(const gameScript& game) {
    return game.playerGame && game.veroeffentlicht && game.verkaufEnde && game.typ == GameType::retail &&
           !game.budgetGame && !game.bundle && !game.mmoAddon && !game.budgetGameExist;
}

int WeeksUntilBudgetEdition(const gameScript& game) {
    // 70 weeks after the release this gives 30; from 100 on, 0.
    return std::max(restingWeeks - game.wochenSeitVeroeffentlichung, 0);
}

gameScript& CreateBudgetEdition(gameScript& source) {
    source.budgetGameExist = true;
    int id = source.ID + 1;
    while (world().find<gameScript>(id))
        ++id;
    gameScript& edition = Unsold(source, id);
    edition.budgetGame = true;
    edition.marketing = source.wertungGesamt * 150;
    // The stock moves rather than doubles: `Unsold` has emptied the copy's, and now the source's
    // is taken.
    edition.lagerbestand = std::exchange(source.lagerbestand, 0);
    return edition;
}

void UndoBudgetEdition(gameScript& edition, gameScript& source) {
    source.budgetGameExist = false;
    // What is left goes back, and has to be read before the edition is destroyed.
    source.lagerbestand = edition.lagerbestand;
    edition.object().destroy();
}

bool MayBeBundled(const gameScript& game) {
    return game.playerGame && game.verkaufEnde && game.budgetGame && !game.mmoAddon;
}

// A game loses a point of its score in ten weeks.
static int AgePenalty(const gameScript& part) {
    // Incomplete tens don't count: 95 weeks cost 9 points.
    return part.wochenSeitVeroeffentlichung / 10;
}

static float AgedScore(const gameScript& part) {
    const float score = part.wertungGesamt - float(AgePenalty(part));
    return score < 0 ? 1 : score;
}

int BundleStars(const BundleParts& parts, bool hindsight) {
    float value = 0;
    for (const Ref<gameScript>& part : parts) {
        if (!part) continue;
        // With 80 points and 600 weeks, this gives 80 - 50 = 30, but hindsight 80 - 60 = 20.
        const float promised = std::max(part->wertungGesamt - float(std::min(AgePenalty(*part), 50)), 10.f);
        value += (hindsight ? AgedScore(*part) : promised) * 0.5f;
    }
    // Three parts that count 50 each give 75 / 15 = 5 stars, and more can't be had.
    return std::min(int(value / 15), 5);
}

// Each part brings a fifth of what it has.
static void AddPart(gameScript& bundle, gameScript& part, bool first) {
    using G = gameScript;
    // For the first part the sum starts at 0, since the bundle still holds the values copied from
    // that game.
    const auto add = [&](float G::*sum, float value, float most = std::numeric_limits<float>::max()) {
        bundle.*sum = std::min((first ? 0 : bundle.*sum) + value, most);
    };
    const float score = AgedScore(part);
    // 80 points after 100 weeks count as 70, which adds 14 here and 7000 to the marketing.
    add(&G::wertungGesamt, 0.2f * score, 100);
    add(&G::marketing, 100 * score);
    for (float G::*rating : {&G::wertungGameplay, &G::wertungGrafik, &G::wertungSound, &G::wertungSteuerung})
        add(rating, 0.2f * part.*rating, 100);
    for (float G::*points :
         {&G::pointsBugs, &G::pointsGrafik, &G::pointsSound, &G::pointsTechnik, &G::pointsGameplay})
        add(points, 0.2f * part.*points);
    // `UpdateVerkauf` counts this down week by week.
    part.bundleSperre = restingWeeks;
}

gameScript& CreateBundle(const BundleParts& parts, const std::string& name) {
    // At least one slot must hold a game, as the result is dereferenced at once.
    const Ref<gameScript> first =
        *std::ranges::find_if(parts, [](const Ref<gameScript>& part) { return bool(part); });
    gameScript& bundle = Unsold(*first, FreeID(gameScript::prefix, 99999999));
    for (size_t slot = 0; slot < parts.size(); ++slot) {
        if (!parts[slot]) continue;
        AddPart(bundle, *parts[slot], parts[slot] == first);
        bundle.bundleGames[slot] = parts[slot]->ID;
    }
    bundle.gameName = name;
    bundle.bundle = true;
    // These still come from the first part and don't hold for a mixture.
    bundle.budgetGame = bundle.auftrag = bundle.fansSauer = bundle.mmoAddon = false;
    bundle.npcID = bundle.nachfolgerID = bundle.subgenre = bundle.subthema = -1;
    bundle.engine = bundle.lizenz = bundle.thema = bundle.maingenre = bundle.kopierschutz = 0;
    bundle.guteGenreKombie = bundle.publisherAnteil = bundle.pin = bundle.pin_bericht = 0;
    bundle.myES_ = nullptr;
    bundle.zielgruppe = TargetGroup::all;
    bundle.genreAbzug = 1;
    bundle.GameFertigStellen(); // which dates it today
    return bundle;
}

void UndoBundle(gameScript& bundle, const BundleParts& parts) {
    for (const Ref<gameScript>& part : parts)
        if (part) part->bundleSperre = 0;
    bundle.object().destroy();
}
