#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/world.hpp"
#include <array>
#include <string>

class gameScript;
class mainScript;
class objectScript;
class pathfindScript;
class roomScript;
struct Occupation;

// What somebody can do, each from 10 to 100.
struct Skills {
    float gamedesign = 10, programmierung = 10, grafik = 10, sound = 10, office = 10, speed = 10,
          ausdauer = 10;
};
using Skill = float Skills::*;

// The skills in the order in which the screens show them.
inline constexpr Skill skillFields[] = {&Skills::gamedesign, &Skills::programmierung, &Skills::grafik,
                                        &Skills::sound,      &Skills::office,         &Skills::speed,
                                        &Skills::ausdauer};

// Somebody who works in the studio; the player's own character too, who has ID 1, no salary, and can't be
// fired. Found as "CHAR_" + ID with the tag "Character". staff/looks.hpp makes one.
class characterScript : public Component, public Skills {
public:
    static constexpr int player = 1;

    // ---- Who it is
    int ID = 0;
    std::string characterName;
    int slot = 0; // look and photo
    bool female = false;
    Picture fotoSprite;
    int spezialgenre = 0, spezialfeature = 0;
    int quality = 0;                   // taken over from the applicant; decides nothing
    int group = -1;                    // 1 to 12; anything lower is none
    bool toggle = false;               // ticked in a list of the staff
    std::string NameWithGroup() const; // "(3) Ann Lee"

    int gehalt = 1000;        // a month
    int verlangt = 0;         // the office quality it wants
    bool unzufrieden = false; // and doesn't get: it works at half speed
    void CalcGehalt();        // yearly: the salary follows the level
    void Gehalt();            // monthly: pays it

    int krank = 0; // weeks of sickness left
    void UpdateKrank();
    void UpdateSprechblase(); // now and then it says something

    // Gives up its desk and whatever else it was using, and is gone.
    void LeaveCompany();

    // ---- Experience (experience.cpp)
    // What it has learned and not yet gained; only a stored company has any between two work points.
    float xp_gamedesign = 0, xp_programmierung = 0, xp_grafik = 0, xp_sound = 0, xp_speed = 0,
          xp_ausdauer = 0, xp_office = 0;
    int GetLevel() const;                                      // 1 to 10
    void GainXpSelect(std::initializer_list<Skill> practised); // perhaps a little in one of them
    void GainXPTraining(float amount);
    Skill SkillTaughtIn(const roomScript& room) const; // none unless a course runs there

    // ---- Room and desk (deskSearch.cpp)
    int roomID = 0;          // 0 or less: none
    int roomIDmanuell = -1;  // where the player put it
    int arbeitsplatzID = -1; // its desk
    Ref<roomScript> rS_;
    Ref<objectScript> oS_;
    bool isOnWork = false;  // sits at its desk
    bool kiDisable = false; // stays where the player puts it
    bool IsAtDesk() const;  // sits, and both desk and room are still there
    void FindRoom();
    void RemoveFromArbeitsplatz(); // leaves desk and room
    void ChangeRoom(int room);     // stands up as well, and will look for a desk there; 0 is none

    // ---- Work (work.cpp)
    float arbeitsfortschritt = 0;             // towards the next work point, 0 to 100
    float want_beduerfniss = 0;               // seconds at the desk since the last break
    bool HasWork() const;                     // its room has a job that gets on by its work
    void CreateDevPoint(int kind, int bonus); // makes a point of a WorkPointKind for that job

    // ---- In the player's hand (carrying.cpp)
    bool grabbed = false;
    bool showGrabGUI = false;  // the pointer rests on it
    void PickUp();             // from wherever it is; opens the state in which the player carries staff
    void GUI_Grab(int marked); // its card, if it is the only one that is carried or pointed at

    // ---- In the world
    Ref<pathfindScript> pfS_;
    Ref<Object> gfx;                   // the figure
    std::array<float, 2> savedPlace{}; // x and z in the save that it came from
    bool Seen() const;                 // the camera shows it
    // In pixels; far off the screen while it isn't seen.
    glm::vec3 screenPos{-1000}, screenPosIcon{-1000};

    void made() override;
    void start() override;
    void step(float seconds) override;

private:
    void FindOnScreen();
    bool HideWhileBuilding();
    void Fall(float seconds);

    void GiveAndResetXP();

    void SucheMeinArbeitsplatz();
    void KI(float seconds);
    void Claim(objectScript& desk);

    bool NeedsBreak() const;
    void Update_Beduerfnisse(float seconds);
    void Work(float seconds);
    void Complete(const Occupation& occupation);
    int SpecialtyBonus(const gameScript& game) const;
    Routine WorkOnGame(int bonus);
    void LeaveFinishedTraining();

    void FollowPointer();
    void PlaceObject();
    void DrawConnection() const;

    glm::vec3 orgPosition{0}; // where it stood when building began
    float showInfoTimer = 0;  // seconds that it has been carried or pointed at
    float kiTimer = 0;        // seconds since it last looked for a better desk
    Main<mainScript> mS_;
};
