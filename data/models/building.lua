-- The outer walls of the studio in several styles, of the same measures as the walls of rooms: a wall stands on the
-- outer edge of its cell, towards -z; a corner towards -z and +x.
local height, thick, ground = 2, 0.12, -0.1
local edge = -0.5 + thick / 2

-- What shows outside lies before what shows inside.
local function piece(look, x, width, low, high)
    return { box { look.wall, { x, low, edge - thick * 0.15 }, { width, high - low, thick * 0.7 }, round = 0 }, box { "inside", { x, low, edge + thick * 0.35 }, { width, high - low, thick * 0.3 }, round = 0 } }
end
local function around(look, x, width)
    return {
        box { look.cap, { x, height, edge }, { width, 0.06, thick + 0.05 }, round = 0 },
        box { look.plinth, { x, ground, edge - thick / 2 }, { width, 0.28 - ground, 0.04 }, round = 0 },
        box { "skirting", { x, 0, edge + thick / 2 + 0.005 }, { width, 0.09, 0.02 }, round = 0 },
    }
end
-- Rows of stones that stand out a little.
local function stones(look, x, width, low, high)
    local all = {}
    if not look.stones then return all end
    for row = 0, math.floor((high - low) / 0.16) - 1 do
        local shift = row % 2 * 0.125
        for i = 0, math.floor(width / 0.25) - 1 - row % 2 do
            if (row * 5 + i * 3) % 4 == 0 then
                all[#all + 1] = box { look.stones, { x - width / 2 + 0.125 + i * 0.25 + shift, low + row * 0.16 + 0.02, edge - thick / 2 }, { 0.21, 0.11, 0.012 }, round = 0 }
            end
        end
    end
    return all
end
local function glazed(look, low, high, width)
    local side = (1 - width) / 2
    return {
        piece(look, -0.5 + side / 2, side, ground, height), piece(look, 0.5 - side / 2, side, ground, height), piece(look, 0, width, high, height), low > 0 and piece(look, 0, width, ground, low) or {},
        box { "glass", { 0, low, edge }, { width, high - low, 0.02 }, round = 0 },
        box { look.frame, { -width / 2 + 0.02, low, edge }, { 0.05, high - low, thick + 0.02 } }, box { look.frame, { width / 2 - 0.02, low, edge }, { 0.05, high - low, thick + 0.02 } },
        box { look.frame, { 0, high - 0.04, edge }, { width, 0.05, thick + 0.02 } }, box { look.frame, { 0, low, edge }, { 0.03, high - low, 0.05 } },
    }
end

local styles = {
    { wall = "plaster", cap = "roof", plinth = "stone", frame = "white" },
    { wall = "brick", stones = "brick2", cap = "cream", plinth = "stone", frame = "white" },
    { wall = "concrete", cap = "steel", plinth = "slate", frame = "dark" },
    { wall = "white", cap = "dark", plinth = "dark", frame = "dark" },
}
for style, look in ipairs(styles) do
    local function name(part) return "Outer" .. part .. style end
    model { name "Wall", piece(look, 0, 1, ground, height), around(look, 0, 1), stones(look, 0, 1, 0.3, height) }
    model { name "Corner", piece(look, 0, 1, ground, height), around(look, 0, 1), turned_by(-90, piece(look, thick / 2, 1 - thick, ground, height), around(look, 0, 1)) }
    model { name "Window", glazed(look, 0.62, 1.62, 0.74), around(look, 0, 1), box { look.cap, { 0, 0.58, edge - thick * 0.6 }, { 0.84, 0.05, 0.1 } } }
    model { name "Glass", glazed(look, 0.1, 1.8, 0.94), around(look, 0, 1) }
end

-- The floor where no room stands yet, in the colours of its building. There are thousands: keep them plain.
local function sheet(material, x, z, width, depth, y) return box { material, { x, y or 0, z }, { width, 0, depth } } end
local joints = sheet("joint", 0, 0, 1, 1, -0.005)
local slab = { joints, sheet("ground", 0, 0, 0.98, 0.98) }
model { "HallSlab", slab }
model { "HallCarpet", joints, sheet("ground", 0, 0, 0.99, 0.99) }
model { "HallTiles", joints, sheet("ground", 0, 0, 0.98, 0.98, -0.002), sheet("ground2", -0.245, -0.245, 0.49, 0.49), sheet("ground2", 0.245, 0.245, 0.49, 0.49) }
model { "HallBoards", joints, sheet("ground", 0, -0.25, 0.99, 0.48), sheet("ground2", 0, 0.25, 0.99, 0.48) }
model { "HallStain", slab, tube { "ground2", { -0.08, 0, 0 }, 0.34, 0.003, round = 0 }, tube { "ground2", { 0.26, 0, 0.2 }, 0.18, 0.003, round = 0 } }
model { "HallTrack", slab, sheet("ground2", 0, -0.4, 1, 0.09, 0.003), sheet("ground2", 0, 0.4, 1, 0.09, 0.003) }
model { "HallLine", slab, sheet("ground2", 0, 0, 0.3, 1, 0.003) }

-- Stands before the building; the name of the company goes on its front.
model { "Sign", box { "stone", { 0, -0.05, 0 }, { 2.6, 0.35, 0.5 }, round = 0.03 }, box { "dark", { -0.9, 0.3, 0 }, { 0.08, 0.2, 0.08 } }, box { "dark", { 0.9, 0.3, 0 }, { 0.08, 0.2, 0.08 } }, box { "white", { 0, 0.45, 0 }, { 2.4, 0.75, 0.12 }, round = 0.03 } }
