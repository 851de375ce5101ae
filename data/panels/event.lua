-- A single message, such as the welcome to a new company.
panel "Event" {
    states = 14, widgets = "eventScript.GUI_Event_Objects",
    row { gap = 20, align = "middle", picture { at = 1, width = 160, height = 160 }, label { at = 0, grow = 1 } },
    buttons { button { "OK", "eventScript.GUI_Event", "JA", backkey() } },
}
