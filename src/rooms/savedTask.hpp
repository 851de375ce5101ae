#pragma once
#include "record/record.hpp"
#include "rooms/roomTask.hpp"

// Begins the description of how a kind of task stands in a save: its ID and its room, and its goal and points
// under the name `points`, if it has any. The kind adds its other fields.
//
//     static const auto saved = taskRecords<aktivePatchScript>("patch_", "punkte")
//                                   .fields<&aktivePatchScript::gameID, &aktivePatchScript::patchProzente>();
template <class Task> records<Task> taskRecords(const std::string& prefix, const std::string& points = {}) {
    constexpr size_t most = 100;
    constexpr int mostPoints = 1'000'000'000;
    records<Task> family = records<Task>(std::string(Task().kind().tag))
                               .listed(prefix, most)
                               .template fields<Within{&Task::ID, 1, RoomTask::endOfIDs}, &Task::roomID>()
                               .make(RoomTask::Restore<Task>);
    if (points.empty()) return family;
    return std::move(family)
        .template field<Clamped{&Task::punkteMax, 0, mostPoints}>(points + "Max")
        .template field<Clamped{&Task::punkte, 0, mostPoints}>(points);
}
