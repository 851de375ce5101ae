local balls = { "⚾", "🎾", "🏐", "🔴", "🟡" }
local walls = { red, orange, yellow, green, teal, blue, violet }

-- A paddle, a ball and a wall to break.
local function breakout(level, roll, add)
    local rows, columns = level < 4 and 3 or 5, level < 4 and 7 or 10
    local top = level < 2 and 56 or 34 -- below the points, which early machines write large
    for row = 0, rows - 1 do
        for column = 0, columns - 1 do
            if roll(6) > 1 then
                local width, x, y = 300 / columns, 10 + column * 300 / columns, top + row * 16
                add(box(x, y, width - 4, 12, pick(walls, row + level), level < 8 and 0 or 3))
                if level >= 8 then add(box(x + 2, y + 2, width - 8, 3, "#ffffff66", 1)) end
            end
        end
    end
    local x = 60 + roll(180)
    if level >= 10 then add(glow(x, 150, 30, "#ffffff")) end
    add(level < 3 and box(x - 5, 145, 10, 10, white) or emoji { pick(balls, level), x, 150, 20 })
    add(box(x - 30, 214, 64, 11, level < 5 and white or orange, level < 8 and 0 or 5))
end

-- A marble on a board with holes.
local function marble(level, roll, add)
    add(box(14, 30, 292, 200, "#b98b5e", level < 8 and 0 or 12), box(22, 38, 276, 184, "#dcb98a", level < 8 and 0 or 8))
    for i = 1, 6 do add(disc(10 + i * 43, 60 + roll(140), 11, "#3a2a1e")) end
    for i = 1, 5 do add(box(20 + i * 46, i % 2 == 0 and 38 or 110, 8, 112, "#94704f", level < 8 and 0 or 3)) end
    add(figure(level, "🎯", 276, 214, 30), emoji { level < 8 and "🔴" or "🔮", 42, 190, 26 })
end

-- Fruit that wants to be caught.
local function catch(level, roll, add)
    for i = 1, 5 + level // 3 do
        add(emoji { pick({ "🍎", "🍌", "🍐", "💣", "🍒", "🥥" }, i), (i * 61 + roll(40)) % 300 + 10, 40 + roll(120), 30 })
    end
    add(box(0, 210, 320, 30, level < 3 and "#6fae5c" or "#79ad5e"), figure(level, "🧺", 100 + roll(120), 222, 56))
end

scenes(function(level, roll, add)
    add(sky(level, pick({ "#34406b", "#3f6f8a", "#6b4f7a" }, level), pick({ "#7d8ac4", "#9fd3d8", "#dcb0d0" }, level)))
    pick({ breakout, marble, catch }, level + 1)(level, roll, add)
    add(score(level, level * 420 + 90))
    if level >= 9 then add(bar(220, 10, 90, roll(100) / 100, green, level)) end
end)
