/*
 * Saves the market and loads it into another company, and also loads files in older forms that
 * lack some of today's values. The tests write either with the record families or value by value
 * with put, and hand the result to Load, which checks and reads one family after another into the
 * world that is open. Objects that the stage creates itself, such as publishers and rivals, are
 * there before loading and must be filled, not doubled.
 */
#include "company/fromPrefab.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "events/offers.hpp"
#include "market/marketStage.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "record/recordFamily.hpp"
#include "staff/freePersonalScript.hpp"

namespace {

// Built on MarketStage for open(), which throws the current company away and sets up a new one in
// January 1989 with its rivals.
struct MarketSave : MarketStage {
    static void Load(const SaveWriter& writer, const std::vector<const char*>& families) {
        // finish() is called on a copy, so the writer of the caller stays as it was.
        const SaveReader reader(SaveWriter(writer).finish());
        for (const char* family : families) {
            ASSERT_EQ(RecordFamily::find(family)->check(reader), "");
            RecordFamily::find(family)->read(reader);
        }
        // Comes after the last family, so that what is waiting to start finds all of the loaded
        // objects.
        world().startWaiting();
    }
    // Needs at least one T in the world, since the beginning of an empty range can't be
    // dereferenced.
    template <class T> static T& First() { return *world().all<T>().begin(); }
};

TEST_F(MarketSave, EverythingComesBack) {
    const std::vector<const char*> families = {"Publisher",     "Auftrag", "Produktionsauftrag",
                                               "Auftragsspiel", "NPC",     "freePersonal"};
    // The values changed from here on differ from what a new company would have, so finding them
    // again shows that they were loaded.
    publisherScript& publisher = *world().find<publisherScript>(5);
    publisher.beziehung = 2;
    publisher.genre = 9;
    npcScript& studio = *world().find<npcScript>(7);
    studio.npcName = "Renamed";
    studio.bmpLogoID = 12;
    // Makes the rival a subsidiary: IsTochterfirma() is asked after loading, and no flag for it is
    // set here.
    studio.aktien = 100;
    studio.closed = true;
    studio.umsatzbeteiligung[11] = 77;
    world().find<npcScript>(8)->npcName = "";
    // Three of each kind, so that loading has to keep several objects of a family apart by their
    // IDs.
    for (int kind = 0; kind < 3; ++kind) {
        Auftrag(true);
        Auftragsspiele(true);
        FromPrefab<produktionsAuftragScript>();
    }
    freePersonalScript& applicant = FromPrefab<freePersonalScript>();
    applicant.ID = 30;
    applicant.characterName = "Ada";
    applicant.sound = 44;
    world().startWaiting();
    // Copies, not references: open() destroys the originals before the comparison.
    const auftragScript job = First<auftragScript>();
    const produktionsAuftragScript order = First<produktionsAuftragScript>();
    const auftragsspielScript game = First<auftragsspielScript>();
    SaveWriter writer;
    for (const char* family : families)
        RecordFamily::find(family)->write(writer);

    open();
    Load(writer, families);
    EXPECT_EQ(world().find<publisherScript>(5)->beziehung, 2);
    EXPECT_EQ(world().find<publisherScript>(5)->genre, 9);
    const npcScript& back = *world().find<npcScript>(7);
    EXPECT_EQ(back.npcName, "Renamed");
    // The logo is not compared with a stored picture but looked up by its number less one:
    // bmpLogoID 12 is spriteFirmenLogo[11].
    EXPECT_EQ(back.spriteLogo, mS->spriteFirmenLogo[11]);
    EXPECT_TRUE(back.closed && back.IsTochterfirma());
    EXPECT_EQ(back.umsatzbeteiligung[11], 77);
    // The text table is counted from 0 and the studios from 1, so studio 8 has the name at index
    // 7.
    EXPECT_EQ(world().find<npcScript>(8)->npcName, tS->npcStudios[7]);
    // The new company has its rivals already. Reading must find them by ID, as making them anew
    // would raise the number above 24.
    EXPECT_EQ(Count<npcScript>(), 24);

    // Works for jobs and production orders alike, which name these fields the same. The tuple
    // holds copies, so two objects are compared in one line.
    auto terms = [](const auto& c) {
        return std::tuple(c.ID, c.roomID, c.auftraggeber, c.gehalt, c.strafe, c.auftragspunkteMax, c.wochen);
    };
    const auftragScript& sameJob = *world().find<auftragScript>(job.ID);
    EXPECT_EQ(terms(sameJob), terms(job));
    EXPECT_EQ(std::tuple(sameJob.typ, sameJob.auftraggeberID), std::tuple(job.typ, job.auftraggeberID));
    EXPECT_EQ(terms(*world().find<produktionsAuftragScript>(order.ID)), terms(order));
    const auftragsspielScript& sameGame = *world().find<auftragsspielScript>(game.ID);
    EXPECT_EQ(std::tuple(sameGame.gameName, sameGame.gehalt, sameGame.platform, sameGame.wochen),
              std::tuple(game.gameName, game.gehalt, game.platform, game.wochen));
    EXPECT_EQ(Count<auftragsspielScript>(), 3);
    const freePersonalScript& ada = *world().find<freePersonalScript>(30);
    // The test never sets gehalt; the 1000 is what the applicant had without it.
    EXPECT_EQ(std::tuple(ada.characterName, ada.sound, ada.gehalt), std::tuple("Ada", 44, 1000));
}

// The first companies were saved value by value, and some values didn't exist yet.
TEST_F(MarketSave, TheOldestFiles) {
    // Keys are made of family, field and position, so "_0" marks the first object. The writer
    // holds one publisher, one job and one ordered game, and no production order.
    SaveWriter file;
    file.put("pub_ID_0", 3);
    file.put("pub_beziehung_0", 1);
    for (const char* field :
         {"ID", "roomID", "auftragspunkteMax", "auftragspunkte", "gehalt", "strafe", "typ", "wochen"})
        file.put("auftrag_" + std::string(field) + "_0", 7);
    file.put("auftrag_auftraggeber_0", std::string("Somebody"));
    file.put("auftrag_fertig_0", false);
    for (const char* field : {"ID", "gehalt", "publisher", "genre", "size", "bewertung", "typ", "wochen"})
        file.put("auftragsspiel_" + std::string(field) + "_0", 1);
    file.put("auftragsspiel_gameName_0", std::string("Ordered"));

    publisherScript& publisher = *world().find<publisherScript>(3);
    // Set to 2 so that the 0 expected below proves something: the file has no genre, and reading
    // replaces what was there.
    publisher.genre = 2;
    // For each family the old form is read before the present one. Every check has to accept this
    // file, also for the forms and the production orders that it doesn't contain.
    Load(file,
         {"Publisher, old form", "Publisher", "Auftrag, old form", "Auftrag", "Produktionsauftrag, old form",
          "Produktionsauftrag", "Auftragsspiel, old form", "Auftragsspiel"});
    EXPECT_EQ(publisher.beziehung, 1);
    EXPECT_EQ(publisher.genre, 0);
    const auftragScript& job = *world().find<auftragScript>(7);
    // The file names the client but has no auftraggeberID, and the job gets 1. The missing
    // automatic likewise becomes false.
    EXPECT_EQ(job.auftraggeberID, 1);
    EXPECT_FALSE(job.automatic);
    EXPECT_EQ(world().find<auftragsspielScript>(1)->platform, 0);
    // One job and one ordered game: reading the present form after the old one must not create
    // them again.
    EXPECT_EQ(Count<auftragScript>() + Count<produktionsAuftragScript>() + Count<auftragsspielScript>(), 2);
}

TEST_F(MarketSave, AConsoleInDevelopmentFromBeforeThereWereHandhelds) {
    SaveWriter file;
    // Stores one value under many names. The type of the argument counts as well: 1, 1.f, true and
    // int64_t(0) reach put as different types, so each field has to be listed with the right one.
    const auto put = [&](auto value, std::initializer_list<const char*> fields) {
        for (const char* field : fields)
            file.put("platIW_" + std::string(field) + "_0", value);
    };
    put(600, {"ID"});
    put(1, {"jahr",
            "monat",
            "woche",
            "games",
            "verkauftInsgesamt",
            "stars",
            "verkaufteEinheitenOriginal",
            "chip",
            "controller",
            "medium",
            "farbe",
            "devCosts",
            "punkteMax",
            "punkte",
            "roomID",
            "preis",
            "produktionsKosten",
            "bonus",
            "start_qualitaet",
            "speicher",
            "devKitPreis"});
    put(21, {"design"});
    put(1.f, {"marketshare", "qualitaet", "pointsHardware", "marketing"});
    put(true, {"imBesitz", "player", "thirdparty"});
    put(false, {"removed", "complete", "autoPreis"});
    put(int64_t(0), {"ausgaben_produktion", "umsatz"});
    put(std::string("Veteran"), {"platformName"});
    // The fields put above include neither isHandheld nor maxSize, so both have to be settled
    // while reading. The size follows from the chip, which is 1 here.
    Load(file, {"Platform_InWork"});
    // Found by the tag for consoles in work, which shows that it didn't come back as a finished
    // platform.
    const platformScript& console = *world().tagged<platformScript>(platformScript::tagInWork).begin();
    EXPECT_FALSE(console.isHandheld);
    EXPECT_EQ(console.maxSize, 1) << "by its chip";
}

} // namespace
