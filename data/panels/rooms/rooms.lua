main { roomQuestions {} }

question "Rename Room" { states = "renameRoom", title = "Rename room", yes = "OK", no = "Cancel", input { name = "Name", leading() } }

question "Demolish Room" {
    states = "demolishRoom", title = "Demolish this room?", yes = "Demolish", yesLook = "danger",
    subject { picture { name = "Picture", width = 80, height = 80 }, figure("You get back", "Refund"), onlineplayers() },
}

question "Switch Servers Off" {
    states = "switchServersOff", title = "Switch servers off", yesLook = "danger",
    subject { picture { "Rooms/9", width = 80, height = 80 }, onlineplayers() },
}

question "Cancel Project" {
    states = "cancelProject", title = "Cancel project", yesLook = "danger",
    label { name = "Question" }, label { "It still uses up one game of its licence.", name = "Licence" },
    card { name = "Money", figure("You get back", "Refund") },
}

question "Cancel Contract Game" {
    states = "cancelContractGame", title = "Cancel this contract?", yesLook = "danger",
    subject { icon { "Icons/contract_game", width = 72, height = 72 }, figure("Penalty", "Penalty") },
}

for state, advice in pairs {
    sendingToRoom = { "staff", "Click the room to send them to." },
    movingJob = { "room", "Choose the new room for this job." },
    choosingSupported = { "support", "Choose the room that this one helps." },
    choosingCoordinated = { "coordination", "Choose the room that this office coordinates." },
} do
    strip(state) { states = state, icon { "Icons/" .. advice[1], width = 44, height = 44 }, label { advice[2], name = "Advice", grow = 1 },
        label { "No other room fits right now.", name = "No Room", grow = 1 }, quiet { "Cancel", "CANCEL", backkey() } }
end
