/*
 * Leads the player through one job on one room: a new one, another size, or another place for its
 * door. Each way in goes through Begin, which notes the cells and door as they stood and sets the
 * menu state. The outline comes first, in SelectWallSize and Draw; AcceptOutline goes on to the
 * door, and a click in SelectDoor ends in Build. Moving a door begins at that second step, with
 * the standing room as its outline. Build and Cancel both put the room into the building through
 * CreateWallEnd, except that a new room which is cancelled is destroyed.
 */
#include "building/buildRoomScript.hpp"
#include "building/buildObjectScript.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "engine/ui/ui.hpp"
#include "interface/controlsBridge.hpp"
#include "interface/overWorld.hpp"
#include "rooms/roomScript.hpp"

using B = buildRoomScript;
static const auto known = component<B>()
                              .data<&B::roomTemplates, &B::preisRooms, &B::allowedOutline, &B::refusedOutline,
                                    &B::siteOutline, &B::selectedTileTemplate, &B::doorPreviewTemplate>();

namespace {

// The extent is one less than the cells across, so 5 by 4 cells count as 4 * 3 = 12.
int AreaOf(const Cells& cells) {
    return cells.extent().x * cells.extent().y;
}

// Measures from the low corner with positive sizes. CreateRoom turns that round later; CellsOf
// reads both forms.
void SetCells(roomScript& room, const Cells& cells) {
    room.posX = cells.low.x;
    room.posZ = cells.low.y;
    room.sizeX = cells.extent().x;
    room.sizeZ = cells.extent().y;
}

void Remove(const Ref<Object>& object) {
    if (object) object->destroy();
}

// Pieces that are switched off don't count, so what AcceptOutline has hidden can't block the door.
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
    // Has to be noted before ClearMapArray runs, which sets the door fields of the room to 0.
    doorBefore_ = {room.doorX, room.doorZ};
    outline = job == Job::newRoom ? std::nullopt : std::optional(before_);
    cantCreateRoom = true;
    anchor_.reset();
    door_.reset();
    presses_ = false;
    furniture_.clear();
    mS_->menuState = state;
}

void buildRoomScript::NewRoom(int typ) {
    roomScript& room = MakeRoom(typ);
    room.CreateNewRoom();
    chance_ = Random(uint64_t(Rnd(0, std::numeric_limits<int>::max())));
    Begin(Job::newRoom, room, MenuState::drawingRoom);
}

// The room leaves the grid meanwhile; otherwise CanBuild would find its own cells taken and refuse
// each outline that overlaps them. Its position and size stay in its fields until Build, so Cancel
// can set it up again from them.
void buildRoomScript::ChangeRaumgroesse(roomScript& room) {
    Begin(Job::resize, room, MenuState::resizingRoom);
    RemoveMyWalls(room);
    RemoveMyFloor(room);
    ClearMapArray(room);
    Show(site_, siteOutline, before_, doorBefore_);
}

// The room keeps its own floor, since its cells don't change. The outline shows the old door from
// doorBefore_, because the fields are already 0.
void buildRoomScript::DoorVerschieben(roomScript& room) {
    Begin(Job::moveDoor, room, MenuState::movingDoor);
    RemoveMyWalls(room);
    ClearMapArray(room);
    Show(shownOutline_, allowedOutline, before_, doorBefore_);
    CreateDoor();
}

// ---- The outline

void buildRoomScript::Show(Ref<Object>& shown, const Template& look, const Cells& cells, glm::ivec2 doorway) {
    // What was shown before goes first, so that redrawing never leaves two outlines. The template
    // must carry roomPieces, which is used without a check.
    Remove(shown);
    shown = look.make();
    SetWalls(cells, doorway, *shown->get<roomPieces>(), *shown);
}

std::optional<Cells> buildRoomScript::OutlineOf(const roomScript& room) const {
    // Its fields still hold the old cells until Build, so the outline answers for it.
    if (myRoomScript == &room) return outline;
    return room.sizeX == 0 ? std::nullopt : std::optional(CellsOf(room));
}

