-- What tells each of the twelve buildings from the others. Fronts look towards -z.

local function flat(material, x, y, width, height, depth) return box { material, { x, y, 0 }, { width, height, depth or 0.04 }, round = 0 } end
local function times(count, make)
    local all = {}
    for i = 1, count do all[i] = make(i) end
    return all
end

-- ---- Flat on the walls inside, so that they are in no furniture's way

-- Slats one above the other in a frame.
local function gate(width, height, slats, light, dark, frame)
    local each = height / slats
    return { flat(frame, 0, 0, width + 0.3, height + 0.16, 0.05),
        times(slats, function(i) return flat(i % 2 == 0 and light or dark, 0, (i - 1) * each + 0.01, width, each - 0.02, 0.09) end) }
end
model { "GarageDoor", gate(3.2, 1.7, 8, "sky", "blue", "slate"), flat("dark", 0, 0.3, 0.4, 0.05, 0.14), box { "steel", { 0, 1.72, -0.08 }, { 3.5, 0.22, 0.2 } } }
model { "DepotGate", gate(3, 2.9, 10, "moss", "board", "concrete"), flat("yellow", 0, 2.6, 0.6, 0.4, 0.14) }
model { "HangarGate", flat("slate", 0, 0, 16.4, 4.6, 0.05), times(8, function(i) return flat(i % 2 == 0 and "steel" or "grey", i * 2 - 9, 0, 1.94, 4.3, 0.09) end),
    times(16, function(i) return flat(i % 2 == 0 and "yellow" or "dark", i - 8.5, 0, 1, 0.4, 0.12) end), flat("glass", 0, 3, 15, 0.6, 0.12) }
model { "Hatch", flat("cream", 0, 0, 2.5, 1.95, 0.05), times(6, function(i) return flat(i % 2 == 0 and "teal" or "board", i * 0.37 - 1.295, 0, 0.35, 1.8, 0.09) end),
    flat("dark", 0, 0.35, 2.2, 0.08, 0.12), flat("dark", 0, 1.35, 2.2, 0.08, 0.12) }
