#include "interface/cancelScript.hpp"
#include "engine/ui/widget.hpp"
#include "interface/interfaceScript.hpp"

static const auto known = component<cancelScript>();

// One press closes one panel: whoever takes the key clears it.
void cancelScript::step(float) {
    if (ifS_ && ifS_->key_back && object().get<Widget>()->press()) ifS_->key_back = false;
}
