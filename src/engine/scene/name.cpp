/*
 * Keeps each word in one shared table entry and counts its users, so that comparing names is
 * comparing pointers. Making or copying a name adds a user; the last one to go erases the entry.
 */
#include "engine/scene/name.hpp"
#include <unordered_map>

struct Name::Table {
    std::unordered_map<std::string_view, std::unique_ptr<Entry>> entries;
};

// Never destroyed: names in constants outlive everything else.
Name::Table& Name::table() {
    static auto& table = *new Table;
    return table;
}

const Name::Entry* Name::known(std::string_view text) {
    auto found = table().entries.find(text);
    return found == table().entries.end() ? nullptr : found->second.get();
}

Name::Name(std::string_view text) {
    auto& entries = table().entries;
    auto found = entries.find(text);
    if (found == entries.end()) {
        auto entry = std::make_unique<Entry>();
        entry->text = text;
        // The key looks into the entry's own text, which stays where it is while the pointer to it
        // moves into the table.
        std::string_view key = entry->text;
        found = entries.emplace(key, std::move(entry)).first;
    }
    entry_ = found->second.get();
    ++entry_->users;
}

Name::Name(const Name& other) : entry_(other.entry_) {
    ++entry_->users;
}

Name& Name::operator=(const Name& other) {
    // Keeps the count above zero, even when a name is assigned to itself.
    Name old = *this;
    --entry_->users; // `old` still holds it
    entry_ = other.entry_;
    ++entry_->users;
    return *this;
}

Name::~Name() {
    if (--entry_->users == 0) table().entries.erase(entry_->text);
}

const std::string& Name::text() const {
    return entry_->text;
}
