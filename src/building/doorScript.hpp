#pragma once
#include "engine/scene/world.hpp"

class mainScript;

// A door that swings: at the speed of the game, so it stands still while that does.
class SwingingDoor : public Component {
public:
    bool IsOpen() const { return isOpen; }

protected:
    void Swing(bool open, std::string_view clip);

private:
    bool isOpen = false;
    int speed_ = 0;
    Main<mainScript> mS_;
};

// The door of a room. It opens for whoever comes near.
class doorAnimScript : public SwingingDoor {
public:
    static constexpr int doorLayer = 11; // of those that the player can move

    // Somebody walks or stands here: doors within reach open. That spares each door a look at every employee.
    static void Approach(const glm::vec3& place);

    void StandOut(bool on); // the pointer rests on it

    void start() override;
    void step(float seconds) override;

private:
    float wanted_ = 0; // seconds that it stays open
};

// The door of a toilet's cubicle. It stands open unless somebody is in there.
class doorWCScript : public SwingingDoor {
public:
    void step(float seconds) override;
};
