/*
 * Draws the lines that start at one room's centre, with a hue for the sort of cooperation. Two
 * tables pair menu states and job slots with their hues, and ConnectionLines walks through them.
 * Nothing is kept between calls: the links follow from the room's present jobs and partners.
 */
#include "company/mainScript.hpp"
#include "engine/view/lines.hpp"
#include "games/gameScript.hpp"
#include "interface/overWorld.hpp"
#include "rooms/roomScript.hpp"

// Arrows between rooms that work together, and from a room to the pointer while the player chooses another.

namespace {

// Places in `mainScript::colors`.
enum Hue : size_t { plain = 8, sound = 10, grafik = 11, motion = 13, support = 15, coordination = 16 };

constexpr std::pair<int, Hue> whileChoosing[] = {{MenuState::sendingToRoom, plain},
                                                 {MenuState::movingJob, plain},
                                                 {MenuState::choosingSupported, support},
                                                 {MenuState::choosingCoordinated, coordination}};
constexpr std::pair<JobSlot, Hue> whileImproving[] = {{&RoomJobs::alphaID, plain},
                                                      {&RoomJobs::gameplayID, plain},
                                                      {&RoomJobs::soundID, sound},
                                                      {&RoomJobs::grafikID, grafik},
                                                      {&RoomJobs::motionID, motion}};

// None once the game has left it.
Ref<roomScript> DevelopmentRoomOf(const Ref<gameScript>& game) {
    // A game's roomID alone is not enough, as it can still name a room that now works on something
    // else; the room's workID has to agree.
    const Ref<roomScript> room = game ? world().find<roomScript>("ROOM_", game->roomID) : nullptr;
    return room && room->workID == game->ID ? room : nullptr;
}

} // namespace

void roomScript::ConnectionLines() const {
    if (mS_->invisConnections) return;
    const auto draw = [this](const glm::vec3& to, Hue hue, float width) {
        WorldLine{.from = Centre(), .to = to, .color = mS_->colors.at(hue), .width = width, .twoHeads = true}
            .draw();
    };
    const auto link = [&](const Ref<roomScript>& other, Hue hue) {
        // An empty link draws nothing, so callers may pass a partner that does not exist.
        if (other) draw(other->Centre(), hue, 18);
    };

    for (const auto& [state, hue] : whileChoosing)
        if (mS_->menuState == state && mS_->selectedRoomID == ID) draw(PointedFloor(), hue, 26);
    // While the player chooses, the menu state is not `none`, so the line to the pointer appears
    // without the lasting links.
    if (mS_->menuState != MenuState::none) return;
    link(koordinierenRoomS_, coordination);
    link(suppDevRoomS_, support);
    for (const auto& [slot, hue] : whileImproving)
        if (this->*slot != -1) link(DevelopmentRoomOf(GameAtWork()), hue);
}
