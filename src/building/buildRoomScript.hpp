#pragma once
#include "building/construction.hpp"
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
    bool cantCreateRoom = true;   // nothing is drawn, or what is drawn may not stand there

    // ---- Ways in; each opens its state
    void NewRoom(int typ);
    void ChangeRaumgroesse(roomScript& room);
    void DoorVerschieben(roomScript& room);

    // ---- The outline
    void SelectWallSize(); // follows the pointer; in every frame
    void Draw(const Cells& cells);
    bool HasOutline() const;   // drawn, or still the one in which it stood; not once that is rubbed out
    int GetBuildCosts() const; // of a new room all of it, of a resized one what it grows by
    void AcceptOutline();      // on to its door

    // ---- The door
    void SelectDoor(); // follows the pointer, and a click builds the room; in every frame
    void BackToOutline();

    // All is as it was before the way in.
    void Cancel();

private:
    enum class Job { newRoom, resize, moveDoor };

    void Begin(Job job, roomScript& room, int state);
    void ShowOutline(Ref<Object>& outline, const Template& look, glm::ivec2 doorway);
    void Erase(); // what was drawn
    void CreateDoor();
    std::optional<glm::ivec2> DoorNear(const glm::vec3& spot) const;
    void Build(glm::ivec2 door);
    void CreateWallEnd();
    void ClearAway();

    Job job_ = Job::newRoom;
    Cells before_;                            // the room as it stood,
    glm::ivec2 doorBefore_{0};                // and its door
    std::optional<Cells> earlier_;            // the outline before this press
    std::optional<glm::ivec2> anchor_, door_; // where the drag began; where the door would be
    // What is seen meanwhile: the outline, the fence around the old one, the cell and the door at the
    // pointer.
    Ref<Object> outline_, site_, selectedTile, door;

    Main<mainScript> mS_;
};

// Makes a room of a RoomType that is neither built nor known by an ID yet.
roomScript& MakeRoom(int typ);
