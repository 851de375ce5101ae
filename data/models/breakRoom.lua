-- Food, drink and games for the breaks. Whoever uses a machine stands at x -0.75 and looks towards x; at the games
-- machines 14 and 112 it is x -0.65.
local function standing(kind, ...)
    model { "Object" .. kind, on_wall(at(0, 0, 0.06, ...)) }
end
local function free(kind, ...)
    model { "Object" .. kind, ... }
end

standing(10, box { "white", { 0, 0, 0 }, { 0.4, 0.86, 0.4 }, round = 0.03 }, box { "grey", { 0, 0.56, -0.2 }, { 0.28, 0.22, 0.02 } }, box { "red", { -0.07, 0.7, -0.23 }, { 0.05, 0.05, 0.06 } }, box { "blue", { 0.07, 0.7, -0.23 }, { 0.05, 0.05, 0.06 } },
    turned { "water", { 0, 0.86, 0 }, { 0.06, 0 }, { 0.17, 0.09 }, { 0.17, 0.4 }, { 0.13, 0.44 }, { 0, 0.44 } })
local function machine(colour, glass, ...)
    return { box { colour, { 0, 0.03, 0 }, { 0.86, 1.62, 0.62 }, round = 0.03 }, box { "dark", { 0, 0, 0 }, { 0.8, 0.05, 0.56 } }, box { glass, { -0.1, 0.5, -0.3 }, { 0.56, 1, 0.03 } },
             box { "dark", { 0.3, 0.9, -0.305 }, { 0.14, 0.24, 0.02 } }, box { "signal", { 0.3, 1.06, -0.318 }, { 0.1, 0.05, 0.01 } }, box { "dark", { -0.1, 0.16, -0.305 }, { 0.5, 0.18, 0.02 } }, ... }
