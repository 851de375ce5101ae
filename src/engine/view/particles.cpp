/*
 * Works out where particles are from their age alone, without storing any of them. add() runs
 * through the particles of a kind and rolls the same numbers for each one every time, from the
 * seed that made() drew, so a particle keeps its path from picture to picture. flying() serves
 * kinds that end and falling() those that last, and step() removes the object once over() says so.
 */
#include "engine/view/particles.hpp"
#include "engine/data/reader.hpp"
#include "engine/log.hpp"
#include "engine/scene/world.hpp"
#include <algorithm>
#include <cmath>
#include <glm/gtc/matrix_transform.hpp>

static const auto known = component<Particles>().data<&Particles::kind>();

namespace {

// The first bad entry ends the reading with a log line. Kinds above it stay usable, those below
// are missing.
std::vector<ParticleKind> readKinds() {
    std::vector<ParticleKind> kinds;
    std::filesystem::path file = dataFolder() / "models/Particles.lua";
    auto point = [](const Value& source, const char* key) {
        glm::vec3 result{0};
        if (const Value* value = source[key]) readValue(*value, result);
        return result;
    };
    try {
        for (const Value& source : readData(file, {"particles"}).items) {
            ParticleKind kind;
            if (source.items.size() != 2 || !readValue(source.items[0], kind.name) ||
                !readValue(source.items[1], kind.model))
                throw DataError(file, source.line, "particles want a name and a model");
            kind.count = int(source.numberOf("count", kind.count));
            kind.life = float(source.numberOf("life", kind.life));
            kind.area = point(source, "area");
            kind.way = point(source, "way");
            kind.apart = float(source.numberOf("apart"));
            kind.size = float(source.numberOf("size", kind.size));
            kind.lasting = source.numberOf("lasting") > 0;
            kinds.push_back(kind);
        }
    } catch (const DataError& error) {
        logProblem(error.what());
    }
    return kinds;
}

} // namespace

// Numbers from 0 to 1 that look like chance and are the same every time.
struct Particles::Dice {
    uint32_t state;
    float operator()() {
        state = state * 747796405u + 2891336453u;
        uint32_t word = ((state >> ((state >> 28) + 4)) ^ state) * 277803737u;
        // Shifting by 8 leaves 24 bits, which a float holds exactly. Divided by 2 to the 24th they
        // stay below 1.
        return float((word >> 22 ^ word) >> 8) / 16777216.f;
    }
};

const ParticleKind* ParticleKind::find(std::string_view name) {
    // Read at the first call and not changed afterwards, so the pointers handed out stay good.
    static const std::vector<ParticleKind> kinds = readKinds();
    auto found = std::ranges::find(kinds, name, &ParticleKind::name);
    return found == kinds.end() ? nullptr : &*found;
}

void Particles::made() {
    since_ = world().seconds();
    seed_ = uint32_t(world().effects.whole(0, 1 << 30));
}

void Particles::show(std::string_view name) {
    kind = ParticleKind::find(name);
    if (!kind) logProblem("there are no particles '" + std::string(name) + "'");
}

bool Particles::over() const {
    // Without a kind it counts as over, so an object whose particles have an unknown name goes
    // away at its next step.
    return !kind || (!kind->lasting && world().seconds() - since_ > kind->life);
}

void Particles::step(float) {
    if (over()) object().destroy();
}

// Needs a kind, which it doesn't check.
void Particles::add(std::vector<Drawing::Copy>& copies, const glm::vec3& middle) const {
    auto age = float(world().seconds() - since_);
    for (int i = 0; i < kind->count; ++i) {
        // A Dice of its own for each particle, passed on by value, makes its numbers independent
        // of the other particles.
        Dice dice{seed_ + uint32_t(i) * 7919u};
        Spot spot = kind->lasting ? falling(age, dice, middle) : flying(age, dice);
        if (spot.size <= 0) continue;
        Drawing::Copy copy;
        copy.place(glm::scale(glm::translate(glm::mat4(1), spot.place), glm::vec3(spot.size)));
        copy.shadow = false;
        copies.push_back(copy);
    }
}

Particles::Spot Particles::flying(float age, Dice dice) const {
    float time = age * (1 + dice() / 2), share = time / kind->life;
    if (share >= 1) return {};
    glm::vec3 spread = glm::vec3(dice(), dice(), dice()) - 0.5f;
    glm::vec3 place = spread * (kind->area + kind->apart * time) + kind->way * time;
    // Swells quickly and shrinks slowly.
    return {object().worldPosition() + place, kind->size * std::sin(3.14159f * std::sqrt(share))};
}

// The same drop comes down again and again, at a place that doesn't move along with the camera.
Particles::Spot Particles::falling(float age, Dice dice, const glm::vec3& middle) const {
    // The roll starts each drop at another point of its fall, so they don't come down in one
    // sheet.
    float time = std::fmod(age + dice() * kind->life, kind->life);
    glm::vec3 place = kind->way * time, low = middle - kind->area / 2.f;
    // The height counts from 0 in the world, whatever the height of `middle`.
    place.y += kind->area.y;
    for (int axis : {0, 2}) {
        // Wraps a fixed place into the area around the camera, which must not be 0 wide. With a
        // width of 20, a place of 5 and a middle of 100, low is 90 and -85 leaves -5, made 15
        // below, so the drop is at 105. With a middle of 101 it is still at 105.
        float within = std::fmod(dice() * kind->area[axis] + place[axis] - low[axis], kind->area[axis]);
        place[axis] = low[axis] + within + (within < 0 ? kind->area[axis] : 0);
    }
    return {place, kind->size};
}

bool readValue(const Value& value, const ParticleKind*& to) {
    // A text that names no kind fails just as a value that is no text does, and leaves `to` null.
    to = value.kind == Value::Text ? ParticleKind::find(value.text) : nullptr;
    return to;
}

const char* valueName(const ParticleKind* const&) {
    return "particles of data/models/Particles.lua";
}
