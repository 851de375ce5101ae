/*
 * Carries a piece of furniture on the pointer until it is set down in a room. CreateGhostObject
 * makes the ghost, oS_, either for a purchase or, through Lift, for a piece that is moved.
 * PlaceObject then follows the pointer, turns the ghost, tests where it stands and lands it on
 * request. While a standing piece is moved, lifted_ keeps the hidden original, so it can be put
 * back unchanged; pieces handed back wait in a queue that step() empties one at a time.
 */
#include "building/buildObjectScript.hpp"
#include "building/furnishing.hpp"
#include "building/walkwaysScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"
#include "engine/view/modelView.hpp"
#include "interface/controlsBridge.hpp"

using B = buildObjectScript;
static const auto known = component<B>()
                              .data<&B::objectTemplates, &B::categories, &B::mark>()
                              .calls<&B::RequestRotateLeft, &B::RequestRotateRight, &B::PlacementOK>();

const objectScript& buildObjectScript::Sample(int selObj) const {
    return *objectTemplates.at(size_t(selObj)).peek<objectScript>();
}

// Takes a kind, counted from 1, while Sample takes selObj, counted from 0: Make(1) and Sample(0)
// use the same template.
objectScript& buildObjectScript::Make(int kind) const {
    return *objectTemplates.at(size_t(kind - 1)).make().get<objectScript>();
}

bool buildObjectScript::IsTheAreChefSchreibtisch() {
    const auto all = world().all<objectScript>();
    return std::any_of(all.begin(), all.end(), [](const objectScript& piece) { return piece.IsBossDesk(); });
}

// ---- Onto the pointer

void buildObjectScript::CreateGhostObject(int selObj, int state) {
    oS_ = Make(selObj + 1);
    Object& ghost = oS_->object();
    ghost.retag("Ghost"); // adds nothing to the office yet
    ghost.turn({0, lastObjectRotation, 0});
    ghost.activate(false);
    mark.make(oS_->footprint.center(), {}, &ghost).resize(oS_->footprint.size() + glm::vec3(0, 1, 0));
    oS_->StandOut(true);
    SetAnimationsForObject(ghost);

    // Forgets the previous ghost's cell and test, or Stand could take the new one for already
    // tested.
    cell_.reset();
    earlier_ = {};
    tested_.reset();
    pinned_ = clickedAgain_ = fits_ = requestPlacement = false;
    mS_->menuState = state;
}

void buildObjectScript::Lift(objectScript& piece) {
    // Before the ghost is made, which is turned to this angle.
    lastObjectRotation = piece.rot;
    CreateGhostObject(piece.selObj, MenuState::movingObject);
    SetAside(piece, true);
    mS_->mouseOff = true;
    mS_->PlaySound("SoundGrabChar");
}

// Nobody sees it or runs into it, but its user still counts on it.
void buildObjectScript::SetAside(objectScript& piece, bool aside) {
    piece.placed = !aside;
    piece.object().activate(!aside);
    // The ways have to be worked out again whenever a piece disappears or returns.
    Main<walkwaysScript>()->Rescan();
}

void buildObjectScript::PickUp(objectScript& piece) {
    Lift(piece);
    lifted_ = piece;
    // The ghost starts pinned on the piece's own cell instead of jumping to the pointer.
    cell_ = {piece.posX, piece.posZ};
    pinned_ = true;
    unseen_ = 0;
}

void buildObjectScript::HandBack(objectScript& piece) {
    piece.placed = false;
    waiting_.emplace_back(piece);
}

void buildObjectScript::step(float seconds) {
    constexpr float toSeeIt = 0.5f;
    rotationTimer -= seconds;
    unseen_ -= seconds;
    if (const bool paused = mS_->gameSpeed == 0; paused != paused_) {
        paused_ = paused;
        SetAnimationsForObjects();
    }
    // Lift changes menuState, which ends the loop after one piece; the others wait until the
    // player is done. Pieces destroyed in the meantime are dropped.
    for (; mS_->menuState == MenuState::none && !waiting_.empty(); waiting_.pop_front()) {
        if (!waiting_.front()) continue;
        Lift(*waiting_.front());
        // Nothing is kept in lifted_ here, so this piece has no old place to return to.
        waiting_.front()->object().destroy();
        unseen_ = toSeeIt;
    }
}

// ---- On the pointer

void buildObjectScript::PlaceObject() {
    FollowPointer();
    oS_->object().activate(cell_.has_value());
    if (!cell_) return;
    Turn();
    Stand(*cell_);
    // The request is used up even if the piece doesn't fit, so it can't land later by surprise.
    if (std::exchange(requestPlacement, false) && fits_ && !mS_->mouseOff) Land();
}

