main { furnitureScript {} }

panel "Furniture" {
    states = "furnitureCatalogue", title = "Furniture and machines", width = 1120,
    gallery {
        columns = 4, gap = 8, height = 540,
        tile { align = "fill", minHeight = 128,
            stack { height = 80, picture { name = "Picture", width = 80, height = 80, anchor = "middle" } },
            label { name = "Name", letters = "strong", side = "middle", oneLine = true } },
    },
    cancel "CANCEL",
}

panel "Furniture Items" {
    states = "furnitureItems", joypad = false, width = 1120,
    row { minHeight = 48, title { name = "Title" } },
    gallery {
        columns = 4, gap = 8, height = 540,
        tile { align = "fill",
            stack { height = 112,
                picture { name = "Picture", width = 112, height = 112, anchor = "middle" },
                badge("Speed", "clock", "top left", "Work goes faster at this place."), badge("Lock", "locked", "top right"),
                badge("Floor", "fits", "bottom left", "Lies on the floor: other furniture may stand on it.") },
            label { name = "Name", letters = "strong", oneLine = true },
            row { gap = 4, align = "middle", stars "Stars", label { name = "Times", oneLine = true }, value { name = "Price", oneLine = true } },
        },
    },
    cancel "CANCEL",
}

local function placing(name, state, price, sell)
    local function turn(way, hint)
        return iconbutton { "Icons/turn_" .. way:lower(), "buildObjectScript.RequestRotate" .. way, name = way:upper(), hint = hint }
    end
    -- "Back" stays where it was when a piece is picked up, so that nobody sells it by a second click.
    local ways = { gap = 10, quiet { "Back", "CANCEL", backkey() } }
    if sell then table.insert(ways, 1, sell) end
    strip(name) {
        states = state, width = 900,
        picture { name = "Picture", width = 72, height = 72 },
        column { grow = 1, gap = 0,
            label { name = "Name", letters = "strong", oneLine = true },
            row { gap = 6, pack = "start", label(price), label { name = "Price", letters = "strong", oneLine = true } },
            note "Click where it should stand, and once more to place it." },
        turn("Left", "Turn left (M or the mouse wheel)"), turn("Right", "Turn right (N or the mouse wheel)"),
        row(ways), button { "Place", "buildObjectScript.PlacementOK", name = "OK" },
    }
end
placing("Place Furniture", "placingObject", "Price")
placing("Move Furniture", "movingObject", "Sells for", quiet { "Sell", "SELL" })
