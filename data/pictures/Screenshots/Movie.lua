local films = { -- light, dark, who, where
    { "#c9a06a", "#5a3a2a", "🤠", "🌵" }, { "#5c7fa8", "#14203a", "🕵️", "🏢" }, { "#a86a7a", "#3a1c2a", "🧛", "🏰" },
    { "#7aa89a", "#1c3a3a", "🧑‍🚀", "🪐" }, { "#d8b8a0", "#6a4a5a", "👰", "⛪" }, { "#8f9a5f", "#2a3018", "👮", "🚓" },
}
local words = { "Where were you last night?", "We have ten minutes.", "Don't open that door.", "I never liked this town." }

scenes(function(level, roll, add)
    local light, dark, who, where = table.unpack(pick(films, level + 1))
    add(level < 6 and box(0, 0, 320, 240, dark) or gradient(light, dark))
    add(emoji { where, level % 2 == 0 and 235 or 85, 105, level < 4 and 110 or 130, alpha = level < 5 and 1 or 0.75 })
    if level >= 8 then add(glow(level % 2 == 0 and 250 or 70, 70, 120, "#ffe8b8")) end
    if level >= 11 then for _ = 1, 10 do add(disc(roll(320), 30 + roll(150), 4 + roll(12), "#ffffff18")) end end

    local x = level % 2 == 0 and 105 or 215
    if level >= 4 then add(path(("M%g 240c0-46 26-56 62-56s62 10 62 56z"):format(x - 62), "#1d1a24")) end
    add(emoji { who, x, 118, level < 4 and 130 or 140, flip = level % 2 == 1 })
    if level >= 9 then add(emoji { pick({ "👩", "🧔", "👱", "👵" }, level), level % 2 == 0 and 285 or 35, 168, 70, alpha = 0.9 }) end

    -- wide pictures on narrow screens
    add(box(0, 0, 320, 26, "#000000"), box(0, 196, 320, 44, "#000000"))
    if level < 5 then
        add(box(40, 206, 90, 12, white), box(190, 206, 90, 12, white))
    else
        local said = pick(words, roll(4))
        add(letters { said, 161, 184, 15, "#000000" }, letters { said, 160, 183, 15, white })
        for i = 0, 1 do
            add(box(20 + i * 145, 202, 135, 26, level < 9 and blue or "#ffffff28", level < 9 and 0 or 13))
            add(letters { pick({ "Tell the truth", "Lie", "Say nothing", "Run away", "Trust her", "Call for help" }, level + i * 3), 88 + i * 145, 215, 14, white })
        end
    end
end)
