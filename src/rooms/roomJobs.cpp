/*
 * Holds the table that ties each listed slot of a room to the prefix and the work of its job, and
 * hands it out whole or by slot. The order of its lines counts, since whoever walks it meets the
 * earlier kinds first.
 */
#include "rooms/roomJobs.hpp"
#include <algorithm>

namespace {
namespace Work = WorkPointKind;

// Should a room ever hold several jobs, the first of them is the one that is worked on.
constexpr JobKind kinds[] = {
    {&RoomJobs::workID, "GAME_", Work::gameplay},
    {&RoomJobs::forschenID, "AFORSCHUNG_", Work::research, "Forschung"},
    {&RoomJobs::alphaID, "ALPHA_", Work::bugFixing, "AlphaTest", true},
    {&RoomJobs::gameplayID, "GAMEPLAY_", Work::gameplayPolish, "Gameplay", true},
    {&RoomJobs::soundID, "SOUND_", Work::soundPolish, "Sound", true},
    {&RoomJobs::consoleID, "PLATFORM_", Work::console},
    {&RoomJobs::motionID, "MOTION_", Work::motionCapture, "MotionCapture", true},
    {&RoomJobs::grafikID, "GRAFIK_", Work::grafikPolish, "Grafik", true},
    {&RoomJobs::engineID, "ENGINE_", Work::engine},
    {&RoomJobs::addonID, "ADDON_", Work::addon, "Addon", true},
    {&RoomJobs::auftragID, "AUFTRAG_", Work::contract},
    {&RoomJobs::spielberichtID, "SPIELBERICHT_", Work::report, "Spielbericht", true},
    {&RoomJobs::patchID, "PATCH_", Work::patch, "Patch", true},
    {&RoomJobs::lokalisierungID, "LOKAL_", Work::localisation, "Lokalisierung", true},
    {&RoomJobs::produktionsauftragID, "PAUFTRAG_", Work::none},
    {&RoomJobs::fanaktionID, "FANAKTION_", Work::fanCampaign, "Fanaktion"},
    {&RoomJobs::trainingID, "TRAINING_", Work::training, "Training"},
    {&RoomJobs::marketingID, "MARKETING_", Work::marketing, "Marketing"},
    {&RoomJobs::produktionID, "GAME_", Work::none},
};
} // namespace

// The span looks into a table that lasts as long as the program, so pointers to its lines may be
// kept.
std::span<const JobKind> JobKinds() {
    return kinds;
}

// Searches by slot because a prefix is not unique: workID and produktionID share "GAME_". The
// result is dereferenced untested, so a slot must have its line.
const JobKind& KindOf(JobSlot slot) {
    return *std::ranges::find(kinds, slot, &JobKind::slot);
}
