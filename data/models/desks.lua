-- Desks with their chairs. Whoever works there sits at x -0.5, z -0.42 and looks along z, so that the player sees
-- the screen. The monitors are models of their own, since they change with the years.

-- ---- Monitors, in the middle of a desk whose top is 0.68 high
local on_desk = { -0.5, 0.68, 0.32 }
local function keyboard(material, keys)
    return { box { material, { 0, 0, -0.23 }, { 0.5, 0.035, 0.18 } }, box { keys, { 0, 0.034, -0.23 }, { 0.45, 0.012, 0.13 } } }
end
local function mouse(material)
    return box { material, { 0.36, 0, -0.23 }, { 0.07, 0.03, 0.1 }, round = 0.012 }
end
-- The glass, and on it the place for what somebody is writing.
local function screen(material, place, size, round)
    local edge = 0.02
    return group { box { material, place, size, round = round },
        picture { { place[1], place[2] + edge, place[3] - size[3] / 2 - 0.003 }, { size[1] - 2 * edge, size[2] - 2 * edge }, on = material } }
end
local function monitor(name, ...)
    model { name, group { at = on_desk, ... } }
end
monitor("Monitor1980", box { "beige", { 0, 0, 0.02 }, { 0.62, 0.13, 0.44 } }, box { "dark", { 0.14, 0.05, -0.205 }, { 0.22, 0.03, 0.01 } },
    box { "beige", { 0, 0.13, 0.04 }, { 0.5, 0.4, 0.36 }, round = 0.035 }, screen("phosphor", { 0, 0.2, -0.145 }, { 0.38, 0.28, 0.02 }, 0.008),
    keyboard("beige", "stone"))
monitor("Monitor1990", box { "cream", { 0, 0, 0.05 }, { 0.3, 0.05, 0.26 } }, box { "cream", { 0, 0.05, 0.06 }, { 0.58, 0.46, 0.3 }, round = 0.035 },
    box { "cream", { 0, 0.1, 0.24 }, { 0.42, 0.34, 0.14 }, round = 0.035 }, screen("screen", { 0, 0.13, -0.095 }, { 0.47, 0.33, 0.02 }, 0.008),
    box { "cream", { -0.6, 0, 0.08 }, { 0.2, 0.5, 0.44 } }, box { "stone", { -0.6, 0.36, -0.145 }, { 0.14, 0.03, 0.01 } }, box { "stone", { -0.6, 0.42, -0.145 }, { 0.14, 0.03, 0.01 } },
    keyboard("cream", "white"), mouse("cream"))
monitor("Monitor2000", tube { "dark", { 0, 0, 0.08 }, 0.14, 0.025 }, box { "dark", { 0, 0.02, 0.1 }, { 0.07, 0.16, 0.04 } },
    box { "steel", { 0, 0.13, 0.06 }, { 0.6, 0.44, 0.06 } }, screen("screen", { 0, 0.17, 0.028 }, { 0.53, 0.36, 0.01 }, 0.004),
    keyboard("dark", "slate"), mouse("dark"))
monitor("Monitor2010", box { "chrome", { 0, 0, 0.08 }, { 0.24, 0.015, 0.2 } }, box { "chrome", { 0, 0.01, 0.12 }, { 0.08, 0.2, 0.025 } },
    box { "black", { 0, 0.14, 0.08 }, { 0.78, 0.46, 0.035 } }, screen("screen", { 0, 0.165, 0.061 }, { 0.74, 0.41, 0.005 }, 0.002),
    keyboard("white", "chrome"), mouse("white"))
