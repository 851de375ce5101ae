#pragma once

class gameScript;

// A month of offers: contract work, contract games and copies to make. Forced, one comes unless there is no
// work at all.
void Auftrag(bool force);
void Auftragsspiele(bool force);
void Produktionsauftrag();

void RemovePublishingAngebote(); // which nobody has taken for long

// The studio that looked for a publisher brings its game out without the player.
void ReleaseAlone(gameScript& offer);
