-- Each building of data/properties.lua as a small model on its plot. The larger ones fill more of the picture.
local walls = { { "#efe3cd", "#d9c9ab" }, { "#c4765c", "#a85f49" }, { "#c3c5c6", "#a4a8ab" }, { "#bfe0ee", "#93bfd6" } }

for number = 0, #properties do
    local property = properties[number]
    local width, depth = property.size[1], property.size[2]
    local scale, high = (78 + 4 * number) / (width + depth), 7
    local function point(x, z, y) return ("%.1f %.1f"):format(70 + (x - z - (width - depth) / 2) * scale, 54 - (x + z - (width + depth) / 2) * scale * 0.56 - (y or 0)) end
    local function face(color, ...) return path("M" .. table.concat({ ... }, "L") .. "z", color) end
    local function flat(color, x, z, w, d, y) return face(color, point(x, z, y), point(x + w, z, y), point(x + w, z + d, y), point(x, z + d, y)) end

    local paint = walls[property.style]
    local parts = { box(0, 0, 140, 100, "#cfe0c0", 12),
        face(paint[2], point(0, 0), point(0, depth), point(0, depth, high), point(0, 0, high)),
        face(paint[1], point(0, 0), point(width, 0), point(width, 0, high), point(0, 0, high)),
        flat("#8d8a86", 0, 0, width, depth, high), flat("#e9e4da", 1, 1, width - 2, depth - 2, high), flat("#94704f", 1, depth - 4, 3, 3, high) }
    for _, cut in ipairs(property.cut or {}) do parts[#parts + 1] = flat("#a9c795", cut[1], cut[2], cut[3], cut[4], high) end
    local pillars = property.pillars or { width, depth, 1, 1 }
    for x = pillars[1], width - 4, pillars[3] do
        for z = pillars[2], depth - 4, pillars[4] do parts[#parts + 1] = flat(ink, x, z, 1, 1, high) end
    end
    parts[#parts + 1] = face(ink, point(property.door, 0), point(property.door + 2, 0), point(property.door + 2, 0, 5), point(property.door, 0, 5))
    drawing(140, 100, parts)
end
