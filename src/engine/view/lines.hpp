#pragma once
#include "engine/draw/color.hpp"
#include <glm/glm.hpp>

// A ribbon with an arrow at its end over the world: from an employee to the room they belong to. It lasts for
// the frame in which it is drawn. The stripes on it run on by `offset`, in lengths of one stripe.
void worldLine(const glm::vec3& from, const glm::vec3& to, const Color& color, float width = 18,
               float offset = 0);
