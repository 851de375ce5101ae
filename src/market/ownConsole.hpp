#pragma once
#include <cstdint>

// What only the player's own consoles and handhelds have; a market platform leaves it as it is.
struct OwnConsole {
    bool player = false; // it is one
    bool isHandheld = false;

    // Its parts, as indexes of the console research; -1 is none.
    int chip = -1;
    int controller = -1; // the screen of a handheld
    int medium = -1;
    int speicher = -1;
    int design = -1;
    int farbe = 0; // colour of the case, 0 to 4

    // ---- In development
    int punkteMax = 0, punkte = 0; // work points needed and done
    float pointsHardware = 0;      // what the staff's skill adds to the quality
    int devCosts = 0;

    // ---- On the market
    float qualitaet = 100; // 0 to 100, falling as its parts age
    int start_qualitaet = 0;
    int preis = 0, produktionsKosten = 0; // per unit
    bool autoPreis = false;               // the price follows the production cost
    bool thirdparty = true;               // rival studios may make games for it
    float marketing = 0;                  // hype, fading week by week
    int bonus = 0;                        // extra units of the coming week, earned by good games
    int verkauftWoche = 0;                // units sold last week
    int64_t umsatz = 0, ausgaben_produktion = 0;

    // What the interface shows, running after the real counts.
    float verkauftInsgesamt_Show = 0, verkauftWoche_Show = 0;
};
