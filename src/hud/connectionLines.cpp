/*
 * Draws a room's arrows, each from its own centre and in a colour looked up by hue number. The
 * pointer's arrow depends on an open choice and the selected room, the others on no menu being
 * open. These go to the rooms it coordinates or supports, and to the development room of the game
 * that its job improves.
 */
#include "company/hue.hpp"
#include "company/mainScript.hpp"
#include "engine/view/lines.hpp"
#include "games/gameScript.hpp"
#include "hud/roomChoice.hpp"
#include "interface/overWorld.hpp"
#include "rooms/roomScript.hpp"

// Arrows between rooms that work together, and from a room to the pointer while the player chooses another.

namespace {

constexpr std::pair<JobSlot, size_t> whileImproving[] = {{&RoomJobs::alphaID, Hue::toRoom},
                                                         {&RoomJobs::gameplayID, Hue::toRoom},
                                                         {&RoomJobs::soundID, Hue::sound},
                                                         {&RoomJobs::grafikID, Hue::grafik},
                                                         {&RoomJobs::motionID, Hue::motion}};

// None once the game has left it.
Ref<roomScript> DevelopmentRoomOf(const Ref<gameScript>& game) {
    // The link must hold both ways: the game names the room, and the room names the game as its
    // work. A roomID that is left over yields null, and no arrow.
    const Ref<roomScript> room = game ? world().find<roomScript>(game->roomID) : nullptr;
    return room && room->workID == game->ID ? room : nullptr;
}

} // namespace

void roomScript::ConnectionLines() const {
    if (mS_->invisConnections) return;
    const auto draw = [this](const glm::vec3& to, size_t hue, float width) {
        WorldLine{.from = Centre(), .to = to, .color = mS_->colors.at(hue), .width = width, .twoHeads = true}
            .draw();
    };
    const auto link = [&](const Ref<roomScript>& other, size_t hue) {
        if (other) draw(other->Centre(), hue, 18);
    };

    // Stands before the menu test, so this arrow shows in whatever menu state the choice is made.
    if (const RoomChoice* choice = OpenChoice(); choice && mS_->selectedRoomID == ID)
        draw(PointedFloor(), choice->hue, 26);
    if (mS_->menuState != MenuState::none) return;
    link(koordinierenRoomS_, Hue::coordination);
    link(suppDevRoomS_, Hue::support);
    for (const auto& [slot, hue] : whileImproving)
        if (job && jobKind->slot == slot) link(DevelopmentRoomOf(job->Game()), hue);
}
