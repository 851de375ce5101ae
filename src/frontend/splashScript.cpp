#include "frontend/splashScript.hpp"
#include "controller/constants.hpp"
#include "engine/input/input.hpp"
#include "engine/scene/world.hpp"
#include "frontend/ControlsBridge.hpp"

static const auto known = component<splashScript>();

void splashScript::step(float seconds) {
    const float wait = Constants::Debug ? 2.5f : 0;
    timer_ += seconds;
    if (input().anyKey() || ControlsBridge::GetLeftClick() || timer_ > wait) world().loadScene("sceneMain");
}
