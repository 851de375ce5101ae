-- Every language that the reader of texts knows; those without texts don't show.
local rows = { columns = 2 }
for sprache = 0, 17 do
    rows[#rows + 1] = listrow { look = "quiet", languageButton { sprache = sprache }, label { name = "Text", grow = 1 },
        label { "✓", name = "Mark", letters = "strong", color = "accent" } }
end

panel "Language" {
    states = "languageOptions", title = "Language", width = 520, list(rows),
    buttons { button { "OK", "OK", backkey() } },
}
