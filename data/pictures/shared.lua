-- What the recipes of pictures share. Pictures are 64 x 64 if they don't say otherwise; y counts downwards.

-- Light colours for tiles, so that what stands on them is seen at once.
rose, peach, sand, lime = "#f6d5cd", "#f9ddc3", "#f5e6b8", "#dbe9c6"
mint, sky, lilac, silver = "#c9e6dd", "#cfe2f2", "#ded8f1", "#e1e4e8"

-- Strong colours for what is drawn on them.
red, orange, yellow, green = "#cf5f50", "#e08a4b", "#e2b13c", "#6a9c57"
teal, blue, violet, brown = "#3f8f8a", "#4a7fb5", "#7d6bb8", "#94704f"
ink, gray, white = "#3d4654", "#8a94a3", "#ffffff"

-- ---- Shapes

-- "#rrggbb" or "#rrggbbaa" as SVG wants it.
function paint(kind, color)
    local opacity = #color > 7 and (' %s-opacity="%.2f"'):format(kind, tonumber(color:sub(8), 16) / 255) or ""
    return (' %s="%s"%s'):format(kind == "stop" and "stop-color" or kind, color:sub(1, 7), opacity)
end

function box(x, y, width, height, color, radius)
    return shape(('<rect x="%g" y="%g" width="%g" height="%g" rx="%g"%s/>')
        :format(x, y, width, height, radius or 0, paint("fill", color)))
end

function disc(x, y, radius, color)
    return shape(('<circle cx="%g" cy="%g" r="%g"%s/>'):format(x, y, radius, paint("fill", color)))
end

-- A filled outline in the language of SVG paths.
function path(outline, color)
    return shape(('<path d="%s"%s/>'):format(outline, paint("fill", color)))
end

-- A line with round ends and corners.
function stroke(outline, width, color)
    return shape(('<path d="%s" fill="none" stroke-width="%g" stroke-linecap="round" stroke-linejoin="round"%s/>')
        :format(outline, width, paint("stroke", color)))
end

-- ---- Icons

-- Puts all parts into one picture; lists of parts may stand among them.
function drawing(width, height, ...)
    local parts = { width, height }
    local function add(list)
        for _, part in ipairs(list) do
            if type(part[1]) == "table" then add(part) else parts[#parts + 1] = part end
        end
    end
    add { ... }
    return picture(parts)
end

function tile(color)
    return box(2, 2, 60, 60, color, 14)
end

-- An emoji on a tile, and a smaller one at its lower right if need be.
function icon(symbol, color, badge)
    if not badge then return drawing(64, 64, tile(color), emoji { symbol, 32, 32, 42 }) end
    return drawing(64, 64, tile(color), emoji { symbol, 28, 28, 38 }, disc(48, 48, 13.5, white),
        emoji { badge, 48, 48, 20 })
end

-- Words or numbers on a tile.
function sign(text, color, tone)
    return drawing(64, 64, tile(color), letters { text, 32, 32, #text > 3 and 19 or #text > 2 and 23 or 30, tone or ink })
end