model { "LoftWindow", flat("dark", 0, 0.45, 2.6, 1.45, 0.05),
    times(15, function(i) return flat("glass", (i - 1) % 5 * 0.5 - 1, 0.52 + (i - 1) // 5 * 0.45, 0.43, 0.39, 0.08) end) }

model { "ToolBoard", flat("cork", 0, 0.75, 1.9, 0.95, 0.05), times(6, function(i)
    local long = 0.3 + i * 7 % 4 * 0.08
    return { flat(i % 2 == 0 and "red" or "steel", i * 0.28 - 0.98, 1.5 - long, 0.06, long, 0.09), flat("dark", i * 0.28 - 0.98, 1.48, 0.17, 0.08, 0.1) }
end) }

local tins = { "red", "yellow", "teal", "cream", "orange", "navy", "green" }
model { "ShopShelves", flat("walnut", 0, 0, 2.8, 1.85, 0.05), times(4, function(row)
    return { flat("oak", 0, row * 0.4 - 0.1, 2.7, 0.05, 0.2),
        times(9, function(i) return (i * 5 + row * 3) % 7 > 1 and flat(tins[(i + row * 2) % 7 + 1], i * 0.28 - 1.4, row * 0.4 - 0.05, 0.19, 0.2 + i % 2 * 0.06, 0.14) or {} end) }
end) }

model { "Oven", flat("brick", 0, 0, 3, 2, 0.06), flat("cream", 0, 0.5, 3, 0.08, 0.18), times(2, function(i)
    local x = i * 1.4 - 2.1
    return { flat("dark", x, 0.62, 1.1, 0.75, 0.12), flat("neon3", x, 0.85, 0.75, 0.22, 0.14), flat("brass", x, 1.2, 0.6, 0.05, 0.18) }
end) }

model { "TrackPanel", flat("dark", 0, 0.6, 5, 1.3, 0.05), flat("board", 0, 0.68, 4.84, 1.14, 0.08), times(3, function(line)
    return { flat("white", 0, 0.62 + line * 0.3, 4.9 - line % 2 * 0.9 - 0.4, 0.04, 0.1),
        times(5, function(i) return flat((i + line) % 3 == 0 and "red_light" or "server_light", i * 0.7 - 2.3 + line * 0.1, 0.58 + line * 0.3, 0.12, 0.12, 0.12) end) }
end) }

model { "CinemaScreen", flat("dark", 0, 0, 15, 5.2, 0.05), flat("white", 0, 0.7, 10.4, 3.9, 0.09), flat("gold", 0, 4.9, 15.3, 0.45, 0.2),
    times(10, function(i) return flat(i % 2 == 0 and "red" or "brick2", (i <= 5 and -1 or 1) * (5.4 + (i - 1) % 5 * 0.46), 0, 0.46, 4.9, 0.12 + i % 2 * 0.06) end) }
model { "FilmPoster", flat("gold", 0, 0.45, 1.1, 1.4, 0.06), flat("lack", 0, 0.52, 0.96, 1.26, 0.09), flat("neon3", 0, 1.15, 0.45, 0.45, 0.11), flat("white", 0, 0.68, 0.7, 0.12, 0.11) }

model { "Showcase", flat("walnut", 0, 0, 4.4, 2.6, 0.05), flat("glass", 0, 0.3, 4, 1.7, 0.08), flat("gold", 0, 2.15, 2.6, 0.25, 0.1), times(3, function(i)
    local x = i * 1.2 - 2.4
    return { flat("dark", x, 0.3, 0.08, 0.4, 0.11), flat(tins[i * 2 - 1], x, 0.65, 0.55, 0.75, 0.12), flat("cream", x, 1.45, 0.26, 0.3, 0.12) }
end) }

-- ---- Out of doors

model { "Paving", box { "pavement", { 0, -0.025, 0 }, { 1, 0, 1 } } } -- these three are stretched over a rectangle
model { "Tarmac", box { "asphalt", { 0, -0.025, 0 }, { 1, 0, 1 } } }
model { "Water", box { "stone", { 0, -0.02, 0 }, { 1, 0.1, 1 }, round = 0 }, box { "water", { 0, 0.085, 0 }, { 0.92, 0, 0.9 } } }

model { "Stall", legs("walnut", 2.3, 0.9, 1.35, 0.06), box { "oak", { 0, 0.35, 0 }, { 2.1, 0.2, 0.8 } },
    times(4, function(i) return box { ({ "green", "orange", "red", "yellow" })[i], { i * 0.5 - 1.25, 0.55, 0 }, { 0.42, 0.12, 0.6 }, round = 0.05 } end),
    times(6, function(i) return box { i % 2 == 0 and "white" or "lack", { i * 0.4 - 1.4, 1.35, 0.1 }, { 0.4, 0.05, 1 }, turn = { -14, 0, 0 }, round = 0 } end) }
model { "Crates", box { "oak", { -0.45, 0, 0 }, { 0.8, 0.7, 0.8 } }, box { "card", { 0.45, 0, 0.1 }, { 0.8, 0.55, 0.8 } }, box { "birch", { -0.35, 0.7, 0 }, { 0.6, 0.5, 0.6 }, turn = { 0, 20, 0 } } }
model { "Bin", tube { "slate", { 0, 0, 0 }, 0.26, 0.7, top = 0.3 }, tube { "steel", { 0, 0.7, 0 }, 0.33, 0.07 } }
model { "Parasol", tube { "white", { 0, 0.5, 0 }, 0.45, 0.05 }, tube { "steel", { 0, 0, 0 }, 0.03, 1.6 }, tube { "lack", { 0, 1.45, 0 }, 1, 0.35, top = 0.05, sides = 8 } }
model { "Flag", tube { "white", { 0, 0, 0 }, 0.05, 3.4 }, box { "lack", { 0.55, 2.6, 0 }, { 1.05, 0.7, 0.03 }, round = 0, closed = true } }
model { "Loaf", tube { "dark", { 0, 0, 0 }, 0.05, 1.7 }, ball { "oak", { 0, 1.95, 0 }, 0.36, squash = { 2, 0.9, 1 } },
    times(3, function(i) return box { "tape", { i * 0.32 - 0.64, 2.2, 0 }, { 0.07, 0.07, 0.4 }, turn = { 0, 25, 0 } } end) }

model { "Signal", tube { "steel", { 0, 0, 0 }, 0.07, 3.6 }, box { "red", { 0.5, 3.1, -0.08 }, { 1.2, 0.24, 0.05 }, turn = { 0, 0, 30 } },
    box { "dark", { 0, 2.1, -0.1 }, { 0.34, 0.7, 0.16 } }, ball { "red_light", { 0, 2.6, -0.18 }, 0.1 }, ball { "server_light", { 0, 2.3, -0.18 }, 0.1 } }
local function wagon(x, paint) return { box { "dark", { x, 0.1, 0 }, { 4.6, 0.35, 1 } }, box { paint, { x, 0.45, 0 }, { 4.4, 1.3, 1.3 }, round = 0.06 } } end
model { "Train", wagon(0, "moss"), box { "glass", { -1.6, 1.75, 0 }, { 1.1, 0.45, 1.2 } }, box { "dark", { -1.6, 2.2, 0 }, { 1.3, 0.1, 1.35 } }, tube { "dark", { 1.4, 1.75, 0 }, 0.2, 0.6 },
    wagon(-4.9, "brick2"), wagon(-9.8, "navy"), wagon(-14.7, "brick2") }
model { "WaterTower", legs("dark", 2.4, 2.4, 4, 0.14), tube { "walnut", { 0, 4, 0 }, 1.5, 2, sides = 14 }, tube { "slate", { 0, 6, 0 }, 1.65, 0.9, top = 0.05, sides = 14 } }
model { "Crane", box { "slate", { 0, 0, 0 }, { 1.4, 0.5, 1.4 } }, box { "yellow", { 0, 0.5, 0 }, { 0.5, 4, 0.5 } }, box { "yellow", { 0, 4.3, 1.4 }, { 0.36, 0.36, 5.4 } },
    box { "dark", { 0, 3.9, -1.1 }, { 0.8, 0.7, 0.8 } }, box { "dark", { 0, 2.6, 3.7 }, { 0.04, 1.7, 0.04 } }, box { "oak", { 0, 1.9, 3.7 }, { 0.9, 0.7, 0.9 } } }
model { "Fountain", tube { "stone", { 0, -0.02, 0 }, 2.2, 0.4, sides = 20 }, tube { "water", { 0, 0.38, 0 }, 1.95, 0.02, sides = 20, round = 0 },
    tube { "marble", { 0, 0.3, 0 }, 0.25, 0.9 }, tube { "marble", { 0, 1.1, 0 }, 0.3, 0.3, top = 0.9 }, ball { "glass", { 0, 1.7, 0 }, 0.4, squash = { 1, 1.5, 1 } } }
model { "ControlTower", tube { "white", { 0, 0, 0 }, 1.5, 6, top = 1.1, sides = 12 }, tube { "glass", { 0, 6, 0 }, 1.7, 1.3, top = 2.1, sides = 12 }, tube { "red", { 0, 7.3, 0 }, 2.3, 0.3, sides = 12 } }
model { "Pitch", box { "marking", { 0, -0.022, 0 }, { 12, 0, 7 } }, box { "pool", { -2.97, -0.017, 0 }, { 5.8, 0, 6.7 } }, box { "pool", { 2.97, -0.017, 0 }, { 5.8, 0, 6.7 } },
    box { "white", { 0, 0, 0 }, { 0.05, 0.6, 7.2 }, round = 0 } }