// A resize begins with the room as it stands, which nobody has drawn.
bool buildRoomScript::IsRefused() const {
    return outline && outline != before_ && cantCreateRoom;
}

// A press wipes the outline and waits for the first cell with ground as its anchor; from then on
// the outline spans from there to the pointer. An anchor at (3, 4) and a pointer at (7, 9) give 5
// by 6 cells, whichever way the player drags.
void buildRoomScript::SelectWallSize() {
    const bool calledOff = ControlsBridge::GetLeftClickCalledOff();
    // The first of two fingers didn't mean to draw.
    if (presses_ && calledOff) earlier_ ? Draw(*earlier_) : Erase();
    // Letting go ends the drag, but the outline stays for AcceptOutline.
    if (!ControlsBridge::GetLeftClick()) {
        anchor_.reset();
        presses_ = false;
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
        presses_ = true;
        // Before Erase, which empties `outline`: a press that is called off draws this again.
        earlier_ = outline;
        Erase();
    }
    if (presses_ && !anchor_ && ground) anchor_ = cell; // it may come from the walls or the lawn
    if (!anchor_ || !ground) return;
    // Only on a change, because Draw makes all pieces anew. After Erase there is no outline, so
    // the first cell is drawn as well.
    if (const Cells cells = Cells::Between(*anchor_, cell); cells != outline) Draw(cells);
}

void buildRoomScript::Draw(const Cells& cells) {
    outline = cells;
    cantCreateRoom = !CanBuild(myRoomScript->typ, cells);
    Show(shownOutline_, cantCreateRoom ? refusedOutline : allowedOutline, cells, noDoor);
    // The pieces in the way of the last outline lose their red before the list is replaced; after
    // that nothing here would reach them.
    ShowInTheWay(true, false);
    inTheWay_ = InTheWay(*myRoomScript, cells);
    ShowInTheWay(true, true);
    if (Furnishes() && !cantCreateRoom)
        furniture_ = ListFurniture(myRoomScript->typ, cells, autoBuildQuali, chance_);
}

void buildRoomScript::Erase() {
    outline.reset();
    cantCreateRoom = true;
    Remove(shownOutline_);
    ShowInTheWay(true, false);
    inTheWay_.clear();
}

void buildRoomScript::ShowInTheWay(bool seen, bool red) const {
    for (const Ref<objectScript>& piece : inTheWay_) {
        piece->object().activate(seen);
        piece->StandOut(red);
    }
    SetRed(red);
}

// A new room of 6 by 5 cells has an area of 5 * 4 = 20 and costs 10000 plus the price of its type.
// Resized to 6 by 6 it has 25 and costs 5 * 500 = 2500. Shrinking gives 0 and no refund, and so
// does a moved door.
int buildRoomScript::GetBuildCosts() const {
    const int area = outline ? AreaOf(*outline) : 0;
    if (job_ == Job::newRoom) return area * groundPrice + preisRooms.at(size_t(myRoomScript->typ));
    return std::max(area - AreaOf(before_), 0) * groundPrice;
}

bool buildRoomScript::Furnishes() const {
    return job_ == Job::newRoom && autoBuild;
}

std::optional<int64_t> buildRoomScript::GetFurnitureCosts() const {
    // The list is renewed only for outlines that can be built. For a refused one it may still
    // belong to an earlier outline.
    if (!Furnishes() || cantCreateRoom) return std::nullopt;
    return PriceOf(furniture_, door_.value_or(noDoor));
}

// Needs an outline that may stand: cantCreateRoom isn't checked here, and DoorNear reads `outline`
// without asking whether there is one.
void buildRoomScript::AcceptOutline() {
    Remove(selectedTile);
    ShowInTheWay(false, false);
    CreateDoor();
    mS_->menuState = job_ == Job::newRoom ? MenuState::placingDoor : MenuState::placingResizedDoor;
}

// ---- The door

void buildRoomScript::CreateDoor() {
    // A cell chosen for an earlier outline may not lie on a wall of this one.
    door_.reset();
    doorBlocked = false;
    door = doorPreviewTemplate.make();
    door->activate(false);
}

