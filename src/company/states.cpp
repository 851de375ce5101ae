/*
 * Keeps the register of named menu states and answers questions about a state from it. The STATE
 * lines in the headers fill it while static objects are set up, before any dialog is opened. It
 * stays sorted by number, which the searches by number rely on; a search by name walks through the
 * whole list.
 */
#include "company/states.hpp"
#include "company/states/building.hpp"
#include "company/states/rooms.hpp"
#include "company/states/staff.hpp"
#include "engine/log.hpp"
#include <algorithm>
#include <vector>

namespace MenuState {

// The list is built at the first call, so it is there for each Known, whichever source file is
// initialized first.
static std::vector<Entry>& Entries() {
    static std::vector<Entry> entries; // by their numbers
    return entries;
}

Known::Known(Named state, std::string_view name) {
    const auto place = std::ranges::lower_bound(Entries(), state, {}, &Entry::state);
    // A number used twice is reported, yet still entered: the newcomer goes in front, so NameOf
    // gives its name from then on.
    if (place != Entries().end() && place->state == state)
        logProblem("state " + std::to_string(state) + " is both " + std::string(place->name) + " and " +
                   std::string(name));
    Entries().insert(place, {state, name});
}

std::span<const Entry> All() {
    return Entries();
}

std::string_view NameOf(int state) {
    const auto found = std::ranges::lower_bound(Entries(), state, {}, &Entry::state);
    return found != Entries().end() && found->state == state ? found->name : "";
}

const Entry* Find(std::string_view name) {
    const auto found = std::ranges::find(Entries(), name, &Entry::name);
    return found == Entries().end() ? nullptr : &*found;
}

bool IsDialog(int state) {
    return state != none && state != carrying && state != starting && !NameOf(state).empty();
}

bool ShowsBuilding(int state) {
    constexpr int clear[] = {none,       carrying,          sendingToRoom,      drawingRoom,   placingDoor,
                             movingDoor, resizingRoom,      placingResizedDoor, placingObject, movingObject,
                             movingJob,  choosingSupported, choosingCoordinated};
    return std::ranges::count(clear, state) > 0;
}

bool readValue(const Value& value, Named& to) {
    const Entry* found = value.kind == Value::Text ? Find(value.text) : nullptr;
    // An unknown name leaves the target as it was.
    if (found) to = found->state;
    return found;
}

const char* valueName(const Named&) {
    return "the name of a state of src/company/states/";
}

} // namespace MenuState
