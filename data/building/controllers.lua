-- All that the buildings share. A scene only has its plan and its camera.
files {
    "always", "hud", "tables", "templates", "market", "panels/options", "panels/logo", "panels/error", "panels/loading",
    "panels/event", "panels/unlock", "panels/worldEvent", "panels/saves",
}

-- The controllers of a running company. Tables and panels add their values to them.
main {
    mainScript {}, textScript {}, loadTextFiles {}, logicScript {}, monatsScript {}, saveScript {}, interfaceScript {},
    eventScript {}, freischaltungScript {}, forschungScript {}, trainingScript {}, neuesPersonalScript {}, gameMenuScripts {},
    f2pScript {}, newGameScript {}, statistikScript {}, startmenuScript {}, awardsScript {}, messeScript {}, immobilienScript {},
    tutorialScript {}, produktionScript {}, bueroScript {},
}
