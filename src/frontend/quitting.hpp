#pragma once

// The player wants to close the window. In a studio the game asks first, and takes no second click for an
// answer.
void AskToQuit();
