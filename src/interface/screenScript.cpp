/*
 * Sets the blend of the monitor's model from the isOnWork of the worker at the desk above it,
 * looking only about every 0.9 seconds.
 */
#include "interface/screenScript.hpp"
#include "building/objectScript.hpp"
#include "engine/view/modelView.hpp"
#include "staff/characterScript.hpp"

static const auto known = component<screenScript>();

void screenScript::start() {
    object().get<ModelView>()->blend(0);
}

void screenScript::step(float seconds) {
    timer_ += seconds;
    if (timer_ < 0.9f) return;
    timer_ = 0;
    ModelView& view = *object().get<ModelView>();
    const Ref<objectScript> desk = object().above<objectScript>();
    if (!desk || !view.seen()) return;
    // An ID of -1 means an empty desk and a dark screen; a worker who is not found leaves the last
    // blend.
    if (desk->workerID == -1) return view.blend(0);
    if (const auto worker = world().find<characterScript>("CHAR_", desk->workerID))
        view.blend(worker->isOnWork);
}
