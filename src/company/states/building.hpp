#pragma once
#include "company/states.hpp"

// Building.
STATE(roomCatalogue, 1)
STATE(drawingRoom, 222)
STATE(placingDoor, 223)
STATE(movingDoor, 224)
STATE(resizingRoom, 289)
STATE(placingResizedDoor, 290)
STATE(furnitureCatalogue, 2)
STATE(furnitureItems, 225)
STATE(placingObject, 226)
STATE(movingObject, 227)
