#pragma once
#include "engine/scene/component.hpp"
#include "engine/view/listed.hpp"
#include <string>

// Small things in the air: a kind of data/models/Particles.lua at the place of its object. Kinds that fall
// once, such as dust, end by themselves; lasting ones, such as rain, go on while the object is active.
class Particles : public Component, public Listed<Particles> {
public:
    std::string kind;
    // Removes the object when the last particle is gone.
    bool removesObject = true;

    bool over() const;
    void step(float seconds) override;
};
