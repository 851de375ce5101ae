main { ideaPickerScript {} }

local function picker(state, title, given)
    given.states, given.title, given.width = state, title, 1040
    given[#given + 1] = buttons { costs(), take(given, "remove") and quiet { "Remove", "REMOVE" } }
    given[#given + 1] = cancel "CANCEL"
    panel(state)(given)
end

picker("pickGameSize", "Choose a size", { gallery { columns = 5, height = 190, option { size = 88, letters = "body", label { name = "Price", letters = "strong" }, note { name = "Lost", color = "bad" } } } })
picker("pickGameType", "Choose a game type", { gallery { columns = 3, height = 170, option { size = 88, label { name = "Price" } } } })
picker("pickTargetGroup", "Choose a target group", { gallery { columns = 5, height = 150, option { size = 88 } } })
picker("pickTopic", "Choose a topic", { remove = true, gallery { columns = 4, height = 470, subjectrow(44) } })
picker("pickSubtopic", "Second topic", { remove = true, gallery { columns = 4, height = 470, subjectrow(44) } })

local function home()
    return row { name = "Home", gap = 8, align = "middle", pack = "start", hint = "This genre sells better in your country.",
        icon { name = "Flag" }, label { name = "Country" }, note "Favourite genre", icon { name = "Favourite", width = 40, height = 40 } }
end
local last = { gap = 6, align = "middle", note { "Last genres", hint = "Your fans know it by heart: the same genre and topic again sells less." } }
for i = 0, 4 do last[#last + 1] = icon { name = "Last " .. i, width = 40, height = 40 } end

picker("pickGenre", "Choose a genre", { gallery { columns = 3, subjectrow(44) }, row { pack = "apart", home(), row(last) } })
picker("pickSubgenre", "Sub-genre", { remove = true, gallery { columns = 3, subjectrow(44) }, home() })
