#include "building/buildRoomScript.hpp"
#include "building/furnishing.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "engine/ui/ui.hpp"
#include "interface/controlsBridge.hpp"
#include "interface/overWorld.hpp"
#include "interface/tutorialScript.hpp"
#include "rooms/roomScript.hpp"

using B = buildRoomScript;
static const auto known = component<B>()
                              .data<&B::roomTemplates, &B::preisRooms, &B::allowedOutline, &B::refusedOutline,
                                    &B::siteOutline, &B::selectedTileTemplate, &B::doorPreviewTemplate>();

namespace {

constexpr Cells nowhere{{0, 0}, {0, 0}}; // off the site

int AreaOf(const Cells& cells) {
    return cells.extent().x * cells.extent().y;
}

void SetCells(roomScript& room, const Cells& cells) {
    room.posX = cells.low.x;
    room.posZ = cells.low.y;
    room.sizeX = cells.extent().x;
    room.sizeZ = cells.extent().y;
}

void Remove(const Ref<Object>& object) {
    if (object) object->destroy();
}

bool HoldsFurniture(glm::ivec2 cell) {
    bool holds = false;
    EachPlacedObject([&](const objectScript& piece) {
        holds |= piece.object().active() && glm::ivec2(piece.posX, piece.posZ) == cell;
    });
    return holds;
}

} // namespace

roomScript& MakeRoom(int typ) {
    return *Main<buildRoomScript>()->roomTemplates.at(size_t(typ)).make().get<roomScript>();
}

// ---- Ways in

void buildRoomScript::Begin(Job job, roomScript& room, int state) {
    job_ = job;
    myRoomScript = room;
    before_ = CellsOf(room);
    doorBefore_ = {room.doorX, room.doorZ};
    cantCreateRoom = true;
    anchor_.reset();
    earlier_.reset();
    mS_->menuState = state;
}

void buildRoomScript::NewRoom(int typ) {
    roomScript& room = MakeRoom(typ);
    room.CreateNewRoom();
    Begin(Job::newRoom, room, MenuState::drawingRoom);
}

void buildRoomScript::ChangeRaumgroesse(roomScript& room) {
    Begin(Job::resize, room, MenuState::resizingRoom);
    RemoveMyWalls(room);
    RemoveMyFloor(room);
    ClearMapArray(room);
    ShowOutline(site_, siteOutline, doorBefore_);
}

void buildRoomScript::DoorVerschieben(roomScript& room) {
    Begin(Job::moveDoor, room, MenuState::movingDoor);
    RemoveMyWalls(room);
    ClearMapArray(room);
    ShowOutline(outline_, allowedOutline, doorBefore_);
    CreateDoor();
}

// ---- The outline

void buildRoomScript::ShowOutline(Ref<Object>& outline, const Template& look, glm::ivec2 doorway) {
    Remove(outline);
    outline = look.make();
    SetWalls(CellsOf(*myRoomScript), doorway, *outline->get<roomPieces>(), *outline);
}

bool buildRoomScript::HasOutline() const {
    return CellsOf(*myRoomScript) != nowhere;
}

void buildRoomScript::SelectWallSize() {
    const bool calledOff = ControlsBridge::GetLeftClickCalledOff();
    // The first of two fingers didn't mean to draw.
    if (earlier_ && calledOff) *earlier_ == nowhere ? Erase() : Draw(*earlier_);
    if (!ControlsBridge::GetLeftClick()) {
        anchor_.reset();
        earlier_.reset();
    }
    if (calledOff) return;
    if (!anchor_ && ControlsBridge::IsPointerOverUIObject()) return; // a drag goes on beneath the bars
    const glm::ivec2 cell = CellOf(PointedFloor());
    const bool ground = Main<floorPlan>()->HasGround(cell);

    if (!selectedTile) selectedTile = selectedTileTemplate.make();
    selectedTile->place(PlaceOf(cell));
    selectedTile->activate(ground);

    if (ControlsBridge::GetLeftClickPressed()) {
        anchor_.reset();
        earlier_ = CellsOf(*myRoomScript);
        Erase();
    }
    if (earlier_ && !anchor_ && ground) anchor_ = cell; // it may come from the walls or the lawn
    if (!anchor_ || !ground) return;
    if (const Cells cells = Cells::Between(*anchor_, cell); cells != CellsOf(*myRoomScript)) Draw(cells);
}

