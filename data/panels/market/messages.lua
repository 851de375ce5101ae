main { messageScript {} }

-- A single message, such as the welcome to a new company.
notice "Event" {
    states = "event",
    row { gap = 20, align = "middle", picture { name = "Picture", width = 160, height = 160 }, label { name = "Text", grow = 1 } },
}

-- A boom, a crash and whatever else changes the market for some months.
notice "World Event" {
    states = "worldEvent",
    row { align = "middle", gap = 20, picture { name = "Picture", width = 96, height = 96 }, title { name = "Title", grow = 1 } },
    label { name = "Text" },
}

-- Something new is open to the studio.
notice "Unlock" {
    states = "unlocked", title = "Unlocked!", width = 560, ok = "Great!",
    row { gap = 20, align = "middle", icon { "Icons/key", width = 72, height = 72 }, label { name = "Text", grow = 1 } },
}
