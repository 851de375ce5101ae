main { engineShopScript {} }

panel "Engines" { states = { "engineMarket", "engineMarketFromWizard", "ownEngines" }, title = "", width = 1000, enginelist(true), cancel "CANCEL" }

panel "Engine Details" {
    states = { "engineOffer", "engineOfferFromWizard", "ownEngine" }, title = "Engine", width = 1080,
    row { gap = 20,
        card { name = "Engine", width = 380,
            row { align = "middle", icon { name = "Picture", width = 48, height = 48 }, input { name = "Name", longest = 60, letters = "strong" },
                icon { "Icons/crown", name = "Own", hint = "Made by your studio" } },
            figure("Genre", "Genre"), figure("Features", "Features"), figure("Price", "Price"), figure("Revenue share", "Share"), line(),
            figure("Licences sold", "Licences"), figure("Income", "Income"),
            toggle { "Offer to other studios", name = "Offered" } },
        gallery { columns = 2, gap = 4,
            row { gap = 8, align = "middle", icon { name = "Picture", width = 40, height = 40 },
                column { gap = 0, grow = 1, width = 60, label { name = "Name", oneLine = true },
                    row { gap = 6, align = "middle", pack = "start", icon { name = "Group", width = 18, height = 18 }, note { name = "Price" } } } } } },
    buttons { quiet { "Delete", "REMOVE" }, spacer(), quiet { "Games on this engine", "GAMES" }, quiet { "Engine settings", "SETTINGS" }, button { "Buy", "BUY" } },
    cancel "CANCEL",
}

question "Delete Engine" {
    states = "deleteEngine", title = "Delete this engine?", yes = "Delete", yesLook = "danger",
    subject { picture { "Icons/engine", width = 72, height = 72 } },
    label "Games that were made with it get the basic engine.",
}

panel "Engine Settings" {
    states = "engineSettings", title = "Engine settings",
    subject { picture { "Icons/engine", width = 56, height = 56 } }, engineterms(),
    buttons { button { "OK", "JA" } },
    cancel "CANCEL",
}

gamelist "Engine Games" {
    states = { "engineOfferGames", "engineGamesFromWizard", "ownEngineGames" }, title = "", ranked = true, width = 940,
    empty = "No game has come out with this engine", gamecell.date(), gamecell.sold(),
}
