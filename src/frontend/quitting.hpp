#pragma once

// The player wants to close the window. The game asks first, and takes no second click for an answer.
void AskToQuit();
