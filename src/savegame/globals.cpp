/*
 * Describes to the record system how the fields of mainScript, and one table of textScript, stand
 * in a save. saveScript goes through such families to write, check and read a company. Limits
 * stand beside the fields they belong to, and those that depend on the game's content are asked
 * from the running mainScript. Once the values are in, Fit brings the lists to the lengths that
 * the rest of the game counts with.
 */
#include "company/kinds.hpp"
#include "company/mainScript.hpp"
#include "record/record.hpp"
#include "text/textScript.hpp"

// What a company has once: everything of "Main" that a save keeps. Each value stands under its field's name.

using M = mainScript;

// Fit gives the genre lists Genre::count places, so an index up to this one finds its place in
// them.
static constexpr int lastGenre = Genre::count - 1;
// A function and not a number, since the count of topics belongs to the running mainScript: with
// 50 topics it gives 49. anzThemen must be set by the time the limit is asked for.
static constexpr auto lastTopic = [] { return Main<mainScript>()->anzThemen - 1; };
// The size becomes an int before 1 is taken off, because an unsigned 0 would wrap round to a huge
// number. With no prefabs the limit is 0, so the range 0 to 0 still holds one value.
static constexpr auto lastBoss = [] {
    return std::max(int(Main<mainScript>()->prefabsPlayer.size()) - 1, 0);
};

// Leaves room to count on.
static constexpr int64_t largestSum = 1'000'000'000'000'000'000;

// Lists that the game may lengthen keep their new places, but never more places than there are things.
static void Fit(mainScript& main) {
    // Gives each list passed exactly `things` places: surplus ones at the end are cut off, and
    // added ones get the default of their type.
    const auto fit = [](int things, auto&... lists) { (lists.resize(size_t(things)), ...); };
    fit(Feature::count, main.forschung_Features, main.forschung_FeaturesExist);
    // This count and the two for topics and the rest come from `main` itself and must be right
    // before Fit runs. A count of 0 would empty the lists, and a negative one would turn into a
    // huge size.
    fit(main.anzKonsolenforschung, main.forschung_Konsolen, main.forschung_KonsolenExist);
    fit(Genre::count, main.forschung_Genre, main.forschung_GenreExist, main.stars_Genre);
    fit(main.anzThemen, main.forschung_themen, main.stars_Themen);
    fit(main.anzSonstiges, main.forschung_Sonstiges);
    fit(Licences::count, main.lizenz, main.lizenz_angebot, main.lizenz_beliebtheit, main.lizenz_spielanzahl,
        main.lizenz_preis);
    fit(Licences::systems, main.kopierschutz, main.kopierschutz_exist, main.kopierschutz_leistung);
    // The sums that follow are held between minus and plus 10^18. An int64_t ends near 9.2 *
    // 10^18, so a full sum can take eight more of its size before it overflows.
    fit(5, main.lastGenres, main.lastThema);
    for (auto* balance : {&main.jb, &main.mb})
        for (int64_t& sum : *balance)
            sum = std::clamp(sum, -largestSum, largestSum);
}

