local invaders, rocks = { "👾", "🛸", "👽", "🦑", "🦠" }, { "🪨", "☄️", "🌑" }

scenes(function(level, roll, add)
    add(sky(level, "#0c0f26", pick({ "#3a2a66", "#14405a", "#5a2447" }, level)))
    if level >= 11 then add(glow(roll(320), roll(140), 110, pick({ "#7d6bb8", "#3f8f8a", "#cf5f50" }, level))) end
    for _ = 1, 12 + level * 3 do
        local size = level < 5 and 4 or 1 + roll(3) * 0.6
        add(box(roll(320), roll(220), size, size, "#f4f1e8"))
    end
    if level >= 6 then add(emoji { pick({ "🪐", "🌍", "🌕" }, level), 40 + roll(240), 50 + roll(50), 40 + level * 3 }) end

    if level % 3 < 2 then -- rows of invaders
        local columns = level < 3 and 5 or 7
        for row = 0, level < 3 and 1 or 2 do
            for column = 0, columns - 1 do
                if roll(6) > 1 then
                    add(emoji { pick(invaders, row + level), 45 + column * 230 / (columns - 1), 48 + row * 34, level < 3 and 36 or 26 })
                end
            end
        end
        for i = 0, 2 do add(box(50 + i * 95, 180, 30, 10, green), box(54 + i * 95, 174, 22, 6, green)) end
    else
        for i = 1, 6 do add(emoji { pick(rocks, i), 20 + (i * 53 + roll(30)) % 290, 40 + roll(110), 22 + roll(26) }) end
        add(emoji { pick(invaders, level), 230, 80, 54 })
    end
    local x = 60 + roll(200)
    if level >= 10 then add(glow(x, 150, 26, "#e9c95c"), glow(x, 226, 24, "#e08a4b")) end
    add(box(x - 2, 130, 4, 26, "#e9c95c"), box(x - 2, 92, 4, 18, "#e9c95c"))
    add(emoji { "🚀", x, 210, level < 3 and 46 or 36 })
    if level >= 5 then add(emoji { "💥", 40 + roll(240), 60 + roll(60), 24 + level }) end
    add(score(level, 10 + level * 1990))
end)
