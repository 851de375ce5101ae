-- Furniture by its place in the catalogue, drawn from its model.
local desks = { [1] = 1980, [2] = 1980, [48] = 1980, [49] = 1980, [50] = 1990, [51] = 1990, [52] = 2000, [53] = 2010, [54] = 2020 }
for kind = 1, 121 do
    picture { 96, 96, models = { "Object" .. kind, desks[kind] and "Monitor" .. desks[kind] }, pitch = 28, yaw = 50 }
end
