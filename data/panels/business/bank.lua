main { bankScript {} }

local amounts = { { "$10,000", 10000 }, { "$100,000", 100000 }, { "$1,000,000", 1000000 }, { "Everything", -1 } }
local function counter(name, text, method)
    local made = { name = name, columns = #amounts, gap = 8 }
    for i, amount in ipairs(amounts) do made[i] = quiet { amount[1], method, amount[2], name = name .. " " .. amount[2], padding = 8 } end
    return column { gap = 6, label { text, letters = "strong" }, grid(made) }
end

panel "Bank" {
    states = { "bank", "bankFromWizard", "bankFromFair", "bankFromEngine" }, title = "Bank", width = 660,
    card { flow = "row", gap = 20, align = "middle",
        picture { "Icons/bank", width = 88, height = 88 },
        column { grow = 1, gap = 8,
            figure("Your debt", "Credit"), bar { name = "Used", grow = 0, height = 10 },
            figure("Credit limit", "Limit"), figure("Interest a month", "Interest") },
    },
    counter("Borrow", "Borrow", "bankScript.BankAufnehmen"),
    counter("Repay", "Repay", "bankScript.BankAbzahlen"),
    cancel "CANCEL",
}

-- No way back: one of the three has to be taken.
panel "Bankrupt" {
    states = "bankrupt", title = "Your company is bankrupt", width = 700,
    row { gap = 20, align = "middle", picture { "Icons/bank_crisis", width = 88, height = 88 },
        label { "You are more than $500,000 in the red, and your creditors are at the door. Find money now, or give up.", grow = 1 } },
    buttons { button { "Give up", "BEENDEN", look = "danger" }, spacer(), quiet { "Sell shares", "AKTIEN" }, button { "To the bank", "KREDIT" } },
}
