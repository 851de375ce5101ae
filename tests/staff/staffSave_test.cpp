#include "engine/store/preferences.hpp"
#include "player.hpp"
#include "record/recordFamily.hpp"
#include "savegame/saveScript.hpp"
#include "staff/characterScript.hpp"

namespace {

struct StaffSave : testing::Test, Player {
    StaffSave() {
        found("Moonbase");
        characterScript& person = *mS->prefabsPlayer[0].make({9, 0, 6}).get<characterScript>();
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
        for (Object& person : world.tagged("Character"))
            person.destroy();
        frame();
        SaveReader reader(writer.finish());
        EXPECT_EQ(RecordFamily::find(family)->check(reader), "");
        RecordFamily::find(family)->read(reader);
        frame();
        return world.find<characterScript>("CHAR_", 7).get();
    }
};

TEST_F(StaffSave, EverybodyStandsWhereTheyStoodOrComesInToANewBuilding) {
    for (int slot : {0, saveScript::handOver}) {
        preferences().set("LoadGame", slot);
        SaveWriter writer;
        RecordFamily::find("Character")->write(writer);
        characterScript* ann = readBack("Character", writer);
        ASSERT_TRUE(ann);
        EXPECT_EQ(world.tagged("Character").size(), 2u);
        EXPECT_EQ(ann->characterName, "Ann");
        EXPECT_EQ(ann->sound, 55);
        EXPECT_EQ(ann->group, 4);
        EXPECT_TRUE(ann->kiDisable);
        EXPECT_EQ(ann->roomIDmanuell, -1);
        const glm::vec3 place = slot == 0 ? glm::vec3(9, 0, 6) : world.find("SPAWNPOINT")->worldPosition();
        EXPECT_EQ(ann->object().worldPosition(), place);
    }
}

TEST_F(StaffSave, TheOldestFilesHaveATagForEachValue) {
    SaveWriter writer;
    auto put = [&writer](const char* name, auto value) {
        writer.put("char_" + std::string(name) + "_0", value);
    };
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
    EXPECT_EQ(ann->krank, 0);
    EXPECT_EQ(ann->object().worldPosition(), glm::vec3(12, 0, 12));
}

} // namespace
