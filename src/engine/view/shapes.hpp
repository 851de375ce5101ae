#pragma once
#include "engine/view/mesh.hpp"
#include <span>

// Adds simple solids with softened edges to a mesh. They stand on the origin of `place`, y upwards.
class Shapes {
public:
    explicit Shapes(Mesh& mesh) : mesh_(mesh) {}

    glm::mat4 place{1}; // from the shape into the model
    int material = 0;
    int part = 0;
    // Has an underside. The player looks from above and never sees that of what stands still.
    bool closed = false;

    // An outline in x and z, without inward corners, drawn up to a height; without one only its top remains.
    // `round` is how far the edges are taken off; they are shaded as if they were round.
    void prism(std::span<const glm::vec2> outline, float height, float round);
    void box(const glm::vec3& size, float round);
    // The same with really round edges, for large values of `round`: cushions, clothes.
    void pillow(const glm::vec3& size, float round);
    // A ring of points for each pair of radius and height, from the lowest on; sharp where the profile bends
    // sharply.
    void turned(std::span<const glm::vec2> profile, int sides);
    void tube(float radius, float top, float height, float round, int sides);
    void ball(const glm::vec3& radius, int sides); // around the origin
    // An upright rectangle that shows a picture towards -z.
    void picture(glm::vec2 size);

private:
    uint16_t corner(const glm::vec3& place, const glm::vec3& normal);
    void triangle(uint16_t a, uint16_t b, uint16_t c);
    void quad(uint16_t a, uint16_t b, uint16_t c, uint16_t d);
    bool hidesUnderside() const;

    Mesh& mesh_;
};
