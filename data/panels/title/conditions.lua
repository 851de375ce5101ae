local function condition(number, text, what)
    return toggle { name = "Condition " .. number, column { grow = 1, gap = 0, label { text, letters = "strong" }, note(what) } }
end

panel "Conditions" {
    states = "startConditions", title = "Start conditions", width = 760,
    column {
        gap = 6,
        condition(0, "Start in a bigger studio", "You start in a building with room to grow instead of the smallest one."),
        condition(1, "Random platform sales", "The platforms start with other sales figures than usual."),
        condition(2, "Everything unlocked", "All rooms and options are there from the first day."),
        condition(3, "No tutorial", "You know the way. Nobody points arrows at things."),
        condition(4, "No random events", "No crises, no booms, no surprises during development."),
        condition(5, "Shuffle genre pairs", "Which genres go well together is drawn anew for this company."),
        condition(6, "Shuffle ideal concepts", "The ideal concept of each genre is drawn anew for this company."),
    },
    buttons {
        quiet { "Cancel", go "newCompany", backkey() },
        button { "OK", "OK" },
    },
}
