#pragma once
#include "engine/scene/world.hpp"
#include "rooms/roomJobs.hpp"
#include "rooms/roomType.hpp"
#include <string>

class mainScript;

// A room of the studio, where its staff work on one job at a time. Found as "ROOM_" + ID with the tag "Room".
class roomScript : public Component, public RoomJobs {
public:
    static constexpr int bossOffice = 1; // stands in every building

    int ID = 0;
    int typ = RoomType::office;
    std::string roomName;
    int koordinieren = -1;                        // of an office: the room whose work it coordinates
    int suppDev = -1;                             // the development room that it helps
    int posX = 0, posZ = 0, sizeX = 0, sizeZ = 0; // the cells that it covers
    int doorX = 0, doorZ = 0;

    int amountWorkers = 0;
    bool lock = false;  // its staff stay where the player put them
    bool pause = false; // nobody works in it

    // ---- Production rooms
    int produktionsMenge = 0, produziert = 0; // copies ordered, and made so far
    bool nachproduzieren = false;             // makes more once they are sold

    bool IsOnWork() const; // it has any job
    void ChancelProject(); // removes what it was developing

    // ---- Warehouses and server rooms
    int lagerplatz = 0, lagerplatzVerbraucht = 0;   // copies that fit in, and that lie there
    int serverkapazitaet = 0, serverVerbraucht = 0; // players online, at most and this week
    bool serverOffline = false;
    void Monatskosten_Room();

    // ---- On the screen
    bool showOptions = false; // its options are open, and the game waits
    void KlickOnMainButton(); // opens them
    // What its panel shows, running after the points of its game.
    float showGameplay = 0, showGrafik = 0, showSound = 0, showTechnik = 0, showBugs = 0;

private:
    Main<mainScript> mS_;
};
