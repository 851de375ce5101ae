#pragma once

// A game that a publisher has ordered.
struct GameContract {
    bool auftrag = false;
    int auftrag_gehalt = 0; // pay
    int auftrag_publisher = 0;
    int auftrag_bewertung = 0; // the score that it must reach
    int auftrag_wochen = 0;    // left; below 0 it is late
};
