-- The toilets. Each stands on one cell with its back to the wall, the door towards the room. Whoever sits there is
-- at x 0.02 and looks towards -x; whoever stands before something is at x -0.7 and looks towards x.
local function standing(kind, ...)
    model { "Object" .. kind, on_wall(...) }
end

local function bowl(material, seat)
    return { tube { material, { 0, 0, 0.05 }, 0.11, 0.3, top = 0.13 }, ball { material, { 0, 0.32, 0 }, 0.2, squash = { 0.9, 0.62, 1.15 } },
             tube { seat, { 0, 0.42, -0.01 }, 0.18, 0.03, sides = 18 }, box { material, { 0, 0.3, 0.3 }, { 0.42, 0.42, 0.15 }, round = 0.035 }, tube { "chrome", { 0, 0.72, 0.3 }, 0.035, 0.02 } }
end
local function paper(x)
    return { tube { "white", { x, 0.5, 0.28 }, 0.055, 0.1, turn = { 0, 0, -90 }, closed = true } }
end
-- Walls left and right, and a door that opens into the room when it is free.
local function cubicle(wall, door, height, ...)
    return {
        box { wall, { -0.47, 0.08, 0 }, { 0.04, height, 0.78 }, round = 0.01 }, box { wall, { 0.47, 0.08, 0 }, { 0.04, height, 0.78 }, round = 0.01 },
        box { "steel", { -0.47, 0, -0.34 }, { 0.03, 0.1, 0.03 } }, box { "steel", { 0.47, 0, -0.34 }, { 0.03, 0.1, 0.03 } }, box { "steel", { 0, height + 0.04, -0.385 }, { 0.98, 0.045, 0.045 } },
        part { "door", pivot = { -0.43, 0, -0.39 }, box { door, { 0, 0.1, -0.39 }, { 0.86, height - 0.08, 0.035 }, round = 0.01 }, box { "chrome", { 0.34, 0.7, -0.42 }, { 0.03, 0.1, 0.03 } }, box { "signal", { 0.34, 0.84, -0.41 }, { 0.05, 0.05, 0.01 } } },
        clip { "doorWC", move { "door", { 0 }, { 0.2, turn = { 0, 78, 0 } } } }, ...
    }
end
standing(8, cubicle("mint", "white", 1.36), bowl("white", "white"), paper(0.38))
standing(121, cubicle("walnut", "walnut2", 1.4), bowl("white", "dark"), paper(0.38), box { "walnut", { -0.36, 0.66, 0.24 }, { 0.14, 0.2, 0.1 } }, box { "coral", { -0.36, 0.7, 0.19 }, { 0.12, 0.2, 0.02 } }, at(0.3, 0.74, 0.31, pot("white", 0.05, 0.07), ball { "leaf", { 0, 0.1, 0 }, 0.06 }), box { "lamp", { 0, 1.2, 0.36 }, { 0.5, 0.05, 0.04 } })
standing(9, bowl("white", "cream"), paper(0.34), box { "sky", { -0.3, 0, 0.28 }, { 0.07, 0.3, 0.07 } })
standing(44, box { "white", { 0, 0, 0.06 }, { 0.44, 0.4, 0.62 }, round = 0.09 }, box { "chrome", { 0, 0.4, 0 }, { 0.4, 0.05, 0.46 }, round = 0.02 }, box { "white", { 0, 0.4, 0.3 }, { 0.44, 0.3, 0.13 }, round = 0.05 }, box { "screen", { 0.32, 0.66, 0.36 }, { 0.12, 0.2, 0.03 } }, box { "neon2", { 0, 0.03, -0.255 }, { 0.3, 0.02, 0.01 } }, paper(-0.34))
standing(45, turned { "white", { 0, 0.56, 0.14 }, { 0.08, 0 }, { 0.26, 0.14 }, { 0.3, 0.2 }, { 0.3, 0.23 }, { 0.24, 0.23 }, { 0.16, 0.12 }, { 0, 0.1 } }, tube { "white", { 0, 0, 0.24 }, 0.07, 0.6 }, tube { "chrome", { 0, 0.78, 0.34 }, 0.018, 0.13 }, tube { "chrome", { 0, 0.9, 0.34 }, 0.016, 0.13, turn = { -90, 0, 0 }, closed = true },
    box { "chrome", { 0, 1.02, 0.385 }, { 0.56, 0.66, 0.015 } }, box { "mirror", { 0, 1.05, 0.375 }, { 0.5, 0.6, 0.01 } }, box { "coral", { 0.2, 0.79, 0.3 }, { 0.07, 0.035, 0.05 }, round = 0.012 })
standing(92, at(0, 0.85, 0.28, box { "white", { 0, 0, 0 }, { 0.34, 0.36, 0.22 }, round = 0.06 }, tube { "chrome", { 0, -0.05, -0.05 }, 0.05, 0.08, closed = true }, tube { "steel", { 0.07, 0.2, -0.115 }, 0.035, 0.015, turn = { -90, 0, 0 }, closed = true }))
standing(93, at(0, 0, 0.2, box { "white", { 0, 0.03, 0 }, { 0.62, 1.1, 0.34 } }, box { "cream", { 0, 0.06, -0.175 }, { 0.56, 0.5, 0.02 } }, box { "cream", { 0, 0.6, -0.165 }, { 0.54, 0.48, 0.01 } }, box { "sky", { 0, 0.62, -0.19 }, { 0.44, 0.1, 0.05 }, round = 0.02 }, box { "white", { 0, 0.72, -0.19 }, { 0.44, 0.1, 0.05 }, round = 0.02 }, box { "mint", { 0, 0.82, -0.19 }, { 0.44, 0.1, 0.05 }, round = 0.02 },
    box { "chrome", { 0.2, 0.3, -0.195 }, { 0.025, 0.1, 0.02 } }, box { "sky", { -0.1, 1.13, 0 }, { 0.26, 0.09, 0.24 }, round = 0.03 }))
standing(94, at(0, 0, 0.05, box { "yellow", { -0.16, 0.1, 0 }, { 0.36, 0.34, 0.4 }, round = 0.03 }, box { "water", { -0.16, 0.42, 0 }, { 0.3, 0.02, 0.34 } }, box { "blue", { 0.24, 0.1, 0 }, { 0.34, 0.08, 0.4 } }, box { "dark", { 0.38, 0.1, 0 }, { 0.04, 0.75, 0.38 } }, box { "slate", { 0.24, 0.18, 0 }, { 0.26, 0.46, 0.32 }, round = 0.06 },
    tube { "oak", { -0.2, 0.4, 0.06 }, 0.016, 0.95, turn = { 0, 0, -6 } }, ball { "white", { -0.2, 0.44, 0.06 }, 0.1 }, ball { "black", { -0.3, 0.05, -0.16 }, 0.05 }, ball { "black", { 0.34, 0.05, -0.16 }, 0.05 }, ball { "black", { -0.3, 0.05, 0.16 }, 0.05 }, ball { "black", { 0.34, 0.05, 0.16 }, 0.05 },
    tube { "coral", { 0.2, 0.64, -0.08 }, 0.04, 0.16, top = 0.02 }, tube { "mint", { 0.3, 0.64, 0.04 }, 0.04, 0.16, top = 0.02 }))
