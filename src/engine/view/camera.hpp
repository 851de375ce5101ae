#pragma once
#include "engine/scene/component.hpp"
#include "engine/view/box.hpp"
#include "engine/view/listed.hpp"
#include "engine/view/sight.hpp"

// Looks at the world from its object's place along its object's z axis, without perspective: x points right,
// y up, z away from the viewer. Pixels count from the lower left of the screen. All of it holds without a
// window.
class Camera : public Component, public Listed<Camera> {
public:
    float size = 10;   // half the height of what it shows, in world units
    bool draws = true; // several cameras may exist; the oldest active one that draws is what the player sees

    // The camera the player looks through, or none.
    static const Camera* current();

    // Where a point of the world appears: x and y in pixels, z its distance in front of the camera.
    glm::vec3 project(const glm::vec3& point) const;
    // The way back: the point behind a pixel at a distance in front of the camera.
    glm::vec3 pointAt(glm::vec2 pixel, float distance) const;
    // Everything behind a pixel. Begins well behind the camera: zoomed out, the lowest rows of the screen
    // show ground that lies beneath the camera's own plane.
    Ray ray(glm::vec2 pixel) const;
    // Whether a part of the box is on the screen.
    bool sees(const Box& box) const;

    Sight sight() const;

    // ---- Called by the world
    void moved() override { known_ = false; }

private:
    mutable glm::mat4 fromWorld_{1}; // as it is in a sight
    mutable bool known_ = false;     // since the camera has moved last
};
