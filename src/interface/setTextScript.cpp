/*
 * Fill() picks the text and hands it to the virtual Show(), so a derived class changes only where
 * it appears.
 */
#include "interface/setTextScript.hpp"
#include "company/mainScript.hpp"
#include "engine/ui/textInput.hpp"
#include "interface/tooltipScript.hpp"
#include "text/textScript.hpp"

static const auto known =
    component<setTextScript>()
        .data<&setTextScript::english, &setTextScript::textArray, &setTextScript::textID>();

void setTextScript::Fill() {
    // With textID below 0 or no such table, the English words go through Caption() instead.
    const TextTable* table = tS_ && textID >= 0 ? tS_->Table(textArray) : nullptr;
    Show(table ? (*table)[textID] : Caption(english));
}

void setTextScript::FillAll() {
    Main<mainScript> mS_;
    auto fill = [](setTextScript& one) { one.Fill(); };
    for (const Ref<Widget>& canvas :
         {mS_->CanvasOverlays, mS_->CanvasRoomButtons_, mS_->myCanvas_, mS_->CanvasUI, mS_->CanvasTooltip}) {
        // A canvas that is not there is passed over.
        if (!canvas) continue;
        canvas->object().each<setTextScript>(fill);
        canvas->object().each<tooltipScript>(fill);
    }
}

void setTextScript::Show(const std::string& text) {
    // An input field gets it as its prompt, which leaves what the player typed alone.
    if (Ref<TextInput> input = object().get<TextInput>())
        input->prompt = text;
    else
        object().get<Widget>()->text(text);
}
