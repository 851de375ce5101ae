#pragma once
#include "rooms/job.hpp"
#include "rooms/roomJobs.hpp"
#include "rooms/roomType.hpp"
#include <string>

class mainScript;
class objectScript;

// A room of the studio, where its staff work on one job at a time.
class roomScript : public Component, public RoomJobs {
public:
    static constexpr std::string_view tag = "Room", prefix = "ROOM_";
    static constexpr int bossOffice = 1; // stands in every building

    int ID = 0;
    int typ = RoomType::office;
    void CreateNewRoom(); // draws its ID and names its object

    std::string roomName; // that the player gave it, or none
    const std::string& ShownName() const;
    void Rename(const std::string& name);

    // ---- On the grid
    bool placed = false;                          // built, not just being drawn
    int posX = 0, posZ = 0, sizeX = 0, sizeZ = 0; // a corner, and how far the opposite one is from it
    int doorX = 0, doorZ = 0;
    std::vector<Ref<objectScript>> objectScripts; // its furniture; each piece enters itself
    glm::vec3 Centre() const;                     // on the floor

    // ---- Its staff
    bool TakesStaff() const; // people work in rooms of its kind
    int amountWorkers = 0;   // who belong to it
    bool lock = false;       // its staff stay where the player put them
    bool pause = false;      // nobody works in it
    int CountDesks() const;
    void GetAnzahlWorker();      // counts them anew
    void RoomZuweisen(int from); // takes over all staff of that room

    // ---- Its job
    Ref<Job> job;                     // what its slots name; found anew in every frame
    const JobKind* jobKind = nullptr; // of its slot
    // The job, if it is of that class. A game in a production room only has its copies made there.
    template <class Kind> Ref<Kind> JobAs() const { return dynamic_cast<Kind*>(job.get()); }
    bool IsOnWork() const;      // it has any
    bool IsGameWaiting() const; // a finished game waits in it for its release
    void LinkJobs();            // finds what its slots name, and frees those whose job is gone
    // The WorkPointKind that its staff can make now, or none. For a game it is gameplay, which stands for all
    // five.
    int WorkKind() const;

    // ---- With other rooms
    int suppDev = -1;      // the development room that it helps; it holds copies of that room's slots
    int koordinieren = -1; // of an office: the room whose work it coordinates
    Ref<roomScript> suppDevRoomS_, koordinierenRoomS_;
    float koordinierenBonus_Speed = 0; // percent that an office adds to the speed of its staff
    void SupportDevelopment(roomScript& helper);
    void DeleteSuppDev();
    void Koordinieren(roomScript& office);
    void DeleteKoordinieren();
    void TauscheArbeitMitRoom(roomScript& other); // their jobs change places

    // ---- Production rooms
    int produktionsMenge = 0, produziert = 0; // copies ordered, and made so far
    bool nachproduzieren = false;             // makes more once they are sold
    void SetProduktion(const Job& game, int copies, bool again);
    void EndProduction();

    // ---- Warehouses and server rooms
    int lagerplatz = 0, lagerplatzVerbraucht = 0;   // copies that fit in, and that lie there
    int serverkapazitaet = 0, serverVerbraucht = 0; // players online, at most and this week
    bool serverOffline = false;
    void CountCapacities();
    void Monatskosten_Room();

    // ---- On the screen
    bool showOptions = false; // its options are open, and the game waits
    void KlickOnMainButton(); // opens or closes them
    static void CloseAllOptions();
    static bool ShowsAnyOptions();

    void start() override;
    void step(float seconds) override;

private:
    void ConnectionLines() const;
    void KeepCoordinating();
    void KeepSupporting();
    void GetKoordinierenBonus_Speed(); // works it out anew
    float OfficeSkill() const;         // of whoever is at work here first
    static void FindAllSuppDevs();

    float calcAmountWorkerTimer = 0;

    Main<mainScript> mS_;
};

Walk<roomScript> Rooms(); // of the studio
int CountRooms(int typ);
// The room for which the open dialog was opened; none if it is gone.
Ref<roomScript> SelectedRoom();
// A room of this RoomType without a job, for a project that has lost its own.
Ref<roomScript> IdleRoom(int typ);
