local arenas = {
    { "#c9706a", "#f5c99a", "#8a5f4a", "⛩️", "🏮" }, { "#34406b", "#7d6bb8", "#4a4258", "🏢", "🚦" },
    { "#5fa9a0", "#e0f0c8", "#6f8f4a", "🌋", "🌴" }, { "#4a3a5a", "#a0687a", "#5a4a52", "🏛️", "🔥" },
}
local fighters = { "🥷", "🤺", "🧟", "🧞", "🤖", "🦹", "🧌", "🦍", "🧛", "🐻" }

scenes(function(level, roll, add)
    local top, bottom, floor, back, lamp = table.unpack(pick(arenas, level + 1))
    add(sky(level, top, bottom, 180))
    if level >= 2 then add(figure(level, back, 160, 178, 110)) end
    if level >= 5 then add(figure(level, lamp, 30, 178, 52), figure(level, lamp, 290, 178, 52)) end
    if level >= 9 then
        for i = 0, 14 do add(emoji { pick({ "🧑", "👩", "🧔", "👱", "👵" }, roll(5)), 12 + i * 21, 168 + roll(8), 24 }) end
    end
    add(box(0, 176, 320, 64, level < 2 and "#6fae5c" or floor))
    if level >= 7 then
        add(gradient("#ffffff33", "#00000033", 0, 176, 320, 64))
        for i = -4, 4 do add(stroke(("M%g 176L%g 240"):format(160 + i * 40, 160 + i * 70), 1.5, "#00000033")) end
    end
    local one = roll(10)
    local other = (one + roll(8)) % 10 + 1
    add(figure(level, fighters[one], 110, 222, level < 4 and 92 or 100), figure(level, fighters[other], 215, 222, level < 4 and 92 or 100, true))
    if level >= 10 then add(glow(162, 140, 60, "#f2c66a")) end
    if level >= 3 then add(emoji { level % 2 == 0 and "💥" or "⚡", 162, 140, 36 + level }) end

    add(bar(10, 10, 130, (20 + roll(80)) / 100, yellow, level), bar(180, 10, 130, (20 + roll(80)) / 100, yellow, level))
    if level >= 5 then add(disc(160, 15, 13, ink), letters { tostring(10 + roll(80)), 160, 15, 13, white }) end
    if level >= 8 and level % 3 == 0 then add(letters { "FIGHT!", 161, 73, 44, ink }, letters { "FIGHT!", 160, 70, 44, "#f2c66a" }) end
end)
