#pragma once
#include "company/states.hpp"

// Own consoles.
STATE(consoleMenu, 323)
STATE(consoleDesign, 262)
STATE(consoleChip, 263)
STATE(consoleMemory, 281)
STATE(consoleController, 264)
STATE(consoleMedium, 265)
STATE(consoleCase, 266)
STATE(cancelConsole, 267)
STATE(confirmNewConsole, 269)
STATE(consoleFinished, 271)
STATE(consolePriceMenu, 324)
STATE(consolePrice, 270)
STATE(withdrawConsoleMenu, 325)
STATE(withdrawConsole, 315)
