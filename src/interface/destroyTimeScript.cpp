#include "interface/destroyTimeScript.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<destroyTimeScript>().data<&destroyTimeScript::time>();

void destroyTimeScript::step(float seconds) {
    aktTime_ += seconds;
    if (aktTime_ > time) object().destroy();
}
