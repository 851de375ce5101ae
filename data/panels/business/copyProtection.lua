main { copyProtectionScript {} }

panel "Copy Protection Shop" {
    states = { "copyProtections", "copyProtectionsFromWizard" }, title = "Buy copy protection", width = 940,
    ranking {
        cell { width = 36, icon { "Icons/copy_protection", width = 36, height = 36 } },
        cell { "Copy protection", name = "Name" },
        cell { "Effect", width = 200, meter "Effect" },
        cell { "Cost for each game", name = "Cost", width = 170 },
        cell { "Price", name = "Price", width = 130 },
    },
    toggle { "Hide outdated systems", "TOGGLE" },
    cancel "CANCEL",
}

question "Buy Copy Protection" {
    states = { "buyCopyProtection", "buyCopyProtectionFromWizard" }, title = "Buy this copy protection?",
    subject { picture { "Icons/copy_protection", width = 72, height = 72 }, figure("Price", "Price") },
}
