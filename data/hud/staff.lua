-- What floats over the staff, the card of whoever is carried or pointed at, and the list of several.

local function sign(name, picture, size) return icon { picture, name = name, width = size, height = size } end

template "Employee Icons" {
    column { name = "Employee Icons", anchor = "bottom", align = "middle", gap = 2,
        characterIcons { boss = "Boss", sick = "Sick", need = "Need", workBar = "Work", group = "Group", bestSkill = "Best Skill" },
        row { name = "Group", look = "tag", padding = { 6, 2 }, gap = 4, align = "middle", label { letters = "tiny" }, icon { name = "Best Skill", width = 18, height = 18 } },
        row { gap = 0, align = "end", sign("Boss", "Icons/boss", 18), sign("Sick", "Icons/sick", 24), sign("Need", "Needs/0", 32) },
        stack { name = "Work", look = "tag", padding = 2, bar { height = 4 } },
    },
}

template "Speech Bubble" {
    column { name = "Speech Bubble", anchor = "bottom", padding = { 0, 0, 0, 8 }, sprechblaseUI { tail = "Tail" },
        stack { look = "message", padding = { 12, 6 }, maxWidth = 220, label { letters = "caption", side = "middle" } },
        picture { "Icons/speech_tail", name = "Tail", width = 16, height = 9 } },
}

template "Work Point" {
    row { name = "Work Point", tag = "DevPoint", active = false, look = "tag", anchor = "bottom", padding = { 5, 2 }, gap = 2, align = "middle",
        devPointScript { kindIcon = "Kind", number = "Amount" },
        icon { name = "Kind", width = 18, height = 18 }, label { name = "Amount", letters = "tiny" } },
}

stack { name = "Employee Corner", parent = "Canvas", padding = 10,
    column { name = "Employee Card", into = { "interfaceScript.personal_Objects", 0 }, active = false, look = "bar", anchor = "bottom left", width = 330, padding = 12, gap = 8,
        row { gap = 10, align = "middle", photo(56),
            column { gap = 0, grow = 1, label { name = "Name", letters = "strong", oneLine = true },
                row { gap = 8, align = "middle", note { name = "Level", oneLine = true }, note { name = "Salary", oneLine = true, grow = 1 }, specialties(26) } } },
        skillbars("caption", 140),
        quiet { "Fire", "logicScript.CharacterEntlassen", name = "Fire", minHeight = 40 },
    },
    column { into = { "interfaceScript.interface_Objects", "carriedList" }, active = false, look = "bar", anchor = "bottom left", padding = 10, gap = 4, width = 240 },
}
