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
    records<Task> family = records<Task>(std::string(Task().kind().tag))
                               .listed(prefix, most)
                               .template fields<&Task::ID, &Task::roomID>()
                               .make([](const Task&) { return &RoomTask::Make<Task>(); });
    if (points.empty()) return family;
    return std::move(family)
        .template field<&Task::punkteMax>(points + "Max")
        .template field<&Task::punkte>(points);
}
