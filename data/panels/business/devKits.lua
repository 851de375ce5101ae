main { devKitScript {} }

panel "Dev Kits" {
    states = { "devKits", "devKitsFromWizard", "devKitsFromChange" }, title = "Buy dev kits", width = 1200,
    platformlist("Price", cell { "Cost for each game", name = "Cost", width = 170 }),
    cancel "CANCEL",
}

question "Buy Dev Kit" {
    states = { "buyDevKit", "buyDevKitFromWizard", "buyDevKitFromChange" }, title = "Buy this dev kit?",
    subject { picture { name = "Picture", width = 96, height = 96 }, figure("Market share", "Share"), figure("Price", "Price"),
        figure("Cost for each game", "Cost") },
}
