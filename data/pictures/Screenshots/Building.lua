-- A town of blocks, seen from above at an angle.
local roofs = { { "#cf7a5f", "#a85a45", "#8a4636" }, { "#8fb0cf", "#6a8cae", "#50708f" }, { "#e6cf8f", "#c4a866", "#a08548" }, { "#c9cdd6", "#a0a6b4", "#7c8392" }, { "#9fc9b8", "#72a08e", "#547d6d" } }

local function block(x, y, side, tall, colors, level, add)
    local half = side / 2
    add(path(("M%g %gl%g %gv%gl%g %gz"):format(x - side, y - tall, side, half, tall, -side, -half), colors[2]))
    add(path(("M%g %gl%g %gv%gl%g %gz"):format(x + side, y - tall, -side, half, tall, side, -half), colors[3]))
    add(path(("M%g %gl%g %g %g %g %g %gz"):format(x, y - tall - half, side, half, -side, half, -side, -half), colors[1]))
    if level >= 8 then -- windows
        for floor = 8, tall - 5, 10 do
            for i = 1, 2 do
                local lit = (floor + i + x) % 3 < 1 and level >= 12 and "#f7e08acc" or "#ffffff55"
                add(path(("M%g %gl5 2.5v5l-5-2.5z"):format(x - side + i * side / 3, y - tall + floor + i * side / 6 - 4), lit))
            end
        end
    end
end

scenes(function(level, roll, add)
    add(box(0, 0, 320, 240, level < 2 and "#000000" or "#86ad68"))
    local side = level < 4 and 34 or 26
    local count = level < 4 and 4 or 6
    for sum = 0, count * 2 - 2 do
        for column = math.max(0, sum - count + 1), math.min(sum, count - 1) do
            local row = sum - column
            local x, y = 160 + (column - row) * side, 36 + sum * side / 2
            local street = level >= 2 and (column == count // 2 or row == count // 2)
            add(path(("M%g %gl%g %g %g %g %g %gz"):format(x, y - side / 2, side, side / 2, -side, side / 2, -side, -side / 2),
                street and "#6a6e7a" or (column + row) % 2 == 0 and "#93b974" or "#9cc07c"))
            local what = roll(10)
            if street then
                if what == 1 and level >= 5 then add(emoji { pick({ "🚗", "🚌", "🚕" }, roll(3)), x, y - 3, 16 }) end
            elseif what <= 6 then block(x, y + 2, side * 0.72, 10 + roll(14 + level * 2), pick(roofs, roll(5)), level, add)
            elseif what == 7 and level >= 3 then add(figure(level, pick({ "🏗️", "⛲", "🏟️", "🎡" }, level), x, y + 8, side * 1.3))
            elseif what <= 9 then add(figure(level, "🌳", x - 5, y + 6, 24), figure(level, "🌳", x + 8, y + 9, 20)) end
        end
    end
    if level >= 9 then
        add(box(6, 6, 110, 20, "#23263bcc", 6), emoji { "👥", 18, 16, 13 }, letters { tostring(level * level * 130), 44, 16, 12, white },
            emoji { "😊", 72, 16, 13 }, letters { 50 + roll(49) .. "%", 96, 16, 12, white })
        for i = 0, 5 do add(box(80 + i * 28, 212, 24, 24, "#23263bcc", 5), emoji { pick({ "🏠", "🏢", "🛣️", "⚡", "💧", "🌳" }, i + 1), 92 + i * 28, 224, 16 }) end
    else
        add(score(level, 100 + level * 420))
    end
end)
