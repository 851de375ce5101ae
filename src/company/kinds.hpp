#pragma once

// Values of a game's choices. The numbers are stored and go by the order of their text tables.

namespace GameType {
enum { retail, abo, f2p }; // sold once, by subscription, or free with purchases in the game
}

namespace Genre {
enum {
    none = -1,
    geschick,
    arcade,
    denkspiel,
    jump_n_run,
    rpg,
    adventure,
    strategie,
    sport,
    kampf,
    sim,
    wisim,  // economic simulation
    aufbau, // building
    rts,
    ego,   // first person
    third, // third person
    movie,
    count
};
}

namespace TargetGroup {
enum { none = -1, child, teen, adult, senior, all };
}

namespace SizeClass {
enum { B, Bplus, A, AA, AAA };
}

// The five sliders of a concept; each runs from 0, all of the first, to 10, all of the second.
namespace ConceptSlider {
enum {
    gameplay_grafik,
    story_spiellaenge,
    atmosphaere_funktionen,
    spieltiefe_einsteigerfreundlichkeit,
    coregamer_casual,
    count
};
}

// Features that rules know by name.
namespace Feature {
enum {
    online = 16,      // what subscription and free-to-play games need
    basicGrafik = 20, // every game has some graphics
    basicSound = 30,  // and some sound
    count = 53
};
}
