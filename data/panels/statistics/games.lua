main { gameStatisticsScript {} }

local function chart(state, title, given)
    given.states, given.title, given.ranked = state, title, true
    gamelist(state)(given)
end

local noGames = "You haven't released a game yet"

local filters = { gap = 4, wrap = true, pack = "start" }
for i, filter in ipairs { "All", "Retail games", "Subscription games", "Bundles", "Budget editions", "Remasters", "Add-ons" } do
    filters[i] = quiet { filter, "FILTER" .. i - 1, minWidth = 0, minHeight = 40, padding = { 14, 4 }, letters = "caption" }
end

chart("allTimeCharts", "All-time charts", { above = row(filters), gamecell.date(), gamecell.score(), gamecell.sold() })
chart("weeklyCharts", "This week's charts", { empty = "No game is on sale", gamecell.score(), gamecell.weeks(), gamecell.weekly() })
chart("downloadCharts", "Download charts", { empty = "No free-to-play game has come out yet", gamecell.score(), gamecell.sold { "Downloads" } })
chart("subscriberCharts", "Online player charts", { empty = "No subscription game is on sale", gamecell.score(), gamecell.subscribers() })
chart("myGames", "Best reviews", { empty = noGames, gamecell.date(), gamecell.score() })
chart("myGamesRevenue", "Biggest profits", { empty = noGames, gamecell.date(), gamecell.sold(), gamecell.profit() })
chart("subsidiaryGames", "Subsidiaries' games", { empty = "Here you see the games of studios that you own completely",
    gamecell.score(), gamecell.income(), below = toggle { "Only games on sale", "TOGGLE", on = true } })
chart("bundles", "Bundles", { gamecell.date(), gamecell.income() })

gamelist "Bundle View" {
    states = "bundleView", title = "Game bundle", width = 860, height = 290, gamecell.date(), gamecell.score(),
    above = gamecard { row { pack = "apart", note { name = "Date" }, stars("Stars", 22) }, figure("Copies sold", "Sold"), figure("Income", "Income") },
}

-- ---- Concepts

gamelist "Concepts" {
    states = { "concepts", "conceptsFromWizard" }, title = "Concepts", empty = noGames, sort = "NAME",
    gamecell.genre { sort = "GENRE" }, gamecell.date { sort = "DATUM" }, gamecell.score { sort = "QUALI" }, gamecell.pin { sort = "SORT" },
}

local weights = { gap = 6, width = 310, pack = "middle" }
for i, weight in ipairs { "Graphics", "Sound", "Technology", "Gameplay" } do
    weights[i] = row { align = "middle", label { weight, width = 110, minWidth = 110, oneLine = true }, meter("Weight " .. i - 1) }
end

local function fact(caption, name) return row { gap = 8, pack = "start", align = "middle", note { caption, grow = 0 }, label { name = name, letters = "strong", oneLine = true } } end

panel "Concept" {
    states = { "conceptView", "conceptViewFromWizard" }, width = 1240, rigid = true,
    head = row { name = "Game", align = "middle", padding = { 0, 0, 60, 0 }, screenshot(96), column { gap = 0, grow = 1, gamename "title", note { name = "About", oneLine = true } },
        platformicons(44), icon { name = "Size", width = 44, height = 44 }, icon { name = "Group", width = 44, height = 44 } },
    row { gap = 16,
        column { grow = 1, gap = 10, row { conceptsliders { fixed = true, grow = 1 }, card(weights) }, gamepoints(), improvementmarks(),
            grid { columns = 2, gap = 28, fact("Licence", "Licence"), fact("Copy protection", "Protection") } },
        gallery { width = 250, gap = 2, row { gap = 8, align = "middle", icon { name = "Picture" },
            label { name = "Name", letters = "caption", oneLine = true, grow = 1 }, icon { name = "Kind", width = 18, height = 18 } } } },
    buttons { flags { name = "Flags", grow = 1, pack = "start", align = "middle" }, button { "Copy this concept", "COPY" } },
    cancel "CANCEL",
}

-- ---- Letters

gamelist "Fan Letter Games" { states = { "fanLetterGames", "fanLetterGamesFromWizard" }, title = "Fan letters", width = 820,
    empty = "Nobody has written to you yet", cell { "Letters", name = "Letters", width = 90 } }

panel "Fan Letters" {
    states = { "fanLetters", "fanLettersFromWizard" }, title = "", width = 940,
    gallery { columns = 2, gap = 12, height = 440,
        column { look = "letter", padding = 18, gap = 8,
            row { pack = "apart", align = "middle", label { "Dear studio,", letters = "strong" }, icon { "Icons/mail", width = 36, height = 36 } },
            label { name = "Text", grow = 1 }, note { "Yours, a fan", side = "end" } } },
    cancel "CANCEL",
}
