/*
 * Registers monatsScript together with one data member and one method.
 */
#include "controller/monatsScript.hpp"
#include "controller/mainScript.hpp"

static const auto known = component<monatsScript>()
                              .data<&monatsScript::GUI_Zufall_Objects>()
                              .calls<&monatsScript::GUI_Zufall_Window>();
