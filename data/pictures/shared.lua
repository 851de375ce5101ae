-- What the recipes of pictures share.

-- The colours of tiles: calm, and of about the same lightness.
red, orange, amber, green = "#d9705f", "#e0935a", "#dcb052", "#7fae6a"
teal, blue, violet, pink = "#5fa9a0", "#6b9bc9", "#9183c4", "#c980a6"
gray, brown, night = "#8d97a5", "#a98a6d", "#4e5a70"

-- An emoji on a rounded tile, and another small one at its corner if need be.
function icon(symbol, color, badge)
    local parts = {
        64, 64,
        shape('<rect x="2" y="2" width="60" height="60" rx="14" fill="' .. color .. '"/>'),
        emoji { symbol, 32, 32, 42 },
    }
    if badge then
        table.insert(parts, shape '<circle cx="50" cy="50" r="13" fill="#ffffff"/>')
        table.insert(parts, emoji { badge, 50, 50, 19 })
    end
    return picture(parts)
end
