#pragma once
#include "engine/data/value.hpp"
#include <glm/glm.hpp>
#include <string>
#include <string_view>

// A picture of data/pictures by its path without ending: "Logos/pl_7". Copies are cheap; the file is decoded
// when it is first drawn, so a list of hundreds costs nothing until it is seen.
class Picture {
public:
    Picture() = default; // no picture
    explicit Picture(std::string_view path);

    const std::string& path() const;
    // Whether there is such a file at all.
    bool exists() const;
    // Width and height in its own units; 0 for no picture.
    glm::vec2 size() const;
    explicit operator bool() const { return number_ != 0; }
    bool operator==(const Picture&) const = default;
    int number() const { return number_; }

private:
    int number_ = 0; // in the table of all pictures that were ever named
};

bool readValue(const Value& value, Picture& to);
const char* valueName(const Picture&);
