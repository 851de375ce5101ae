main { takingsScript {} }

notice "Takings" {
    states = { "salesEnded", "revenue" }, title = "", width = 860,
    gamecard { note { name = "Farewell" }, row { gap = 24, pack = "start", row { gap = 6, label { name = "Units" }, label { name = "Sold", letters = "strong" } },
        row { gap = 6, label "Weeks on sale", label { name = "Weeks", letters = "strong" } }, label { name = "Seller", oneLine = true } } },
    gallery { height = 230, gap = 4,
        row { align = "middle", padding = { 16, 0 }, label { name = "Name", width = 250, oneLine = true },
            bar { name = "In", color = "good" }, bar { name = "Out", color = "warm" }, label { name = "Amount", width = 170, side = "end" } } },
    card { row { title "Profit", value { name = "Result", letters = "title" } } },
}

notice "Engine Income" {
    states = "engineIncome", title = "Engine royalties", width = 720,
    gamecard { row { gap = 8, pack = "start", align = "middle", icon { name = "Logo" }, label { name = "Seller" } }, figure("Copies sold", "Sold") },
    figure("Engine", "Engine"), figure("Game sales", "Income"), entry "Share", entry "Fee", line(), figure("Total", "Total"),
}

notice "Contract Game Finished" {
    states = "contractGameFinished", title = "Contract game delivered", width = 720,
    gamecard { label { name = "Verdict" } },
    verdict("Deadline", "Deadline"), verdict("Required review", "Required"), line(),
    figure("Pay", "Pay"), figure("Development costs", "Costs"), figure("Result", "Result"),
}
