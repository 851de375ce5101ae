-- Chairs for desks and tables; they stand in the origin and face z
function castors(material)
    local all = {}
    for i = 0, 4 do all[#all + 1] = turned_by(i * 72 + 36, box { material, { 0, 0.025, 0.12 }, { 0.055, 0.045, 0.26 }, round = 0.015 }) end
    return all
end
function swivel_chair(colour, arms)
    return {
        castors("dark"), tube { "steel", { 0, 0.06, 0 }, 0.03, 0.32 },
        box { colour, { 0, 0.36, 0 }, { 0.46, 0.09, 0.44 }, round = 0.04 },
        box { "dark", { 0, 0.38, -0.25 }, { 0.07, 0.34, 0.03 } },
        box { colour, { 0, 0.54, -0.23 }, { 0.42, 0.42, 0.07 }, round = 0.035, turn = { -6, 0, 0 } },
        arms and { box { "dark", { -0.25, 0.44, 0 }, { 0.04, 0.16, 0.04 } }, box { "dark", { 0.25, 0.44, 0 }, { 0.04, 0.16, 0.04 } },
                   box { "dark", { -0.25, 0.59, 0.02 }, { 0.06, 0.035, 0.28 } }, box { "dark", { 0.25, 0.59, 0.02 }, { 0.06, 0.035, 0.28 } } } or {},
    }
end
function wooden_chair(wood, seat)
    return {
        legs(wood, 0.42, 0.4, 0.4, 0.045), box { seat or wood, { 0, 0.39, 0 }, { 0.44, 0.05, 0.42 } },
        box { wood, { -0.18, 0.42, -0.19 }, { 0.045, 0.46, 0.045 } }, box { wood, { 0.18, 0.42, -0.19 }, { 0.045, 0.46, 0.045 } },
        box { wood, { 0, 0.72, -0.19 }, { 0.4, 0.14, 0.035 } }, box { wood, { 0, 0.55, -0.19 }, { 0.36, 0.06, 0.03 } },
    }
end

