main { propertyScript {} }

panel "Properties" {
    states = "properties", title = "Choose a building", width = 1160,
    gallery {
        columns = 3, gap = 8, height = 520,
        listrow { look = "quiet", minHeight = 124, padding = 10, align = "middle",
            picture { name = "Picture", width = 140, height = 100 },
            column { grow = 1, gap = 0, label { name = "Name", letters = "strong" }, label { name = "Price", oneLine = true },
                row { gap = 6, pack = "start", wrap = true, note { name = "Rent Title" }, note { name = "Rent", oneLine = true } } } },
    },
    cancel "CANCEL",
}

question "Buy Property" {
    states = "buyProperty", title = "Move in here?", width = 680,
    stack { name = "Property", subject { picture { name = "Picture", width = 196, height = 140 },
        figure("Price", "Price"), figure("Monthly rent", "Rent"), figure("You get back", "Refund") } },
    label "Your staff, games and unfinished projects come along. Rooms and furniture stay behind, and so do running tasks and contracts.",
    findworktip(),
    onlineplayers(),
    label { "Time runs again once you have moved in.", name = "Paused" },
}
