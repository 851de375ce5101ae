#pragma once
#include "engine/sound/synth.hpp"
#include <filesystem>
#include <functional>
#include <map>
#include <string>

// The sounds of data/sounds, and the files they are played from. These lie in the player's cache folder, are
// rendered when they are missing, and are named after their description: whoever changes a sound hears it at
// the next start.
class SoundBank {
public:
    struct Sound {
        bool music = false;
        std::filesystem::path file;
        // What it is made of. Music is read only when it must be rendered.
        std::vector<Tone> tones;
        Mix mix;
    };

    // What is wrong in the data goes to the log and is left out.
    explicit SoundBank(const std::filesystem::path& data);

    const std::map<std::string, Sound, std::less<>>& sounds() const { return sounds_; }
    // Hands the sound's file to `load`, which says if it could use it. A damaged one is rendered anew, and
    // one that the cache can't take lies elsewhere for that moment. False when asked to stop, or if nothing
    // helps.
    using Load = std::function<bool(const std::filesystem::path&)>;
    bool fetch(const Sound& sound, const Load& load, std::stop_token stop = {}) const;
    // Removes what earlier descriptions left behind.
    void tidy() const;

private:
    void readEffects();
    void addEffect(const std::filesystem::path& file, const Value& value, const std::string& version);
    void findMusic();

    std::filesystem::path data_, cache_;
    std::map<std::string, Sound, std::less<>> sounds_;
};
