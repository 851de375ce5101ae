main { copyProtectionScript {} }

panel "Copy Protection Shop" {
    states = { "copyProtections", "copyProtectionsFromWizard" }, title = "Buy copy protection", width = 940,
    protectionlist "No offers just now",
    toggle { "Hide outdated systems", "TOGGLE" },
    cancel "CANCEL",
}

question "Buy Copy Protection" {
    states = { "buyCopyProtection", "buyCopyProtectionFromWizard" }, title = "Buy this copy protection?", width = 640,
    column { name = "System", subject { picture { "Icons/copy_protection", width = 72, height = 72 },
        row { align = "middle", label { "Effect", minWidth = 180 }, meter "Effect" }, figure("Cost for each game", "Cost"), figure("Price", "Price") } },
}
