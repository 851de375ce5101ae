-- The studio's own machines: five cases for consoles and five for handhelds, each in five colours.
local dark, glass, lcd = "#2f3440", "#1c2733", "#b9c99a"
local colours = {
    { "#3b404c", "#565d6d" }, { "#d9d5cb", "#f1eee6" }, { "#c7503f", "#e27664" }, { "#3f6fae", "#6795d2" }, { "#4f9463", "#78b98a" },
}

local function slits(x, y, count, step, width, height)
    local all = {}
    for i = 0, count - 1 do all[#all + 1] = box(x + i * step, y, width, height, "#00000040", 1) end
    return all
end
local function cross(x, y) return { box(x - 7, y - 2.5, 14, 5, dark, 1), box(x - 2.5, y - 7, 5, 14, dark, 1) } end
local function keys(x, y, radius) return { disc(x, y + 3, radius, red), disc(x + 2.4 * radius, y - 3, radius, yellow) } end
local function pad(x, y, body) return { box(x, y, 44, 20, body, 9), cross(x + 12, y + 10), keys(x + 28, y + 10, 3) } end

local cases = {
    function(body, top) -- woodgrain, with switches and a joystick
        return { box(46, 20, 30, 18, dark, 2), path("M20 34h82l12 28H8z", top), slits(28, 40, 9, 8, 4, 16), box(8, 62, 106, 18, "#94704f", 3),
            stroke("M14 68h40M40 74h66M66 68h40", 1, "#6f5136"), box(8, 60, 106, 4, body), box(84, 88, 30, 14, dark, 3), box(97, 68, 5, 22, dark, 2), disc(89, 88, 3, red) }
    end,
    function(body, top) -- a box with a lid
        return { path("M24 26h78l10 20H14z", top), slits(78, 30, 4, 6, 3, 13), box(14, 46, 98, 34, body, 3), box(22, 50, 58, 12, top, 2),
            box(22, 68, 14, 7, dark, 1), box(40, 68, 14, 7, dark, 1), box(88, 66, 16, 9, dark, 1), box(40, 86, 48, 18, top, 2), cross(52, 95), keys(70, 95, 3) }
    end,
    function(body, top) -- angular, the cartridge on top
        return { box(44, 14, 38, 24, dark, 3), box(50, 18, 26, 12, yellow, 1), path("M26 34h74l18 30H8z", top), box(40, 36, 46, 5, dark, 2),
            path("M8 64h110l-6 14H14z", body), slits(24, 48, 4, 5, 2, 11), box(84, 52, 16, 6, dark, 2), disc(63, 55, 2.5, red), pad(42, 84, body) }
    end,
    function(body, top) -- rounded, with a lid for discs
        return { box(14, 30, 98, 48, body, 16), box(14, 20, 98, 48, top, 16), disc(63, 43, 20, body), disc(63, 43, 17, top), disc(63, 43, 4, body),
            disc(28, 54, 5, body), disc(98, 54, 5, body), slits(40, 71, 4, 13, 8, 4), pad(42, 84, body) }
    end,
    function(body, top) -- slim and upright
        return { box(26, 96, 46, 7, dark, 3), path("M34 10q15-5 30 0l-3 87H37z", body), path("M34 10q7-3 12-3l1 90H37z", top), box(53, 24, 2.5, 44, dark, 1),
            stroke("M47 12v80", 1.5, "#7fe3ff"), disc(54, 82, 2, white), pad(74, 80, body) }
    end,
    function(body, top) -- the size of a card
        return { box(12, 26, 104, 62, body, 6), box(16, 30, 96, 54, top, 4), box(42, 37, 44, 34, dark, 3), box(45, 40, 38, 28, lcd, 1),
            box(52, 58, 8, 6, dark), disc(70, 49, 3, dark), disc(28, 68, 6, red), disc(100, 68, 6, red) }
    end,
    function(body, top) -- folding
        return { box(24, 8, 80, 46, body, 6), box(42, 15, 44, 31, lcd, 2), box(24, 57, 80, 46, top, 6), box(36, 52, 56, 7, dark, 3),
            box(48, 65, 32, 28, lcd, 2), cross(36, 82), keys(89, 82, 3.5) }
    end,
    function(body, top) -- a brick
        return { box(32, 6, 64, 100, body, 6), box(32, 6, 64, 94, top, 6), box(38, 13, 52, 42, dark, 4), box(46, 18, 36, 32, lcd, 1),
            cross(48, 73), keys(75, 73, 4.5), box(54, 89, 8, 3, dark, 1.5), box(66, 89, 8, 3, dark, 1.5) }
    end,
    function(body, top) -- for the pocket
        return { box(10, 28, 108, 58, body, 24), box(10, 26, 108, 55, top, 24), box(40, 33, 48, 40, glass, 6), box(44, 37, 40, 30, "#7fc4e8", 1),
            box(44, 58, 40, 9, green), cross(26, 52), keys(98, 52, 4) }
    end,
    function(body, top) -- all screen
        return { box(2, 28, 124, 56, body, 18), box(24, 30, 80, 52, glass, 2), box(28, 34, 72, 44, "#5b8fd6", 1), path("M28 78l20-24 14 14 12-10 26 20z", mint),
            disc(86, 44, 5, yellow), disc(13, 46, 5.5, dark), cross(13, 66), keys(111, 46, 3), disc(115, 66, 5.5, dark) }
    end,
}

for _, case in ipairs(cases) do
    for _, colour in ipairs(colours) do drawing(128, 112, case(colour[1], colour[2])) end
end
drawing(128, 112, box(14, 36, 100, 44, "#ded3c3", 10), letters { "?", 64, 58, 30, white }).name = "none"
