/*
 * Adds up the time of the frames and loads the main scene on a key, a click or when the wait is
 * over.
 */
#include "frontend/splashScript.hpp"
#include "company/constants.hpp"
#include "engine/input/input.hpp"
#include "engine/scene/world.hpp"
#include "interface/controlsBridge.hpp"

static const auto known = component<splashScript>();

void splashScript::step(float seconds) {
    const float wait = Constants::Debug ? 2.5f : 0;
    timer_ += seconds;
    if (input().anyKey() || ControlsBridge::GetLeftClick() || timer_ > wait) world().loadScene("sceneMain");
}
