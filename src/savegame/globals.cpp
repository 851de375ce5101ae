#include "company/mainScript.hpp"
#include "record/record.hpp"
#include "research/trainingScript.hpp"
#include "text/textScript.hpp"

// What a company has once: everything of "Main" that a save keeps. Each value stands under its field's name.

using M = mainScript;

// Lists that the game may lengthen keep their new places, but never more places than there are things.
static void FitTables(mainScript& main) {
    main.forschung_Features.resize(size_t(main.anzFeatures));
    main.forschung_FeaturesExist.resize(size_t(main.anzFeatures));
    main.forschung_Konsolen.resize(size_t(main.anzKonsolenforschung));
    main.forschung_KonsolenExist.resize(size_t(main.anzKonsolenforschung));
    main.stars_Themen.resize(size_t(main.anzThemen));
    main.forschung_themen.resize(size_t(main.anzThemen));
}

static const auto company =
    records<mainScript>("Globals", "Main")
        .fields<&M::newGame, &M::gameNummer, &M::engineNummer, &M::jahr, &M::monat, &M::woche, &M::dateTimer,
                &M::playerName, &M::companyName, &M::money, &M::fans, &M::firmenLogo, &M::trendThema,
                &M::trendGenre, &M::roomQualitaet, &M::firmenStandort, &M::schwierigkeit,
                &M::forschungsRoomID, &M::rekord_pointsGameplay, &M::rekord_pointsGrafik,
                &M::rekord_pointsTechnik, &M::rekord_pointsSound>()
        .fields<&M::freischaltungRoomForschung, &M::freischaltungEngine, &M::freischaltungNachfolger,
                &M::freischaltungDevKits, &M::freischaltungKopierschutz, &M::freischaltungUntergenre,
                &M::freischaltungLizenz, &M::freischaltungPlatform2, &M::freischaltungPlatform3,
                &M::freischaltungPlatform4, &M::freischaltungRoomProduktion, &M::freischaltungRoomMarketing,
                &M::freischaltungRoomSupport, &M::freischaltungRoomAufenthaltsraum,
                &M::freischaltungRoomMotionCapturing, &M::freischaltungRoomServerRaum,
                &M::freischaltungRoomAlphaTesting, &M::freischaltungRoomSound, &M::freischaltungRoomGrafik,
                &M::freischaltungRoomTraining, &M::freischaltungRoomConsole>()
        .fields<&M::mitarbeiterBeschwerde, &M::mitarbeiterBeschwerdeID, &M::weeksTrend, &M::playerCharacter,
                &M::kredit, &M::platformZufall, &M::minStarsTochterfirma>()
        .tables<&M::lastGenres>()
        .tables<&M::lastThema>()
        .later()
        .fields<&M::keinZufall, &M::spielgeschwindigkeit, &M::trendThemaAnti, &M::trendGenreAnti,
                &M::randomGenreKombi, &M::randomKonzeptSettings, &M::randomGenreKombiList,
                &M::randomKonzeptSettings_Gameplay, &M::randomKonzeptSettings_Story,
                &M::randomKonzeptSettings_Athmo, &M::randomKonzeptSettings_Spieltiefe,
                &M::randomKonzeptSettings_Core, &M::auftragsFame>()
        .later()
        .fields<&M::gameCrash, &M::gameBoom, &M::strom, &M::auftragsflaute, &M::konsoleProdCosts,
                &M::mitarbeitermangel, &M::legenden, &M::bankenkrise>()
        .later()
        .tables<&M::lizenz, &M::lizenz_angebot, &M::lizenz_beliebtheit, &M::lizenz_spielanzahl,
                &M::lizenz_preis, &M::kopierschutz_exist, &M::kopierschutz_leistung, &M::kopierschutz>()
        .tables<&M::forschung_Sonstiges, &M::forschung_Features, &M::forschung_FeaturesExist,
                &M::forschung_Konsolen, &M::forschung_KonsolenExist, &M::stars_Genre, &M::forschung_Genre,
                &M::forschung_GenreExist, &M::stars_Themen, &M::forschung_themen>()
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
        .finish(FitTables);

// The title has no courses: a new company begins with those of its building.
static const auto courses =
    records<trainingScript>("Courses", "Main")
        .field<&trainingScript::training_projahr>("trainingseinheiten")
        .later()
        .finish([](trainingScript& loaded) {
            loaded.training_projahr.resize(trainingScript::courses, trainingScript::usesPerYear);
        });
static const auto gameNames = records<textScript>("Game names", "Main").tables<&textScript::gamesNr>();