void buildObjectScript::FollowPointer() {
    if (ControlsBridge::GetLeftClickPressed()) {
        clickedAgain_ = pinned_;
        // Saved before the click moves anything, for the case that it is called off.
        earlier_ = {cell_, pinned_};
    }
    // The first of two fingers didn't mean to move it.
    if (ControlsBridge::GetLeftClickCalledOff()) {
        std::tie(cell_, pinned_) = earlier_;
        return;
    }
    if (ControlsBridge::IsPointerOverUIObject()) return;
    const glm::ivec2 pointed = PointedCell();
    // A pinned ghost moves only while the button is held.
    if (pinned_ && (mS_->mouseOff || !ControlsBridge::GetLeftClick())) return;

    const std::optional<glm::ivec2> before = cell_;
    // Off the floor there is no cell, and PlaceObject hides the ghost.
    cell_ = Main<floorPlan>()->at(pointed).floor ? std::optional(pointed) : std::nullopt;
    // A second click places the piece only if it hits the cell where the ghost already stands.
    clickedAgain_ = clickedAgain_ && cell_ == before;
    if (!mS_->mouseOff) pinned_ = cell_ && ControlsBridge::GetLeftClick();
    if (clickedAgain_ && ui().claimRelease()) PlacementOK();
}

void buildObjectScript::Turn() {
    // Cleared even if the timer refuses the turn, so requests don't pile up.
    int quarters = std::exchange(turnRequest_, 0);
    if (input().released(SDLK_n) || input().wheel() > 0) quarters = 1;
    if (input().released(SDLK_m) || input().wheel() < 0) quarters = -1;
    if (quarters == 0 || rotationTimer > 0) return;
    rotationTimer = 0.1f;
    // Adding 360 keeps the angle from going negative: 0 turned by -1 becomes 270.
    lastObjectRotation = (lastObjectRotation + 90 * quarters + 360) % 360;
}

void buildObjectScript::Stand(glm::ivec2 cell) {
    // The angle at the wall isn't stored in lastObjectRotation, so the player's own choice
    // survives.
    const int rot = oS_->onlyOnWall
                        ? RotationAtWall(*oS_, cell, lastObjectRotation).value_or(lastObjectRotation)
                        : lastObjectRotation;
    // The test runs again only when cell or rotation has changed.
    if (std::exchange(tested_, glm::ivec3(cell, rot)) == glm::ivec3(cell, rot)) return;
    oS_->object().place(PlaceOf(cell));
    oS_->object().turn({0, rot, 0});
    // The place it was lifted from is accepted without a test.
    fits_ = IsBack() || Fits(*oS_);
    oS_->object().child("Mark")->get<ModelView>()->show(fits_ ? "PreviewFloor" : "RefusedFloor");
    SetRed(!fits_);
}

bool buildObjectScript::IsBack() const {
    return lifted_ && glm::ivec3(lifted_->posX, lifted_->posZ, lifted_->rot) == tested_;
}

// ---- Off the pointer

void buildObjectScript::Land() {
    if (IsBack()) return PutBack();
    objectScript& piece = *oS_;
    const bool bought = mS_->menuState == MenuState::placingObject;
    // Checked before anything changes, so the ghost stays on the pointer when the money is short.
    if (bought && mS_->money < piece.price) return mS_->Show_NGG();

    oS_ = nullptr;
    // The ghost becomes the real piece, so the hidden original has to go.
    if (lifted_) lifted_->object().destroy();
    piece.object().child("Mark")->destroy();
    piece.object().retag(objectScript::tag);
    piece.SetObjectAtLoading(cell_->x, cell_->y, piece.object().angles().y,
                             Main<floorPlan>()->at(*cell_).roomID);
    lastObjectRotation = piece.rot;
    mS_->PlaySound("SoundBuild");
    mS_->menuState = bought ? MenuState::furnitureCatalogue : MenuState::none;
    // Moving costs nothing and ends here.
    if (!bought) return;

    mS_->AddMoney(AusgabenBuero, piece.price);
    Main<logicScript>()->FurnitureBought();
    // After a boss desk the catalogue state remains; any other purchase continues with a new ghost
    // of the same piece.
    if (piece.IsBossDesk()) return;
    mS_->CreateFlyingMoney(piece.object().position(), piece.price);
    CreateGhostObject(piece.selObj, MenuState::placingObject);
}

void buildObjectScript::PutBack() {
    // Empties lifted_ first, since DropGhost destroys whatever it still holds.
    SetAside(*std::exchange(lifted_, nullptr), false);
    DropGhost();
    mS_->PlaySound("SoundBuild");
    mS_->menuState = MenuState::none;
}

void buildObjectScript::DropGhost() {
    for (const Ref<objectScript>& piece : {oS_, lifted_})
        if (piece) piece->object().destroy();
    SetRed(false);
}
