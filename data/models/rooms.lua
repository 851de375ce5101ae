-- Floors, walls and doors of the rooms, by the number of the room's kind. A wall stands on the outer edge of its
-- cell, towards -z; a corner towards -z and +x.
local wall_height, thick, ground = 2, 0.1, -0.1

local function parquet(light, dark)
    local all = {}
    for i = 0, 3 do
        local x = -0.375 + i * 0.25
        local length = ({ 0.3, 0.7, 0.5, 0.85 })[i + 1]
        all[#all + 1] = box { i % 2 == 0 and light or dark, { x, 0, -0.5 + length / 2 }, { 0.246, 0, length - 0.004 } }
        all[#all + 1] = box { i % 2 == 0 and dark or light, { x, 0, length / 2 }, { 0.246, 0, 0.996 - length } }
    end
    all[#all + 1] = box { "seam", { 0, -0.005, 0 }, { 1, 0, 1 } }
    return all
end
local function tiles(material, count, second)
    local all = { box { "seam", { 0, -0.005, 0 }, { 1, 0, 1 } } }
    local size = 1 / count
    for i = 0, count * count - 1 do
        local x, z = i % count, i // count
        all[#all + 1] = box { (x + z) % 2 == 0 and material or second or material,
            { (x + 0.5) * size - 0.5, 0, (z + 0.5) * size - 0.5 }, { size - 0.012, 0, size - 0.012 } }
    end
    return all
end
local function carpet(material)
    return box { material, { 0, 0, 0 }, { 1, 0, 1 } }
end

-- Of each kind of room: its floor, and the colour of its walls inside.
local rooms = {
    [0] = { parquet("birch", "plank"), "paint0" },           -- development
    { parquet("walnut", "walnut2"), "paint1" },              -- office
    { tiles("tile", 1), "paint2" },                          -- research
    { carpet("screed"), "paint3" },                          -- production
    { carpet("carpet1"), "paint4" },                         -- marketing
    { carpet("carpet2"), "paint5" },                         -- support
    { tiles("white", 3, "tile2"), "paint6" },                -- toilet
    { tiles("cream", 2, "coral2"), "paint7" },               -- break room
    { carpet("mat"), "paint8" },                             -- motion capture
    { tiles("raised", 2), "paint9" },                        -- servers
    { carpet("carpet3"), "paint10" },                        -- quality assurance
    { carpet("screed2"), "paint11" },                        -- warehouse
    { parquet("plank", "birch"), "paint12" },                -- training
    { carpet("carpet4"), "paint13" },                        -- sound
    { parquet("ash", "ash2"), "paint14" },                   -- graphics
    { tiles("tile3", 2), "paint15" },                        -- consoles
}

-- A piece of wall along x, seen from its inside at +z. It reaches below the ground, so that no light gets under it.
local function slab_of_wall(paint, x, width, low, high, painted)
    painted = painted or width
    return {
        box { "wall", { x, low, -0.5 + thick * 0.35 }, { width, high - low, thick * 0.7 }, round = 0 },
        box { paint, { x - (width - painted) / 2, low, -0.5 + thick * 0.85 }, { painted, high - low, thick * 0.3 }, round = 0 },
    }
end
local function top(x, width)
    return box { "wallTop", { x, wall_height, -0.5 + thick / 2 }, { width, 0.025, thick + 0.02 }, round = 0 }
end
local function skirting(x, width)
    return box { "skirting", { x, 0, -0.5 + thick + 0.01 }, { width, 0.09, 0.02 }, round = 0.006 }
end
local function straight(paint)
    return { slab_of_wall(paint, 0, 1, ground, wall_height), top(0, 1), skirting(0, 1) }
end
local function corner(paint)
    local rest = 1 - thick
    return {
        slab_of_wall(paint, 0, 1, ground, wall_height, rest), top(0, 1), skirting(-thick / 2, rest),
        turned_by(-90, slab_of_wall(paint, thick * 0.35, 1 - thick * 0.7, ground, wall_height), top(thick / 2, rest), skirting(thick / 2, rest)),
    }
end
local function door(paint, leaf)
    local wide, high = 0.7, 1.62
    local side = (1 - wide) / 2
    local frame = -0.5 + thick / 2
    return {
        slab_of_wall(paint, -0.5 + side / 2, side, ground, wall_height), slab_of_wall(paint, 0.5 - side / 2, side, ground, wall_height),
        slab_of_wall(paint, 0, wide, high, wall_height), top(0, 1),
        skirting(-0.5 + side / 2, side), skirting(0.5 - side / 2, side),
        box { "wallTop", { -wide / 2, 0, frame }, { 0.05, high, thick + 0.04 }, round = 0.01 },
        box { "wallTop", { wide / 2, 0, frame }, { 0.05, high, thick + 0.04 }, round = 0.01 },
        box { "wallTop", { 0, high, frame }, { wide + 0.05, 0.05, thick + 0.04 }, round = 0.01 },
        part { "leaf", pivot = { -wide / 2 + 0.03, 0, frame },
            box { leaf, { 0, 0.01, frame }, { wide - 0.05, high - 0.02, 0.04 }, round = 0.008 },
            box { "glass", { 0, 0.95, frame }, { wide * 0.4, 0.45, 0.046 }, round = 0.004 },
            ball { "brass", { wide / 2 - 0.09, 0.78, frame + 0.045 }, 0.026 }, ball { "brass", { wide / 2 - 0.09, 0.78, frame - 0.045 }, 0.026 },
        },
        clip { "door", move { "leaf", { 0 }, { 0.2, turn = { 0, -95, 0 } } } },
    }
end

for kind, room in pairs(rooms) do
    local floor, paint = room[1], room[2]
    model { "Floor" .. kind, floor }
    model { "Wall" .. kind, straight(paint) }
    model { "Corner" .. kind, corner(paint) }
    model { "Door" .. kind, door(paint, "leafwood") }
end

-- While a room is being drawn: where it can stand, and where it can't.
for name, look in pairs { Preview = "preview", Refused = "refused" } do
    local function low_wall()
        return box { look, { 0, 0, -0.45 }, { 1, 0.5, 0.1 }, round = 0.01 }
    end
    model { name .. "Floor", box { look, { 0, 0.001, 0 }, { 0.94, 0.007, 0.94 }, round = 0 } } -- below any rug
    model { name .. "Wall", low_wall() }
    model { name .. "Corner", low_wall(), turned_by(-90, low_wall()) }
end

-- A room whose walls are being moved.
local function fence_of_boards()
    return { box { "birch", { -0.3, 0, -0.44 }, { 0.06, 0.62, 0.06 } }, box { "birch", { 0.3, 0, -0.44 }, { 0.06, 0.62, 0.06 } },
             box { "yellow", { 0, 0.4, -0.47 }, { 1, 0.16, 0.03 } }, box { "dark", { -0.25, 0.4, -0.471 }, { 0.14, 0.161, 0.031 } },
             box { "dark", { 0.25, 0.4, -0.471 }, { 0.14, 0.161, 0.031 } } }
end
model { "SiteFloor", box { "sand", { 0, 0.004, 0 }, { 1, 0, 1 } } }
model { "SiteWall", fence_of_boards() }
model { "SiteCorner", fence_of_boards(), turned_by(-90, fence_of_boards()) }

-- Where its door was.
for _, name in ipairs { "Preview", "Refused", "Site" } do
    model { "Threshold" .. name, box { "leafwood", { 0, 0, -0.45 }, { 0.8, 0.06, 0.12 } },
        box { "wallTop", { -0.44, 0, -0.45 }, { 0.12, 0.7, 0.12 } }, box { "wallTop", { 0.44, 0, -0.45 }, { 0.12, 0.7, 0.12 } } }
end

model { "PointedCell", box { "yellow", { 0, 0.01, 0 }, { 0.9, 0.04, 0.9 }, round = 0.015 } }
model { "ShowFloor", box { "cream", { 0, -0.11, 0 }, { 100, 0.1, 100 }, round = 0 } }
