-- A building from its ground plan. Whatever is on its edge gets an outer wall by itself.
--
--     building { style = 2, at = { 3, 0, 4 }, rows = [[
--     oooo......
--     oood......
--     .......... ]] }
--
-- .  floor to build rooms on      o  the boss's office      d  the same, with the door to the hall on its right
-- D  the way in, on the edge      at is the place of the last row's first sign; z grows upwards
--
-- The camera looks from the lower left, so the walls on the left and in front are low. The boss's office lies in the
-- corner at the back on the left and is furnished; the first view shows the whole plan.

local function cells(rows)
    local lines, grid = {}, {}
    for line in rows:gmatch("[^\n]+") do lines[#lines + 1] = line end
    for row, line in ipairs(lines) do
        grid[#lines - row] = {}
        for x = 1, #line do
            local sign = line:sub(x, x)
            if sign ~= " " then grid[#lines - row][x - 1] = sign end
        end
    end
    return grid, #lines
end

-- The boss's office comes with every building; x and z are its cell at the back on the left. Its size is 0, since it
-- can't be rebuilt, and its furniture isn't for sale, so none of it is an "Object".
local function office(x, z)
    object "ROOM_1" { tag = "Room", roomScript { ID = 1, typ = 1, placed = true, posX = x + 2, posZ = z - 2 } }
    local function thing(model, right, forward, turn)
        object(model) { parent = "ROOM_1", position = { x + right, 0, z - forward }, angles = { 0, turn or 0, 0 }, ModelView { model = model } }
    end
    thing("Object2", 2.1, 0.6)
    thing("Monitor1980", 2.1, 0.6)
    thing("Object5", 0, 0.1)
    thing("Object40", 2.9, 0, -90)
    object "SPAWNPOINT" { position = { x + 1.4, 0, z - 2.3 } }
end

-- The first view: the whole building between the bars of the HUD.
local function overlook(x, z, size)
    local behind = 9.1 -- how far the camera stands from what it looks at, along both axes
    object "Camera" { position = { x - behind, 15, z - behind }, angles = { 50, 45, 0 }, Camera { size = 0.355 * size }, cameraScript {} }
end

function building(given)
    local grid, height = cells(given.rows)
    local width = #given.rows:match("[^\n]+")
    local function at(x, z) return grid[z] and grid[z][x] end
    local function isOffice(sign) return sign == "o" or sign == "d" end

    -- What stands on a cell: names of templates, with the way they are turned.
    local function pieces(x, z)
        local sign = at(x, z)
        local all = {}
        local function add(name, turn, parent) all[#all + 1] = { name, turn = turn or 0, parent = parent } end
        local back, right = not at(x, z + 1), not at(x + 1, z)
        local front, left = not at(x, z - 1), not at(x - 1, z)
        local edge = back or right or front or left

        if isOffice(sign) then add("Office Floor", 0, "ROOM_1")
        elseif edge then add("Hall Floor")
        else add("Ground", 0, "GroundBase") end

        local outer = sign == "D" and "Way In" or (x + z) % 3 == 1 and "Outer Window " or "Outer Wall "
        if outer ~= "Way In" then outer = outer .. given.style end
        if back and right then add("Outer Corner " .. given.style, -90)
        elseif back then add(outer, 180)
        elseif right then add(outer, -90) end
        if front then add(sign == "D" and "Way In Front" or "Low Wall", 0) end
        if left then add("Low Wall", 90) end

        if isOffice(sign) then
            local function inner(nx, nz, turn, door)
                if at(nx, nz) and not isOffice(at(nx, nz)) then add(door and "Office Door" or "Office Wall", turn, "ROOM_1") end
            end
            inner(x, z + 1, 180)
            inner(x + 1, z, -90, sign == "d")
            -- Low in front, so that the boss is in view.
            if at(x, z - 1) and not isOffice(at(x, z - 1)) then add("Low Wall", 0, "ROOM_1") end
            if at(x - 1, z) and not isOffice(at(x - 1, z)) then add("Low Wall", 90, "ROOM_1") end
        end
        return all
    end

    -- Each combination of pieces becomes a sign of a plan.
    local legend, signs, rows, count = {}, {}, {}, 0
    for z = height - 1, 0, -1 do
        local row, width = "", 0
        for x in pairs(grid[z]) do width = math.max(width, x + 1) end
        for x = 0, width - 1 do
            if not at(x, z) then row = row .. " "
            else
                local stack, key = pieces(x, z), ""
                for _, piece in ipairs(stack) do key = key .. piece[1] .. piece.turn .. ";" end
                if not signs[key] then
                    count = count + 1
                    signs[key] = string.char(32 + count)
                    legend[signs[key]] = stack
                end
                row = row .. signs[key]
            end
        end
        rows[#rows + 1] = row
    end
    plan { at = given.at, legend = legend, rows = table.concat(rows, "\n") }
    office(given.at[1], given.at[3] + height - 1)
    overlook(given.at[1] + (width - 1) / 2, given.at[3] + (height - 1) / 2, width + height)
end
