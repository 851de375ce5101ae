#include "research/trainingScript.hpp"

static const auto known =
    component<trainingScript>().data<&trainingScript::training_typ, &trainingScript::training_projahr>();
