#pragma once
#include "company/places.hpp"
#include "company/states.hpp"
#include "engine/ui/widget.hpp"
#include <map>
#include <vector>

class mainScript;

// A dialog panel. It shows exactly while the open dialog is one of its states, above those opened earlier.
class menuScript : public Component {
public:
    static constexpr int place = Place::panel;

    std::vector<MenuState::Named> states;
    bool animate = true;       // grows when it opens, unless the player switched that off
    bool alwaysRender = false; // shows in every state
    bool joypad = false;       // takes the focus of keyboard and gamepad when it opens
    bool whole = false;        // is shown smaller where it would have to scroll

    bool IsMenuState(int state) const;
    // What its buttons call with their word.
    void Answer(std::string_view word);
    // The widget of this name, or none. The rows of its lists have names of their own.
    Widget* Find(std::string_view name);

    void start() override;
    void step(float seconds) override;

private:
    void SetActive(bool on);

    bool isActive_ = false;
    std::map<std::string, Ref<Widget>, std::less<>> found_;
    Main<mainScript> mS_;
};

// The panel of a dialog; none where the scene lacks it.
menuScript* PanelOf(int state);
inline bool HasPanel(int state) {
    return PanelOf(state);
}

// Lets a panel that is opening fade in and grow, for another frame or `atOnce`.
void GrowPanel(Widget& panel, float seconds, bool atOnce);
