#include "company/states.hpp"
#include <algorithm>

namespace MenuState {

static constexpr Entry entries[] = {
#define STATE(name, number) {name, #name},
#include "company/states.def"
#undef STATE
};

std::span<const Entry> All() {
    return entries;
}

std::string_view NameOf(int state) {
    const Entry* found = std::ranges::find(entries, state, &Entry::state);
    return found == std::end(entries) ? "" : found->name;
}

const Entry* Find(std::string_view name) {
    const Entry* found = std::ranges::find(entries, name, &Entry::name);
    return found == std::end(entries) ? nullptr : found;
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
    if (found) to = found->state;
    return found;
}

const char* valueName(const Named&) {
    return "the name of a state of src/company/states.def";
}

} // namespace MenuState
