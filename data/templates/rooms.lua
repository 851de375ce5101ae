-- The sixteen kinds of room, by their number: what each costs on top of its ground, and what it is built from.
local prices = {
    [0] = 2000, -- development
    5000,       -- office
    4000,       -- research
    25000,      -- production
    12000,      -- marketing
    8000,       -- support
    1000,       -- toilet
    3000,       -- break room
    100000,     -- motion capture
    50000,      -- servers
    10000,      -- quality assurance
    8000,       -- warehouse
    10000,      -- training
    30000,      -- sound
    30000,      -- graphics
    250000,     -- consoles
}

local function piece(model, given)
    given[#given + 1] = ModelView { model = model, shadow = given.tag ~= "Ground" }
    template(model) { object(model)(given) }
    return model
end

local templates = {}
for typ = 0, #prices do
    templates[typ] = "Room " .. typ
    template(templates[typ]) { object "Room" { tag = "Room", roomScript { typ = typ }, roomPieces {
        frontHeight = 0.42,
        ground = piece("Floor" .. typ, { tag = "Ground" }),
        wall = piece("Wall" .. typ, { tag = "Wall" }),
        corner = piece("Corner" .. typ, { tag = "Wall" }),
        door = piece("Door" .. typ, { tag = "Door", layer = 11, Solid {}, doorAnimScript {} }),
    } } }
end

-- While a room is drawn: where it may stand, where it may not, and where it stood.
local function outline(look)
    template(look) { object "Outline" { roomPieces {
        ground = piece(look .. "Floor", {}), wall = piece(look .. "Wall", {}), corner = piece(look .. "Corner", {}),
        door = piece("Threshold" .. look, {}) } } }
    return look
end

template "Pointed Cell" { object "Pointed Cell" { ModelView { model = "PointedCell", shadow = false } } }
template "New Door" { object "New Door" { layer = 22, ModelView { model = "Door0" } } }

main { buildRoomScript {
    roomTemplates = numbered(templates), preisRooms = numbered(prices),
    allowedOutline = outline "Preview", refusedOutline = outline "Refused", siteOutline = outline "Site",
    selectedTileTemplate = "Pointed Cell", doorPreviewTemplate = "New Door",
} }
