#pragma once

// Switches of a developer's build; all off for players.
struct Constants {
    static inline bool Debug = false;       // the start-up picture stays longer
    static inline bool Cheats = false;      // the money is held at 100000
    static inline bool Advertising = false; // nothing reads it: there is none
};
