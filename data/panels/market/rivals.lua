main { rivalScript {} }

panel "Rivals" {
    states = "rivals", title = "Rival studios", width = 1000,
    ranking { height = 380,
        cell { width = 44, icon { name = "Picture", width = 44, height = 44 } },
        cell { "Name", name = "Name", sort = "NAME" },
        cell { name = "Closed", width = 100 },
        cell { "Quality", width = 100, side = "start", stars "Stars" },
        cell { "Company value", name = "Worth", width = 150, sort = "WERT" },
        cell { "Your shares", name = "Shares", width = 120, sort = "AKTIEN" },
    },
    row { align = "middle", hint = "A subsidiary releases weaker games without asking you.",
        label "Subsidiaries ask me about games with at least", slider { name = "Least Slider", low = 0, high = 5, whole = true }, stars("Least", 24) },
    cancel "CANCEL",
}

local function studio(given)
    return subject { icon { name = "Picture", width = 96, height = 96 }, row { pack = "start", stars("Stars", 24) }, table.unpack(given or {}) }
end

panel "Rival" {
    states = "rival", title = "Rival studio", width = 760,
    studio { figure("Games made", "Made"), figure("Company value", "Worth"), figure("Monthly costs", "Upkeep", "A studio you own completely takes your orders and costs you upkeep every month.") },
    row { align = "middle", label "Your shares", meter "Shares", hint = "Shares gain value with every game that the studio sells. Only a studio that is all yours pays you a part of its sales." }, figure("Price of 25%", "Price"),
    grid { columns = 2, quiet { "Sell 25%", "SELL" }, button { "Buy 25%", "BUY" },
        quiet { "Games", go "rivalGames", name = "GAMES" }, quiet { "Manage studio", go "subsidiary", name = "CEO" } },
    cancel "CANCEL",
}

gamelist "Rival Games" {
    states = "rivalGames", title = "", ranked = true, width = 1140, empty = "This studio hasn't released a game yet",
    gamecell.date { sort = "DATUM" }, gamecell.score { sort = "REVIEW" }, gamecell.sold { sort = "SELLS" }, gamecell.income { sort = "UMSATZ" },
}

panel "Subsidiary" {
    states = "subsidiary", title = "Manage studio", width = 900,
    studio(),
    grid { columns = 3, field { "Studio", "CLOSE", hint = "Click to close or reopen the studio. A closed studio makes no games and costs nothing." }, field { "Topic", go "subsidiaryTopic", name = "THEMA" }, field { "Genre", go "subsidiaryGenre", name = "GENRE" } },
    grid { columns = 2, toggle { "Releases on its own", name = "Automatic", hint = "The studio releases its games without asking you." },
        toggle { "Only for my consoles", name = "Exclusive", hint = "The studio makes games for your own consoles only." },
        quiet { "Rename studio", go "subsidiaryName", name = "NAME" }, quiet { "Change logo", go "subsidiaryLogo", name = "LOGO" },
        quiet { "Finance", go "financeSubsidiary", name = "FINANZ", hint = "Each further star makes the studio's games better." }, quiet { "Income from studio", go "subsidiaryRevenue", name = "UMSATZ" } },
    cancel "CANCEL",
}

question "Finance Subsidiary" { states = "financeSubsidiary", title = "Finance this studio?", width = 640, studio { figure("Price of the next star", "Price") } }

local function orders(state, title, rows)
    panel(state) { states = state, title = title, width = 1000, gallery(rows), buttons { quiet { "Free choice", "AUTO" } }, cancel "CANCEL" }
end
orders("subsidiaryTopic", "Choose a topic", { columns = 4, subjectrow(44) })
orders("subsidiaryGenre", "Choose a genre", { columns = 3, subjectrow(48) })

question "Subsidiary Name" { states = "subsidiaryName", title = "Rename studio", yes = "OK", no = "Cancel", input { name = "Typed", prompt = "Name", leading() } }

panel "Subsidiary Logo" {
    states = "subsidiaryLogo", title = "Choose a logo", width = 900,
    gallery { columns = 8, tile { minWidth = 0, icon { name = "Picture", width = 72, height = 72 } } },
    cancel "CANCEL",
}

panel "Subsidiary Revenue" {
    states = "subsidiaryRevenue", title = "Income from studio", width = 860,
    studio { figure("This month", "Month") }, monthchart("The last twelve months", 260),
    cancel "CANCEL",
}
