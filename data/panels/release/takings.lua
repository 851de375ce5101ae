main { takingsScript {} }

-- What a game has earned and cost, with a bar for each item.
local function takings(given, farewell)
    given.title, given.width, given.rigid = "", 900, true
    given[#given + 1] = card { name = "Game", flow = "row", gap = 20, align = "middle", padding = { 16, 10 }, screenshot(176),
        column { grow = 1, gap = 2, gamename "title", note { name = "About", oneLine = true }, farewell },
        column { width = 290, gap = 2, row { label { name = "Units" }, value { name = "Sold" } }, figure("Weeks in the shops", "Weeks"),
            row { name = "Boxes", label "In stock", value { name = "Stock" } },
            row { label "Publisher", value { name = "Seller", oneLine = true } } } }
    given[#given + 1] = gallery { height = 250, gap = 4,
        row { align = "middle", padding = { 16, 0 }, label { name = "Name", width = 270, oneLine = true },
            bar { name = "In", color = "good" }, bar { name = "Out", color = "warm" }, label { name = "Amount", width = 170, side = "end" } } }
    given[#given + 1] = card { padding = { 16, 10 }, row { title "Profit", value { name = "Result", letters = "title" } } }
    return given
end

notice "End Of Sales" (takings({ states = "salesEnded" }, note { name = "Farewell" }))
panel "Takings" (takings { states = "revenue", cancel "CANCEL" })

notice "Engine Income" {
    states = "engineIncome", title = "Engine royalties", width = 720,
    gamecard { row { gap = 8, pack = "start", align = "middle", icon { name = "Logo" }, label { name = "Seller" } }, figure("Copies sold", "Sold") },
    figure("Engine", "Engine"), figure("Game sales", "Income"), entry "Share", entry "Fee", line(), figure("Total", "Total"),
}

notice "Contract Game Finished" {
    states = "contractGameFinished", title = "Contract game delivered", width = 720,
    gamecard { label { name = "Verdict" } },
    verdict("Weeks left", "Deadline"), verdict("Required review", "Required"), line(),
    figure("Pay", "Pay"), developmentcosts(), figure("Result", "Result"),
}
