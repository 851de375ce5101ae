#pragma once
#include "engine/scene/ref.hpp"
#include "rooms/workPointKind.hpp"
#include <span>
#include <string_view>

class RoomTask;
class auftragScript;
class engineScript;
class gameScript;
class platformScript;
class produktionsAuftragScript;

// What the room works on: the ID of its job in the slot of the job's kind, -1 in all others. Whoever gives it
// a job only has to set that ID.
struct RoomJobs {
    int workID = -1; // a game
    int engineID = -1;
    int forschenID = -1;
    int auftragID = -1;
    int produktionID = -1; // the game whose copies it makes
    int fanaktionID = -1;
    int trainingID = -1;
    int marketingID = -1;
    int addonID = -1;
    int alphaID = -1;                                                // the bugs of a game
    int gameplayID = -1, soundID = -1, grafikID = -1, motionID = -1; // improvements of a game
    int produktionsauftragID = -1;
    int spielberichtID = -1;
    int patchID = -1;
    int lokalisierungID = -1;
    int consoleID = -1;

    // The job itself. The room looks it up in every frame in which a link doesn't fit its slot.
    Ref<gameScript> gS_, pgS_; // of workID and produktionID
    Ref<engineScript> eS_;
    Ref<auftragScript> aS_;
    Ref<produktionsAuftragScript> paS_;
    Ref<platformScript> consoleS_;
    Ref<RoomTask> task_; // of any other slot
};

using JobSlot = int RoomJobs::*;

// A kind of job, as far as a room has to know it.
struct JobKind {
    JobSlot slot;
    std::string_view prefix; // its object is named by this and its ID
    int work;                // the WorkPointKind that the staff make for it
    std::string_view tag{};  // of a RoomTask's object; none for games, engines, contracts and consoles
    bool needsGame = false;
};

std::span<const JobKind> JobKinds();
const JobKind& KindOf(JobSlot slot);
