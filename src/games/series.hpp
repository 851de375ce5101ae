#pragma once

class gameScript;

// Games that live on: in a sequel, or made anew as a remaster.

bool MayHaveSequel(const gameScript& game);
bool MayBeRemastered(const gameScript& game); // once it is old enough
int WeeksUntilRemaster(const gameScript& game);

// The hype that the new game starts with, by how good the old one was.
float SequelHype(const gameScript& predecessor);
float RemasterHype(const gameScript& original);