monitor("Monitor2020", box { "black", { 0, 0, 0.08 }, { 0.3, 0.015, 0.18 } }, box { "black", { 0, 0.01, 0.12 }, { 0.05, 0.2, 0.03 } },
    at(-0.3, 0.14, 0.05, turned_by(-9, box { "black", { 0, 0, 0 }, { 0.6, 0.42, 0.025 } }, screen("screen", { 0, 0.015, -0.014 }, { 0.575, 0.39, 0.005 }, 0.002))),
    at(0.3, 0.14, 0.05, turned_by(9, box { "black", { 0, 0, 0 }, { 0.6, 0.42, 0.025 } }, screen("screen", { 0, 0.015, -0.014 }, { 0.575, 0.39, 0.005 }, 0.002))),
    box { "black", { 0, 0, -0.23 }, { 0.42, 0.02, 0.15 } }, box { "sky", { 0, 0.019, -0.23 }, { 0.38, 0.008, 0.11 } }, mouse("black"))

-- ---- Desks; the top is 0.68 high
-- The desk itself is described around its own middle.
local function desk(kind, chair, ...)
    model { "Object" .. kind, at(-0.5, 0, 0.42, ...), at(-0.5, 0, -0.42, chair) }
end
local function top(material, width, depth, thick)
    thick = thick or 0.05
    return box { material, { 0, 0.68 - thick, 0 }, { width or 1.76, thick, depth or 0.86 }, round = 0.015 }
end
local function panel(material, x, depth)
    return box { material, { x, 0, 0.02 }, { 0.045, 0.64, depth or 0.76 }, round = 0.01 }
end
local function cabinet(material, front, handle, x, count, width)
    width = width or 0.42
    return { box { material, { x, 0.06, 0.03 }, { width, 0.58, 0.7 }, round = 0.012 }, drawers(front, handle, x, 0.08, -0.335, width, 0.54, count or 3) }
end
local function back(material, width)
    return box { material, { 0, 0.2, 0.36 }, { width or 1.6, 0.44, 0.03 } }
end
local function mug(colour, x, z)
    return { tube { colour, { x, 0.68, z }, 0.04, 0.085 }, box { colour, { x + 0.045, 0.7, z }, { 0.035, 0.045, 0.015 } } }
end
local function papers(x, z, yaw)
    return at(x, 0.68, z, turned_by(yaw or 10, box { "white", { 0, 0, 0 }, { 0.2, 0.015, 0.28 }, round = 0.002 }, box { "cream", { 0.02, 0.014, 0.01 }, { 0.2, 0.008, 0.28 }, round = 0.002 }))
end
local function desk_lamp(colour, x, z)
    return { tube { colour, { x, 0.68, z }, 0.07, 0.02 }, tube { "steel", { x, 0.69, z }, 0.014, 0.3, turn = { 0, 0, -14 } },
             tube { "steel", { x + 0.07, 0.97, z }, 0.014, 0.22, turn = { 0, 0, 58 } }, tube { colour, { x - 0.13, 1.0, z }, 0.075, 0.1, top = 0.035 }, }
end

-- Too small to be seen from afar, so it is a model of its own. data/shared/monitors.lua has its colours.
model { "Mug", at(-0.5, 0, 0.42, mug("lack", 0.7, -0.32)) }

desk(1, wooden_chair("birch", "card"), top("card", 1.7, 0.8, 0.04), panel("card", -0.8, 0.7), panel("card", 0.8, 0.7), back("cork", 1.58), papers(0.66, -0.1))
desk(2, wooden_chair("birch", "moss"), top("birch"), legs("birch", 1.7, 0.8, 0.64, 0.08), back("birch", 1.5), box { "birch", { 0, 0.5, -0.3 }, { 1.5, 0.12, 0.03 } },
    papers(-0.66, -0.05, -12))
