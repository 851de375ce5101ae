main { statistikScript {} }

-- ---- Six pages of one size lead to all figures.

local hubs = {
    { "statistics", "Market" }, { "chartsMenu", "Charts" }, { "myGamesMenu", "My games" },
    { "financeMenu", "Finances" }, { "infoMenu", "Reports" }, { "companyInfo", "Company" },
}

local function hub(state, content)
    local pages = {}
    for i, one in ipairs(hubs) do pages[i] = one[1] == state and here(one[2]) or tab { one[2], go(one[1]), name = one[1] } end
    panel(state) { states = state, title = "Statistics", width = 940, height = 456, tabs(pages), content, cancel "CANCEL" }
end

-- Each is its sign, its caption, its word and its state.
local function ways(given)
    local made = { columns = 2, gap = 8 }
    for i, way in ipairs(given) do made[i] = choice { "Icons/" .. way[1], way[2], go(way[4]), name = way[3] } end
    return grid(made)
end

hub("statistics", ways {
    { "publisher", "Publishers", "PUBLISHER", "publisherStatistics" }, { "devkit", "Platforms", "DEVKIT", "devKitStatistics" },
    { "engine", "Engines", "ENGINE", "ownEngines" }, { "property", "Rival studios", "NPC", "rivals" }, { "hardware", "My consoles", "KONSOLE", "consolesMenu" },
})
hub("chartsMenu", ways {
    { "trophy", "All-time charts", "ALLTIME", "allTimeCharts" }, { "calendar", "This week's charts", "WOCHE", "weeklyCharts" },
    { "free_to_play", "Download charts", "DOWNLOAD", "downloadCharts" }, { "server", "Online player charts", "MMOSPIELER", "subscriberCharts" },
})
hub("myGamesMenu", ways {
    { "news", "Best reviews", "REVIEW", "myGames" }, { "money", "Biggest profits", "UMSATZ", "myGamesRevenue" }, { "gift", "Bundles", "BUNDLE", "bundles" },
    { "help", "Concepts", "KONZEPT", "concepts" }, { "mail", "Fan letters", "FAN", "fanLetterGames" },
    { "property", "Subsidiaries' games", "TOCHTER", "subsidiaryGames" }, { "game_report", "Game reports", "BERICHTE", "reportsFromStatistics" },
})
hub("financeMenu", ways {
    { "calendar", "Month balance", "MONAT", "monthBalance" }, { "statistics", "Year balance", "JAHR", "yearBalance" }, { "market", "All years", "ALLE", "allYears" },
})
hub("infoMenu", ways {
    { "book", "Company history", "HISTORY", "history" }, { "statistics", "Market analysis", "ANALYSE", "marketAnalysis" }, { "fans", "Fan numbers", "FAN", "fanHistory" },
})
hub("companyInfo", column {
    subject { icon { name = "Picture", width = 128, height = 128 } },
    ways { { "game_report", "Rename company", "NAME", "companyName" }, { "graphics", "Change logo", "LOGO", "logos" } },
})

panel "Consoles Menu" {
    states = "consolesMenu", title = "My consoles", width = 940,
    ways {
        { "money", "Profit", "GEWINN", "consoleProfits" }, { "full_shelf", "Units sold", "VERKAUFT", "consoleSales" }, { "award", "Quality", "BEWERTUNG", "consoleRatings" },
        { "gameplay", "Games", "SPIELE", "consoleGameCounts" }, { "technique", "Parts", "KOMPONENTE", "consoleParts" },
    },
    cancel "CANCEL",
}

question "Company Name" { states = "companyName", title = "Rename company", yes = "OK", no = "Cancel", input { name = "Typed", prompt = "Company name", leading() } }

-- ---- The books

local function side(prefix, total, name, categories)
    local made = { gap = 4 }
    for i = 1, #categories, 2 do made[#made + 1] = row { label(categories[i]), value { name = prefix .. categories[i + 1], letters = "body" } } end
    for _, part in ipairs { spacer(), line(), row { label { total, letters = "strong" }, value { name = name } } } do made[#made + 1] = part end
    return card(made)
end

panel "Balance" {
    states = { "monthBalance", "yearBalance" }, title = "", width = 900,
    grid { columns = 2,
        side("Umsatz", "Total income", "Income", { "Game sales", "Verkauf", "Subscriptions", "Abos", "Engines", "Engines", "Contracts", "Auftrag",
            "Subsidiaries", "Tochterfirmen", "Consoles", "Konsolen", "Other income", "Sonstiges" }),
        side("Ausgaben", "Total expenses", "Expenses", { "Development", "Entwicklung", "Staff", "Personal", "Office and rent", "Buero",
            "Production", "Produktion", "Research", "Forschung", "Marketing", "Marketing", "Support", "Support", "Servers", "Server",
            "Training", "Training", "Consoles", "Konsolen", "Other expenses", "Sonstiges" }) },
    card { row { align = "middle", title { "Result", grow = 0 }, note { name = "Period", grow = 1 }, value { name = "Result", letters = "title" } } },
    cancel "CANCEL",
}

panel "All Years" {
    states = "allYears", title = "All years", width = 820,
    ranking { empty = "The first year isn't over yet", cell { "Year", name = "Year" }, cell { "Income", name = "Income", width = 170 },
        cell { "Expenses", name = "Expenses", width = 170 }, cell { "Result", name = "Result", width = 170 } },
    cancel "CANCEL",
}

-- ---- Reports

panel "History" {
    states = "history", title = "Company history", width = 1100,
    ranking { cell { name = "Date", width = 140, side = "start" }, cell { label { name = "Text", oneLine = true } } },
    cancel "CANCEL",
}

local function competition(name)
    return ranking { name = name, empty = "No game is on sale", cell { width = 32, icon { name = "Picture" } }, cell { name, name = "Name" }, cell { "Games", width = 140, meter "Games" } }
end

panel "Market Analysis" { states = "marketAnalysis", title = "Market analysis", width = 1080, row { grow = 1, competition "Genres", competition "Topics" }, cancel "CANCEL" }

panel "Fan History" {
    states = "fanHistory", title = "Fan numbers", width = 940,
    monthchart("At the end of each month", 340),
    grid { columns = 2, card { figure("Most", "Most") }, card { figure("Fewest", "Fewest") } },
    cancel "CANCEL",
}
