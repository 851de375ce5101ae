main { courseScript {} }

panel "Training" {
    states = "training", title = "Choose a course", width = 1040,
    gallery { columns = 3, height = 380,
        listrow { look = "quiet", align = "middle", minHeight = 70, icon { name = "Picture", width = 40, height = 40 },
            column { gap = 0, grow = 1, width = 60, label { name = "Name", letters = "strong", oneLine = true },
                row { pack = "apart", note { name = "Price" }, note { name = "Uses", oneLine = true } } },
            icon { "Icons/locked", name = "Lock", width = 24, height = 24 } } },
    repeats "Train automatically",
    cancel "CANCEL",
}