desk(48, swivel_chair("slate"), top("grey"), panel("slate", -0.83), cabinet("grey", "white", "slate", 0.6), back("slate"), papers(0.68, 0.0))
desk(49, swivel_chair("moss"), top("birch"), cabinet("birch", "birch", "steel", 0.62), cabinet("birch", "birch", "steel", -0.62), back("birch"), desk_lamp("moss", 0.74, 0.2))
desk(50, swivel_chair("red"), top("steel", 1.76, 0.86, 0.035), legs("dark", 1.7, 0.8, 0.65, 0.05), box { "dark", { 0, 0.1, 0.34 }, { 1.6, 0.04, 0.04 } }, cabinet("navy", "navy", "chrome", 0.58, 3, 0.38), papers(-0.68, -0.1, 8))
desk(51, swivel_chair("white", true), top("glass", 1.8, 0.88, 0.03), legs("chrome", 1.66, 0.74, 0.65, 0.045), box { "chrome", { 0, 0.6, 0.3 }, { 1.5, 0.03, 0.04 } },
    box { "orange", { 0.68, 0.68, -0.1 }, { 0.34, 0.03, 0.34 }, round = 0.008 })
desk(52, swivel_chair("teal", true), at(0, 0, 0, slab { "white", { 0, 0.655, 0 }, 0.045, { -0.9, 0.43 }, { -0.9, -0.3 }, { -0.78, -0.43 }, { 0.78, -0.43 }, { 0.9, -0.3 }, { 0.9, 0.43 }, turn = { 90, 0, 0 } }),
    box { "steel", { -0.72, 0, 0 }, { 0.1, 0.64, 0.08 } }, box { "steel", { 0.72, 0, 0 }, { 0.1, 0.64, 0.08 } }, box { "steel", { -0.72, 0, 0 }, { 0.1, 0.04, 0.72 } }, box { "steel", { 0.72, 0, 0 }, { 0.1, 0.04, 0.72 } },
    cabinet("white", "mint", "steel", 0.4, 3, 0.36), desk_lamp("teal", 0.78, 0.2))
desk(53, swivel_chair("orange", true), top("ash", 1.8, 0.88, 0.04), box { "dark", { -0.7, 0.03, 0.05 }, { 0.12, 0.34, 0.1 } }, box { "dark", { 0.7, 0.03, 0.05 }, { 0.12, 0.34, 0.1 } },
    box { "chrome", { -0.7, 0.35, 0.05 }, { 0.08, 0.3, 0.07 } }, box { "chrome", { 0.7, 0.35, 0.05 }, { 0.08, 0.3, 0.07 } },
    box { "dark", { -0.7, 0, 0 }, { 0.1, 0.04, 0.78 } }, box { "dark", { 0.7, 0, 0 }, { 0.1, 0.04, 0.78 } }, box { "dark", { 0.5, 0.6, -0.44 }, { 0.16, 0.03, 0.02 } },
    box { "orange", { 0, 0.68, 0.4 }, { 1.6, 0.2, 0.03 } }, at(0.72, 0.68, 0.15, pot("white", 0.07, 0.1), ball { "leaf", { 0, 0.16, 0 }, 0.09 }))
desk(54, swivel_chair("cream", true), slab { "walnut", { 0, 0.655, 0 }, 0.05, { -0.92, 0.43 }, { -0.92, -0.2 }, { -0.7, -0.43 }, { 0.7, -0.43 }, { 0.92, -0.2 }, { 0.92, 0.43 }, turn = { 90, 0, 0 } },
    box { "white", { -0.66, 0, 0.05 }, { 0.34, 0.64, 0.66 }, round = 0.05 }, box { "white", { 0.66, 0, 0.05 }, { 0.34, 0.64, 0.66 }, round = 0.05 }, box { "lamp", { 0, 0.6, -0.36 }, { 0.9, 0.02, 0.02 }, closed = true },
    box { "brass", { 0.66, 0.3, -0.29 }, { 0.2, 0.02, 0.02 } }, desk_lamp("brass", 0.8, 0.22), at(-0.8, 0.68, 0.2, pot("cream", 0.07, 0.1), fronds("leaf", 0.08, 7, 0.2, 0.04, 60)))

