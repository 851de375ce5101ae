main { rereleaseScript {} }

menu "Rerelease Menu" {
    states = "rereleaseMenu", title = "Budget and bundles",
    choice { "Icons/money", "Budget edition", go "budgetGames", name = "BUDGET", about = "A game that has left the shops comes back at a low price." },
    choice { "Icons/gift", "Game bundle", go "bundle", name = "BUNDLE", about = "Two to five old budget editions in one box." },
}

local function oldgames(name, state, title, empty)
    gamelist(name) {
        states = state, title = title, empty = empty,
        gamecell.date(), gamecell.score(), gamecell.sold(), gamecell.wait(),
    }
end
oldgames("Budget Games", "budgetGames", "Budget edition", "None of your games has left the shops yet")
oldgames("Bundle Games", "bundleGames", "Choose a game", "No further budget edition has left the shops")

panel "Bundle" {
    states = "bundle", title = "Game bundle", width = 720, rigid = true,
    row { align = "middle", input { name = "Typed", prompt = "Name", longest = 60 }, stars("Stars", 28) },
    gallery { height = 366, row { align = "middle", field { "Game", name = "G", grow = 1 }, iconbutton { "Icons/bin", name = "R", hint = "Remove" } } },
    buttons { button { "Next", "JA" } },
    cancel "CANCEL",
}
