#pragma once
#include "engine/data/value.hpp"
#include <glm/glm.hpp>

// A box along the axes. An empty one holds nothing and grows by what is put into it.
struct Box {
    glm::vec3 low{1e9f}, high{-1e9f};

    bool empty() const { return low.x > high.x; }
    glm::vec3 center() const { return (low + high) * 0.5f; }
    glm::vec3 size() const { return high - low; }
    void add(const glm::vec3& point);
    void add(const Box& other);
    // The box around this one after it was moved and turned.
    Box moved(const glm::mat4& by) const;
};

struct Ray {
    glm::vec3 from{0}, along{0, 0, 1}; // `along` has length 1

    // How far along the ray the box begins, or -1 if the ray passes it by.
    float meets(const Box& box) const;
    // The same ray in an object's own space. What it meets there is as far along as in the world.
    Ray inside(const glm::mat4& toWorld) const;
};

// Objects put away at 9000 or further out on any axis are out of the world: not drawn, not hit.
bool parked(const glm::vec3& place);

// Data writes the middle of a box and its size: { 0, 0.5, 0, 1, 1, 0.2 }
bool readValue(const Value& value, Box& to);
const char* valueName(const Box&);
