#include "interface/interfaceScript.hpp"
#include "controller/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"

static const auto known = component<interfaceScript>()
                              .data<&interfaceScript::interface_Objects, &interfaceScript::personal_Objects>()
                              .calls<&interfaceScript::GUI_RenderBars, &interfaceScript::GUI_MainButtons,
                                     &interfaceScript::RemoveAllWorkIcons>();

void interfaceScript::step(float) {
    key_esc = !ui().focused() && input().pressed(SDLK_ESCAPE);
    key_back = key_esc || input().mousePressed(2);
    if (!ui().tooltip().empty()) mS_->Tooltip(ui().tooltip());
}

// Wait for the HUD.
void interfaceScript::GUI_RenderBars(std::string_view) {}
void interfaceScript::GUI_MainButtons(std::string_view) {}
void interfaceScript::RenderMyGames() {}
void interfaceScript::AnimateTrendIcons() {}
void interfaceScript::RemoveAllWorkIcons() {}

// Wait for the queues of news and advice.
void interfaceScript::AddNachricht(std::string_view, std::string_view, const Picture&) {}
void interfaceScript::SetGameHinweis(int, std::string_view, gameScript*) {}
void interfaceScript::SetHinweisMarketing(int, std::string_view) {}
void interfaceScript::SetHinweisNewNpcGame(int, std::string_view, std::string_view) {}
void interfaceScript::SetMitarbeiterHinweis(int) {}
