/*
 * Finds a panel by name, clears everything else away and saves a picture of it. The scenes are
 * opened one after the other until one has the panel, and that scene stays open for the drawing.
 * Then the background is painted, the interface is laid out and drawn over it, and the window's
 * image is written.
 */
#include "engine/ui/showpanel.hpp"
#include "engine/data/reader.hpp"
#include "engine/data/scenes.hpp"
#include "engine/draw/painter.hpp"
#include "engine/draw/window.hpp"
#include "engine/input/screen.hpp"
#include "engine/log.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/ui.hpp"

namespace {

// Opens the first scene that has such a panel.
Widget* findPanel(std::string_view name) {
    // An object of that name without a widget doesn't count, and the search goes on in the next
    // scene.
    for (const std::string& scene : Scenes(dataFolder()).names()) {
        world().openScene(scene);
        if (Ref<Object> panel = world().find(name))
            if (Widget* widget = Widget::of(panel.get())) return widget;
    }
    return nullptr;
}

void appear(Widget& widget) {
    widget.show(true);
    widget.alpha(1);
    widget.scale(1);
    widget.interactable(true);
}

// Shows it and hides whatever else lies on a canvas.
void showAlone(Widget& panel) {
    for (const Ref<Canvas>& canvas : ui().canvases())
        if (canvas) canvas->object().activate(canvas.get() == panel.canvas());
    for (Object* child : panel.object().children())
        child->activate(true);
    // Climbs from the panel to its root. At each level only the branch that leads to the panel
    // stays active, and widgets on the way are made visible, since a hidden parent could hide the
    // panel too.
    for (Object* object = &panel.object(); object->parent(); object = object->parent()) {
        for (Object* sibling : object->parent()->children())
            sibling->activate(sibling == object);
        if (Widget* widget = Widget::of(object)) appear(*widget);
    }
    world().startWaiting();
}

} // namespace

bool showPanel(std::string_view name, Window& window, const std::filesystem::path& png) {
    // Without a way to draw, no scene is opened at all.
    Widget* panel = window.draws() ? findPanel(name) : nullptr;
    if (!panel) {
        logProblem(window.draws() ? "no scene has a panel \"" + std::string(name) + "\""
                                  : "there is no way to draw");
        return false;
    }
    showAlone(*panel);
    const glm::ivec2 size{screen().width, screen().height};
    Painter painter;
    painter.begin(size, 1);
    painter.box({{0, 0}, glm::vec2(size)}, {.fill = {0.62f, 0.72f, 0.68f}}); // as bright as the world is
    painter.end();
    // The layout comes after showAlone(), as that changes which objects take part, and before
    // drawing, which needs the new places.
    ui().layout();
    ui().draw(painter);
    return window.saveImage(png);
}
