#include "engine/view/lines.hpp"
#include "engine/scene/world.hpp"

namespace {
std::vector<WorldLine> lines;
uint64_t linesOf = 0; // the frame whose lines they are
} // namespace

void WorldLine::draw() const {
    if (linesOf != world().frames()) lines.clear();
    linesOf = world().frames();
    lines.push_back(*this);
}

// Drawing comes right after the frame, so what is older than one frame is over. So is what an earlier world
// left.
std::span<const WorldLine> WorldLine::all() {
    if (linesOf + 1 < world().frames() || linesOf > world().frames()) lines.clear();
    return lines;
}
