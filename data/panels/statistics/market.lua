main { marketStatisticsScript {} }

panel "Platforms" { states = "devKitStatistics", title = "Platforms", width = 1040, platformlist "Dev kit", note "You own the dev kits of the highlighted platforms.", cancel "CANCEL" }
panel "Publishers" { states = "publisherStatistics", title = "Publishers", width = 1140, publisherlist(440), cancel "CANCEL" }

local parts = { gap = 6 }
for i = 0, 4 do parts[i + 1] = icon { name = "Part " .. i, width = 44, height = 44 } end

local function consoles(state, column) consolelist(state) { states = state, title = "My consoles", ranked = true, width = 820, column } end
consoles("consoleProfits", cell { "Profit", name = "Figure", width = 170 })
consoles("consoleSales", cell { "Units sold", name = "Figure", width = 170 })
consoles("consoleGameCounts", cell { "Games", name = "Figure", width = 170 })
consoles("consoleRatings", cell { "Quality", width = 130, side = "start", stars("Stars", 24) })
consoles("consoleParts", cell { "Parts", width = 250, side = "start", row(parts) })

gamelist "Console Games" { states = "consoleGames", title = "", ranked = true, gamecell.date(), gamecell.score(), gamecell.sold() }
