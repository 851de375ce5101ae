/*
 * Works out how large widgets want to be, then hands out areas. `widthOf` and `heightOf` combine
 * the wants of children and content and keep them in `Placing`; `place` picks the routine for the
 * flow and descends into the children. Heights depend on widths, so a width is settled before its
 * height is asked for. Whatever scrolls is laid out in cells, whatever its flow. A widget with the
 * same area that isn't stale ends the descent, so a change must make its ancestors stale too. y
 * grows upwards, so lines start at the top and subtract.
 */
#include "engine/ui/layout.hpp"
#include "engine/ui/scroll.hpp"
#include <algorithm>
#include <limits>
#include <span>

namespace {

// Rows of a long list are alike: these speak for the width of all, and more rows than this are measured only
// when they come into view.
constexpr size_t fewRows = 16;
constexpr float leastScroll = 120; // what a scroll view needs to be of any use

// Calls `visit` with every child that takes part in its parent's layout, and its number among all.
template <class Visit> void eachChild(Widget& parent, size_t atMost, Visit&& visit) {
    const auto& children = parent.object().children();
    for (size_t i = 0; i < std::min(atMost, children.size()); ++i) {
        Widget* child = Widget::of(children[i]);
        // Skipped children count in the number too, since `Placing::first` and `end` index all
        // children.
        if (child && child->object().activeSelf() && !child->placedByCode()) visit(*child, i);
    }
}

Want larger(Want a, Want b) {
    return {std::max(a.wish, b.wish), std::max(a.least, b.least)};
}

// What the layout values make of it. Whatever can't shrink by itself doesn't shrink below a fixed length.
Want limited(Want want, float fixed, float min, float max) {
    // With a fixed length of 100, a want of {160, 40} becomes {100, 40}, but {50, 50} becomes
    // {100, 100}.
    if (fixed > 0) want = {fixed, want.least < want.wish ? std::min(want.least, fixed) : fixed};
    if (max > 0) want = {std::min(want.wish, max), std::min(want.least, max)};
    // Comes last, so the minimum wins over a smaller maximum.
    return larger(want, {min, min});
}

struct Part {
    Part(Widget& widget, Want want, float limit)
        : widget(&widget), want(want), most(limit > 0 ? limit : std::numeric_limits<float>::max()) {}

