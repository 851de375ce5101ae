/*
 * Draws the active canvases, each from its root widget down. Every widget works on its own copy of
 * `Drawing`, so ink, usability, button state and shift reach what is in it but not its siblings.
 * Surface, content, children, scroll bar and focus frame follow in this order, each over the one
 * before. Groups and clips pushed on the painter are popped in reverse order.
 */
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/ui.hpp"
#include <cmath>

// Handed from a widget to what is in it.
struct Ui::Drawing {
    Brush brush;
    glm::vec2 shift{0}; // by animations around it
};

namespace {

// The value of an animation's curve at a share of its time.
float along(const std::vector<float>& curve, float share, float otherwise) {
    if (curve.empty()) return otherwise;
    // With 3 values a share of 0.75 gives 1.5, halfway between the last two. Both indices stop at
    // the last value, so a share of 1 and a curve of one value stay in range.
    float at = share * float(curve.size() - 1);
    size_t before = std::min(size_t(at), curve.size() - 1), after = std::min(before + 1, curve.size() - 1);
    return curve[before] + (curve[after] - curve[before]) * (at - float(before));
}

Color mixed(const Color& from, const Color& to, float share) {
    return {std::lerp(from.r, to.r, share), std::lerp(from.g, to.g, share), std::lerp(from.b, to.b, share),
            std::lerp(from.a, to.a, share)};
}

// A dark line and a light one, to show on every surface. They lie within the widget's edge, since a list cuts
// off whatever sticks out of it.
void drawFocus(const Widget& widget, const Rect& area, Painter& painter) {
    const float radius = widget.look ? widget.look->surface.radius : 10;
    painter.box(area, {.fill = Color().faded(0), .radius = radius, .border = Color(), .borderWidth = 5});
    painter.box(area, {.fill = Color().faded(0), .radius = radius, .border = theme().ink, .borderWidth = 3});
}

void drawSurface(const SurfaceStyle& style, const Rect& area, const Color& tint, Brush& brush) {
    Surface surface = style.surface;
    // Off goes before pressed, and pressed before lit. Only the last fades in with `over`; the
    // others apply in full.
    const auto& state = !brush.usable ? style.off : brush.pressed ? style.pressed : style.over;
    const float share = !brush.usable || brush.pressed ? 1 : brush.over;
    if (state && share > 0) {
        surface.fill = mixed(surface.fill, *state, share);
        surface.below.reset();
    }
    surface.fill = surface.fill.tinted(tint);
    // An invisible fill casts no shadow, nor does an unusable widget whose style has a colour for
    // being off.
    if (style.shadow > 0 && surface.fill.a > 0 && (brush.usable || !style.off))
        brush.painter.shadow(area.moved({0, -style.shadow * 0.25f}), surface.radius, style.shadow,
                             theme().shadow);
    brush.painter.box(area, surface);
    brush.ink = brush.usable ? style.ink : style.inkOff.value_or(style.ink);
}

} // namespace

void Ui::draw(Painter& painter) {
    Drawing drawing{{painter, theme().ink}};
    for (const Ref<Canvas>& canvas : canvases_) {
        if (!canvas || !canvas->object().active()) continue;
        painter.canvas({screen().width, screen().height}, 1 / canvas->unitsPerPixel());
        drawWidget(*Widget::of(&canvas->object()), drawing);
    }
}

void Ui::drawWidget(Widget& widget, const Drawing& around) {
    if (!widget.visible()) return;
    Drawing drawing = around;
    Painter& painter = drawing.brush.painter;
    float alpha = widget.alpha_, scale = widget.scale_;
    if (widget.playing()) {
        const Motion& motion = *widget.motion_;
        // The motion repeats: 2.5 seconds into one of 2 seconds give a share of 0.25.
        float share =
            float(std::fmod(world().seconds() - widget.playingSince_, motion.seconds)) / motion.seconds;
        alpha *= along(motion.alpha, share, 1);
        scale *= along(motion.scale, share, 1);
        // Added to the shift from outside, so motions within each other sum up.
        drawing.shift += glm::vec2(along(motion.x, share, 0), along(motion.y, share, 0));
    }
    const Rect area = widget.placing.area.moved(drawing.shift);
    const bool group = alpha != 1 || scale != 1;
    if (group) painter.pushGroup(alpha, scale, area.middle());

    Brush& brush = drawing.brush;
    // Once something around it is unusable, a widget can't become usable again.
    brush.usable = brush.usable && widget.interactable();
    // Anything else keeps the values from around it, so a label in a button lights up with the
    // button.
    if (widget.clickable()) {
        brush.over = lit_ == widget && !input().byFinger() ? highlight_ : 0;
        brush.pressed = lit_ == widget && hold_.button == widget;
    }
    if (widget.look) drawSurface(*widget.look.style, area, widget.tint_, brush);

    const Edges& edges = widget.padding;
    const Rect inner{area.at + glm::vec2(edges.left, edges.bottom),
                     area.size - glm::vec2(edges.across(), edges.upright())};
    if (widget.content()) widget.content()->draw(inner, area, brush);

    Scroll* scroll = Scroll::of(widget);
    if (scroll)
        painter.pushClip({{area.left(), inner.bottom()}, {area.size.x, inner.size.y}}, scroll->fadeAbove(),
                         scroll->fadeBelow());
    const auto& children = widget.object().children();
    // The range dates from the last layout; the second bound covers children that were removed
    // since.
    for (size_t i = widget.placing.first; i < std::min(widget.placing.end, children.size()); ++i)
        if (Widget* child = Widget::of(children[i])) drawWidget(*child, drawing);
    if (scroll) {
        painter.pop();
        scroll->drawBar(area, brush);
    }
    if (steered_ && selected_ == widget) drawFocus(widget, area, painter);
    if (group) painter.pop();
}
