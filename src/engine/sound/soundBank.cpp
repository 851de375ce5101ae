/*
 * Turns the descriptions in the data folder into sound files in a cache and hands these out. The
 * constructor only lists the sounds, effects with their tones and music with just a file name;
 * rendering waits for fetch(). Each file name ends in a checksum of the description, so a changed
 * text leads to a name that isn't there yet, and fetch() renders it. tidy() then deletes what no
 * listed sound uses.
 */
#include "engine/sound/soundBank.hpp"
#include "engine/data/reader.hpp"
#include "engine/log.hpp"
#include "engine/store/files.hpp"
#include <set>
#include <sndfile.h>
#include <zlib.h>

namespace fs = std::filesystem;

namespace {

// Part of every name in the cache: raise it when the synthesiser sounds different.
constexpr int synthVersion = 2;

// The first settings play music at a fifth of the other sounds: twice as loud, it is still heard behind them.
constexpr float musicLoudness = 2;

// The sum starts from synthVersion, so raising that changes the marks though the texts stay the
// same. fetch() relies on the hyphen in front to cut the mark off again.
std::string mark(const std::string& text) {
    uLong sum = crc32_z(synthVersion, reinterpret_cast<const Bytef*>(text.data()), text.size());
    char name[16];
    std::snprintf(name, sizeof name, "-%08lx", sum);
    return name;
}

// A mistake costs only the sound that it is in: a silent button still works.
template <class Read> void attempt(const Read& read) {
    try {
        read();
    } catch (const DataError& error) {
        logProblem(error.what());
    }
}

// attempt() catches DataError alone, so a tone's complaint becomes one here, with its file and
// line.
Tone toneAt(const fs::path& file, const Value& value) {
    try {
        return Tone::read(value);
    } catch (const std::invalid_argument& error) {
        throw DataError(file, value.line, error.what());
    }
}

// Effects as they are, so that loops have no seam; music packed in a way that takes no time.
bool write(const fs::path& file, const Recording& recording, bool music) {
    SF_INFO info{};
    info.samplerate = Recording::rate;
    info.channels = 2;
    info.format = music ? SF_FORMAT_FLAC | SF_FORMAT_PCM_16 : SF_FORMAT_WAV | SF_FORMAT_PCM_16;
    SNDFILE* out = sf_open(file.c_str(), SFM_WRITE, &info);
    if (!out) return false;
    const std::vector<float>& samples = recording.samples;
    constexpr size_t portion = 8192;
    bool written = true;
    for (size_t at = 0; at < samples.size() && written; at += portion) {
        sf_count_t count = sf_count_t(std::min(portion, samples.size() - at));
        // A short write, as on a full disk, ends the loop. The portion is even, so left and right
        // stay together.
        written = sf_write_float(out, &samples[at], count) == count;
    }
    // Closing comes first in the condition, so that it happens after a failed write too.
    return sf_close(out) == 0 && written;
}

} // namespace

SoundBank::SoundBank(const fs::path& data) : data_(data), cache_(cacheFolder() / "sounds") {
    readEffects();
    findMusic();
}

void SoundBank::readEffects() {
    const fs::path file = data_ / "effects.lua";
    // One mark for the whole file: a change to one effect renames them all, and all are rendered
    // anew.
    const std::string version = mark(readFile(file).value_or(""));
    attempt([&] {
        for (const Value& value : readData(file, {"sound", "tone"}).items)
            attempt([&] { addEffect(file, value, version); });
    });
}

void SoundBank::addEffect(const fs::path& file, const Value& value, const std::string& version) {
    if (value.text != "sound" || value.items.empty() || value.items[0].kind != Value::Text)
        throw DataError(file, value.line, "this belongs to no named sound");
    const std::string& name = value.items[0].text;
    Sound sound;
    sound.file = cache_ / (name + version + ".wav");
    sound.mix = {float(value.numberOf("loop")), float(value.numberOf("volume", 1))};
    for (size_t i = 1; i < value.items.size(); ++i)
        sound.tones.push_back(toneAt(file, value.items[i]));
    // Stored only when all tones are read, so a mistake in one leaves out the whole sound. A later
    // sound of the same name replaces the earlier.
    sounds_[name] = std::move(sound);
}

void SoundBank::findMusic() {
    std::string band = readFile(data_ / "band.lua").value_or("");
    std::error_code missing;
    for (const auto& entry : fs::directory_iterator(data_ / "music", missing)) {
        Sound& sound = sounds_[entry.path().stem()];
        sound.music = true;
        sound.mix.volume = musicLoudness;
        sound.file =
            cache_ / (entry.path().stem().string() + mark(band + readFile(entry).value_or("")) + ".flac");
    }
}

bool SoundBank::fetch(const Sound& sound, const Load& load, std::stop_token stop) const {
    std::error_code error;
    if (fs::exists(sound.file, error) && load(sound.file)) return true;
    std::vector<Tone> tones = sound.tones;
    if (sound.music) {
        // The piece's own name is what stands before the last hyphen: "my-song-0012abcd" gives
        // "my-song", and so "my-song.lua".
        std::string name = sound.file.stem().string();
        fs::path file = data_ / "music" / (name.substr(0, name.rfind('-')) + ".lua");
        for (const Value& value : DataReader({"tone"}, {data_ / "band.lua"}).read(file).items)
            tones.push_back(toneAt(file, value));
    }
    Recording recording = render(tones, sound.mix, stop);
    // A stopped render is empty and must not reach the cache, where the next start would take it
    // for the sound.
    if (stop.stop_requested()) return false;

    auto save = [&](const fs::path& to) { return write(to, recording, sound.music); };
    if (makeFile(sound.file, save) && load(sound.file)) return true;

    std::string folder = fs::temp_directory_path(error) / "sound-XXXXXX";
    // mkdtemp writes the real name over the X's, so `folder` is right for the lines below.
    const bool made = ::mkdtemp(folder.data());
    const fs::path file = folder / sound.file.filename();
    const bool loaded = made && save(file) && load(file);
    if (made) fs::remove_all(folder, error); // whoever has loaded it can go on reading
    if (!loaded) logProblem("could not make " + sound.file.string());
    return loaded;
}

void SoundBank::tidy() const {
    std::set<fs::path> used;
    for (const auto& [name, sound] : sounds_)
        used.insert(sound.file);
    std::error_code error;
    for (const auto& entry : fs::directory_iterator(cache_, error))
        if (!used.contains(entry.path())) fs::remove(entry.path(), error);
}
