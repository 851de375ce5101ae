main { projectScript {} }

notice "Development Report" {
    states = "developmentReport", title = "Project info", width = 860,
    card { name = "Game", flow = "row", gap = 20, align = "middle", screenshot(280),
        column { grow = 1, gap = 6, input { name = "Typed", prompt = "Name", longest = 80, grow = 0 }, note { name = "About" },
            developmentcosts(), figure("In progress", "Feature"), row { meter "Progress" } } },
    gamepoints(), improvementmarks(),
}

notice "Development Event" {
    states = "developmentEvent", title = "Development event", width = 680,
    subject { column { gap = 0, align = "middle", icon { name = "Picture", width = 72, height = 72 }, title { name = "Amount" } }, label { name = "Text" } },
}