end
do
    local cans, bars = {}, {}
    for row = 0, 4 do
        for i = -2, 2 do
            cans[#cans + 1] = tube { ({ "red", "blue", "orange", "mint" })[(row + i * 3) % 4 + 1], { -0.1 + i * 0.1, 0.54 + row * 0.19, -0.305 }, 0.035, 0.13, round = 0 }
            bars[#bars + 1] = box { ({ "yellow", "coral", "violet", "moss", "sky" })[(row * 2 + i) % 5 + 1], { -0.1 + i * 0.1, 0.54 + row * 0.19, -0.31 }, { 0.075, 0.12, 0.03 }, round = 0.005 }
        end
    end
    standing(12, machine("red", "white", cans, box { "white", { -0.1, 1.53, -0.31 }, { 0.5, 0.07, 0.01 } }))
    standing(13, machine("navy", "cream", bars, box { "yellow", { -0.1, 1.53, -0.31 }, { 0.5, 0.07, 0.01 } }))
end
standing(28, box { "oak", { 0, 0, 0.02 }, { 0.8, 0.68, 0.52 } }, doors("birch", "dark", 0.03, -0.25, 0.76, 0.62), box { "white", { 0, 0.68, 0.02 }, { 0.84, 0.04, 0.56 } }, box { "dark", { -0.1, 0.72, 0.1 }, { 0.34, 0.42, 0.3 }, round = 0.03 }, box { "chrome", { -0.1, 0.72, -0.1 }, { 0.32, 0.03, 0.2 } },
    box { "chrome", { -0.1, 0.98, -0.06 }, { 0.26, 0.06, 0.1 } }, tube { "white", { -0.1, 0.75, -0.1 }, 0.045, 0.08 }, tube { "coral", { 0.22, 0.72, -0.04 }, 0.045, 0.08 }, tube { "teal", { 0.3, 0.72, 0.1 }, 0.045, 0.08 }, box { "signal", { 0.0, 1.06, -0.055 }, { 0.04, 0.03, 0.01 } })
standing(77, box { "white", { 0, 0.03, 0 }, { 0.8, 1.5, 0.6 }, round = 0.04 }, box { "cream", { 0, 1.0, -0.3 }, { 0.76, 0.5, 0.03 } }, box { "cream", { 0, 0.06, -0.3 }, { 0.76, 0.9, 0.03 } }, box { "chrome", { -0.3, 1.1, -0.34 }, { 0.03, 0.24, 0.03 } }, box { "chrome", { -0.3, 0.6, -0.34 }, { 0.03, 0.24, 0.03 } },
    box { "yellow", { 0.08, 1.24, -0.32 }, { 0.09, 0.09, 0.005 } }, box { "mint", { 0.2, 0.7, -0.32 }, { 0.14, 0.18, 0.005 } }, box { "coral", { 0.04, 0.62, -0.32 }, { 0.1, 0.1, 0.005 } })
standing(30, box { "walnut", { 0, 0, 0 }, { 0.8, 0.9, 0.5 }, round = 0.03 }, tube { "walnut", { 0, 0.9, -0.25 }, 0.4, 0.5, turn = { 90, 0, 0 }, sides = 24, closed = true }, tube { "neon3", { 0, 0.9, -0.262 }, 0.36, 0.02, turn = { 90, 0, 0 }, sides = 24, closed = true }, tube { "cream", { 0, 0.9, -0.272 }, 0.29, 0.02, turn = { 90, 0, 0 }, sides = 24, closed = true },
    box { "neon1", { -0.34, 0.1, -0.25 }, { 0.05, 0.8, 0.03 } }, box { "neon1", { 0.34, 0.1, -0.25 }, { 0.05, 0.8, 0.03 } }, box { "brass", { 0, 0.2, -0.25 }, { 0.5, 0.5, 0.02 } }, box { "dark", { 0, 0.26, -0.262 }, { 0.42, 0.38, 0.01 } }, box { "red", { 0, 0.8, -0.28 }, { 0.4, 0.06, 0.04 } }, tube { "black", { 0, 0.98, -0.29 }, 0.13, 0.01, turn = { 90, 0, 0 }, sides = 20, closed = true })
-- The player of an arcade machine stands before its front.
local function arcade(side, screen, ...)
    return { turned_by(90, slab { side, { 0, 0, 0 }, 0.66, round = 0.015, { -0.3, 0 }, { 0.3, 0 }, { 0.36, 0.74 }, { -0.3, 0.74 } }, slab { side, { 0, 0, 0 }, 0.66, round = 0.015, { -0.3, 0.7 }, { 0.2, 0.7 }, { 0.02, 1.25 }, { -0.3, 1.25 } }, slab { side, { 0, 0, 0 }, 0.66, round = 0.015, { -0.3, 1.22 }, { 0.16, 1.22 }, { 0.24, 1.5 }, { -0.3, 1.5 } }),
             box { screen, { 0, 0.8, -0.18 }, { 0.52, 0.44, 0.02 }, turn = { 18, 0, 0 } }, box { "dark", { 0, 0.735, -0.24 }, { 0.6, 0.03, 0.2 } }, tube { "black", { -0.15, 0.76, -0.24 }, 0.012, 0.08 }, ball { "red", { -0.15, 0.85, -0.24 }, 0.03 },
             tube { "yellow", { 0.04, 0.76, -0.26 }, 0.026, 0.015 }, tube { "mint", { 0.12, 0.76, -0.24 }, 0.026, 0.015 }, tube { "coral", { 0.2, 0.76, -0.26 }, 0.026, 0.015 }, box { "neon3", { 0, 1.29, -0.215 }, { 0.56, 0.15, 0.02 }, turn = { -16, 0, 0 } }, box { "dark", { 0, 0.3, -0.32 }, { 0.2, 0.22, 0.02 } }, ... }
end
standing(14, arcade("violet", "neon2", group { at = { 0, 0.8, -0.18 }, turn = { 18, 0, 0 }, picture { { 0, 0.02, -0.012 }, { 0.48, 0.4 } } }))
standing(112, box { "dark", { -0.3, 0, -0.26 }, { 0.06, 0.62, 0.06 } }, box { "dark", { 0.3, 0, -0.26 }, { 0.06, 0.62, 0.06 } }, box { "dark", { -0.3, 0, 0.24 }, { 0.06, 0.7, 0.06 } }, box { "dark", { 0.3, 0, 0.24 }, { 0.06, 0.7, 0.06 } },
    group { at = { 0, 0.6, 0 }, turn = { -8, 0, 0 }, box { "red", { 0, 0, 0 }, { 0.72, 0.16, 0.78 } }, box { "navy", { 0, 0.15, 0 }, { 0.62, 0.03, 0.7 } }, tube { "neon3", { -0.12, 0.17, 0.14 }, 0.06, 0.03 }, tube { "neon2", { 0.12, 0.17, 0.14 }, 0.06, 0.03 }, tube { "neon1", { 0, 0.17, 0.0 }, 0.06, 0.03 }, box { "white", { -0.1, 0.17, -0.24 }, { 0.13, 0.03, 0.03 }, turn = { 0, 25, 0 } }, box { "white", { 0.1, 0.17, -0.24 }, { 0.13, 0.03, 0.03 }, turn = { 0, -25, 0 } }, ball { "chrome", { 0.05, 0.2, -0.1 }, 0.025 } },
    box { "red", { 0, 0.8, 0.28 }, { 0.72, 0.62, 0.16 } }, box { "neon2", { 0, 0.9, 0.19 }, { 0.62, 0.42, 0.02 } }, box { "yellow", { 0, 1.08, 0.178 }, { 0.4, 0.1, 0.01 }, turn = { 0, 0, 6 } })
standing(113, at(0, 0, -0.05, box { "red", { 0, 0.24, 0 }, { 0.66, 0.42, 0.46 } }, box { "yellow", { 0, 0.4, -0.235 }, { 0.5, 0.1, 0.01 } }, tube { "black", { -0.28, 0.17, -0.26 }, 0.17, 0.05, turn = { 90, 0, 0 }, closed = true }, tube { "black", { 0.28, 0.17, -0.26 }, 0.17, 0.05, turn = { 90, 0, 0 }, closed = true }, tube { "yellow", { -0.28, 0.17, -0.27 }, 0.06, 0.06, turn = { 90, 0, 0 }, closed = true }, tube { "yellow", { 0.28, 0.17, -0.27 }, 0.06, 0.06, turn = { 90, 0, 0 }, closed = true },
    box { "popcorn", { 0, 0.66, 0 }, { 0.52, 0.24, 0.34 }, round = 0.06 }, ball { "popcorn", { -0.1, 0.9, 0 }, 0.08 }, ball { "popcorn", { 0.1, 0.88, 0.04 }, 0.09 }, ball { "white", { 0.02, 0.9, -0.08 }, 0.06 }, at(0, 0.66, 0, legs("brass", 0.62, 0.42, 0.56, 0.03)),
    turned { "red", { 0, 1.2, 0 }, { 0, 0 }, { 0.42, 0 }, { 0.44, 0.05 }, { 0.12, 0.22 }, { 0, 0.23 }, sides = 4 }, ball { "yellow", { 0, 1.45, 0 }, 0.05 }))

-- ---- Tables and games, free in the room; two cells wide from x -1 on, where one isn't enough
local function round_table(material, foot, height, radius)
    return { tube { foot, { 0, 0, 0 }, radius * 0.6, 0.03 }, tube { foot, { 0, 0.02, 0 }, 0.035, height - 0.03 }, tube { material, { 0, height - 0.03, 0 }, radius, 0.04, sides = 26 } }
end
local function stool(material, seat, height)
    return { tube { material, { 0, 0, 0 }, 0.15, 0.025 }, tube { material, { 0, 0.02, 0 }, 0.025, height - 0.06 }, tube { seat, { 0, height - 0.06, 0 }, 0.15, 0.07, round = 0.025 } }
end
free(35, round_table("white", "dark", 0.66, 0.3), at(0, 0, -0.42, stool("dark", "red", 0.44)), at(0, 0, 0.42, stool("dark", "red", 0.44)), tube { "cream", { 0.08, 0.67, 0.04 }, 0.04, 0.07 }, tube { "cream", { -0.1, 0.67, -0.08 }, 0.04, 0.07 })
free(36, at(-0.5, 0, 0, legs("oak", 1.5, 0.8, 0.64, 0.07), box { "oak", { 0, 0.63, 0 }, { 1.6, 0.05, 0.88 } }, box { "cream", { 0, 0.68, 0 }, { 1.5, 0.008, 0.3 }, round = 0.002 }, at(0, 0.68, 0, pot("teal", 0.07, 0.1), ball { "coral", { 0, 0.16, 0 }, 0.07 }),
    at(-0.4, 0, -0.6, wooden_chair("oak", "moss")), at(0.4, 0, -0.6, wooden_chair("oak", "moss")), at(-0.4, 0, 0.6, turned_by(180, wooden_chair("oak", "moss"))), at(0.4, 0, 0.6, turned_by(180, wooden_chair("oak", "moss")))))
free(37, round_table("walnut", "steel", 0.94, 0.27), at(-0.36, 0, 0.1, stool("steel", "walnut", 0.64)), at(0.2, 0, -0.32, stool("steel", "walnut", 0.64)), tube { "orange", { 0.06, 0.95, 0.06 }, 0.03, 0.12 }, tube { "sky", { -0.08, 0.95, -0.04 }, 0.03, 0.1 })
standing(38, box { "cream", { 0, 0.04, 0.02 }, { 0.98, 0.6, 0.54 } }, doors("teal", "brass", 0.06, -0.26, 0.96, 0.56), box { "oak", { 0, 0.64, 0.02 }, { 1, 0.05, 0.58 } }, box { "steel", { -0.2, 0.685, 0.02 }, { 0.4, 0.01, 0.34 }, round = 0.002 }, tube { "chrome", { -0.2, 0.69, 0.24 }, 0.02, 0.22 }, tube { "chrome", { -0.2, 0.9, 0.24 }, 0.018, 0.16, turn = { -90, 0, 0 } },
    box { "cream", { 0, 1.12, 0.2 }, { 0.98, 0.42, 0.24 } }, doors("teal", "brass", 1.13, 0.07, 0.96, 0.4), tube { "coral", { 0.2, 0.69, 0.12 }, 0.05, 0.1 }, tube { "white", { 0.34, 0.69, 0.0 }, 0.09, 0.03 }, tube { "white", { 0.34, 0.72, 0.0 }, 0.085, 0.03 })
do
    local squares = {}
    for i = 0, 63 do
        local x, z = i % 8, i // 8
        if (x + z) % 2 == 0 then squares[#squares + 1] = box { "dark", { (x - 3.5) * 0.055, 0.67, (z - 3.5) * 0.055 }, { 0.055, 0.006, 0.055 }, round = 0 } end
    end
    local men = {}
    for _, p in ipairs { { -3, -3, "cream" }, { -1, -3, "cream" }, { 1, -2, "cream" }, { 3, -3, "cream" }, { 0, 0, "cream" }, { -3, 3, "black" }, { -1, 2, "black" }, { 1, 3, "black" }, { 3, 1, "black" } } do
        men[#men + 1] = { tube { p[3], { p[1] * 0.055 + 0.027, 0.675, p[2] * 0.055 + 0.027 }, 0.02, 0.05, top = 0.01 }, ball { p[3], { p[1] * 0.055 + 0.027, 0.735, p[2] * 0.055 + 0.027 }, 0.017 } }
    end
    free(39, round_table("oak", "walnut", 0.66, 0.33), box { "cream", { 0, 0.665, 0 }, { 0.46, 0.006, 0.46 }, round = 0 }, squares, men, at(0, 0, -0.46, stool("walnut", "moss", 0.44)), at(0, 0, 0.46, stool("walnut", "moss", 0.44)))
end
local function game_table(kind, wood, cloth, width, depth, rim, ...)
    free(kind, at(-0.5, 0, 0, legs(wood, width - 0.1, depth - 0.1, 0.6, 0.1), box { wood, { 0, 0.46, 0 }, { width, 0.2, depth }, round = 0.02 }, box { cloth, { 0, 0.655, 0 }, { width - 2 * rim, 0.012, depth - 2 * rim }, round = 0 }, ...))
end
do
    local rods, balls = {}, {}
    for i = -3, 3 do
        local team = i % 2 == 0 and "red" or "blue"
        rods[#rods + 1] = tube { "chrome", { i * 0.19, 0.74, -0.56 }, 0.012, 1.12, turn = { 90, 0, 0 }, closed = true }
        rods[#rods + 1] = tube { "black", { i * 0.19, 0.74, (i % 2 == 0) and -0.66 or 0.56 }, 0.025, 0.1, turn = { 90, 0, 0 }, closed = true }
        for z = -1, 1 do rods[#rods + 1] = box { team, { i * 0.19, 0.67, z * 0.2 }, { 0.035, 0.12, 0.05 } } end
    end
    game_table(31, "walnut", "green", 1.56, 0.86, 0.06, rods, box { "walnut", { 0, 0.64, -0.41 }, { 1.56, 0.14, 0.05 } }, box { "walnut", { 0, 0.64, 0.41 }, { 1.56, 0.14, 0.05 } }, box { "walnut", { -0.755, 0.64, 0 }, { 0.05, 0.14, 0.84 } }, box { "walnut", { 0.755, 0.64, 0 }, { 0.05, 0.14, 0.84 } }, ball { "white", { 0.08, 0.69, 0.06 }, 0.025 })
    local colours = { "white", "yellow", "red", "blue", "orange", "violet", "black", "moss" }
    for i, colour in ipairs(colours) do balls[i] = ball { colour, { ({ -0.5, 0.42, 0.5, 0.5, 0.58, 0.58, 0.58, 0.1 })[i], 0.695, ({ 0.05, 0, -0.05, 0.05, -0.1, 0, 0.1, -0.25 })[i] }, 0.032 } end
    game_table(32, "walnut", "pool", 1.9, 1.06, 0.09, balls, tube { "birch", { -0.85, 0.71, -0.2 }, 0.012, 1.1, turn = { 0, 15, -90 }, closed = true })
end
game_table(33, "navy", "pingpong", 1.9, 1.06, 0.02, box { "white", { 0, 0.66, 0 }, { 1.86, 0.01, 0.025 }, round = 0 }, box { "white", { 0, 0.66, 0 }, { 0.012, 0.14, 1.1 }, round = 0 }, tube { "red", { -0.6, 0.67, 0.2 }, 0.075, 0.015 }, box { "oak", { -0.6, 0.67, 0.09 }, { 0.03, 0.02, 0.09 } }, tube { "black", { 0.5, 0.67, -0.25 }, 0.075, 0.015 }, box { "oak", { 0.5, 0.67, -0.14 }, { 0.03, 0.02, 0.09 } }, ball { "orange", { 0.2, 0.69, 0.1 }, 0.02 })
game_table(34, "sky", "white", 1.7, 0.9, 0.05, box { "red", { 0, 0.662, 0 }, { 0.02, 0.008, 0.8 }, round = 0 }, tube { "blue", { 0, 0.661, 0 }, 0.14, 0.008, round = 0, sides = 24 }, tube { "white", { 0, 0.662, 0 }, 0.12, 0.009, round = 0, sides = 24 }, tube { "red", { -0.55, 0.667, 0.1 }, 0.07, 0.04 }, tube { "red", { -0.55, 0.7, 0.1 }, 0.03, 0.05 }, tube { "blue", { 0.6, 0.667, -0.1 }, 0.07, 0.04 }, tube { "blue", { 0.6, 0.7, -0.1 }, 0.03, 0.05 }, tube { "black", { 0.15, 0.667, 0.2 }, 0.04, 0.015 },
    box { "navy", { 0, 0.65, 0.43 }, { 1.7, 0.06, 0.05 } }, box { "navy", { 0, 0.65, -0.43 }, { 1.7, 0.06, 0.05 } })
