/*
 * Moves one employee between desk, break furniture and strolls, and picks the clip that its figure
 * plays. Each step looks for a target if there is none, walks along a path from the shared grid,
 * and lingers once it has arrived. Furniture for a break is inUse from setting out and occupied
 * from arrival; RemoveTarget clears both, so a break has to end through it. Walking and break time
 * follow the game speed and stop while a menu is open.
 */
#include "staff/pathfindScript.hpp"
#include "building/construction.hpp"
#include "building/doorScript.hpp"
#include "building/objectScript.hpp"
#include "building/walkwaysScript.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "engine/view/modelView.hpp"
#include "engine/view/particles.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"

static const auto known = component<pathfindScript>();

namespace {

constexpr float walkingSpeed = 1.5f; // cells in a second of game time

// What there is to know about each Errand.
struct Purpose {
    std::string_view clip; // that the figure plays when it is there
    bool ObjectUses::*furniture;
    float radius;                  // so near is there
    float seconds;                 // of a break
    const char* spot = "Position"; // of the furniture, onto which it steps; none: it stays where it stopped
};
// Indexed by the number of the Errand, so the rows must keep that enum's order. Errand::none has
// no row and must not be looked up.
constexpr Purpose purposes[] = {
    {"Arcade", &ObjectUses::isArcade, 0.5f, 10},
    {"WC", &ObjectUses::isWC, 0.5f, 10},
    {"Drink", &ObjectUses::isDrink, 0.5f, 10},
    {"Schrank_High", &ObjectUses::isSchrankHigh, 0.5f, 4},
    {"Schrank_Low", &ObjectUses::isSchrankLow, 0.5f, 1.5f},
    {"Sessel", &ObjectUses::isSessel, 1, 10},
    {"Snack", &ObjectUses::isSnack, 0.5f, 10},
    {"Trash", &ObjectUses::isTrash, 0.7f, 2, nullptr},
    {"Desk", &ObjectUses::isDesk, 2.5f, 3, nullptr},
    {"Kopierer", &ObjectUses::isKopierer, 0.5f, 3.15f},
    {"Music", &ObjectUses::isMusic, 0.5f, 10},
    {"Sit", &ObjectUses::isDesk, 1, 0, "Waypoint"},
    {"Stand", nullptr, 1, 0, nullptr},
};

const Purpose& PurposeOf(Errand errand) {
    return purposes[int(errand)];
}

bool IsBreak(Errand errand) {
    return int(errand) < kindsOfBreak;
}

} // namespace

void pathfindScript::made() {
    cS_ = object().get<characterScript>();
}

void pathfindScript::step(float seconds) {
    if (!walkways_) return; // on the title
    const float gameSeconds = mS_->menuState == MenuState::none ? seconds * float(mS_->gameSpeed) : 0;
    // Only a stroll goes without furniture. An errand whose target_ has become empty is dropped
    // here, before the code below uses it.
    if (errand != Errand::Random && errand != Errand::none && !target_) RemoveTarget();

    if (gameSeconds > 0 && !cS_->grabbed && object().position().y <= 0) {
        // Counts plain seconds, so the wait is equally long at each game speed above zero, but it
        // halts with the game.
        pause_ -= seconds;
        if (errand == Errand::none) ChooseTarget();
        if (arrived)
            Linger(gameSeconds);
        else if (errand != Errand::none && CalcPath())
            Walk(walkingSpeed * gameSeconds);
        if (cS_->seen && !cS_->isOnWork) doorAnimScript::Approach(object().position());
    }
    Animate(seconds);
}

// ---- Where to

void pathfindScript::RemoveTarget() {
    // Going to its own desk reserves nothing, so the flags stay as they are: a colleague may have
    // reserved that desk for a chat.
    if (target_ && IsBreak(errand)) target_->inUse = target_->occupied = false;
    target_ = nullptr;
    errand = Errand::none;
    arrived = cS_->isOnWork = false;
    path.clear();
}

void pathfindScript::SetOut(Errand to, const glm::vec3& place, Ref<objectScript> piece) {
    errand = to;
    target_ = piece;
    targetPosition = place;
    // Makes CalcPath search anew even though the grid hasn't changed.
    plan_ = 0;
}

void pathfindScript::ChooseTarget() {
    if (cS_->oS_)
        SetOut(Errand::Arbeitsplatz, cS_->oS_->Waypoint()->worldPosition(), cS_->oS_);
    else if (pause_ <= 0)
        Stroll();
}

