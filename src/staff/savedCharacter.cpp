/*
 * Describes how characterScript objects are written to a save and read back, in the present packed
 * form and in an older one. Both forms share IsSound as their test, Make to create the object, and
 * Arrive to repair its values, name it and set it down. The stored place goes into savedPlace
 * first, because only Arrive decides whether it can be used.
 */
#include "building/floorPlan.hpp"
#include "company/kinds.hpp"
#include "company/mainScript.hpp"
#include "engine/store/preferences.hpp"
#include "record/record.hpp"
#include "savegame/saveScript.hpp"
#include "staff/looks.hpp"

// How employees and the boss stand in a save.

namespace {
using C = characterScript;

// ShowPerson uses both values as indexes, so they have to lie within their lists.
bool IsSound(const C& stored) {
    return stored.spezialgenre >= 0 && stored.spezialgenre < Genre::count && stored.spezialfeature >= 0 &&
           stored.spezialfeature < Feature::count;
}

Ref<C> Make(const C& stored) {
    Main<mainScript> mS_;
    // Only the first record with the player's ID gets the player's figure. A further one becomes
    // an ordinary employee, and Mend gives it another ID.
    if (stored.ID != C::player || IsPersonID(C::player)) return MakeEmployee(stored.slot);
    return mS_->prefabsPlayer.at(size_t(mS_->playerCharacter)).make().get<C>();
}

// Nobody is lost over an ID that another bears too, or over an amount that can't be.
void Mend(C& person) {
    if (person.ID < C::player || IsPersonID(person.ID)) person.ID = NewPersonID();
    // Zero and all negative numbers become the one value -1, which names no room.
    if (person.roomIDmanuell <= 0) person.roomIDmanuell = -1;
    for (Skill skill : skillFields)
        person.*skill = std::clamp(person.*skill, 10.f, 100.f);
    person.gehalt = std::clamp(person.gehalt, 0, 1'000'000);
    person.group = std::clamp(person.group, -1, 12);
    person.krank = std::clamp(person.krank, 0, 100);
    person.arbeitsfortschritt = std::clamp(person.arbeitsfortschritt, 0.f, 100.f);
    // Needs no upper limit: a large value only means that a break is due.
    person.want_beduerfniss = std::max(person.want_beduerfniss, 0.f);
}

// Everybody stands where they stood. In a new building all begin at the same place.
void Arrive(C& person) {
    // Comes before the renaming, since it may change the ID that goes into the name.
    Mend(person);
    person.object().rename(characterScript::prefix, person.ID);
    const glm::vec3 place =
        glm::clamp(glm::vec3(person.savedPlace[0], 0, person.savedPlace[1]), 0.f, float(floorPlan::size));
    // Lost is whoever comes into another building by handOver, or whose stored place has no floor.
    const bool lost = preferences().whole("LoadGame") == saveScript::handOver ||
                      !Main<floorPlan>()->at(CellOf(place)).floor;
    const Ref<Object> spawn = world().find("SPAWNPOINT");
    // Without a spawn point even the lost stay at their stored place, held within the plan.
    person.object().place(spawn && lost ? spawn->worldPosition() : place);
}

// Axis 0 is x and axis 1 is z; height isn't stored, and Arrive starts from 0. Saving takes the
// place from the object, loading only fills savedPlace.
constexpr Through place{2,
                        [](const C& person, int axis) {
                            const glm::vec3 at = person.object().worldPosition();
                            return axis == 0 ? at.x : at.z;
                        },
                        [](C& person, int axis, float value) { person.savedPlace[size_t(axis)] = value; }};

const auto saved = records<C>()
                       .turn(RecordFamily::staff)
                       .packed("charArray_anzahl", "char_")
                       .later()
                       .ints<&C::ID, &C::slot, &C::roomID, &C::gehalt, &C::verlangt, &C::spezialgenre,
                             &C::spezialfeature, &C::roomIDmanuell, &C::group, &C::krank, &C::kiDisable>(15)
                       .floats<&C::gamedesign, &C::programmierung, &C::grafik, &C::sound, &C::office,
                               &C::speed, &C::ausdauer, &C::xp_gamedesign, &C::xp_programmierung,
                               &C::xp_grafik, &C::xp_sound, &C::xp_speed, &C::xp_ausdauer, &C::xp_office,
                               &C::want_beduerfniss, &C::arbeitsfortschritt, place>(22)
                       .texts<&C::characterName>(3)
                       .valid(IsSound)
                       .make(Make)
                       .finish(Arrive);

constexpr const char* axes[] = {"x_", "z_"};
// This form carries no kiDisable, so these people keep the value with which they were made.
const auto savedOldForm =
    records<C>("Character, old form", C::tag)
        .formerly()
        .turn(RecordFamily::staff)
        .listed("char_", 500)
        .fields<&C::ID, &C::slot, &C::characterName, &C::roomID, &C::gehalt, &C::verlangt, &C::gamedesign,
                &C::programmierung, &C::grafik, &C::sound, &C::office, &C::speed, &C::ausdauer,
                &C::spezialgenre, &C::spezialfeature, &C::xp_gamedesign, &C::xp_programmierung, &C::xp_grafik,
                &C::xp_sound, &C::xp_speed, &C::xp_ausdauer, &C::xp_office, &C::want_beduerfniss,
                &C::arbeitsfortschritt>()
        .elements<&C::savedPlace>("char_", axes, 0, 2)
        .fields<&C::roomIDmanuell, &C::group, &C::krank>()
        .later()
        .valid(IsSound)
        .make([](const C& stored) {
            Ref<C> person = Make(stored);
            person->group = 0; // the oldest files know no groups
            return person;
        })
        .finish(Arrive);

} // namespace
