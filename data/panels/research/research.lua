main { forschungScript {} }

panel "Research" {
    states = { "researchGenres", "researchTopics", "researchFeatures", "researchMisc", "researchConsoleParts" }, title = "", width = 900,
    ranking { empty = "Nothing to research just now",
        cell { width = 44, icon { name = "Picture", width = 44, height = 44 } },
        cell { "Name", name = "Name" },
        cell { width = 24, icon { "Icons/locked", name = "Lock", width = 24, height = 24 } },
        cell { "Work needed", width = 200, meter "Work" },
        cell { "Price", name = "Price", width = 130 },
    },
    repeats(),
    cancel "CANCEL",
}
