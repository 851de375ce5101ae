#pragma once
#include "engine/view/model.hpp"

// What one object plays of its model's clips, by the world's real time. It needs no steps of its own.
class ClipPlayer {
public:
    void play(const Clip& clip, float speed, float from);
    void speed(float speed);
    // Whether the clip still runs; one that runs at speed 0 only holds its pose.
    bool playing() const;
    bool used() const { return now_.clip; }
    // Whether its parts move, also while they pass from one clip to the next.
    bool moving() const;

    // For each part, the way from its place at rest to where it is now. Parts whose bit is in `hidden` shrink
    // to nothing, with all that hangs on them.
    void pose(const Model& model, uint64_t hidden, std::vector<glm::mat4>& parts) const;

private:
    // A clip at a speed since some moment.
    struct Run {
        const Clip* clip = nullptr;
        float from = 0, speed = 0;
        double since = 0;
        float time() const; // within the clip
        void pose(std::vector<Clip::Key>& parts) const;
    };
    Run now_, before_;
};
