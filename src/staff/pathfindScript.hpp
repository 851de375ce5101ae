#pragma once
#include "engine/scene/world.hpp"
#include <vector>

class characterScript;
class mainScript;
class objectScript;
class walkwaysScript;

// Where somebody is going. The first ones are the breaks that people take from their desks.
enum class Errand {
    Arcade,
    WC,
    Drink,
    Schrank_High,
    Schrank_Low,
    Sessel,
    Snack,
    Trash,
    Desk, // a chat at any desk
    Kopierer,
    Music,
    Arbeitsplatz, // its own desk
    Random,       // a stroll
    none
};
constexpr int kindsOfBreak = int(Errand::Arbeitsplatz);

// An employee's legs: walks to the desk, to the toilet or just about, and shows what it does there. Nothing
// of it is stored: after loading, everybody sets out anew.
class pathfindScript : public Component {
public:
    static constexpr int place = 1; // with its employee

    Errand errand = Errand::none;

    bool Sits() const { return arrived && errand == Errand::Arbeitsplatz; }

    void GoToObject(Errand amenity); // reserves a free one and sets out; stands up even if there is none
    void RemoveTarget();             // stands up, and frees what it had reserved

    void made() override;
    void step(float seconds) override;

private:
    void ChooseTarget();
    void Stroll();
    void SetOut(Errand to, const glm::vec3& place, Ref<objectScript> piece);
    bool CalcPath();
    void Teleport();
    void Walk(float distance);
    bool IsThere() const;
    void Arrive();
    void Linger(float seconds);
    void StepOnto(const Object& spot);
    void Face(const glm::vec3& point, float share);
    bool IsOnOwnSeat() const;
    std::string_view Clip() const; // that shows what it does
    void Animate(float seconds);

    Ref<objectScript> target_; // none on a stroll
    glm::vec3 targetPosition{0};
    bool arrived = false;  // sits at its desk or is having its break
    float actionTimer = 0; // game seconds that the break has lasted

    std::vector<glm::vec3> path;
    size_t currentWaypoint = 0;
    uint64_t plan_ = 0; // the edition of the path grid on which it was found; 0: none yet
    float pause_ = 0;   // seconds until it looks for a place to stroll to again, having found none

    std::string_view clip_; // what the figure plays,
    float pace_ = 1;        // and how fast

    Ref<characterScript> cS_;
    Main<mainScript> mS_;
    Main<walkwaysScript> walkways_;
};