// Whoever has a room but no desk stays in it; whoever has no room keeps to the halls.
void pathfindScript::Stroll() {
    constexpr int tries = 12, aroundBoss = 3; // his office has no measures
    const Ref<roomScript> room = cS_->rS_;
    const Cells area =
        room ? CellsOf(*room).grown(room->sizeX == 0 ? aroundBoss : 0) : Main<floorPlan>()->bounds;
    for (int i = 0; i < tries; ++i) {
        const glm::ivec2 cell(world().effects.whole(area.low.x, area.high.x + 1),
                              world().effects.whole(area.low.y, area.high.y + 1));
        const floorPlan::Cell& there = Main<floorPlan>()->at(cell);
        // Without a room the ID counts as 0, the halls; on the twelfth and last try (i = 11) such
        // a person accepts floor in any room.
        const bool belongs = there.roomID == std::max(cS_->roomID, 0) || (!room && i == tries - 1);
        // A stroll counts as done within a radius of 1, so a nearer cell could be reached before
        // the first step.
        if (there.floor && belongs && glm::distance(PlaceOf(cell), object().position()) > 1 &&
            walkways_->Grid().isFree(PlaceOf(cell)))
            return SetOut(Errand::Random, PlaceOf(cell), nullptr);
    }
    pause_ = 1;
}

// Its own room's comes first; to each in another it goes with one chance in five.
void pathfindScript::GoToObject(Errand amenity) {
    // If nothing serves, it is left without an errand and soon returns to its desk. Its need is
    // still there, so Update_Beduerfnisse then draws another break.
    RemoveTarget();
    const auto serves = [&](const objectScript& piece) {
        return piece.*PurposeOf(amenity).furniture && piece.placed && !piece.inUse &&
               walkways_->Grid().inSight(piece.object().position(), piece.Waypoint()->worldPosition());
    };
    const auto take = [&](objectScript& piece) {
        piece.inUse = true;
        SetOut(amenity, piece.Waypoint()->worldPosition(), piece);
    };
    if (cS_->rS_)
        for (const Ref<objectScript>& piece : cS_->rS_->objectScripts)
            if (piece && serves(*piece)) return take(*piece);
    for (objectScript& piece : world().all<objectScript>())
        if (serves(piece) && Rnd(0, 5) == 1) return take(piece);
}

// ---- The way

// False while it waits for its turn. Whenever walls or furniture have changed, it looks for its way again.
bool pathfindScript::CalcPath() {
    PathGrid& grid = walkways_->Grid();
    // A path holds while plan_ matches the grid's edition. Whoever is there already needs none:
    // Walk then goes straight on to Arrive.
    if (plan_ == grid.edition() || IsThere()) return true;
    path.clear();
    // plan_ stays outdated, so the next step asks again; with its path cleared, the figure stands
    // meanwhile.
    if (grid.busy()) return false;
    plan_ = grid.edition();
    currentWaypoint = 0;
    if (grid.find(object().position(), targetPosition, path)) return true;
    if (errand != Errand::Random) {
        Teleport();
        return true;
    }
    RemoveTarget();
    pause_ = 2;
    return false;
}

// No wall keeps anybody from work.
void pathfindScript::Teleport() {
    if (cS_->seen) {
        Object& sparkles = world().make("Sparkles");
        sparkles.place(object().position());
        sparkles.add<Particles>().show("Sparkles");
        sounds().play("SoundTeleport", mS_->volumeSounds * 0.3f);
    }
    object().place(targetPosition);
    // With no waypoints left, the Walk that follows in the same step calls Arrive.
    path.clear();
}

void pathfindScript::Walk(float distance) {
    // The figure comes round by 13 percent in each fiftieth of a second, but its way is straight.
    const float turning = 1 - std::pow(0.87f, distance / (walkingSpeed * 0.02f));
    glm::vec3 at = object().position();
    // One step may pass several waypoints: with 0.5 cells to go and waypoints after 0.2 and
    // another 0.4, it passes the first and goes 0.3 towards the second.
    for (; currentWaypoint < path.size(); ++currentWaypoint) {
        const glm::vec3 way = path[currentWaypoint] - at;
        const float length = glm::length(way);
        if (length > distance) {
            at += way * (distance / length);
            Face(path[currentWaypoint], turning);
            break;
        }
        at = path[currentWaypoint];
        distance -= length;
    }
    object().place(at);
    // The end of the path counts as arrival even outside the radius, so nobody waits there for
    // good.
    if (IsThere() || currentWaypoint >= path.size()) Arrive();
}

