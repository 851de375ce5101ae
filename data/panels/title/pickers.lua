-- Lists to choose from, one for each thing, and what a row of them looks like.

panel "Country" {
    states = "countries", title = "Choose a country", width = 760,
    list { name = "Countries", columns = 2 },
    cancel { go "newCompany" },
}
template "Country Row" {
    listrow { look = "quiet",
        icon { name = "Image", width = 44, height = 44 },
        column { gap = 0, grow = 1, label { name = "Text_Country", letters = "strong" }, note { name = "Text_Genre" } },
        icon { name = "Image_Genre", hint = "This genre sells better in your country." },
    },
}

panel "Special Feature" {
    states = "specialFeature", title = "Choose a special feature", width = 900,
    list { name = "Special Features", columns = 2, usualHeight = 540 },
    cancel { go "bossSkills" },
}
template "Special Feature Row" {
    listrow { look = "quiet", icon { name = "Image", width = 40, height = 40 }, label { name = "Text", grow = 1 }, icon { name = "Image_Typ" } },
}

panel "Special Genre" {
    states = "specialGenre", title = "Choose a special genre", width = 760,
    list { name = "Special Genres", columns = 2 },
    cancel { go "bossSkills" },
}
template "Special Genre Row" { listrow { look = "quiet", icon { name = "Image", width = 44, height = 44 }, label { name = "Text", grow = 1 } } }

main { startmenuScript {
    countryContentPanel = "Countries", spezialfeatureContentPanel = "Special Features", spezialgenreContentPanel = "Special Genres",
    rowCountry = "Country Row", rowSpezialfeature = "Special Feature Row", rowSpezialgenre = "Special Genre Row",
} }
