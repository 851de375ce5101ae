#pragma once
#include <array>
#include <string>

// Whose game it is, as the rules tell them apart; gameScript::Whose() says it.
enum class Owner {
    player,     // made by the player's studio, for itself
    subsidiary, // made by one that he owns, and released by him, who earns all that it brings
    partner,    // made by another studio, and published by the player for a share
    client,     // made by the player's studio, to order
    rival,      // everybody else's, and what a subsidiary releases by itself
};

// Who makes and sells the game, and how it belongs to other games. IDs are -1 for none.
struct GameIdentity {
    std::string gameName;
    bool playerGame = false; // the player makes it or sells it
    int npcID = -1;          // the rival studio that makes it; -1: the player
    int publisherID = -1;    // -1: sold by its owner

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
