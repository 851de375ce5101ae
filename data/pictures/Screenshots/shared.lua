-- Scenes of games that the player's studio made: 320 x 240, 20 for each genre, from the first machines (0) to the
-- latest (19). A genre's file composes its scene once; the level decides how much of it such a machine shows.

-- How coarse the picture is, and how many colours it has. What comes later shows everything.
local machines = {
    { columns = 40, colors = { "#000000", "#5ec4bf", "#c76fb5", "#f4f1e8" } },
    { columns = 40, colors = { "#000000", "#6fae5c", "#cf5f50", "#e9c95c" } },
    { columns = 54, colors = { "#000000", "#4a5fc1", "#cf5f50", "#e9c95c", "#6fae5c", "#f4f1e8" } },
    { columns = 64, colors = { "#10101c", "#4a5fc1", "#cf5f50", "#e9c95c", "#6fae5c", "#f4f1e8", "#8a6a4a", "#7fb9d9" } },
    { columns = 80, colors = { "#10101c", "#394a9c", "#b34a44", "#e9c95c", "#4f8a4a", "#f4f1e8", "#8a6a4a", "#7fb9d9",
        "#e08a4b", "#a3a3ad", "#5c5c68", "#8fcf74", "#b679c0", "#e6b4a0" } },
    { columns = 107 }, { columns = 128 }, { columns = 160 }, { columns = 160 }, { columns = 200 },
}

local serial = 0 -- gradients need names of their own

function gradient(top, bottom, x, y, width, height)
    serial = serial + 1
    return shape(([[<linearGradient id="g%d" x1="0%%" y1="0%%" x2="0%%" y2="100%%"><stop offset="0"%s/><stop offset="1"%s/>
        </linearGradient><rect x="%g" y="%g" width="%g" height="%g" fill="url(#g%d)"/>]])
        :format(serial, paint("stop", top), paint("stop", bottom), x or 0, y or 0, width or 320, height or 240, serial))
end

function glow(x, y, radius, color)
    serial = serial + 1
    return shape(([[<radialGradient id="g%d"><stop offset="0"%s/><stop offset="1"%s/></radialGradient>
        <circle cx="%g" cy="%g" r="%g" fill="url(#g%d)"/>]])
        :format(serial, paint("stop", color .. "cc"), paint("stop", color .. "00"), x, y, radius, serial))
end

-- Chance that comes out alike at every start: dice(6) is 1 to 6.
function dice(seed)
    local state = seed * 7919 + 104729
    return function(sides)
        state = (state * 1103515245 + 12345) % 2147483648
        return state // 65536 % sides + 1
    end
end

function pick(list, number)
    return list[(number - 1) % #list + 1]
end

-- Calls compose(level, roll, add) for every level; add() takes what is to be seen, from back to front.
function scenes(compose)
    for level = 0, 19 do
        local parts = {}
        local function add(...)
            for _, part in ipairs { ... } do parts[#parts + 1] = part end
        end
        compose(level, dice(level + 1), add)
        if level >= 16 then -- soft light
            add(gradient("#ffffff22", "#00000000", 0, 0, 320, 120), gradient("#00000000", "#00000055", 0, 150, 320, 90))
        end
        local scene = drawing(320, 240, parts)
        for key, value in pairs(machines[level + 1] or {}) do scene[key] = value end
    end
end

-- ---- What many scenes need

-- Plain on early machines, with depth later.
function sky(level, top, bottom, height)
    if level < 2 then return box(0, 0, 320, height or 240, "#000000") end
    if level < 6 then return box(0, 0, 320, height or 240, top) end
    return gradient(top, bottom, 0, 0, 320, height or 240)
end

function hills(base, height, color, shift)
    return path(("M0 240V%g Q%g %g %g %g T%g %g T%g %g T420 %g V240z"):format(base, 40 - shift, base - height, 90 - shift,
        base, 180 - shift, base, 280 - shift, base, base), color)
end

-- Somebody or something, with a shadow on the ground on later machines. Early ones show it larger.
function figure(level, symbol, x, y, size, flip)
    local large = level < 3 and size * 1.35 or size
    local body = emoji { symbol, x, y - large / 2, large, flip = flip or false }
    if level < 9 then return body end
    return { shape(('<ellipse cx="%g" cy="%g" rx="%g" ry="%g" fill="#000000" fill-opacity="0.25"/>')
        :format(x, y - 1, size * 0.4, size * 0.09)), body }
end

function bar(x, y, width, share, color, level)
    local radius = level < 8 and 0 or 4
    return { box(x, y, width, 10, "#00000099", radius), box(x + 2, y + 2, (width - 4) * share, 6, color, radius / 2) }
end

-- Digits of 3 x 5 pixels, for machines that have no more.
local digits = { ["0"] = "111101101101111", "010110010010111", "111001111100111", "111001111001111", "101101111001001",
    "111100111001111", "111100111101111", "111001010010010", "111101111101111", "111101111001111" }

-- The points, at the upper left or with their middle at x.
function score(level, points, x)
    local columns = machines[level + 1] and machines[level + 1].columns or 320
    if columns > 110 then return letters { tostring(points), x or 40, 14, columns < 320 and 16 or 13, "#ffffff" } end
    local pixel, parts = 320 / columns, {}
    if level < 2 then -- they are large, and would lie on something
        parts[1] = box(0, 0, (#tostring(points) * 4 + 1) * pixel, 7 * pixel, "#000000")
    end
    for at, digit in tostring(points):gmatch "()(%d)" do
        local pattern = digits[tonumber(digit)] or digits["0"]
        for i = 0, 14 do
            if pattern:sub(i + 1, i + 1) == "1" then
                parts[#parts + 1] = box((at * 4 - 3 + i % 3) * pixel, (1 + i // 3) * pixel, pixel, pixel, "#ffffff")
            end
        end
    end
    return parts
end
