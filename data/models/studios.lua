-- The workplaces of the sound, graphics and motion-capture studios and of the console lab.
local function screen(x, y, z, yaw, width, height)
    return at(x, y, z, turned_by(yaw or 0, box { "black", { 0, 0, 0 }, { width, height, 0.035 } }, box { "screen", { 0, 0.02, -0.019 }, { width - 0.04, height - 0.04, 0.005 }, round = 0.002 }))
end
local function top(material, width, depth, height)
    return box { material, { 0, (height or 0.68) - 0.05, 0 }, { width, 0.05, depth } }
end

-- ---- Sound: four by four cells, the sound engineer sits at x -1.5, z -1 (102: -1.1)
local function sliders(width, count, z, seed)
    local all, colours = {}, { "red", "yellow", "mint", "white", "sky" }
    for i = 0, count - 1 do
        local x = -width / 2 + (i + 0.5) * width / count
        local at_z = z - 0.12 + ((i * 7 + seed) % 5) * 0.05
        all[#all + 1] = box { "black", { x, 0.082, z }, { 0.012, 0.006, 0.3 }, round = 0 }
        all[#all + 1] = box { colours[(i + seed) % 5 + 1], { x, 0.085, at_z }, { 0.05, 0.025, 0.035 }, round = 0.006 }
        all[#all + 1] = tube { colours[(i * 3 + seed) % 5 + 1], { x, 0.085, z + 0.24 }, 0.02, 0.02, sides = 8 }
    end
    return all
end
local function mixer(width, count, frame)
    return group { at = { 0, 0.62, -0.1 }, turn = { -9, 0, 0 }, box { frame, { 0, 0, 0.05 }, { width + 0.12, 0.07, 0.84 } }, box { "slate", { 0, 0.068, 0.05 }, { width, 0.014, 0.76 } }, sliders(width, count, -0.1, count) }
end
local function speaker(x, z, yaw, height, stand)
    return at(x, 0, z, turned_by(yaw, stand and tube { "dark", { 0, 0, 0 }, 0.14, 0.03 } or {}, stand and tube { "steel", { 0, 0.02, 0 }, 0.03, stand } or {}, at(0, stand or 0, 0, box { "black", { 0, 0, 0 }, { 0.36, height, 0.32 }, round = 0.02 },
        tube { "slate", { 0, height * 0.33, -0.16 }, 0.13, 0.02, turn = { -90, 0, 0 }, closed = true, sides = 20 }, tube { "yellow", { 0, height * 0.33, -0.17 }, 0.07, 0.02, turn = { -90, 0, 0 }, closed = true }, tube { "slate", { 0, height * 0.75, -0.16 }, 0.06, 0.02, turn = { -90, 0, 0 }, closed = true })))
end
local function microphone(x, z)
    return at(x, 0, z, tube { "dark", { 0, 0, 0 }, 0.16, 0.025 }, tube { "chrome", { 0, 0.02, 0 }, 0.016, 1.15 }, tube { "dark", { 0, 1.14, 0 }, 0.04, 0.12 }, ball { "steel", { 0, 1.3, 0 }, 0.065 })
end
local function foam(width, z)
    local all = { box { "carpet4", { 0, 0, z }, { width, 1.1, 0.08 } } }
    for i = 0, math.floor(width / 0.3) - 1 do
        for row = 0, 2 do all[#all + 1] = box { (i + row) % 2 == 0 and "violet" or "carpet4", { -width / 2 + 0.15 + i * 0.3, 0.08 + row * 0.34, z - 0.05 }, { 0.26, 0.3, 0.05 }, round = 0.02 } end
    end
    return all
end
local function sound(kind, ...)
    model { "Object" .. kind, at(-1.5, 0, -0.5, ...) }
end
sound(100, at(0, 0, 0.5, mixer(1.3, 8, "oak"), legs("oak", 1.3, 0.7, 0.6, 0.07), screen(0, 0.76, 0.34, 0, 0.6, 0.36)), speaker(-1.1, 0.9, 25, 0.55, 0.6), speaker(1.1, 0.9, -25, 0.55, 0.6), microphone(-1.3, -0.7), at(0, 0, -0.5, swivel_chair("violet")), foam(2.4, 1.75))
sound(101, at(0, 0, 0.5, mixer(1.9, 14, "walnut"), box { "walnut", { -0.85, 0, 0 }, { 0.12, 0.6, 0.7 } }, box { "walnut", { 0.85, 0, 0 }, { 0.12, 0.6, 0.7 } }, screen(-0.42, 0.78, 0.36, -8, 0.74, 0.42), screen(0.42, 0.78, 0.36, 8, 0.74, 0.42)), speaker(-1.45, 0.9, 28, 0.7, 0.6), speaker(1.45, 0.9, -28, 0.7, 0.6), microphone(-1.5, -0.8),
    at(0, 0, -0.5, swivel_chair("violet", true)), foam(3.3, 1.75), at(1.4, 0, -0.7, box { "dark", { 0, 0, 0 }, { 0.6, 0.9, 0.5 } }, box { "neon3", { 0, 0.6, -0.255 }, { 0.4, 0.03, 0.01 } }, box { "server_light", { 0, 0.45, -0.255 }, { 0.4, 0.03, 0.01 } }))
sound(102, at(0, 0, 0.4, mixer(2.4, 20, "white"), box { "white", { -1.1, 0, 0 }, { 0.16, 0.6, 0.8 }, round = 0.04 }, box { "white", { 1.1, 0, 0 }, { 0.16, 0.6, 0.8 }, round = 0.04 }, screen(-0.8, 0.8, 0.4, -14, 0.78, 0.46), screen(0, 0.8, 0.48, 0, 0.82, 0.46), screen(0.8, 0.8, 0.4, 14, 0.78, 0.46)), speaker(-1.6, 1.2, 24, 1.4), speaker(1.6, 1.2, -24, 1.4), microphone(-1.6, -0.9), microphone(-1.3, -1.3),
    at(0, 0, -0.6, swivel_chair("cream", true)), foam(3.7, 1.78), at(1.5, 0, -0.9, box { "black", { 0, 0.5, 0 }, { 0.7, 0.08, 0.34 } }, box { "white", { 0, 0.58, -0.04 }, { 0.64, 0.015, 0.2 } }, legs("steel", 0.6, 0.3, 0.5, 0.03)))

-- ---- Graphics: three by three cells, the artist sits at x 0, z -0.5
local function graphics(kind, ...)
    model { "Object" .. kind, ... }
end
local function easel(x, z, yaw, ...)
    return at(x, 0, z, turned_by(yaw, tube { "oak", { -0.2, 0, 0 }, 0.02, 1.3, turn = { 6, 0, -6 } }, tube { "oak", { 0.2, 0, 0 }, 0.02, 1.3, turn = { 6, 0, 6 } }, tube { "oak", { 0, 0, 0.4 }, 0.02, 1.3, turn = { -12, 0, 0 } }, box { "oak", { 0, 0.48, 0 }, { 0.6, 0.04, 0.08 } },
        group { at = { 0, 0.52, 0.04 }, turn = { 7, 0, 0 }, box { "white", { 0, 0, 0 }, { 0.62, 0.56, 0.025 } }, ... }))
end
local function pencils(x, y, z)
    return at(x, y, z, tube { "dark", { 0, 0, 0 }, 0.04, 0.09 }, tube { "red", { 0.012, 0.02, 0 }, 0.008, 0.16, turn = { 0, 0, -10 } }, tube { "yellow", { -0.012, 0.02, 0 }, 0.008, 0.16, turn = { 0, 0, 10 } }, tube { "blue", { 0, 0.02, 0.012 }, 0.008, 0.16 })
end
local picture = { box { "sky", { 0, 0.05, -0.014 }, { 0.54, 0.46, 0.004 }, round = 0 }, box { "green", { 0, 0.05, -0.017 }, { 0.54, 0.16, 0.004 }, round = 0 }, box { "red", { 0.1, 0.16, -0.02 }, { 0.14, 0.14, 0.004 }, round = 0 }, box { "yellow", { -0.16, 0.38, -0.02 }, { 0.09, 0.09, 0.004 }, round = 0 } }
graphics(105, at(0, 0, 0.4, top("birch", 1.8, 0.84), legs("birch", 1.7, 0.76, 0.64, 0.07), box { "beige", { 0, 0.68, 0.1 }, { 0.56, 0.44, 0.36 }, round = 0.035 }, box { "screen", { 0, 0.75, -0.085 }, { 0.44, 0.31, 0.02 } }, box { "beige", { 0, 0.68, -0.24 }, { 0.46, 0.03, 0.16 } }, pencils(0.6, 0.68, 0), box { "white", { -0.58, 0.68, -0.1 }, { 0.34, 0.015, 0.26 }, turn = { 0, 12, 0 } }), at(0, 0, -0.5, swivel_chair("rose")), easel(-1.05, -0.3, 40, picture))
graphics(106, at(0, 0, 0.4, top("white", 2.2, 0.9), legs("rose", 2.1, 0.8, 0.64, 0.06), screen(-0.4, 0.74, 0.2, -10, 0.74, 0.46), screen(0.4, 0.74, 0.2, 10, 0.74, 0.46), box { "dark", { 0, 0.68, -0.2 }, { 0.5, 0.02, 0.34 } }, box { "slate", { 0, 0.699, -0.2 }, { 0.42, 0.003, 0.26 }, round = 0 }, pencils(0.62, 0.68, -0.14), box { "dark", { 0.92, 0.68, 0.06 }, { 0.2, 0.5, 0.5 } }, box { "neon1", { 0.92, 0.74, -0.195 }, { 0.03, 0.38, 0.005 } }), at(0, 0, -0.5, swivel_chair("rose", true)), easel(-1.1, -0.4, 40, picture))
graphics(107, at(0, 0, 0.4, top("ash", 2.5, 0.95), box { "white", { -1.1, 0, 0 }, { 0.16, 0.63, 0.8 }, round = 0.05 }, box { "white", { 1.1, 0, 0 }, { 0.16, 0.63, 0.8 }, round = 0.05 }, group { at = { 0, 0.7, -0.14 }, turn = { -66, 0, 0 }, at(0, 0, 0, box { "black", { 0, -0.2, 0 }, { 1.0, 0.6, 0.04 } }, box { "screen", { 0, -0.17, -0.022 }, { 0.94, 0.54, 0.005 }, round = 0.002 }) },
    screen(-0.84, 0.74, 0.22, -18, 0.7, 0.44), screen(0.84, 0.74, 0.22, 18, 0.7, 0.44), pencils(0.7, 0.68, -0.3)), at(0, 0, -0.55, swivel_chair("white", true)), at(-1.15, 0, -0.7, pot("white", 0.16, 0.24), fronds("leaf", 0.2, 9, 0.4, 0.1, 55)), at(1.15, 0, -0.7, box { "white", { 0, 0, 0 }, { 0.4, 0.7, 0.4 } }, ball { "rose", { 0, 0.86, 0 }, 0.15 }, tube { "white", { 0, 0.7, 0 }, 0.08, 0.06 }))

-- ---- Motion capture: a stage of four by four cells; the actor stands in its middle, and whoever records sits in a corner
local function stage(kind, ...)
    model { "Object" .. kind, at(0.5, 0, -0.5, ...) }
end
local function camera(x, z, height, yaw)
    return at(x, 0, z, turned_by(yaw, tube { "dark", { -0.1, 0, -0.08 }, 0.016, height, turn = { 5, 0, -6 } }, tube { "dark", { 0.1, 0, -0.08 }, 0.016, height, turn = { 5, 0, 6 } }, tube { "dark", { 0, 0, 0.14 }, 0.016, height, turn = { -8, 0, 0 } }, box { "black", { 0, height, 0 }, { 0.18, 0.16, 0.24 }, round = 0.02 }, tube { "red_light", { 0, height + 0.08, -0.12 }, 0.055, 0.02, turn = { -90, 0, 0 }, closed = true }))
end
local function floor(material, line, size)
    return { box { material, { 0, 0, 0 }, { size, 0.04, size } }, box { line, { 0, 0.0405, 0 }, { size * 0.72, 0.002, 0.04 }, round = 0 }, box { line, { 0, 0.0405, 0 }, { 0.04, 0.002, size * 0.72 }, round = 0 }, tube { line, { 0, 0.02, 0 }, size * 0.2, 0.0215, sides = 26, round = 0 }, tube { material, { 0, 0.02, 0 }, size * 0.2 - 0.04, 0.0225, sides = 26, round = 0 } }
end
local function recorder()
    return at(1.3, 0, -1.05, top("white", 0.9, 0.5), legs("steel", 0.86, 0.46, 0.64, 0.04), screen(0, 0.7, 0.1, 0, 0.56, 0.36), at(0, 0, -0.55, swivel_chair("slate")))
end
stage(109, floor("slate", "yellow", 2.8), camera(-1.6, 1.6, 1.2, 135), camera(1.6, 1.6, 1.2, 225), recorder())
stage(110, floor("navy", "mint", 3.1), camera(-1.7, 1.7, 1.4, 135), camera(1.7, 1.7, 1.4, 225), camera(-1.7, -1.7, 1.4, 45), box { "moss", { 0, 0, 1.76 }, { 2.6, 1.5, 0.05 } }, box { "green", { 0, 0.04, 1.73 }, { 2.5, 1.42, 0.03 } }, recorder())
do
    local truss = {}
    for _, side in ipairs { -1, 1 } do
        for _, deep in ipairs { -1, 1 } do truss[#truss + 1] = box { "steel", { side * 1.8, 0, deep * 1.8 }, { 0.09, 1.95, 0.09 } } end
        truss[#truss + 1] = box { "steel", { side * 1.8, 1.9, 0 }, { 0.08, 0.08, 3.6 } }
        truss[#truss + 1] = box { "steel", { 0, 1.9, side * 1.8 }, { 3.6, 0.08, 0.08 } }
        for i = -1, 1 do truss[#truss + 1] = { box { "black", { i * 1.1, 1.76, side * 1.74 }, { 0.16, 0.14, 0.2 } }, ball { "red_light", { i * 1.1, 1.82, side * 1.62 }, 0.05 } } end
    end
    stage(111, floor("dark", "sky", 3.3), truss, box { "neon2", { 0, 0.02, -1.66 }, { 3.2, 0.03, 0.03 } }, box { "neon2", { -1.66, 0.02, 0 }, { 0.03, 0.03, 3.2 } }, recorder())
end

-- ---- Console lab: two by two cells; whoever builds sits at x -0.5, z 0
local function bench(kind, ...)
    model { "Object" .. kind, at(-0.5, 0, 0.95, ...), at(-0.5, 0, 0, swivel_chair("slate")) }
end
local function board(x, z, yaw)
    return at(x, 0.68, z, turned_by(yaw, box { "moss", { 0, 0, 0 }, { 0.3, 0.015, 0.22 } }, box { "black", { -0.05, 0.014, 0.02 }, { 0.09, 0.02, 0.09 } }, box { "brass", { 0.08, 0.014, 0.04 }, { 0.05, 0.02, 0.08 } }, box { "red", { 0.08, 0.014, -0.06 }, { 0.03, 0.03, 0.03 } }))
end
local function meter(x, z)
    return at(x, 0.68, z, box { "yellow", { 0, 0, 0 }, { 0.3, 0.26, 0.24 }, round = 0.02 }, box { "phosphor", { -0.04, 0.08, -0.12 }, { 0.17, 0.13, 0.01 } }, tube { "dark", { 0.1, 0.18, -0.12 }, 0.02, 0.02, turn = { -90, 0, 0 } }, tube { "dark", { 0.1, 0.1, -0.12 }, 0.02, 0.02, turn = { -90, 0, 0 } })
end
-- Low enough to show who sits in the row behind.
local function tools(width, z)
    return { box { "cork", { 0, 0.68, z }, { width, 0.3, 0.03 } }, box { "red", { -width * 0.36, 0.72, z - 0.03 }, { 0.04, 0.2, 0.02 } }, box { "blue", { -width * 0.24, 0.74, z - 0.03 }, { 0.04, 0.17, 0.02 } }, box { "steel", { -width * 0.1, 0.72, z - 0.03 }, { 0.05, 0.22, 0.02 } }, tube { "yellow", { width * 0.12, 0.83, z - 0.02 }, 0.07, 0.03, turn = { -90, 0, 0 }, closed = true }, box { "orange", { width * 0.32, 0.76, z - 0.03 }, { 0.18, 0.08, 0.03 } } }
end
bench(114, top("birch", 1.7, 0.8), legs("oak", 1.6, 0.72, 0.64, 0.08), tools(1.5, 0.36), board(0, -0.1, 8), meter(0.55, 0.16), tube { "blue", { -0.5, 0.68, 0.1 }, 0.05, 0.05 }, tube { "steel", { -0.5, 0.72, 0.1 }, 0.012, 0.2, turn = { 0, 0, 20 } })
bench(115, top("white", 1.8, 0.84), box { "steel", { -0.82, 0, 0 }, { 0.08, 0.64, 0.76 } }, box { "steel", { 0.82, 0, 0 }, { 0.08, 0.64, 0.76 } }, box { "sky", { 0, 0.68, -0.06 }, { 1.2, 0.008, 0.6 }, round = 0 }, tools(1.7, 0.38), board(-0.1, -0.1, -6), board(0.22, 0.02, 14), meter(0.64, 0.16), meter(-0.64, 0.16), box { "lamp", { 0, 0.98, 0.32 }, { 1.6, 0.03, 0.08 } })
bench(116, top("slate", 1.84, 0.86), box { "white", { -0.78, 0, 0 }, { 0.22, 0.63, 0.78 }, round = 0.04 }, box { "white", { 0.78, 0, 0 }, { 0.22, 0.63, 0.78 }, round = 0.04 }, at(0, 0.68, -0.06, box { "white", { 0, 0, 0 }, { 0.46, 0.1, 0.32 }, round = 0.03 }, box { "neon2", { 0, 0.04, -0.162 }, { 0.3, 0.015, 0.005 }, round = 0 }, box { "black", { 0, 0.1, 0.02 }, { 0.3, 0.02, 0.18 } }), screen(0.56, 0.76, 0.28, 12, 0.58, 0.4), screen(-0.56, 0.76, 0.28, -12, 0.58, 0.4),
    tube { "steel", { 0, 0.68, 0.34 }, 0.03, 0.7 }, box { "orange", { 0, 1.32, 0.12 }, { 0.12, 0.1, 0.5 }, round = 0.03 }, tube { "chrome", { 0, 1.1, -0.06 }, 0.02, 0.24 }, box { "lamp", { 0, 0.6, -0.42 }, { 1.2, 0.015, 0.01 } })
