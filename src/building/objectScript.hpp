#pragma once
#include "engine/scene/world.hpp"
#include "engine/view/box.hpp"

class mainScript;
class roomScript;

// What a piece of furniture is good for; set on its template.
struct ObjectUses {
    bool isDesk = false;
    // Where the staff spend a break: games, toilet, drinks, snacks, music, armchair, waste bin, copier,
    // cupboards.
    bool isArcade = false, isWC = false, isDrink = false, isSnack = false, isMusic = false, isSessel = false,
         isTrash = false, isKopierer = false, isSchrankHigh = false, isSchrankLow = false;
    // What they only want to have around: first aid, radiator, fan, plant, extinguisher, freezer.
    bool isArzt = false, isHeizung = false, isVentilator = false, isPflanze = false, isFeuerloescher = false,
         isFreezer = false;
    bool isProduktion = false, isServer = false, isLagerplatz = false; // press, server, shelf
};

// Where a piece of furniture may stand and what room it takes; set on its template.
struct ObjectShape {
    bool onlyOnWall = false;  // needs a wall, and turns its back to it
    bool onWallFlach = false; // hangs flat on that wall, so other furniture may stand before it
    bool onFloor = false;     // a rug: lies under everything and is in nobody's way
    // Both around its own cell, before it is turned. Their height doesn't count.
    Box footprint; // what no other piece and no wall may share
    Box solid;     // what nobody walks through: the desk without its chair; empty for rugs and pictures
};

// A piece of furniture or a machine. What comes with the building, as the desk in the boss's office does,
// bears a tag of its own: it is used like any other and is listed by its room, but is neither counted, saved
// nor sold.
class objectScript : public Component, public ObjectUses, public ObjectShape {
public:
    static constexpr std::string_view tag = "Object", prefix = "OBJECT_", tagBuiltIn = "Fixture";
    static int Kinds();              // how many there are: each has its line in the texts
    static constexpr int layer = 13; // of its looks, by which the player picks it up

    int ID = 0;
    int typ = 0;    // its kind: its place in the catalogue + 1
    int selObj = 0; // its place in the catalogue
    int roomID = 0; // 0 in the hall
    Ref<roomScript> rS_;
    int posX = 0, posZ = 0, rot = 0; // its cell, and how it is turned, in degrees
    bool placed = false;             // not while it hangs on the pointer

    int price = 0;
    int unlocks = 0;      // of a boss's desk: how many the studio needs to buy it
    int quality = 0;      // what it adds to the office
    float bonusSpeed = 0; // of a workplace: the percent of each work point that it spares
    int capacity = 0; // copies that a shelf holds or a press makes at a time; players that a server serves
    int upkeep = 0;   // a month

    // ---- Written by the staff
    int workerID = -1;     // who works at this desk
    bool inUse = false;    // somebody is going to spend a break here,
    bool occupied = false; // and has arrived

    // Where people walk to, and at a desk the seat. They take its place and its yaw, and look along its z.
    // None where nobody has any business.
    Ref<Object> Waypoint() const { return object().child("Waypoint"); }

    // `footprint` and `solid` as they lie in the building.
    Box Covers() const { return footprint.empty() ? footprint : footprint.moved(object().toWorld()); }
    Box Blocks() const { return solid.empty() ? solid : solid.moved(object().toWorld()); }

    bool IsBossDesk() const { return unlocks > 0; }
    bool IsTrainingDesk() const { return typ >= 55 && typ <= 57; }
    int ResaleValue() const { return price / 2; }
    void StandOut(bool on) const; // puts it on the highlight's layer

    // Stands it on a cell and files it into its room. It gets an ID unless it has one of its own.
    void SetObjectAtLoading(int x, int z, float rotation, int room);
    void TurnTo(int rotation);

    // ---- Presses and servers
    float arbeitsfortschritt = 0; // of the batch that a press is making, to 100
    bool playAnim = false;        // it worked in this frame
    void Monatskosten_Objekte();
    // Whether it can be seen at work, and so be heard.
    bool RenderGUI() const;

    void start() override;

private:
    void FindRoomScript();

    Main<mainScript> mS_;
};

// Furniture that moves by itself stands still in a paused game, and whenever the player wants that.
void SetAnimationsForObject(Object& piece);
void SetAnimationsForObjects();

// Calls `visit` with every piece that stands in the building, bought or built in.
template <class Visit> void EachPlacedObject(Visit&& visit) {
    for (const std::string_view tag : {objectScript::tag, objectScript::tagBuiltIn})
        for (objectScript& piece : world().tagged<objectScript>(tag))
            if (piece.placed) visit(piece);
}
