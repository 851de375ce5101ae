#pragma once
#include "company/places.hpp"

class mainScript;

// A window that opens like a dialog's panel, but by a flag of its own, whatever dialog is open. Once it has
// hidden itself, only SetActive brings it back.
class objectMenuScript : public Component {
public:
    static constexpr int place = Place::panel;

    bool show = false;
    bool animate = true;       // grows when it opens, unless the player switched that off
    bool alwaysRender = false; // never hides

    void SetActive(bool on);
    // For its buttons.
    void Open() { SetActive(true); }
    void Cancel() { show = false; }

    void step(float seconds) override;

private:
    bool isActive_ = true;
    Main<mainScript> mS_;
};
