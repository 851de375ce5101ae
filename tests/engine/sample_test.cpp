#include "engine/data/scenes.hpp"
#include "ui_stage.hpp"

namespace {

// What the words of data/words build, at every size that the options allow.
struct SampleTest : UiStage {
    SampleTest() {
        openScenes(world);
        world.openScene("sample");
    }

    // The first widget that the player can't reach: outside of the screen, or too small for a finger.
    std::string unreachable(Widget& widget, const Rect& screen) {
        if (!widget.visible()) return "";
        const Rect& area = widget.placing.area;
        const Rect seen = area.common(screen);
        if (seen.size.x < area.size.x - 0.5f || seen.size.y < area.size.y - 0.5f) return widget.object().name();
        const bool button = widget.clickable() || (widget.look && widget.look->over);
        if (button && std::min(area.size.x, area.size.y) < 44) return widget.object().name() + " is small";
        if (Scroll::of(widget)) return area.size.y < 100 ? "a list that shows nothing" : "";
        for (Object* child : widget.object().children())
            if (std::string found = unreachable(*Widget::of(child), screen); !found.empty()) return found;
        return "";
    }
};

TEST_F(SampleTest, PanelsFitEveryScreenAndInterfaceSize) {
    Widget& canvas = *world.find("Canvas")->get<Widget>();
    for (glm::ivec2 pixels : {glm::ivec2(1280, 720), glm::ivec2(1920, 1080), glm::ivec2(1600, 720)})
        for (int width = 1024; width <= 1924; width += 100) {
            screen.width = pixels.x;
            screen.height = pixels.y;
            canvas.canvas()->width = float(width);
            frame();
            EXPECT_EQ(unreachable(canvas, canvas.canvas()->area()), "") << pixels.x << "x" << pixels.y << " at " << width;
        }
}

} // namespace
