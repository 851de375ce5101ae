#pragma once
#include <memory>
#include <string>
#include <string_view>

// Plays the sounds and the music of data/sounds by name. Without a sound device everything stays silent and
// the game goes on.
class Sounds {
public:
    // A silent one remembers what it was told to play and makes no noise: for tests and runs without a window.
    explicit Sounds(bool silent);
    ~Sounds();

    void volume(float master);     // of everything, 0 to 1
    float volume() const;
    // One sound, started anew; returns the channel it plays on, or -1.
    int play(std::string_view name, float volume = 1, bool loop = false);
    bool playing(int channel) const;
    void volume(int channel, float volume);
    void pause(int channel, bool paused);
    void stop(int channel);
    // The name of the sound that was asked for last, for tests.
    const std::string& last() const;

private:
    struct Device;
    std::unique_ptr<Device> device_;
};

Sounds& sounds();
