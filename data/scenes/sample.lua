-- Every widget once, to see the theme at work: start the game with --panel Sample.

object "Canvas" {
    Canvas { width = 1324 },
    Widget { padding = 24 },

    panel "Sample" {
        title = "A new game", width = 860,
        tabs { tab { "Idea", here = true }, tab "Team", tab "Marketing" },
        row {
            card {
                grow = 1,
                label "Working title",
                input { hint = "Give it a name", name = "Input" },
                row { label "Budget", value { "1,250,000 $", name = "Budget" } },
                row { label "Gameplay", slider { low = 0, high = 10, value = 6, whole = true } },
                row { label "Progress", bar { share = 0.62 } },
                note "The team needs about fourteen weeks for a game of this size.",
            },
            card {
                grow = 1,
                toggle { "Support it after the release", on = true },
                toggle "Announce it at the next fair",
                toggle { "Publish in all countries", disabled = true },
                row { button { "Publish", disabled = true }, quiet "Later" },
            },
        },
        chart { height = 180, unit = "k", top = 60, points = { 12, 30, 26, 41, 38, 52, 47, 55 } },
        buttons { quiet "Back", button { "Start development", name = "Start" } },
        cancel "×",
    },
}
