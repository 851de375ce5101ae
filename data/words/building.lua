-- `property(3)` puts that building of data/shared/properties.lua into the scene, with the boss's office in its corner at the
-- back on the left, its surroundings, and a camera that shows it.
--
-- The camera looks from the lower left, so the walls on the left and in front are low.

local origin = 3 -- x and z of its first cell
local office = 4 -- cells across

local function within(x, z, area) return x >= area[1] and z >= area[2] and x < area[1] + area[3] and z < area[2] + area[4] end

-- What each cell is: "hall", "office", "pillar", or nothing.
local function cells(given)
    local width, depth = given.size[1], given.size[2]
    local function floor(x, z)
        for _, cut in ipairs(given.cut or {}) do if within(x, z, cut) then return false end end
        return within(x, z, { 0, 0, width, depth })
    end
    local corner = { 0, depth - office, office, office }
    while not floor(corner[1], depth - 1) do corner[1] = corner[1] + 1 end
    local pillars = given.pillars
    return function(x, z)
        if not floor(x, z) then return nil end
        if within(x, z, corner) then return "office" end
        local stands = pillars and within(x, z, { pillars[1], pillars[2], width - 3 - pillars[1], depth - 3 - pillars[2] })
            and (x - pillars[1]) % pillars[3] == 0 and (z - pillars[2]) % pillars[4] == 0
        return stands and "pillar" or "hall"
    end, corner
end

-- The templates that are this building's own. Only what bears the tag "Ground" can be built on.
local function materials(given)
    local pattern, colour, second = table.unpack(given.floor)
    local function flooring(name, tag, model, dye, dye2)
        template(name) { object "ground" { tag = tag, layer = tag == "Ground" and 8 or 0,
            ModelView { model = "Hall" .. model, dyes = { dye, dye2 or dye, shaded(dye, 0.87) }, shadow = false } } }
    end
    flooring("Ground", "Ground", pattern, colour, second)
    flooring("Border", "", "Slab", shaded(colour, 0.8))
    for i, inlay in ipairs(given.inlays or {}) do
        local drawnOn = inlay[1] == "Stain" or inlay[1] == "Track" or inlay[1] == "Line" -- the floor shows around these
        flooring("Inlay " .. i, "Ground", inlay[1], drawnOn and colour or inlay[2], inlay[2])
    end

    for _, part in ipairs { "Wall", "Window", "Glass", "Corner" } do
        template("Outer " .. part) { object(part == "Corner" and "corner" or "wall") { tag = "Wall",
            ModelView { model = "Outer" .. part .. given.style, dyes = { given.paint } } } }
    end
    template "Pillar" { object "pillar" { tag = "Pillar", ModelView { model = "Pillar", dyes = { shaded(colour, 0.8) } } } }
end

local function ground(given, x, z)
    for i, inlay in ipairs(given.inlays or {}) do
        if within(x, z, { table.unpack(inlay, 3) }) then return "Inlay " .. i end
    end
    return "Ground"
end

-- What stands on a cell: names of templates, with the way they are turned.
local function pieces(given, at, x, z)
    local all = {}
    local function add(name, turn, parent) all[#all + 1] = { name, turn = turn or 0, parent = parent } end
    local back, right, front, left = not at(x, z + 1), not at(x + 1, z), not at(x, z - 1), not at(x - 1, z)

    if at(x, z) == "office" then add("Office Floor", 0, "ROOM_1")
    elseif at(x, z) == "pillar" then add "Pillar"
    elseif back or right or front or left then add "Border"
    else add(ground(given, x, z), 0, "GroundBase") end

    local outer = given.style == 4 and "Outer Glass" or (x + z) % 3 == 1 and "Outer Window" or "Outer Wall"
    if back and right then add("Outer Corner", -90)
    elseif back then add(outer, 180)
    elseif right then add(outer, -90) end
    if front then add(z == 0 and x == given.door and "Way In" or "Low Wall") end
    if left then add("Low Wall", 90) end

    if at(x, z) == "office" then
        if at(x + 1, z) == "hall" then add(at(x, z - 2) == "hall" and at(x, z - 1) == "office" and "Office Door" or "Office Wall", -90, "ROOM_1") end
        if at(x, z - 1) == "hall" then add("Low Wall", 0, "ROOM_1") end -- so that the boss is in view
    end
    return all
end

-- Each combination of pieces becomes a sign of a plan.
local function build(given, at)
    local legend, signs, rows, count = {}, {}, {}, 0
    for z = given.size[2] - 1, 0, -1 do
        local row = {}
        for x = 0, given.size[1] - 1 do
            local stack, key = at(x, z) and pieces(given, at, x, z), ""
            for _, piece in ipairs(stack or {}) do key = key .. piece[1] .. piece.turn .. (piece.parent or "") .. ";" end
            if stack and not signs[key] then
                count = count + 1
                signs[key] = string.char(32 + count)
                legend[signs[key]] = stack
            end
            row[x + 1] = signs[key] or " "
        end
        rows[#rows + 1] = table.concat(row)
    end
    plan { at = { origin, 0, origin }, legend = legend, rows = table.concat(rows, "\n") }
end

-- x and z are its cell at the back on the left. Its size is 0, since it can't be rebuilt, and its furniture isn't
-- for sale.
local function bossoffice(x, z)
    object "ROOM_1" { tag = "Room", roomScript { ID = 1, typ = 1, placed = true, posX = x + 1, posZ = z - 2 } }
    local function fixture(id, kind, right, forward)
        use("Object" .. kind) { name = "OBJECT_" .. id, tag = "Fixture", position = { x + right, 0, z - forward }, objectScript { ID = id, roomID = 1 } }
    end
    fixture(1, 2, 2, 1)
    fixture(2, 5, 0, 0)
    fixture(3, 40, 3, 0)
end

function property(number)
    local given = properties[number]
    local width, depth = given.size[1], given.size[2]
    local at, corner = cells(given)
    materials(given)
    build(given, at)
    bossoffice(origin + corner[1], origin + depth - 1)
    surroundings(given, origin)
    object "SPAWNPOINT" { position = { origin + given.door, 0, origin + 1 } }

    -- The first view: the whole building between the bars of the HUD, or else the part where everybody comes in.
    local size, x, z = 0.355 * (width + depth), (width - 1) / 2, (depth - 1) / 2
    if size > 40 then x, z = given.door + 4, 12 end
    local behind = 9.1 -- how far the camera stands from what it looks at, along both axes
    object "Camera" { position = { origin + x - behind, 15, origin + z - behind }, angles = { 50, 45, 0 },
        Camera { size = math.min(size, 25) }, cameraScript {},
        ColorGrading { saturation = 1.08, contrast = 1.04, shade = "#f4f6ff", light = "#fffcf6" } }
end
