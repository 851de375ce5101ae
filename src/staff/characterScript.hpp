#pragma once
#include "engine/scene/world.hpp"
#include "staff/person.hpp"
#include <array>

class gameScript;
class mainScript;
class objectScript;
class pathfindScript;
class roomScript;

// Somebody who works in the studio; the player's own character too, who has ID 1, no salary, and can't be
// fired. staff/looks.hpp makes one.
class characterScript : public Component, public Person {
public:
    static constexpr std::string_view tag = "Character", prefix = "CHAR_";

    // After the things of the world, also if loading has made them in another order.
    static constexpr int place = 1;

    static constexpr int player = 1;

    bool female = false;
    int group = -1;                    // 1 to 12; anything lower is none
    std::string NameWithGroup() const; // "(3) Ann Lee"

    bool unzufrieden = false; // the office is below its demands: it works at half speed
    void CalcGehalt();        // yearly: the salary follows the level
    void Gehalt();            // monthly: pays it
    int krank = 0;            // weeks of sickness left
    void UpdateKrank();
    void UpdateSprechblase(); // now and then it says something
    void Fire();              // for a month's salary

    // ---- Work (work.cpp)
    float arbeitsfortschritt = 0; // towards the next work point, 0 to 100
    float want_beduerfniss = 0;   // seconds at the desk since the last break
    bool HasWork() const;         // it sits at its desk, and its room's job gets on by its work
    bool Works() const;           // and nothing keeps it from that
    // What it has learned and not yet gained; only a stored company has any.
    float xp_gamedesign = 0, xp_programmierung = 0, xp_grafik = 0, xp_sound = 0, xp_speed = 0,
          xp_ausdauer = 0, xp_office = 0;

    // ---- Room and desk (deskSearch.cpp)
    int roomID = 0;          // 0 or less: none
    int roomIDmanuell = -1;  // where the player put it
    int arbeitsplatzID = -1; // its desk
    Ref<roomScript> rS_;
    Ref<objectScript> oS_;
    bool isOnWork = false;     // sits at its desk
    bool kiDisable = false;    // stays where the player puts it
    void ChangeRoom(int room); // gives up its desk, and will look for one there; 0 is no room

    // ---- In the player's hand (carrying.cpp)
    bool grabbed = false;
    bool showGrabGUI = false;    // the pointer rests on it
    double shownSince = 0;       // since when it has been carried or pointed at
    void PickUp();               // from wherever it is; opens the state in which the player carries staff
    void FollowPointer(int nth); // as the nth of those who are carried, from 0
    void PlaceObject(glm::ivec2 cell); // puts it down there

    // ---- In the world
    Ref<pathfindScript> pfS_;
    Ref<Object> gfx;                   // the figure
    std::array<float, 2> savedPlace{}; // x and z in the save that it came from
    bool seen = false;                 // the camera shows it
    glm::vec3 OverHead() const { return object().position() + glm::vec3(0, 2, 0); }

    void made() override;
    void start() override;
    void step(float seconds) override;

private:
    void Fall(float seconds);
    void DrawConnection() const;

    bool NeedsBreak() const;
    void Update_Beduerfnisse(float seconds);
    void Work(float seconds);
    Routine WorkOnGame();
    void Train();
    void CreateDevPoint(int kind, float amount);
    float PointOf(Skill skill, int bonus) const;
    int SpecialtyBonus(const gameScript& game) const;
    void GainXpSelect(std::span<const Skill> practised);
    void Gain(Skill skill, float amount);
    void GiveAndResetXP();
    static Skill SkillTaughtIn(const roomScript& room); // none unless a course runs there

    void FindRoom();
    void SucheMeinArbeitsplatz();
    static constexpr float kiInterval = 2; // real seconds
    void KI(float seconds);
    bool WouldWorkAt(const objectScript& desk) const;
    void Claim(objectScript& desk);

    float kiTimer = 0; // seconds since it last looked for a better desk
    Main<mainScript> mS_;
};
