main { otherStudiosScript {} }

question "Publishing Offer" {
    states = "publishingOffer", title = "Take the offer?", width = 720,
    label { name = "Text" }, gamecard { figure("What you pay the studio in advance", "Fee") },
    copyneeds(),
}

panel "Subsidiary Finished" {
    states = "subsidiaryFinished", title = "Who sells this game?", width = 760,
    label { name = "Text" },
    card { name = "Game", flow = "row", gap = 20, align = "middle", screenshot(240),
        column { grow = 1, gap = 6, input { name = "Typed", prompt = "Name", longest = 60, grow = 0 }, note { name = "About" }, note { name = "Type" },
            row { pack = "start", stars("Stars", 26) } } },
    note { "You can publish by yourself once production is unlocked.", name = "No Production" },
    copyneeds(),
    buttons { quiet { "The subsidiary", "TOCHTER", backkey() }, button { "We do", "SELBST" } },
}
