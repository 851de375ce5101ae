main { roomCatalogueScript {} }

panel "Rooms" {
    states = "roomCatalogue", title = "Build rooms", width = 1120,
    gallery {
        columns = 4, gap = 8, height = 456,
        tile { align = "fill", minHeight = 104,
            label { name = "Name", letters = "strong", oneLine = true },
            row { gap = 10, align = "middle",
                stack { width = 56, height = 56,
                    picture { name = "Picture" }, padlock() },
                label { name = "Price", oneLine = true, grow = 1 },
                badge("Built", "room", nil, "Rooms of this kind in your building") },
        },
    },
    row { align = "middle", pack = "apart",
        toggle { "Furnish automatically", name = "Furnish" },
        row { name = "Quality", align = "middle", label "Furniture quality",
            iconbutton { "Icons/minus", "MINUS", hint = "Plainer furniture" }, stars("Stars", 26), iconbutton { "Icons/plus", "PLUS", hint = "Better furniture" } },
    },
    cancel "CANCEL",
}

local function outline(name, state, advice)
    strip(name) {
        states = state, width = 860,
        picture { name = "Picture", width = 56, height = 56 },
        column { grow = 1, gap = 0, label { name = "Name", letters = "strong", oneLine = true },
            note { advice, name = "Advice" }, note { name = "Refusal" } },
        column { gap = 0, minWidth = 110, align = "end", label { name = "Price", letters = "strong", oneLine = true }, note { name = "Size", oneLine = true } },
        quiet { "Cancel", "NEIN", backkey() }, button { "Build", "JA" },
    }
end
outline("Draw Room", "drawingRoom", "Draw the room on the floor.")
outline("Resize Room", "resizingRoom", "Drag out the new outline.")

strip "Set Door" {
    states = { "placingDoor", "placingResizedDoor", "movingDoor" }, width = 760,
    icon { "Icons/room", width = 44, height = 44 },
    column { grow = 1, gap = 0, label { "Click a wall to set the door.", name = "Advice" }, label { "Furniture is in the way here.", name = "Refusal" } },
    label { name = "Price", letters = "strong", oneLine = true }, quiet { "Cancel", "NEIN", backkey() },
}
