local trades = { { "🏭", "🚂", "📦" }, { "🍔", "🛵", "🥤" }, { "🏨", "🚕", "🧳" }, { "🛢️", "🚢", "⛽" }, { "🎡", "🍭", "🎟️" } }

scenes(function(level, roll, add)
    local building, vehicle, ware = table.unpack(pick(trades, level + 1))
    add(sky(level, "#7fb9d9", "#eef4ea", 150), box(0, 120, 320, 120, level < 2 and "#000000" or "#9cbf7a"))
    if level >= 6 then add(hills(124, 36, "#8fb8a0", roll(60)), box(0, 122, 320, 120, "#9cbf7a")) end

    -- the firm grows
    for i = 0, 1 + level // 4 do
        add(figure(level, building, 44 + i * 56, 136 + i % 2 * 16, level < 3 and 60 or 54))
    end
    add(box(0, 160, 320, 22, "#5c5c68"))
    if level >= 4 then for i = 0, 10 do add(box(i * 32, 170, 16, 2, white)) end end
    for i = 0, 1 + level // 5 do add(figure(level, vehicle, 30 + (i * 90 + roll(40)) % 280, 178, 32)) end
    for i = 0, 2 + level // 3 do add(figure(level, ware, 16 + i * 24, 202, 20)) end

    -- the books
    local x, y, width, height = 190, 26, 122, 82
    if level < 9 then add(box(x, y, width, height, level < 2 and "#5ec4bf" or "#34406b"))
    else add(box(x + 2, y + 4, width, height, "#00000033", 8), box(x, y, width, height, "#fdfaf4", 8), box(x, y, width, 15, teal, 6)) end
    local line, value = "", 40
    for i = 0, 7 do
        value = math.max(8, math.min(54, value + roll(25) - 14))
        if level < 6 or level % 2 == 0 then add(box(x + 10 + i * 13, y + height - 6 - value, 9, value, pick({ green, blue, orange }, level // 2)))
        else line = line .. (i == 0 and "M" or "L") .. (x + 12 + i * 14) .. " " .. (y + height - 8 - value) end
    end
    if line ~= "" then add(stroke(line, 3.5, red)) end

    add(box(0, 212, 320, 28, "#23263b"), emoji { "💰", 20, 226, 20 })
    if level >= 7 then
        add(letters { ("%d,%d00 $"):format(10 + roll(80) * (level + 1), roll(9)), 80, 226, 15, "#f2d98a" })
        for i = 0, 3 do add(box(180 + i * 34, 215, 28, 22, "#3d4a6b", 5), emoji { pick({ "👷", "🏗️", "📈", "🤝" }, i + 1), 194 + i * 34, 226, 16 }) end
    else
        add(score(level, 500 + level * 830))
    end
end)