// Nobody has to hit a thin wall: it is enough to point at its cell, or close to that.
std::optional<glm::ivec2> buildRoomScript::DoorNear(const glm::vec3& spot) const {
    std::optional<glm::ivec2> nearest;
    float least = 1.2f; // cells
    // Looks at the cell and its eight neighbours. From (5.4, 0, 5) the wall cell (6, 5) is 0.6
    // away and is taken if (5, 5) lies inside the room, where no door can be.
    Cells{CellOf(spot), CellOf(spot)}.grown(1).each([&](glm::ivec2 cell) {
        const float distance = glm::distance(spot, PlaceOf(cell));
        if (distance >= least || !TakesDoor(*outline, cell)) return;
        nearest = cell;
        least = distance;
    });
    return nearest;
}

void buildRoomScript::SelectDoor() {
    if (ControlsBridge::IsPointerOverUIObject() || mS_->mouseOff) return;
    const auto near = DoorNear(PointedFloor());
    // With no wall near, the last cell is kept. Furniture on a new cell clears it, and that is
    // what sets doorBlocked below; a blocked cell is looked at again in each frame.
    if (near && near != door_) door_ = HoldsFurniture(*near) ? std::nullopt : near;
    doorBlocked = near && !door_;
    door->activate(door_.has_value());
    if (!door_) return;
    door->place(PlaceOf(*door_));
    door->turn({0, YawOfWall(*outline, *door_), 0});
    // Has to come last: Build removes the preview and empties the outline.
    if (ui().claimRelease()) Build(*door_);
}

void buildRoomScript::BackToOutline() {
    Remove(door);
    ShowInTheWay(true, true);
    // A new room comes back to this state too; job_ still tells the two apart.
    mS_->menuState = MenuState::resizingRoom;
}

// ---- Ways out

void buildRoomScript::Build(glm::ivec2 doorCell) {
    // Held as a reference because CreateWallEnd sets myRoomScript to null. It empties the outline
    // too, so costs and cells are read before it.
    roomScript& room = *myRoomScript;
    mS_->AddMoney(AusgabenBuero, GetBuildCosts());
    SetCells(room, *outline);
    room.doorX = doorCell.x;
    room.doorZ = doorCell.y;
    CreateWallEnd();
    // The list is emptied here, as Begin doesn't do it and the next job would start with these
    // pieces.
    for (const Ref<objectScript>& piece : std::exchange(inTheWay_, {}))
        Main<buildObjectScript>()->HandBack(*piece);
    if (job_ == Job::resize) TurnToWalls(room);
    // Begin empties this list and Draw fills it only for a new room, so other jobs buy nothing.
    BuyFurniture(furniture_, room);
}

// Erase also brings back the pieces that were hidden for the door. A new room was never in the
// grid, so its object can simply go.
void buildRoomScript::Cancel() {
    roomScript& room = *myRoomScript;
    Erase();
    if (job_ == Job::newRoom) {
        ClearAway();
        room.object().destroy();
        mS_->menuState = MenuState::roomCatalogue;
        return;
    }
    // ClearMapArray has set these to 0, and CreateRoom needs them to put the door back.
    room.doorX = doorBefore_.x;
    room.doorZ = doorBefore_.y;
    CreateWallEnd();
}

void buildRoomScript::CreateWallEnd() {
    roomScript& room = *myRoomScript;
    ClearAway();
    CreateRoom(room);
    // CreateRoom has just changed these fields: the position is now the high corner and the sizes
    // are negative.
    mS_->run(mS_->CO_CreateAbreissePartikel(room.sizeX, room.sizeZ, room.posX, room.posZ));
    mS_->PlaySound("SoundBuild");
    mS_->menuState = MenuState::none;
}

// Helpers that this job didn't make are skipped by Remove.
void buildRoomScript::ClearAway() {
    for (const Ref<Object>& helper : {shownOutline_, site_, selectedTile, door})
        Remove(helper);
    myRoomScript = nullptr;
    outline.reset();
}
