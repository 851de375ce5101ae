#pragma once
#include "engine/scene/ref.hpp"

class gameScript;
class platformScript;

// What the room works on: the ID of its job in the field of the job's kind, -1 in all others.
struct RoomJobs {
    int workID = -1; // a game
    int engineID = -1;
    int forschenID = -1;
    int auftragID = -1;
    int produktionID = -1; // the game whose copies it makes
    int fanaktionID = -1;
    int trainingID = -1;
    int marketingID = -1;
    int serverID = -1; // the game that it hosts
    int addonID = -1;
    int alphaID = -1;                                                // the bugs of a game
    int gameplayID = -1, soundID = -1, grafikID = -1, motionID = -1; // improvements of a game
    int produktionsauftragID = -1;
    int spielberichtID = -1;
    int patchID = -1;
    int lokalisierungID = -1;
    int consoleID = -1;

    // The job itself, once somebody has looked for it.
    Ref<gameScript> gS_, hgS_; // of workID and of serverID
    Ref<platformScript> consoleS_;
};
