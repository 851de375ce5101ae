#pragma once
#include "engine/data/value.hpp"
#include <cstdint>

// One tone of a synthesised sound. The fields are the words that files in data/sounds use:
//
//     tone { wave = "triangle", pitch = "E5", length = 0.1, fade = 0.4, room = 0.2 }
//
// Times are in seconds. A plain table inside gives values that the tone's own words override, so that an
// instrument is written once: tone { piano, pitch = "E5" }
struct Tone {
    enum Wave : uint8_t { Sine, Triangle, Saw, Square, Noise } wave = Sine;

    float at = 0, length = 0.1f; // when it begins, and how long it is held
    float pitch = 440;           // in Hz, or a name like "F#4"
    float slide = 0;             // the pitch it glides to while held; 0 stays
    float volume = 1, pan = 0;   // pan: -1 left, 1 right

    float attack = 0.003f; // until it is at its full volume
    float fade = 0;        // until a held tone has died away; 0 holds it
    float release = 0.03f; // after it was held

    float ratio = 1, depth = 0; // a second sine, at a multiple of the pitch, that brightens the tone ...
    float dull = 0.5f;          // ... and how soon that brightness dies away
    float spread = 0;           // cents between the left and the right half, for a wide sound
    float shake = 0, speed = 5; // vibrato in cents, and its swings a second

    float dark = 0;    // lets only what lies below this pitch through, in Hz; 0 lets all
    float darkEnd = 0; // where that limit has moved to at the end; 0 stays
    float thin = 0;    // the same for what lies above
    float ring = 0;    // 0 to 1: stresses the limit itself, for whistles and drums

    float room = 0; // how much of it echoes in the room

    // Throws std::invalid_argument for a word or a value that makes no sense.
    static Tone read(const Value& value);
};
