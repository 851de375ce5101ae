#include "staff/neuesPersonalScript.hpp"

static const auto known = component<neuesPersonalScript>().data<&neuesPersonalScript::employeeTemplates>();
