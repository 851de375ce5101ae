#pragma once

// Switches of a developer's build, all off for players: `cmake --preset debug -DSWITCH_CHEATS=ON`.
struct Constants {
    static bool Debug;         // the plain start-up waits before it leads to the title
    static bool Cheats;        // the money is held at 100000
    static bool AdvertisingOn; // for places that advertise; no scene has any yet
};
