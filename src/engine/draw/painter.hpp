#pragma once
#include "engine/draw/color.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/draw/patches.hpp"
#include "engine/draw/picture.hpp"
#include "engine/draw/rect.hpp"
#include <functional>
#include <memory>
#include <optional>
#include <span>

// How a rectangle is filled. All lengths in canvas units.
struct Surface {
    Color fill{};
    float radius = 0;         // of the corners
    Color border{0, 0, 0, 0}; // drawn inside the edge
    float borderWidth = 0;
    std::optional<Color> below{}; // the fill at the lower edge: a vertical gradient
};

struct PictureStyle {
    enum Fill { FromLeft, Round };

    Color tint{};         // multiplied with the picture
    float radius = 0;     // of rounded corners
    bool stretch = false; // fills the area; otherwise the picture keeps its shape, centred in it
    float share = 1;      // how much of it shows, from 0 to 1 ...
    Fill fill = FromLeft; // ... and from where; Round goes clockwise from the top
};

// Draws everything flat: panels, pictures, text and lines, in the order of the calls. A frame is held back
// first, to see where it differs from the last one:
//
//     painter.hold([&] {
//         painter.canvas({1920, 1080}, 1.5f);        // pixels, and pixels for a canvas unit
//         painter.box({{20, 20}, {300, 80}}, {.fill = white, .radius = 8});
//         painter.text(fonts().layout("Hello", {}), {{20, 20}, {300, 80}}, black, {0.5f, 0.5f});
//     });
//     painter.compare(changed);
//     painter.draw(changed);
//
// Canvas units, origin at the lower left, y upwards. Whatever was drawn into the window before draw() stays
// beneath. Everything leaves in very few calls to the driver.
class Painter {
public:
    Painter(); // needs a Window that draws
    ~Painter();

    // Lets `paint` run, which paints a whole frame, and keeps what comes of it until draw(). It may run
    // twice, if room must be made for its pictures.
    void hold(const std::function<void()>& paint);
    // Adds where the frame looks different from the one that was drawn last.
    void compare(Patches& changed) const;
    // Draws these parts of the frame over what is there.
    void draw(const Patches& parts);

    // What follows lies on a canvas of this kind, over what was painted before.
    void canvas(glm::ivec2 pixels, float scale);
    void box(const Rect& area, const Surface& surface);
    // A soft shadow as of a box of this area; `softness` is how far it fades out.
    void shadow(const Rect& area, float radius, float softness, const Color& color);
    void picture(const Picture& picture, const Rect& area, const PictureStyle& style = {});
    // Within the area: 0 is left or bottom, 1 is right or top. Each line is aligned by itself.
    void text(const Text& text, const Rect& area, const Color& color, glm::vec2 align = {0, 1});
    // A smooth line with round ends and corners.
    void line(std::span<const glm::vec2> points, float width, const Color& color);
    void line(glm::vec2 from, glm::vec2 to, float width, const Color& color);

    // Everything up to the matching pop() shows only within the area, and within those around it. It fades
    // out over these lengths `above` and `below`, towards the area's ends.
    void pushClip(const Rect& area, float above = 0, float below = 0);
    // Everything up to the matching pop() is drawn fainter, and larger or smaller about a point.
    void pushGroup(float alpha, float scale = 1, glm::vec2 about = {0, 0});
    void pop();

    // Blurs all that has been drawn until now, also by others: the world behind a dialog. `strength` from 0
    // to 1.
    void blur(float strength);

private:
    struct State;
    std::unique_ptr<State> state_;
};
