#pragma once
#include "company/states.hpp"

// Rooms.
STATE(demolishRoom, 36)
STATE(switchServersOff, 347)
STATE(cancelProject, 101)
STATE(cancelContractGame, 297)
STATE(renameRoom, 318)
STATE(movingJob, 319)
STATE(choosingSupported, 320)
STATE(choosingCoordinated, 331)
