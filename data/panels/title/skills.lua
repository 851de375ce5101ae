local function skill(position, text, what, least)
    return row {
        hint = what, label { text, width = 170 },
        slider { at = position, low = 0, high = 10, value = least, whole = true },
        label { at = 13 + position, width = 28, letters = "strong", side = "end" },
    }
end
local function special(caption, word, picture, name)
    return listrow {
        word, look = "quiet", padding = { 12, 8 },
        icon { at = picture, width = 40, height = 40 },
        column { gap = 0, grow = 1, note(caption), label { at = name, letters = "strong", oneLine = true } },
    }
end

setuppage "Skills" {
    states = "bossSkills", title = "Your skills", step = 2, widgets = "startmenuScript.GUI_Characterwerte_Objects",
    row {
        gap = 28,
        column {
            width = 270, gap = 10,
            card { align = "middle", picture { at = 9, width = 104, height = 104 }, label { at = 0, letters = "strong" } },
            special("Special feature", "SPEZIALFEATURE", 10, 11),
            special("Special genre", "SPEZIALGENRE", 12, 13),
        },
        column {
            grow = 1, gap = 0,
            skill(1, "Game design", "Game design makes for better gameplay.", 1),
            skill(2, "Programming", "Programming keeps the technology running and the bugs out.", 1),
            skill(3, "Graphics", "Graphics turn grey boxes into worlds.", 1),
            skill(4, "Sound", "Sound is what you miss only when it's gone.", 1),
            skill(5, "Office", "Office skill sells, supports and keeps the files in order.", 1),
            skill(6, "Speed", "Speed: more work points in the same time.", 3),
            skill(7, "Stamina", "Stamina: longer at the desk, shorter at the fridge.", 5),
        },
    },
    buttons {
        quiet { "Back", go "newCompany", backkey() }, spacer(),
        label "Points left", label { at = 8, letters = "title", color = "accent", width = 30 }, button { "Next", "OK" },
    },
}
