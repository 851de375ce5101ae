/*
 * Reads the look of the interface from a data file once, and finds its entries by name. Each entry
 * goes through Keys, which reads the known keys and throws a DataError for a wrong value; outside
 * the colours it does so for an unknown key too. An entry may begin as a copy of an earlier one.
 * Afterwards letters, surfaces and motions are referred to by pointers into the theme's lists,
 * which works because the finished theme is constant.
 */
#include "engine/ui/theme.hpp"
#include "engine/data/readValue.hpp"
#include "engine/data/reader.hpp"
#include "engine/log.hpp"
#include <algorithm>

namespace {

template <class T> const T* named(const std::vector<T>& entries, std::string_view name) {
    auto found =
        std::find_if(entries.begin(), entries.end(), [name](const T& entry) { return entry.name == name; });
    return found == entries.end() ? nullptr : &*found;
}

// Reads the keys of one entry and complains about whatever is left over.
class Keys {
public:
    // Keeps references only, so the path and the entry must outlive it.
    Keys(const std::filesystem::path& file, const Value& entry) : file_(file), entry_(entry) {}

    template <class T> Keys& operator()(std::string_view key, T& to) {
        const Value* value = entry_[key];
        // A missing key is no mistake: the target keeps its default, or what it was given by the
        // entry it is like.
        if (!value) return *this;
        ++read_;
        if (!readValue(*value, to)) complain(std::string(key) + " is not what it should be");
        return *this;
    }
    void end() const {
        // Only the number of keys found is compared, so each key must be asked for exactly once.
        // Asking twice would count twice and could hide an unknown key.
        if (read_ < entry_.keys.size()) complain("unknown key in \"" + entry_.text + "\"");
    }
    [[noreturn]] void complain(const std::string& what) const { throw DataError(file_, entry_.line, what); }

private:
    const std::filesystem::path& file_;
    const Value& entry_;
    size_t read_ = 0;
};

// A new entry, beginning as a copy of the one that it says it is like.
template <class T> T& begin(std::vector<T>& entries, const Value& value, Keys& keys) {
    std::string like;
    keys("like", like);
    // Only entries already read can be found, so the order in the data matters.
    const T* model = named(entries, like);
    if (!like.empty() && !model) keys.complain("nothing above is called \"" + like + "\"");
    // A copy, because the model lies in the same list that grows below. Its name is then replaced
    // by the entry's own.
    T entry = model ? *model : T();
    if (value.items.size() != 1 || !readValue(value.items[0], entry.name)) keys.complain("it needs a name");
    // The reference holds until the next entry is added, which may move the list.
    return entries.emplace_back(std::move(entry));
}

void readLetters(Theme& theme, const Value& value, Keys& keys) {
    LetterStyle& letters = begin(theme.letters, value, keys);
    keys("size", letters.text.size)("bold", letters.text.bold)("spacing", letters.text.spacing);
    keys("color", letters.color);
}

void readSurface(Theme& theme, const Value& value, Keys& keys) {
    SurfaceStyle& style = begin(theme.surfaces, value, keys);
    Surface& surface = style.surface;
    keys("fill", surface.fill)("below", surface.below)("radius", surface.radius);
    keys("border", surface.border)("borderWidth", surface.borderWidth)("shadow", style.shadow)("sheer",
                                                                                               style.sheer);
    keys("over", style.over)("pressed", style.pressed)("off", style.off);
    keys("ink", style.ink)("inkOff", style.inkOff);
}

void readMotion(Theme& theme, const Value& value, Keys& keys) {
    Motion& motion = begin(theme.motions, value, keys);
    keys("seconds", motion.seconds)("loop", motion.loop);
    keys("alpha", motion.alpha)("scale", motion.scale)("x", motion.x)("y", motion.y);
}

} // namespace

Theme::Theme() {
    const std::filesystem::path file = dataFolder() / "theme.lua";
    for (const Value& value : readData(file, {"colors", "letters", "surface", "animation"}).items) {
        Keys keys(file, value);
        if (value.text == "colors") {
            // Every key here names a colour, whatever it is called, so there are no unknown ones
            // and end() is not asked. The four that the theme itself needs are then read again
            // into its members.
            for (const auto& [name, text] : value.keys) {
                Color color;
                keys(name, color);
                nameColor(name, color);
            }
            keys("ink", ink)("accent", accent)("track", track)("shadow", shadow);
            continue;
        }
        if (value.text == "letters") readLetters(*this, value, keys);
        if (value.text == "surface") readSurface(*this, value, keys);
        if (value.text == "animation") readMotion(*this, value, keys);
        keys.end();
    }
    // Others take the first letters as their fallback without asking whether there are any.
    if (letters.empty()) throw DataError(dataName(file) + ": it needs letters");
}

const Theme& theme() {
    // Made at the first call. If the constructor throws, the next call tries again.
    static const Theme theme;
    return theme;
}

// ---- Names

namespace {
template <class T> bool readName(const Value& value, const std::vector<T>& entries, const T*& to) {
    // A value that isn't text or names no entry sets the pointer to null, so an earlier style
    // doesn't survive a failed read.
    to = value.kind == Value::Text ? named(entries, value.text) : nullptr;
    return to;
}
} // namespace

// An unknown name is not logged here; the look is then empty, which its bool operator tells.
Look::Look(std::string_view name) : style(named(theme().surfaces, name)) {}

const Motion* motionNamed(std::string_view name) {
    const Motion* motion = named(theme().motions, name);
    if (!motion) logProblem("the theme has no animation \"" + std::string(name) + "\"");
    return motion;
}

bool readValue(const Value& value, Letters& to) {
    return readName(value, theme().letters, to.style);
}
bool readValue(const Value& value, Look& to) {
    return readName(value, theme().surfaces, to.style);
}
const char* valueName(const Letters&) {
    return "letters of the theme";
}
const char* valueName(const Look&) {
    return "a surface of the theme";
}
