/*
 * Reuses the choice of text in setTextScript and puts the result into the widget's tooltip.
 */
#include "interface/tooltipScript.hpp"
#include "engine/ui/widget.hpp"

static const auto known =
    component<tooltipScript>()
        .data<&tooltipScript::english, &tooltipScript::textArray, &tooltipScript::textID>();

void tooltipScript::Show(const std::string& text) {
    object().get<Widget>()->tooltip(text);
}
