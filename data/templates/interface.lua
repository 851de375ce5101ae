-- What the interface makes by number. Code knows the numbers: append, never reorder.
main { mainScript { prefabsGUI = numbered {
    [4] = "Game on Sale",
    [54] = "Cost Label",
    [62] = "Carried Employee",
    [63] = "Work Done",
    [72] = "Empty List",
} } }

-- ---- A game in the strip of those on sale

local function mark(at, sign, hint)
    return icon { "Icons/" .. sign, at = at, width = 20, height = 20, hint = hint }
end
local function figure(text, at, caption)
    return row { note { text, at = caption }, value { at = at, letters = "small", color = "ink" } }
end
local weeks = { name = "Weeks", height = 30, gap = 3, align = "end" }
for i = 0, 15 do weeks[#weeks + 1] = stack { look = "dot", width = 10, height = 2, into = { "gameItem.balken", i } } end

template "Game on Sale" {
    column {
        "gameItem.Action", widgets = "gameItem.gui_objects", look = "light", padding = { 12, 8 }, gap = 4,
        gameItem {},
        label { at = 0, letters = "strong", oneLine = true },
        figure("Copies sold", 1, 25),
        column {
            name = "Unfolded", gap = 2,
            row(weeks),
            figure("Copies a week", 2), figure("Weeks on sale", 3), figure("Profit", 4), figure("Hype", 24),
            figure("Subscribers", 8, 11), figure("Waiting list", 9, 12), figure("In stock", 10, 13),
            row { gap = 4,
                mark(5, "money", "Budget edition"), mark(6, "gift", "Game bundle"), mark(7, "property", "Another studio made this game."),
                mark(22, "addon", "Add-on"), mark(26, "update", "Remaster"), mark(27, "more", "Sequel"),
                row { at = 20, gap = 4, icon { "Icons/clock", width = 20, height = 20 }, note { at = 21 } } },
        },
    },
}

-- ---- Markers and rows

-- Money that was spent: the place that rises from the building, and the figure that follows it.
template "Flying Money" { object "Flying Money" { flyingMoneyScript {} } }
template "Cost Label" { label { letters = "strong", color = "warm", anchor = "bottom", flyingMoneyUI {} } }

template "Work Done" {
    stack { "workIcon.Action", look = "light", width = 52, height = 52, padding = 9, workIcon {}, picture { name = "Image_Icon" } },
}

template "Carried Employee" {
    row { gap = 8, picture { name = "Image_Foto", width = 32, height = 32, radius = 8 }, label { name = "Text", oneLine = true } },
}

template "Empty List" { note { "Nothing here yet", side = "middle", padding = 30 } }
