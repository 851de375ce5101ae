#include "interface/setTextScript.hpp"
#include "controller/mainScript.hpp"
#include "engine/ui/textinput.hpp"
#include "interface/tooltipScript.hpp"
#include "text/textScript.hpp"

static const auto known =
    component<setTextScript>()
        .data<&setTextScript::english, &setTextScript::textArray, &setTextScript::textID>();

void setTextScript::Fill() {
    if (!tS_) return Show(english); // a scene without texts
    for (const char* table : {"text", "hints"}) {
        if (textID >= 0) break;
        textID = tS_->IndexOfEnglish(table, english);
        textArray = table;
    }
    const TextTable* table = tS_->Table(textArray);
    Show(table && textID >= 0 ? (*table)[textID] : english);
}

void setTextScript::FillAll() {
    Main<mainScript> mS_;
    auto fill = [](setTextScript& one) { one.Fill(); };
    for (const Ref<Widget>& canvas :
         {mS_->CanvasRoomButtons_, mS_->myCanvas_, mS_->CanvasUI, mS_->CanvasTooltip}) {
        if (!canvas) continue;
        canvas->object().each<setTextScript>(fill);
        canvas->object().each<tooltipScript>(fill);
    }
}

void setTextScript::Show(const std::string& text) {
    if (Ref<TextInput> input = object().get<TextInput>())
        input->prompt = text;
    else
        object().get<Widget>()->text(text);
}
