main { alphaTestScript {} }

gamelist "Bug Fixing" { states = "bugFixGames", title = "Bug fixing", width = 760, empty = "No game is in development", gamecell.bugs() }

menu "Report Menu" {
    states = "reportMenu", title = "Game reports",
    choice { "Icons/game_report", "New report", go "reportGames", name = "CREATE", about = "Find out what suited a released game, and what didn't." },
    choice { "Icons/book", "Show reports", go "reports", name = "SHOW" },
}

gamelist "Report Games" {
    states = "reportGames", width = 900, gamecell.genre(), gamecell.score(), gamecell.pin(),
    below = repeats(),
}

gamelist "Reports" {
    states = { "reports", "reportsFromWizard", "reportsFromStatistics" }, title = "Game reports", sort = "NAME",
    gamecell.genre { sort = "GENRE" }, gamecell.date { sort = "DATUM" }, gamecell.score { sort = "QUALI" }, gamecell.pin { sort = "SORT" },
}

local weights = { gap = 6, label { "What the press looks at", letters = "strong" } }
for i, weight in ipairs { "Gameplay", "Graphics", "Sound", "Controls" } do
    weights[i + 1] = row { align = "middle", label { weight, width = 120, oneLine = true }, meter("Weight " .. i - 1) }
end

panel "Report" {
    states = { "report", "reportFromWizard", "reportFromStatistics" }, title = "Game report", width = 1080,
    grid { columns = 2, gamecard { note { name = "Date" } },
        card { pack = "middle", verdict("Topic", "Topic"), verdict("Second topic", "Subtopic"), verdict("Target group", "Group") } },
    row { conceptsliders { fixed = true, grow = 1 }, column { width = 380, grow = 0, card(weights) } },
    row { align = "middle", label { "Partner genres", letters = "strong" },
        gallery { name = "Partners", columns = 12, height = 52, empty = "", icon { width = 48, height = 48 } } },
    buttons { button { "Copy this concept", "COPY" } },
    cancel "CANCEL",
}
