/*
 * Makes auftragsspielScript known as a component, with no template data.
 */
#include "business/auftragsspielScript.hpp"

static const auto known = component<auftragsspielScript>();
