main { alphaTestScript {} }

gamelist "Bug Fixing" { states = "bugFixGames", title = "Bug fixing", width = 760, empty = "No game is in development", gamecell.bugs() }

menu "Report Menu" {
    states = "reportMenu", title = "Game reports",
    choice { "Icons/game_report", "New report", go "reportGames", name = "CREATE", about = "Find out what suited a released game, and what didn't." },
    choice { "Icons/book", "Show reports", go "reports", name = "SHOW", about = "Read again what your testers have found." },
}

gamelist "Report Games" {
    states = "reportGames", title = "New report", width = 900, empty = "No released game is waiting for a report",
    gamecell.genre(), gamecell.score(), gamecell.pin(),
    below = repeats(),
}

gamelist "Reports" {
    states = { "reports", "reportsFromWizard", "reportsFromStatistics" }, title = "Game reports", sort = "NAME", empty = "No report has been written yet",
    gamecell.genre { sort = "GENRE" }, gamecell.date { sort = "DATUM" }, gamecell.score { sort = "QUALI" }, gamecell.pin { sort = "SORT" },
}

local weights = { gap = 6, width = 400, pack = "apart", label { "What the press looks at", letters = "strong" } }
for i, weight in ipairs { "Gameplay", "Graphics", "Sound", "Technology" } do
    weights[i + 1] = row { align = "middle", label { weight, width = 120, oneLine = true }, meter("Weight " .. i - 1) }
end

local groups = { gap = 4, pack = "end" }
for group = 0, 4 do groups[group + 1] = icon { name = "Group " .. group } end

panel "Report" {
    states = { "report", "reportFromWizard", "reportFromStatistics" }, title = "Game report", width = 1080, rigid = true,
    grid { columns = 2, gamecard { note { name = "Date" } },
        card { pack = "middle", gap = 4, verdict("Topic", "Topic"), verdict("Second topic", "Subtopic"), verdict("Target group", "Group"), row(groups) } },
    row { conceptsliders { fixed = true, grow = 1 }, card(weights) },
    row { align = "middle", label { "Partner genres", letters = "strong", hint = "These go well with the game's main genre." },
        gallery { name = "Partners", columns = 8, width = 440, height = 52, empty = "", icon { width = 48, height = 48 } },
        spacer(),
        button { "Copy this concept", "COPY" } },
    cancel "CANCEL",
}
