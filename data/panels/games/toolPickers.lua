main { toolPickerScript {} }

panel "Pick Engine" {
    states = "pickEngine", title = "Choose an engine", width = 1040,
    enginelist(true),
    buttons { costs(), quiet { "Buy engines", "BUY" } },
    cancel "CANCEL",
}

panel "Pick Platform" {
    states = { "pickPlatform", "pickChangedPlatform" }, title = "Choose a platform", width = 1040,
    platformlist "Cost",
    buttons { costs(), quiet { "Remove", "REMOVE" } },
    cancel "CANCEL",
}

panel "Pick Licence" {
    states = "pickLicence", title = "Choose a licence", width = 1040,
    licencelist(),
    buttons { costs(), quiet { "Remove", "REMOVE" }, quiet { "Buy licences", "BUY" } },
    cancel "CANCEL",
}

question "Licence Name" { states = "takeLicenceName", title = "Use the licence's name?", subject { icon { name = "Picture", width = 72, height = 72 } } }

panel "Pick Copy Protection" {
    states = "pickCopyProtection", title = "Choose copy protection", width = 1040,
    protectionlist(),
    toggle { "Hide outdated systems", "TOGGLE" },
    buttons { costs(), quiet { "Remove", "REMOVE" }, quiet { "Buy copy protection", "BUY" } },
    cancel "CANCEL",
}

panel "Change Platforms" {
    states = "changePlatforms", title = "Change platforms", width = 1040, height = 640,
    note "You can fill empty slots, and replace platforms that have left the market.",
    platformslots(),
    buttons { costs "Cost", button { "OK", "JA" } },
    cancel "CANCEL",
}
