-- Cupboards and shelves. They stand on one cell with their back to the wall. Whoever looks for something there is at
-- x -0.7 and looks towards x.
local function cupboard(kind, ...)
    model { "Object" .. kind, on_wall(at(0, 0, 0.12, ...)) }
end
local function body(material, width, height, depth)
    return box { material, { 0, 0.03, 0 }, { width, height, depth or 0.5 }, round = 0.015 }
end
local function plinth(width, depth)
    return box { "dark", { 0, 0, 0.01 }, { width - 0.06, 0.04, (depth or 0.5) - 0.06 } }
end

cupboard(18, plinth(0.62), body("grey", 0.62, 1.2), drawers("grey", "dark", 0, 0.06, -0.25, 0.62, 1.14, 4), box { "card", { 0.05, 1.23, 0 }, { 0.4, 0.2, 0.34 } })
cupboard(19, plinth(0.62), body("moss", 0.62, 1.2), drawers("green", "brass", 0, 0.06, -0.25, 0.62, 1.14, 4), at(0.1, 1.23, 0, pot("cream", 0.09, 0.13), ball { "leaf", { 0, 0.2, 0 }, 0.12 }))
cupboard(20, plinth(0.76), body("slate", 0.76, 1.1, 0.56), box { "steel", { 0, 0.1, -0.28 }, { 0.66, 0.96, 0.04 } }, tube { "chrome", { 0.12, 0.6, -0.3 }, 0.08, 0.05, turn = { -90, 0, 0 } }, box { "chrome", { 0.12, 0.51, -0.36 }, { 0.03, 0.18, 0.03 } }, box { "red", { -0.2, 0.9, -0.305 }, { 0.12, 0.08, 0.01 } })
cupboard(21, plinth(0.94), body("oak", 0.94, 1.62), doors("oak", "dark", 0.06, -0.26, 0.92, 1.56), box { "walnut", { 0, 1.65, 0 }, { 0.98, 0.05, 0.56 } })
cupboard(22, plinth(0.94), body("white", 0.94, 1.62), doors("white", "steel", 0.06, -0.26, 0.92, 1.56), box { "sand", { -0.1, 1.65, 0 }, { 0.5, 0.16, 0.36 }, round = 0.02 })
cupboard(23, plinth(0.9), body("blue", 0.9, 1.6), box { "sky", { -0.225, 0.08, -0.26 }, { 0.42, 1.5, 0.03 } }, box { "sky", { 0.225, 0.08, -0.26 }, { 0.42, 1.5, 0.03 } },
    box { "navy", { -0.225, 1.36, -0.28 }, { 0.24, 0.02, 0.01 } }, box { "navy", { -0.225, 1.42, -0.28 }, { 0.24, 0.02, 0.01 } }, box { "navy", { 0.225, 1.36, -0.28 }, { 0.24, 0.02, 0.01 } }, box { "navy", { 0.225, 1.42, -0.28 }, { 0.24, 0.02, 0.01 } },
    box { "steel", { -0.08, 0.78, -0.285 }, { 0.03, 0.1, 0.02 } }, box { "steel", { 0.37, 0.78, -0.285 }, { 0.03, 0.1, 0.02 } })
local function sideboard(kind, wood, handle, ...)
    cupboard(kind, plinth(0.96, 0.46), body(wood, 0.96, 0.66, 0.46), doors(wood, handle, 0.06, -0.235, 0.94, 0.6), box { wood, { 0, 0.69, 0 }, { 1, 0.04, 0.5 } }, ...)
end
sideboard(24, "oak", "brass", at(-0.28, 0.73, 0, pot("teal", 0.08, 0.14), fronds("leaf", 0.12, 7, 0.28, 0.05, 62)), box { "walnut", { 0.24, 0.73, 0.08 }, { 0.28, 0.22, 0.02 }, turn = { 8, 0, 0 } }, box { "sky", { 0.24, 0.75, 0.066 }, { 0.23, 0.17, 0.01 }, turn = { 8, 0, 0 }, round = 0.002 })
sideboard(25, "white", "steel", box { "red", { -0.26, 0.73, 0 }, { 0.26, 0.07, 0.2 } }, box { "navy", { -0.24, 0.8, 0 }, { 0.24, 0.05, 0.2 }, turn = { 0, 10, 0 } }, tube { "coral", { 0.28, 0.73, 0 }, 0.06, 0.2, top = 0.04 })
sideboard(26, "dark", "chrome", box { "black", { 0, 0.73, 0.02 }, { 0.52, 0.1, 0.26 } }, tube { "chrome", { 0.17, 0.76, -0.1 }, 0.025, 0.02, turn = { -90, 0, 0 } }, box { "signal", { -0.12, 0.77, -0.115 }, { 0.16, 0.03, 0.01 } })

