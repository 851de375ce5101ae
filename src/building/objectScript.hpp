#pragma once
#include "engine/scene/world.hpp"

class mainScript;
class roomScript;

// What a piece of furniture is good for; set on its template.
struct ObjectUses {
    bool isDesk = false, isArzt = false, isArcade = false, isProduktion = false, isServer = false,
         isLagerplatz = false, isHeizung = false, isVentilator = false, isTrash = false, isPflanze = false,
         isFeuerloescher = false, isDrink = false, isSessel = false, isSchrankHigh = false,
         isSchrankLow = false, isFreezer = false, isWC = false;
};

// A placed piece of furniture or a machine. Found as "OBJECT_" + ID with the tag "Object".
class objectScript : public Component, public ObjectUses {
public:
    int ID = 0;
    int typ = 0; // ObjectKind: its place in the catalogue + 1
    int roomID = 0;
    int posX = 0, posZ = 0, rot = 0; // its cell, and how it is turned
    int selObj = 0;                  // what the player bought
    float arbeitsfortschritt = 0;    // of a machine
    int quality = 0;                 // what it adds to the office
    int workerID = -1;               // who sits at this desk

    void Monatskosten_Objekte();
    // Draws what hangs over it; true while a machine can be seen at work, and so be heard.
    bool RenderGUI();

private:
    Main<mainScript> mS_;
};
