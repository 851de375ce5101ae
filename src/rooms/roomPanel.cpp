#include "rooms/roomScript.hpp"

// Waits for the panels over the rooms.
void roomScript::CreateButton() {}
void roomScript::KlickOnMainButton() {}
void roomScript::CloseAllOptions() {}
