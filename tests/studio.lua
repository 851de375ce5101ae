-- A company without a building, for tests: see studio.hpp.
files { "tables", "templates", "market" }

main {
    mainScript {}, logicScript {}, monatsScript {}, textScript {}, loadTextFiles {}, interfaceScript {}, tutorialScript {},
    eventScript {}, freischaltungScript {}, gameMenuScripts {}, awardsScript {}, messeScript {}, immobilienScript {},
}

-- What code writes to while nobody looks.
stack { widgets = "monatsScript.GUI_Zufall_Objects", label { at = 0 }, label { at = 1 }, picture { at = 2 } }
