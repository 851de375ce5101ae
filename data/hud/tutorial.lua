-- The tutorial speaks between the two upper bars, where it covers nothing that it points at.
stack { name = "Tutorial Highlight", parent = "CanvasTooltip", active = false, look = "highlight", anchor = "bottom left" }

stack { parent = "CanvasTooltip", padding = { 490, 8, 380, 0 },
    row { name = "Tutorial", active = false, look = "advice", anchor = "wide top", padding = { 14, 6, 8, 6 }, gap = 10, align = "middle",
        icon "Icons/tutorial", label { name = "Tutorial Text", letters = "advice", grow = 1, width = 100 },
        iconbutton { "Icons/close", "tutorialScript.CloseTutorial", name = "End Tutorial", hint = "End the tutorial" } } }

main { tutorialScript { tutorialObject = "Tutorial", text = "Tutorial Text", close = "End Tutorial", highlight = "Tutorial Highlight" } }
