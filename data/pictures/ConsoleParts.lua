local function chip(text, color)
    local parts = { tile(mint) }
    for i = 0, 3 do
        parts[#parts + 1] = box(18 + i * 8, 9, 4, 46, gray, 1)
        parts[#parts + 1] = box(9, 18 + i * 8, 46, 4, gray, 1)
    end
    parts[#parts + 1] = box(14, 14, 36, 36, color or ink, 4)
    parts[#parts + 1] = letters { text, 32, 32, #text > 2 and 14 or 19, white }
    return drawing(64, 64, parts)
end

local function memory(text)
    local parts = { tile(lilac), box(7, 20, 50, 24, green, 3) }
    for i = 0, 6 do parts[#parts + 1] = box(11 + i * 6.2, 40, 4, 6, yellow) end
    parts[#parts + 1] = box(11, 24, 42, 13, ink, 2)
    parts[#parts + 1] = letters { text, 32, 30.5, 11, white }
    return drawing(64, 64, parts)
end

local function cartridge(text, color)
    return drawing(64, 64, tile(sand), path("M15 12h34v36l-4 5H19l-4-5z", gray), box(19, 17, 26, 20, color, 2),
        letters { text, 32, 27, 10, white }, box(22, 46, 20, 4, yellow, 1))
end

local function card(text, color)
    return drawing(64, 64, tile(sand), path("M19 12h22l6 6v33H19z", color), box(23, 30, 20, 14, white, 2),
        letters { text, 33, 37, 9, ink }, box(23, 16, 14, 6, yellow, 1))
end

local function record(text, color)
    return drawing(64, 64, tile(sand), disc(32, 32, 24, color), disc(32, 32, 21, "#ffffff66"), disc(32, 32, 9, white),
        disc(32, 32, 4, color), letters { text, 32, 47, 9, ink })
end

local function pad(color, buttons, sticks, badge)
    local parts = { tile(peach), path("M16 20h32c8 0 12 22 9 27-3 4-9 1-13-6H20c-4 7-10 10-13 6-3-5 1-27 9-27z", color),
        box(14, 27, 12, 4, white, 1), box(18, 23, 4, 12, white, 1) }
    local places = { { 47, 29 }, { 41, 29 }, { 44, 25 }, { 44, 33 } }
    for i = 1, buttons do parts[#parts + 1] = disc(places[i][1], places[i][2], 2.4, yellow) end
    for i = 1, sticks do parts[#parts + 1] = disc(i == 1 and 26 or 38, 37, 3.6, ink) end
    if badge then
        parts[#parts + 1] = disc(50, 50, 11, white)
        parts[#parts + 1] = emoji { badge, 50, 50, 16 }
    end
    return drawing(64, 64, parts)
end

local function console(...)
    return drawing(64, 64, tile(rose), { ... })
end

local function screen(color, dots)
    local parts = { tile(sky), box(10, 14, 44, 36, ink, 5), box(14, 18, 36, 28, color, 2) }
    for _, dot in ipairs(dots) do parts[#parts + 1] = box(dot[1], dot[2], 5, 5, dot[3]) end
    return drawing(64, 64, parts)
end

chip("8")
chip("8+")
chip("16")
chip("16+")
chip("32", blue)
chip("64", blue)
chip("×3", violet)
chip("×8", violet)
chip("8×+", violet)
icon("🕹️", peach) -- One-Button Joystick
pad(gray, 2, 0)
pad(gray, 4, 0)
pad(blue, 4, 0, "🔫") -- with triggers
pad(blue, 4, 2)
pad(ink, 4, 2, "📶") -- wireless
cartridge("4K", brown)
cartridge("128K", red)
record("CD", gray)
record("DVD", violet)
record("HD", teal)
record("4K", blue)
console(box(8, 24, 48, 20, ink, 3), box(8, 32, 48, 12, brown, 2), box(14, 27, 5, 3, orange), box(22, 27, 5, 3, orange)) -- Woodgrain Case
console(box(8, 22, 48, 22, "#d9cfb8", 2), box(14, 27, 24, 4, ink), disc(49, 38, 2.5, red))                            -- Beige Box
console(path("M14 20h36l7 24H7z", gray), box(18, 26, 28, 4, ink), disc(48, 38, 2.5, green))                           -- Angular Case
console(box(8, 20, 48, 25, violet, 11), disc(32, 32, 9, white), disc(32, 32, 3, violet))                              -- Rounded Case
console(box(25, 9, 15, 43, ink, 3), box(20, 51, 25, 4, gray, 2), box(30, 15, 2.5, 20, blue, 1))                       -- Slim Upright Case
for _, size in ipairs { "2K", "16K", "64K", "256K", "1M", "8M", "32M", "64M", "128M", "512M", "2G", "8G", "12G", "16G" } do
    memory(size)
end
pad(white, 4, 2, "👆") -- Touchpad Gamepad
chip("×12", red)
chip("×16", red)
drawing(64, 64, tile(sand), box(13, 16, 38, 32, ink, 4), letters { "SSD", 32, 32, 14, white }) -- Solid-State Drive
console(box(16, 10, 32, 44, gray, 4), box(20, 15, 24, 18, lime, 1), disc(27, 43, 4, ink), disc(38, 43, 4, red))        -- Card-Sized Case
console(box(12, 9, 40, 21, blue, 4), box(17, 13, 30, 14, mint, 1), box(12, 33, 40, 21, blue, 4), disc(21, 43, 4, ink), disc(43, 43, 4, red)) -- Folding Case
console(box(14, 7, 36, 50, "#cfccc0", 4), box(19, 12, 26, 20, lime, 1), box(20, 40, 11, 4, ink), box(23.5, 36.5, 4, 11, ink), disc(42, 41, 3.5, red)) -- Brick Case
console(box(18, 9, 28, 46, teal, 8), box(22, 15, 20, 17, mint, 1), disc(27, 43, 3.5, ink), disc(38, 43, 3.5, yellow))  -- Pocket Case
console(box(5, 19, 54, 26, ink, 10), box(17, 22, 30, 20, sky, 1), disc(11, 32, 3, gray), disc(53, 32, 3, red))        -- Widescreen Case
drawing(64, 64, tile(sand), box(9, 17, 46, 30, green, 2), disc(32, 32, 10, ink), box(13, 21, 8, 4, yellow), box(44, 39, 8, 4, yellow)) -- Soldered-In Game
card("32K", gray)
card("512K", gray)
card("8M", blue)
card("1G", red)
card("32G", red)
screen("#c3c9b0", { { 20, 36, ink }, { 27, 30, ink }, { 34, 36, ink }, { 41, 24, ink } })          -- Segment Display
screen("#a9b98a", { { 18, 38, "#5d6b45" }, { 23, 38, "#5d6b45" }, { 23, 33, "#5d6b45" }, { 38, 24, "#5d6b45" } })
screen("#8fc6e8", { { 18, 38, green }, { 23, 38, green }, { 28, 38, green }, { 28, 33, red }, { 40, 22, yellow } })
screen("#ffffff", { { 18, 38, green }, { 23, 38, green }, { 28, 38, green }, { 33, 33, red }, { 38, 28, violet }, { 43, 21, orange } })
