#pragma once
#include "company/places.hpp"
#include "engine/draw/rect.hpp"
#include <vector>

// How something that floats over the building gets past a sign.
enum class Way {
    straight, // behind it or before it
    nearest,  // down or aside, whichever is shorter
    around,   // ever further aside while it comes nearer: for what rises
    beside,   // the same, but below a wide sign it goes on and fades
};

// Where the signs of the rooms, the panels of their jobs and the parts of the HUD lie, in canvas units. What
// floats over people and things keeps clear of them, and acts after they have found their places.
class roomSigns : public Component {
public:
    static constexpr int placed = Place::panel + 1, after = placed + 1;

    float size = 48; // of a sign, at this zoom
    std::vector<Rect> signs, panels, cards;

    // The way past whatever is most in the way.
    glm::vec2 Past(const Rect& area, Way way) const;
    // From 1 down to 0 where something that rises goes under a sign or panel.
    float Clearness(const Rect& area) const;
    // How bad it would be to say something there: over a panel, over a sign, or behind the HUD.
    float InTheWay(const Rect& area) const;
};
