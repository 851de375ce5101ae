-- The street, the garden and the light around a building. Buildings stand between x 2 and 18, z 2 and 16.
object "Sun" { angles = { 50, 32, 0 }, Sun { sky = "#cfe0c0" } }
object "CameraOutline" { Highlight { color = "#ffd23f", warning = "#f0281e" } }
object "Town" {}
local function thing(model, x, z, turn)
    object(model) { parent = "Town", position = { x, 0, z }, angles = { 0, turn or 0, 0 }, ModelView { model = model } }
end
thing("Land", 9, 9)
for x = -14, 34 do
    thing("Pavement", x, -1)
    thing("Kerb", x, -2)
    thing(x % 2 == 0 and "RoadLine" or "Road", x, -3)
    thing("Road", x, -4)
end
for _, one in ipairs {
    { "Tree1", -2, 6 }, { "Fir", -4, 10 }, { "Tree2", -3, 14 }, { "Tree1", 21, 5 }, { "Fir", 22.5, 9 }, { "Tree2", 21, 13 },
    { "Fir", 4, 20 }, { "Tree1", 8, 21 }, { "Tree2", 13, 20 }, { "Fir", 17, 21.5 }, { "Bush1", 20, 7 }, { "Bush2", -1, 9 },
    { "Bush1", 0, 17 }, { "Bush2", 20, 16 }, { "StreetLamp", 3, -0.6 }, { "StreetLamp", 15, -0.6 }, { "Mailbox", 12, -0.4 },
    { "Hydrant", 6, -0.5 }, { "Car1", 6, -3, 90 }, { "Car2", 17, -4, -90 }, { "Bench", 9, 0.4, 180 },
} do thing(one[1], one[2], one[3], one[4]) end
