-- What an employee is looking for, above the head.
local function need(symbol)
    return drawing(64, 64, path("M32 62l-8-9h16z", white), disc(32, 29, 27, white), emoji { symbol, 32, 29, 34 })
end

need("❔")
need("🚽")
need("🕹️")
need("🥤")
need("🛋️")
need("🍫")
need("🗑️")
need("🗄️")
need("🖨️")
need("🎵")
need("🚪") -- no room
need("🪑") -- no desk
need("😠")
