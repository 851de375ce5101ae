-- What has been chosen; a click leads to the choice.
local function chosen(caption, word, picture, name)
    return listrow {
        word, look = "quiet", grow = 1, width = 200, padding = { 14, 10 },
        icon { at = picture, width = 44, height = 44 },
        column { gap = 0, grow = 1, note(caption), label { at = name, letters = "strong", oneLine = true } },
    }
end

setuppage "Company" {
    states = "newCompany", title = "Your company", step = 1, widgets = "startmenuScript.GUI_Spielstart_Objects",
    row {
        gap = 24,
        tile { "LOGO", width = 250, gap = 8, picture { at = 1, width = 190, height = 190 }, note "Choose a logo" },
        column {
            grow = 1, gap = 4, pack = "middle",
            note "Company name",
            row { input { at = 4, prompt = "My Studio" }, quiet { "Random name", "startmenuScript.RandomCompanyName" } },
            spacer { grow = 0, height = 6 },
            note "Your name",
            input { at = 5, prompt = "The Boss", grow = 0 },
        },
    },
    row { chosen("Country", "COUNTRY", 2, 6), chosen("Gender", "GENDER", 3, 0) },
    buttons {
        quiet { "Back", go "title", backkey() },
        spacer(), quiet { "Start conditions", "BEDINGUNGEN" }, button { "Next", "OK" },
    },
}
