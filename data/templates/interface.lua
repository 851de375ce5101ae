-- What the interface makes by number. Code knows the numbers: append, never reorder.
main { mainScript { prefabsGUI = numbered {
    [4] = "Game on Sale",
    [5] = "Room Button",
    [54] = "Cost Label",
    [57] = "Speech Bubble",
    [60] = "Employee Icons",
    [62] = "Carried Employee",
    [63] = "Work Done",
} } }

-- ---- A game in the strip of those on sale

local function mark(at, sign, hint)
    return icon { "Icons/" .. sign, at = at, width = 20, height = 20, hint = hint }
end
local function line(text, at)
    return row { note(text), value { at = at, letters = "small", color = "ink" } }
end
-- A sign in place of a caption; what it means is its tooltip.
local function figure(sign, at, hint, caption)
    return row { at = caption, gap = 4, hint = hint, icon { "Icons/" .. sign, name = "Sign", width = 20, height = 20 }, note { at = at, color = "ink" } }
end
local weeks = { height = 32, gap = 3, align = "end" }
for i = 0, 15 do weeks[#weeks + 1] = stack { look = "sales", width = 10, grow = 1, height = 2, into = { "gameItem.balken", i } } end

template "Game on Sale" {
    column {
        "gameItem.Action", widgets = "gameItem.gui_objects", look = "light", padding = { 12, 8 }, gap = 2,
        gameItem {},
        label { at = "name", letters = "strong", oneLine = true },
        row { note { at = "soldCaption", oneLine = true }, value { at = "sold", letters = "small", color = "ink", oneLine = true } },
        column {
            name = "Unfolded", gap = 2,
            row(weeks),
            line("Last week", "soldWeek"), line("Profit", "profit"),
            row { gap = 8, wrap = true,
                figure("calendar", "weeksOnSale", "Weeks on sale"), figure("hype", "hype", "Hype"),
                figure("fans", "players", "Subscribers", "playersCaption"), figure("mail", "waiting", "Waiting list", "waitingCaption"), figure("full_shelf", "stock", "In stock", "stockCaption"),
                mark("budget", "money", "Budget edition"), mark("bundle", "gift", "Game bundle"), mark("rival", "property", "Another studio made this game."),
                mark("onlineAddon", "addon", "Add-on"), mark("remaster", "update", "Remaster"), mark("sequel", "more", "Sequel"),
                row { at = "untilRelease", gap = 4, icon { "Icons/clock", width = 20, height = 20 }, note { at = "untilReleaseText" } } },
        },
    },
}

-- ---- Markers and rows

-- Money that was spent: the place that rises from the building, and the figure that follows it.
template "Flying Money" { object "Flying Money" { flyingMoneyScript {} } }
template "Cost Label" { label { name = "Cost Label", look = "tag", padding = { 6, 2 }, letters = "tiny", color = "bad", anchor = "bottom", flyingMoneyUI {} } }

template "Work Done" {
    stack { "workIcon.Action", look = "light", width = 52, height = 52, padding = 9, workIcon {}, picture { name = "Image_Icon" } },
}

template "Carried Employee" {
    row { gap = 8, picture { name = "Image_Foto", width = 32, height = 32, radius = 8 }, label { name = "Text", oneLine = true } },
}
