-- Presses, shelves and servers. Presses are four cells wide and two deep, shelves two by two, servers one by two;
-- what they stand on begins at z -0.5.
local function press(kind, ...)
    model { "Object" .. kind, at(-0.5, 0, 0.5, ...) }
end
local function shelf(kind, ...)
    model { "Object" .. kind, at(-0.5, 0, 0.5, ...) }
end
local function server(kind, ...)
    model { "Object" .. kind, at(0, 0, 0.5, ...) }
end

local function striped(width, x, z)
    local all = {}
    for i = 0, math.floor(width / 0.2) - 1 do
        all[#all + 1] = box { i % 2 == 0 and "yellow" or "dark", { x - width / 2 + i * 0.2 + 0.1, 0, z }, { 0.2, 0.07, 0.05 }, round = 0 }
    end
    return all
end
local function pile_of_discs(x, z, count)
    return { box { "card", { x, 0, z }, { 0.5, 0.3, 0.4 } }, box { "white", { x, 0.1, z - 0.205 }, { 0.2, 0.1, 0.005 }, round = 0 }, count > 1 and box { "card", { x + 0.03, 0.3, z }, { 0.46, 0.28, 0.38 } } or {} }
end
-- A belt along x; the discs on it move while the machine runs.
local function belt(x, length, y, z)
    local all = { box { "dark", { x, y - 0.06, z }, { length, 0.06, 0.34 } }, box { "steel", { x, y - 0.08, z - 0.19 }, { length, 0.1, 0.03 } }, box { "steel", { x, y - 0.08, z + 0.19 }, { length, 0.1, 0.03 } } }
    for _, side in ipairs { -1, 1 } do all[#all + 1] = box { "slate", { x + side * (length / 2 - 0.1), 0, z }, { 0.07, y - 0.06, 0.3 } } end
    local discs = {}
    for i = 0, math.floor(length / 0.35) - 1 do discs[#discs + 1] = tube { "disc", { x - length / 2 + 0.1 + i * 0.35, y, z }, 0.12, 0.02, sides = 14 } end
    all[#all + 1] = part { "discs", discs }
    return all
end
-- Everything that moves does so in the clip "work"; `stamp` names are the parts that go up and down.
local function working(stamps, ...)
    local moves = { move { "discs", evenly = true, { 0 }, { 1, shift = { 0.35, 0, 0 } } }, ... }
    for i, name in ipairs(stamps) do
        moves[#moves + 1] = move { name, { 0 }, { 0.3, shift = { 0, -0.12, 0 } }, { 0.5, shift = { 0, -0.12, 0 } }, { 0.8 }, { 1 } }
    end
    return clip { "work", loops = true, table.unpack(moves) }
end
local function stamp(name, colour, x, y, z)
    return { box { colour, { x, 0, z + 0.36 }, { 0.5, y + 0.62, 0.2 } }, box { colour, { x, y + 0.44, z + 0.06 }, { 0.5, 0.24, 0.72 }, round = 0.03 },
             part { name, tube { "chrome", { x, y + 0.14, z }, 0.05, 0.36 }, tube { "steel", { x, y + 0.13, z }, 0.15, 0.06 } } }
end

press(11, striped(1.9, -0.2, -0.8), belt(-0.2, 2.2, 0.6, -0.1), stamp("stamp1", "blue", -0.2, 0.6, -0.1), box { "blue", { 1.35, 0, 0.1 }, { 0.7, 0.7, 0.8 }, round = 0.03 }, box { "screen", { 1.35, 0.72, -0.05 }, { 0.36, 0.26, 0.04 }, turn = { 20, 0, 0 } }, pile_of_discs(-1.6, -0.1, 2), working { "stamp1" })
press(68, striped(3.4, 0, -0.85), belt(0, 3.2, 0.6, -0.1), stamp("stamp1", "teal", -0.75, 0.6, -0.1), stamp("stamp2", "teal", 0.55, 0.6, -0.1), box { "teal", { 1.65, 0, 0.3 }, { 0.4, 0.9, 0.6 }, round = 0.03 }, box { "screen", { 1.65, 0.6, -0.01 }, { 0.28, 0.2, 0.02 } }, pile_of_discs(-1.6, -0.62, 1), working { "stamp1", "stamp2" })
press(69, striped(3.8, 0, -0.9), belt(0, 3.7, 0.6, -0.2), stamp("stamp1", "orange", -1.2, 0.6, -0.2), stamp("stamp2", "orange", 0, 0.6, -0.2), stamp("stamp3", "orange", 1.2, 0.6, -0.2), box { "white", { 0, 0, 0.62 }, { 3.7, 0.9, 0.5 }, round = 0.04 }, box { "glass", { -0.6, 0.5, 0.365 }, { 0.5, 0.3, 0.02 } }, box { "glass", { 0.6, 0.5, 0.365 }, { 0.5, 0.3, 0.02 } },
    tube { "steel", { 1.5, 0.9, 0.62 }, 0.1, 0.5 }, tube { "red", { -1.6, 0.9, 0.62 }, 0.05, 0.1 }, working { "stamp1", "stamp2", "stamp3" })
local function robot_arm(name, x, z, colour)
    return { tube { "dark", { x, 0, z }, 0.26, 0.14 }, part { name, pivot = { x, 0, z }, tube { colour, { x, 0.13, z }, 0.18, 0.22, top = 0.14 }, ball { colour, { x, 0.46, z }, 0.15 }, box { colour, { x, 0.46, z }, { 0.17, 0.7, 0.2 }, round = 0.06, turn = { 14, 0, 0 } },
        ball { "dark", { x, 1.14, z + 0.17 }, 0.11 }, box { colour, { x, 1.1, z - 0.12 }, { 0.13, 0.13, 0.72 }, round = 0.05, turn = { 20, 0, 0 } }, tube { "chrome", { x, 0.78, z - 0.46 }, 0.04, 0.2 }, tube { "disc", { x, 0.76, z - 0.46 }, 0.12, 0.02 } } }
end
press(108, striped(3.8, 0, -0.95), belt(0, 3.8, 0.6, -0.3), robot_arm("arm1", -1.1, 0.35, "orange"), robot_arm("arm2", 0.1, 0.35, "orange"), robot_arm("arm3", 1.3, 0.35, "orange"), box { "white", { -0.5, 0, 0.72 }, { 0.5, 1.1, 0.3 }, round = 0.04 }, box { "screen", { -0.5, 0.66, 0.56 }, { 0.38, 0.3, 0.02 } }, box { "white", { 0.72, 0, 0.72 }, { 0.5, 1.1, 0.3 }, round = 0.04 }, box { "signal", { 0.72, 0.9, 0.56 }, { 0.3, 0.05, 0.02 } },
    working({}, move { "arm1", { 0 }, { 0.5, turn = { 0, 50, 0 } }, { 1 } }, move { "arm2", { 0, turn = { 0, 30, 0 } }, { 0.5, turn = { 0, -30, 0 } }, { 1, turn = { 0, 30, 0 } } }, move { "arm3", { 0 }, { 0.5, turn = { 0, -50, 0 } }, { 1 } }))

-- Shelves fill up parcel by parcel, Paket1 to Paket10, from the top: the player looks down on them.
local function parcels(places, size)
    local all, colours = {}, { "card", "cork", "sand", "card", "birch" }
    for i, place in ipairs(places) do
        all[i] = part { "Paket" .. #places + 1 - i, box { colours[i % 5 + 1], place, size, round = 0.015 }, box { "cream", { place[1], place[2] + size[2] * 0.3, place[3] - size[3] / 2 - 0.002 }, { size[1] * 0.4, size[2] * 0.3, 0.005 }, round = 0 },
            box { "tape", { place[1], place[2] + size[2] - 0.001, place[3] }, { size[1] * 0.14, 0.004, size[3] }, round = 0 } }
    end
    return all
end
local function places(columns, levels, width, low, step, z)
    local all = {}
    for level = 0, levels - 1 do
        for column = 1, columns do all[#all + 1] = { -width / 2 + (column - 0.5) * width / columns, low + level * step, z or 0 } end
    end
    return all
end
local function rack(post, board, width, depth, levels, step)
    local all = { legs(post, width, depth, levels * step + 0.1, 0.07) }
    for level = 0, levels - 1 do all[#all + 1] = box { board, { 0, 0.06 + level * step, 0 }, { width - 0.04, 0.05, depth } } end
    return all
end
shelf(67, rack("steel", "birch", 1.8, 0.8, 2, 0.56), parcels(places(5, 2, 1.7, 0.11, 0.56), { 0.29, 0.3, 0.5 }))
shelf(70, rack("blue", "orange", 1.84, 1.3, 2, 0.8), parcels(places(5, 2, 1.74, 0.11, 0.8), { 0.31, 0.48, 0.95 }))
shelf(74, rack("blue", "orange", 1.84, 0.9, 3, 0.6), parcels({ { -0.6, 0.11, 0 }, { -0.2, 0.11, 0 }, { 0.2, 0.11, 0 }, { 0.6, 0.11, 0 }, { -0.55, 0.71, 0 }, { 0, 0.71, 0 }, { 0.55, 0.71, 0 }, { -0.55, 1.31, 0 }, { 0, 1.31, 0 }, { 0.55, 1.31, 0 } }, { 0.36, 0.4, 0.66 }))
shelf(99, rack("red", "slate", 1.88, 1.5, 3, 0.68), parcels({ { -0.6, 0.11, 0 }, { -0.2, 0.11, 0 }, { 0.2, 0.11, 0 }, { 0.6, 0.11, 0 }, { -0.55, 0.79, 0 }, { 0, 0.79, 0 }, { 0.55, 0.79, 0 }, { -0.55, 1.47, 0 }, { 0, 1.47, 0 }, { 0.55, 1.47, 0 } }, { 0.37, 0.5, 1.1 }))
shelf(103, rack("white", "steel", 1.9, 0.7, 3, 0.62), at(0, 0, 0.12, parcels({ { -0.6, 0.11, 0 }, { -0.2, 0.11, 0 }, { 0.2, 0.11, 0 }, { 0.6, 0.11, 0 }, { -0.55, 0.73, 0 }, { 0, 0.73, 0 }, { 0.55, 0.73, 0 }, { -0.55, 1.35, 0 }, { 0, 1.35, 0 }, { 0.55, 1.35, 0 } }, { 0.36, 0.42, 0.4 })),
    box { "yellow", { 0, 0, -0.62 }, { 1.86, 0.05, 0.08 } }, part { "lift", box { "teal", { 0.3, 0.05, -0.62 }, { 0.12, 1.9, 0.14 }, round = 0.02 }, box { "white", { 0.3, 0.8, -0.5 }, { 0.42, 0.12, 0.3 } }, box { "signal", { 0.3, 1.96, -0.62 }, { 0.08, 0.06, 0.08 } } },
    clip { "work", loops = true, move { "lift", { 0, shift = { -0.9, 0, 0 } }, { 2, shift = { 0.3, 0, 0 } }, { 4, shift = { -0.9, 0, 0 } } } })

-- Servers show their face at -z.
local function blades(colour, x, low, count, width, z, step)
    local all = {}
    step = step or 0.13
    for i = 0, count - 1 do
        all[#all + 1] = box { colour, { x, low + i * step, z }, { width, step - 0.025, 0.03 }, round = 0.006 }
        all[#all + 1] = box { i % 3 == 1 and "neon3" or "server_light", { x - width * 0.36, low + i * step + 0.03, z - 0.017 }, { 0.035, 0.025, 0.01 }, round = 0 }
        all[#all + 1] = box { "server_light", { x - width * 0.24, low + i * step + 0.03, z - 0.017 }, { 0.035, 0.025, 0.01 }, round = 0 }
    end
    return all
end
local function cable(colour, x, z, length)
    return tube { colour, { x, 0.02, z }, 0.018, length, turn = { 90, 0, 0 }, sides = 6, closed = true }
end
-- In a full room only the tops are seen: two fans and a strip of light.
local function roof(y, depth, light)
    return { tube { "steel", { 0, y, -depth / 6 }, 0.2, 0.02, sides = 10, round = 0 }, tube { "steel", { 0, y, depth / 4 }, 0.2, 0.02, sides = 10, round = 0 },
        box { light, { 0, y, -depth / 2 + 0.1 }, { 0.6, 0.015, 0.07 }, round = 0 } }
end
server(71, box { "oak", { 0, 0, 0 }, { 0.8, 0.4, 0.7 } }, box { "beige", { -0.05, 0.4, 0.05 }, { 0.34, 0.66, 0.56 } }, blades("cream", -0.05, 0.76, 2, 0.28, -0.24), box { "dark", { -0.05, 0.5, -0.235 }, { 0.24, 0.14, 0.01 } }, box { "beige", { 0.28, 0.4, 0.05 }, { 0.2, 0.22, 0.34 } }, cable("yellow", 0.3, 0.3, 0.5))
server(72, box { "cream", { -0.2, 0, 0 }, { 0.36, 1.1, 0.8 } }, blades("beige", -0.2, 0.5, 4, 0.3, -0.41), box { "cream", { 0.22, 0, 0 }, { 0.36, 1.1, 0.8 } }, blades("beige", 0.22, 0.5, 4, 0.3, -0.41), cable("blue", 0.1, 0.4, 0.5), cable("coral", -0.1, 0.4, 0.5))
server(73, roof(1.7, 1.1, "server_light"), box { "slate", { 0, 0, 0 }, { 0.8, 1.7, 1.1 }, round = 0.02 }, blades("dark", 0, 0.1, 11, 0.7, -0.56), cable("yellow", 0.2, 0.55, 0.4))
server(75, roof(1.83, 0.9, "neon3"), box { "slate", { -0.22, 0, 0 }, { 0.42, 1.75, 1.3 }, round = 0.02 }, box { "navy", { 0.22, 0, 0 }, { 0.42, 1.75, 1.3 }, round = 0.02 }, blades("dark", -0.22, 0.1, 12, 0.36, -0.66), blades("dark", 0.22, 0.1, 12, 0.36, -0.66), box { "steel", { 0, 1.75, 0 }, { 0.5, 0.08, 0.9 } })
server(104, roof(1.8, 1.4, "neon2"), box { "black", { 0, 0, 0 }, { 0.86, 1.8, 1.4 }, round = 0.03 }, blades("slate", 0, 0.1, 16, 0.76, -0.71, 0.1), box { "neon2", { -0.42, 0.05, -0.7 }, { 0.02, 1.7, 0.02 } }, box { "neon2", { 0.42, 0.05, -0.7 }, { 0.02, 1.7, 0.02 } })
server(117, box { "white", { 0, 0, 0.05 }, { 0.9, 1.85, 1.66 }, round = 0.07 }, box { "black", { 0, 0.08, -0.77 }, { 0.76, 1.66, 0.04 } }, blades("dark", -0.19, 0.13, 15, 0.34, -0.8, 0.105), blades("dark", 0.19, 0.13, 15, 0.34, -0.8, 0.105), box { "neon2", { 0, 1.78, -0.8 }, { 0.7, 0.03, 0.02 } }, tube { "steel", { -0.2, 1.85, 0.3 }, 0.09, 0.12 }, tube { "steel", { 0.2, 1.85, 0.3 }, 0.09, 0.12 })
