/*
 * Writes pets through record families of several forms, reads the bytes back and compares. The
 * families are built once, before the tests, which find them by name. addPet fills a pet with
 * values that follow from its number; Reloaded writes a family, checks the bytes, reads them into
 * the same world and gathers the pets that newPet tagged Loaded. Files that must be refused are
 * given to check alone and never read.
 */
#include "record/record.hpp"
#include <gtest/gtest.h>

namespace {

enum class Mood { Calm, Happy };

struct Pet : Component {
    int ID = 0, age = 0;
    Mood mood = Mood::Calm;
    bool tame = false;
    long weight = 0;
    std::string called;
    std::array<int, 3> toys{};
    std::vector<bool> tricks = std::vector<bool>(4);
    std::vector<int> meals;
    float x = 0; // where it was when the company was saved
    int finished = 0;
};

// newPet makes no object for this ID. Its age from addPet is 67, which the packed family still
// accepts as under 100.
constexpr int nobody = 66;

// Decides from the stored record, before an object exists. The tag Loaded tells the new pet from
// the original, which is still in the world under Pet. The remaining fields are filled in by the
// family, not here.
Pet* newPet(const Pet& stored) {
    if (stored.ID == nobody) return nullptr;
    Object& object = world().make("PET_" + std::to_string(stored.ID));
    object.retag("Loaded");
    return &object.add<Pet>();
}

// Saves the object's position but loads into pet.x, so a test sees the loaded number without
// moving anything.
constexpr Through place{1, [](const Pet& pet, int) { return pet.object().position().x; },
                        [](Pet& pet, int, float x) { pet.x = x; }};

// The same pets in each form that a family can have.
const auto packed = records<Pet>("packed", "Pet")
                        .turn(RecordFamily::never)
                        .packed("pets", "pet_")
                        .ints<&Pet::ID, &Pet::mood, &Pet::tame, &Pet::toys>(10)
                        .ints<&Pet::age>(2, "I2")
                        .later()
                        .longs<&Pet::weight>(1)
                        .floats<place>(2)
                        .bools<Part{&Pet::tricks, 1, 3}>(3)
                        .texts<&Pet::called>(1)
                        .fields<&Pet::meals>()
                        .valid([](const Pet& pet) { return pet.age < 100; })
                        .make(newPet)
                        .finish([](Pet& pet) { pet.finished = pet.ID; });
// Six of the ten ints are used: ID, mood, tame and three toys. The bools have room for five, of
// which tricks fills three.
const auto flat = records<Pet>("flat", "Pet")
                      .turn(RecordFamily::never)
                      .flat("pets", "0")
                      .ints<&Pet::ID, &Pet::mood, &Pet::tame, &Pet::toys>(10)
                      .longs<&Pet::weight>(1)
                      .floats<place>(2)
                      .bools<Part{&Pet::tricks, 1, 3}>(5)
                      .texts<&Pet::called>(1)
                      .fields<&Pet::age>()
                      .later()
                      .make(newPet);
const auto listed =
    records<Pet>("listed", "Pet")
        .turn(RecordFamily::never)
        .listed("pet_", 3)
        .fields<&Pet::ID, &Pet::mood, &Pet::tame, &Pet::toys, &Pet::weight, &Pet::called, &Pet::tricks>()
        .fields<&Pet::age>()
        .later()
        .make(newPet);
const auto alone = records<Pet>("alone", "Only pet")
                       .turn(RecordFamily::never)
                       .fields<&Pet::age, &Pet::meals>()
                       .tables<&Pet::tricks>();
// A toy outside -1 to 9 makes check refuse the file, while an age outside 0 to 30 is moved to the
// nearer end. The upper end for toys comes from a function here and is a plain number in the next
// family.
const auto rangedList =
    records<Pet>("ranged list", "Pet")
        .turn(RecordFamily::never)
        .flat("pets", "0")
        .ints<&Pet::ID, Within{&Pet::toys, -1, [] { return 9; }}, Clamped{&Pet::age, 0, 30}>(6)
        .floats<&Pet::x>(1)
        .make(newPet);
const auto rangedFields =
    records<Pet>("ranged fields", "Pet")
        .turn(RecordFamily::never)
        .listed("pet_", 3)
        .fields<&Pet::ID, Within{&Pet::toys, -1, 9}, Clamped{&Pet::age, 0, 30}, &Pet::x>()
        .make(newPet);

// What a family wrote, read again.
struct Reloaded {
    explicit Reloaded(const RecordFamily& family) : reader(written(family)) {
        EXPECT_EQ(reader.damage(), "");
        EXPECT_EQ(family.check(reader), "");
        family.read(reader);
        for (Pet& pet : world().tagged<Pet>("Loaded"))
            pets.push_back(&pet);
    }
    // Gives the bytes without the constructor's checks, which a file that is meant to be refused
    // would fail.
    static std::string written(const RecordFamily& family) {
        SaveWriter writer;
        family.write(writer);
        return writer.finish();
    }
    SaveReader reader;
    std::vector<Pet*> pets;
};

Pet& addPet(int id) {
    Pet& pet = world().make("pet").add<Pet>();
    pet.object().retag("Pet");
    pet.object().place({float(id) / 2, 0, 0});
    pet.ID = id;
    pet.age = id + 1;
    pet.mood = Mood::Happy;
    pet.tame = id % 2;
    // Too large for a 32-bit int, so a weight cut to that size would show.
    pet.weight = 1L << 40;
    pet.called = "Rex " + std::to_string(id);
    pet.toys = {id, 8, 9};
    // The first trick is not stored by packed and flat, whose part starts at 1. It is false as in
    // a new pet, so whole lists can be compared.
    pet.tricks = {false, true, false, true};
    pet.meals = {id, id};
    return pet;
}

TEST(Records, EveryFormBringsTheObjectsBack) {
    for (const char* name : {"packed", "flat", "listed"}) {
        SCOPED_TRACE(name);
        World world;
        for (int id : {4, 7})
            addPet(id);
        Reloaded loaded(*RecordFamily::find(name));
        ASSERT_EQ(loaded.pets.size(), 2u);
        const Pet& pet = *loaded.pets[1];
        EXPECT_EQ(pet.object().name(), "PET_7");
        EXPECT_EQ(pet.age, 8);
        EXPECT_EQ(pet.mood, Mood::Happy);
        EXPECT_TRUE(pet.tame);
        EXPECT_EQ(pet.weight, 1L << 40);
        EXPECT_EQ(pet.called, "Rex 7");
        EXPECT_EQ(pet.toys, (std::array{7, 8, 9}));
        EXPECT_EQ(pet.tricks, (std::vector{false, true, false, true}));
        EXPECT_EQ(pet.x, name == std::string("listed") ? 0 : 3.5f);
        // Only packed stores meals and has a finish step. That step copies the ID, so 7 shows that
        // the ID was already filled in when it ran.
        if (name != std::string("packed")) continue;
        EXPECT_EQ(pet.meals, (std::vector{7, 7}));
        EXPECT_EQ(pet.finished, 7);
    }
}

TEST(Records, AnEmptyFamilyAndRecordsNobodyTakes) {
    for (const char* name : {"packed", "flat", "listed"}) {
        World world;
        // A family without pets must still write a file that its own check accepts.
        EXPECT_TRUE(Reloaded(*RecordFamily::find(name)).pets.empty()) << name;
        addPet(nobody);
        EXPECT_TRUE(Reloaded(*RecordFamily::find(name)).pets.empty()) << name;
    }
}

TEST(Records, AListedFamilyKeepsItsMost) {
    World world;
    for (int id = 0; id < 5; ++id)
        addPet(id);
    EXPECT_EQ(Reloaded(*RecordFamily::find("listed")).pets.size(), 3u);
}

// Files as other versions of the game, or a curious player, might leave them.
TEST(Records, WhatMayBeMissingAndWhatIsRefused) {
    struct Case {
        const char* why;
        std::function<void(SaveWriter&)> write;
        const char* complaint;
    };
    // Writes the lists of record 0 only, whatever the count: at 2, check misses pet_dataI_1 and
    // names just that first gap. A width of 9 is refused although only six ints are in use.
    auto start = [](SaveWriter& file, int count, int width = 10) {
        file.put("pets", count);
        file.put("pet_dataI_0", std::vector<int>(size_t(width)));
        file.put("pet_dataL_0", std::vector<long>(1));
        file.put("pet_dataF_0", std::vector<float>(2));
        file.put("pet_dataB_0", std::vector<bool>(3));
        file.put("pet_dataS_0", std::vector<std::string>(1));
    };
    auto meals = [](SaveWriter& file) { file.put("pet_meals_0", std::vector<int>()); };
    const Case cases[] = {
        {"older, without the age", [&](auto& file) { start(file, 1), meals(file); }, ""},
        {"a field that has gone since",
         [&](auto& file) { start(file, 1), meals(file), file.put("pet_hunger_0", 5); }, ""},
        {"no number", [&](auto&) {}, "pets is missing or wrong"},
        {"a negative number", [&](auto& file) { start(file, -1); }, "pets is missing or wrong"},
        {"fewer than it says", [&](auto& file) { start(file, 2), meals(file); },
         "pet_dataI_1 is missing or wrong"},
        {"a short list", [&](auto& file) { start(file, 1, 9), meals(file); },
         "pet_dataI_0 is missing or wrong"},
        {"no meals", [&](auto& file) { start(file, 1); }, "pet_meals_0 is missing or wrong"},
        {"an age of another kind",
         [&](auto& file) { start(file, 1), meals(file), file.put("pet_dataI2_0", 5); },
         "pet_dataI2_0 is missing or wrong"},
        {"an age out of range",
         [&](auto& file) {
             // The list has its right width of two, and 100 is the lowest age that the family's
             // valid step refuses.
             start(file, 1), meals(file), file.put("pet_dataI2_0", std::vector{100, 0});
         },
         "a value of packed 0 is out of range"},
    };
    World world;
    for (const Case& c : cases) {
        SaveWriter file;
        c.write(file);
        EXPECT_EQ(RecordFamily::find("packed")->check(SaveReader(file.finish())), c.complaint) << c.why;
    }
}

TEST(Records, ARangeRefusesOrClamps) {
    for (const char* name : {"ranged list", "ranged fields"}) {
        SCOPED_TRACE(name);
        const RecordFamily& family = *RecordFamily::find(name);
        World world;
        addPet(4);
        Pet& last = addPet(7);
        // One step outside each end, in the last toy of the second pet, so check has to get as far
        // as the end of the last record.
        for (int toy : {-2, 10}) {
            last.toys = {0, 0, toy};
            EXPECT_NE(family.check(SaveReader(Reloaded::written(family))), "") << toy;
        }
        // Both ends are themselves allowed. An age of 31 comes back as 30 and a float that is not
        // a number as 0, without the file being refused.
        last.toys = {-1, 0, 9};
        last.age = 31;
        last.x = NAN;
        Reloaded loaded(family);
        ASSERT_EQ(loaded.pets.size(), 2u);
        EXPECT_EQ(loaded.pets[1]->toys, last.toys);
        EXPECT_EQ(loaded.pets[1]->age, 30);
        EXPECT_EQ(loaded.pets[1]->x, 0);
    }
}

TEST(Records, TablesNeverGetShorterAndListsAreReplaced) {
    World world;
    Pet& pet = world.make("Only pet").add<Pet>();
    pet.tricks = {true, true};
    pet.meals = {1};
    std::string small = Reloaded::written(*RecordFamily::find("alone"));
    pet.tricks = {false, false, false, true};
    pet.meals = {1, 2, 3};
    // The file holds two tricks and one meal, the pet has four and three. The first two tricks are
    // overwritten and the others stay, while the meals shrink to one.
    RecordFamily::find("alone")->read(SaveReader(small));
    EXPECT_EQ(pet.tricks, (std::vector{true, true, false, true}));
    EXPECT_EQ(pet.meals, std::vector{1});
}

} // namespace
