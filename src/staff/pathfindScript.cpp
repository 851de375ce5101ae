#include "staff/pathfindScript.hpp"

static const auto known = component<pathfindScript>();

// Waits for furniture that can be walked to.
void pathfindScript::made() {}
void pathfindScript::fixedStep() {}
void pathfindScript::RemoveTarget() {}
void pathfindScript::RecalculatePath() {}