-- ---- In the training room: two cells deep, the trainee sits at x -0.5, z 0.1
local function school(kind, chair, ...)
    model { "Object" .. kind, at(-0.5, 0, 0.92, ...), at(-0.5, 0, 0.1, chair) }
end
school(55, wooden_chair("oak"), legs("dark", 1.3, 0.6, 0.64, 0.045), top("oak", 1.4, 0.66, 0.04), box { "walnut", { 0, 0.48, 0 }, { 1.2, 0.03, 0.5 } },
    box { "card", { -0.35, 0.52, -0.05 }, { 0.3, 0.08, 0.3 } }, papers(0.3, -0.08, 5), box { "yellow", { 0.02, 0.68, -0.1 }, { 0.02, 0.02, 0.2 } }, tube { "navy", { 0.6, 0.68, 0.2 }, 0.035, 0.04 })
school(56, swivel_chair("coral"), top("cream", 1.5, 0.68), legs("steel", 1.4, 0.6, 0.64, 0.04), box { "white", { 0, 0.3, 0.28 }, { 1.36, 0.34, 0.02 } },
    at(0.05, 0.68, -0.02, box { "slate", { 0, 0, 0 }, { 0.44, 0.025, 0.3 } }, box { "slate", { 0, 0.02, 0.15 }, { 0.44, 0.3, 0.02 }, turn = { 12, 0, 0 } }, box { "screen", { 0, 0.04, 0.14 }, { 0.4, 0.25, 0.01 }, turn = { 12, 0, 0 }, round = 0.003 }),
    slab { "coral", { -0.5, 0.68, -0.2 }, 0.26, { -0.06, 0 }, { 0.06, 0 }, { 0, 0.1 } }, mug("sky", 0.55, -0.15))
school(57, swivel_chair("white", true), slab { "white", { 0, 0.655, 0 }, 0.05, { -0.76, 0.34 }, { -0.76, -0.2 }, { -0.6, -0.34 }, { 0.6, -0.34 }, { 0.76, -0.2 }, { 0.76, 0.34 }, turn = { 90, 0, 0 } },
    box { "white", { -0.6, 0, 0.05 }, { 0.12, 0.64, 0.5 }, round = 0.04 }, box { "white", { 0.6, 0, 0.05 }, { 0.12, 0.64, 0.5 }, round = 0.04 },
    box { "screen", { 0, 0.681, -0.04 }, { 0.9, 0.006, 0.42 }, round = 0.002 }, box { "black", { 0, 0.72, 0.24 }, { 1.1, 0.42, 0.03 } }, box { "screen", { 0, 0.74, 0.222 }, { 1.06, 0.38, 0.006 }, round = 0.002 },
    box { "black", { 0, 0.66, 0.26 }, { 0.3, 0.08, 0.06 } })

-- ---- For the boss: three cells wide, with more and more on show; the chair is at x 0, z -0.68
local function boss(kind, chair, ...)
    model { "Object" .. kind, at(0, 0, 0.35, ...), at(0, 0, -0.68, chair) }
end
local function throne(leather, wood)
    return {
        tube { wood, { 0, 0.03, 0 }, 0.27, 0.04, top = 0.07, sides = 10 }, tube { "brass", { 0, 0.06, 0 }, 0.035, 0.32 },
        box { leather, { 0, 0.36, 0 }, { 0.56, 0.13, 0.5 }, round = 0.055 }, box { leather, { 0, 0.48, -0.25 }, { 0.54, 0.66, 0.13 }, round = 0.06, turn = { -6, 0, 0 } },
        box { leather, { -0.3, 0.42, 0.02 }, { 0.1, 0.22, 0.42 }, round = 0.045 }, box { leather, { 0.3, 0.42, 0.02 }, { 0.1, 0.22, 0.42 }, round = 0.045 },
    }
end
local function pedestals(wood, front, handle, x, width)
    return { cabinet(wood, front, handle, -x, 3, width), cabinet(wood, front, handle, x, 3, width) }
