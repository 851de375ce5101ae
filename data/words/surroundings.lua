-- What a building of data/shared/properties.lua has on its walls and around it: the street, the sign with the company's
-- name, and whatever its `theme` says. Places count from the building's corner in front on the left.

local origin, width, depth, door
local beyond = 78 -- so far do roads, rails and water lead on: the widest screen doesn't see them end

local function put(model, x, z, given)
    given.parent, given.position = "Town", { origin + x, 0, origin + z }
    given[#given + 1] = ModelView { model = model, dyes = given.dyes, shadow = given.scale == nil }
    given.dyes = nil
    object(model)(given)
end
local function thing(model, x, z, turn, ...) put(model, x, z, { angles = { 0, turn or 0, 0 }, ... }) end
-- One that takes a colour: a car, a flag, a parasol.
local paints = { "#c9574b", "#4f7fb0", "#efc75e", "#f3efe6", "#4f9a97", "#5d6269", "#e58a6c" }
local function painted(model, x, z, turn)
    put(model, x, z, { angles = { 0, turn or 0, 0 }, dyes = { paints[math.floor(x * 3 + z * 5) % #paints + 1] } })
end
-- Covers a rectangle of cells.
local function spread(model, x, z, across, deep)
    put(model, x + across / 2 - 0.5, z + deep / 2 - 0.5, { scale = { across, 1, deep } })
end
local function along(model, from, to, z, step, how)
    for x = from, to, step or 1 do (how or thing)(model, x, z) end
end

local inset = 0.64 -- from the building's outline to the face of its wall
local function onback(model, ...)
    for _, x in ipairs { ... } do painted(model, x, depth - inset) end
end
local function onright(model, ...)
    for _, z in ipairs { ... } do painted(model, width - inset, z, 90) end
end

local function trees(from, to, z, step)
    local kinds = { "Tree1", "Fir", "Tree2" }
    for x = from, to, step do thing(kinds[x % 3 + 1], x, z + x % 2) end
end
local function houses()
    for x = -6, width + 8, 8 do thing("House" .. x // 8 % 3 + 1, x, depth + 6) end
    for z = 3, depth, 8 do thing("House" .. z // 8 % 3 + 1, width + 6, z, 90) end
end
local function towers()
    for x = 2, width + 8, 9 do thing("Tower" .. x // 9 % 2 + 1, x, depth + 7) end
    for z = 4, depth, 9 do thing("Tower" .. z // 9 % 2 + 1, width + 7, z, 90) end
end
local function carpark(x, z, places)
    spread("Tarmac", x, z, places * 2, 4)
    for place = 0, places - 1 do
        if place % 4 ~= 2 then painted("Car" .. place % 3 // 2 + 1, x + place * 2 + 0.5, z + 1.5) end
    end
end
local function forecourt() spread("Paving", -1, -2, width + 2, 2) end
local function tracks(z) along("Rails", -beyond, width + beyond, z) end
local function cafe(x, z)
    for i = 0, 2 do painted("Parasol", x + i * 2.6, z + i % 2) end
end

local themes = {}

function themes.garage()
    onright("GarageDoor", 3.5) onback("ToolBoard", 8.5)
    thing("House1", width + 3, depth + 0.4, 90)
    spread("Paving", width, -2, 4, 8) painted("Car2", width + 2, 2.5)
    thing("Bin", width + 4.2, 5) thing("Bin", width + 4.2, 4.2)
    along("Fence", -3, width, depth + 3)
    for z = -1, depth + 2 do thing("Fence", -3.5, z + 0.5, 90) end
    for z = -2, -1 do along("Pavement", door - 1, door + 1, z) end
    thing("Flowers", 1.6, -1.3) thing("Flowers", 3.6, -1.3) thing("Bush2", -2, 3) thing("Bush1", 2, depth + 1.5) thing("Bench", -2, 6, 90)
end

function themes.shop()
    houses() forecourt()
    onback("ShopShelves", 7, 10, 13) onright("ShopShelves", 8)
    spread("Paving", 14, 0, 5, 3) painted("Stall", 15.8, 1.5) thing("Crates", 18, 1) thing("Crates", 12.4, -1.4)
    spread("Paving", -2, -2, 1, depth + 12) spread("Paving", -1, 0, 1, depth + 10) spread("Tarmac", -5, -2, 3, depth + 3) -- the side street
end

function themes.bakery()
    houses() forecourt()
    onback("Oven", 7, 11) onright("Oven", 5)
    spread("Paving", 15, 11, 10, 8) thing("Chimney", width - 6, depth - 4) painted("Van", width - 2, depth - 3) thing("Crates", 17, 17)
    thing("Loaf", 2.5, -1.4) cafe(14, -2)
end

function themes.signalBox()
    onback("TrackPanel", 10, 22, 34)
    tracks(depth + 3) tracks(depth + 5) thing("Train", 30, depth + 3)
    along("Signal", 2, width + 4, depth + 1.5, 15)
    spread("Paving", door - 1, -2, 3, 2) thing("WaterTower", width + 4, 6) thing("Crates", width + 2, 1)
end

function themes.loft()
    houses() forecourt()
    onback("LoftWindow", 7, 11, 15, 19, 23, 27) onright("LoftWindow", 3, 7, 11, 15, 19)
    thing("WaterTower", width + 1.5, depth + 1.5) cafe(23, -2) carpark(-6, 2, 2)
end

function themes.canal()
    onback("Hatch", 10, 22, 34) onright("Hatch", 15)
    spread("Paving", -beyond, depth, width + 2 * beyond, 3) along("Canal", -beyond, width + beyond, depth + 5.5, 4)
    thing("Barge", 14, depth + 5) thing("Barge", width - 8, depth + 5.5)
    along("Crane", 10, width, depth + 1.4, 24)
    for _, x in ipairs { -1, 36 } do -- its two loading yards
        spread("Paving", x, -2, 11, 9) painted("Van", x + 4, 3) thing("Crates", x + 7.5, 5) thing("Crates", x + 8, 2.5)
    end
    spread("Paving", 10, -2, 26, 2)
end

function themes.cinema()
    houses()
    onback("CinemaScreen", 17.5) onback("FilmPoster", 6, 29, 32) onright("FilmPoster", 15, 18, 21, 24, 27, 30, 33, 36)
    spread("Paving", 9, -2, 18, 2) thing("Marquee", door - 3.5, -1.5)
    carpark(0, 1, 4) carpark(0, 6, 4)
    spread("Paving", 27, -2, 9, 14) cafe(29, 3) painted("Stall", 31, 9)
end

function themes.depot()
    onright("DepotGate", 6, 16, 26) forecourt()
    spread("Tarmac", width, -2, 22, depth + 3)
    for _, z in ipairs { 6, 16, 26 } do
        along("Rails", width, width + 21, z) thing("Tram", width + 7 + z % 3 * 3, z)
    end
    tracks(depth + 3) thing("Tram", 10, depth + 3) thing("Tram", 38, depth + 3)
end

function themes.offices()
    towers() forecourt()
    spread("Paving", 22, 21, 10, 10) thing("Fountain", 26.5, 25.5)
    for _, at in ipairs { { 21, 31 }, { 32, 31 }, { 32, 20 } } do thing("Tree2", at[1], at[2]) end
    along("Flag", door - 10.5, door - 4.5, -1.6, 3, painted) carpark(8, -10, 18)
end

function themes.store()
    towers() forecourt()
    onback("Showcase", 10, 18, 26, 34, 42, 50, 58) onright("Showcase", 8, 18, 28, 38, 48)
    spread("Paving", 24, 0, 20, 20) thing("Fountain", 33.5, 11) cafe(27, 3) cafe(36, 3) along("Stall", 27, 41, 17.5, 4.5, painted)
    along("Flag", 3, 6.2, -1.6, 1.6, painted) carpark(0, -10, 20)
end

function themes.hangar()
    onback("HangarGate", 20, 41, 62)
    spread("Tarmac", -10, depth, width + 36, 9) spread("Tarmac", width, -2, 26, depth + 2) forecourt()
    along("Runway", -beyond, width + beyond, depth + 12, 6)
    thing("Aeroplane", 20, depth + 12, 90) thing("Aeroplane", width + 8, 14) thing("Aeroplane", width + 8, 28) thing("ControlTower", width + 6, 44)
    spread("Tarmac", door - 18, -20, 40, 14) thing("Aeroplane", door - 8, -14, 130) thing("Aeroplane", door + 10, -14, 130)
end

function themes.campus()
    trees(-8, width + 8, depth + 4, 4)
    along("Hedge", 16, 36, -1.6) along("Hedge", 56, 78, -1.6) spread("Paving", 37, -2, 19, 2) along("Flag", door - 10.5, door - 4.5, -1.6, 3, painted)
    spread("Water", 43, 45, 9, 7) cafe(44, 41) trees(40, 55, 54, 3)
    thing("Pitch", 7, 7) thing("Fountain", 87, 7) cafe(84, 12) thing("Pitch", 87, 87) trees(2, 13, 86, 3)
    carpark(28, -10, 20)
end

-- The street in front of a building, from one x to another; `place` puts a model at an x and a z.
function street(from, to, place)
    for x = from, to do
        place("Pavement", x, -3) place("Kerb", x, -4) place(x % 2 == 0 and "RoadLine" or "Road", x, -5) place("Road", x, -6)
    end
end

local function roadside()
    for x = (door + 6) % 12 - 1, width + 4, 12 do -- none stands before the sign
        thing("StreetLamp", x, -2.6, 90, object "Light" { tag = "lightCone", position = { 0.46, 0, 0 }, ModelView { model = "LampLight", shadow = false } })
    end
    painted("Car1", door - 3, -5, 90) painted("Car2", width, -6, -90) thing("Hydrant", 2, -2.5) thing("Mailbox", door + 7, -2.4)
end

function surroundings(given, corner)
    origin, width, depth, door = corner, given.size[1], given.size[2], given.door
    object "Background_QVL" { parent = "Town", position = { origin + width / 2, 0, origin + depth / 2 }, ModelView { model = "Land" } }
    street(-beyond, width + beyond, thing)
    roadside()
    trees(-6, width + 10, depth + 17, 5)
    for z = 2, depth, 5 do thing(z % 2 == 0 and "Tree1" or "Tree2", -8, z) end
    thing("Sign", door + 3.6, -1.7, 0,
        object "Logo" { tag = "LogoOutside", position = { -0.85, 0.55, -0.07 }, ModelView { model = "Logo", shadow = false } },
        object "Company Name" { position = { 0.32, 0.82, -0.07 }, WorldText { color = "#3a3342", size = 0.3, width = 1.6 }, companyNameScript {} })
    themes[given.theme]()
end
