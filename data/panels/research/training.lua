main { courseScript {} }

local function line(left, right) return row { pack = "apart", gap = 6, left, right } end

panel "Training" {
    states = "training", title = "Choose a course", width = 1120,
    gallery { columns = 3, height = 440,
        listrow { look = "quiet", align = "middle", minHeight = 82,
            stack { icon { name = "Picture", width = 48, height = 48 }, padlock(24) },
            column { gap = 0, grow = 1, width = 60, label { name = "Name", letters = "strong", oneLine = true },
                line(note { name = "Trade", oneLine = true }, note { name = "Lessons", oneLine = true }),
                line(label { name = "Price", letters = "caption" }, note { name = "Uses", oneLine = true }) } } },
    row { align = "middle", pack = "apart", repeats "Train automatically", note "Every lesson raises the skill of whoever takes it." },
    cancel "CANCEL",
}
