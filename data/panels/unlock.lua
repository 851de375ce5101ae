-- Something new is open to the studio.
panel "Unlock" {
    states = 28, title = "Unlocked!", width = 560, widgets = "freischaltungScript.GUI_Freischaltung_Objects",
    label { at = 0 },
    buttons { button { "Great!", "freischaltungScript.GUI_Freischaltung", "JA", backkey() } },
}
