#pragma once
#include "rooms/roomTask.hpp"

// A task for a game, which ends without effect if the game is gone.
class GameTask : public RoomTask {
public:
    int gameID = 0;

    template <class Task> static Task& Start(int roomID, int gameID) {
        Task& task = RoomTask::Start<Task>(roomID);
        task.gameID = gameID;
        return task;
    }
    static bool AnyFor(JobSlot slot, int gameID);

    Ref<gameScript> Game() const override;
    std::string Title() const override; // its name

protected:
    using RoomTask::RoomTask;
    bool Pointless() const override { return !Game(); }

private:
    mutable Ref<gameScript> game_;
};
