main { publishingScript {} }

gamelist "Publishing Offers" {
    states = "publishingOffers", title = "Publishing offers", width = 1180, empty = "No offers just now",
    gamecell.genre { sort = "GENRE" }, gamecell.date { width = 128 },
    cell { "Quality", width = 96, side = "start", sort = "QUALI", stars "Stars" },
    cell { "Your share", name = "Share", width = 96, sort = "GEWINN", hint = "The part of the income that you keep" },
    cell { "Advance", name = "Fee", width = 100, sort = "GARANTIE", hint = "What you pay the studio in advance" },
    turndown(),
}
