#pragma once
#include "company/states.hpp"

// Options and saves.
STATE(options, 209)
STATE(gameplayOptions, 210)
STATE(graphicsOptions, 211)
STATE(resolutions, 212)
STATE(qualities, 213)
STATE(soundOptions, 214)
STATE(languageOptions, 215)
STATE(credits, 216)
STATE(saveList, 78)
STATE(loadList, 79)
STATE(overwriteSave, 100)
STATE(deleteFromLoadList, 151)
STATE(deleteFromSaveList, 152)
STATE(deleteAllSaves, 260)
STATE(leaveGame, 80)
STATE(leaveBankrupt, 135)
STATE(leaveForSave, 346)
STATE(quitGame, 259)
