#pragma once
#include "rooms/workPointKind.hpp"
#include <algorithm>
#include <array>
#include <string_view>

// What a room works on: the ID of its job in the slot of the job's kind, -1 in all others. A job
// takes its slot by `Job::EnterRoom`.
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
};

using JobSlot = int RoomJobs::*;

struct JobKind {
    JobSlot slot;
    std::string_view prefix; // its object is named by this and its ID
    std::string_view tag;    // of its object, as long as it is worked on
    int work;                // the WorkPointKind that the staff make for it
};

// Should a room ever hold several jobs, the first of them is the one that is worked on.
inline constexpr auto jobKinds = std::to_array<JobKind>({
    {&RoomJobs::workID, "GAME_", "Game", WorkPointKind::gameplay},
    {&RoomJobs::forschenID, "AFORSCHUNG_", "Forschung", WorkPointKind::research},
    {&RoomJobs::alphaID, "ALPHA_", "AlphaTest", WorkPointKind::bugFixing},
    {&RoomJobs::gameplayID, "GAMEPLAY_", "Gameplay", WorkPointKind::gameplayPolish},
    {&RoomJobs::soundID, "SOUND_", "Sound", WorkPointKind::soundPolish},
    {&RoomJobs::consoleID, "PLATFORM_", "Platform_InWork", WorkPointKind::console},
    {&RoomJobs::motionID, "MOTION_", "MotionCapture", WorkPointKind::motionCapture},
    {&RoomJobs::grafikID, "GRAFIK_", "Grafik", WorkPointKind::grafikPolish},
    {&RoomJobs::engineID, "ENGINE_", "Engine", WorkPointKind::engine},
    {&RoomJobs::addonID, "ADDON_", "Addon", WorkPointKind::addon},
    {&RoomJobs::auftragID, "AUFTRAG_", "Auftrag", WorkPointKind::contract},
    {&RoomJobs::spielberichtID, "SPIELBERICHT_", "Spielbericht", WorkPointKind::report},
    {&RoomJobs::patchID, "PATCH_", "Patch", WorkPointKind::patch},
    {&RoomJobs::lokalisierungID, "LOKAL_", "Lokalisierung", WorkPointKind::localisation},
    {&RoomJobs::produktionsauftragID, "PAUFTRAG_", "Produktionsauftrag", WorkPointKind::none},
    {&RoomJobs::fanaktionID, "FANAKTION_", "Fanaktion", WorkPointKind::fanCampaign},
    {&RoomJobs::trainingID, "TRAINING_", "Training", WorkPointKind::training},
    {&RoomJobs::marketingID, "MARKETING_", "Marketing", WorkPointKind::marketing},
    {&RoomJobs::produktionID, "GAME_", "Game", WorkPointKind::none},
});
constexpr const JobKind& KindOf(JobSlot slot) {
    return *std::ranges::find(jobKinds, slot, &JobKind::slot);
}
static_assert(jobKinds.size() == sizeof(RoomJobs) / sizeof(int) &&
                  std::ranges::all_of(jobKinds,
                                      [](const JobKind& kind) { return &KindOf(kind.slot) == &kind; }),
              "each slot needs its line in this table");
