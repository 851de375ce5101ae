#pragma once

// The player's settings. They belong to the player and not to a company, and are kept in the preferences
// under the names of the fields. Most switches hide or silence something while they are set.
struct GameOptions {
    bool tutorialDeaktivieren = false;
    bool releaseMessages = false; // no news when a rival releases a game
    bool plattformMessages = false, researchMessages = false, copyprotectMessages = false,
         engineMessages = false;
    bool quarvelAwards = false;     // no awards show
    bool quarvelConvention = false; // no trade fair
    bool mitarbeiterSprechblasen = false;
    bool beraterHinweise = false;
    bool xpVerbergen = false;             // the experience page after a release answers itself
    bool autoRemove = false;              // own games stay on the market until the player takes them off
    bool engineUmsatzbeteiligung = false; // the page on engine income answers itself
    bool mitarbeiterIcons = false;
    bool workDoneIcons = false;
    bool disableFlyingMoney = false;
    bool windowAnim = false;
    bool disableRain = false;
    bool disableObjectAnimation = false;
    bool musicDisabled = false;
    bool telefonDisabled = false, birdDisabled = false; // set as long as nothing is stored
    bool devPointDisabled = false;
    bool fullscreen = false;
    bool background = false;  // no landscape and no weather
    bool postProcess = false; // no effects of the camera; every building sets it
    bool vsync = false;       // set: doesn't wait for the display

    // The switches in the corner of a building.
    bool grabEmployees = true, grabObjects = true; // the pointer can pick them up
    bool invisWalls = true;                        // walls stand at full height, whatever the name says
    bool invisInfos = false;                       // hides the signs over rooms
    bool invisConnections = false;                 // hides the lines between rooms that help each other
    bool mitarbeiterKI = false;                    // staff look for work by themselves
    bool lockGames = false;                        // the list of running games stays out

    int quality = 2;   // 0 low, 1 medium, 2 high, 3 very low
    int guiSize = 300; // the canvases are this + 1024 units wide
    float volume = 0.5f, volumeMusic = 0.1f, volumeObjects = 0.5f, volumeSounds = 0.5f, volumeAmbience = 0.5f;
    float scrollSpeed = 1;
    float messageTime = 4; // seconds that a message stays
    int sprache = 0;       // of the loaded texts: a place in `languages`
};
