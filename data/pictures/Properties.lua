-- Each building of data/shared/properties.lua as a small model on its plot, open like in the game. The larger ones fill more
-- of the picture.
local lawn = "#bcd49f"
local outside = { "#e6d5b6", "#c4765c", "#a9adb0", "#93bfd6" } -- by style

-- What lies behind it: a band of rails, water or runway, or a few neighbours.
local behind = {
    garage = { roofs = "#9b5f4e", count = 1 }, shop = { roofs = "#9b5f4e" }, bakery = { roofs = "#b56f55" }, loft = { roofs = "#5d6269" },
    cinema = { roofs = "#9b5f4e" }, offices = { towers = "#dfe3e6" }, store = { towers = "#cfc9bd" }, campus = { trees = "#6f9c55" },
    signalBox = { band = "#8f8d88", line = "#5d4a3a" }, depot = { band = "#8f8d88", line = "#cf5b4c" },
    canal = { band = "#7fb9cf" }, hangar = { band = "#7b7d82", line = "#ece7db" },
}

for number = 0, #properties do
    local property = properties[number]
    local width, depth = property.size[1], property.size[2]
    local scale, high = (88 + 2.7 * number) / (width + depth), 9 - number * 0.35
    local unit = 1 / scale -- cells to a point of the picture
    local function place(x, z, y) return 70 + (x - z - (width - depth) / 2) * scale, 55 - (x + z - (width + depth) / 2) * scale * 0.56 - (y or 0) end
    local function point(...) return ("%.1f %.1f"):format(place(...)) end

    local parts = { box(0, 0, 140, 100, lawn, 12) }
    local function face(color, ...) parts[#parts + 1] = path("M" .. table.concat({ ... }, "L") .. "z", color) end
    local function flat(color, x, z, w, d, y) face(color, point(x, z, y), point(x + w, z, y), point(x + w, z + d, y), point(x, z + d, y)) end
    local function wall(color, x, z, x2, z2, top) face(color, point(x, z), point(x2, z2), point(x2, z2, top), point(x, z, top)) end
    local function block(color, roof, x, z, side, top)
        wall(color, x, z, x + side, z, top) wall(shaded(color, 0.88), x, z, x, z + side, top) flat(roof, x, z, side, side, top)
    end

    local there = behind[property.theme]
    if there.band then flat(there.band, 0, depth + 5 * unit, width, 8 * unit) end
    if there.line then flat(there.line, 0, depth + 8.4 * unit, width, 1.2 * unit) end
    for i = there.band and 0 or there.count or 3, 1, -1 do
        local x, z = width * (1.05 - 0.3 * (4 - i)) - 4 * unit, depth + 4 * unit
        if there.roofs then block("#ecdfc8", there.roofs, x, z, 8 * unit, 12) end
        if there.towers then block(there.towers, "#f3efe6", x, z, 7 * unit, 14 + i % 2 * 5) end
        local left, top = place(x, z, 4)
        if there.trees then parts[#parts + 1] = disc(left, top, 5, there.trees) end
    end
    flat("#8b8d92", 0, -8 * unit, width, 4.5 * unit) -- the street

    flat(shaded(property.floor[2], 0.8), 0, 0, width, depth)
    flat(property.floor[2], 1, 1, width - 2, depth - 2)
    for _, inlay in ipairs(property.inlays or {}) do flat(table.unpack(inlay, 2)) end
    local cuts = property.cut or {}
    for _, cut in ipairs(cuts) do flat(lawn, cut[1] - 0.4 * unit, cut[2] - 0.4 * unit, cut[3] + 0.8 * unit, cut[4] + 0.8 * unit) end
    local pillars = property.pillars or { width, depth, 1, 1 }
    for x = pillars[1], width - 4, pillars[3] do
        for z = pillars[2], depth - 4, pillars[4] do block("#77746f", ink, x, z, 1, high * 0.6) end
    end

    -- The walls at the back and on the right, but where a corner is cut away.
    local back, right = { 0, width }, { 0, depth }
    for _, cut in ipairs(cuts) do
        local x, z, x2, z2 = cut[1], cut[2], cut[1] + cut[3], cut[2] + cut[4]
        if z2 == depth then back = x == 0 and { x2, back[2] } or { back[1], x } end
        if x2 == width then right = z == 0 and { z2, right[2] } or { right[1], z } end
    end
    wall(outside[property.style], back[1], depth, back[2], depth, high)
    wall(shaded(outside[property.style], 0.88), width, right[1], width, right[2], high)
    for _, cut in ipairs(cuts) do
        local x, z = cut[1], cut[2]
        if z > 0 then wall(outside[property.style], x, z, x + cut[3], z, high) end
        if x > 0 then wall(shaded(outside[property.style], 0.88), x, z, x, z + cut[4], high) end
    end
    flat("#94704f", back[1], depth - 4, 4, 4) -- the boss's office
    drawing(140, 100, parts)
end
