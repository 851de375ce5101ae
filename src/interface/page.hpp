#pragma once
#include "engine/log.hpp"
#include "engine/ui/widget.hpp"
#include <optional>

// The name of a widget, and the line of code that asks for it.
struct PartName {
    template <class Text>
    PartName(const Text& name, Caller place = Caller::current()) : name(name), place(place) {}

    std::string_view name;
    Caller place;
};

// The widgets of a dialog by their names, whether it is open or not. One that its panel lacks ends the click
// or step with a log line.
//
//     Page GUI_Bank_Objects{MenuState::bank};
//     GUI_Bank_Objects["Limit"].text(Dollars(mS_->kreditLimit));
class Page {
public:
    Page() = default; // of whichever dialog is open: for a method with several panels
    explicit Page(int state) : state_(state) {}

    Widget& operator[](PartName part) const;

private:
    std::optional<int> state_;
};

// The same for a row of a list, or any other widget with named parts.
class Row {
public:
    Row(Widget& widget) : widget_(&widget) {}

    Widget& operator[](PartName part) const;
    Widget* operator->() const { return widget_; } // the row as a whole
    Widget& operator*() const { return *widget_; }

private:
    Widget* widget_;
};

// The name of one of several like parts: "Slider 3".
inline std::string Numbered(std::string_view name, size_t number) {
    return std::string(name) + " " + std::to_string(number);
}

// Writes a label in the colour of bad news, or in the ordinary one again.
void Warn(Widget& label, bool on);
