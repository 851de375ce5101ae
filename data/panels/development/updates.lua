main { updateScript {} }

menu "Update Menu" {
    states = "updateMenu", title = "Game updates",
    choice { "Icons/addon", "New add-on", go "addonGames", name = "UPDATE", about = "More content keeps a game in the shops for longer." },
    choice { "Icons/patch", "New patch", go "patchGames", name = "PATCH", about = "Fewer bugs, happier buyers." },
    choice { "Icons/localisation", "New languages", go "localisationGames", name = "LOKA", about = "Every language brings new buyers." },
    choice { "Icons/server", "Online add-on", go "mmoAddonGames", name = "MMOADDON", about = "An expansion for a subscription game, sold in its own box." },
}

gamelist "Addon Games" {
    states = "addonGames", title = "New add-on", width = 860, empty = "None of your games is on sale",
    gamecell.weeks(), cell { "Add-ons", name = "Updates", width = 90 },
}

panel "Addon" {
    states = "addon", title = "New add-on", width = 1000,
    row { align = "middle", column { grow = 1, gameline() }, label "Size", stars("Extent", 24) },
    offers(4, 240),
    gamepoints(),
    buttons { costs "Cost", quiet { "All or none", "ALLE" }, button { "Start", "JA" } },
    cancel "CANCEL",
}

gamelist "Patch Games" {
    states = "patchGames", title = "New patch", width = 860, empty = "No game on sale has bugs",
    gamecell.weeks(), gamecell.bugs(),
}

panel "Patch" {
    states = "patch", title = "New patch", width = 720,
    gamecard { figure("Bugs", "Left") },
    setting("Share of bugs to fix", "Share", 1, 100, 100),
    buttons { costs "Cost", button { "Start", "JA" } },
    cancel "CANCEL",
}

gamelist "Localisation Games" {
    states = "localisationGames", title = "New languages", width = 940, empty = "No game on sale lacks a language",
    cell { "Languages", width = 340, side = "start", flags {} },
}

panel "Localisation" {
    states = "localisation", title = "New languages", width = 1000,
    gamecard(),
    languagetiles(),
    buttons { costs "Cost", quiet { "All or none", "ALLE" }, button { "Start", "JA" } },
    cancel "CANCEL",
}
