main { neueEngineScript {} }

menu "Engine Menu" {
    states = "engineMenu", title = "Engines",
    choice { "Icons/engine", "New engine from scratch", "NEW_ENGINE", about = "It decides which features your games can have." },
    choice { "Icons/update", "Update an engine", go "engineUpdates", name = "UPDATE_ENGINE", about = "You only pay for what is new." },
}

panel "Engine Updates" { states = "engineUpdates", title = "Update an engine", width = 1000, enginelist(), cancel "CANCEL" }

panel "Engine Wizard" {
    states = "engineWizard", title = "", width = 860,
    row { name = "Update", align = "middle", gap = 8, icon { "Icons/update", width = 24, height = 24 },
        note { "The new version takes the place of the old one, and keeps all its features.", grow = 1 } },
    row { input { name = "Typed", prompt = "Name", letters = "lead", longest = 60 }, quiet { "Random name", "RANDOM" } },
    grid { columns = 2, field { "Genre", "GENRE", hint = "Other studios prefer an engine that is made for the genre of their game." }, field { "Features", "FEATURES" } },
    card { gap = 4, toggle { "Offer to other studios", name = "Offered", hint = "Other studios may build games with your engine and pay you for it." }, engineterms() },
    buttons { costs(), quiet { "Take a loan", "BANK" }, button { "Start development", "JA" } },
    cancel "CANCEL",
}

panel "Engine Genre" {
    states = "engineGenre", title = "Choose a genre", width = 1040,
    gallery { columns = 3, height = 400, subjectrow(48, note { name = "Engines", oneLine = true }) },
    buttons { costs() },
    cancel "NEIN",
}

panel "Engine Features" {
    states = "engineFeatures", title = "", width = 1040,
    featurelists(400, "Nothing of this kind is researched yet"),
    buttons { costs(), quiet { "All or none", "ENABLE" }, button { "OK", "JA", backkey() } },
}
