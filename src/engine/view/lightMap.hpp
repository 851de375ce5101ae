#pragma once
#include "engine/draw/gl.hpp"
#include "engine/view/sight.hpp"

// The distances of all that a light meets first, over the part of the world that is shown.
class LightMap {
public:
    explicit LightMap(int size);

    // Turns it along `way` and makes it the target of drawing.
    void begin(const Sight& sight, const glm::vec3& way);
    void bind(int unit) const;
    const glm::mat4& fromWorld() const { return fromWorld_; }
    // Of the map, which is 2 wide, high and deep, against the world.
    glm::vec3 scale() const { return scale_; }

private:
    int size_;
    GlTexture depths_;
    GlTarget target_;
    glm::mat4 fromWorld_{1};
    glm::vec3 scale_{1};
};
