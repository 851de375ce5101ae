#pragma once
#include "engine/scene/world.hpp"
#include <vector>

class ModelView;
class characterScript;
class mainScript;
class objectScript;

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
    Errand errand = Errand::none;
    Ref<Object> targetObject; // the "Waypoint" of a piece of furniture, or a floor tile
    float actionTimer = 0;    // game seconds that its break has lasted, once it is there

    bool Sits() const { return arrived && errand == Errand::Arbeitsplatz; }
    bool InArmchair() const { return arrived && errand == Errand::Sessel; }

    void GoToObject(Errand amenity); // reserves a free one and sets out; stands up even if there is none
    void RemoveTarget();             // stands up, and frees what it had reserved
    void RecalculatePath();          // walkers do so by themselves whenever walls or furniture have changed

    void made() override;
    void fixedStep() override;

private:
    void SetOut(Errand to, Object& target);
    void ChooseTarget();
    void Stroll();
    bool FindPath();
    void Teleport();
    void Walk(float distance);
    bool IsThere() const;
    void Arrive();
    void Linger(float seconds);
    void StepOnto(const Object& spot);
    void Face(const glm::vec3& point, float share);
    void Animate();

    bool arrived = false;     // sits at its desk or is having its break
    bool pathComplete = true; // false while it waits for its turn to find a path
    std::vector<glm::vec3> path;
    size_t currentWaypoint = 0;
    uint64_t plan = 0; // the edition of the path grid on which the path was found
    glm::vec3 targetPosition{0};
    Ref<objectScript> objectScriptInUse_;
    float fpsTimer = 0; // seconds that it hasn't walked yet: out of sight it takes long strides
    float pause = 0;    // seconds until it looks for a place to stroll to again, having found none

    Ref<ModelView> myRenderer;
    std::string_view clip; // what the figure plays,
    float pace = 1;        // and how fast

    Ref<characterScript> cS_;
    Main<mainScript> mS_;
};
