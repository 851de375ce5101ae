-- What lies around a building of data/properties.lua: the street, the sign with the company's name, and whatever
-- its `around` says. Places count from the building's corner in front on the left.

local origin
local function thing(model, x, z, turn, ...)
    object(model) { parent = "Town", position = { origin + x, 0, origin + z }, angles = { 0, turn or 0, 0 }, ModelView { model = model }, ... }
end
local function along(model, from, to, z, step)
    for x = from, to, step or 1 do thing(model, x, z) end
end
local function trees(from, to, z, step)
    local kinds = { "Tree1", "Fir", "Tree2" }
    for x = from, to, step do thing(kinds[x % 3 + 1], x, z + x % 2) end
end
local function houses(width, depth)
    for x = -6, width + 8, 8 do thing("House" .. x // 8 % 3 + 1, x, depth + 6) end
    for z = 3, depth, 8 do thing("House" .. z // 8 % 3 + 1, width + 6, z, 90) end
end

local themes = {
    backyard = function(width, depth, door)
        thing("House1", width + 4.5, depth - 4, 90)
        thing("GarageDoor", width - 0.6, 3, 90)
        along("Fence", -3, width + 8, depth + 3)
        for z = -1, depth + 2 do thing("Fence", -3.5, z + 0.5, 90) end
        for z = -2, -1 do along("Pavement", door - 1, door + 1, z) end
        thing("Flowers", width + 2, 0) thing("Bush2", -2, 3) thing("Bush1", 2, depth + 1.5)
    end,
    street = houses,
    bakery = function(width, depth)
        houses(width, depth)
        thing("Chimney", width - 5, depth - 4) thing("Van", width - 2, depth - 3) thing("Bench", 10, -1.5, 180)
    end,
    railway = function(width, depth)
        along("Rails", -60, width + 60, depth + 2) along("Rails", -60, width + 60, depth + 4)
        thing("Tram", 8, depth + 2) thing("Tram", width - 8, depth + 4)
    end,
    canal = function(width, depth)
        along("Canal", -60, width + 60, depth + 4, 4)
        thing("Barge", 12, depth + 4) thing("Barge", width - 8, depth + 4.5)
    end,
    cinema = function(width, depth, door)
        houses(width, depth)
        thing("Marquee", door - 4, -1.5)
        for x = 1, 7, 2 do thing("Car" .. x // 2 % 2 + 1, x, 4) end
    end,
    plaza = function(width, depth)
        for x = 2, width, 8 do thing("Tower" .. x // 8 % 2 + 1, x, depth + 8) end
        along("Flowers", 0, width, -1.6, 5)
    end,
    airfield = function(width, depth)
        along("Runway", -60, width + 60, depth + 8, 6)
        thing("Aeroplane", 20, depth + 8, 90) thing("Aeroplane", width + 8, 20)
    end,
    park = function(width, depth)
        trees(-8, width + 8, depth + 4, 4)
        along("Hedge", 16, 42, -1.6) along("Hedge", 54, 78, -1.6)
    end,
}

function surroundings(given, corner)
    origin = corner
    local width, depth = given.size[1], given.size[2]
    thing("Land", width / 2, depth / 2)
    for x = -50, width + 50 do
        thing("Pavement", x, -3) thing("Kerb", x, -4) thing(x % 2 == 0 and "RoadLine" or "Road", x, -5) thing("Road", x, -6)
    end
    for x = -1, width + 4, 12 do
        thing("StreetLamp", x, -2.6, 90, object "Light" { tag = "lightCone", position = { 0.46, 0, 0 }, ModelView { model = "LampLight", shadow = false } })
    end
    thing("Car1", given.door - 3, -5, 90) thing("Car2", width, -6, -90) thing("Hydrant", 2, -2.5) thing("Mailbox", given.door + 7, -2.4)
    trees(-6, width + 10, depth + 12, 5)
    for z = 2, depth, 5 do thing(z % 2 == 0 and "Tree1" or "Tree2", -7, z) end
    for _, cut in ipairs(given.cut or {}) do -- its yards
        if cut[3] > 9 then thing("Tree1", cut[1] + cut[3] / 2, cut[2] + cut[4] / 2) thing("Bench", cut[1] + cut[3] / 2, cut[2] + cut[4] / 2 - 2) end
    end

    thing("Sign", given.door + 3.6, -1.7, 0,
        object "Logo" { tag = "LogoOutside", position = { -0.85, 0.55, -0.07 }, ModelView { model = "Logo", shadow = false } },
        object "Company Name" { position = { 0.32, 0.82, -0.07 }, WorldText { color = "#3a3342", size = 0.3, width = 1.6 }, companyNameScript {} })
    themes[given.around](width, depth, given.door)
end
