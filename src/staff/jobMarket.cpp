#include "company/monatsScript.hpp"

// Waits for applicants: some come and some go each month.
void monatsScript::NeuesPersonal(bool) {}
