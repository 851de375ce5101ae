#pragma once
#include <glm/glm.hpp>

// An upright rectangle. Everything flat is placed in canvas units, origin at the lower left, y upwards.
struct Rect {
    glm::vec2 at{0}; // the lower left corner
    glm::vec2 size{0};

    float left() const { return at.x; }
    float right() const { return at.x + size.x; }
    float bottom() const { return at.y; }
    float top() const { return at.y + size.y; }
    glm::vec2 middle() const { return at + size * 0.5f; }

    bool contains(glm::vec2 point) const {
        return point.x >= at.x && point.y >= at.y && point.x < right() && point.y < top();
    }
    bool empty() const { return size.x <= 0 || size.y <= 0; }
    // The part that both cover; empty if there is none.
    Rect common(const Rect& other) const {
        glm::vec2 low = glm::max(at, other.at), high = glm::min(at + size, other.at + other.size);
        return {low, glm::max(high - low, glm::vec2(0))};
    }
    // Smaller by `edge` on each side; a negative edge makes it larger.
    Rect inset(float edge) const { return {at + edge, size - 2 * edge}; }
    Rect moved(glm::vec2 by) const { return {at + by, size}; }
    bool operator==(const Rect&) const = default;
};
