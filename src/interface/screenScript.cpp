#include "interface/screenScript.hpp"
#include "building/objectScript.hpp"
#include "engine/view/modelView.hpp"
#include "staff/characterScript.hpp"

static const auto known = component<screenScript>();

void screenScript::step(float seconds) {
    ModelView& view = *object().get<ModelView>();
    if (!view.seen()) return;
    timer_ += seconds;
    if (timer_ < 0.9f) return;
    timer_ = 0;
    Ref<objectScript> desk = object().above<objectScript>();
    Ref<characterScript> worker = desk ? world().find<characterScript>("CHAR_", desk->workerID) : nullptr;
    view.blend(worker && worker->isOnWork ? 1 : 0);
}
