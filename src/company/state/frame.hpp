#pragma once

// What lasts from one frame to the next and is never stored.
struct FrameState {
    bool mouseOff = false; // the click that is ending isn't meant for the world
    bool tooltipOn = false;
    float tooltipTimer = 0;
    float showNichtGenugGeld = 0, showSpielGespeichert = 0; // seconds left of the two badges
    int blurTimer = 0;                                      // frames that a dialog has been open
    bool blurred = false;                                   // the building lies out of focus behind it
    float xpBalkenTimer = 0.1f; // runs from 0.1 to 1 and again: the experience bar pulses
    float achievementsTimer = 0;
    bool focus = true;
    bool invisInterface = false; // the player has hidden the HUD
    bool keinLagerplatz = false; // a machine found no room for its copies

    bool rain = false, snow = false;
    float rainTimer = 120, snowTimer = 120, snowAlpha = 0;
};
