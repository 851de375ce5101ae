local places = {
    { "#7fa8c9", "#e6dcc4", "#b8a27c", "🏚️", "🛢️" }, { "#c97f5f", "#f2cf9a", "#a8764f", "🏛️", "🪨" },
    { "#3a4a6a", "#8a9ab8", "#5f6874", "🏢", "🚗" }, { "#5f8f7a", "#cfe2c0", "#5d7a48", "🛖", "🌴" },
}
local heroes, foes = { "🥷", "🦸", "🧝", "🧑‍🚀", "🤠" }, { "🧟", "🤖", "👽", "🧌", "🦖" }

scenes(function(level, roll, add)
    local top, bottom, ground, house, cover = table.unpack(pick(places, level + 1))
    add(sky(level, top, bottom, 110))
    if level >= 5 then add(hills(108, 36, "#00000022", roll(70))) end
    add(box(0, 102, 320, 138, level < 2 and "#6fae5c" or ground))
    if level >= 7 then add(gradient("#ffffff44", "#00000033", 0, 102, 320, 138)) end
    if level >= 9 then for i = -5, 5 do add(stroke(("M%g 102L%g 240"):format(160 + i * 22, 160 + i * 90), 1.2, "#00000022")) end end

    add(figure(level, house, 60 + roll(40), 118, 66), figure(level, house, 250 + roll(30), 114, 50))
    for i = 1, 2 + level // 5 do
        local x, y = 60 + (i * 83 + roll(40)) % 230, 126 + i * 10
        add(figure(level, pick(foes, roll(5)), x, y - 4, 26 + i * 5, true))
        if level >= 3 then add(figure(level, cover, x + 12, y + 4, 24 + i * 4)) end
    end
    if level >= 8 then add(stroke("M140 158L230 126", 2, "#f7e08a"), glow(232, 124, 22, "#f2a65a"), emoji { "💥", 232, 124, 22 }) end
    add(figure(level, pick(heroes, level), 112, 236, level < 4 and 96 or 116))
    add(stroke("M214 118h6M228 118h6M224 108v6M224 122v6", 2, white))

    add(bar(10, 10, 84, (20 + roll(80)) / 100, green, level))
    if level >= 6 then add(letters { ("%d / %d"):format(roll(30), 30 + roll(90)), 282, 224, 15, white }) end
    if level >= 10 then -- where everybody is
        add(disc(288, 32, 24, "#1d2440bb"), path("M288 24l5 12-5-3-5 3z", white))
        for _ = 1, 4 do add(disc(272 + roll(32), 16 + roll(30), 2.2, red)) end
    end
end)
