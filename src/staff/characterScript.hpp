#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/world.hpp"
#include <array>
#include <string>

class gameScript;
class mainScript;
class objectScript;
class roomScript;
class textScript;

// What somebody can do, each from 10 to 100.
struct Skills {
    float gamedesign = 10, programmierung = 10, grafik = 10, sound = 10, office = 10, speed = 10,
          ausdauer = 10;
};

// The skills in the order in which the screens show them.
inline constexpr float Skills::*skillFields[] = {
    &Skills::gamedesign, &Skills::programmierung, &Skills::grafik,  &Skills::sound,
    &Skills::office,     &Skills::speed,          &Skills::ausdauer};

// Somebody who works in the studio; the player's own character too, who has ID 1, no salary, and can't be
// fired. Found as "CHAR_" + ID with the tag "Character".
class characterScript : public Component, public Skills {
public:
    static constexpr int player = 1;

    int ID = 0;
    std::string characterName;
    int slot = 0; // look and photo
    Picture fotoSprite;
    int spezialgenre = 0, spezialfeature = 0;

    // What it has learned and not yet gained.
    float xp_gamedesign = 0, xp_programmierung = 0, xp_grafik = 0, xp_sound = 0, xp_speed = 0,
          xp_ausdauer = 0, xp_office = 0;
    int GetLevel() const; // 1 to 10

    int gehalt = 1000; // a month
    int verlangt = 0;  // the office quality it wants
    void CalcGehalt(); // yearly: the salary follows the level
    void Gehalt();     // monthly: pays it

    int krank = 0; // weeks of sickness left
    void UpdateKrank();
    void UpdateSprechblase(); // now and then it says something

    // ---- At work
    int roomID = 0;
    int roomIDmanuell = -1;  // where the player put it
    int arbeitsplatzID = -1; // its desk
    Ref<roomScript> rS_;
    Ref<objectScript> oS_;
    bool isOnWork = false;        // sits at its desk
    float arbeitsfortschritt = 0; // towards the next work point
    float want_beduerfniss = 0;   // grows until it needs a break
    bool kiDisable = false;       // stays where the player puts it
    void RemoveFromArbeitsplatz();

    // ---- In the player's hand
    bool grabbed = false, showGrabGUI = false;
    int group = -1;                    // 1 to 12
    std::array<float, 2> savedPlace{}; // x and z in the save that it came from
    void GUI_Grab(int marked);

    void start() override;

private:
    Main<mainScript> mS_;
    Main<textScript> tS_;
};
