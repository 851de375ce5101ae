-- The interface's own pictures, by name: "Icons/money".

-- Signs on buttons are white: the button gives them its colour.
local function button(name, ...)
    local made = drawing(48, 48, ...)
    made.name = name
end
local function line(name, ...)
    local parts = {}
    for i, outline in ipairs { ... } do parts[i] = stroke(outline, 5, white) end
    button(name, parts)
end

button("dot", disc(24, 24, 22, white))
button("pause", box(13, 10, 8, 28, white, 2.5), box(27, 10, 8, 28, white, 2.5))
local forward = "M%g 12c0-2 1.500-3 3.500-2l15 12c1.500 1 1.500 3 0 4l-15 12c-2 1-3.500 0-3.500-2z"
button("speed1", path(forward:format(15), white))
button("speed2", path(forward:format(6), white), path(forward:format(22), white))
button("speed3", path(forward:format(1), white), path(forward:format(14), white), path(forward:format(27), white))
line("close", "M13 13l22 22M35 13l-22 22")
line("left", "M29 11l-13 13 13 13")
line("right", "M19 11l13 13-13 13")
line("plus", "M24 10v28M10 24h28")
line("minus", "M10 24h28")
line("menu", "M9 13h30M9 24h30M9 35h30")
line("turn_right", "M37 16a16 16 0 1 0 3 12M38 6v11H27")
line("turn_left", "M11 16a16 16 0 1 1-3 12M10 6v11h11")
line("resize", "M9 21V9h12M39 27v12H27M10 10l28 28")
button("people", disc(17, 15, 8, white), path("M3 41c0-21 28-21 28 0z", white), disc(34, 17, 6, white), path("M34 41c0-8-2-11-5-14c9-2 16 3 16 14z", white))
line("bin", "M9 13h30M19 8h10M13 14l2 26h18l2-26")
line("edit", "M9 39l2-9L31 10l7 7-20 20z")
line("sort", "M14 9v29M7 31l7 7 7-7M34 39V10M27 17l7-7 7 7")
button("options", stroke("M24 14a10 10 0 1 0 .01 0", 7, white),
    stroke("M24 5v4M24 39v4M5 24h4M39 24h4M10.600 10.600l2.800 2.800M34.600 34.600l2.800 2.800M10.600 37.400l2.800-2.800M34.600 13.400l2.800-2.800", 6, white))
button("save", path("M9 8h25l6 6v26H9zM15 8v11h16V8zM14 26v14h21V26z", white))
button("lock", box(10, 21, 28, 20, white, 4), stroke("M16 21v-5a8 8 0 0 1 16 0v5", 5, white))

-- Hangs below a speech bubble and has its colour.
drawing(16, 9, path("M0 0h16l-8 9z", "#fdf8f0")).name = "speech_tail"

-- What the view switches of a building show.
local function person(x) return disc(x, 16, 7, white), path(("M%g 41c0-12 4-16 11-16s11 4 11 16z"):format(x - 11), white) end
local lift = stroke("M37 38V13M29 20l8-8 8 8", 5, white)
button("find_work", { person(15) }, stroke("M29 17h14M36 10l7 7-7 7M29 33h6", 5, white))
button("lift_staff", { person(15) }, lift)
button("lift_furniture", stroke("M6 11v28M6 28h17v11", 6, white), lift)
button("walls", stroke("M6 12h36v24H6zM6 24h36M17 12v12M31 12v12M24 24v12", 4, white))
button("displays", path("M10 8h28q4 0 4 4v16q0 4-4 4H29l-5 8-5-8h-9q-4 0-4-4V12q0-4 4-4zM13 15v4h22v-4zM13 22v4h14v-4z", white))
button("links", disc(11, 36, 7, white), disc(37, 12, 7, white), stroke("M11 36L37 12", 4, white))
button("pin", path("M15 6h18v5l-3 2v9l7 7v4H26.500v9h-5v-9H11v-4l7-7v-9l-3-2z", white))

-- Trends keep their colour.
local function trend(name, outline, tip, color)
    button(name, stroke(outline, 5, color), path(tip, color))
end
trend("trend_up", "M7 35l11-11 7 7 12-14", "M28 10h14v14z", green)
trend("trend_down", "M7 13l11 11 7-7 12 14", "M28 38h14V24z", red)

-- ---- Pictures of things, as they are

for name, symbol in pairs {
    money = "💰", fans = "❤️", fans_unhappy = "💔", calendar = "📅", staff = "👥", room = "🚪", furniture = "🛋️",
    statistics = "📊", bank = "🏦", property = "🏢", warning = "⚠️", market = "📈", news = "📰", mail = "✉️",
    trophy = "🏆", fair = "🎪", award = "🏅", hype = "🔥", clock = "⏳", gift = "🎁", sick = "🤒", boss = "👑",
    sparkles = "✨", lemon = "🍋", diskette = "💾", angry = "😠", heart = "💗", crown = "👑", more = "➕", help = "💡", tutorial = "🎓", key = "🔑",
    -- work and skills
    gameplay = "🎲", graphics = "🎨", sound = "🎧", technique = "⚙️", office = "💼", research = "🔬", hardware = "🕹️",
    bug = "🐞", patch = "🩹", support = "🤝", coordination = "🧭", production = "📀", addon = "🧩",
    contract_work = "🛠️", contract_game = "📜", game_report = "📝", localisation = "🗣️", engine = "🚂", topic = "💭",
    copy_protection = "🔐", devkit = "🧰", free_to_play = "🆓", cancelled = "🚮", update = "🔄", server = "🗄️",
    publisher = "🤵", licence = "📃", film = "🎞️", book = "📕", sport = "🏅", esport = "🎮",
    no_room = "🚷", studio_open = "🟢", studio_closed = "🔴", feature_graphics = "🖼️",
    feature_sound = "🎵", welcome = "👋",
    -- the world's events
    bank_crisis = "🏚️", legends = "🦄", staff_shortage = "🪑", game_crash = "📉", game_boom = "🚀", power = "⚡",
    contract_lull = "🦗", console_costs = "💸", full_shelf = "📦", locked = "🔒",
} do
    button(name, emoji { symbol, 24, 24, 42 })
end

-- What a screen shows between two programmes.
local snow = { box(0, 0, 48, 48, "#4b5160") }
for i = 1, 160 do snow[#snow + 1] = box(i * 29 % 47, i * i * 7 % 48, 1 + i % 4, 1, i % 3 == 0 and white or gray) end
button("noise", snow)

-- The desks of a room.
for name, color in pairs { desk_free = "#cfc6b6", desk_taken = "#1a796e" } do
    button(name, disc(24, 13, 10, color), path("M6 46c0-26 36-26 36 0z", color))
end

-- What fits and what doesn't.
button("fits", disc(24, 24, 20, green), stroke("M14 25l7 7 13-15", 5, white))
button("fits_not", disc(24, 24, 20, red), stroke("M17 17l14 14M31 17l-14 14", 5, white))

-- A place that waits for a choice.
button("empty", stroke("M11 5h26q6 0 6 6v26q0 6-6 6H11q-6 0-6-6V11q0-6 6-6z", 2.5, "#bdb5a6"),
    stroke("M24 15v18M15 24h18", 4, "#bdb5a6"))
