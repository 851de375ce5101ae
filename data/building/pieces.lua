-- What every building is made of. "Ground" can be built on; "Wall" marks the cells that can't.

local function tile(name, tag, layer, model)
    template(name) { object "ground" { tag = tag, layer = layer, ModelView { model = model, shadow = false }, Solid {} } }
end
tile("Ground", "Ground", 8, "HallFloor")
tile("Hall Floor", "", 0, "HallFloor")
tile("Office Floor", "Office", 0, "Floor1")

local function wall(name, model)
    template(name) { object "wall" { tag = "Wall", ModelView { model = model } } }
end
for style = 1, 4 do
    wall("Outer Wall " .. style, "OuterWall" .. style)
    wall("Outer Window " .. style, "OuterWindow" .. style)
    wall("Outer Corner " .. style, "OuterCorner" .. style)
end
wall("Way In", "OuterDoor1")
wall("Low Wall", "LowWall")
wall("Way In Front", "Doorstep")
wall("Office Wall", "Wall1")
wall("Office Door", "Door1")

object "GroundBase" {}