end
local function nameplate(x, z)
    return slab { "brass", { x, 0.68, z }, 0.3, { -0.04, 0 }, { 0.04, 0 }, { 0, 0.08 }, turn = { 0, 90, 0 } }
end
local function banker_lamp(x, z)
    return { tube { "brass", { x, 0.68, z }, 0.07, 0.025 }, tube { "brass", { x, 0.7, z }, 0.015, 0.24 }, box { "moss", { x, 0.93, z - 0.02 }, { 0.3, 0.07, 0.11 }, round = 0.035 } }
end
boss(59, wooden_chair("birch"), top("card", 1.5, 0.76, 0.04), box { "steel", { -0.5, 0, 0 }, { 0.035, 0.66, 0.6 }, turn = { 0, 0, 12 } }, box { "steel", { -0.38, 0, 0 }, { 0.035, 0.66, 0.6 }, turn = { 0, 0, -12 } },
    box { "steel", { 0.5, 0, 0 }, { 0.035, 0.66, 0.6 }, turn = { 0, 0, -12 } }, box { "steel", { 0.38, 0, 0 }, { 0.035, 0.66, 0.6 }, turn = { 0, 0, 12 } }, nameplate(0.45, 0.25), papers(-0.45, -0.1))
boss(60, swivel_chair("slate", true), top("birch", 1.9, 0.9), pedestals("birch", "birch", "steel", 0.68), back("birch", 1.8), nameplate(0.5, 0.28), papers(-0.5, -0.15), mug("navy", 0.78, -0.2))
boss(61, swivel_chair("walnut", true), top("oak", 2.1, 0.96, 0.07), pedestals("oak", "oak", "brass", 0.74, 0.5), back("oak", 2.0), banker_lamp(0.8, 0.2), nameplate(-0.4, 0.3), papers(-0.75, -0.1))
boss(62, throne("walnut", "walnut"), top("walnut", 2.2, 1, 0.08), pedestals("walnut", "walnut2", "brass", 0.78, 0.54), back("walnut", 2.1), box { "walnut2", { 0, 0.26, 0.39 }, { 0.9, 0.3, 0.02 } }, banker_lamp(0.85, 0.22), nameplate(-0.4, 0.34), papers(-0.75, -0.1),
    tube { "black", { 0.5, 0.68, -0.24 }, 0.03, 0.1 })
boss(63, throne("moss", "walnut"), top("walnut", 2.3, 1.04, 0.08), box { "moss", { 0, 0.68, -0.06 }, { 1.9, 0.008, 0.72 }, round = 0.002 }, pedestals("walnut", "walnut", "brass", 0.82, 0.56), back("walnut", 2.2),
    banker_lamp(0.9, 0.26), banker_lamp(-0.9, 0.26), nameplate(0, 0.4), papers(-0.6, -0.15), at(0.55, 0.68, 0.1, tube { "walnut", { 0, 0, 0 }, 0.08, 0.02 }, ball { "sky", { 0, 0.13, 0 }, 0.1 }))
boss(64, throne("white", "dark"), top("marble", 2.4, 1.06, 0.1), box { "marble", { -0.86, 0, 0 }, { 0.5, 0.6, 0.84 }, round = 0.02 }, box { "marble", { 0.86, 0, 0 }, { 0.5, 0.6, 0.84 }, round = 0.02 },
    box { "grey", { -0.3, 0.676, 0.1 }, { 0.9, 0.006, 0.03 }, turn = { 0, 24, 0 }, round = 0.002 }, box { "grey", { 0.5, 0.676, -0.1 }, { 0.7, 0.006, 0.025 }, turn = { 0, -38, 0 }, round = 0.002 },
    box { "grey", { 0, 0.2, 0.4 }, { 1.3, 0.4, 0.04 } }, banker_lamp(0.95, 0.28), nameplate(0, 0.4), at(-0.95, 0.68, 0.2, ball { "brass", { 0, 0.14, 0 }, 0.09 }, tube { "dark", { 0, 0, 0 }, 0.07, 0.06 }))
