setuppage "Company" {
    states = "newCompany", title = "Your company", step = 1,
    row {
        gap = 24,
        tile { "LOGO", width = 250, gap = 8, picture { name = "Logo", width = 190, height = 190 }, note "Choose a logo" },
        column {
            grow = 1, gap = 4, pack = "middle",
            note "Company name",
            row { input { name = "Company Name", prompt = "My Studio" }, quiet { "Random name", "RANDOM" } },
            spacer { grow = 0, height = 6 },
            note "Your name",
            input { name = "Boss Name", prompt = "The Boss", grow = 0 },
        },
    },
    grid { columns = 2, field { "Country", "COUNTRY" }, field { "Gender", "GENDER" } },
    buttons {
        quiet { "Back", go "title", backkey() },
        spacer(), quiet { "Start conditions", "BEDINGUNGEN" }, button { "Next", "OK" },
    },
}
