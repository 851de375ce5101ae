#pragma once

class gameScript;

// The studio that looked for a publisher brings its game out without the player.
void ReleaseAlone(gameScript& offer);
