-- A boom, a crash and whatever else changes the market for some months.
panel "World Event" {
    states = 291, widgets = "monatsScript.GUI_Zufall_Objects",
    row { align = "middle", gap = 20, picture { at = 2, width = 96, height = 96 }, title { at = 0, grow = 1 } },
    label { at = 1 },
    buttons { button { "OK", "monatsScript.GUI_Zufall_Window", "JA", backkey() } },
}
