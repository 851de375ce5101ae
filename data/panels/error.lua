-- Why something won't work, whatever it was.
panel "Error" {
    title = "That won't work", states = "errors", width = 560, widgets = "startmenuScript.GUI_Error_Objects",
    row { gap = 20, picture { "Setup/no", width = 72, height = 72 }, label { at = 0, grow = 1 } },
    buttons { button { "OK", "startmenuScript.GUI_Error", "OK", backkey() } },
}
