-- The three stands of the trade fair, each with more screens and a larger crowd than the one before.
local bright = { red, yellow, teal, blue, violet, orange }

for size = 1, 3 do
    local width, top = 50 + size * 58, 74 - size * 16
    local left = 128 - width / 2
    local parts = { box(0, 0, 256, 160, "#2d2747", 12), box(0, 124, 256, 36, "#433a63", 12) }
    local function add(...) for _, part in ipairs { ... } do parts[#parts + 1] = part end end

    for i = 0, 12 do add(path(("M%d 2h16l-8 13z"):format(i * 19 + 6), bright[i % 6 + 1])) end
    for i = 2, size do add(path(("M%d 16l-44 112h88z"):format(i == 2 and 56 or 200), "#ffffff14")) end
    add(box(left, top, width, 128 - top, "#f3eadd", 4), box(left - 4, top - 4, width + 8, 18, bright[size * 2 - 1], 5),
        emoji { "🎮", 128, top + 5, 16 })
    for i = 1, size do
        local x = left + width * (i - 0.5) / size
        add(box(x - 24, top + 21, 48, 34, ink, 3), emoji { ({ "👾", "🚀", "🐉" })[i], x, top + 38, 24 })
    end
    for i = 1, size * size * 3 do
        local x, y = 128 + (i * 53 % (width + 20)) - (width + 20) / 2, 118 + i * 30 // (size * size * 3)
        add(box(x - 7, y, 14, 16, bright[i * 5 % 6 + 1], 6), disc(x, y - 4, 5.5, ({ "#5a3d2b", "#2b2320", "#d9a95b" })[i % 3 + 1]))
    end
    drawing(256, 160, parts)
end
