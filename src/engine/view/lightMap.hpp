#pragma once
#include "engine/draw/gl.hpp"
#include "engine/view/sight.hpp"

// The distances of all that a light meets first, over the part of the world that is shown.
class LightMap {
public:
    explicit LightMap(int size);

    // Turns it along `way`. True if what it held is of no use then.
    bool aim(const Sight& sight, const glm::vec3& way);
    void open() const; // to be drawn on
    void clear() const;
    void bind(int unit) const;
    glm::ivec2 size() const { return {size_, size_}; }
    const glm::mat4& fromWorld() const { return fromWorld_; }
    // Of the map, which is 2 wide, high and deep, against the world.
    glm::vec3 scale() const { return scale_; }

private:
    int size_;
    float ground_ = 1; // what clear() leaves
    GlTexture depths_;
    GlTarget target_;
    glm::mat4 fromWorld_{1};
    glm::vec3 scale_{1};
};
