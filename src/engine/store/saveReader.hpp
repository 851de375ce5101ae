#pragma once
#include "engine/store/saveFormat.hpp"
#include <cstring>
#include <stdexcept>
#include <string_view>
#include <unordered_map>

// Asked for a value that the file doesn't hold, or holds in another form.
struct NotInSave : std::runtime_error {
    using std::runtime_error::runtime_error;
};

// The values of a save file by their tags. Any bytes may come in: they are checked whole before the first
// value goes out.
//
//     SaveReader reader(readFile(file).value_or(""));
//     if (reader.damage().empty()) money = reader.get<long>("money");
class SaveReader {
public:
    explicit SaveReader(std::string content);
    SaveReader(const SaveReader&) = delete;

    // Why the file can't be trusted; empty for a sound one. What stands before the damage can still be read,
    // so that the player sees which company it was.
    const std::string& damage() const { return damage_; }

    bool has(std::string_view tag) const { return entries_.contains(tag); }
    // Whether the tag holds a T; and how many, if T is a list.
    template <class T> bool holds(std::string_view tag) const { return find<T>(tag) != nullptr; }
    int count(std::string_view tag) const;

    // Throws NotInSave unless the tag holds a T.
    template <class T> T get(std::string_view tag) const {
        const Entry* entry = find<T>(tag);
        if (!entry) refuse(tag);
        const char* at = entry->value;
        if constexpr (SaveFormat::List<T>) {
            T list(size_t(take<int32_t>(at)));
            for (size_t i = 0; i < list.size(); ++i)
                list[i] = take<typename T::value_type>(at);
            return list;
        } else
            return take<T>(at);
    }

private:
    struct Entry {
        SaveFormat::Kind kind;
        bool list;
        const char* value;
    };

    template <class T> const Entry* find(std::string_view tag) const {
        auto found = entries_.find(tag);
        if (found == entries_.end()) return nullptr;
        const Entry& entry = found->second;
        bool fits;
        if constexpr (SaveFormat::List<T>)
            fits = entry.list && entry.kind == SaveFormat::kindOf<typename T::value_type>();
        else
            fits = !entry.list && entry.kind == SaveFormat::kindOf<T>();
        return fits ? &entry : nullptr;
    }
    // The values were measured when the file was opened, so reading them needs no more checks.
    template <class T> static T take(const char*& at) {
        if constexpr (std::is_same_v<T, std::string>)
            return takeText(at);
        else if constexpr (std::is_same_v<T, bool>)
            return *at++ != 0;
        else {
            T value;
            std::memcpy(&value, at, sizeof value);
            at += sizeof value;
            return value;
        }
    }
    static std::string takeText(const char*& at);
    [[noreturn]] void refuse(std::string_view tag) const;

    std::string content_;
    std::string damage_;
    std::unordered_map<std::string_view, Entry> entries_;
};