void buildRoomScript::Draw(const Cells& cells) {
    SetCells(*myRoomScript, cells);
    cantCreateRoom = !CanBuild(myRoomScript->typ, cells);
    ShowOutline(outline_, cantCreateRoom ? refusedOutline : allowedOutline, noDoor);
    MarkFurniture(*myRoomScript, cells);
}

void buildRoomScript::Erase() {
    SetCells(*myRoomScript, nowhere);
    cantCreateRoom = true;
    Remove(outline_);
    RestoreFurniture(*myRoomScript);
}

int buildRoomScript::GetBuildCosts() const {
    const int area = AreaOf(CellsOf(*myRoomScript));
    if (job_ == Job::newRoom) return area * groundPrice + preisRooms.at(size_t(myRoomScript->typ));
    return std::max(area - AreaOf(before_), 0) * groundPrice;
}

void buildRoomScript::AcceptOutline() {
    Remove(selectedTile);
    HideMarkedFurniture(*myRoomScript);
    CreateDoor();
    mS_->menuState = job_ == Job::newRoom ? MenuState::placingDoor : MenuState::placingResizedDoor;
}

// ---- The door

void buildRoomScript::CreateDoor() {
    door_.reset();
    door = doorPreviewTemplate.make();
    door->activate(false);
}

// Nobody has to hit a thin wall: it is enough to point at its cell, or close to that.
std::optional<glm::ivec2> buildRoomScript::DoorNear(const glm::vec3& spot) const {
    const Cells room = CellsOf(*myRoomScript);
    std::optional<glm::ivec2> nearest;
    float least = 1.2f; // cells
    Cells{CellOf(spot), CellOf(spot)}.grown(1).each([&](glm::ivec2 cell) {
        const float distance = glm::distance(spot, PlaceOf(cell));
        if (distance >= least || !TakesDoor(room, cell)) return;
        nearest = cell;
        least = distance;
    });
    return nearest;
}

void buildRoomScript::SelectDoor() {
    if (ControlsBridge::IsPointerOverUIObject() || mS_->mouseOff) return;
    if (const auto near = DoorNear(PointedFloor()); near && near != door_)
        door_ = HoldsFurniture(*near) ? std::nullopt : near;
    door->activate(door_.has_value());
    if (!door_) return;
    door->place(PlaceOf(*door_));
    door->turn({0, YawOfWall(CellsOf(*myRoomScript), *door_), 0});
    if (ui().claimRelease()) Build(*door_);
}

void buildRoomScript::BackToOutline() {
    Remove(door);
    RestoreFurniture(*myRoomScript);
    MarkFurniture(*myRoomScript, CellsOf(*myRoomScript));
    mS_->menuState = MenuState::resizingRoom;
}

// ---- Ways out

void buildRoomScript::Build(glm::ivec2 doorCell) {
    roomScript& room = *myRoomScript;
    mS_->AddMoney(AusgabenBuero, GetBuildCosts());
    room.doorX = doorCell.x;
    room.doorZ = doorCell.y;
    CreateWallEnd();
    if (job_ == Job::resize) HandBackMarkedFurniture(room);
    if (job_ == Job::newRoom && autoBuild) CreateGrundausstattung(room, autoBuildQuali);
    Main<tutorialScript>()->Done(tutorialScript::placeDoor);
}

void buildRoomScript::Cancel() {
    roomScript& room = *myRoomScript;
    RestoreFurniture(room);
    if (job_ == Job::newRoom) {
        ClearAway();
        room.object().destroy();
        mS_->menuState = MenuState::roomCatalogue;
        return;
    }
    SetCells(room, before_);
    room.doorX = doorBefore_.x;
    room.doorZ = doorBefore_.y;
    CreateWallEnd();
}

void buildRoomScript::CreateWallEnd() {
    roomScript& room = *myRoomScript;
    ClearAway();
    CreateRoom(room);
    mS_->run(mS_->CO_CreateAbreissePartikel(room.sizeX, room.sizeZ, room.posX, room.posZ));
    mS_->PlaySound("SoundBuild");
    mS_->menuState = MenuState::none;
}

void buildRoomScript::ClearAway() {
    for (const Ref<Object>& helper : {outline_, site_, selectedTile, door})
        Remove(helper);
    myRoomScript = nullptr;
}
