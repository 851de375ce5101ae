-- What all buildings share. "Wall" marks the cells that can't be built on. Floors and outer walls differ from one
-- building to the next: see words/building.lua.

template "Office Floor" { object "ground" { tag = "Office", ModelView { model = "Floor1", shadow = false } } }

-- The floor plan knows a "corner" and a "low" wall by these names.
local function wall(name, model, kind)
    template(name) { object(kind or "wall") { tag = "Wall", ModelView { model = model } } }
end
wall("Low Wall", "LowWall", "low")
wall("Way In", "Doorstep", "low")
wall("Office Wall", "Wall1")
template "Office Door" { object "door" { tag = "Door", ModelView { model = "Door1" }, doorAnimScript {},
    object "doorway" { tag = "Doorway", position = { 0, 0, -1 } } } }

object "GroundBase" {}
