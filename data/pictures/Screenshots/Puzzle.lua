local gems = { { "💎", "🍎", "⭐", "🍀", "🔶", "🍇" }, { "🍊", "🍓", "🥝", "🫐", "🍋", "🍒" }, { "🐠", "🐙", "🦀", "🐚", "🐳", "🐡" } }
local colors = { red, yellow, green, blue, violet, orange }

-- Blocks that fall into a well.
local function well(level, roll, add)
    add(box(98, 10, 124, 220, "#10101c"), box(102, 10, 116, 216, "#23263b"))
    for row = 0, 17 do
        for column = 0, 9 do
            if row > 11 - column % 3 and roll(7) > 1 or row < 3 and column > 3 and column < 6 then
                local color, x, y = pick(colors, (column // 2 + row // 2 * 3 + level) % 6 + 1), 103 + column * 11.4, 14 + row * 11.7
                add(box(x, y, 10.6, 10.9, color, level < 8 and 0 or 2))
                if level >= 6 then add(box(x + 1, y + 1, 8.6, 3, "#ffffff66", 1)) end
            end
        end
    end
    add(box(236, 30, 66, 60, "#23263b"), box(252, 48, 12, 12, red), box(264, 48, 12, 12, red), box(264, 60, 12, 12, red), box(276, 60, 12, 12, red))
end

-- Things that want to stand in a row.
local function board(level, roll, add)
    local count = level < 4 and 5 or level < 12 and 7 or 8
    local side, set = 200 / count, pick(gems, level)
    add(box(92, 16, 208, 208, "#00000055", level < 8 and 0 or 12))
    for row = 0, count - 1 do
        for column = 0, count - 1 do
            local x, y, kind = 96 + column * side, 20 + row * side, roll(6)
            if level >= 5 then add(box(x + 1, y + 1, side - 2, side - 2, (row + column) % 2 == 0 and "#ffffff22" or "#ffffff38", 4)) end
            add(level < 2 and box(x + 3, y + 3, side - 6, side - 6, pick(colors, kind)) or
                emoji { set[kind], x + side / 2, y + side / 2, side * 0.82 })
        end
    end
    if level >= 11 then add(glow(96 + side * 2.5, 20 + side * 3.5, side * 1.6, "#ffffff"), emoji { "✨", 96 + side * 2.5, 20 + side * 3.5, side }) end
end

scenes(function(level, roll, add)
    add(sky(level, pick({ "#4f5fa8", "#3f8f8a", "#a85f8f", "#7a6b4f" }, level), pick({ "#a8b8ec", "#c9e6dd", "#f3cfdf", "#e6d3a8" }, level)))
    if level >= 9 then for _ = 1, 9 do add(disc(roll(320), roll(240), 10 + roll(30), "#ffffff22")) end end
    if level % 2 == 0 then well(level, roll, add) else board(level, roll, add) end
    add(score(level, level * 730 + 120))
    if level >= 7 then add(emoji { pick({ "🦉", "🐧", "🧑‍🚀", "🐻" }, level), 46, 190, 62 }, bar(12, 34, 70, roll(100) / 100, yellow, level)) end
end)
