/*
 * Reads from a save file the few entries that the lists show of it, and remembers the answer for
 * each slot. Look compares the file's time and size with those it remembered and calls Read only
 * when either differs. A file that is missing or can't be examined gives a default SaveSlot, whose
 * `exists` is false.
 */
#include "savegame/saveSlot.hpp"
#include "engine/store/files.hpp"
#include "engine/store/saveReader.hpp"
#include <map>

namespace fs = std::filesystem;

namespace {

// Without the entry `to` stays as it is, so the defaults of SaveSlot survive.
template <class T> bool Take(const SaveReader& reader, const char* tag, T& to) {
    if (!reader.holds<T>(tag)) return false;
    to = reader.get<T>(tag);
    return true;
}

SaveSlot Read(const fs::path& file) {
    SaveReader reader(readFile(file).value_or(""));
    SaveSlot slot;
    slot.exists = true;
    Take(reader, "saveGameVersion", slot.version);
    Take(reader, "scene", slot.scene);
    Take(reader, "saveDate", slot.saveDate);
    Take(reader, "firstFate", slot.firstFate);
    // The chain stops at the first entry that is missing, and the later fields keep their
    // defaults. The four read above it may be missing without counting as damage.
    slot.damaged = !reader.damage().empty() || !Take(reader, "playerName", slot.playerName) ||
                   !Take(reader, "companyName", slot.companyName) || !Take(reader, "jahr", slot.jahr) ||
                   !Take(reader, "monat", slot.monat) || !Take(reader, "woche", slot.woche) ||
                   !Take(reader, "schwierigkeit", slot.schwierigkeit);
    return slot;
}

} // namespace

fs::path SaveSlot::File(int slot) {
    return userFolder() / ("savegame" + std::to_string(slot) + ".txt");
}

const SaveSlot& SaveSlot::Look(int slot) {
    struct Known {
        fs::file_time_type time;
        uintmax_t size;
        SaveSlot slot;
    };
    // Map nodes stay where they are, so a reference handed out earlier remains valid, and shows
    // the new content once its slot is read again.
    static std::map<int, Known> known;
    static const SaveSlot none;

    std::error_code missing;
    fs::path file = File(slot);
    fs::file_time_type time = fs::last_write_time(file, missing);
    uintmax_t size = missing ? 0 : fs::file_size(file, missing);
    if (missing) return none;
    auto found = known.find(slot);
    if (found == known.end() || found->second.time != time || found->second.size != size)
        found = known.insert_or_assign(slot, Known{time, size, Read(file)}).first;
    return found->second.slot;
}
