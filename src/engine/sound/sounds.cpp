#include "engine/sound/sounds.hpp"
#include "engine/data/reader.hpp"
#include "engine/log.hpp"
#include "engine/sound/limiter.hpp"
#include "engine/sound/soundBank.hpp"
#include <SDL_mixer.h>
#include <SDL_video.h>
#include <array>
#include <atomic>
#include <cmath>
#include <mutex>
#include <set>
#include <thread>
#include <utility>

namespace {

// Things that hum have channels of their own, so that a hall full of machines leaves room for a coin.
constexpr int hums = 12, channels = 32;
constexpr int musicChannel = channels; // the mixer plays one piece of music beside the channels
constexpr int softly = 30;             // milliseconds: a sound cut off at once would click

int level(float volume) {
    return int(std::lround(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME));
}

} // namespace

struct Sounds::Device {
    // What has been fetched so far: the worker fills it in, the game looks.
    struct Ready {
        std::atomic<Mix_Chunk*> effect = nullptr;
        std::atomic<Mix_Music*> music = nullptr;
        std::atomic<bool> wanted = false;
        int ticket = -1; // of the last time, unless it was a loop
    };

    explicit Device(bool silent) : silent(silent), bank(dataFolder() / "sounds") {
        for (const auto& [name, sound] : bank.sounds())
            ready[name];
        if (!silent) worker = std::jthread([this](std::stop_token stop) { fetch(stop); });
    }
    ~Device() {
        worker = {};
        if (!open) return;
        Mix_HaltChannel(-1);
        Mix_HaltMusic();
        for (auto& [name, sound] : ready) {
            if (sound.effect) Mix_FreeChunk(sound.effect);
            if (sound.music) Mix_FreeMusic(sound.music);
        }
        Mix_CloseAudio();
    }

    // The game starts without waiting for this.
    void fetch(std::stop_token stop) {
        // In this format loud sounds add up unharmed until the limiter has seen them.
        if (Mix_OpenAudioDevice(Recording::rate, AUDIO_F32SYS, 2, 1024, nullptr,
                                SDL_AUDIO_ALLOW_FREQUENCY_CHANGE) != 0) {
            logLine(std::string("the game stays silent: ") + Mix_GetError());
            silent = true;
            return;
        }
        Mix_SetPostMix(limit, &limiter);
        Mix_AllocateChannels(channels);
        Mix_GroupChannels(0, hums - 1, true);
        Mix_GroupChannels(hums, channels - 1, false);
        {
            const std::scoped_lock lock(setting);
            Mix_MasterVolume(level(master));
            open = true;
        }
        fetchAll(stop);
        if (!stop.stop_requested()) bank.tidy();
    }

    // What somebody waits for comes first, and then effects: each piece of music takes a second to render.
    void fetchAll(std::stop_token stop) {
        std::vector<std::string_view> waiting;
        for (bool music : {false, true})
            for (const auto& [name, sound] : bank.sounds())
                if (sound.music == music) waiting.push_back(name);
        while (!waiting.empty() && !stop.stop_requested()) {
            auto next = std::ranges::find_if(
                waiting, [this](std::string_view name) { return ready.find(name)->second.wanted.load(); });
            if (next == waiting.end()) next = waiting.begin();
            const auto& [name, sound] = *bank.sounds().find(*next);
            fetch(name, sound, stop);
            waiting.erase(next);
        }
    }

    void fetch(const std::string& name, const SoundBank::Sound& sound, std::stop_token stop) {
        Ready& to = ready[name];
        auto load = [&](const std::filesystem::path& file) {
            if (sound.music)
                to.music = Mix_LoadMUS(file.c_str());
            else
                to.effect = Mix_LoadWAV(file.c_str());
            return to.music || to.effect;
        };
        try {
            bank.fetch(sound, load, stop);
        } catch (const DataError& error) {
            logProblem(error.what());
        }
    }

    static void limit(void* limiter, Uint8* samples, int bytes) {
        static_cast<Limiter*>(limiter)->take(reinterpret_cast<float*>(samples),
                                             size_t(bytes) / sizeof(float));
    }

    int playMusic(Mix_Music* music, float volume, bool loop) {
        if (!music || Mix_PlayMusic(music, loop ? -1 : 1) != 0) return -1;
        musicVolume = volume;
        Mix_VolumeMusic(level(master * volume));
        return newTicket(musicChannel);
    }

