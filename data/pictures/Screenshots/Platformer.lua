local worlds = {
    { "#5c8fd6", "#cfe6f5", "#6fae5c", "#8a6a4a", "🌳" },
    { "#e08a4b", "#f8dfa8", "#dcb86a", "#b0844a", "🌵" },
    { "#394a9c", "#b679c0", "#7d6bb8", "#4a3f72", "🍄" },
    { "#7fb9d9", "#f4f1e8", "#f4f8fb", "#8fb4cc", "🌲" },
}
local heroes, enemies = { "🐸", "🦊", "🐵", "🐼", "🐱" }, { "🐌", "🦔", "🐢", "🦀", "👻" }

scenes(function(level, roll, add)
    local top, bottom, grass, soil, plant = table.unpack(pick(worlds, level // 2 + 1))
    add(sky(level, top, bottom))
    if level >= 7 then add(hills(150, 60, "#ffffff44", roll(60)), hills(175, 50, "#ffffff55", roll(60))) end
    if level >= 5 then add(emoji { "☁️", 40 + roll(80), 40, 50 }, emoji { "☁️", 200 + roll(80), 60, 36 }) end
    if level >= 12 then add(emoji { "☀️", 285, 36, 44 }) end

    local gap = 120 + roll(80)
    for _, ground in ipairs { { 0, gap }, { gap + 40, 320 } } do
        add(box(ground[1], 196, ground[2] - ground[1], 44, soil), box(ground[1], 196, ground[2] - ground[1], 10, grass))
        if level >= 8 then
            for x = ground[1] + 8, ground[2] - 8, 16 do add(disc(x, 206, 8, grass), box(x, 222, 6, 4, "#00000022")) end
        end
    end
    for i = 1, 2 + level // 7 do
        local x, y = 30 + (i * 95 + roll(40)) % 240, 150 - i * 30
        add(box(x, y, 60, 14, soil), box(x, y, 60, 5, grass))
        if level >= 2 then for coin = 0, 2 do add(emoji { "🪙", x + 12 + coin * 18, y - 12, 15 }) end end
    end
    if level >= 4 then add(figure(level, plant, 20 + roll(40), 198, 52), figure(level, plant, 280, 198, 40)) end
    add(figure(level, pick(enemies, roll(5)), gap + 80, 198, 30, true))
    add(figure(level, pick(heroes, roll(5)), 60 + roll(30), level % 3 == 0 and 170 or 198, 42))
    if level >= 14 then add(figure(level, "🏁", 300, 198, 40)) end
    add(score(level, level * 1250 + 300))
    if level >= 3 then for life = 0, 2 do add(emoji { "❤️", 270 + life * 18, 14, 15 }) end end
end)
