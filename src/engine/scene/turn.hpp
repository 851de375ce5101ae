#pragma once
#include <glm/glm.hpp>

// The turn that angles in degrees stand for, everywhere in the world: first about y, then x, then z.
glm::mat4 turnBy(const glm::vec3& degrees);
