#pragma once
#include <array>
#include <string>

// Which game it is, whose, and how it belongs to other games. IDs are -1 for none.
struct GameIdentity {
    int ID = 0; // its object is "GAME_" and this
    std::string gameName;
    bool playerGame = false;
    int npcID = -1;       // the rival studio that makes it; -1: the player
    int publisherID = -1; // -1: sold by its owner
    int roomID = -1;      // the development room

    int teil = 1;          // its number in a series
    int nachfolgerID = -1; // of a sequel: the game before it
    bool hasNachfolger = false;
    bool remaster = false;
    bool mmoAddon = false;                            // extends a subscription game
    int mmoID = -1;                                   // which
    bool budgetGame = false, budgetGameExist = false; // a cheap new edition; there is one of this game
    bool bundle = false;
    std::array<int, 5> bundleGames{};
    int bundleSperre = 0; // weeks until it may be bundled again

    int pin = 0, pin_bericht = 0; // 1: stands first in the list of concepts, of reports
    bool hasSpielbericht = false;
};
