/*
 * Runs component<statistikScript>() during static initialisation; the class itself is empty.
 */
#include "statistics/statistikScript.hpp"

static const auto known = component<statistikScript>();
