#include "engine/input/input.hpp"
#include "engine/ui/canvas.hpp"
#include "interface/canvasScript.hpp"

namespace {

// On a message over the building. Its surface lets the pointer through, so whoever points there sees what a
// click would be on.
class letsThrough : public Component {
public:
    static constexpr int place = canvasScript::place + 1;

    void step(float) override {
        constexpr float faded = 0.3f;
        Widget& own = *object().get<Widget>();
        const glm::vec2 pointer = input().pointer() * own.canvas()->unitsPerPixel();
        own.alpha(input().points() && own.area().contains(pointer) ? faded : 1);
    }
};

const auto known = component<letsThrough>();

} // namespace