    Widget* widget;
    Want want;
    float most;
    float length = 0;
};

// Everybody gets what they wish; what lacks comes from those who can shrink, what is left goes by `grow`.
void share(std::span<Part> parts, float room, float gap) {
    // One gap is added because every part takes one off, even the last. Room 100, gap 10 and
    // wishes of 40 and 30 leave 110 - 50 - 40 = 20.
    float rest = room + gap, spare = 0;
    for (Part& part : parts) {
        part.length = part.want.wish;
        rest -= part.length + gap;
        spare += part.want.wish - part.want.least;
    }
    // All give up the same portion of what they can spare: if 30 lacks and 60 can be spared, each
    // loses half of its own. Nobody goes below `least`, so the parts may still be longer than the
    // room.
    if (rest < 0 && spare > 0)
        for (Part& part : parts)
            part.length -= (part.want.wish - part.want.least) * std::min(1.f, -rest / spare);
    // Whoever reaches their limit leaves the remainder to the others.
    for (float grows = 1; rest > 0.01f && grows > 0;) {
        grows = 0;
        for (const Part& part : parts)
            if (part.length < part.most) grows += part.widget->grow;
        // When nobody can grow any more, `rest` becomes 0 and the loop ends; `pack` works out
        // again what is left.
        const float each = grows > 0 ? rest / grows : 0;
        rest = 0;
        for (Part& part : parts) {
            if (part.length >= part.most) continue;
            float length = part.length + each * part.widget->grow;
            part.length = std::min(length, part.most);
            // Two parts of 20 with equal `grow` share 60, and one is limited to 30. It takes 10
            // and returns 20, which the next round gives to the other, making it 70.
            rest += length - part.length;
        }
    }
}

// ---- Rows

using Line = std::vector<Part>;

// One line, or several if the row wraps; with everybody's width.
std::vector<Line> linesOf(Widget& widget, float room) {
    std::vector<Line> lines(1);
    float used = 0;
    eachChild(widget, SIZE_MAX, [&](Widget& child, size_t) {
        Want want = widthOf(child);
        // `used` already holds the gap before this child: in a room of 200 with a gap of 10, 90
        // and 100 still fit. A child wider than the room doesn't leave an empty line before it,
        // and the 0.01 absorbs rounding.
        if (widget.wrap && used > 0 && used + want.wish > room + 0.01f) {
            lines.emplace_back();
            used = 0;
        }
        used += want.wish + widget.gap;
        lines.back().emplace_back(child, want, child.maxWidth);
    });
    for (Line& line : lines)
        share(line, room, widget.gap);
    return lines;
}

// Needs the lengths that `share` has set, since a child's height depends on its final width.
Want heightOfLine(const Line& line) {
    Want height;
    for (const Part& part : line)
        height = larger(height, heightOf(*part.widget, part.length));
    return height;
}

// Where something of a length lies in more room than it needs.
float offsetOf(Align align, float room) {
    if (align == Align::Middle) return room / 2;
    // Fill and Apart count as Start here.
    return align == Align::End ? room : 0;
}

// How parts lie along the flow when they don't fill it: where the first begins, and what is between them.
struct Packing {
    float offset = 0, gap = 0;
};

Packing pack(const Widget& widget, const std::vector<Part>& parts, float room) {
    float rest = room + widget.gap;
    for (const Part& part : parts)
        rest -= part.length + widget.gap;
    // Parts that are longer than the room begin at its start instead of sticking out before it.
    rest = std::max(0.f, rest);
    if (widget.pack != Align::Apart || parts.size() < 2) return {offsetOf(widget.pack, rest), widget.gap};
    // Three parts with a gap of 10 and 60 left over are 10 + 60 / 2 = 40 apart.
    return {0, widget.gap + rest / float(parts.size() - 1)};
}

void placeRow(Widget& widget, const Rect& area) {
    std::vector<Line> lines = linesOf(widget, area.size.x);
    float top = area.top();
    for (const Line& line : lines) {
        // A single line gets the whole height, so that its parts can be aligned in all of it.
        // Several lines take just what they wish for.
        const float high = lines.size() == 1 ? area.size.y : heightOfLine(line).wish;
        const auto [offset, gap] = pack(widget, line, area.size.x);
        float x = area.left() + offset;
        for (const Part& part : line) {
            // Things of a fixed height among higher ones look best in the middle.
            const bool fills = widget.align == Align::Fill;
            float own = fills && part.widget->height == 0
                            ? high
                            : std::min(high, heightOf(*part.widget, part.length).wish);
            float down = offsetOf(fills ? Align::Middle : widget.align, high - own);
            // A rect begins at its lower left, so the part's own height comes off as well.
            place(*part.widget, {{x, top - down - own}, {part.length, own}});
            x += part.length + gap;
        }
        top -= high + widget.gap;
    }
}

// ---- Columns

float widthInColumn(const Widget& column, Widget& child, float room) {
    // A child with a width or a limit of its own keeps to its wish even under Fill, and then lies
    // at the left.
    bool fills = column.align == Align::Fill && child.width == 0 && child.maxWidth == 0;
    return fills ? room : std::min(room, widthOf(child).wish);
}

std::vector<Part> columnOf(Widget& widget, float room) {
    std::vector<Part> parts;
    eachChild(widget, SIZE_MAX, [&](Widget& child, size_t) {
        // Measured at the same width that `placeColumn` gives the child later; otherwise the
        // heights wouldn't belong to the result.
        parts.emplace_back(child, heightOf(child, widthInColumn(widget, child, room)), child.maxHeight);
    });
    return parts;
}

void placeColumn(Widget& widget, const Rect& area) {
    std::vector<Part> parts = columnOf(widget, area.size.x);
    share(parts, area.size.y, widget.gap);
    const auto [offset, gap] = pack(widget, parts, area.size.y);
    float y = area.top() - offset;
    for (const Part& part : parts) {
        float wide = widthInColumn(widget, *part.widget, area.size.x);
        float x = area.left() + offsetOf(widget.align, area.size.x - wide);
        place(*part.widget, {{x, y - part.length}, {wide, part.length}});
        y -= part.length + gap;
    }
}

// ---- Grids, and everything that scrolls: lines of equal cells

struct Cells {
    int columns;
    float width;
};

Cells cellsOf(Widget& widget, float room) {
    // A scrolling widget that isn't a grid is a single column.
    int columns = widget.flow == Flow::Grid ? widget.columns : 1;
    if (columns <= 0) {
        // Starts at 1 so that the division below has no zero in it when there are no children and
        // no gap.
        float widest = 1;
        eachChild(widget, fewRows,
                  [&](Widget& child, size_t) { widest = std::max(widest, widthOf(child).wish); });
        // The extra gap stands for the one that the last column doesn't have. Room 500, gap 10 and
        // cells of 120 give 510 / 130, so 3 columns, each widened to 160.
        columns = std::max(1, int((room + widget.gap) / (widest + widget.gap)));
    }
    return {columns, (room - widget.gap * float(columns - 1)) / float(columns)};
}

// Measures a child. Where nobody sees the difference it is taken to be as high as it last was, or as the one
// before it.
float heightInCell(Widget& child, float width, bool exactly, float& usual) {
    float high = exactly ? heightOf(child, width).wish : std::max(child.height, child.placing.height.wish);
    // A height of 0 counts as unknown and is replaced by `usual`, which callers start at 1 and
    // carry on from child to child.
    return high > 0 ? usual = high : usual;
}

float heightOfCells(Widget& widget, float room) {
    Cells cells = cellsOf(widget, room);
    const Scroll* scrolls = Scroll::of(widget);
    // The unmade heights count although no child stands for them.
    float total = scrolls ? scrolls->unmadeAbove + scrolls->unmadeBelow : 0, line = 0, usual = 1;
    int column = 0;
    size_t seen = 0;
    eachChild(widget, SIZE_MAX, [&](Widget& child, size_t) {
        line = std::max(line, heightInCell(child, cells.width, !scrolls || seen++ < fewRows, usual));
        if (++column < cells.columns) return;
        total += line + widget.gap;
        line = 0;
        column = 0;
    });
    // The last line may have fewer cells than columns. Five children of height 20 in two columns
    // with a gap of 10 make 3 × 30 - 10 = 80.
    if (column > 0) total += line + widget.gap;
    return std::max(0.f, total - widget.gap);
}

// Places the lines in view and lets the others rest. Returns the height of all, as far as it is known.
float placeLines(Widget& widget, const Rect& area) {
    struct Cell {
        Widget* widget;
        size_t number; // among all children
    };
    std::vector<Cell> all;
    eachChild(widget, SIZE_MAX, [&](Widget& child, size_t number) { all.push_back({&child, number}); });

    const Scroll* scroll = Scroll::of(widget);
    const Cells cells = cellsOf(widget, area.size.x);
    // Scrolling by 100 puts the start 100 above the upper edge of the area.
    const float start = area.top() + (scroll ? scroll->offset() : 0);
    float y = start - (scroll ? scroll->unmadeAbove : 0), usual = 1;
    // An `end` of 0 also tells the loop that no line has come into view yet.
    widget.placing.first = widget.placing.end = 0;
    for (size_t begin = 0; begin < all.size(); begin += size_t(cells.columns)) {
        const std::span line(all.begin() + long(begin), std::min(size_t(cells.columns), all.size() - begin));
        auto height = [&](bool exactly) {
            float high = 0;
            for (const Cell& cell : line)
                high = std::max(high, heightInCell(*cell.widget, cells.width, exactly, usual));
            return high;
        };
        float high = height(!scroll);
        // `y` is the line's upper edge and `y - high` its lower one. When scrolling, this is
        // decided by the assumed height; the real one is measured only for lines in view and then
        // moves all lines below.
        const bool inView = !scroll || (y > area.bottom() && y - high < area.top());
        if (inView) {
            high = height(true);
            if (widget.placing.end == 0) widget.placing.first = line.front().number;
            widget.placing.end = line.back().number + 1;
        }
        float x = area.left();
        for (const Cell& cell : line) {
            Widget& child = *cell.widget;
            // Runs for lines out of view too, so that those which have left it are put to rest.
            if (scroll) child.object().rest(!inView);
            float wide = child.width > 0 ? std::min(child.width, cells.width) : cells.width;
            if (inView) place(child, {{x, y - high}, {wide, high}});
            x += cells.width + widget.gap;
        }
        y -= high + widget.gap;
    }
    // `y` began below `unmadeAbove`, so that is already included; only the part below is missing,
    // and one gap is too many.
    return std::max(0.f, start - y - widget.gap + (scroll ? scroll->unmadeBelow : 0));
}

void placeCells(Widget& widget, Rect area) {
    Scroll* scroll = Scroll::of(widget);
    if (!scroll) {
        placeLines(widget, area);
        return;
    }
    float inside = heightOfCells(widget, area.size.x);
    // `inside` was measured at the full width. Without the room for the bar the rows may turn out
    // higher, which the loop below makes up for.
    if (scroll->keepsBarRoom || inside > area.size.y + 0.5f) area.size.x -= Scroll::barRoom;
    // Rows that come into view may turn out higher than they were taken for, and push others out.
    for (int tries = 0; tries < 10; ++tries) {
        // The height must be passed on before `placeLines` reads the offset. It ends once the
        // height changes by less than half a unit, or after ten rounds.
        scroll->fit(inside, area.size.y);
        float found = placeLines(widget, area);
        if (std::abs(found - inside) < 0.5f) return;
        inside = found;
    }
}

// ---- Stacks

void placeInStack(Widget& child, const Rect& area) {
    Want wide = widthOf(child);
    bool fillsX = child.anchor.x == Anchor::fill, fillsY = child.anchor.y == Anchor::fill;
    glm::vec2 size = area.size;
    // Only an anchor that fills, on a child without a width or a limit, takes the whole room.
    if (!fillsX || child.width > 0 || child.maxWidth > 0) size.x = std::min(area.size.x, wide.wish);
    if (!fillsY || child.height > 0) size.y = std::min(area.size.y, heightOf(child, size.x).wish);
    // A child that should fill but is held to less lies in the middle. With an anchor of 1, a
    // child 50 wide in a room of 200 begins at 150.
    glm::vec2 share{fillsX ? 0.5f : child.anchor.x, fillsY ? 0.5f : child.anchor.y};
    place(child, {area.at + (area.size - size) * share, size});
}

// A widget that code placed is as large as it wishes, wherever that is.
void placeByCode(Widget& parent) {
    for (Object* object : parent.object().children()) {
        Widget* child = Widget::of(object);
        // These children have no influence on the parent's size, because `eachChild` leaves them
        // out when measuring.
        if (!child || !child->placedByCode() || !child->visible()) continue;
        float wide = widthOf(*child).wish;
        // The position counts from the parent's whole area, not from within its padding.
        place(*child,
              child->areaAt(parent.placing.area.at + child->position(), {wide, heightOf(*child, wide).wish}));
    }
}

bool inCells(const Widget& widget) {
    return widget.flow == Flow::Grid || Scroll::of(widget);
}

// Lengths one after the other, with gaps between them.
struct Sum {
    float gap;
    // Starts one gap below zero, so that 40 and 30 with a gap of 10 make 80 and not 90. `total`
    // raises an empty sum to 0.
    Want all{-gap, -gap};
    void add(Want one) { all = {all.wish + one.wish + gap, all.least + one.least + gap}; }
    Want total() const { return larger(all, {}); }
};

Want widthOfParts(Widget& widget) {
    Sum sum{widget.gap};
    Want widest;
    eachChild(widget, inCells(widget) ? fewRows : SIZE_MAX, [&](Widget& child, size_t) {
        Want one = widthOf(child);
        sum.add(one);
        widest = larger(widest, one);
    });
    // A row that wraps still wishes for a single line, but can do with the room of its most
    // demanding child.
    if (widget.flow == Flow::Row && !inCells(widget))
        return {sum.total().wish, widget.wrap ? widest.least : sum.total().least};
    // A grid without a set number of columns asks for one cell only, and fits in more when it is
    // placed.
    if (widget.flow != Flow::Grid || widget.columns <= 0) return widest;
    Sum cells{widget.gap};
    // All columns are as wide as the widest child: three of 100 with a gap of 10 make 320.
    for (int i = 0; i < widget.columns; ++i)
        cells.add(widest);
    return cells.total();
}

Want heightOfParts(Widget& widget, float room) {
    if (inCells(widget)) {
        Scroll* scroll = Scroll::of(widget);
        // Only a bar whose room is always kept can be allowed for here; otherwise the need for one
        // shows when the widget is placed.
        const float beside = scroll && scroll->keepsBarRoom ? Scroll::barRoom : 0;
        const float rows = heightOfCells(widget, room - beside), high = scroll ? scroll->wish(rows) : rows;
        // A scroll view can shrink to 120, or to its wish if that is less; a plain grid can't
        // shrink.
        return {high, scroll ? std::min(high, leastScroll) : high};
    }
    Sum sum{widget.gap};
    if (widget.flow == Flow::Column) {
        for (const Part& part : columnOf(widget, room))
            sum.add(part.want);
        return sum.total();
    }
    if (widget.flow == Flow::Row) {
        for (const Line& line : linesOf(widget, room))
            sum.add(heightOfLine(line));
        return sum.total();
    }
    Want highest;
    eachChild(widget, SIZE_MAX, [&](Widget& child, size_t) {
        // In a stack the children lie over each other, so the highest one decides.
        highest = larger(highest, heightOf(child, widthInColumn(widget, child, room)));
    });
    return highest;
}

} // namespace

