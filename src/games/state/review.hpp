#pragma once
#include <array>

// What the press writes about.
enum class Aspect { graphics, sound, controls, gameplay, overall, bugs };

// What the press thinks of the game, and what the studio learned from it.
struct GameReview {
    bool review = false; // it has been reviewed
    float wertungGameplay = 0, wertungGrafik = 0, wertungSound = 0, wertungSteuerung = 0,
          wertungGesamt = 0; // 1 to 100
    bool bugReview = false;  // the press found bugs
    bool weakSpot = false;   // one weak part has cost an excellent game much of its overall score

    bool setNewTrend = false, newTrend = false; // may start a trend; has started one
    float genreAbzug = 1;                       // below 1: the studio repeats itself, and sells less
    bool fansSauer = false;                     // and the fans still have to say so
    std::array<bool, 20> gameNotes{};           // letters from fans

    // 1 where the game brought the studio a star of experience.
    std::array<int, 4> xp_platform{};
    int xp_maingenre = -1, xp_subgenre = -1, xp_thema = -1, xp_subthema = -1;
};
