/*
 * Grows, moves and hit-tests boxes along the axes, and reads them from data. An empty box has
 * `low` above `high`, so the first point added sets both corners. A ray and a box must be in the
 * same space when they are tested, which is what Ray::inside prepares.
 */
#include "engine/view/box.hpp"
#include "engine/data/readValue.hpp"

void Box::add(const glm::vec3& point) {
    low = glm::min(low, point);
    high = glm::max(high, point);
}

void Box::add(const Box& other) {
    low = glm::min(low, other.low);
    high = glm::max(high, other.high);
}

Box Box::moved(const glm::mat4& by) const {
    if (empty()) return *this;
    glm::vec3 half = size() * 0.5f, middle = glm::vec3(by * glm::vec4(center(), 1));
    // Absolute values add up the furthest reach of the corners: half sizes of 1, turned by 45
    // degrees about y, reach about 1.41 on x and z.
    glm::vec3 reach = glm::abs(glm::vec3(by[0])) * half.x + glm::abs(glm::vec3(by[1])) * half.y +
                      glm::abs(glm::vec3(by[2])) * half.z;
    return {middle - reach, middle + reach};
}

float Ray::meets(const Box& box) const {
    float enters = 0, leaves = 1e9f;
    for (int axis = 0; axis < 3; ++axis) {
        // Parallel to these two sides, the ray is between them all the way or never; dividing
        // would give no usable distance.
        if (along[axis] == 0) {
            if (from[axis] < box.low[axis] || from[axis] > box.high[axis]) return -1;
            continue;
        }
        float one = (box.low[axis] - from[axis]) / along[axis];
        float other = (box.high[axis] - from[axis]) / along[axis];
        // From z = -5 along z, a box from -1 to 1 gives 4 and 6, so the result is 4. A ray that
        // begins inside gets 0.
        enters = glm::max(enters, glm::min(one, other));
        leaves = glm::min(leaves, glm::max(one, other));
    }
    return enters <= leaves ? enters : -1;
}

Ray Ray::inside(const glm::mat4& toWorld) const {
    const glm::mat4 fromWorld = glm::inverse(toWorld);
    // The direction isn't normalized again, which keeps distances equal to those in the world.
    return {fromWorld * glm::vec4(from, 1), fromWorld * glm::vec4(along, 0)};
}

bool parked(const glm::vec3& place) {
    return glm::any(glm::greaterThanEqual(glm::abs(place), glm::vec3(9000)));
}

bool readValue(const Value& value, Box& to) {
    std::vector<float> numbers;
    // On failure `to` stays untouched.
    if (!readValue(value, numbers) || numbers.size() != 6) return false;
    glm::vec3 middle{numbers[0], numbers[1], numbers[2]}, half{numbers[3], numbers[4], numbers[5]};
    half *= 0.5f;
    to = {middle - half, middle + half};
    return true;
}

const char* valueName(const Box&) {
    return "{ x, y, z, width, height, depth }";
}
