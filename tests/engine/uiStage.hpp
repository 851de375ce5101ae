#pragma once
#include "engine/draw/fonts.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/label.hpp"
#include "engine/ui/scroll.hpp"
#include "engine/ui/ui.hpp"
#include "problems.hpp"

// A world with one canvas on a screen of 400 × 300 pixels, one canvas unit each, and hands to use it.
struct UiStage : testing::Test, NoProblems {
    UiStage() {
        screen.width = 400;
        screen.height = 300;
        Canvas& canvas = world.make("canvas").add<Canvas>();
        canvas.width = 400;
        root = *canvas.object().get<Widget>();
    }

    // A widget of a fixed size; 0 is as large as needed.
    Widget& box(Widget& parent, float width = 0, float height = 0, const char* name = "box") {
        Widget& made = world.make(name, &parent.object()).add<Widget>();
        made.width = width;
        made.height = height;
        return made;
    }
    template <class T> T& content(Widget& parent, float width = 0, float height = 0) {
        return box(parent, width, height).object().add<T>();
    }

    void frame(float seconds = 0.02f) {
        ui.events(seconds);
        world.frame(seconds);
        ui.layout();
        input.endFrame();
    }
    void mouse(float x, float y) {
        input.mouseMove({x, y});
        frame();
    }
    void mouseButton(bool down) {
        input.mouseButton(0, down);
        frame();
    }
    void click(float x, float y) {
        mouse(x, y);
        mouseButton(true);
        mouseButton(false);
    }

    World world;
    Input input;
    Screen screen;
    Fonts fonts;
    Ui ui;
    Ref<Widget> root;
};
