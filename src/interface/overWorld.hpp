#pragma once
#include "interface/roomSigns.hpp"
#include <optional>

class Widget;

// Between the building and the screen.

// Where a place shows, in pixels; none if it is out of view.
std::optional<glm::vec2> PixelOf(const glm::vec3& place);
// Puts a widget over a place, shifted by canvas units. False, and it stays where it is, if that is out of
// view.
bool PlaceOver(Widget& widget, const glm::vec3& place, Way way = Way::straight, glm::vec2 shift = {});
// The area of a widget that was put there, without waiting for the layout.
Rect PlacedArea(Widget& widget);
glm::vec2 SizeOf(Widget& widget);
// The spot of the floor behind a pixel, or behind the pointer, if the floor went so far.
glm::vec3 FloorAt(glm::vec2 pixel);
glm::vec3 PointedFloor();
