/*
 * Gives these hooks of mainScript and logicScript empty bodies, so that calling them has no
 * effect.
 */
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
