local lands = { { "#c9a86a", "#b8955a", "🌵" }, { "#6f9a58", "#628a4c", "🌲" }, { "#b8c4cc", "#a8b6c0", "🪨" }, { "#7a6a74", "#6c5d68", "🌋" } }
local armies = { { "🚜", "🚚", "🏭" }, { "🤖", "🛸", "🛰️" }, { "🐎", "🏹", "🏰" }, { "🐜", "🪲", "🍄" } }

scenes(function(level, roll, add)
    local ground, dark, plant = table.unpack(pick(lands, level // 3 + 1))
    local quick, strong, base = table.unpack(pick(armies, level + 1))
    add(box(0, 0, 320, 240, level < 2 and "#000000" or ground))
    if level >= 3 then for _ = 1, 16 do add(disc(roll(250), roll(240), 10 + roll(26), dark)) end end
    if level >= 6 then add(stroke(("M-10 %g C80 90 130 200 260 %g"):format(60 + roll(80), 100 + roll(80)), 22, "#5c93c4")) end
    for _ = 1, 5 + level // 3 do add(figure(level, plant, 14 + roll(210), 40 + roll(190), 26)) end
    add(figure(level, base, 50, 86, 64), figure(level, base, 200, 220, 56, true))

    for i = 1, 4 + level // 2 do -- mine are chosen
        local x, y = 70 + i % 4 * 26 + roll(6), 120 + i // 4 * 24 + roll(6)
        if level >= 3 then add(stroke(("M%g %ga11 5 0 1 0 .1 0"):format(x, y - 6), 1.8, "#8fe07a")) end
        add(figure(level, i % 2 == 0 and quick or strong, x, y, 21))
        if level >= 8 then add(box(x - 9, y - 25, 18, 3, "#00000088"), box(x - 9, y - 25, 6 + roll(12), 3, "#8fe07a")) end
    end
    for i = 1, 3 + level // 4 do add(figure(level, i % 2 == 0 and quick or strong, 195 + i % 3 * 22, 90 + i * 15, 21, true)) end
    for i = 1, level // 3 do
        add(glow(170 + roll(20), 90 + i * 14, 16, "#f2a65a"), emoji { "💥", 168 + roll(24), 90 + i * 14, 18 })
    end

    -- the map and what can be built
    add(box(252, 0, 68, 240, "#2a2f3c"), box(257, 6, 58, 50, level < 4 and "#6fae5c" or dark))
    for _ = 1, 12 do add(box(259 + roll(50), 8 + roll(42), 4, 4, roll(2) == 1 and "#8fe07a" or red)) end
    for i = 0, level < 4 and 3 or 7 do
        local x, y = 258 + i % 2 * 29, 64 + i // 2 * 32
        add(box(x, y, 27, 28, "#454c60", level < 8 and 0 or 4), emoji { pick({ base, quick, strong, "⚡", "🧱", "🔧", "📡", "💣" }, i + 1), x + 13.5, y + 14, 20 })
    end
    if level >= 7 then add(letters { tostring(roll(90) * 50), 286, 208, 14, "#f2d98a" }) end
end)
