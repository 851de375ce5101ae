local heroes, foes = { "🧙", "🧝", "🥷", "🧚", "🤴" }, { "🐉", "🧟", "🕷️", "🐺", "👹", "🦂" }
local lands = { { "#5d9450", "#79ad5e", "🌲" }, { "#c9a35c", "#dcbb7a", "🌴" }, { "#5b5568", "#6f687d", "🪨" }, { "#cfdde6", "#e6eef2", "🌲" } }

scenes(function(level, roll, add)
    local ground, light, plant = table.unpack(pick(lands, level // 2 + 1))
    add(level < 2 and box(0, 0, 320, 240, "#000000") or box(0, 0, 320, 240, ground))
    if level >= 4 then
        for row = 0, 7 do for column = 0, 9 do
            if roll(3) == 1 then add(box(column * 32, row * 32, 32, 32, light, level < 9 and 0 or 9)) end
        end end
    end
    -- a way, and water beside it
    local bend = 80 + roll(120)
    add(stroke(("M-10 170 C%g 170 %g 90 330 100"):format(bend, bend + 40), 30, level < 2 and "#cf5f50" or "#cfb07c"))
    if level >= 3 then add(stroke(("M%g -10 C%g 60 %g 60 %g 250"):format(bend + 90, bend + 50, bend + 140, bend + 110), 20, "#5c93c4")) end
    for i = 1, 5 + level // 2 do
        local x, y = (i * 67 + roll(40)) % 320, i % 2 == 0 and 60 + roll(20) or 205 + roll(30)
        add(figure(level, plant, x, y, 34))
    end
    if level >= 2 then add(figure(level, pick({ "🏰", "🏠", "⛺", "🏯" }, level), 50 + roll(30), 100, 56 + level)) end
    if level >= 8 then add(emoji { "🧰", 280, 130, 22 }, emoji { "🔥", 200, 190, 20 }) end
    if level >= 13 then add(glow(200, 185, 60, "#f2a65a"), glow(140, 130, 40, "#9fd3ff")) end
    add(figure(level, pick(heroes, roll(5)), 130, 165, 46), figure(level, pick(foes, roll(6)), 235, 150, 46 + level, true))

    if level > 5 and level % 2 == 1 then -- somebody speaks
        add(box(10, 184, 300, 48, "#1d2440", level < 8 and 0 or 8), box(13, 187, 294, 42, "#34406b", level < 8 and 0 or 6))
        add(letters { pick({ "The gate is closed!", "Have you any herbs?", "Beware of the cave.", "A fine sword, this." }, roll(4)), 160, 208,
            17, "#ffffff" })
    end
    add(bar(8, 8, 90, (40 + roll(60)) / 100, red, level))
    if level >= 4 then add(bar(8, 22, 70, (30 + roll(60)) / 100, blue, level)) end
    if level >= 10 then
        for slot = 0, 4 do
            add(box(196 + slot * 24, 8, 22, 22, "#00000088", 4), emoji { pick({ "⚔️", "🏹", "🧪", "📜", "🗝️" }, slot + 1), 207 + slot * 24, 19, 15 })
        end
    end
end)
