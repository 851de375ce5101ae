/*
 * Checks what the painter really puts on the screen, by drawing into an offscreen window and
 * reading the pixels back. A frame is first recorded by hold() and then drawn, either whole or
 * only in the patches where compare() found a change. The tests cover clips, groups, texts,
 * pictures, blur and full glyph pages, and also the memory used by a repeated frame. The patches
 * are tested on their own too, as is the window's saving of images.
 */
#include "allocations.hpp"
#include "engine/draw/image.hpp"
#include "engine/draw/painter.hpp"
#include "engine/draw/window.hpp"
#include "engine/input/input.hpp"
#include "engine/random.hpp"
#include "offscreen.hpp"
#include "problems.hpp"
#include <epoxy/gl.h>

namespace {

const Color red{1, 0, 0, 1}, green{0, 1, 0, 1}, blue{0, 0, 1, 1}, white{1, 1, 1, 1};

// Draws into a small hidden window of 200 x 100 canvas units and reads the pixels back.
class PainterTest : public testing::Test, protected HeardProblems {
protected:
    // The order is fixed: offscreen drawing is chosen and the size set before the window is made,
    // and the painter needs a window that draws. The screen has 400 by 200 pixels, so a canvas
    // unit is two pixels.
    PainterTest() {
        drawOffscreen();
        screen.width = 400;
        screen.height = 200;
        window = std::make_unique<Window>("test");
        if (window->draws()) painter = std::make_unique<Painter>();
    }
    // Asserted here and not in the constructor, as googletest's fatal assertions need a function
    // that returns void. Without a painter the test body is not run.
    void SetUp() override { ASSERT_TRUE(painter) << "no OpenGL, not even an offscreen one"; }

    void clear() {
        glClearColor(0, 0, 0, 1);
        glClear(GL_COLOR_BUFFER_BIT);
    }
    // Only records. Nothing reaches the screen before draw(), which lets tests compare frames or
    // draw a part of one.
    void hold(const std::function<void()>& paint) {
        painter->hold([&] {
            painter->canvas(everything.picture(), 2);
            paint();
        });
    }
    // A frame on black.
    void show(const std::function<void()>& paint) {
        clear();
        hold(paint);
        painter->draw(everything);
    }
    // The colour at this place of the canvas, as "rgb" with digits from 0 to 9.
    std::string at(float x, float y) {
        uint8_t pixel[4];
        glReadPixels(int(x * 2), int(y * 2), 1, 1, GL_RGBA, GL_UNSIGNED_BYTE, pixel);
        std::string digits;
        for (int part = 0; part < 3; ++part)
            digits += char('0' + pixel[part] * 9 / 255);
        return digits;
    }
    // How many pixels of this area are not black.
    int lit(const Rect& area) {
        // Four pixels to a square unit and four bytes to a pixel make 16. The three colours must
        // add up to more than 60, so faint traces do not count.
        std::vector<uint8_t> pixels(size_t(area.size.x * area.size.y) * 16);
        glReadPixels(int(area.at.x * 2), int(area.at.y * 2), int(area.size.x * 2), int(area.size.y * 2),
                     GL_RGBA, GL_UNSIGNED_BYTE, pixels.data());
        int count = 0;
        for (size_t i = 0; i < pixels.size(); i += 4)
            count += pixels[i] + pixels[i + 1] + pixels[i + 2] > 60;
        return count;
    }

