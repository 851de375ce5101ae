local places = { -- sky, ground, what stands there
    { "#3a4a7a", "#c98fa0", "#4f6a4a", { "🏚️", "🌲", "🌲" } },
    { "#7fb9d9", "#e6f0f2", "#dcc48a", { "⛵", "🌴", "🏝️" } },
    { "#2a2440", "#5c4a78", "#4a4258", { "🏰", "🪦", "🌳" } },
    { "#e0a070", "#f5dfb0", "#c09058", { "🛕", "🌵", "🐪" } },
    { "#5a6a7a", "#a8b4bc", "#6a707a", { "🏢", "🚏", "🚕" } },
}
local heroes, others = { "🕵️", "🧑‍🚀", "🤠", "🧕", "🧑‍🎨" }, { "👴", "🧛", "🧜", "🦜", "👩‍🍳" }

scenes(function(level, roll, add)
    local top, bottom, ground, things = table.unpack(pick(places, level + 1))
    local floor = level < 12 and 176 or 200
    add(sky(level, top, bottom, floor))
    if level >= 6 then add(hills(130, 50, "#ffffff22", roll(70)), emoji { pick({ "🌕", "☀️", "⛅" }, level), 250, 36, 36 }) end
    add(box(0, 140, 320, 100, level < 2 and "#6fae5c" or ground))
    if level >= 8 then add(gradient("#ffffff33", "#00000022", 0, 140, 320, 100)) end
    for i, thing in ipairs(things) do
        add(figure(level, thing, pick({ 70, 170, 275 }, i), 148 + i * 4, i == 1 and 92 or 60))
    end
    if level >= 13 then add(glow(70, 120, 70, "#f2c66a")) end
    add(figure(level, pick(heroes, level), 130, floor - 2, 54), figure(level, pick(others, roll(5)), 215, floor - 2, 50, true))

    if level < 12 then -- words to choose from, and what was found
        add(box(0, 178, 320, 62, "#14121f"))
        for i = 0, 5 do
            local x, y = 40 + i % 3 * 62, 196 + i // 3 * 24
            if level < 5 then add(box(x - 24, y - 5, 30 + roll(16), 8, level < 2 and white or teal))
            else add(letters { pick({ "Look", "Take", "Use", "Talk", "Open", "Give" }, i + 1), x, y, 15, "#9fd3c8" }) end
        end
        for i = 0, 2 do add(emoji { pick({ "🗝️", "🕯️", "📜", "🔍", "💰" }, level + i), 224 + i * 34, 208, 26 }) end
    else
        add(box(60, 10, 200, 28, "#000000aa", 10))
        add(letters { pick({ "Who turned off the light?", "The map is incomplete.", "I have seen you before." }, roll(3)), 160, 24, 14, white })
        for i = 0, 3 do add(disc(30 + i * 32, 222, 14, "#00000088"), emoji { pick({ "🗝️", "🕯️", "📜", "🔍" }, i + 1), 30 + i * 32, 222, 18 }) end
    end
end)
