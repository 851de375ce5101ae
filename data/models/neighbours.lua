-- What stands near the twelve buildings, and says where each of them is. Fronts look towards -z.

local function windows(width, floors, z)
    local all = {}
    for floor = 0, floors - 1 do
        for x = -width / 2 + 0.9, width / 2 - 0.5, 1.3 do
            all[#all + 1] = box { "white", { x, 0.7 + floor * 1.7, z }, { 0.8, 1, 0.06 }, round = 0 }
            all[#all + 1] = box { "glass", { x, 0.77 + floor * 1.7, z }, { 0.66, 0.86, 0.1 }, round = 0 }
        end
    end
    return all
end

for i, look in ipairs { { "plaster", "roof", 1 }, { "brick", "roof2", 2 }, { "cream", "roof3", 2 } } do
    local high = 0.5 + look[3] * 1.7
    model { "House" .. i, box { look[1], { 0, -0.1, 0 }, { 6, high + 0.1, 4.6 }, round = 0 },
        turned_by(90, slab { look[2], { 0, high, 0 }, 6.4, { -2.6, 0 }, { 2.6, 0 }, { 0, 1.7 } }), box { "brick2", { 1.6, high + 0.6, 0.6 }, { 0.5, 1.4, 0.5 } },
        windows(6, look[3], -2.3), turned_by(90, windows(4.6, look[3], -3)), turned_by(-90, windows(4.6, look[3], -3)) }
end

for i, look in ipairs { { "concrete", 4 }, { "white", 6 } } do
    model { "Tower" .. i, box { look[1], { 0, -0.1, 0 }, { 6, look[2] * 1.7 + 0.6, 6 }, round = 0.05 }, box { "roof4", { 0, look[2] * 1.7 + 0.5, 0 }, { 5.8, 0.04, 5.8 }, round = 0 }, windows(6, look[2], -3), turned_by(90, windows(6, look[2], -3)) }
end

model { "Chimney", box { "brick", { 0, 0, 0 }, { 2.2, 1.4, 2.2 } }, tube { "brick2", { 0, 1.4, 0 }, 0.6, 4, top = 0.42, sides = 12 }, tube { "dark", { 0, 5.4, 0 }, 0.48, 0.15, sides = 12 } }

model { "Rails", box { "stone", { 0, -0.02, 0 }, { 1, 0.02, 1.6 }, round = 0 }, box { "walnut", { 0, 0, 0 }, { 0.3, 0.04, 1.3 }, round = 0 },
    box { "steel", { 0, 0.04, -0.4 }, { 1, 0.06, 0.06 }, round = 0 }, box { "steel", { 0, 0.04, 0.4 }, { 1, 0.06, 0.06 }, round = 0 } }
model { "Tram", box { "dark", { 0, 0.1, 0 }, { 5.4, 0.3, 1 } }, box { "red", { 0, 0.35, 0 }, { 6.4, 0.75, 1.3 }, round = 0.12 },
    box { "glass", { 0, 1.05, 0 }, { 6.2, 0.6, 1.22 }, round = 0.08 }, box { "cream", { 0, 1.6, 0 }, { 6.4, 0.25, 1.3 }, round = 0.1 } }

model { "Canal", box { "stone", { 0, -0.02, 0 }, { 4, 0.06, 6 }, round = 0 }, box { "water", { 0, 0.045, 0 }, { 4, 0, 5.2 } } }
model { "Barge", box { "navy", { 0, 0, 0 }, { 7, 0.55, 1.7 }, round = 0.25 }, box { "oak", { -0.6, 0.55, 0 }, { 4.4, 0.35, 1.3 } }, box { "white", { 2.4, 0.55, 0 }, { 1.1, 0.8, 1.2 }, round = 0.06 } }

local bulbs = {}
for i = 0, 9 do bulbs[i + 1] = ball { "lamp", { -1.35 + i * 0.3, 1.62, -0.12 }, 0.05 } end
model { "Marquee", legs("dark", 2.8, 0.2, 0.6, 0.1), box { "red", { 0, 0.5, 0 }, { 3, 1.22, 0.2 }, round = 0.05 }, box { "white", { 0, 0.65, -0.02 }, { 2.7, 0.8, 0.2 }, round = 0 },
    box { "dark", { 0, 1.12, -0.03 }, { 2, 0.14, 0.2 }, round = 0 }, box { "dark", { 0, 0.84, -0.03 }, { 1.3, 0.14, 0.2 }, round = 0 }, bulbs }

model { "Runway", box { "asphalt", { 0, -0.02, 0 }, { 6, 0, 7 } }, box { "marking", { 0, -0.015, 0 }, { 3, 0, 0.3 } } }
model { "Aeroplane", box { "white", { 0, 0.5, 0 }, { 1, 1, 5.4 }, round = 0.45 }, box { "red", { 0, 1.4, -0.7 }, { 7, 0.12, 1.2 }, round = 0.05 },
    box { "red", { 0, 1.1, 2.4 }, { 2.4, 0.08, 0.7 } }, box { "red", { 0, 1.2, 2.4 }, { 0.1, 1, 0.7 } }, box { "glass", { 0, 1.1, -1.6 }, { 0.8, 0.45, 0.8 }, round = 0.15 },
    box { "dark", { 0, 0.3, -2.75 }, { 0.14, 1.4, 0.05 } }, ball { "black", { -0.6, 0.25, -1 }, 0.25 }, ball { "black", { 0.6, 0.25, -1 }, 0.25 } }

-- ---- On the buildings themselves

model { "Pillar", box { "ground", { 0, 0, 0 }, { 1, 0, 1 } }, box { "stone", { 0, 0, 0 }, { 0.7, 0.2, 0.7 } }, box { "concrete", { 0, 0.2, 0 }, { 0.5, 1.8, 0.5 } }, box { "stone", { 0, 1.9, 0 }, { 0.7, 0.14, 0.7 } } }
model { "Logo", picture { { 0, 0, 0 }, { 0.55, 0.55 }, on = "white" } }
