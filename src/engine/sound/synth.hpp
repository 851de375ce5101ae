#pragma once
#include "engine/sound/tone.hpp"
#include <stop_token>
#include <vector>

// A rendered sound: left and right in turns, each between -1 and 1.
struct Recording {
    static constexpr int rate = 44100; // pairs a second
    std::vector<float> samples;
};

struct Mix {
    float loop = 0;   // seconds after which it begins anew without a seam; 0 ends with the last echo
    float volume = 1; // against the other sounds, which are all equally loud; above 1 peaks are held back
};

// Renders tones into a sound of even loudness. Gives up with nothing when asked to stop.
Recording render(const std::vector<Tone>& tones, const Mix& mix, std::stop_token stop = {});
