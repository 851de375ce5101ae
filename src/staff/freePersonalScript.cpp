#include "staff/freePersonalScript.hpp"
#include "company/mainScript.hpp"
#include "games/kinds.hpp"
#include "record/record.hpp"

using F = freePersonalScript;
static const auto known = component<F>();

static const auto saved =
    records<F>("freePersonal")
        .packed("freePersonal_anzahl", "freePersonal_")
        .ints<&F::ID, &F::quality, &F::slot, &F::gehalt, &F::verlangt, &F::spezialgenre, &F::spezialfeature>(
            7)
        .floats<&F::gamedesign, &F::programmierung, &F::grafik, &F::sound, &F::office, &F::speed,
                &F::ausdauer>(7)
        .texts<&F::characterName>(1)
        .valid([](const F& stored) {
            return stored.slot >= 0 && stored.spezialgenre >= 0 && stored.spezialgenre < Genre::count &&
                   stored.spezialfeature >= 0 && stored.spezialfeature < Feature::count;
        })
        .make([](const F&) { return Main<mainScript>()->prefabs[F::prefab].make().get<F>(); });

void freePersonalScript::start() {
    object().rename("FREEPERSONAL_" + std::to_string(ID));
}
