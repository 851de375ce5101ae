-- Lists to choose from.
panel "Country" {
    states = "countries", title = "Choose a country", width = 760,
    gallery { columns = 2, height = 440,
        listrow { look = "quiet",
            icon { name = "Picture", width = 44, height = 44 },
            column { gap = 0, grow = 1, label { name = "Name", letters = "strong" }, note { name = "Genre" } },
            icon { name = "Bonus", hint = "This genre sells better in your country." },
        } },
    cancel "CANCEL",
}

local invention = column { gap = 0, grow = 1, label { name = "Name" }, note { name = "Date" } }

panel "Special Feature" {
    states = "specialFeature", title = "Choose a special feature", width = 900,
    gallery { columns = 2, height = 540,
        listrow { look = "quiet", align = "middle", icon { name = "Picture", width = 40, height = 40 }, invention, icon { name = "Group" } } },
    cancel "CANCEL",
}

panel "Special Genre" {
    states = "specialGenre", title = "Choose a special genre", width = 760,
    gallery { columns = 2, height = 540,
        listrow { look = "quiet", align = "middle", icon { name = "Picture", width = 44, height = 44 }, invention } },
    cancel "CANCEL",
}
