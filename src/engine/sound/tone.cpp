/*
 * Turns a parsed table of sound words into a Tone. Tone::read starts from the defaults, lets apply
 * write the table's values over them, and checks the limits last, when nested tables and own words
 * are all in place. The lists numbers and waves decide which words are accepted; another one
 * throws std::invalid_argument.
 */
#include "engine/sound/tone.hpp"
#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace {

constexpr std::pair<std::string_view, float Tone::*> numbers[] = {
    {"at", &Tone::at},         {"length", &Tone::length},   {"pitch", &Tone::pitch},
    {"slide", &Tone::slide},   {"volume", &Tone::volume},   {"pan", &Tone::pan},
    {"attack", &Tone::attack}, {"fade", &Tone::fade},       {"release", &Tone::release},
    {"ratio", &Tone::ratio},   {"depth", &Tone::depth},     {"dull", &Tone::dull},
    {"spread", &Tone::spread}, {"shake", &Tone::shake},     {"speed", &Tone::speed},
    {"dark", &Tone::dark},     {"darkEnd", &Tone::darkEnd}, {"thin", &Tone::thin},
    {"ring", &Tone::ring},     {"room", &Tone::room}};

// In the order of Tone::Wave, because apply turns the position found here into the enum.
constexpr std::string_view waves[] = {"sine", "triangle", "saw", "square", "noise"};

// "A4" is 440 Hz, "C4" the middle C.
float pitchOf(std::string_view name) {
    // A key's place in this text is its semitones above C, with blanks for the black keys: C is 0,
    // F 5, A 9. So F#4 gives 5 + 1 - 9 = -3, and 440 * 2^(-3/12) is about 370 Hz.
    constexpr std::string_view keys = "C D EF G A B";
    size_t key = name.empty() || name[0] == ' ' ? keys.npos : keys.find(name[0]);
    bool sharp = name.size() == 3 && name[1] == '#';
    if (key == keys.npos || (name.size() != 2 && !sharp) ||
        !std::isdigit(static_cast<unsigned char>(name.back())))
        throw std::invalid_argument("no such pitch: " + std::string(name));
    int octave = name.back() - '0';
    return 440 * std::exp2((float(key) + sharp - 9) / 12 + float(octave - 4));
}

void apply(const Value& value, Tone& tone) {
    // Bases go first, so that the words below override them; a later base overrides an earlier
    // one.
    for (const Value& base : value.items)
        apply(base, tone);
    for (const auto& [word, entry] : value.keys) {
        if (word == "wave") {
            auto wave = std::find(std::begin(waves), std::end(waves), entry.text);
            if (wave == std::end(waves)) throw std::invalid_argument("no such wave: " + entry.text);
            tone.wave = Tone::Wave(wave - waves);
            continue;
        }
        auto number = std::find_if(std::begin(numbers), std::end(numbers),
                                   [&word = word](auto& n) { return n.first == word; });
        if (number == std::end(numbers)) throw std::invalid_argument("a tone has no \"" + word + "\"");
        bool named = entry.kind == Value::Text && (word == "pitch" || word == "slide");
        if (!named && entry.kind != Value::Number) throw std::invalid_argument(word + " must be a number");
        tone.*number->second = named ? pitchOf(entry.text) : float(entry.number);
    }
}

} // namespace

Tone Tone::read(const Value& value) {
    Tone tone;
    apply(value, tone);
    // Written as a negation so that NaN, which fails every such comparison, is refused too.
    if (!(tone.length > 0 && tone.pitch > 0 && tone.dull > 0))
        throw std::invalid_argument("length, pitch and dull must be above 0");
    return tone;
}
