main { contractScript {} }

menu "Contract Menu" {
    states = "contractMenu", title = "Contracts",
    choice { "Icons/contract_work", "Contract work", go "contractWork", name = "NORMAL", about = "Small jobs for quick money." },
    choice { "Icons/contract_game", "Contract games", go "contractGames", name = "GAME", about = "A whole game, made to a publisher's order." },
}

local function logo(size) return icon { name = "Picture", width = size, height = size } end
local function deadline() return cell { "Deadline", name = "Deadline", width = 116, sort = "ABGABE" } end
local function pay() return cell { "Pay", name = "Pay", width = 108, sort = "GEHALT" } end

-- A list of offers, and the question behind it.
local function contracts(name, states, title, what, amount, ability)
    panel(name) {
        states = states[1], title = title, width = 1100,
        ranking { empty = "No offers just now", cell { width = 44, logo(44) }, cell { what, name = "Name" },
            cell { amount, name = "Amount", width = 190, sort = "MENGE" }, deadline(), cell { "Penalty", name = "Penalty", width = 130 }, pay(), turndown() },
        repeats "Accept the next offer automatically",
        cancel "CANCEL",
    }
    question("Accept " .. name) {
        states = states[2], title = "Accept this contract?", width = 680,
        column { name = "Offer", subject { logo(88), figure(amount, "Amount"), figure("Deadline", "Deadline"), figure("Penalty", "Penalty"), figure("Pay", "Pay"), ability } },
    }
end
contracts("Contract Work", { "contractWork", "acceptContractWork" }, "Contract work", "Job", "Work needed")
contracts("Production Contracts", { "productionContracts", "acceptProductionContract" }, "Production contracts", "Client", "Copies ordered", figure("Output a week", "Output"))

local function genre(size) return icon { name = "Genre Picture", width = size, height = size } end
local function platform()
    return stack { icon { name = "Platform", width = 48, height = 48 }, padlock(24) }
end

panel "Contract Games" {
    states = "contractGames", title = "Contract games", width = 1200,
    ranking { empty = "No offers just now", cell { width = 44, logo(44) },
        cell { "Game", fills = true, label { name = "Name", letters = "strong", oneLine = true }, row { gap = 6, align = "middle", genre(22), label { name = "Genre", oneLine = true, grow = 1, width = 40 } } },
        cell { width = 48, platform() }, cell { "Size", width = 172, sort = "SIZE", label { name = "Size", side = "end", letters = "caption" } },
        cell { "Required review", name = "Required", width = 130, sort = "BEWERTUNG" }, deadline(), pay(), turndown() },
    cancel "CANCEL",
}

question "Accept Contract Game" {
    states = "acceptContractGame", title = "Accept this contract?", width = 680,
    column { name = "Offer", subject { column { align = "middle", logo(88), platform() },
        row { align = "middle", gap = 6, label { "Genre", grow = 1 }, genre(24), label { name = "Genre", letters = "strong" } },
        figure("Platform", "Platform Cost"), figure("Size", "Size"), figure("Required review", "Required"), figure("Deadline", "Deadline"), figure("Pay", "Pay") } },
    label { name = "Failure" },
}

notice "Penalty" {
    states = { "contractPenalty", "productionPenalty" }, title = "Penalty", width = 560,
    label "The contract wasn't fulfilled, so the client charges you.",
    card { flow = "row", gap = 20, align = "middle", picture { "Icons/console_costs", width = 72, height = 72 }, value { name = "Amount", letters = "huge", color = "bad" } },
}
