-- What makes an office nicer. Corner pieces and machines stand on one cell; pictures hang flat on the wall.
local function standing(kind, ...)
    model { "Object" .. kind, on_wall(...) }
end
-- The middle of what hangs lies 1.15 high, its back on the wall.
local function hanging(kind, ...)
    model { "Object" .. kind, on_wall(at(0, 1.15, 0.385, ...)) }
end
local function free(kind, ...)
    model { "Object" .. kind, ... }
end

-- Radiator, copier, fan and what else the staff ask for
do
    local ribs = {}
    for i = -4, 4 do ribs[#ribs + 1] = box { "white", { i * 0.09, 0.12, 0.3 }, { 0.07, 0.52, 0.12 }, round = 0.025 } end
    standing(3, ribs, box { "cream", { 0, 0.16, 0.3 }, { 0.82, 0.05, 0.08 } }, box { "cream", { 0, 0.54, 0.3 }, { 0.82, 0.05, 0.08 } }, tube { "chrome", { 0.44, 0.5, 0.3 }, 0.035, 0.07, turn = { 0, 0, -90 } })
end
standing(4, at(0, 0, 0.06, box { "slate", { 0, 0.03, 0 }, { 0.78, 0.4, 0.6 } }, box { "white", { 0, 0.42, 0 }, { 0.8, 0.36, 0.62 }, round = 0.03 }, box { "grey", { 0, 0.1, -0.3 }, { 0.7, 0.12, 0.02 } }, box { "grey", { 0, 0.26, -0.3 }, { 0.7, 0.12, 0.02 } },
    box { "slate", { 0.02, 0.78, 0.03 }, { 0.7, 0.07, 0.5 }, round = 0.02 }, box { "screen", { 0.22, 0.74, -0.28 }, { 0.2, 0.03, 0.1 }, turn = { -30, 0, 0 } }, box { "signal", { -0.1, 0.78, -0.28 }, { 0.06, 0.01, 0.05 } },
    box { "white", { -0.48, 0.5, 0 }, { 0.2, 0.02, 0.34 }, turn = { 0, 0, -10 } }))
standing(29, tube { "steel", { 0, 0, 0.18 }, 0.15, 0.4, top = 0.19, sides = 14 }, tube { "dark", { 0, 0.395, 0.18 }, 0.17, 0.01, sides = 14 }, ball { "white", { 0.05, 0.41, 0.16 }, 0.07 }, ball { "cream", { -0.06, 0.4, 0.22 }, 0.06 })
standing(80, tube { "red", { 0, 0.02, 0.26 }, 0.1, 0.46, round = 0.04 }, tube { "black", { 0, 0.47, 0.26 }, 0.035, 0.07 }, box { "black", { 0.02, 0.53, 0.22 }, { 0.05, 0.03, 0.16 } }, box { "white", { 0, 0.2, 0.16 }, { 0.1, 0.14, 0.01 } },
    tube { "black", { 0.1, 0.2, 0.26 }, 0.016, 0.3 }, box { "red", { 0, 0.9, 0.385 }, { 0.22, 0.22, 0.01 } }, box { "white", { 0, 0.95, 0.378 }, { 0.05, 0.12, 0.01 } })
standing(76, at(0, 0.75, 0.3, box { "white", { 0, 0, 0 }, { 0.5, 0.56, 0.18 }, round = 0.02 }, box { "red", { 0, 0.14, -0.095 }, { 0.08, 0.28, 0.01 } }, box { "red", { 0, 0.24, -0.095 }, { 0.28, 0.08, 0.01 } }, box { "steel", { 0.2, 0.24, -0.1 }, { 0.025, 0.1, 0.02 } }))
free(27, tube { "white", { 0, 0, 0 }, 0.2, 0.05, top = 0.16 }, tube { "steel", { 0, 0.04, 0 }, 0.025, 0.95 }, box { "white", { 0.05, 0.93, 0 }, { 0.2, 0.14, 0.14 }, round = 0.05 },
    tube { "steel", { -0.08, 1, 0 }, 0.27, 0.02, sides = 20, turn = { 0, 0, 90 }, closed = true }, tube { "glass", { -0.1, 1, 0 }, 0.24, 0.015, sides = 20, turn = { 0, 0, 90 }, closed = true },
    part { "blades", pivot = { -0.12, 1, 0 }, tube { "blue", { -0.11, 1, 0 }, 0.05, 0.04, turn = { 0, 0, 90 } }, box { "sky", { -0.125, 1, 0 }, { 0.015, 0.22, 0.1 } }, group { at = { -0.125, 1, 0 }, turn = { 120, 0, 0 }, box { "sky", { 0, 0, 0 }, { 0.015, 0.22, 0.1 } } }, group { at = { -0.125, 1, 0 }, turn = { 240, 0, 0 }, box { "sky", { 0, 0, 0 }, { 0.015, 0.22, 0.1 } } } },
    clip { "turn", loops = true, move { "blades", evenly = true, { 0 }, { 0.6, turn = { 360, 0, 0 } } } })

-- Plants
free(5, pot("white", 0.2, 0.3), tube { "trunk", { 0, 0.26, 0 }, 0.025, 0.75 }, at(0, 0.35, 0, fronds("moss", 0, 6, 0.36, 0.17, 30)), at(0, 0.6, 0, fronds("leaf", 0, 6, 0.34, 0.17, 42, 30)), at(0, 0.85, 0, fronds("moss", 0, 5, 0.3, 0.15, 55, 12)), at(0, 1, 0, fronds("leaf", 0, 3, 0.24, 0.12, 75, 40)))
free(86, pot("coral", 0.2, 0.28), tube { "trunk", { -0.05, 0.24, 0 }, 0.055, 0.62, turn = { 0, 0, 4 } }, tube { "trunk", { 0.07, 0.24, 0.04 }, 0.05, 0.36, turn = { 0, 0, -8 } },
    at(-0.1, 0.85, 0, fronds("leaf", 0, 11, 0.42, 0.06, 38), fronds("leaf2", 0, 8, 0.36, 0.055, 66, 20)), at(0.13, 0.59, 0.04, fronds("leaf", 0, 9, 0.3, 0.05, 45), fronds("leaf2", 0, 5, 0.26, 0.045, 72, 20)))
free(87, pot("teal", 0.2, 0.26), tube { "green", { 0, 0.22, 0 }, 0.13, 0.95, round = 0.1, sides = 12 }, box { "green", { 0.18, 0.52, 0 }, { 0.2, 0.12, 0.12 }, round = 0.055 }, tube { "green", { 0.25, 0.54, 0 }, 0.065, 0.36, round = 0.055 },
    box { "green", { -0.16, 0.7, 0 }, { 0.16, 0.11, 0.11 }, round = 0.05 }, tube { "green", { -0.22, 0.72, 0 }, 0.06, 0.24, round = 0.05 }, ball { "rose", { 0, 1.18, 0 }, 0.06 }, ball { "rose", { 0.25, 0.92, 0 }, 0.035 })

-- Corner pieces
free(43, tube { "dark", { 0, 0, 0 }, 0.16, 0.03 }, tube { "brass", { 0, 0.02, 0 }, 0.02, 1.15 }, tube { "lamp", { 0, 1.08, 0 }, 0.2, 0.3, top = 0.13, closed = true })
free(82, tube { "walnut", { 0, 0, 0 }, 0.2, 0.05, top = 0.15 }, tube { "walnut", { 0, 0.04, 0 }, 0.04, 0.36 }, tube { "brass", { 0, 0.66, -0.005 }, 0.3, 0.012, turn = { 90, 0, 0 }, sides = 24, closed = true }, ball { "water", { 0, 0.66, 0 }, 0.27 },
    ball { "green", { -0.1, 0.74, -0.12 }, 0.16, squash = { 1, 1.1, 0.9 } }, ball { "green", { -0.18, 0.58, 0.03 }, 0.11 }, ball { "sand", { 0.07, 0.56, -0.17 }, 0.1 }, ball { "white", { 0, 0.9, 0 }, 0.06, squash = { 1.4, 0.6, 1.4 } })
free(81, turned_by(45, box { "walnut", { 0, 0, 0 }, { 0.5, 0.08, 0.4 } }, at(0, 0.08, 0, box { "steel", { -0.08, 0, 0 }, { 0.11, 0.5, 0.13 }, round = 0.04 }, box { "steel", { 0.08, 0, 0 }, { 0.11, 0.5, 0.13 }, round = 0.04 }, box { "chrome", { -0.08, 0, -0.04 }, { 0.12, 0.06, 0.22 } }, box { "chrome", { 0.08, 0, -0.04 }, { 0.12, 0.06, 0.22 } },
    box { "chrome", { 0, 0.48, 0 }, { 0.36, 0.4, 0.24 }, round = 0.08 }, ball { "steel", { -0.22, 0.83, 0 }, 0.09 }, ball { "steel", { 0.22, 0.83, 0 }, 0.09 }, box { "steel", { -0.23, 0.5, 0 }, { 0.1, 0.32, 0.11 }, round = 0.04 }, box { "steel", { 0.23, 0.5, -0.02 }, { 0.1, 0.32, 0.11 }, round = 0.04 },
    tube { "chrome", { 0, 0.88, 0 }, 0.12, 0.26, round = 0.06, sides = 12 }, box { "black", { 0, 1.02, -0.115 }, { 0.17, 0.025, 0.02 } }, box { "red", { 0, 1.12, 0.04 }, { 0.04, 0.16, 0.22 }, round = 0.02 }, tube { "oak", { 0.27, -0.05, -0.1 }, 0.016, 1.4 }, tube { "chrome", { 0.27, 1.33, -0.1 }, 0.04, 0.18, top = 0 })))
do
    local fish = {}
    for i, place in ipairs { { -0.2, 0.8, 0.02 }, { 0.12, 0.92, -0.08 }, { 0.22, 0.74, 0.06 }, { -0.05, 0.7, -0.1 }, { -0.24, 0.98, -0.06 } } do
        local colour = ({ "orange", "yellow", "coral", "orange", "violet" })[i]
        fish[i] = { ball { colour, place, 0.045, squash = { 1.3, 1, 0.6 } }, box { colour, { place[1] + 0.065, place[2] - 0.03, place[3] }, { 0.03, 0.06, 0.01 } } }
    end
    free(120, box { "dark", { 0, 0, 0 }, { 0.78, 0.56, 0.5 }, round = 0.02 }, box { "sand", { 0, 0.56, 0 }, { 0.74, 0.07, 0.46 } }, box { "water", { 0, 0.6, 0.12 }, { 0.74, 0.5, 0.22 } }, fish, at(0.05, 0.62, -0.02, fronds("leaf", 0, 6, 0.3, 0.04, 78)), ball { "stone", { -0.2, 0.64, -0.1 }, 0.07 },
        box { "chrome", { -0.37, 0.56, -0.23 }, { 0.025, 0.56, 0.025 } }, box { "chrome", { 0.37, 0.56, -0.23 }, { 0.025, 0.56, 0.025 } }, box { "dark", { 0, 1.1, 0 }, { 0.8, 0.07, 0.52 }, round = 0.015 }, box { "lamp", { 0, 1.08, 0 }, { 0.6, 0.02, 0.1 }, closed = true })
end

-- Rugs lie under everything.
free(7, tube { "coral", { 0, 0.002, 0 }, 0.95, 0.012, round = 0, sides = 36 }, tube { "cream", { 0, 0.003, 0 }, 0.78, 0.014, round = 0, sides = 36 }, tube { "coral", { 0, 0.004, 0 }, 0.6, 0.016, round = 0, sides = 30 }, tube { "orange", { 0, 0.005, 0 }, 0.3, 0.018, round = 0, sides = 24 })
do
    local stripes, colours = {}, { "teal", "cream", "yellow", "cream", "coral", "cream", "teal" }
    for i, colour in ipairs(colours) do stripes[i] = box { colour, { (i - 4) * 0.27, 0.002, 0 }, { 0.27, 0.014, 1.3 }, round = 0 } end
    free(78, stripes)
end
free(79, box { "red", { 0, 0.002, 0 }, { 1.9, 0.012, 1.3 }, round = 0 }, box { "sand", { 0, 0.003, 0 }, { 1.74, 0.013, 1.14 }, round = 0 }, box { "navy", { 0, 0.004, 0 }, { 1.62, 0.014, 1.02 }, round = 0 },
    box { "red", { 0, 0.005, 0 }, { 0.66, 0.015, 0.66 }, turn = { 0, 45, 0 }, round = 0 }, box { "sand", { 0, 0.006, 0 }, { 0.4, 0.016, 0.4 }, turn = { 0, 45, 0 }, round = 0 }, box { "sand", { -0.62, 0.005, 0 }, { 0.2, 0.015, 0.2 }, turn = { 0, 45, 0 }, round = 0 }, box { "sand", { 0.62, 0.005, 0 }, { 0.2, 0.015, 0.2 }, turn = { 0, 45, 0 }, round = 0 },
    box { "cream", { -0.97, 0.002, 0 }, { 0.05, 0.008, 1.26 }, round = 0 }, box { "cream", { 0.97, 0.002, 0 }, { 0.05, 0.008, 1.26 }, round = 0 })

-- ---- On the wall
local function frame(material, width, height, inside)
    return { box { material, { 0, -height / 2, 0 }, { width, height, 0.04 } }, box { inside, { 0, -height / 2 + 0.03, -0.018 }, { width - 0.06, height - 0.06, 0.01 }, round = 0.002 } }
end
-- Flat shapes of a picture, one before the other.
local function flat(layer, material, x, y, width, height, roll)
    return box { material, { x, y, -0.022 - layer * 0.003 }, { width, height, 0.004 }, round = 0, turn = { 0, 0, roll or 0 } }
end
local function disc(layer, material, x, y, radius)
    return tube { material, { x, y, -0.02 - layer * 0.003 }, radius, 0.005, round = 0, sides = 24, turn = { -90, 0, 0 }, closed = true }
end
hanging(46, tube { "dark", { 0, 0, 0.02 }, 0.24, 0.05, turn = { -90, 0, 0 }, sides = 28, closed = true }, disc(3, "white", 0, 0, 0.2), flat(5, "dark", 0, 0, 0.02, 0.15), flat(5, "dark", 0, -0.01, 0.025, 0.1, -100), flat(6, "red", 0, -0.04, 0.01, 0.2, 140),
    flat(5, "dark", 0, 0.16, 0.015, 0.03), flat(5, "dark", 0, -0.19, 0.015, 0.03), flat(5, "dark", 0.175, -0.01, 0.03, 0.015), flat(5, "dark", -0.175, -0.01, 0.03, 0.015))
hanging(47, frame("oak", 0.84, 0.6, "cork"), flat(1, "white", -0.24, 0.0, 0.16, 0.2, 4), flat(1, "yellow", 0.02, 0.06, 0.14, 0.14, -6), flat(1, "sky", 0.24, 0.02, 0.18, 0.14, 3), flat(1, "rose", -0.05, -0.2, 0.14, 0.14, 7), flat(1, "white", 0.24, -0.22, 0.14, 0.18, -4), flat(1, "mint", -0.27, -0.22, 0.16, 0.14, -3), disc(2, "red", -0.24, 0.18, 0.015), disc(2, "blue", 0.02, 0.18, 0.015), disc(2, "red", 0.24, 0.14, 0.015))
hanging(58, frame("oak", 0.96, 0.62, "board"), flat(1, "white", -0.22, 0.12, 0.36, 0.02), flat(1, "white", -0.26, 0.03, 0.28, 0.015), flat(1, "white", -0.2, -0.05, 0.4, 0.015), flat(1, "yellow", 0.24, -0.08, 0.02, 0.24), flat(1, "yellow", 0.3, -0.08, 0.16, 0.02), flat(1, "coral", 0.28, -0.08, 0.02, 0.22, -38), box { "oak", { 0, -0.34, -0.05 }, { 0.9, 0.03, 0.08 } }, box { "white", { 0.2, -0.31, -0.05 }, { 0.08, 0.02, 0.02 } })
hanging(88, frame("gold", 0.84, 0.6, "sky"), flat(1, "cream", 0.2, 0.12, 0.1, 0.1), flat(1, "green", 0, -0.26, 0.78, 0.24), flat(2, "moss", -0.24, -0.26, 0.3, 0.3), flat(3, "leaf2", 0.1, -0.26, 0.57, 0.12), flat(4, "red", 0.22, -0.16, 0.1, 0.08), flat(4, "white", -0.18, 0.16, 0.2, 0.04))
hanging(89, frame("black", 0.7, 0.7, "cream"), disc(1, "red", -0.1, 0.08, 0.17), flat(2, "navy", 0.1, -0.25, 0.18, 0.42), flat(3, "yellow", -0.12, -0.2, 0.34, 0.08, 22), disc(4, "teal", 0.12, -0.12, 0.08), flat(5, "black", 0, -0.3, 0.012, 0.6, -28))
hanging(90, frame("dark", 0.6, 0.84, "navy"), disc(1, "orange", 0, 0.12, 0.19), flat(2, "violet", 0, -0.39, 0.54, 0.3), flat(3, "black", 0, -0.2, 0.1, 0.26), disc(3, "black", 0, 0.1, 0.07), flat(4, "white", 0, 0.3, 0.4, 0.07), flat(4, "yellow", 0, -0.34, 0.3, 0.04))
hanging(91, frame("oak", 0.96, 0.6, "water"), flat(1, "green", -0.28, 0.0, 0.24, 0.16, 8), flat(1, "green", -0.2, -0.2, 0.12, 0.2, -10), flat(1, "sand", 0.04, -0.14, 0.16, 0.22), flat(1, "green", 0.04, 0.08, 0.14, 0.09), flat(1, "leaf2", 0.26, 0.02, 0.3, 0.16, -4), flat(1, "sand", 0.33, -0.2, 0.13, 0.09), disc(2, "red", -0.2, 0.08, 0.018), disc(2, "red", 0.08, 0.12, 0.018), disc(2, "red", 0.3, 0.1, 0.018))
hanging(95, box { "walnut", { 0, -0.36, 0 }, { 0.72, 0.72, 0.04 } }, disc(1, "black", 0, 0, 0.3), disc(2, "cream", 0, 0, 0.25), disc(3, "moss", 0, 0, 0.18), disc(4, "cream", 0, 0, 0.13), disc(5, "red", 0, 0, 0.06), tube { "yellow", { 0.08, 0.07, -0.03 }, 0.012, 0.14, turn = { -90, 0, 0 } }, tube { "blue", { -0.12, -0.05, -0.03 }, 0.012, 0.14, turn = { -90, 0, 0 } })
hanging(118, frame("gold", 0.6, 1, "mirror"), flat(1, "white", -0.08, -0.3, 0.03, 0.6, -24), flat(1, "white", 0.0, -0.3, 0.015, 0.6, -24))
hanging(119, box { "dark", { 0, -0.24, 0 }, { 0.94, 0.48, 0.03 } }, box { "neon1", { -0.28, -0.14, -0.03 }, { 0.03, 0.28, 0.03 } }, box { "neon1", { -0.18, -0.14, -0.03 }, { 0.2, 0.03, 0.03 } }, box { "neon1", { -0.18, 0.11, -0.03 }, { 0.2, 0.03, 0.03 } }, box { "neon1", { -0.09, -0.14, -0.03 }, { 0.03, 0.14, 0.03 } }, box { "neon1", { -0.14, -0.01, -0.03 }, { 0.12, 0.03, 0.03 } },
    tube { "neon2", { 0.18, 0, -0.03 }, 0.15, 0.03, turn = { -90, 0, 0 }, sides = 22, closed = true }, tube { "dark", { 0.18, 0, -0.031 }, 0.115, 0.032, turn = { -90, 0, 0 }, sides = 22, closed = true }, box { "neon2", { 0.18, -0.015, -0.03 }, { 0.03, 0.09, 0.03 } }, tube { "neon3", { 0.18, 0.04, -0.05 }, 0.025, 0.03, turn = { -90, 0, 0 } })

-- What a lamp throws on the floor on a dark day.
model { "LampLight", tube { "lampLight", { 0, 0.012, 0 }, 0.7, 0.002, round = 0, sides = 20 } }
