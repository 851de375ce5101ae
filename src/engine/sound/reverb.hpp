#pragma once
#include <array>
#include <cstddef>
#include <utility>
#include <vector>

// The echo of a small, soft room: comb filters side by side, then all-pass filters in a row (Schroeder's
// scheme).
class Reverb {
public:
    explicit Reverb(float rate);
    // One step: what is heard in the room for this input, left and right.
    std::pair<float, float> step(float input);

private:
    struct Line {
        std::vector<float> past;
        std::size_t at = 0;
        float soft = 0; // the low-passed end of a comb
    };
    struct Side {
        std::array<Line, 6> combs;
        std::array<Line, 3> passes;
        float step(float input);
    };
    Side left_, right_;
};
