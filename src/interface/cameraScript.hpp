#pragma once
#include "engine/scene/world.hpp"
#include "engine/view/camera.hpp"

class mainScript;

// Moves the camera over a building: keys, the edges of a full screen, two fingers, the wheel. It sits on the
// object "Camera".
class cameraScript : public Component {
public:
    static constexpr float height = 15, nearest = 5, farthest = 25;

    static void GlideTo(const glm::vec3& place); // until that is in the middle of the screen
    static void JumpTo(const glm::vec3& place);
    static bool ShowsWell(const glm::vec3& place); // not only at the edge of the screen

    // Glides there; other movement waits until it has arrived.
    glm::vec3 moveTo{0};
    bool moveToBool = false;

    void step(float seconds) override;

private:
    void Glide(float seconds);
    void Pan(float seconds);
    void Zoom(float seconds);
    void Limits();
    void SetCameraLimits();

    glm::vec2 speed_{0};               // to the right and up, in units a second
    glm::vec2 lowest_{0}, highest_{0}; // of x and z
    Main<mainScript> mS_;
};
