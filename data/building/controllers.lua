-- All that the buildings share. A scene only has its plan and its camera.
files { "always", "hud", "tables", "templates", "market" }
files { "panels", without = "panels/title" }

-- Dialogs stay below the upper bars: whoever spends money sees how much there is.
stack { name = "Dialogs", parent = "CanvasUI", padding = { 0, 56, 0, 0 } }

-- The controllers of a running company. Tables add their values to them, and panels their families of dialogs.
main {
    mainScript {},
    textScript {},
    loadTextFiles {},
    logicScript {},
    monatsScript {},
    saveScript {},
    newsScript {},
    interfaceScript {},
    floorPlan {},
    walkwaysScript {},
    grabScript {},
    eventScript {},
    freischaltungScript {},
    trainingScript {},
    neuesPersonalScript {},
    gameMenuScripts {},
    mmoScript {},
    f2pScript {},
    newGameScript {},
    startmenuScript {},
    awardsScript {},
    messeScript {},
    immobilienScript {},
}
