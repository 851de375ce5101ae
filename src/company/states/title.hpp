#pragma once
#include "company/states.hpp"

// The title and a new company.
STATE(title, 37)
STATE(loading, 57)
STATE(newCompany, 15)
STATE(logos, 16)
STATE(countries, 35)
STATE(startConditions, 217)
STATE(bossSkills, 61)
STATE(specialGenre, 71)
STATE(specialFeature, 72)
STATE(pace, 292)
STATE(startYear, 317)
STATE(difficulty, 49)
