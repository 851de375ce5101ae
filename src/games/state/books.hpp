#pragma once
#include <cstdint>

// What the game has earned and cost beside its development.
struct GameBooks {
    int studioKosten = 0; // the part of its development that a subsidiary has paid
    int64_t income = 0;   // from copies, before anybody takes a share
    int64_t income_abos = 0, income_inApp = 0;
    int engineabgabe = 0;        // paid for the engine
    int engine_lizenzabgabe = 0; // percent that a rival pays for the player's engine
    int ausgaben_produktion = 0;
    int64_t ausgaben_marketing = 0, ausgaben_server = 0;
    int publisherAnteil = 0;        // percent that the player keeps of a rival's game that he publishes
    int64_t publishingAbgaben = 0;  // what the rival got of it
    int64_t tochterfirmaAnteil = 0; // what a subsidiary's game brought the player
};
