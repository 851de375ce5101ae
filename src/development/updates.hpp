#pragma once
#include "games/gameScript.hpp"

// What a development room can still do for a game that is on sale. Each kind tells its price and what it will
// bring; `Start` pays and sets the room to work.

bool MayBeUpdated(const gameScript& game);

// More content, which also makes the game look younger.
struct Addon {
    static constexpr int parts = 8, bugFixes = 0;
    std::array<bool, parts> inhalt{};

    static int64_t Price(const gameScript& game, int part);
    int64_t Price(const gameScript& game) const;
    int Umfang() const;      // its size
    bool HasContent() const; // more than bug fixes
    Qualities Gains(const gameScript& game) const;
    float BugsFixed(const gameScript& game) const;
    void Start(int roomID, gameScript& game) const;
};

struct Patch {
    int patchProzente = 0; // of the game's bugs

    int BugsFixed(const gameScript& game) const;
    int64_t Price(const gameScript& game) const { return int64_t(BugsFixed(game)) * 125; }
    void Start(int roomID, const gameScript& game) const;
};

struct Localisation {
    decltype(GameConcept::sprache) sprache{}; // to be added

    int Count() const;
    int CalcLokalisierungCosts() const;
    void Start(int roomID, gameScript& game) const;
};
