-- What lies behind the title: a small studio on a fine morning. Nobody ever leaves it.
object "Camera" { position = { -9.95, 11.7, -6.95 }, angles = { 35, 45, 0 }, Camera { size = 5.2 } }
object "Sun" { angles = { 50, 32, 0 }, Sun { sky = "#cfe0c0" }, dayNightScript { color0 = "#ffffff", color1 = "#ffe2c4" } }
object "Music" { musicScript { first = "MusicTitle", musicList = songs } }

object "Studio" {}
local function thing(model, x, z, turn, values)
    values = values or {}
    values.model = model
    object(model) { parent = "Studio", position = { x, 0, z }, angles = { 0, turn or 0, 0 }, ModelView(values) }
end
local function person(model, clip, x, z, turn, hair, shirt, trousers)
    thing(model, x, z, turn, { clip = clip, dyes = { "#edbf9c", hair, shirt, trousers or "#4a556b" } })
end
local function workplace(x, z, desk, monitor, ...)
    thing(desk, x, z)
    thing(monitor, x, z, 0, { lit = 1 })
    thing("Mug", x, z)
    local who, hair, shirt = ...
    person(who, "Sit", x - 0.5, z - 0.42, 0, hair, shirt)
end

-- ---- The house
for name, models in pairs { Floor = { "Floor0" }, Wall = { "Floor0", "Wall0" }, Corner = { "Floor0", "Corner0" }, Door = { "Floor0", "Door0" } } do
    local parts = {}
    for i, model in ipairs(models) do parts[i] = object(model) { ModelView { model = model } } end
    template(name) { object(name)(parts) }
end
plan {
    parent = "Studio", at = { 0, 0, 0 },
    legend = { ["."] = "Floor", ["-"] = { { "Wall", turn = 180 } }, ["|"] = { { "Wall", turn = -90 } },
        ["+"] = { { "Corner", turn = -90 } }, ["D"] = { { "Door", turn = -90 } } },
    rows = [[
--------+
........|
........|
........|
........D
........|
]] }

workplace(2, 4.4, "Object49", "Monitor1990", "Woman2", "#5b3a29", "#e9785a")
workplace(4.4, 4.4, "Object2", "Monitor1980", "Man4", "#2f2a2a", "#2a9d8f")
thing("Object40", 6.3, 5, -90)
thing("Object5", 0, 4.9)
thing("Object14", 7.9, 4.3)
thing("Object28", 7.9, 2.7)
thing("Object90", 1.2, 5, -90)
thing("Object91", 3.7, 5, -90)
thing("Object46", 7.95, 3.6)
thing("Object79", 4, 1.6)
thing("Object83", 5.6, 1.6)
thing("Object43", 5.8, 0.5)
person("Man2", "Arcade", 7.28, 4.3, 90, "#a3542f", "#f2b84b")
person("Woman3", "Sessel", 5.55, 1.6, 270, "#d8a657", "#8778b3")

-- ---- The garden and the street
object "Background_QVL" { parent = "Studio", ModelView { model = "Land" } }
for _, plant in ipairs {
    { "Tree1", 9.6, 8 }, { "Tree2", 11.2, 6.4 }, { "Fir", 7.2, 9.4 }, { "Tree1", 12.4, 2.2 }, { "Fir", 13.4, 4.4 }, { "Bush1", 10, 4.4 },
    { "Bush2", 9.8, 3.2 }, { "Tree2", 4.6, 12.6 }, { "Fir", 2.4, 14.4 },
    { "Bush2", 2, 6.6 }, { "Bush1", 4.6, 6.5 }, { "Hydrant", -2.4, -2.3 },
} do
    thing(plant[1], plant[2], plant[3])
end
for x = 0, 5 do thing("Flowers", x + 0.2, -1.1) end
street(-8, 20, thing)
thing("Mailbox", 7, -2.2)
thing("StreetLamp", 9, -2.6)
thing("Car1", 4, -5, 90)
