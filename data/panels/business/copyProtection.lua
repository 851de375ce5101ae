main { copyProtectionScript {} }

panel "Copy Protection Shop" {
    states = { "copyProtections", "copyProtectionsFromWizard" }, title = "Buy copy protection", width = 940,
    protectionlist(),
    toggle { "Hide outdated systems", "TOGGLE" },
    cancel "CANCEL",
}

question "Buy Copy Protection" {
    states = { "buyCopyProtection", "buyCopyProtectionFromWizard" }, title = "Buy this copy protection?",
    subject { picture { "Icons/copy_protection", width = 72, height = 72 }, figure("Price", "Price") },
}
