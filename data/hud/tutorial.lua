stack { name = "Tutorial Highlight", parent = "CanvasTooltip", active = false, look = "highlight", anchor = "bottom left" }
stack { name = "Tutorial Floor", parent = "CanvasTooltip", active = false, Outline { color = "#f08a1c", thickness = 5 } }

row { name = "Tutorial", parent = "CanvasTooltip", active = false, look = "advice", anchor = "top right", width = 450, padding = { 12, 6, 6, 6 },
    gap = 8, align = "middle",
    icon "Icons/tutorial", label { name = "Tutorial Text", letters = "advice", grow = 1, width = 100, padding = { 0, 2 } },
    iconbutton { "Icons/close", "tutorialScript.CloseTutorial", name = "End Tutorial", hint = "End the tutorial", width = 40, height = 40 } }

column { name = "Tutorial Farewell", parent = "CanvasTooltip", active = false, look = "advice", anchor = "middle", width = 520, padding = 28,
    gap = 16, align = "middle",
    icon { "Icons/tutorial", width = 72, height = 72 }, title { "The studio is yours", side = "middle" },
    label { name = "Farewell Text", side = "middle" },
    button { "End the tutorial", "tutorialScript.CloseTutorial", name = "Farewell Button" } }

main { tutorialScript {}, tutorialGuide {
    tutorialObject = "Tutorial", text = "Tutorial Text", highlight = "Tutorial Highlight", floorHighlight = "Tutorial Floor",
    lastNote = "Tutorial Farewell", lastText = "Farewell Text", lastButton = "Farewell Button", names = "Company Names", clock = "Time Bar",
} }
