#pragma once
#include "engine/data/calls.hpp"
#include "engine/draw/color.hpp"
#include "engine/draw/picture.hpp"
#include "engine/log.hpp"
#include "engine/scene/component.hpp"
#include "engine/ui/layout.hpp"
#include "engine/ui/theme.hpp"
#include <functional>
#include <span>
#include <string_view>

class Canvas;
class Content;

// Every object on a canvas carries a Widget. It is what game code talks to, whatever the widget is made of:
//
//     price.text("$500");
//     row.part("Name").text(name);
//
// A widget keeps what is written to it while hidden, and writing sends no event. Writing the same value again
// costs nothing. Text, picture and the like go to the widget's own content, or to the first part that has
// such: a button's text is that of its label. Asking for something that the widget isn't (the text of a
// slider) does nothing, with a log line.
class Widget : public Component, public Layout {
public:
    void text(std::string_view text); // a label's, a button's or a text input's
    const std::string& text() const;
    void textColor(const Color& color);
    void picture(const Picture& picture);
    const Picture& picture() const;
    void tint(const Color& color); // its own surface's or picture's, or else of the first picture in it
    void fill(float share);        // how much of the picture or bar shows, 0 to 1
    void value(float value);       // a slider's; of a list how far it is scrolled, 1 is the top
    float value() const;
    void check(bool on); // a toggle's
    bool checked() const;
    void points(std::span<const float> values, float top); // a line chart's; `top` is its upper edge

    void show(bool shown);
    bool shown() const;
    void interactable(bool on); // of the whole subtree
    bool interactable() const { return !disabled; }
    void chosen(bool on); // looks like the one of several that is picked
    bool chosen() const { return plainLook_.has_value(); }
    void alpha(float share);
    float alpha() const { return alpha_; }
    void scale(float factor);
    float scale() const { return scale_; }
    void tooltip(std::string_view text); // empty: none
    const std::string& tooltip() const;

    // Small animations by name: "attention", "blink", "open", "slide". Harmless to call every frame.
    void play(std::string_view animation);
    void stop();
    bool playing() const;

    // Adds to what happens on a click; data may have bound calls as well. A copy of the widget starts
    // without.
    void onClick(std::function<void()> action);
    // Does all that a click does. False when the widget takes no click now: hidden, not interactable, behind
    // a closed gate, or the scene is being left.
    bool press();
    // Whether the pointer is over it or something in it that catches the pointer.
    bool hovered() const;

    // A part by its name, hidden ones too; ends the click or step with a log line if there is none.
    Widget& part(const Name& name) const;
    bool has(const Name& name) const;

    // Places a widget by code, in canvas units from the lower left, in place of its parent's layout. Its
    // `anchor` says which point of it stands there: the lower left corner if it has none.
    void at(glm::vec2 position);
    void size(glm::vec2 size); // 0: as its content needs
    // Where it lies on its canvas, with all that was written to it until now.
    const Rect& area();
    Canvas* canvas() const; // none while it is on no canvas

    // ---- Set by data, beside the layout values
    Look look;             // the surface that it draws; without one it is only its content
    Calls calls;           // what a click does, before all that onClick() added
    bool disabled = false; // not interactable from the start
    bool catches = false;  // keeps the pointer from what lies below it, as surfaces, buttons and whatever
                           // has a tooltip always do

    // ---- For the layout, the events and the drawing
    // Something about it may have changed its size, or the places of what is in it.
    void changed();
    void act(); // its calls alone: a slider has moved
    bool clickable() const;
    bool visible() const { return object().active() && alpha_ > 0 && scale_ > 0; }
    bool placedByCode() const { return placedByCode_; }
    glm::vec2 position() const { return position_; }    // by code, from the parent's lower left corner
    Rect areaAt(glm::vec2 place, glm::vec2 size) const; // with its anchor there
    static Widget* of(const Object* object);            // none if there is none
    Content* content() const { return content_.own.get(); }
    Placing placing;

    void switchedOn() override { appearOrGo(); }
    void switchedOff() override { appearOrGo(); }
    void made() override { appearOrGo(); }
    void familyChanged() override { changed(); }

private:
    friend class Content;
    friend class Ui;

    // What a copy of the widget doesn't take over.
    template <class T> struct Own {
        T own{};
        Own() = default;
        Own(const Own&) {}
        Own& operator=(const Own&) { return *this; }
    };
    void appearOrGo();

    float alpha_ = 1, scale_ = 1;
    bool placedByCode_ = false;
    glm::vec2 position_{0};
    Color tint_;
    std::optional<Look> plainLook_; // while it is chosen
    Own<Ref<Content>> content_;
    Own<std::vector<std::function<void()>>> actions_;
    const Motion* motion_ = nullptr;
    double playingSince_ = 0;
};

// The widgets of a dialog by their position, as the dialog's methods know them; positions may be empty.
class WidgetList : public std::vector<Ref<Widget>> {
public:
    struct Position {
        Position(size_t at, Caller place = Caller::current()) : at(at), place(place) {}
        size_t at;
        Caller place; // who asks
    };
    // Ends the click or step with a log line if the position is empty.
    Widget& operator[](Position position) const;
    bool has(size_t position) const;
};

// One whose positions have names, those of an enum. Data writes them too: at = "money".
template <class Enum> class NamedWidgets : public WidgetList {
public:
    using Names = Enum;
};

// What the player reads while the pointer rests on a widget or something in it.
struct Tooltip : Component {
    std::string text;
};

// On a panel: clicks reach what lies in it only while the gate is open. It is asked once for each click.
struct Gate : Component {
    std::function<bool()> open;
};
