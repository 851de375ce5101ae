-- The size classes of games, as a seal.
local function seal(text, color)
    return drawing(64, 64, disc(32, 32, 29, color), disc(32, 32, 25, white), disc(32, 32, 22.5, color),
        letters { text, 32, 32, #text > 2 and 18 or #text > 1 and 22 or 28, white })
end

seal("B", gray)
seal("B+", teal)
seal("A", blue)
seal("AA", violet)
seal("AAA", orange)
