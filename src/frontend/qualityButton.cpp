#include "frontend/qualityButton.hpp"
#include "company/mainScript.hpp"

static const auto known = component<qualityButton>().data<&qualityButton::quality>();

void qualityButton::step(float) {
    object().get<Widget>()->part("Mark").show(mS_->quality == quality);
}
