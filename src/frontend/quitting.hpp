#pragma once

// The player wants to close the window. The game asks first; whoever insists isn't asked again.
void AskToQuit();