    Input input;
    Screen screen;
    Fonts fonts;
    std::unique_ptr<Window> window;
    // Members are destroyed in reverse order, so the painter goes before the window it draws in.
    std::unique_ptr<Painter> painter;
    const Patches everything = Patches::whole({400, 200});
};

TEST_F(PainterTest, ClipsNestAndEnd) {
    const Rect canvas{{0, 0}, {200, 100}};
    show([&] {
        // Clips only ever narrow. The first leaves x 20 to 120 and y 20 to 80, and the second cuts
        // that to 60 to 120 and 20 to 50. The third does not touch this, so fill, line and text
        // must all vanish. After three pops, blue shows outside them all.
        painter->pushClip({{20, 20}, {100, 60}});
        painter->box(canvas, {.fill = red});
        painter->pushClip({{60, 0}, {140, 50}});
        painter->box(canvas, {.fill = green});
        painter->pushClip({{0, 0}, {10, 10}});
        painter->box(canvas, {.fill = white});
        painter->line({0, 0}, {200, 100}, 50, white);
        painter->text(fonts.layout("hidden", {.size = 60}), canvas, white);
        painter->pop();
        painter->pop();
        painter->pop();
        painter->box({{150, 0}, {50, 100}}, {.fill = blue});
    });
    const struct {
        float x, y;
        const char* color;
    } cases[] = {{5, 5, "000"},    {19, 50, "000"},  {21, 50, "900"},  {61, 51, "900"}, {61, 49, "090"},
                 {119, 21, "090"}, {121, 21, "000"}, {151, 90, "009"}, {50, 81, "000"}};
    for (const auto& one : cases)
        EXPECT_EQ(at(one.x, one.y), one.color) << one.x << ", " << one.y;
}

TEST_F(PainterTest, ClipsFadeOutTowardsTheirEnds) {
    const Rect canvas{{0, 0}, {200, 100}};
    show([&] {
        // The clip reaches from 10 to 90 and fades over its upper 20 units: full at 70, half at
        // 80, nothing at 90. The lower edge has no fade and stays sharp.
        painter->pushClip({{0, 10}, {200, 80}}, 20, 0);
        painter->pushClip({{0, 0}, {100, 100}});
        painter->box(canvas, {.fill = white});
    });
    EXPECT_EQ(at(50, 11), "999") << "not below";
    EXPECT_EQ(at(50, 69), "999");
    EXPECT_EQ(at(50, 80), "444");
    EXPECT_EQ(at(50, 89), "000");
    EXPECT_EQ(at(101, 50), "000") << "a clip within it";
}

TEST_F(PainterTest, GroupsFadeAndScaleWhatTheyHold) {
    show([&] {
        painter->pushGroup(0.5f);
        // Fading multiplies, 0.5 by 0.5, and the scale works around 100, 50, which halves the box
        // towards that point. The second box is drawn after a pop, so only the outer half applies
        // to it.
        painter->pushGroup(0.5f, 0.5f, {100, 50});
        painter->box({{0, 0}, {200, 100}}, {.fill = white});
        painter->pop();
        painter->box({{0, 0}, {20, 100}}, {.fill = white, .border = red, .borderWidth = 4});
        painter->pop();
    });
    EXPECT_EQ(at(51, 26), "222") << "a quarter of white, from 50, 25 to 150, 75";
    EXPECT_EQ(at(49, 26), "000");
    EXPECT_EQ(at(151, 74), "000");
    EXPECT_EQ(at(10, 50), "444");
    EXPECT_EQ(at(2, 50), "400") << "borders fade as well";
}

TEST_F(PainterTest, TextStandsWhereItIsAligned) {
    const Rect area{{20, 20}, {160, 60}}, left{{0, 0}, {70, 100}}, right{{130, 0}, {70, 100}};
    const Text text = fonts.layout("Text\nof two lines", {.size = 12});
    // Aligned to the right and the bottom of the area, so the left part and everything above 60
    // stay black.
    show([&] { painter->text(text, area, white, {1, 0}); });
    EXPECT_EQ(lit(left), 0);
    EXPECT_GT(lit(right), 50);
    EXPECT_EQ(lit({{0, 60}, {200, 40}}), 0);
    EXPECT_GT(lit({{100, 20}, {80, 16}}), lit({{100, 36}, {80, 16}})) << "the longer line is the lower one";
}

TEST_F(PainterTest, PicturesShowTheirShareAndMissingOnesNothing) {
    const Picture there("Genres/0"), missing("Genres/9999");
    show([&] {
        // A picture as wide as it is high stands from 50 to 150 in this area, and half of it ends
        // at 100. The strip measured below has 20'000 pixels, of which more than half must be lit.
        painter->picture(there, {{0, 0}, {200, 100}}, {.tint = {}, .share = 0.5f});
        painter->picture(missing, {{0, 0}, {50, 50}});
        // Drawn twice on purpose: the problem may be reported only once.
        painter->picture(missing, {{0, 0}, {50, 50}});
    });
    EXPECT_EQ(lit({{0, 0}, {50, 100}}), 0) << "it keeps its shape";
    EXPECT_GT(lit({{50, 0}, {50, 100}}), 10'000);
    EXPECT_EQ(lit({{100, 0}, {100, 100}}), 0) << "half of it is left out";
    EXPECT_EQ(problems, std::vector<std::string>{"no picture Genres/9999"});
}

TEST_F(PainterTest, AnUnchangedFrameAllocatesNothing) {
    const auto frame = [this] {
        // Captures a single pointer, which std::function usually stores without allocating. A
        // larger capture could add allocations that are not the painter's.
        show([this] {
            painter->pushClip({{0, 0}, {150, 100}});
            painter->box({{0, 0}, {200, 100}}, {.fill = red, .radius = 5});
            painter->text(fonts.layout("A text that is asked for anew in every frame", {}, 80),
                          {{0, 0}, {80, 100}}, white);
            painter->picture(Picture("Genres/0"), {{0, 0}, {40, 40}});
            painter->pop();
        });
        painter->blur(1);
        fonts.endFrame();
    };
    // The first frames may allocate, as texts, pictures and buffers are set up then. Only the
    // frame after them has to manage without.
    for (int i = 0; i < 3; ++i)
        frame();
    const size_t before = allocations();
    frame();
    EXPECT_EQ(allocations(), before);
}

TEST_F(PainterTest, BlurMixesWhatLiesBeneath) {
    show([this] { painter->box({{0, 0}, {100, 100}}, {.fill = white}); });
    painter->blur(1);
    // Not show(), which would clear the blurred picture. The green bar is drawn over it and must
    // stay sharp.
    hold([this] { painter->box({{190, 0}, {10, 100}}, {.fill = green}); });
    painter->draw(everything);
    EXPECT_EQ(at(5, 50), "999");
    EXPECT_EQ(at(180, 50), "000");
    EXPECT_NE(at(103, 50), "000");
    EXPECT_NE(at(97, 50), "999");
    EXPECT_EQ(at(195, 50), "090");
}

// Where a frame differs from the last one, and what stays outside the parts that are drawn.
TEST_F(PainterTest, OnlyChangesAreDrawn) {
    struct Bar {
        float x, height;
    };
    const auto frame = [this](const std::vector<Bar>& bars) {
        hold([&] {
            for (const Bar& bar : bars)
                painter->box({{bar.x, 0}, {10, bar.height}}, {.fill = white});
        });
    };
    // Returns the changed stretches in canvas units. Pixels are halved as whole numbers, so an
    // edge at pixel 99 reads as 49: a changed bar from 50 to 60 appears as 49-60, with a little
    // margin.
    const auto changes = [&](const std::vector<Bar>& bars) {
        frame(bars);
        Patches changed({400, 200});
        painter->compare(changed);
        painter->draw(changed);
        std::string found;
        for (const Patches::Patch& part : changed)
            found += std::to_string(part.low.x / 2) + "-" + std::to_string(part.high.x / 2) + " ";
        return found;
    };
    clear();
    EXPECT_EQ(changes({{10, 50}, {50, 50}, {90, 50}}), "0-200 ") << "the first frame";
    EXPECT_EQ(changes({{10, 50}, {50, 50}, {90, 50}}), "");
    EXPECT_EQ(changes({{10, 50}, {50, 60}, {90, 50}}), "49-60 ");
    EXPECT_EQ(changes({{10, 50}, {90, 50}}), "49-60 ") << "one is gone";
    EXPECT_EQ(changes({{10, 50}, {90, 50}, {150, 50}}), "149-160 ");
    // Being named as changed is not enough: the new bar must also have been drawn.
    EXPECT_EQ(at(155, 20), "999");

    frame({{0, 100}, {190, 100}});
    Patches left({400, 200});
    // In pixels, so this is the left quarter of the screen. The bar at 190 belongs to the frame
    // but lies outside and must not appear.
    left.add({0, 0}, {100, 200});
    painter->draw(left);
    EXPECT_EQ(at(5, 80), "999");
    EXPECT_EQ(at(195, 80), "000");
}

// Every size of a letter is another picture: together they are more than all pages hold.
TEST_F(PainterTest, FullPagesMakeRoom) {
    const Text text = fonts.layout("W", {.size = 80, .bold = true});
    // A round uses 20 sizes and the next starts 20 higher, so none comes twice: 300 to 319, then
    // 320 to 339.
    for (float size = 300; size < 400; size += 20) {
        show([&] {
            painter->text(text, {{0, 0}, {100, 100}}, white);
            // The large letters are needed on the pages but not on the screen, so they may touch
            // only the last unit, outside both measured areas.
            painter->pushClip({{199, 0}, {1, 100}});
            for (float more = 0; more < 20; ++more)
                painter->text(fonts.layout("W", {.size = size + more}), {{150, 0}, {50, 100}}, white);
            painter->pop();
            painter->text(text, {{100, 0}, {100, 100}}, white);
        });
        ASSERT_GT(lit({{0, 0}, {95, 100}}), 3000) << size;
        // The same letter was drawn before and after the crowd. Equal counts show that making room
        // did not spoil a glyph which the frame still uses.
        ASSERT_EQ(lit({{0, 0}, {95, 100}}), lit({{100, 0}, {95, 100}})) << size;
    }
}

TEST(Patches, HoldAllThatWasAddedWithoutOverlaps) {
    // A fixed seed gives the same patches in every run, so a failure can be repeated.
    Random dice{5};
    for (int round = 0; round < 50; ++round) {
        Patches patches({60, 40});
        std::vector<Patches::Patch> added;
        for (int i = 0; i < round; ++i) {
            // Some patches lie partly or wholly outside the 60 by 40 pixels, and some are empty.
            const glm::ivec2 low{dice.whole(-10, 70), dice.whole(-10, 50)};
            added.push_back({low, low + glm::ivec2(dice.whole(0, 8), dice.whole(0, 8))});
            patches.add(added.back().low, added.back().high);
        }
        for (int pixel = 0; pixel < 60 * 40; ++pixel) {
            const glm::vec2 at(pixel % 60, pixel / 60);
            const auto holds = [at](const Patches::Patch& patch) { return patch.meets(at, at + 1.f); };
            const auto times = std::ranges::count_if(patches, holds);
            // A pixel held twice would be drawn twice, which shows wherever something is half
            // transparent. Holding more than was added is allowed, losing a pixel is not.
            ASSERT_LE(times, 1);
            if (std::ranges::any_of(added, holds)) {
                ASSERT_EQ(times, 1);
            }
        }
    }
}

TEST_F(PainterTest, TheWindowFollowsItsScreenAndSavesWhatItShows) {
    screen.width = 640;
    screen.height = 360;
    window->show();
    EXPECT_EQ(screen.width, 640);
    glClearColor(0, 0, 1, 1);
    glClear(GL_COLOR_BUFFER_BIT);
    const auto file = std::filesystem::temp_directory_path() / "studio_window_test.png";
    ASSERT_TRUE(window->saveImage(file));
    const Image image = Image::load(file);
    // Removed before the assertions, so that a failing one leaves no file behind.
    std::filesystem::remove(file);
    ASSERT_EQ(image.width(), 640);
    ASSERT_EQ(image.height(), 360);
    EXPECT_EQ(image.at(10, 350)[2], 255);
    // The first cannot be opened, while Linux lets /dev/full be opened but fails its writes. Both
    // have to be reported as false.
    for (const char* nowhere : {"/no/such/folder/x.png", "/dev/full"})
        EXPECT_FALSE(window->saveImage(nowhere)) << nowhere;
}

} // namespace
