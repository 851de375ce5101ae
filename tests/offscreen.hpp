#pragma once

// From now on the tests' windows are drawn in memory, with a real OpenGL context. The driver stays loaded: it
// takes long to start, and what it leaves behind at its end would count as a leak.
void drawOffscreen();
