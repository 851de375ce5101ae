-- What surrounds the studio. Ground pieces fill one cell.
local function flat(material, ...)
    return { box { material, { 0, -0.02, 0 }, { 1, 0, 1 } }, ... }
end
model { "Pavement", box { "kerb", { 0, -0.02, 0 }, { 1, 0, 1 } },
    box { "pavement", { -0.25, 0, -0.25 }, { 0.485, 0, 0.485 } }, box { "pavement", { 0.25, 0, -0.25 }, { 0.485, 0, 0.485 } },
    box { "pavement", { -0.25, 0, 0.25 }, { 0.485, 0, 0.485 } }, box { "pavement", { 0.25, 0, 0.25 }, { 0.485, 0, 0.485 } } }
model { "Kerb", flat("asphalt"), box { "kerb", { 0, -0.1, 0.42 }, { 1, 0.13, 0.16 }, round = 0.015 } } -- towards +z
model { "Road", flat("asphalt") }
model { "RoadLine", flat("asphalt", box { "marking", { 0, -0.015, 0 }, { 0.62, 0, 0.1 } }) } -- along x

local function trunk(height, radius)
    return tube { "trunk", { 0, -0.05, 0 }, radius, height, top = radius * 0.65 }
end
model { "Tree1", trunk(1.3, 0.13), ball { "foliage", { 0, 1.95, 0 }, 0.85, squash = { 1, 0.9, 1 } }, ball { "foliage2", { 0.4, 2.4, 0.2 }, 0.55 },
    ball { "foliage", { -0.45, 2.3, -0.15 }, 0.5 }, ball { "foliage2", { -0.1, 2.7, 0.1 }, 0.45 } }
model { "Tree2", trunk(1.2, 0.1), ball { "foliage2", { 0, 2.0, 0 }, 0.62, squash = { 1, 1.35, 1 } }, ball { "foliage", { 0.12, 2.75, 0 }, 0.4, squash = { 1, 1.2, 1 } } }
model { "Fir", trunk(0.6, 0.11), tube { "fir", { 0, 0.45, 0 }, 0.85, 0.95, top = 0.32, sides = 11, round = 0.04 },
    tube { "fir", { 0, 1.2, 0 }, 0.64, 0.85, top = 0.2, sides = 11, round = 0.04 }, tube { "fir", { 0, 1.85, 0 }, 0.43, 0.85, top = 0.02, sides = 11, round = 0.02 } }
model { "Bush1", ball { "foliage", { 0, 0.2, 0 }, 0.36, squash = { 1, 0.85, 1 } }, ball { "foliage2", { 0.22, 0.26, 0.1 }, 0.25 }, ball { "foliage", { -0.2, 0.3, -0.1 }, 0.24 } }
model { "Bush2", ball { "fir", { 0, 0.2, 0 }, 0.32 }, ball { "rose", { 0.12, 0.44, -0.12 }, 0.06 }, ball { "rose", { -0.15, 0.4, -0.1 }, 0.055 },
    ball { "rose", { 0.0, 0.5, 0.08 }, 0.06 }, ball { "rose", { 0.24, 0.3, 0.0 }, 0.05 }, ball { "rose", { -0.05, 0.34, -0.27 }, 0.05 } }
model { "Hedge", box { "fir", { 0, -0.05, 0 }, { 1.02, 0.62, 0.46 }, round = 0.1 } } -- along x
model { "Flowers", box { "earth", { 0, -0.04, 0 }, { 0.9, 0.07, 0.5 }, round = 0.03 }, fronds("foliage", 0.02, 9, 0.2, 0.05, 50),
    ball { "yellow", { -0.25, 0.2, 0.05 }, 0.06 }, ball { "coral", { 0.02, 0.24, -0.06 }, 0.07 }, ball { "white", { 0.26, 0.2, 0.06 }, 0.06 }, ball { "violet", { 0.13, 0.18, 0.14 }, 0.05 }, ball { "coral", { -0.13, 0.17, -0.14 }, 0.05 } }

model { "StreetLamp", tube { "dark", { 0, 0, 0 }, 0.11, 0.12, top = 0.07 }, tube { "dark", { 0, 0.1, 0 }, 0.04, 2.5, top = 0.03 },
    box { "dark", { 0.22, 2.56, 0 }, { 0.56, 0.05, 0.07 } }, box { "dark", { 0.46, 2.52, 0 }, { 0.3, 0.07, 0.14 }, round = 0.02 },
    box { "lamp", { 0.46, 2.49, 0 }, { 0.24, 0.03, 0.1 }, closed = true } }
model { "Fence", box { "white", { -0.33, 0, 0 }, { 0.1, 0.56, 0.03 } }, box { "white", { 0, 0, 0 }, { 0.1, 0.56, 0.03 } }, box { "white", { 0.33, 0, 0 }, { 0.1, 0.56, 0.03 } },
    box { "cream", { 0, 0.16, 0.025 }, { 1, 0.05, 0.02 } }, box { "cream", { 0, 0.4, 0.025 }, { 1, 0.05, 0.02 } } }
