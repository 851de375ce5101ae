/*
 * Starts SDL's offscreen video driver with OpenGL, unless video already runs.
 */
#include "offscreen.hpp"
#include <SDL.h>

void drawOffscreen() {
    if (SDL_WasInit(SDL_INIT_VIDEO)) return;
    SDL_setenv("SDL_VIDEODRIVER", "offscreen", 1);
    SDL_InitSubSystem(SDL_INIT_VIDEO);
    SDL_GL_LoadLibrary(nullptr);
}
