local pieces, towns = { "🐎", "🏹", "🛡️", "🐘", "⚔️" }, { "🏰", "🏯", "🏘️", "⛺" }

scenes(function(level, roll, add)
    add(box(0, 0, 320, 240, level < 2 and "#000000" or "#4a7fa8"))
    -- land in hexagons, or in squares on the first machines
    local side = level < 4 and 36 or 30
    for row = 0, 8 do
        for column = -1, 10 do
            local x, y = column * side + (row % 2) * side / 2 + 14, row * side * 0.84 + 10
            local land = (x - 160) ^ 2 / 26000 + (y - 120) ^ 2 / 14000 + roll(30) / 100 < 1
            if land then
                local color = pick({ "#6fae5c", "#79b565", "#8fbf6a", "#d2bd78", "#5d9450" }, roll(5))
                if level < 4 then add(box(x - side / 2, y - side / 2, side - 2, side - 3, color))
                else
                    local half, tall = side / 2 - 0.6, side * 0.56
                    if level >= 10 then add(path(("M%g %gl%g %gv%gl%g %gl%g %gv%gz"):format(x, y - tall + 5, half, tall / 2, tall, -half, tall / 2, -half, -tall / 2, -tall), "#00000044")) end
                    add(path(("M%g %gl%g %gv%gl%g %gl%g %gv%gz"):format(x, y - tall, half, tall / 2, tall, -half, tall / 2, -half, -tall / 2, -tall), color))
                end
                local what = roll(14)
                if what <= 2 then add(emoji { what == 1 and "🌲" or "⛰️", x, y - 3, side * 0.7 })
                elseif what == 3 then add(figure(level, pick(towns, level), x, y + 10, side * 0.95))
                elseif what <= 6 then
                    local mine = x < 160
                    if level >= 4 then add(disc(x, y + 4, side * 0.38, mine and "#4a7fb5" or "#cf5f50")) end
                    add(emoji { pick(pieces, roll(5)), x, y + 2, side * 0.66, flip = not mine })
                end
            end
        end
    end
    if level >= 9 then
        add(box(0, 214, 320, 26, "#2a2f3cdd"), emoji { "💰", 20, 227, 16 }, emoji { "🌾", 90, 227, 16 }, emoji { "⚒️", 160, 227, 16 })
        for i = 0, 2 do add(letters { tostring(roll(90) * 10), 48 + i * 70, 227, 13, white }) end
        add(box(254, 217, 60, 20, green, 5), letters { "End turn", 284, 227, 11, white })
    else
        add(score(level, 1000 + level * 65))
    end
end)
