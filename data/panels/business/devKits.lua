main { devKitScript {} }

panel "Dev Kits" {
    states = { "devKits", "devKitsFromWizard", "devKitsFromChange" }, title = "Buy dev kits", width = 1040,
    ranking {
        cell { width = 56, picture { name = "Picture", width = 56, height = 48 } },
        cell { "Platform", label { name = "Name", letters = "strong", oneLine = true }, stars "Stars" },
        cell { "Size", width = 64, side = "start", hint = "The largest games that run on it", icon { name = "Size", width = 40, height = 40 } },
        cell { "Release date", name = "Date", width = 170, sort = "DATUM" },
        cell { "Games", name = "Games", width = 84, sort = "GAMES" },
        cell { "Market share", name = "Share", width = 124, sort = "MARKT" },
        cell { "Price", name = "Price", width = 130, sort = "PREIS" },
    },
    cancel "CANCEL",
}

question "Buy Dev Kit" {
    states = { "buyDevKit", "buyDevKitFromWizard", "buyDevKitFromChange" }, title = "Buy this dev kit?",
    subject { picture { name = "Picture", width = 96, height = 96 }, figure("Price", "Price") },
}
