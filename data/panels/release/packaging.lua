main { packagingScript {} }

local function releasedate(name, states, more)
    panel(name) {
        states = states, title = "Release date", width = 720,
        column { gap = 16, gamecard(), more },
        setting("Weeks until release", "Delay", 0, 24, 4),
        note "Until then you can have copies made, and advertise. Without copies nothing is sold.",
        buttons { button { "Next", "JA" } },
        cancel "CANCEL",
    }
end
releasedate("Release Date", { "releaseDate", "bundleReleaseDate" })
releasedate("Budget Release Date", "budgetReleaseDate", input { name = "Typed", prompt = "Name", longest = 60, leading() })

local inTheBox = { gap = 4, pack = "start", icon { name = "Medium", width = 34, height = 34 } }
for extra = 0, 7 do inTheBox[extra + 2] = icon { "Extras/" .. extra, name = "Extra " .. extra, width = 34, height = 34 } end

panel "Packaging" {
    states = { "packaging", "priceChange", "budgetPackaging", "bundlePackaging" }, title = "", width = 1080, rigid = true,
    row { gap = 20,
        card { name = "Game", width = 340, gap = 10,
            gamename(), screenshot(308), row(inTheBox),
            spacer(), figure("Cost per copy", "Copy"), entry "Licence", entry "Cut", line(), figure("Profit per copy", "Margin") },
        column { grow = 1, gap = 6,
            label { "Extras in the box", letters = "strong", hint = "Extras in the box lift the sales and the cost of every copy." },
            offers(4, 270),
            note { "The box can't change while copies are in stock.", name = "Packed" },
            setting("", "Asked", 9, 49, 19),
            row { align = "middle", toggle { "Automatic price", name = "Automatic" },
                note { "It begins high and falls as the game gets older.", grow = 1, side = "end" } } } },
    buttons { button { "OK", "JA" } },
    cancel "CANCEL",
}

notice "Cancellations" {
    states = "cancellations", title = "The new price scares buyers off.", width = 680,
    gamecard { label { name = "Lost", letters = "strong", color = "bad" } },
}