model { "Bench", box { "oak", { 0, 0.34, -0.06 }, { 1.3, 0.05, 0.14 } }, box { "oak", { 0, 0.34, 0.12 }, { 1.3, 0.05, 0.14 } }, box { "oak", { 0, 0.52, 0.23 }, { 1.3, 0.16, 0.04 }, turn = { -12, 0, 0 } },
    box { "dark", { -0.5, 0, 0.04 }, { 0.06, 0.36, 0.4 } }, box { "dark", { 0.5, 0, 0.04 }, { 0.06, 0.36, 0.4 } } }
model { "Hydrant", tube { "red", { 0, 0, 0 }, 0.11, 0.06 }, tube { "red", { 0, 0.05, 0 }, 0.08, 0.3 }, ball { "red", { 0, 0.36, 0 }, 0.085 }, tube { "yellow", { -0.13, 0.22, 0 }, 0.04, 0.26, turn = { 0, 0, -90 } } }
model { "Mailbox", box { "dark", { 0, 0, 0 }, { 0.07, 0.5, 0.07 } }, box { "yellow", { 0, 0.5, 0 }, { 0.32, 0.36, 0.26 }, round = 0.05 }, box { "dark", { 0, 0.74, -0.13 }, { 0.2, 0.025, 0.01 } } }

-- Cars are 2.6 long and stand along z, their front at -z. The paint is theirs.
local function wheels(z1, z2, wide)
    local all = {}
    for _, z in ipairs { z1, z2 } do
        for _, side in ipairs { -1, 1 } do
            all[#all + 1] = tube { "black", { side * wide - 0.09, 0.2, z }, 0.2, 0.18, round = 0.03, turn = { 0, 0, -90 }, closed = true }
            all[#all + 1] = tube { "steel", { side * wide - 0.095, 0.2, z }, 0.1, 0.19, round = 0.01, turn = { 0, 0, -90 }, closed = true }
        end
    end
    return all
end
local function lights(z1, z2, y, x)
    return { box { "lamp", { -x, y, z1 }, { 0.2, 0.09, 0.03 } }, box { "lamp", { x, y, z1 }, { 0.2, 0.09, 0.03 } },
             box { "red", { -x, y, z2 }, { 0.18, 0.08, 0.03 } }, box { "red", { x, y, z2 }, { 0.18, 0.08, 0.03 } } }
end
-- An outline from the side; the car's front lies to the right of it.
local function side_view(material, wide, ...)
    return turned_by(90, slab { material, { 0, 0, 0 }, wide, round = 0.07, ... })
end
model { "Car1",
    side_view("lack", 1.16, { -1.28, 0.2 }, { 1.28, 0.2 }, { 1.3, 0.48 }, { 1.18, 0.58 }, { -1.22, 0.62 }, { -1.3, 0.5 }),
    side_view("glass", 1.0, { -0.98, 0.5 }, { 0.72, 0.5 }, { 0.34, 0.94 }, { -0.66, 0.94 }),
    box { "lack", { 0, 0.9, 0.16 }, { 0.98, 0.08, 1.02 }, round = 0.035 },
    wheels(-0.8, 0.8, 0.52), lights(-1.3, 1.3, 0.4, 0.4), box { "chrome", { 0, 0.2, 0 }, { 1.1, 0.1, 2.68 }, round = 0.04 } }
model { "Car2",
    side_view("lack", 1.2, { -1.3, 0.2 }, { 1.3, 0.2 }, { 1.3, 0.62 }, { 1.1, 0.7 }, { -1.3, 0.72 }),
    side_view("glass", 1.06, { -1.22, 0.6 }, { 0.8, 0.6 }, { 0.5, 1.16 }, { -1.16, 1.16 }),
    box { "white", { 0, 1.12, 0.34 }, { 1.06, 0.08, 1.7 }, round = 0.035 },
    wheels(-0.82, 0.84, 0.54), lights(-1.31, 1.31, 0.44, 0.42), box { "dark", { 0, 0.2, 0 }, { 1.14, 0.12, 2.7 }, round = 0.04 } }
model { "Van",
    side_view("lack", 1.24, { -1.4, 0.22 }, { 1.35, 0.22 }, { 1.38, 0.7 }, { 1.0, 1.36 }, { -1.4, 1.4 }),
    side_view("glass", 1.26, { 0.5, 0.8 }, { 1.16, 0.8 }, { 0.92, 1.22 }, { 0.5, 1.22 }),
    box { "glass", { 0, 0.82, -1.2 }, { 1.0, 0.5, 0.04 }, turn = { 30, 0, 0 } },
    wheels(-0.88, 0.9, 0.55), lights(-1.38, 1.4, 0.42, 0.44), box { "dark", { 0, 0.2, 0 }, { 1.18, 0.12, 2.82 }, round = 0.04 } }

-- The land around everything, to the edge of the screen; one is enough.
model { "Land", box { "grass", { 0, -0.03, 0 }, { 600, 0, 600 } } }
