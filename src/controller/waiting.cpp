#include "controller/logicScript.hpp"
#include "controller/mainScript.hpp"
#include "controller/monatsScript.hpp"

void mainScript::made() {}
void mainScript::start() {}
void mainScript::step(float) {}
void mainScript::focusChanged(bool) {}
void mainScript::InitNewGame() {}
Routine logicScript::LoadNewGame(int) { co_return; }
void logicScript::LoadOldGame(int) {}
void logicScript::RenderObjectGUI() {}
void logicScript::CreateNPCs() {}
void logicScript::CreateNPCGame(int, int) {}
void monatsScript::CalcAmountAuftraege() {}
void monatsScript::Auftrag(bool) {}
void monatsScript::Auftragsspiele(bool) {}
void monatsScript::Produktionsauftrag() {}
void monatsScript::RemovePublishingAngebote() {}
void monatsScript::Lizenzen() {}
void monatsScript::NeuesPersonal(bool) {}
void monatsScript::Trends() {}
void monatsScript::GUI_Zufall_Window(std::string_view) {}
void monatsScript::Kopierschutz() {}
void monatsScript::UpdatePublisher() {}
void monatsScript::UpdateZufall() {}
