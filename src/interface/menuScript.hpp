#pragma once
#include "controller/places.hpp"
#include "engine/ui/widget.hpp"
#include <vector>

class mainScript;

// A dialog panel. It shows exactly while the open dialog is one of its states, above those opened earlier.
class menuScript : public Component {
public:
    static constexpr int place = Place::panel;

    std::vector<int> states;
    bool animate = true;       // grows when it opens, unless the player switched that off
    bool alwaysRender = false; // shows in every state

    virtual bool IsMenuState(int state) const;

    void start() override;
    void step(float seconds) override;

protected:
    Main<mainScript> mS_;

private:
    void SetActive(bool on);

    bool isActive_ = false;
};

// Whether the scene has a panel for a dialog. What leads to one without is switched off.
bool HasPanel(int state);
