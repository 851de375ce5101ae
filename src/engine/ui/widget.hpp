#pragma once
#include "engine/draw/color.hpp"
#include "engine/draw/picture.hpp"
#include "engine/scene/component.hpp"
#include <functional>
#include <string_view>

// Every object on a canvas carries a Widget. It is what game code talks to, whatever the widget is made of:
//
//     GUI_Bank_Objects[0].text(mS_->GetMoney(mS_->kredit));
//     row.part("Text_Name").text(game.GetName());
//
// A widget keeps what is written to it while hidden, and writing sends no event. Writing the same value again
// costs nothing. Asking for something that the widget isn't (the text of a slider) does nothing, with a log line.
class Widget : public Component {
public:
    void text(std::string_view text); // a label's, a button's or a text input's
    const std::string& text() const;
    void textColor(const Color& color);
    void picture(const Picture& picture);
    void tint(const Color& color); // the picture's, or the surface's
    void fill(float share);        // how much of the picture or bar shows, 0 to 1
    void value(float value);       // a slider's
    float value() const;
    void check(bool on); // a toggle's
    bool checked() const;

    void show(bool shown);
    bool shown() const;
    void interactable(bool on); // of the whole subtree
    bool interactable() const;
    void alpha(float share);
    void scale(float factor);
    void tooltip(std::string_view text); // empty: none

    // Small animations by name: "attention", "blink", "open", "slide". Harmless to call every frame.
    void play(std::string_view animation);
    void stop();
    bool playing() const;

    // Adds to what happens on a click; data may have bound calls as well.
    void onClick(std::function<void()> action);
    // Does all that a click does.
    void press();

    // A part by its name, hidden ones too; ends the click or step with a log line if there is none.
    Widget& part(const Name& name) const;
    bool has(const Name& name) const;

    // Places a widget by code, in canvas units from the lower left, in place of its parent's layout.
    void at(glm::vec2 position);
};

// The widgets of a dialog by their position, as the dialog's methods know them; positions may be empty.
class WidgetList : public std::vector<Ref<Widget>> {
public:
    // Ends the click or step with a log line if the position is empty.
    Widget& operator[](size_t position) const;
    bool has(size_t position) const;
};