Want widthOf(Widget& widget) {
    Placing& known = widget.placing;
    // Nothing in here clears the flag, so a changed layout value has no effect until the widget is
    // marked as changed.
    if (known.widthKnown) return known.width;
    Want parts = widthOfParts(widget);
    // Content and children share the same inside, so the larger of both counts and not their sum.
    if (widget.content()) parts = larger(parts, widget.content()->width());
    float edges = widget.padding.across();
    // Padding is added before the limits, so a fixed width includes it: 100 with 10 on either side
    // leaves 80 inside.
    known.width =
        limited({parts.wish + edges, parts.least + edges}, widget.width, widget.minWidth, widget.maxWidth);
    known.widthKnown = true;
    return known.width;
}

Want heightOf(Widget& widget, float width) {
    Placing& known = widget.placing;
    // Only one width is remembered; asking for two in turn measures the whole subtree's parent
    // anew each time.
    if (known.heightKnown && known.measuredFor == width) return known.height;
    float room = std::max(0.f, width - widget.padding.across());
    Want parts = heightOfParts(widget, room);
    if (widget.content()) {
        // Content can't shrink in height, so its least equals its wish.
        float own = widget.content()->height(room);
        parts = larger(parts, {own, own});
    }
    float edges = widget.padding.upright();
    known.height =
        limited({parts.wish + edges, parts.least + edges}, widget.height, widget.minHeight, widget.maxHeight);
    known.heightKnown = true;
    known.measuredFor = width;
    return known.height;
}

void place(Widget& widget, const Rect& area) {
    Placing& placing = widget.placing;
    if (!placing.stale && placing.area == area) return;
    placing.area = area;
    // A hidden widget stays stale, so that it is laid out once it shows again, even in the same
    // area.
    placing.stale = !widget.visible();
    if (placing.stale) return;
    const Edges& edges = widget.padding;
    // Padding larger than the area leaves an inside of size 0, not a negative one.
    Rect inner{area.at + glm::vec2(edges.left, edges.bottom),
               glm::max(area.size - glm::vec2(edges.across(), edges.upright()), glm::vec2(0))};
    // All children count as in view at first; `placeLines` narrows the range down.
    placing.first = 0;
    placing.end = widget.object().children().size();
    if (inCells(widget))
        placeCells(widget, inner);
    else if (widget.flow == Flow::Row)
        placeRow(widget, inner);
    else if (widget.flow == Flow::Column)
        placeColumn(widget, inner);
    else
        eachChild(widget, SIZE_MAX, [&](Widget& child, size_t) { placeInStack(child, inner); });
    placeByCode(widget);
}
