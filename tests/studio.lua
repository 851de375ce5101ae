-- A company without a building, for tests: see studio.hpp.
files { "tables", "templates", "market" }

main {
    mainScript {}, logicScript {}, monatsScript {}, textScript {}, loadTextFiles {}, interfaceScript {}, tutorialScript {},
    eventScript {}, freischaltungScript {}, gameMenuScripts {}, awardsScript {}, messeScript {}, immobilienScript {},
}

-- What code writes to while nobody looks: the window of world events, and the HUD.
stack { widgets = "monatsScript.GUI_Zufall_Objects", label { at = 0 }, label { at = 1 }, picture { at = 2 } }
local hud = { widgets = "interfaceScript.interface_Objects" }
for position = 0, 99 do hud[position + 1] = stack { at = position, label {}, picture {} } end
stack(hud)
