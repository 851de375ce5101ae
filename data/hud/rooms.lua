-- What floats over the rooms: a button for each, and the list of options of the one that was pressed.

local desks = { name = "Desks", look = "bar", padding = { 6, 3 }, gap = 1, align = "middle" }
for i = 0, 9 do desks[i + 1] = icon { width = 13, height = 13, into = { "roomButton.arbeitsplaetze", i } } end
desks[#desks + 1] = label { name = "Desk Count", letters = "tiny", oneLine = true }

local function figure(sign, hint, given)
    given.gap, given.align, given.hint = 2, "middle", hint
    given[1], given[2] = icon { "Icons/" .. sign, width = 14, height = 14 }, label { letters = "caption", color = take(given, "color"), oneLine = true }
    return row(given)
end
local figures = { gap = 4, wrap = true }
for i, count in ipairs {
    { "gameplay", "Gameplay" }, { "graphics", "Graphics" }, { "sound", "Sound" }, { "technique", "Technology" }, { "bug", "Bugs" },
    { "hardware", "Hardware points" }, { "full_shelf", "In stock" },
} do figures[i] = figure(count[1], count[2], { into = { "roomButton.counts", i - 1 } }) end

template "Room Button" {
    column { name = "Room Button", anchor = "bottom", align = "middle", gap = 3,
        roomButton {
            button = "Open", kindIcon = "Kind", sizeLabel = "Size", deskRow = "Desks", deskCount = "Desk Count",
            panel = "Status", jobIcon = "Job", title = "Title", bar = "Bar", figure = "Figure", unstaffed = "Unstaffed", stage = "Stage", stageBar = "Stage Bar",
            hype = "Hype", weeks = "Weeks", late = "Late", release = "Release", brief = "Brief", stalk = "Stalk",
        },
        stack { name = "Stalk", active = false, look = "stalk" },
        column { name = "Status", look = "bar", minWidth = 150, maxWidth = 264, padding = { 8, 5 }, gap = 1,
            row { gap = 5, align = "middle", icon { name = "Job", width = 20, height = 20 }, label { name = "Title", letters = "tiny", oneLine = true, grow = 1 },
                figure("hype", "Hype", { name = "Hype" }), figure("calendar", "Weeks left", { name = "Weeks" }),
                figure("warning", "Weeks late", { name = "Late", color = "bad" }) },
            row { gap = 6, align = "middle", bar { name = "Bar", height = 8, width = 44 }, label { name = "Figure", letters = "caption", oneLine = true } },
            label { "Nobody works here yet.", name = "Unstaffed", letters = "caption", color = "bad", oneLine = true },
            row { name = "Stage", minWidth = 200, gap = 6, align = "middle", label { letters = "caption", oneLine = true, grow = 1 }, bar { name = "Stage Bar", height = 5, grow = 0, width = 44, color = "sun" } },
            row(figures),
            button { "Release", "roomButton.ButtonSpielVeroeffentlichen", name = "Release", minHeight = 36, padding = 4 },
        },
        stack { name = "Size", look = "tag", padding = { 10, 4 }, label { letters = "strong" } },
        stack { "roomButton.Action", name = "Open", look = "light", width = 48, height = 48, padding = 4, picture { name = "Kind" },
            bar { name = "Brief", active = false, anchor = "wide bottom", height = 7 } },
        row(desks),
    },
}

local options = { gap = 4 }
for slot = 0, 6 do
    options[slot + 1] = listrow { "roomOptionList.Choose", slot, into = { "roomOptionList.roomOptions", slot }, look = "quiet", minHeight = 44, align = "middle",
        label { name = "Text", letters = "strong", grow = 1 }, icon { "Icons/locked", name = "Image_Schloss", width = 22, height = 22 } }
end

local function small(sign, word, hint)
    return iconbutton { "Icons/" .. sign, "roomOptionList.DoAction", word, name = word, hint = hint, width = 44, height = 44, padding = 11 }
end

column { name = "Room Options", parent = "CanvasRoomButtons", look = "panel", width = 312, padding = 14, gap = 8,
    roomOptionList { margin = { 236, 76, 10, 96 } },
    row { gap = 10, align = "middle", picture { name = "Room Picture", width = 40, height = 40 },
        column { gap = 0, grow = 1, label { name = "Room Name", letters = "strong", oneLine = true }, note { name = "Room Kind", oneLine = true } } },
    column(options),
    row { gap = 4, small("edit", "Rename", "Rename room"), small("resize", "Resize", "Resize room"), small("people", "Personal"),
        small("lock", "Lock", "Nobody leaves or joins this room by themselves."), small("pause", "Pause", "Pause the work in this room"), small("bin", "RemoveRoom") },
}
