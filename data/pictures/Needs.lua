-- What an employee is looking for, above the head.
local function need(symbol, ground)
    return drawing(64, 64, path("M32 62l-8-9h16z", ground or white), disc(32, 29, 27, ground or white), emoji { symbol, 32, 29, 34 })
end

need("❔")
need("🚽", "#6fb1dc") -- white on white wouldn't show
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
