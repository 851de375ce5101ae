main { copiesScript {} }

local none = "You don't sell any game yourself"

gamelist "Production Games" { states = "productionGames", title = "Produce copies", width = 940, empty = none, gamecell.waiting(), gamecell.stock() }
gamelist "Price Games" { states = "priceGames", title = "Set prices", width = 940, empty = none, gamecell.weeks(), gamecell.stock(), gamecell.price() }

local presets = { columns = 5, gap = 8 }
for i, preset in ipairs { { "5,000", 5000 }, { "10,000", 10000 }, { "50,000", 50000 }, { "100,000", 100000 }, { "1,000,000", 1000000 } } do
    presets[i] = quiet { preset[1], "N" .. preset[2], padding = 8 }
end

panel "Production Amount" {
    states = "productionAmount", title = "How many copies?", width = 760,
    gamecard { figure("In stock", "Stock"), figure("Waiting list", "Waiting"), figure("Room on the shelves", "Space"), figure("Output a week", "Output") },
    input { name = "Typed", whole = true, longest = 9, grow = 0, letters = "lead", text = "10000", leading() }, grid(presets),
    toggle { "Produce again when sold out", name = "Again", hint = "The same number is ordered again each time." },
    buttons { costs "Production costs", button { "Start", "OK" } },
    cancel "CANCEL",
}

gamelist "Stock Games" {
    states = "stockGames", title = "Sell off stock", width = 940, empty = "The shelves are empty", cell { name = "Removed", width = 150 }, gamecell.stock(),
    below = buttons { quiet { "Sell everything", "SELLALL" } },
}

question "Sell Stock" {
    states = "sellStock", title = "Sell this stock?", width = 640,
    subject { picture { "Icons/full_shelf", width = 72, height = 72 }, figure("In stock", "Copies"),
        row { name = "On Sale", label "Of games still on sale", value { name = "Missed", color = "bad" } }, figure("You get back", "Value") },
}

gamelist "Withdraw Games" { states = "withdrawGames", title = "Take game off sale", width = 940, empty = none, gamecell.weeks(), gamecell.stock() }

question "Withdraw Game" {
    states = "withdrawGame", title = "Take it off sale?", width = 680, yesLook = "danger",
    gamecard { entry "Weekly", figure("Profit", "Profit") },
    label "It leaves the shops at once.", label { "Copies in stock can still be sold off in a warehouse.", name = "Boxes" },
}