bool pathfindScript::IsThere() const {
    return glm::distance(object().position(), targetPosition) < PurposeOf(errand).radius &&
           walkways_->Grid().inSight(object().position(), targetPosition);
}

void pathfindScript::Face(const glm::vec3& point, float share) {
    const glm::vec3 way = point - object().position();
    const float yaw = object().angles().y, wanted = glm::degrees(std::atan2(way.x, way.z));
    // The remainder picks the shorter way round: from 350 to 10 degrees it is +20, not -340.
    object().turn({0, yaw + std::remainder(wanted - yaw, 360.f) * share, 0});
}

// ---- There

void pathfindScript::Arrive() {
    if (errand == Errand::Random) return RemoveTarget();
    arrived = true;
    actionTimer = 0;
    path.clear();
    // A stroll has returned above, so target_ is set. Without a spot it turns towards the piece,
    // except when it chats from its own seat and keeps facing as it sits.
    if (const char* spot = PurposeOf(errand).spot)
        StepOnto(*target_->object().child(spot));
    else if (!IsOnOwnSeat())
        Face(target_->object().position(), 1);
    cS_->isOnWork = errand == Errand::Arbeitsplatz;
    if (IsBreak(errand)) target_->occupied = true;
    if (errand == Errand::Drink) mS_->PlaySoundDrink();
}

void pathfindScript::Linger(float seconds) {
    actionTimer += seconds;
    if (!IsBreak(errand) || actionTimer <= PurposeOf(errand).seconds) return;
    // Has to come before RemoveTarget, which empties target_. The next path starts from the
    // Waypoint instead of the toilet itself.
    if (errand == Errand::WC) {
        StepOnto(*target_->Waypoint());
        mS_->PlaySoundWC();
    }
    RemoveTarget();
    cS_->want_beduerfniss = 0;
}

// It is there at once; the figure follows within a moment.
void pathfindScript::StepOnto(const Object& spot) {
    // The figure's place in the world is kept while its employee jumps, then expressed in the new
    // frame. The last line therefore needs both place and turn done; Animate lets the remaining
    // offset fade.
    const glm::vec4 before(cS_->gfx->worldPosition(), 1);
    object().place(spot.worldPosition());
    object().turn(spot.angles() + spot.parent()->angles());
    cS_->gfx->place(glm::inverse(object().toWorld()) * before);
}

bool pathfindScript::IsOnOwnSeat() const {
    return cS_->oS_ && glm::distance(object().position(), cS_->oS_->Waypoint()->worldPosition()) < 0.1f;
}

std::string_view pathfindScript::Clip() const {
    // The order decides: being carried beats all else, and being sick beats being idle.
    if (cS_->grabbed) return "Hang";
    if (!arrived) return path.empty() ? "Stand" : "Walk";
    if (errand == Errand::Desk && IsOnOwnSeat()) return "Chat"; // the neighbour is near enough
    if (Sits() && cS_->krank > 0) return "Sick";
    if (Sits() && (!cS_->rS_ || !cS_->rS_->IsOnWork() || cS_->rS_->IsGameWaiting() || cS_->rS_->pause))
        return "Idle";
    return PurposeOf(errand).clip;
}

void pathfindScript::Animate(float seconds) {
    const float pace = cS_->grabbed ? 1 : mS_->menuState == MenuState::none ? float(mS_->gameSpeed) : 0;
    // At pace 1, about 37 percent of the offset is left after a tenth of a second. Below 0.01 it
    // is set to zero, as the decay alone would hardly end.
    if (const glm::vec3 behind = cS_->gfx->position(); behind != glm::vec3(0))
        cS_->gfx->place(glm::length(behind) < 0.01f ? glm::vec3(0) : behind * std::exp(-10 * seconds * pace));

    const std::string_view clip = Clip();
    if (clip == clip_ && pace == pace_) return;
    ModelView& figure = *cS_->gfx->get<ModelView>();
    // A change of pace alone must not start the clip over.
    if (clip == clip_)
        figure.speed(pace);
    else
        figure.play(clip, pace);
    clip_ = clip;
    pace_ = pace;
}
