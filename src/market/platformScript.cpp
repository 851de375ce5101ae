/*
 * Moves the platforms of the world market on from week to week and brings platforms, the player's
 * own included, back from a save. UpdateVerkauf sends own consoles to SellOwnConsole and the
 * others through a random growth towards verkaufteEinheitenOriginal. GetMarketshare reads the
 * installed bases that result, so its figure is only as new as the last sales. Loading checks a
 * stored record, makes a platform by Create and ends in Restore, which works out again what isn't
 * stored: pictures and age from the history, or size and case picture from the parts.
 */
#include "market/platformScript.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "market/consoleDesign.hpp"
#include "record/record.hpp"
#include "rooms/roomJobs.hpp"
#include "text/loadTextFiles.hpp"
#include <algorithm>

static const auto known = component<platformScript>();

platformScript::platformScript() : Job(&RoomJobs::consoleID) {}

// Copies the first template, whatever the ID, so all that differs has to be filled in afterwards.
// The ID goes into the object's name as well as the field, and the two must agree.
platformScript& platformScript::Create(int id) {
    Object& object = Main<mainScript>()->prefabsPlatforms[0].make();
    object.rename(prefix, id);
    platformScript& platform = *object.get<platformScript>();
    platform.ID = id;
    return platform;
}

void platformScript::SetHistory(const ModPlatform& record) {
    pic_sprite = mS_->LoadPNG("Platforms/" + record.Pic1);
    // The word null in the record means that there is no second picture.
    if (record.Pic2 != "null") picNeu_sprite = mS_->LoadPNG("Platforms/" + record.Pic2);
    jahrNeu = record.Pic2Year;
    unendlich = record.EndYear < 1;
    // A company loaded in or after jahrNeu gets the newer picture at once.
    SetNewPic();
}

void platformScript::SetNewPic() {
    // The exchange empties picNeu_sprite, so the swap happens once and later calls do nothing.
    if (picNeu_sprite && mS_->jahr >= jahrNeu) pic_sprite = std::exchange(picNeu_sprite, {});
}

// Removed platforms count neither in the total nor for a share of their own: 3 million out of 12
// million still on the market make 25 percent.
void platformScript::GetMarketshare() {
    int64_t all = 0;
    for (const platformScript& platform : world().all<platformScript>())
        if (!platform.removed) all += platform.verkauftInsgesamt;
    // Without any sales there is nothing to divide by, and the share is 0.
    marketshare = removed || all == 0 ? 0 : float(100.0 * verkauftInsgesamt / double(all));
}

void platformScript::UpdateVerkauf(bool spielstart) {
    if (removed) return;
    if (player)
        SellOwnConsole();
    else
        SellMarketPlatform(spielstart);
}

void platformScript::SellMarketPlatform(bool spielstart) {
    constexpr int least = 100'000, most = 300'000'000;
    // What it sells less, by the number of its games. Six are enough.
    static constexpr int missing[] = {100'000, 80'000, 60'000, 60'000, 40'000, 40'000, 0};

    // Only a price above 5000 falls, so it can end a little below: 5,400 becomes 4,900 and stays
    // there.
    if (Rnd(0, 10) >= 8 && devKitPreis > 5000) devKitPreis -= 500;
    // The gain is never negative: without games just the random part is left, with three games
    // 40,000 more, with six or more the full 100,000 more. At the start of a company nothing is
    // taken off, whatever the number of games.
    if (verkauftInsgesamt < verkaufteEinheitenOriginal && verkaufteEinheitenOriginal < most)
        verkauftInsgesamt += 100'000 + Rnd(0, 100'000) - (spielstart ? 0 : missing[std::clamp(games, 0, 6)]);
    // From the fifth year after release the loss is at least as large as the largest gain above,
    // so the installed base shrinks or at best stands still.
    if (!spielstart && !unendlich && mS_->jahr - jahr >= 5) verkauftInsgesamt -= 200'000 + Rnd(0, 100'000);
    // The lower bound keeps an ageing platform at 100,000 units; it takes more than falling sales
    // to get it off the market.
    verkauftInsgesamt = std::clamp(verkauftInsgesamt, least, most);
    verkaufteEinheitenOriginal = std::clamp(verkaufteEinheitenOriginal, least, most);
}

// ---- In the save file

// What the history doesn't know any more looks like its first platform.
static const ModPlatform* HistoryOf(int id) {
    const std::vector<ModPlatform>& records = Main<loadTextFiles>()->modPlatform;
    auto record = std::ranges::find(records, id, &ModPlatform::ID);
    // An unknown ID gets the first record; null comes back only when there are no records at all.
    return record != records.end() ? &*record : records.empty() ? nullptr : &records.front();
}

// Needs the stored fields in place, since the size follows from the chip and the picture from
// design and colour. Without any history a market platform is left as it is.
void platformScript::Restore() {
    if (player) {
        devKosten = 0;
        maxSize = GetMaxSize();
        SetSprite();
    } else if (const ModPlatform* record = HistoryOf(ID)) {
        SetHistory(*record);
    }
}