local function bookcase(kind, wood, seed)
    local shelves = {}
    for i = 0, 3 do
        shelves[#shelves + 1] = box { wood, { 0, 0.06 + i * 0.4, 0 }, { 0.88, 0.035, 0.36 } }
        shelves[#shelves + 1] = books(-0.41, 0.095 + i * 0.4, -0.06, i == 2 and 0.5 or 0.82, 0.36, seed + i * 13)
    end
    cupboard(kind, at(0, 0, 0.06, box { wood, { -0.455, 0, 0 }, { 0.04, 1.68, 0.38 } }, box { wood, { 0.455, 0, 0 }, { 0.04, 1.68, 0.38 } }, box { wood, { 0, 0, 0.17 }, { 0.9, 1.68, 0.03 } },
        box { wood, { 0, 1.66, 0 }, { 0.95, 0.04, 0.38 } }, shelves, ball { "orange", { 0.24, 0.98, -0.04 }, 0.07 }))
end
bookcase(40, "birch", 3)
bookcase(41, "dark", 29)
do
    local cubes, colours = {}, { "red", "yellow", "mint", "sky", "coral", "violet" }
    for row = 0, 3 do
        for column = -1, 1 do
            local n = row * 3 + column + 1
            if n % 4 ~= 2 then cubes[#cubes + 1] = box { colours[(n * 5 + row) % 6 + 1], { column * 0.31, 0.06 + row * 0.4, -0.02 }, { 0.24, n % 3 == 0 and 0.2 or 0.3, 0.26 }, round = 0.02 } end
        end
        cubes[#cubes + 1] = box { "white", { 0, 0.02 + row * 0.4, 0 }, { 0.94, 0.035, 0.36 } }
    end
    for column = 0, 3 do cubes[#cubes + 1] = box { "white", { -0.465 + column * 0.31, 0, 0 }, { 0.035, 1.62, 0.36 } } end
    cupboard(42, at(0, 0, 0.07, cubes, box { "white", { 0, 1.62, 0 }, { 0.97, 0.035, 0.37 } }, box { "cream", { 0, 0, 0.17 }, { 0.94, 1.62, 0.02 } }))
end
-- The trophy cabinet: glass in front, gold behind it.
do
    local cups = {}
    for i = 0, 2 do
        for x = -1, 1 do
            cups[#cups + 1] = at(x * 0.26, 0.36 + i * 0.42, -0.02, tube { "walnut", { 0, 0, 0 }, 0.06, 0.04 },
                turned { (x + i) % 2 == 0 and "gold" or "chrome", { 0, 0.04, 0 }, { 0.02, 0 }, { 0.015, 0.06 }, { 0.06, 0.11 }, { 0.07, 0.2 }, { 0, 0.16 } })
        end
        cups[#cups + 1] = box { "glass", { 0, 0.34 + i * 0.42, 0 }, { 0.86, 0.02, 0.36 } }
    end
    cupboard(6, at(0, 0, 0.05, box { "walnut", { 0, 0, 0 }, { 0.94, 0.34, 0.42 } }, box { "walnut", { -0.455, 0.3, 0 }, { 0.035, 1.36, 0.4 } }, box { "walnut", { 0.455, 0.3, 0 }, { 0.035, 1.36, 0.4 } },
        box { "walnut2", { 0, 0.3, 0.18 }, { 0.9, 1.36, 0.03 } }, box { "walnut", { 0, 1.64, 0 }, { 0.98, 0.06, 0.44 } }, cups, box { "lamp", { 0, 1.62, -0.1 }, { 0.7, 0.02, 0.04 }, closed = true }))
end
