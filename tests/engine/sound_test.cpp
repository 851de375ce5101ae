/*
 * Follows the sounds from their Lua descriptions to a playing channel. A SoundBank reads a folder
 * of descriptions and fetches a rendered file for each sound; Sounds is asked by name and answers
 * with a channel number, or -1 while it has nothing to play. Rendering goes on in the background,
 * so the tests that need a fetched sound ask through playSoon. The tests with a real Sounds set
 * SDL_AUDIODRIVER before they make it and unset it at the end, because the environment belongs to
 * the whole process.
 */
#include "engine/data/reader.hpp"
#include "engine/sound/limiter.hpp"
#include "engine/sound/soundBank.hpp"
#include "engine/sound/sounds.hpp"
#include "engine/store/files.hpp"
#include "problems.hpp"
#include <cmath>
#include <fstream>
#include <thread>

namespace fs = std::filesystem;

namespace {

TEST(SoundData, EveryEffectIsCleanAndEvenlyLoud) {
    const SoundBank bank(dataFolder() / "sounds");
    for (const auto& [name, sound] : bank.sounds()) {
        if (sound.music) continue;
        SCOPED_TRACE(name);
        const std::vector<float> samples = render(sound.tones, sound.mix).samples;
        // This also guards the indices below: with an empty recording, size() - 2 would wrap
        // around.
        ASSERT_GT(samples.size(), 2000u);
        float peak = 0, step = 0;
        // The two sides alternate, so the previous sample of the same side is i - 2; i - 1 belongs
        // to the other side.
        for (size_t i = 2; i < samples.size(); ++i) {
            peak = std::max(peak, std::abs(samples[i]));
            step = std::max(step, std::abs(samples[i] - samples[i - 2]));
        }
        EXPECT_LT(peak, 0.9f);
        EXPECT_GT(peak, 0.05f);
        // Both ends of a sound are silent, and those of a loop fit together.
        for (size_t side : {0, 1}) {
            float first = samples[side], last = samples[samples.size() - 2 + side];
            // A loop jumps from its last sample back to its first. That jump may be as large as
            // the largest step inside the sound, but no larger: with a step of 0.2, an end at 0.3
            // and a start at 0.15 pass.
            if (sound.mix.loop > 0)
                EXPECT_LE(std::abs(first - last), step);
            else
                EXPECT_LT(std::max(std::abs(first), std::abs(last)), 0.01f);
        }
    }
}

TEST(SoundData, MusicLastsAMinuteOrTwo) {
    int pieces = 0;
    for (const auto& entry : fs::directory_iterator(dataFolder() / "sounds" / "music")) {
        SCOPED_TRACE(entry.path());
        float end = 0;
        DataReader reader({"tone"}, {dataFolder() / "sounds" / "band.lua"});
        for (const Value& value : reader.read(entry).items) {
            Tone tone = Tone::read(value);
            // The tones may overlap, so the latest end counts and not that of the last tone: one
            // at 50 that lasts 20 ends after one at 60 that lasts 5.
            end = std::max(end, tone.at + tone.length);
        }
        EXPECT_GT(end, 60);
        EXPECT_LT(end, 120);
        ++pieces;
    }
    // Without this count an empty folder would pass, as the loop would check nothing.
    EXPECT_GE(pieces, 4);
}

TEST(SoundData, AMistakeIsNamedAndCostsOnlyItsSound) {
    fs::path folder = userFolder() / "wrong sounds";
    fs::create_directories(folder / "music");
    const std::pair<const char*, const char*> cases[] = {
        {"sound { 'a', tone { picth = 5 } }", ":2: a tone has no \"picth\""},
        {"sound { 'a', tone { pitch = 'H4' } }", ":2: no such pitch: H4"},
        {"sound { 'a', tone { wave = 'round' } }", ":2: no such wave: round"},
        {"\ntone { pitch = 5 }", ":3: this belongs to no named sound"},
    };
    for (const auto& [text, complaint] : cases) {
        std::ofstream(folder / "effects.lua") << "sound { 'good', tone {} }\n" << text;
        // Must stand before the bank, which reads its folder while it is constructed. A new one in
        // each round keeps the count at the complaints of that round.
        const HeardProblems heard;
        const SoundBank bank(folder);
        ASSERT_EQ(heard.problems.size(), 1u) << text;
        EXPECT_NE(heard.problems[0].find(complaint), std::string::npos) << heard.problems[0];
        EXPECT_FALSE(bank.sounds().contains("a"));
        EXPECT_TRUE(bank.sounds().contains("good"));
    }
    // The open brace spoils the whole file, so here even the good sound is lost, unlike with the
    // mistakes above.
    std::ofstream(folder / "effects.lua") << "sound { 'good', tone {} }\nsound {";
    const HeardProblems heard;
    EXPECT_TRUE(SoundBank(folder).sounds().empty());
    EXPECT_EQ(heard.problems.size(), 1u) << "a file that isn't Lua";
}

TEST(Limiter, HoldsBackOnlyWhatIsTooLoud) {
    Limiter limiter(0.9f);
    // The quiet samples reach the limit of 0.9 exactly, and that must still pass unchanged.
    std::vector<float> quiet{0.5f, -0.9f, 0.1f, 0.9f}, loud{3, -1, 0.5f, -8, 0.3f, 0.3f};
    const std::vector<float> before = quiet;
    limiter.take(quiet.data(), quiet.size());
    EXPECT_EQ(quiet, before);
    limiter.take(loud.data(), loud.size());
    for (float sample : loud)
        EXPECT_LE(std::abs(sample), 0.9001f);
    // The first two samples are the two sides of one moment. They keep their ratio only if one
    // factor scales both: 0.3 turns 3 and -1 into 0.9 and -0.3.
    EXPECT_NEAR(loud[0] / loud[1], -3, 0.001) << "both sides together";
    std::vector<float> later(4 * Recording::rate, 0.5f); // two seconds
    limiter.take(later.data(), later.size());
    // The limiter remembers the loud block from one call to the next. The exact comparison demands
    // that after two seconds it has let go completely.
    EXPECT_EQ(later.back(), 0.5f);
}

TEST(SoundBank, RendersOnceForEachDescription) {
    fs::path folder = userFolder() / "sounds";
    fs::create_directories(folder / "music");
    std::ofstream(folder / "effects.lua") << "sound { 'ping', tone { pitch = 'A4' } }";
    std::ofstream(folder / "band.lua") << "function note(pitch) tone { pitch = pitch } end";
    std::ofstream(folder / "music" / "tune.lua") << "note 'A4' note 'C5'";
    fs::path first;
    // Accepts whatever file exists, without looking inside, so that the text "kept" below can pass
    // for a rendered sound.
    auto load = [](const fs::path& file) { return fs::exists(file); };
    {
        SoundBank bank(folder);
        for (const auto& [name, sound] : bank.sounds())
            ASSERT_TRUE(bank.fetch(sound, load)) << name;
        first = bank.sounds().at("tune").file;
        // Marks the rendered file: a second rendering would overwrite the word.
        std::ofstream(first) << "kept";
        EXPECT_TRUE(bank.fetch(bank.sounds().at("tune"), load));
        EXPECT_EQ(readFile(first), "kept") << "rendered again";
    }
    // The text of the tune stays the same and only the function it calls changes. Its file must
    // change nevertheless, so it has to depend on the resulting tones and not on the text.
    std::ofstream(folder / "band.lua") << "function note(pitch) tone { pitch = pitch, length = 1 } end";
    SoundBank bank(folder);
    EXPECT_TRUE(bank.fetch(bank.sounds().at("tune"), load));
    bank.tidy();
    EXPECT_TRUE(fs::exists(bank.sounds().at("tune").file));
    // This bank has not fetched the ping. Its file from the first bank stays because its
    // description is still the same.
    EXPECT_TRUE(fs::exists(bank.sounds().at("ping").file));
    EXPECT_FALSE(fs::exists(first)) << "of an old description";
}

TEST(Sounds, SilentOnesPretend) {
    const HeardProblems heard;
    Sounds sounds(true);
    // Without sound, an effect that runs once counts as over at once, while loops and music count
    // as playing until they are stopped.
    EXPECT_FALSE(sounds.playing(sounds.play("SoundCoin")));
    int machine = sounds.play("SoundProduktion", 0.5f, true), music = sounds.play("MusicTitle");
    EXPECT_TRUE(sounds.playing(machine));
    EXPECT_TRUE(sounds.playing(music));
    sounds.stop(machine);
    EXPECT_FALSE(sounds.playing(machine));
    EXPECT_TRUE(sounds.playing(music));
    EXPECT_TRUE(heard.problems.empty());
    EXPECT_EQ(sounds.play("SoundOfSilence"), -1);
    EXPECT_EQ(heard.problems, std::vector<std::string>{"there is no sound SoundOfSilence"});
}

// Asks until the sounds are fetched in the background.
int playSoon(Sounds& sounds, const char* name, bool loop = false) {
    int channel = -1;
    // Gives up after about ten seconds, 1000 waits of 10 ms, and returns -1, so that a sound that
    // doesn't come fails the test instead of hanging it.
    for (int tries = 0; tries < 1000 && channel < 0; ++tries) {
        channel = sounds.play(name, 1, loop);
        if (channel < 0) std::this_thread::sleep_for(std::chrono::milliseconds(10));
    }
    return channel;
}

TEST(Sounds, ADevicePlays) {
    ::setenv("SDL_AUDIODRIVER", "dummy", 1);
    Sounds sounds(false);
    int fanfare = playSoon(sounds, "SoundFanfare");
    ASSERT_GE(fanfare, 0);
    EXPECT_TRUE(sounds.playing(fanfare));
    EXPECT_EQ(sounds.play("SoundFanfare"), fanfare) << "one source starts anew";
    int one = playSoon(sounds, "SoundArcade", true), other = playSoon(sounds, "SoundArcade", true);
    EXPECT_NE(one, other) << "two machines";
    sounds.stop(one);
    EXPECT_FALSE(sounds.playing(one));
    EXPECT_TRUE(sounds.playing(other));
    std::this_thread::sleep_for(std::chrono::milliseconds(100));
    int next = sounds.play("SoundArcade", 1, true);
    EXPECT_TRUE(sounds.playing(next));
    // A number stands for one playing and not for the channel itself, so an old number must not
    // answer for the sound that came after it.
    EXPECT_FALSE(sounds.playing(one)) << "its channel plays for another now";
    ::unsetenv("SDL_AUDIODRIVER");
}

TEST(Sounds, WhatIsWantedIsRenderedFirst) {
    const fs::path cache = cacheFolder() / "sounds";
    fs::remove_all(cache); // as on the first start
    ::setenv("SDL_AUDIODRIVER", "dummy", 1);
    Sounds sounds(false);
    sounds.want("SoundXP");
    const auto asked = fs::file_time_type::clock::now();
    ASSERT_GE(playSoon(sounds, "SoundXP"), 0);

    fs::file_time_type wanted;
    std::vector<fs::file_time_type> others; // by now maybe all: the rendering goes on
    for (const auto& file : fs::directory_iterator(cache)) {
        // The folder changes while it is walked. If a file has gone, the error code prevents an
        // exception and the time is the smallest possible, which the count below leaves out.
        std::error_code gone;
        const auto made = fs::last_write_time(file, gone);
        if (file.path().filename().string().starts_with("SoundXP"))
            wanted = made;
        else
            others.push_back(made);
    }
    // Counts the files finished between the request and the wanted sound. Older ones were made
    // before anybody asked, and later ones show that the wanted one came first.
    EXPECT_LE(std::ranges::count_if(others, [&](auto made) { return asked < made && made < wanted; }), 1)
        << "but for the one that was in work";
    ::unsetenv("SDL_AUDIODRIVER");
}

TEST(Sounds, PlayFromADamagedCacheAndWithoutOne) {
    const fs::path cache = cacheFolder() / "sounds";
    const fs::path sound = SoundBank(dataFolder() / "sounds").sounds().at("SoundXP").file;
    ::setenv("SDL_AUDIODRIVER", "dummy", 1);
    for (const bool damaged : {true, false}) {
        fs::remove_all(cache);
        if (damaged) fs::create_directories(cache);
        // Either the sound's own file holds nonsense, or a plain file stands where the cache
        // folder belongs, so that the folder can't be created.
        std::ofstream(damaged ? sound : cache) << "neither a sound nor a folder";
        const NoProblems none;
        Sounds sounds(false);
        EXPECT_TRUE(sounds.playing(playSoon(sounds, "SoundXP"))) << damaged;
    }
    // After the second round this is the plain file, which would keep later tests from creating
    // the folder.
    fs::remove_all(cache);
    ::unsetenv("SDL_AUDIODRIVER");
}

TEST(Sounds, WithoutADeviceTheGameGoesOn) {
    ::setenv("SDL_AUDIODRIVER", "no such driver", 1);
    Sounds sounds(false);
    // SDL knows no such driver and opens no device, yet the loop must get a channel and count as
    // playing, so that callers need no case of their own.
    EXPECT_TRUE(sounds.playing(playSoon(sounds, "SoundArcade", true)));
    ::unsetenv("SDL_AUDIODRIVER");
}

} // namespace