namespace {
using P = platformScript;

// Of an own console each part must exist, and its case have a picture.
bool HasSoundParts(const P& console) {
    const int parts = Main<mainScript>()->anzKonsolenforschung;
    const auto exists = [&](const ConsoleSlot& slot) {
        const int part = console.*slot.part;
        // -1 is a slot left empty and passes.
        return part >= -1 && part < parts;
    };
    const ConsolePartKind design = kindOfPart(console.design);
    // An empty design needs its own test, because kindOfPart takes -1 for a chip, the first
    // stretch of its table.
    return std::ranges::all_of(consoleSlots, exists) &&
           (console.design == -1 || design == ConsolePartKind::Design ||
            design == ConsolePartKind::HandheldDesign);
}

// The colour must stay within 0 to 4, as SetSprite adds it to five times the case: design 22 in
// colour 3 is picture 8, while a colour of 5 would show the next case.
bool IsSound(const P& stored) {
    return stored.maxSize >= 0 && stored.maxSize <= 4 && stored.farbe >= 0 && stored.farbe <= 4 &&
           (!stored.player || HasSoundParts(stored));
}

P* Make(const P& stored) {
    return &P::Create(stored.ID);
}

const auto saved = records<P>()
                       .packed("platArray_anzahl", "plat_")
                       .ints<&P::ID, &P::jahr, &P::monat, &P::woche, &P::games, &P::verkauftInsgesamt,
                             &P::stars, &P::verkaufteEinheitenOriginal, &P::devKitPreis, &P::preis, &P::chip,
                             &P::controller, &P::medium, &P::design, &P::farbe, &P::devCosts, &P::punkteMax,
                             &P::punkte, &P::roomID, &P::produktionsKosten, &P::bonus, &P::start_qualitaet,
                             &P::speicher, &P::maxSize, &P::devKosten>(30)
                       .floats<&P::marketshare, &P::qualitaet, &P::pointsHardware, &P::marketing>(10)
                       .bools<&P::removed, &P::imBesitz, &P::player, &P::thirdparty, &P::autoPreis,
                              &P::isHandheld, &P::complete>(10)
                       .longs<&P::ausgaben_produktion, &P::umsatz>(5)
                       .texts<&P::platformName>(3)
                       .fields<&P::verkauftWoche>()
                       .later()
                       .valid(IsSound)
                       .make(Make)
                       .finish([](P& platform) { platform.Restore(); });

// Of market platforms it keeps only what had changed.
const auto savedOldForm =
    records<P>("Platform, old form", P::tag)
        .formerly()
        .listed("plat_", 1000)
        .fields<&P::ID, &P::marketshare, &P::jahr, &P::monat, &P::woche, &P::games, &P::verkauftInsgesamt,
                &P::stars, &P::removed, &P::imBesitz, &P::verkaufteEinheitenOriginal, &P::player,
                &P::devKitPreis, &P::preis>()
        .fields<&P::chip, &P::controller, &P::medium, &P::design, &P::farbe, &P::devCosts, &P::punkteMax,
                &P::punkte, &P::roomID, &P::produktionsKosten, &P::qualitaet, &P::platformName,
                &P::thirdparty, &P::bonus, &P::ausgaben_produktion, &P::umsatz, &P::start_qualitaet,
                &P::autoPreis, &P::speicher, &P::pointsHardware, &P::marketing, &P::isHandheld,
                &P::complete>()
        .later()
        .valid(IsSound)
        .make(Make)
        .finish([](P& platform) {
            platform.Restore();
            // Own consoles stop here with what the file and Restore gave them. For market
            // platforms the name, size and costs come from the history, as this form has no size
            // or costs among its fields.
            const ModPlatform* record = platform.player ? nullptr : HistoryOf(platform.ID);
            if (!record) return;
            platform.platformName = record->Name;
            platform.maxSize = record->Size;
            platform.devKosten = record->Costs;
            platform.complete = true;
        });

const auto savedInWork =
    records<P>(std::string(P::tagInWork))
        .listed("platIW_", 300)
        .fields<&P::ID, &P::marketshare, &P::jahr, &P::monat, &P::woche, &P::games, &P::verkauftInsgesamt,
                &P::stars, &P::removed, &P::imBesitz, &P::verkaufteEinheitenOriginal, &P::player,
                &P::complete, &P::chip, &P::controller, &P::medium, &P::design, &P::farbe, &P::devCosts,
                &P::punkteMax, &P::punkte, &P::roomID, &P::preis, &P::produktionsKosten, &P::qualitaet,
                &P::platformName, &P::thirdparty, &P::bonus, &P::ausgaben_produktion, &P::umsatz,
                &P::start_qualitaet, &P::autoPreis, &P::speicher, &P::pointsHardware, &P::devKitPreis,
                &P::marketing>()
        .fields<&P::maxSize, &P::isHandheld>()
        .later()
        .valid(IsSound)
        .make([](const P& stored) {
            P& console = P::Create(stored.ID);
            // Create leaves the template's tag on it. Under tagInWork the console is found among
            // those in development, where OwnConsoles looks for it too.
            console.object().retag(P::tagInWork);
            return &console;
        })
        .finish([](P& console) { console.Restore(); });
} // namespace
