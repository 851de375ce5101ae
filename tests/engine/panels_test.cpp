/*
 * Lays panels out and uses them as a player would. One test builds the sample scene at three
 * screen sizes and ten canvas widths and searches the tree of widgets for one that is out of
 * reach. The other writes a small scene into a temporary folder, presses its buttons and rests the
 * mouse on one of them. Both work on the world and the screen of UiStage, and a frame has to run
 * after a change of size before areas are read.
 */
#include "engine/data/reader.hpp"
#include "engine/data/scenes.hpp"
#include "uiStage.hpp"
#include <fstream>

namespace {

// The words of data/words, and what they build at every size that the options allow.
struct PanelsTest : UiStage {
    // The first widget that the player can't reach: outside of the screen, or too small for a finger.
    std::string unreachable(Widget& widget, const Rect& screen) {
        // A hidden widget ends the search of its whole branch.
        if (!widget.visible()) return "";
        const Rect& area = widget.placing.area;
        const Rect seen = area.common(screen);
        // Half a unit is left for rounding: of a widget 100 wide, 99.6 on the screen will do, 99.4
        // won't.
        if (seen.size.x < area.size.x - 0.5f || seen.size.y < area.size.y - 0.5f)
            return widget.object().name() + " is outside";
        const bool button = widget.clickable() || (widget.look && widget.look->over);
        // The shorter side counts, so a button of 200 by 40 is small.
        if (button && std::min(area.size.x, area.size.y) < 44) return widget.object().name() + " is small";
        // The search stops at a list, whose entries may be scrolled out of sight; only its own
        // height is judged.
        if (Scroll::of(widget)) return area.size.y < 100 ? "a list that shows nothing" : "";
        for (Object* child : widget.object().children())
            if (std::string found = unreachable(*Widget::of(child), screen); !found.empty()) return found;
        return "";
    }
};

TEST_F(PanelsTest, FitEveryScreenAndInterfaceSize) {
    openScenes(world);
    world.openScene("sample");
    Widget& canvas = *world.find("Canvas")->get<Widget>();
    for (glm::ivec2 pixels : {glm::ivec2(1280, 720), glm::ivec2(1920, 1080), glm::ivec2(1600, 720)})
        for (int width = 1024; width <= 1924; width += 100) {
            screen.width = pixels.x;
            screen.height = pixels.y;
            canvas.canvas()->width = float(width);
            // The areas checked next come from this frame, so the sizes are set before it.
            frame();
            EXPECT_EQ(unreachable(canvas, canvas.canvas()->area()), "")
                << pixels.x << "x" << pixels.y << " at " << width;
        }
}

struct Lender : Component {
    // Filled by the scene through `at`: the value enters at 0 and the toggle at 2, which leaves 1
    // empty.
    WidgetList loan;
    int taken = 0;
    std::string closed;
    void Take(int sum) {
        taken += sum;
        loan[0].text(std::to_string(taken));
    }
    void Close(const std::string& word) { closed = word; }
};
// Gives scene files the names "Lender.loan", "Lender.Take" and "Lender.Close".
const auto lender = component<Lender>().data<&Lender::loan>().calls<&Lender::Take, &Lender::Close>();

TEST_F(PanelsTest, AreWrittenInAFewLines) {
    const auto folder = std::filesystem::temp_directory_path() / ("panels" + std::to_string(getpid()));
    std::filesystem::create_directories(folder / "scenes");
    std::filesystem::create_directory_symlink(dataFolder() / "words", folder / "words");
    std::ofstream(folder / "scenes/bank.lua") << R"(
        main { Lender {} }
        object "Canvas" {
            Canvas {},
            panel "Bank" {
                title = "Loan", widgets = "Lender.loan",
                row { label "Taken", value { at = 0 } },
                toggle { "Pay it back", at = 2, on = true },
                buttons { button { "Take 10", "Lender.Take", 10, name = "Take", hint = "Costs interest" } },
                cancel { "Lender.Close", "CANCEL", name = "Close" },
            },
        }
    )";
    Scenes scenes(folder);
    world.maker = [&](World&, const std::string& name) { scenes.open(name); };
    world.openScene("bank");
    // The scene is built by now. remove_all deletes the link to the words, not the folder it leads
    // to.
    std::filesystem::remove_all(folder);

    Lender& lender = *world.find("Main")->get<Lender>();
    Widget& panel = *world.find("Bank")->get<Widget>();
    frame();
    EXPECT_TRUE(panel.part("Take").press());
    EXPECT_TRUE(panel.part("Take").press());
    EXPECT_EQ(lender.loan[0].text(), "20");
    EXPECT_FALSE(lender.loan.has(1));
    EXPECT_TRUE(lender.loan[2].checked());
    panel.part("Close").press();
    EXPECT_EQ(lender.closed, "CANCEL");
    // Areas are in canvas units but the mouse moves in pixels: at 2 units per pixel, 400 units are
    // pixel 200.
    glm::vec2 pixels = panel.part("Take").area().middle() / panel.canvas()->unitsPerPixel();
    mouse(pixels.x, pixels.y);
    ASSERT_TRUE(ui.explained());
    EXPECT_EQ(ui.explained()->tooltip(), "Costs interest");
}

} // namespace
