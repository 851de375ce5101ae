/*
 * Lights a monitor while the worker assigned to its desk is working, and scrolls its picture
 * meanwhile. The worker is looked up at most once in 0.9 seconds, and state_ carries the answer
 * through the steps between.
 */
#include "hud/screenScript.hpp"
#include "building/objectScript.hpp"
#include "company/mainScript.hpp"
#include "engine/view/modelView.hpp"
#include "staff/characterScript.hpp"

static const auto known =
    component<screenScript>()
        .data<&screenScript::matOn, &screenScript::scrolling, &screenScript::speedX, &screenScript::speedY>();

void screenScript::step(float seconds) {
    timer_ += seconds;
    const bool due = timer_ >= 0.9f, moves = scrolling && state_ && mS_->gameSpeed > 0;
    // Reset even if the monitor turns out to be unseen, which then waits another full interval.
    if (due) timer_ = 0;
    if (!due && !moves) return; // a studio has hundreds, and asking whether one is in view takes time

    ModelView& view = *object().get<ModelView>();
    if (!view.seen()) return;
    if (moves) view.offset(view.offset() + glm::vec2(speedX, speedY) * seconds);
    if (!due) return;
    const Ref<objectScript> desk = object().above<objectScript>();
    if (!desk) return;
    if (desk->workerID == -1) return Switch(false);
    // If nobody with this ID is found, the monitor stays as it is.
    if (const auto worker = world().find<characterScript>(desk->workerID)) Switch(worker->isOnWork);
}

void screenScript::Switch(bool on) {
    state_ = on;
    ModelView& view = *object().get<ModelView>();
    view.blend(on);
    if (matOn) view.showPicture(on ? matOn : Picture());
}
