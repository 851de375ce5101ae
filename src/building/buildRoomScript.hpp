#pragma once
#include "building/autoFurnishing.hpp"
#include "building/construction.hpp"
#include "building/furnishing.hpp"
#include "company/places.hpp"
#include <optional>

class mainScript;

// The room that the player is drawing, resizing or giving a door. Until that door stands, nothing is built
// and nothing is booked.
class buildRoomScript : public Component {
public:
    static constexpr int place = Place::controller;
    static constexpr int groundPrice = 500; // for each unit of a room's area

    std::vector<Template> roomTemplates; // by RoomType
    std::vector<int> preisRooms;         // on top of the ground
    // Outlines; each carries roomPieces.
    Template allowedOutline, refusedOutline, siteOutline;
    Template selectedTileTemplate, doorPreviewTemplate;

    bool autoBuild = false; // new rooms are furnished at once,
    int autoBuildQuali = 0; // and how well: 0 to 2

    Ref<roomScript> myRoomScript; // the room at hand
    // Drawn for it, or still the one in which it stands; none once that is rubbed out.
    std::optional<Cells> outline;
    bool cantCreateRoom = true; // nothing is drawn, or what is drawn may not stand there

    // ---- Ways in; each opens its state
    void NewRoom(int typ);
    void ChangeRaumgroesse(roomScript& room);
    void DoorVerschieben(roomScript& room);

    // ---- The outline
    void SelectWallSize(); // follows the pointer; in every frame
    void Draw(const Cells& cells);
    bool IsRefused() const;    // what is drawn may not stand there
    int GetBuildCosts() const; // of a new room all of it, of a resized one what it grows by
    // What comes on top; none if the room isn't furnished, or there is nothing to furnish yet.
    std::optional<int64_t> GetFurnitureCosts() const;
    void AcceptOutline(); // on to its door
    // Where a room is seen: the outline of the one at hand, or the walls of another.
    std::optional<Cells> OutlineOf(const roomScript& room) const;

    // ---- The door
    void SelectDoor();        // follows the pointer, and a click builds the room; in every frame
    bool doorBlocked = false; // by furniture, where the pointer is
    void BackToOutline();

    // All is as it was before the way in.
    void Cancel();

private:
    enum class Job { newRoom, resize, moveDoor };

    void Begin(Job job, roomScript& room, int state);
    void Show(Ref<Object>& shown, const Template& look, const Cells& cells, glm::ivec2 doorway);
    void Erase(); // what was drawn
    void ShowInTheWay(bool seen, bool red) const;
    bool Furnishes() const;
    void CreateDoor();
    std::optional<glm::ivec2> DoorNear(const glm::vec3& spot) const;
    void Build(glm::ivec2 door);
    void CreateWallEnd();
    void ClearAway();

    Job job_ = Job::newRoom;
    Cells before_;                            // the room as it stood,
    glm::ivec2 doorBefore_{0};                // and its door
    bool presses_ = false;                    // the player, in the building
    std::optional<Cells> earlier_;            // the outline before this press
    std::optional<glm::ivec2> anchor_, door_; // where the drag began; where the door would be
    Furniture inTheWay_;                      // of the outline
    FurnitureList furniture_;                 // that a new room is going to get,
    Random chance_;                           // and what decides about it, the same for every outline
    // What is seen meanwhile: the outline, the fence around the old one, the cell and the door at the
    // pointer.
    Ref<Object> shownOutline_, site_, selectedTile, door;

    Main<mainScript> mS_;
};

// Makes a room of a RoomType that is neither built nor known by an ID yet.
roomScript& MakeRoom(int typ);
