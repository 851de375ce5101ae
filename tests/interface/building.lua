-- A building without walls, for tests of its interface: see hud_test.cpp.
files { "always", "hud", "templates", "tables", "market", "panels/options", "panels/error" }

object "Sun" { Sun {} }
object "Camera" { position = { 0, 15, 0 }, angles = { 50, 45, 0 }, Camera {}, cameraScript {} }
-- A dialog for whatever the HUD opens.
stack { parent = "CanvasUI", dialog { 1, 2, 38, 42, 45, 55, 133, 159, 190, 295 } }
main {
    Dispatcher {}, mainScript {}, textScript {}, loadTextFiles {}, logicScript {}, monatsScript {}, interfaceScript {}, startmenuScript {},
    freischaltungScript {}, messeScript {}, awardsScript {}, newGameScript {}, produktionScript {}, bueroScript {},
}