// Tables rely on Fit at the end. If the game has 42 features and the file 40, the first 40 are
// overwritten and the last two keep what they had; if the file has 45, the longer list is taken
// over and Fit cuts it to 42. A month has four weeks here, so a year has 48.
static const auto company =
    records<mainScript>("Globals", "Main")
        .turn(RecordFamily::company)
        .fields<&M::newGame, &M::gameNummer, &M::engineNummer, Within{&M::jahr, 1, 5000},
                Within{&M::monat, 1, 12}, Within{&M::woche, 1, 4}, Clamped{&M::dateTimer, 0, 3},
                &M::playerName, &M::companyName, Clamped{&M::money, -largestSum, largestSum}, &M::fans,
                &M::firmenLogo, Clamped{&M::trendThema, -1, lastTopic}, Within{&M::trendGenre, -1, lastGenre},
                &M::roomQualitaet, Within{&M::firmenStandort, -1, 13},
                Within{&M::schwierigkeit, 0, int(Difficulty::LEGEND)}, &M::forschungsRoomID,
                &M::rekord_pointsGameplay, &M::rekord_pointsGrafik, &M::rekord_pointsTechnik,
                &M::rekord_pointsSound>()
        .fields<&M::freischaltungRoomForschung, &M::freischaltungEngine, &M::freischaltungNachfolger,
                &M::freischaltungDevKits, &M::freischaltungKopierschutz, &M::freischaltungUntergenre,
                &M::freischaltungLizenz, &M::freischaltungPlatform2, &M::freischaltungPlatform3,
                &M::freischaltungPlatform4, &M::freischaltungRoomProduktion, &M::freischaltungRoomMarketing,
                &M::freischaltungRoomSupport, &M::freischaltungRoomAufenthaltsraum,
                &M::freischaltungRoomMotionCapturing, &M::freischaltungRoomServerRaum,
                &M::freischaltungRoomAlphaTesting, &M::freischaltungRoomSound, &M::freischaltungRoomGrafik,
                &M::freischaltungRoomTraining, &M::freischaltungRoomConsole>()
        .fields<&M::mitarbeiterBeschwerde, &M::mitarbeiterBeschwerdeID, &M::weeksTrend,
                Within{&M::playerCharacter, 0, lastBoss}, Clamped{&M::kredit, 0, 2000000000},
                &M::platformZufall, Clamped{&M::minStarsTochterfirma, 0, 5}>()
        .tables<Within{&M::lastGenres, -1, lastGenre}>()
        .tables<Clamped{&M::lastThema, -1, lastTopic}>()
        .later()
        .fields<&M::keinZufall, Clamped{&M::spielgeschwindigkeit, 0, 2},
                Clamped{&M::trendThemaAnti, -1, lastTopic}, Within{&M::trendGenreAnti, -1, lastGenre},
                &M::randomGenreKombi, &M::randomKonzeptSettings, &M::randomGenreKombiList,
                &M::randomKonzeptSettings_Gameplay, &M::randomKonzeptSettings_Story,
                &M::randomKonzeptSettings_Athmo, &M::randomKonzeptSettings_Spieltiefe,
                &M::randomKonzeptSettings_Core, Clamped{&M::auftragsFame, 0, 100}>()
        .later()
        .fields<&M::gameCrash, &M::gameBoom, &M::strom, &M::auftragsflaute, &M::konsoleProdCosts,
                &M::mitarbeitermangel, &M::legenden, &M::bankenkrise>()
        .later()
        .tables<&M::lizenz, &M::lizenz_angebot, &M::lizenz_beliebtheit, &M::lizenz_spielanzahl,
                &M::lizenz_preis, &M::kopierschutz_exist, &M::kopierschutz_leistung, &M::kopierschutz>()
        .tables<&M::forschung_Sonstiges, &M::forschung_Features, &M::forschung_FeaturesExist,
                &M::forschung_Konsolen, &M::forschung_KonsolenExist, Clamped{&M::stars_Genre, 0, 3},
                &M::forschung_Genre, &M::forschung_GenreExist, Clamped{&M::stars_Themen, 0, 3},
                &M::forschung_themen>()
        .elements<&M::jb>("jb", moneyCategoryNames, 0, UmsatzKonsolen)
        .elements<&M::jb>("jb", moneyCategoryNames, UmsatzKonsolen, MoneyCategories)
        .later()
        .elements<&M::mb>("mb", moneyCategoryNames, 0, UmsatzKonsolen)
        .elements<&M::mb>("mb", moneyCategoryNames, UmsatzKonsolen, MoneyCategories)
        .later()
        .fields<&M::myPlatform, &M::myPlatformInWork>()
        .fields<&M::myHandheld, &M::myHandheldInWork>()
        .later()
        .fields<&M::historyArray, &M::bilanzArray, &M::fanEntwicklung>()
        .finish(Fit);

// Has a family of its own because the table belongs to textScript, though that is looked up on
// "Main" too.
static const auto gameNames = records<textScript>("Game names", "Main").tables<&textScript::gamesNr>();
