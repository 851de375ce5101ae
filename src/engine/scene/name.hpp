#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

class Object;
template <class T> class Ref;

// The name or the tag of an object: a word that is kept once, however many objects bear it, and knows who
// they are. Made from text with one look-up; keep it in a constant where a name is asked for every frame.
class Name {
public:
    Name() : Name(std::string_view()) {}
    Name(std::string_view text);
    Name(const char* text) : Name(std::string_view(text)) {}
    Name(const std::string& text) : Name(std::string_view(text)) {}
    Name(const Name& other);
    Name& operator=(const Name& other);
    ~Name();

    const std::string& text() const;
    bool empty() const { return text().empty(); }
    bool operator==(const Name& other) const { return entry_ == other.entry_; }

private:
    friend class World;
    struct Entry;
    struct Table;
    static Table& table();
    static const Entry* known(std::string_view text); // none when nobody uses the word

    Entry* entry_;
};

using ObjectList = std::vector<Ref<Object>>;

struct Name::Entry {
    std::string text;
    long users = 0;
    Object* first = nullptr; // the objects of this name, by their number
    Object* last = nullptr;
    std::shared_ptr<ObjectList> tagged; // the objects with this tag, by their number
};
