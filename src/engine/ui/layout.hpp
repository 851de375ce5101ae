#pragma once
#include "engine/data/value.hpp"
#include "engine/draw/rect.hpp"

// How a widget lays out its children: on top of each other, side by side, below each other, or in equal
// cells.
enum class Flow : uint8_t { Stack, Row, Column, Grid };

// Where something lies when there is room to spare.
enum class Align : uint8_t { Start, Middle, End, Fill, Apart };

// Which place of a stack a widget takes, 0 left or bottom to 1 right or top. Written as "top left", "bottom",
// "wide top" (from side to side), "high left"; a side that isn't named is the middle.
struct Anchor {
    static constexpr float fill = -1;
    float x = fill, y = fill;
};

// Written as one number, as { sideways, upright } or as { left, top, right, bottom }.
struct Edges {
    float left = 0, top = 0, right = 0, bottom = 0;
    float across() const { return left + right; }
    float upright() const { return top + bottom; }
};

// The layout values of a widget, as data sets them. All lengths are canvas units.
struct Layout {
    // Of its children
    Flow flow = Flow::Stack;
    Edges padding;
    float gap = 0;
    int columns = 0;           // of a grid; 0: as many as fit
    bool wrap = false;         // a row goes on in the next line
    Align pack = Align::Start; // along the flow: Start, Middle, End or Apart
    Align align = Align::Fill; // across it: Start, Middle, End or Fill

    // Of itself in its parent. 0: as its content needs.
    float width = 0, height = 0;
    float minWidth = 0, minHeight = 0;
    float maxWidth = 0, maxHeight = 0; // 0: no limit
    float grow = 0;                    // its share of the room that a row or column has left
    Anchor anchor;                     // in a stack; and which of its points `at` places
};

// A length that a widget would like to have, and the least that it can do with.
struct Want {
    float wish = 0, least = 0;
};

// What the layout found out about a widget; kept until the widget changes.
struct Placing {
    Placing() = default;
    Placing(const Placing&) {} // a copy of a widget is laid out anew
    Placing& operator=(const Placing&) { return *this; }

    Rect area; // on the canvas
    Want width, height;
    float measuredFor = -1; // the width that `height` belongs to
    bool widthKnown = false, heightKnown = false;
    bool stale = true;         // it or something in it changed since it was placed
    size_t first = 0, end = 0; // the children in view; the others rest
};

class Widget;

// Lays out a widget and all in it. Costs next to nothing where nothing changed.
void place(Widget& widget, const Rect& area);
// What it would like to have.
Want widthOf(Widget& widget);
Want heightOf(Widget& widget, float width);

bool readValue(const Value& value, Flow& to);
bool readValue(const Value& value, Align& to);
bool readValue(const Value& value, Anchor& to);
bool readValue(const Value& value, Edges& to);
const char* valueName(const Flow&);
const char* valueName(const Align&);
const char* valueName(const Anchor&);
const char* valueName(const Edges&);
