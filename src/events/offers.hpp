#pragma once

class gameScript;

// A rival has finished the game and looks for somebody to publish it. The player can take it until its studio
// releases it alone.
bool IsPublishingOffer(const gameScript& game);
void ReleaseAlone(gameScript& offer);
