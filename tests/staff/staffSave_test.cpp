/*
 * Saves staff and reads them back, first through single record families and then through whole
 * saved games. The early tests write one family, remove everybody and read it again, so whatever
 * is found must come from the file. The later ones save a running studio and check that somebody
 * interrupted on an errand recovers and that damaged values are mended. People are looked up by ID
 * after loading, because loading replaces them.
 */
#include "engine/store/preferences.hpp"
#include "record/recordFamily.hpp"
#include "saved.hpp"
#include "savegame/saveScript.hpp"
#include "staff/freePersonalScript.hpp"
#include "staffed.hpp"

namespace {

struct StaffSave : testing::Test, Player {
    StaffSave() {
        found("Moonbase");
        characterScript& person = *mS->prefabsPlayer[0].make({9, 0, 6}).get<characterScript>();
        // A known ID, by which readBack finds her again.
        person.ID = 7;
        person.characterName = "Ann";
        person.slot = 3;
        person.sound = 55;
        person.group = 4;
        person.kiDisable = true;
        frame();
    }
    // Everybody leaves, and those in the file come.
    characterScript* readBack(const char* family, SaveWriter& writer) {
        for (Object& person : world.tagged(characterScript::tag))
            person.destroy();
        // Lets the old people really disappear before reading, or the search for ID 7 could return
        // the one from before.
        frame();
        SaveReader reader(writer.finish());
        // The check goes over the same reader before read, so reading must not depend on its being
        // untouched.
        EXPECT_EQ(RecordFamily::find(family)->check(reader), "");
        RecordFamily::find(family)->read(reader);
        frame();
        return world.find<characterScript>(7).get();
    }
};

TEST_F(StaffSave, EverybodyStandsWhereTheyStoodOrComesInToANewBuilding) {
    // The preference LoadGame decides how places are read: slot 0 keeps them, while handOver
    // brings people into a new building.
    for (int slot : {0, saveScript::handOver}) {
        preferences().set("LoadGame", slot);
        SaveWriter writer;
        RecordFamily::find("Character")->write(writer);
        characterScript* ann = readBack("Character", writer);
        ASSERT_TRUE(ann);
        // Ann and the boss.
        EXPECT_EQ(world.all<characterScript>().size(), 2u);
        EXPECT_EQ(ann->characterName, "Ann");
        EXPECT_EQ(ann->sound, 55);
        EXPECT_EQ(ann->group, 4);
        EXPECT_TRUE(ann->kiDisable);
        EXPECT_EQ(ann->roomIDmanuell, -1);
        // The old place may mean nothing in the new building, so there she starts at the spawn
        // point.
        const glm::vec3 place = slot == 0 ? glm::vec3(9, 0, 6) : world.find("SPAWNPOINT")->worldPosition();
        EXPECT_EQ(ann->object().worldPosition(), place);
    }
}

TEST_F(StaffSave, TheOldestFilesHaveATagForEachValue) {
    SaveWriter writer;
    // Builds one tag for each value, so "ID" becomes char_ID_0.
    auto put = [&writer](const char* name, auto value) {
        writer.put("char_" + std::string(name) + "_0", value);
    };
    // Whole numbers are 7 and fractions 12, each put in with its own type. The ID of 7 is again
    // what readBack looks for.
    for (const char* name : {"ID", "slot", "roomID", "gehalt", "verlangt", "spezialgenre", "spezialfeature"})
        put(name, 7);
    for (const char* name : {"gamedesign", "programmierung", "grafik", "sound", "office", "speed", "ausdauer",
                             "xp_gamedesign", "xp_programmierung", "xp_grafik", "xp_sound", "xp_speed",
                             "xp_ausdauer", "xp_office", "want_beduerfniss", "arbeitsfortschritt", "x", "z"})
        put(name, 12.f);
    put("characterName", std::string("Ann"));
    preferences().set("LoadGame", 0);
    characterScript* ann = readBack("Character, old form", writer);
    ASSERT_TRUE(ann);
    EXPECT_EQ(ann->characterName, "Ann");
    EXPECT_EQ(ann->gehalt, 7);
    EXPECT_EQ(ann->xp_office, 12);
    // No tag was written for this, so it falls back to 0.
    EXPECT_EQ(ann->krank, 0);
    // Only x and z are in the file, and the height becomes 0.
    EXPECT_EQ(ann->object().worldPosition(), glm::vec3(12, 0, 12));
}

TEST_F(Staffed, SavedOnTheToiletSomebodyComesBackToTheDesk) {
    characterScript& one = Seat(RoomOf(RoomType::development));
    // Noted because the person is a different object after loading.
    const int id = one.ID;
    // Far above the limit of 10 checked at the end, so only a finished visit can bring it down.
    one.want_beduerfniss = 100'000;
    const auto occupied = [] {
        return std::ranges::any_of(RoomOf(RoomType::toilet).objectScripts,
                                   [](auto& piece) { return piece->occupied; });
    };
    while (one.pfS_->errand != Errand::WC)
        one.pfS_->GoToObject(Errand::WC);
    ASSERT_TRUE(Until(occupied));
    const glm::vec3 bowl = one.object().position();
    ExpectSurvivesSaving(*this);

    // Stops the studio, so that the next two checks see the state just as it was loaded.
    mS->spielgeschwindigkeit = 0;
    const characterScript& loaded = *world.find<characterScript>(id);
    EXPECT_LT(glm::distance(loaded.object().position(), bowl), 0.5f);
    // The person stands there again, but the piece isn't marked as occupied. The visit has to
    // start anew and would otherwise find it taken.
    EXPECT_FALSE(occupied());
    EXPECT_TRUE(Until([&] { return loaded.isOnWork && loaded.want_beduerfniss < 10; }, 300));
    EXPECT_EQ(loaded.roomID, RoomOf(RoomType::development).ID);
}

// The damage is done to the company, which writes it down as it is.
TEST_F(Staffed, DamagedStaffAreMended) {
    // Each person is named after their damage, so that a failure shows which one wasn't mended.
    const auto damage = [&](const char* name) -> characterScript& {
        characterScript& one = Employ(RoomOf(RoomType::research));
        one.characterName = name;
        return one;
    };
    characterScript &twin = damage("twin"), &boss = damage("second boss"), &nobody = damage("no ID"),
                    &away = damage("off the grid"), &lost = damage("no such room"),
                    &wc = damage("works in the toilet"), &odd = damage("odd amounts");
    twin.ID = odd.ID;
    boss.ID = characterScript::player;
    nobody.ID = -1; // the mark of a free desk
    away.object().place({-40, 0, std::numeric_limits<float>::quiet_NaN()});
    lost.roomID = lost.roomIDmanuell = 4711;
    wc.roomID = RoomOf(RoomType::toilet).ID;
    odd.slot = 900;
    odd.gehalt = -5000;
    odd.speed = 1e30f;
    odd.arbeitsfortschritt = odd.want_beduerfniss = -1e30f;
    odd.group = odd.krank = 1 << 30;
    // An applicant now shares an employee's ID. IDs must be unique across both, since an applicant
    // keeps theirs when hired.
    freePersonalScript::Apply().ID = away.ID;
    ASSERT_TRUE(Main<saveScript>()->SaveBuffer(1));
    restore(1);
    wait(0.1f);

    std::set<int> ids;
    for (const characterScript& one : world.all<characterScript>()) {
        SCOPED_TRACE(one.characterName);
        // Inserting reports false for an ID already there, so this finds duplicates as well as
        // invalid ones.
        EXPECT_TRUE(one.ID > 0 && ids.insert(one.ID).second);
        EXPECT_TRUE(Main<floorPlan>()->at(CellOf(one.object().position())).floor);
        // Whoever has a room must be in one that takes staff, and everybody else must have room 0.
        EXPECT_TRUE(one.rS_ ? one.rS_->TakesStaff() : one.roomID == 0);
        EXPECT_TRUE(one.gehalt >= 0 && one.speed <= 100 && one.group <= 12 && one.krank <= 100);
        EXPECT_TRUE(one.arbeitsfortschritt >= 0 && one.want_beduerfniss >= 0);
    }
    // The boss and the seven damaged ones.
    EXPECT_EQ(ids.size(), 8u) << "nobody is lost";
    // The set still holds the staff's IDs, so a clash between the two groups shows up here.
    for (const freePersonalScript& applicant : world.all<freePersonalScript>())
        EXPECT_TRUE(ids.insert(applicant.ID).second);

    // Wrong amounts are mended, but a genre outside the known ones makes the check refuse the
    // whole slot, even though saving succeeded.
    Boss().spezialgenre = Genre::count;
    ASSERT_TRUE(Main<saveScript>()->SaveBuffer(1));
    EXPECT_FALSE(Main<saveScript>()->CheckSlot(1)) << "an unknown kind";
    problems.clear(); // the log says why
}

} // namespace
