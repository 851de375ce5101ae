local halls = { -- ceiling, floor, wall, its shade
    { "#2a2f3c", "#5a5048", "#8a6f5a", "#6b5545" }, { "#1c2a24", "#3f4f42", "#5f8a72", "#466856" },
    { "#241c30", "#4a3a4a", "#8a5f7a", "#6a475d" }, { "#30363f", "#70757c", "#a8b0b8", "#848c96" },
}
local monsters = { "👹", "👾", "🧟", "🤖", "👽", "🕷️", "🦂" }

scenes(function(level, roll, add)
    local ceiling, floor, wall, shade = table.unpack(pick(halls, level + 1))
    add(box(0, 0, 320, 110, ceiling), box(0, 110, 320, 130, level < 2 and "#5ec4bf" or floor))
    if level >= 8 then add(gradient("#00000088", "#00000000", 0, 112, 320, 100), gradient("#00000000", "#00000088", 0, 0, 320, 104)) end

    if level < 14 then -- a corridor
        add(box(110, 72, 100, 74, "#14121f"))
        for i = 0, 2 do
            local near, far = i * 37, i * 37 + 35
            local top, below = 20 + near * 0.47, 200 - near * 0.49
            local topFar, belowFar = 20 + far * 0.47, 200 - far * 0.49
            local color = i % 2 == 0 and wall or shade
            add(path(("M%g %gL%g %gV%gL%g %gz"):format(near, top, far, topFar, belowFar, near, below), color))
            add(path(("M%g %gL%g %gV%gL%g %gz"):format(320 - near, top, 320 - far, topFar, belowFar, 320 - near, below), color))
            if level >= 7 then for k = 1, 4 do
                local a, b = top + (below - top) * k / 5, topFar + (belowFar - topFar) * k / 5
                add(stroke(("M%g %gL%g %gM%g %gL%g %g"):format(near, a, far, b, 320 - near, a, 320 - far, b), 1, "#00000055"))
            end end
        end
        if level >= 9 then add(glow(55, 70, 44, "#f2c66a"), glow(265, 70, 44, "#f2c66a"), emoji { "🔥", 55, 74, 18 }, emoji { "🔥", 265, 74, 18 }) end
    else -- out in the open
        add(gradient(pick({ "#c98f6a", "#5c7fa8", "#4a3a6a" }, level), "#f0dcc0", 0, 0, 320, 122), emoji { "🏢", 90, 96, 70 }, emoji { "🏬", 230, 100, 56 })
        add(figure(level, "🚧", 60, 160, 40), figure(level, "🛢️", 265, 170, 50), figure(level, "🌳", 300, 140, 60), glow(230, 60, 80, "#fff0c0"))
    end

    for i = 1, 1 + level // 7 do
        add(figure(level, pick(monsters, roll(7)), 160 + (i - 1) * (i % 2 == 0 and -52 or 46), 150 + (i == 1 and 18 or 0), i == 1 and 62 + level or 40))
    end
    if level >= 4 then add(emoji { "💥", 178, 122, 24 + level }) end

    -- one's own hand
    add(path("M176 240l-8-52h30l14 52z", level < 5 and "#a3a3ad" or "#3f4654"), path("M172 190h22l3 12h-26z", level < 5 and white or "#5c6678"))
    if level >= 6 then add(path("M184 240c2-22 32-24 44 0z", "#e0b090"), stroke("M183 186v-10", 7, "#2a2f3c")) end
    add(stroke("M160 104v8M160 120v8M148 116h8M164 116h8", 2, level < 3 and white or "#c8f5c0"))

    if level < 9 then
        add(box(0, 214, 320, 26, "#5c5c68"), box(4, 218, 70, 18, "#23263b"), box(246, 218, 70, 18, "#23263b"), emoji { "😠", 124, 227, 24 })
        add(box(8, 224, 20 + roll(40), 7, red), box(250, 224, 20 + roll(40), 7, yellow))
    else
        add(emoji { "❤️", 18, 224, 15 }, letters { tostring(roll(100)), 42, 224, 17, white }, letters { roll(30) .. " / 90", 282, 224, 17, white })
    end
end)
