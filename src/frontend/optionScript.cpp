/*
 * Carries one setting between the game's options and the widget that shows it. Show fills the
 * widget when the page opens, and Take writes the widget's state back, either when the page is
 * accepted or, with atOnce, from step.
 */
#include "frontend/optionScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/slider.hpp"

static const auto known = component<optionScript>().data<&optionScript::setting, &optionScript::atOnce>();

// Between a setting and its slider, both ways.
static float Along(const Option& setting, float value) {
    // The same sum works both ways: with a range of 1 to 5, a setting of 2 shows as 4, and 4 is
    // read back as 2.
    return setting.mirrored ? setting.least + setting.most - value : value;
}

void optionScript::switchedOn() {
    if (!mS_->returned) Show();
}

void optionScript::Show() {
    Widget& widget = *object().get<Widget>();
    if (Ref<Slider> slider = object().get<Slider>()) {
        slider->low = setting->least;
        slider->high = setting->most;
    }
    std::visit(
        [&](auto field) {
            if constexpr (std::is_same_v<decltype(field), bool GameOptions::*>)
                widget.check((*mS_).*field);
            else
                widget.value(Along(*setting, float((*mS_).*field)));
        },
        setting->field);
}

void optionScript::step(float) {
    // While a finger is down nothing is taken, so dragging a slider doesn't apply the values in
    // between.
    if (atOnce && input().touches().empty()) Take();
}

void optionScript::Take() {
    const Widget& widget = *object().get<Widget>();
    std::visit(
        [&](auto field) {
            auto& value = (*mS_).*field;
            if constexpr (std::is_same_v<decltype(field), bool GameOptions::*>)
                value = widget.checked();
            else
                value = std::remove_reference_t<decltype(value)>(Along(*setting, widget.value()));
        },
        setting->field);
}
