/*
 * Checks where widgets end up on a stage of 400 by 300 units, with y counted upwards from the
 * lower edge. A test builds a small tree below root, runs frame() to have it placed, and compares
 * the resulting areas. The first half covers flows, anchors, texts, hidden parts and changes of
 * the screen. The second half covers scrolled lists: which rows are stepped, how high a list
 * grows, and whether it keeps its place when refilled.
 */
#include "uiStage.hpp"

namespace {

struct LayoutTest : UiStage {
    // The places of all direct children: "x,y width×height" from the lower left, hidden ones left out.
    std::string places(const Widget& parent) {
        // Numbers are rounded to whole units, so expected strings hide small fractions. Tests that
        // care about those read the area itself.
        std::string all;
        for (Object* child : parent.object().children()) {
            const Rect& area = child->get<Widget>()->placing.area;
            if (!child->activeSelf()) continue;
            char text[64];
            std::snprintf(text, sizeof text, "%s%.0f,%.0f %.0fx%.0f", all.empty() ? "" : " | ", area.at.x,
                          area.at.y, area.size.x, area.size.y);
            all += text;
        }
        return all;
    }
};

TEST_F(LayoutTest, PlacesOfChildren) {
    const struct {
        const char* what;
        std::function<void(Widget&)> build;
        const char* places;
    } cases[] = {
        {"a row shares what is left by grow",
         [&](Widget& w) {
             // Of 400, the fixed 50 and two gaps of 10 leave 330, shared 1 to 2 as 110 and 220. A
             // height of 0 means not set, so the last box is stretched to 300, while those of 20
             // are centred at 140.
             w.flow = Flow::Row;
             w.gap = 10;
             box(w, 50, 20);
             box(w, 0, 20).grow = 1;
             box(w, 0, 0).grow = 2;
         },
         "0,140 50x20 | 60,140 110x20 | 180,0 220x300"},
        {"what one may not take goes to the others",
         [&](Widget& w) {
             w.flow = Flow::Row;
             // An even share would be 133. The first stops at 50 and the last at 100, so the
             // middle one, whose 0 means no limit, takes 250.
             for (float most : {50.f, 0.f, 100.f}) {
                 Widget& part = box(w);
                 part.grow = 1;
                 part.maxWidth = most;
             }
         },
         "0,0 50x300 | 50,0 250x300 | 300,0 100x300"},
        {"a column begins at the top, within its padding",
         [&](Widget& w) {
             w.flow = Flow::Column;
             // The order is left, top, right, bottom: 400 - 10 - 30 leaves a width of 360, and the
             // first box ends 20 below the top, at 280.
             w.padding = {10, 20, 30, 40};
             w.gap = 5;
             box(w, 0, 50);
             box(w, 100, 50);
         },
         "10,230 360x50 | 10,175 100x50"},
        {"hidden widgets take no room",
         [&](Widget& w) {
             w.flow = Flow::Column;
             box(w, 0, 50).show(false);
             box(w, 0, 50);
         },
         "0,250 400x50"},
        {"what is left lies between or around",
         [&](Widget& w) {
             w.flow = Flow::Row;
             // The 100 left over is split into two spaces of 50, so the boxes start at 0, 150 and
             // 300.
             w.pack = Align::Apart;
             // In a row, the end is the lower edge, so boxes of different heights share the
             // bottom.
             w.align = Align::End;
             box(w, 100, 100);
             box(w, 100, 50);
             box(w, 100, 50);
         },
         "0,0 100x100 | 150,0 100x50 | 300,0 100x50"},
        {"a row that wraps",
         [&](Widget& w) {
             w.flow = Flow::Row;
             w.wrap = true;
             // Two boxes and a gap need 370. A third would need 560, so it starts a new line, 10
             // below the first.
             w.gap = 10;
             for (int i = 0; i < 3; ++i)
                 box(w, 180, 40);
         },
         "0,260 180x40 | 190,260 180x40 | 0,210 180x40"},
        {"a grid of two columns",
         [&](Widget& w) {
             w.flow = Flow::Grid;
             w.columns = 2;
             // The columns are (400 - 20) / 2 = 190 wide. A row is as high as its tallest box, so
             // the one of 30 is stretched to 50.
             w.gap = 20;
             for (float height : {30.f, 50.f, 20.f})
                 box(w, 0, height);
         },
         "0,250 190x50 | 210,250 190x50 | 0,210 190x20"},
        {"corners and sides of a stack",
         [&](Widget& w) {
             // An anchor gives a share of the free room on both axes: 1 puts the box at the right
             // or top edge, 0.5 in the middle. Where it says fill, or where nothing is set, the
             // box takes the whole side.
             box(w, 50, 20).anchor = {1, 1};
             box(w, 50, 20).anchor = {0.5f, 0.5f};
             box(w, 0, 20).anchor = {Anchor::fill, 0};
             box(w);
         },
         "350,280 50x20 | 175,140 50x20 | 0,0 400x20 | 0,0 400x300"},
        {"placed by code, by the corner or by the point that the anchor names",
         [&](Widget& w) {
             w.flow = Flow::Column;
             box(w, 50, 20).at({100, 200});
             Widget& marker = box(w, 50, 20);
             // The point given is now the middle of the lower edge, so a box of 50 starts at 75.
             // The last box still begins at the top, as placed ones take no room in the column.
             marker.anchor = {0.5f, 0};
             marker.at({100, 200});
             box(w, 0, 50);
         },
         "100,200 50x20 | 75,200 50x20 | 0,250 400x50"},
    };
    for (const auto& test : cases) {
        Widget& parent = box(*root);
        test.build(parent);
        frame();
        EXPECT_EQ(places(parent), test.places) << test.what;
        // The next case needs an empty root, or the old parent would still be laid out beside the
        // new one.
        parent.object().destroy();
    }
}

TEST_F(LayoutTest, AScrollAreaTakesWhatIsTooMuch) {
    Widget& panel = box(*root);
    panel.flow = Flow::Column;
    panel.anchor = {0.5f, 0.5f};
    box(panel, 300, 40);
    Widget& list = content<Scroll>(panel).widget();
    box(panel, 300, 40);
    // Five rows make 100 and the panel 180, which is centred from 60 to 240. With 25 rows the list
    // would need 500, but the two boxes leave it 220 of the 300.
    for (int i = 0; i < 5; ++i)
        box(list, 0, 20);
    frame();
    EXPECT_EQ(places(panel), "50,200 300x40 | 50,100 300x100 | 50,60 300x40") << "all of it fits";
    for (int i = 0; i < 20; ++i)
        box(list, 0, 20);
    frame();
    EXPECT_EQ(places(panel), "50,260 300x40 | 50,40 300x220 | 50,0 300x40")
        << "the buttons stay on the screen";
}

TEST_F(LayoutTest, TextsBreakWhereTheRoomEndsAndPushWhatIsBelow) {
    Widget& column = box(*root);
    column.flow = Flow::Column;
    Widget& label = content<Label>(column).widget();
    Widget& below = box(column, 0, 10);
    label.text("short");
    frame();
    const float line = label.placing.area.size.y;
    EXPECT_EQ(below.placing.area.top(), 300 - line);
    label.text("A text that is by far too long for a column as narrow as this one, so that it has to break.");
    frame();
    EXPECT_GE(label.placing.area.size.y, 2 * line);
    EXPECT_EQ(below.placing.area.top(), label.placing.area.bottom());
}

TEST_F(LayoutTest, WhatIsHiddenKeepsWhatIsWrittenAndIsRightWhenItShows) {
    Widget& column = box(*root);
    column.flow = Flow::Column;
    Widget &panel = box(column), &below = box(column, 0, 10);
    panel.flow = Flow::Column;
    Widget &first = box(panel, 0, 30), &second = box(panel, 0, 30);
    frame();
    EXPECT_EQ(below.placing.area.top(), 240);
    panel.show(false);
    frame();
    EXPECT_EQ(below.placing.area.top(), 300);
    // Both changes happen inside a hidden panel, with a frame in between. Once shown, the panel
    // must count only the second box, whose height of 0 now follows its content of 50, so what is
    // below begins at 250 instead of 240.
    first.show(false); // while nobody sees it
    box(second, 0, 50);
    second.height = 0;
    frame();
    panel.show(true);
    frame();
    EXPECT_EQ(below.placing.area.top(), 250);
}

TEST_F(LayoutTest, MarkersPlacedByCodeAppearAndMove) {
    Widget& marker = box(*root, 50, 20);
    Widget& text = content<Label>(marker).widget();
    marker.scale(0);
    marker.at({100, 100});
    frame();
    marker.scale(1);
    frame();
    EXPECT_EQ(marker.placing.area, (Rect{{100, 100}, {50, 20}}));
    marker.at({200, 150});
    marker.size({60, 20});
    // No frame has run since the move. area() is asked first, and the placings read after it are
    // already the new ones.
    EXPECT_EQ(marker.area(), (Rect{{200, 150}, {60, 20}})) << "at once, for whoever asks";
    EXPECT_EQ(text.placing.area, marker.placing.area);
}

TEST_F(LayoutTest, AChangedScreenOrInterfaceSizeIsFollowed) {
    Widget& corner = box(*root, 50, 20);
    corner.anchor = {1, 1};
    // The screen is 400 wide, so a unit becomes half a pixel and the canvas 600 high: the corner
    // stands at 800 - 50 and 600 - 20. A screen height of 200 then makes the canvas 400 high.
    root->canvas()->width = 800; // everything half as large
    frame();
    EXPECT_EQ(corner.placing.area.at, glm::vec2(750, 580));
    screen.height = 200;
    frame();
    EXPECT_EQ(corner.placing.area.at, glm::vec2(750, 380));
}

// ---- Lists

struct ListTest : LayoutTest {
    ListTest() : list(content<Scroll>(*root).widget()) {}
    struct Steps : Component {
        int count = 0;
        void step(float) override { ++count; }
    };
    // Adds to the rows that are already there. Tests that want a fresh list destroy the old rows
    // first.
    void fill(int rows) {
        for (int i = 0; i < rows; ++i)
            box(list, 0, 30).object().add<Steps>();
    }
    Widget& row(size_t i) { return *Widget::of(list.object().children()[i]); }
    Widget& list;
};

TEST_F(ListTest, RowsOutOfViewRest) {
    fill(100);
    for (int i = 0; i < 3; ++i)
        frame();
    // Ten rows of 30 fit into 300, so row 9 is the last in view. Steps follow the placing one
    // frame later: three frames give 2, and after the jump row 9 is stepped once more before row
    // 99 takes over.
    EXPECT_EQ(row(9).object().get<Steps>()->count, 2);
    EXPECT_EQ(row(10).object().get<Steps>()->count, 0);
    list.value(0);
    for (int i = 0; i < 2; ++i)
        frame();
    EXPECT_EQ(row(9).object().get<Steps>()->count, 3);
    EXPECT_EQ(row(99).object().get<Steps>()->count, 1);
    EXPECT_EQ(row(99).placing.area, (Rect{{0, 0}, {400 - Scroll::barRoom, 30}}));
}

TEST_F(ListTest, RowsOfUnknownHeightAreReachedFromTopToEnd) {
    // Neighbouring rows differ in height, so guessing from one row would be wrong for the next.
    // Both ends still have to come out exactly, without gaps between rows.
    for (int i = 0; i < 80; ++i)
        content<Label>(list).write(i % 2 ? "short" : "several\nlines\nof\ntext");
    frame();
    EXPECT_EQ(row(0).placing.area.top(), 300);
    EXPECT_EQ(row(1).placing.area.top(), row(0).placing.area.bottom());
    Scroll::of(list)->to(10);
    frame();
    EXPECT_EQ(row(0).placing.area.top(), 310);
    list.value(0);
    frame();
    EXPECT_NEAR(row(79).placing.area.bottom(), 0, 0.01);
    EXPECT_NEAR(row(78).placing.area.bottom(), row(79).placing.area.top(), 0.01);
}

TEST_F(ListTest, IsAsHighAsItsRowsAndDoesNotShrinkWhileItIsOpen) {
    root->flow = Flow::Column;
    Scroll::of(list)->usualHeight = 200;
    const auto height = [this] {
        frame();
        return list.placing.area.size.y;
    };
    // One row needs 30, but 80 is the least. Five rows give 150, and 25 would give 750, which
    // usualHeight holds at 200.
    fill(1);
    EXPECT_EQ(height(), 80) << "a list of one row still looks like one";
    fill(4);
    EXPECT_EQ(height(), 150);
    fill(20);
    EXPECT_EQ(height(), 200);
    for (size_t i = list.object().children().size(); i > 1; --i)
        row(i - 1).object().destroy();
    EXPECT_EQ(height(), 200) << "what stands below it would jump";
    // Being hidden for a frame ends the rule against shrinking, so the list is measured anew when
    // it returns.
    list.show(false);
    frame();
    list.show(true);
    EXPECT_EQ(height(), 80);
}

TEST_F(ListTest, ARefilledListKeepsItsPlace) {
    fill(100);
    frame();
    input.mouseMove({100, 100});
    input.turnWheel(-5);
    // Gives the scrolling time to come to rest before its value is noted.
    for (int i = 0; i < 60; ++i)
        frame();
    const float value = list.value();
    EXPECT_LT(value, 0.9f);
    // Walking from the end keeps the remaining indices valid. The rows are filled in again before
    // the next frame, so the list is never laid out empty.
    for (size_t i = list.object().children().size(); i > 0; --i)
        list.object().children()[i - 1]->destroy();
    fill(100);
    frame();
    EXPECT_FLOAT_EQ(list.value(), value);
    for (size_t i = list.object().children().size(); i > 2; --i)
        list.object().children()[i - 1]->destroy();
    frame();
    // Two rows need no scrolling, so they start at the top again and use the full width, without
    // the room kept for the bar.
    EXPECT_EQ(row(0).placing.area, (Rect{{0, 270}, {400, 30}})) << "fewer rows than fit";
}

} // namespace