    int playEffect(Ready& sound, float volume, bool loop) {
        if (!sound.effect) return -1;
        // Ten coins at once are one coin, not a tenfold one. But each machine hums for itself.
        int playing = channelOf(sound.ticket);
        int channel = playing < 0 ? Mix_GroupAvailable(loop) : playing;
        if (channel < 0) return -1; // all are in use
        Mix_Volume(channel, level(volume));
        if (loop) {
            Mix_FadeInChannel(channel, sound.effect, -1, softly);
            return newTicket(channel);
        }
        Mix_PlayChannel(channel, sound.effect, 0);
        return sound.ticket = playing < 0 ? newTicket(channel) : sound.ticket;
    }

    // Callers keep a ticket, for the channel may play something else by the time they ask again.
    int newTicket(int channel) {
        tickets[size_t(channel)] = ++issued * ticketStep + channel;
        return tickets[size_t(channel)];
    }
    int channelOf(int ticket) const {
        int channel = ticket < 0 ? -1 : ticket % ticketStep;
        return open && channel >= 0 && tickets[size_t(channel)] == ticket ? channel : -1;
    }

    // What a device would do that makes no noise: effects are over at once, loops and music go on.
    int pretend(bool lasting) {
        if (lasting) pretended.insert(++issued);
        return issued;
    }

    std::atomic<bool> silent, open = false;
    SoundBank bank;
    std::map<std::string, Ready, std::less<>> ready;
    Limiter limiter{0.95f}; // of all that plays; the device's own thread uses it
    std::atomic<float> master = 1;
    std::mutex setting; // of the master, which may change while the device opens
    float musicVolume = 1;
    static constexpr int ticketStep = channels + 1;
    std::array<int, channels + 1> tickets{}; // the last one for each channel, the music's too
    int issued = 0;
    std::set<int> pretended;
    std::jthread worker;
};

Sounds::Sounds(bool silent) : device_(std::make_unique<Device>(silent)) {}
Sounds::~Sounds() = default;

void Sounds::volume(float master) {
    const std::scoped_lock lock(device_->setting);
    device_->master = master;
    if (!device_->open) return;
    Mix_MasterVolume(level(master));
    Mix_VolumeMusic(level(master * device_->musicVolume));
}

void Sounds::want(std::string_view name) {
    if (auto sound = device_->ready.find(name); sound != device_->ready.end()) sound->second.wanted = true;
}

int Sounds::play(std::string_view name, float volume, bool loop) {
    Device& device = *device_;
    auto sound = device.bank.sounds().find(name);
    if (sound == device.bank.sounds().end()) {
        logProblem("there is no sound " + std::string(name));
        return -1;
    }
    if (device.silent) return device.pretend(loop || sound->second.music);
    want(name);
    Device::Ready& ready = device.ready.find(name)->second;
    return sound->second.music ? device.playMusic(ready.music, volume, loop)
                               : device.playEffect(ready, volume, loop);
}

bool Sounds::playing(int ticket) const {
    if (device_->silent) return device_->pretended.contains(ticket);
    int channel = device_->channelOf(ticket);
    if (channel == musicChannel) return Mix_PlayingMusic() && Mix_FadingMusic() != MIX_FADING_OUT;
    return channel >= 0 && Mix_Playing(channel) && Mix_FadingChannel(channel) != MIX_FADING_OUT;
}

void Sounds::volume(int ticket, float volume) {
    int channel = device_->channelOf(ticket);
    if (channel == musicChannel) {
        device_->musicVolume = volume;
        Mix_VolumeMusic(level(device_->master * volume));
    } else if (channel >= 0) {
        Mix_Volume(channel, level(volume));
    }
}

void Sounds::stop(int ticket) {
    device_->pretended.erase(ticket);
    int channel = device_->channelOf(ticket);
    if (channel == musicChannel)
        Mix_FadeOutMusic(softly);
    else if (channel >= 0 && !Mix_FadeOutChannel(channel, softly))
        Mix_HaltChannel(channel); // it was silent anyway
}

Sounds& sounds() {
    // A real window has somebody in front of it.
    static Sounds ours([] {
        const char* video = SDL_GetCurrentVideoDriver();
        return !video || video == std::string_view("offscreen") || video == std::string_view("dummy");
    }());
    return ours;
}

void LoopingSound::keep(std::string_view name, float volume) {
    if (ticket_ >= 0 && sounds().playing(ticket_))
        sounds().volume(ticket_, volume);
    else
        ticket_ = sounds().play(name, volume, true);
}

void LoopingSound::stop() {
    if (ticket_ >= 0) sounds().stop(std::exchange(ticket_, -1));
}
