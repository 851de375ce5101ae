main { mmoAddonScript {} }

gamelist "Online Addon Games" {
    states = "mmoAddonGames", title = "Online add-on", width = 860, empty = "No subscription game is on sale",
    gamecell.score(), gamecell.subscribers(),
}

panel "Online Addon" {
    states = "mmoAddonParts", title = "Online add-on", width = 1000, height = 640,
    input { name = "Typed", prompt = "Name", letters = "lead", longest = 80, grow = 0 },
    card { name = "Game", flow = "row", align = "middle", gap = 16, icon { name = "Size", width = 44, height = 44 },
        label { name = "About", grow = 1 }, platformicons(44), label "Base cost", label { name = "Base", letters = "strong" } },
    offers(3, 270, 56),
    buttons { costs(), quiet { "All or none", "ALLES" }, button { "Next", "JA" } },
    cancel "CANCEL",
}

panel "Online Addon Focus" {
    states = "mmoAddonFocus", title = "Focus and languages", width = 1000, height = 640, rigid = true,
    focussliders(),
    languagetiles(),
    buttons { costs(), quiet { "All or none", "SPRACHE" }, quiet { "Back", "BACK", backkey() }, button { "Start development", "JA" } },
    cancel("CANCEL", true),
}
