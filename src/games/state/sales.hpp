#pragma once
#include <cstdint>
#include <vector>

// The game on the market.
struct GameSales {
    bool veroeffentlicht = false; // released, or waiting for its date
    bool verkaufEnde = false;
    int wochen_bis_veroeffentlicht = 0;
    int wochenImVerkauf = 0;
    int wochenSeitVeroeffentlichung = 0; // goes on before its date and after its sales

    int preis = 19;
    bool autoPreis = false;    // the price falls with age
    int produktionskosten = 0; // of one copy
    bool anleitung_sw = false, anleitung_bunt = false, tshirt = false, poster = false, aufkleber = false,
         ballon = false, karten = false, kugelschreiber = false; // what comes in the box
    int lagerbestand = 0;                                        // copies in stock
    int warteliste = 0;                                          // ordered, but there was no copy

    int verkauftDieseWoche = 0;
    int64_t verkauftInsgesamt = 0;
    float verkauftDieseWoche_Show = 0, verkauftInsgesamt_Show = 0; // run after their figures on the screen
    std::vector<float> verkauftArray;                              // the last 16 weeks of a player's game

    float marketing = 0; // hype
    float messe = 0;     // what the trade fair added to its sales
    int addons = 0;
    int addonValue = 0;                   // weeks by which add-ons have made it younger
    float wochenImGewinnProzentAbzug = 1; // falls with every week in profit
};
