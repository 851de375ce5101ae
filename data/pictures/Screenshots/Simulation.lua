-- From the cockpit: the horizon, what lies ahead, and the instruments.
local function cockpit(level, roll, add)
    local tilt = roll(40) - 20
    add(path(("M0 %gL320 %gV240H0z"):format(120 + tilt, 120 - tilt), level < 2 and "#6fae5c" or pick({ "#79ad5e", "#4a7fa8", "#cfb07c" }, level)))
    if level >= 5 then
        for i = 0, 7 do add(path(("M%g %gl30 8-14 12-34-6z"):format(i * 44, 130 + i % 3 * 16 + tilt * (1 - i / 4)), "#ffffff22")) end
        add(emoji { "☁️", 50 + roll(60), 50, 60 }, emoji { "☁️", 220 + roll(60), 40, 40 })
    end
    if level >= 8 then add(emoji { pick({ "🏔️", "🗼", "🏢" }, level), 90 + roll(140), 108, 40 }) end
    if level >= 3 then add(emoji { pick({ "✈️", "🚁", "🎈" }, level), 200 + roll(60), 70, 26 }) end
    add(stroke("M130 100h20l10 10 10-10h20", 3, level < 4 and white or green))
end

-- From the driver's seat.
local function road(level, roll, add)
    add(box(0, 110, 320, 130, level < 2 and "#6fae5c" or "#8fae6a"), path("M146 110h28l120 130H26z", "#5c5c68"))
    for i = 0, 4 do add(path(("M%g %gh%gl2 %gh-%gz"):format(159 - i, 116 + i * i * 6, 2 + i * 2, 4 + i * 3, 6 + i * 2), white)) end
    for i = 0, 2 + level // 5 do
        local size = 30 + i * 16
        add(figure(level, pick({ "🌳", "🏠", "🌲", "⛽" }, i + level), 120 - i * 38, 122 + i * 13, size))
        add(figure(level, pick({ "🌲", "🏡", "🚏", "🌳" }, i + level), 200 + i * 38, 122 + i * 13, size))
    end
    add(figure(level, pick({ "🚚", "🚜", "🚌", "🚗" }, level), 172, 140, 34))
end

scenes(function(level, roll, add)
    add(sky(level, "#5c8fd6", "#dcecf5"))
    if level % 2 == 0 then cockpit(level, roll, add) else road(level, roll, add) end

    local rounded = level < 8 and 0 or 16
    add(box(-10, 178, 340, 80, "#23263b", rounded), box(-10, 182, 340, 80, level < 4 and "#5c5c68" or "#34384e", rounded))
    if level >= 11 then add(gradient("#ffffff22", "#00000000", 0, 184, 320, 20)) end
    for i = 0, level < 4 and 2 or 4 do
        local x, turn = level < 4 and 60 + i * 100 or 36 + i * 62, roll(100) / 100 * 4 - 2
        add(disc(x, 212, 22, "#14121f"), disc(x, 212, 19, level < 4 and "#10101c" or "#e6e2d4"))
        add(stroke(("M%g 212L%g %g"):format(x, x + math.sin(turn) * 15, 212 - math.cos(turn) * 15), 3, red), disc(x, 212, 3, ink))
    end
    if level >= 10 then add(box(136, 186, 48, 14, "#1d3a2a", 3), letters { tostring(80 + roll(120)), 160, 193, 11, "#8fe0a0" }) end
    if level >= 4 and level % 2 == 1 then add(stroke("M250 260a90 70 0 0 0-180 0", 11, "#14121f")) end
end)
