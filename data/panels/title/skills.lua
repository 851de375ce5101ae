local function skill(name, what, least)
    return row {
        hint = what, label { name, width = 170 },
        slider { name = name, low = 0, high = 10, value = least, whole = true },
        label { name = name .. " Points", width = 28, letters = "strong", side = "end" },
    }
end

local bonus = "Your work counts for more on games with it."

setuppage "Skills" {
    states = "bossSkills", title = "Your skills", step = 2,
    row {
        gap = 28,
        column {
            width = 292, gap = 10,
            card { align = "middle", picture { name = "Portrait", width = 104, height = 104 }, label { name = "Boss", letters = "strong" } },
            field { "Special feature", "SPEZIALFEATURE", hint = bonus },
            field { "Special genre", "SPEZIALGENRE", hint = bonus },
        },
        column {
            grow = 1, gap = 0,
            skill("Game design", "Game design makes for better gameplay.", 1),
            skill("Programming", "Programming keeps the technology running and the bugs out.", 1),
            skill("Graphics", "Graphics turn grey boxes into worlds.", 1),
            skill("Sound", "Sound is what you miss only when it's gone.", 1),
            skill("Office", "Office skill sells, supports and keeps the files in order.", 1),
            skill("Speed", "Speed: more work points in the same time.", 3),
            skill("Stamina", "Stamina: longer at the desk, shorter at the fridge.", 5),
        },
    },
    buttons {
        quiet { "Back", go "newCompany", backkey() }, spacer(),
        label "Points left", label { name = "Points Left", letters = "title", color = "accent", width = 30 }, button { "Next", "OK" },
    },
}
