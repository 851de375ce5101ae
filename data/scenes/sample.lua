-- Every widget once, to see the theme at work: look panel Sample 1280x720 sample.png

local consoles = { "Baron 2", "Bento", "Blipper", "Buttress", "Cairn", "Clover", "Colonnade", "Dauphin", "Discorama",
                   "Tandemo", "Tandemo 2", "Easel", "Encore", "Fuchs", "Cometta", "Gogglego", "Griffin", "Hanul" }
local rows = {}
for i, name in ipairs(consoles) do
    rows[i] = listrow {
        icon("Platforms/" .. name:lower():gsub(" ", "")),
        column { gap = 0, grow = 1, label(name), note("On sale since " .. 1979 + i) },
        bar { share = 1 / i, maxWidth = 140 }, value { 400 - i * 17 .. " games", grow = 0, width = 110 },
    }
end

object "Canvas" {
    Canvas { width = 1324 },
    Widget { padding = 24 },

    panel "Sample" {
        title = "A new game", width = 860,
        tabs { here "Idea", tab "Team", tab "Marketing" },
        grid {
            columns = 2,
            card {
                label "Working title",
                input { prompt = "Give it a name" },
                row { label "Budget", value { "1,250,000 $", name = "Budget" } },
                row { label "Gameplay", slider { low = 0, high = 10, value = 6, whole = true } },
                row { label "Progress", bar { share = 0.62 } },
                note "The team needs about fourteen weeks for a game of this size.",
            },
            card {
                toggle { "Support it after the release", on = true },
                toggle "Announce it at the next fair",
                toggle { "Publish in all countries", disabled = true },
                row { button { "Publish", disabled = true }, quiet "Later" },
            },
        },
        chart { height = 180, unit = "k", top = 60, points = { 12, 30, 26, 41, 38, 52, 47, 55 } },
        buttons { quiet "Back", button { "Start development", name = "Start" } },
        cancel {},
    },

    panel "SampleList" {
        title = "Consoles", width = 760,
        row { note { "18 consoles are on sale", grow = 1 }, quiet "By name", quiet "By sales" },
        list(rows),
        buttons { button "Done" },
        cancel {},
    },

    object "SampleHud" {
        Widget { padding = 12 },
        row {
            look = "bar", anchor = "top", padding = { 16, 8 }, gap = 20,
            label { "1,250,000 $", letters = "strong" }, label "12,400 fans", label "March 1984, week 2",
        },
        column { anchor = "right", width = 260, card { label "Star Harvest", bar { share = 0.4 }, note "Week 7: 1,204 units" } },
        row { anchor = "bottom", look = "bar", padding = 8, button "Build", button "Staff", quiet "Options" },
        stack { look = "tooltip", padding = { 12, 8 }, anchor = "bottom left", label "Opens the staff list" },
    },
}
