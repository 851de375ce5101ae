#pragma once
#include <glm/glm.hpp>
#include <string>
#include <vector>

// How the parts of a model move over some seconds: a step, a door that opens.
struct Clip {
    // Against the part's place at rest.
    struct Key {
        float time = 0;
        glm::vec3 turn{0}; // degrees, about the pivot; first y, then x, then z
        glm::vec3 shift{0};
        float size = 1; // 0 hides the part
        Key towards(const Key& other, float share) const;
    };
    struct Track {
        int part = 0;
        std::vector<Key> keys; // by time
        bool soft = true;      // slows down at its keys; a fan doesn't
        Key at(float time) const;
    };

    std::string name;
    float length = 0; // seconds
    bool loops = false;
    std::vector<Track> tracks;
};