boss(65, throne("red", "brass"), top("walnut", 2.5, 1.1, 0.07), box { "gold", { 0, 0.585, 0 }, { 2.54, 0.035, 1.14 } }, pedestals("red", "red", "gold", 0.9, 0.58), back("red", 2.3), box { "gold", { 0, 0.3, 0.39 }, { 0.6, 0.22, 0.02 } },
    tube { "gold", { -1.2, 0, -0.5 }, 0.05, 0.6 }, tube { "gold", { 1.2, 0, -0.5 }, 0.05, 0.6 }, tube { "gold", { -1.2, 0, 0.5 }, 0.05, 0.6 }, tube { "gold", { 1.2, 0, 0.5 }, 0.05, 0.6 },
    nameplate(0, 0.42), at(0.95, 0.68, 0.15, tube { "gold", { 0, 0, 0 }, 0.06, 0.04 }, turned { "gold", { 0, 0.03, 0 }, { 0.02, 0 }, { 0.02, 0.1 }, { 0.09, 0.17 }, { 0.1, 0.3 }, { 0, 0.24 } }), at(-0.95, 0.68, 0.15, tube { "gold", { 0, 0, 0 }, 0.05, 0.03 }, ball { "gold", { 0, 0.12, 0 }, 0.08 }))
boss(66, throne("dark", "chrome"), slab { "white", { 0, 0.64, 0 }, 0.08, { -1.36, -0.55 }, { -1.0, -0.55 }, { -0.62, 0.05 }, { -0.8, 0.5 }, { -1.1, 0.5 }, { -1.4, 0.1 }, turn = { 90, 0, 0 } },
    slab { "white", { 0, 0.64, 0 }, 0.08, { 1.36, -0.55 }, { 1.0, -0.55 }, { 0.62, 0.05 }, { 0.8, 0.5 }, { 1.1, 0.5 }, { 1.4, 0.1 }, turn = { 90, 0, 0 } },
    box { "white", { 0, 0.6, 0.28 }, { 1.7, 0.08, 0.5 } }, box { "slate", { 0, 0, 0.3 }, { 1.9, 0.6, 0.36 }, round = 0.04 }, box { "slate", { -1.1, 0, 0 }, { 0.36, 0.6, 0.7 }, round = 0.04 }, box { "slate", { 1.1, 0, 0 }, { 0.36, 0.6, 0.7 }, round = 0.04 },
    at(0, 0.68, 0.42, box { "black", { 0, 0, 0 }, { 1.3, 0.6, 0.03 }, round = 0.012 }, box { "screen", { 0, 0.03, -0.017 }, { 1.24, 0.54, 0.005 }, round = 0.002 }),
    at(-0.98, 0.68, 0.24, turned_by(-42, box { "black", { 0, 0, 0 }, { 0.72, 0.5, 0.03 } }, box { "screen", { 0, 0.03, -0.017 }, { 0.67, 0.44, 0.005 }, round = 0.002 })),
    at(0.98, 0.68, 0.24, turned_by(42, box { "black", { 0, 0, 0 }, { 0.72, 0.5, 0.03 } }, box { "screen", { 0, 0.03, -0.017 }, { 0.67, 0.44, 0.005 }, round = 0.002 })),
    box { "signal", { -1.14, 0.72, -0.2 }, { 0.1, 0.02, 0.2 } }, box { "red", { 1.14, 0.72, -0.2 }, { 0.1, 0.03, 0.1 } }, box { "yellow", { 1.14, 0.72, -0.34 }, { 0.1, 0.03, 0.08 } }, box { "lamp", { 0, 0.12, 0.11 }, { 1.8, 0.03, 0.02 } })
