#pragma once
#include "company/places.hpp"
#include "engine/path/pathGrid.hpp"

// Where the staff can walk: keeps the path grid in step with the building. It sits on "Main".
class walkwaysScript : public Component {
public:
    static constexpr int place = Place::controller;

    // Furniture has come, moved or gone; changes of the floor plan it notices by itself. Costs nothing until
    // somebody next walks, and whoever is on the way then finds a new path.
    void Rescan() { stale_ = true; }

    PathGrid& Grid();

private:
    void Scan();

    PathGrid grid_;
    bool stale_ = true;
    int revision_ = 0; // of the floor plan
};
