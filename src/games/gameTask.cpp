/*
 * Ties a room task to a game by its ID and remembers the game found until the ID changes.
 */
#include "games/gameTask.hpp"
#include "games/gameScript.hpp"

bool GameTask::AnyFor(JobSlot slot, int gameID) {
    return std::ranges::any_of(All(slot), [gameID](const RoomTask* task) {
        // The cast is unchecked, so the slot may hold only GameTasks.
        return static_cast<const GameTask*>(task)->gameID == gameID;
    });
}

Ref<gameScript> GameTask::Game() const {
    if (gameID <= 0) return nullptr;
    if (!game_ || game_->ID != gameID) game_ = world().find<gameScript>(gameID);
    return game_;
}

std::string GameTask::Title() const {
    return Game() ? Game()->gameName : "";
}
