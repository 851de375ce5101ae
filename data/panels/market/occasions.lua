main { occasionScript {} }

local stands = { columns = 3 }
for i, name in ipairs { "A corner", "A large stand", "A whole hall" } do
    stands[i] = tile { "A" .. i, padding = 14, picture { "Stands/" .. i - 1, width = 256, height = 160, radius = 12 },
        title(name), label { name = "Games" }, note { name = "Fans" }, note { name = "Hype" }, label { name = "Price", letters = "strong" } }
end

panel "Fair" {
    states = "fair", title = "Trade fair", width = 960,
    label "The whole trade meets this week. A stand wins fans, and hype for all that is shown on it.",
    grid(stands),
    buttons { quiet { "Take a loan", "BANK" }, quiet { "Stay at home", "NEIN", backkey() } },
}

local function stand(width) return picture { name = "Stand", width = width, height = width * 5 // 8, radius = 14 } end

panel "Fair Stand" {
    states = "fairStand", title = "What do you show?", width = 960,
    row { gap = 20, column { gap = 6, stand(464), row { label "Price", value { name = "Price", letters = "title" } } }, column { grow = 1, gap = 6, field { "Game", "G1" }, field { "Game", "G2" }, field { "Game", "G3" }, field { "Console", "K1" } } },
    buttons { button { "Open the doors", "JA" } },
    cancel "CANCEL",
}

gamelist "Fair Games" { states = "fairGames", width = 900, gamecell.date(), gamecell.hype() }
consolelist "Fair Consoles" { states = "fairConsoles" }

notice "Fair Result" {
    states = "fairResult", title = "Trade fair", width = 600,
    column { align = "middle", gap = 2, stand(480), label { name = "Visitors", letters = "huge" }, note "Visitors", title { name = "Fans", color = "good", minHeight = 36 } },
}

local awards = { gap = 6 }
for i, award in ipairs { { "Best sound", "sound" }, { "Best graphics", "graphics" }, { "Best studio", "award" }, { "Best game", "trophy" }, { "Worst game", "lemon" } } do
    awards[i] = row { name = "Award " .. i - 1, look = "envelope", padding = { 18, 8 }, gap = 18, align = "middle",
        icon { "Icons/" .. award[2], name = "Cup", width = 52, height = 52 },
        column { gap = 0, grow = 1, width = 100, label { award[1], letters = "caption", color = "#f8dc9c" }, title { name = "Winner", oneLine = true } },
        label { name = "Fans", letters = "strong", color = "#f8dc9c" } }
end

notice "Awards" {
    states = "awards", width = 780, look = "stage",
    row { pack = "middle", align = "middle", gap = 16, icon { "Icons/sparkles", width = 44, height = 44 },
        label { "Awards night", letters = "huge", color = "#f8dc9c" }, icon { "Icons/sparkles", width = 44, height = 44 } },
    column(awards),
}
