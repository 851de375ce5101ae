#pragma once
#include "engine/scene/component.hpp"
#include <set>
#include <string_view>

// Hands over what the game notes in the preferences when something is achieved. There is one, and it outlives
// the scenes.
class StoreArc : public Component {
public:
    void Unlock();

    void made() override;
    void start() override;
    void step(float seconds) override;

private:
    float timer_ = 0;
    std::set<std::string_view> reported_; // in this run
};
