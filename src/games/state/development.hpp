#pragma once
#include <array>

// How far the game has come, and how good it has become.
struct GameDevelopment {
    bool startDevelopment = false;            // from now on it takes work
    int aktFeature = 0;                       // the feature in work
    float aktFortschritt = 0, needPoints = 0; // work on it, done and needed
    int fertigeFeatures = 0;

    float pointsGameplay = 0, pointsGrafik = 0, pointsSound = 0, pointsTechnik = 0;
    float pointsBugs = 0; // the more, the worse

    // Improvements that the studios have made, by slot.
    std::array<bool, 6> impGameplay{}, impGrafik{}, impSound{}, impMotionCapture{};
    std::array<bool, 6> impMMOAddon{}; // what an add-on brings

    int devKosten = 0;       // grows with all later work on it
    int guteGenreKombie = 0; // 1: its genres go well together

    int randomTyp = 0, randomAmount = 0; // the last of `developmentEvents`, for its dialog

    bool fertig = false;
    bool warteAufAbschluss = false;     // finished, but the player still polishes it
    int jahr = 0, monat = 0, woche = 0; // when it was finished, later when it was released
};
