-- What every building is made of. "Ground" can be built on; "Wall" marks the cells that can't.

local function tile(name, tag, layer, model)
    template(name) { object "ground" { tag = tag, layer = layer, ModelView { model = model, shadow = false } } }
end
tile("Ground", "Ground", 8, "HallFloor")
tile("Hall Floor", "", 0, "HallFloor")
tile("Office Floor", "Office", 0, "Floor1")

-- The floor plan knows a "corner", a "low" wall and a "door" by these names.
local function wall(name, model, kind)
    template(name) { object(kind or "wall") { tag = "Wall", ModelView { model = model } } }
end
for style = 1, 4 do
    wall("Outer Wall " .. style, "OuterWall" .. style)
    wall("Outer Window " .. style, "OuterWindow" .. style)
    wall("Outer Glass " .. style, "OuterGlass" .. style)
    wall("Outer Corner " .. style, "OuterCorner" .. style, "corner")
end
wall("Low Wall", "LowWall", "low")
wall("Way In", "Doorstep", "low")
wall("Office Wall", "Wall1")
template "Office Door" { object "door" { tag = "Wall", ModelView { model = "Door1" }, doorAnimScript {},
    object "doorway" { tag = "Doorway", position = { 0, 0, -1 } } } }

template "Pillar" { object "pillar" { tag = "Pillar", ModelView { model = "Pillar" } } }

object "GroundBase" {}
