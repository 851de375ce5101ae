#pragma once
#include <memory>
#include <string>
#include <string_view>

// Plays the sounds and the music of data/sounds by name. Without a sound device everything stays silent and
// the game goes on.
class Sounds {
public:
    // A silent one makes no noise but remembers what it was told: for tests and runs without a window.
    explicit Sounds(bool silent);
    ~Sounds();

    void volume(float master);        // of everything, 0 to 1
    void want(std::string_view name); // soon: the first start of the game renders it before the others
    // Starts a sound or a piece of music; returns a number to ask for it by. -1 if that can't be now: in the
    // first moments of the game not everything is there. What already plays begins again, except for loops.
    int play(std::string_view name, float volume = 1, bool loop = false);
    bool playing(int sound) const;
    void volume(int sound, float volume);
    void stop(int sound);

private:
    struct Device;
    std::unique_ptr<Device> device_;
};

Sounds& sounds();

// A sound that goes round and round for as long as somebody keeps it: rain, a machine.
class LoopingSound {
public:
    LoopingSound() = default;
    LoopingSound(const LoopingSound&) {} // a copy is silent
    ~LoopingSound() { stop(); }

    // Starts it, or goes on at this volume. Meant to be called in every frame.
    void keep(std::string_view name, float volume);
    void stop();

private:
    int ticket_ = -1;
};
