main { onlineScript {} }

local dearest = 15

notice "Subscription Price" {
    states = "subscriptionPrice", title = "Subscription price", width = 720,
    gamecard(), setting("Price per month", "Monthly", 0, dearest, 8),
    note "A high price keeps the servers quiet. Very quiet.",
}

gamelist "Subscription Prices" {
    states = "subscriptionPrices", title = "Subscription prices", empty = "No subscription game is on sale", gamecell.subscribers(),
    cell { "Price per month", width = 320, row { align = "middle", slider { name = "Monthly Slider", low = 0, high = dearest, whole = true },
        label { name = "Monthly", letters = "strong", side = "end", width = 48 } } },
}

local faces, purchases = { gap = 4 }, { gap = 4 }
for i = 0, 5 do
    faces[i + 1] = stack { icon { "Icons/angry", tint = "#ffffff30" }, icon { "Icons/angry", name = "Face " .. i } }
    purchases[i + 1] = icon { "Purchases/" .. i, name = "Offer " .. i, width = 36, height = 36 }
end

panel "Purchases" {
    states = { "f2pFeatures", "f2pFeaturesOnSale" }, title = "In-app purchases", width = 820,
    gameline(), offers(3, 250),
    card { hint = "Every purchase brings money. Every nagging window costs players.",
        figure("Income per purchase", "Takings"), row { align = "middle", pack = "apart", label "Annoyance", row(faces) } },
    buttons { quiet { "All or none", "ALLES" }, button { "OK", "JA", backkey() } },
}

gamelist "Free Games" { states = "f2pGames", title = "In-app purchases", width = 860, empty = "No free-to-play game is running", cell { "In-app purchases", width = 240, side = "start", row(purchases) } }
gamelist "Games To Free" { states = "mmoToF2pGames", title = "Turn into free-to-play", width = 860, empty = "You have released no subscription game", gamecell.subscribers { width = 170 } }

question "Turn Free" {
    states = "confirmMmoToF2p", title = "Turn into free-to-play", width = 720,
    gamecard { column { name = "Boxes", gap = 4, figure("In stock", "Stock"), label "Copies in stock end up in the bin. Sell them off in a warehouse first." } },
    label "Turn this game into free-to-play? Its subscribers won't pay any more.",
}
