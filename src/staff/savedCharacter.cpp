#include "company/mainScript.hpp"
#include "engine/store/preferences.hpp"
#include "games/kinds.hpp"
#include "record/record.hpp"
#include "savegame/saveScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/neuesPersonalScript.hpp"

// How employees and the boss stand in a save.

namespace {
using C = characterScript;

bool IsSound(const C& stored) {
    return stored.spezialgenre >= 0 && stored.spezialgenre < Genre::count && stored.spezialfeature >= 0 &&
           stored.spezialfeature < Feature::count;
}

// Somebody of a look that this game doesn't have gets the first one: nobody is left behind.
Ref<C> Make(const C& stored) {
    Main<mainScript> mS_;
    Main<neuesPersonalScript> npS_;
    const bool boss = stored.ID == C::player || npS_->employeeTemplates.empty();
    const auto& looks = boss ? mS_->prefabsPlayer : npS_->employeeTemplates;
    const size_t look = size_t(boss ? mS_->playerCharacter : stored.slot);
    return looks.at(look < looks.size() ? look : 0).make().get<C>();
}

// Everybody stands where they stood. In a new building all begin at the same place.
void Arrive(C& person) {
    if (person.roomIDmanuell <= 0) person.roomIDmanuell = -1;
    Ref<Object> spawn = world().find("SPAWNPOINT");
    if (spawn && preferences().whole("LoadGame") == saveScript::handOver)
        person.object().place(spawn->worldPosition());
    else
        person.object().place({person.savedPlace[0], 0, person.savedPlace[1]});
}

constexpr Through place{2,
                        [](const C& person, int axis) {
                            const glm::vec3 at = person.object().worldPosition();
                            return axis == 0 ? at.x : at.z;
                        },
                        [](C& person, int axis, float value) { person.savedPlace[size_t(axis)] = value; }};

const auto saved = records<C>("Character")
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
const auto savedOldForm =
    records<C>("Character, old form", "Character")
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
