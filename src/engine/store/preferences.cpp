/*
 * Keeps settings in a sorted map and mirrors them in a text file. The constructor reads the lines
 * straight into entries_; getters and setters touch memory only, and put raises changed_ when a
 * value differs. save writes the whole map through replaceFile and lowers changed_ only on
 * success, so the next save, at the latest the one in the destructor, tries a failed write again.
 */
#include "engine/store/preferences.hpp"
#include "engine/log.hpp"
#include "engine/store/files.hpp"
#include <charconv>
#include <optional>

// One line for each entry, its kind first, so that a damaged line costs only itself:
//
//     whole "LoadGame" 99
//     real "volume" 0.5
//     text "playerName" "Ann \"Ace\" Lee"

namespace {

// A line break becomes a backslash and an n, since the constructor splits entries at real line
// breaks. takeQuoted undoes this.
std::string inQuotes(std::string_view text) {
    std::string result = "\"";
    for (char c : text) {
        if (c == '"' || c == '\\') result += '\\';
        if (c == '\n')
            result += "\\n";
        else
            result += c;
    }
    return result + '"';
}

// Takes a quoted text and the blank behind it off the front of the line.
std::optional<std::string> takeQuoted(std::string_view& line) {
    if (!line.starts_with('"')) return {};
    std::string result;
    for (size_t i = 1; i < line.size(); ++i) {
        if (line[i] == '"') {
            // The line is shortened only once the closing quote is found; without one it stays as
            // it was and the answer is none.
            line.remove_prefix(i + 1);
            if (line.starts_with(' ')) line.remove_prefix(1);
            return result;
        }
        if (line[i] != '\\')
            result += line[i];
        else if (++i < line.size())
            result += line[i] == 'n' ? '\n' : line[i];
    }
    return {};
}

// The text must be used up to its last character: 12x, a blank in front, an empty text and a
// number too large for T all give none.
template <class T> std::optional<T> number(std::string_view text) {
    T value{};
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (error != std::errc() || end != text.data() + text.size()) return {};
    return value;
}

// The digits read back as exactly the same value, whatever the locale.
template <class T> std::string written(T value) {
    char buffer[32];
    return {buffer, std::to_chars(buffer, std::end(buffer), value).ptr};
}

} // namespace

Preferences::Preferences(std::filesystem::path file) : file_(std::move(file)) {
    std::error_code error;
    if (!std::filesystem::exists(file_, error)) return;
    std::optional<std::string> content = readFile(file_);
    bool sound = content.has_value();
    std::string_view rest = content ? *content : std::string_view();
    // readLine stands before the && so that the lines after a bad one are still read.
    for (size_t end; (end = rest.find('\n')) != rest.npos; rest.remove_prefix(end + 1))
        sound = readLine(rest.substr(0, end)) && sound;
    sound = sound && rest.empty(); // a last line without its end was cut off, and what it says may be wrong
    if (sound) return;

    std::filesystem::path aside = file_;
    aside += ".damaged";
    // Moved away first, because save below writes the readable entries under the old name.
    std::filesystem::rename(file_, aside, error);
    logProblem("the preferences were damaged; the old file is now " + aside.string());
    // Reading doesn't raise this, and without it save would return at once.
    changed_ = true;
    save();
}

Preferences::~Preferences() {
    save();
}

bool Preferences::readLine(std::string_view line) {
    std::string_view kind = line.substr(0, line.find(' '));
    // From whole "LoadGame" 99 this leaves "LoadGame" 99, and takeQuoted then leaves 99 for
    // number. A line without a blank is all kind, and the min keeps the cut within it.
    line.remove_prefix(std::min(line.size(), kind.size() + 1));
    std::optional<std::string> key = takeQuoted(line);
    if (!key) return false;
    auto keep = [&](auto value) {
        if (value) entries_[*key] = *value;
        return value.has_value();
    };
    if (kind == "whole") return keep(number<int>(line));
    if (kind == "real") return keep(number<float>(line));
    // A text with something behind it is kept, yet its line counts as damaged.
    if (kind == "text") return keep(takeQuoted(line)) && line.empty();
    return false;
}

bool Preferences::has(std::string_view key) const {
    return entries_.contains(key);
}

template <class T> T Preferences::get(std::string_view key, T otherwise) const {
    auto found = entries_.find(key);
    // get_if gives null for another kind, so a whole number asked for as a real one yields
    // otherwise and is not converted.
    const T* value = found == entries_.end() ? nullptr : std::get_if<T>(&found->second);
    return value ? *value : otherwise;
}

int Preferences::whole(std::string_view key, int otherwise) const {
    return get(key, otherwise);
}

float Preferences::real(std::string_view key, float otherwise) const {
    return get(key, otherwise);
}

std::string Preferences::text(std::string_view key, std::string_view otherwise) const {
    return get(key, std::string(otherwise));
}

void Preferences::set(std::string_view key, int value) {
    put(key, value);
}

void Preferences::set(std::string_view key, float value) {
    put(key, value);
}

void Preferences::set(std::string_view key, std::string_view value) {
    put(key, std::string(value));
}

void Preferences::put(std::string_view key, Entry value) {
    auto found = entries_.find(key);
    if (found != entries_.end() && found->second == value) return;
    entries_.insert_or_assign(std::string(key), std::move(value));
    changed_ = true;
}

bool Preferences::save() {
    if (!changed_) return true;
    std::string content;
    for (const auto& [key, entry] : entries_) {
        if (auto whole = std::get_if<int>(&entry))
            content += "whole " + inQuotes(key) + ' ' + written(*whole) + '\n';
        if (auto real = std::get_if<float>(&entry))
            content += "real " + inQuotes(key) + ' ' + written(*real) + '\n';
        if (auto text = std::get_if<std::string>(&entry))
            content += "text " + inQuotes(key) + ' ' + inQuotes(*text) + '\n';
    }
    changed_ = !replaceFile(file_, content);
    return !changed_;
}

Preferences& preferences() {
    // Built at the first call and destroyed when the program ends normally, which brings the last
    // save.
    static Preferences ours(userFolder() / "preferences.txt");
    return ours;
}
