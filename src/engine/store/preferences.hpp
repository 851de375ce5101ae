#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <variant>

// What the program remembers of its player between runs: whole numbers, real numbers and texts by key. Kept
// in memory; written to one file, in one go and only if something changed.
class Preferences {
public:
    // Reads the file if there is one. A damaged one is set aside, and whatever can be read of it is kept.
    explicit Preferences(std::filesystem::path file);
    ~Preferences(); // saves

    bool has(std::string_view key) const;
    // The stored value, or `otherwise` if the key is missing or holds another kind.
    int whole(std::string_view key, int otherwise = 0) const;
    float real(std::string_view key, float otherwise = 0) const;
    std::string text(std::string_view key, std::string_view otherwise = "") const;

    void set(std::string_view key, int value);
    void set(std::string_view key, float value);
    void set(std::string_view key, std::string_view value);
    void set(std::string_view key, const char* value) { set(key, std::string_view(value)); }

    // Writes if something changed. False when the disk refused; what is in memory stays, and a later call
    // tries again.
    bool save();

private:
    using Entry = std::variant<int, float, std::string>;
    template <class T> T get(std::string_view key, T otherwise) const;
    void put(std::string_view key, Entry value);
    bool readLine(std::string_view line); // false when it makes no sense

    std::filesystem::path file_;
    std::map<std::string, Entry, std::less<>> entries_;
    bool changed_ = false;
};

Preferences& preferences();
