-- A building without walls, for tests of its interface: see hud_test.cpp.
files { "always", "hud", "templates", "tables", "market", "panels/options", "panels/error" }

object "Sun" { Sun {} }
object "Camera" { position = { 0, 15, 0 }, angles = { 50, 45, 0 }, Camera {}, cameraScript {} }
main {
    Dispatcher {}, mainScript {}, textScript {}, loadTextFiles {}, logicScript {}, monatsScript {}, interfaceScript {}, startmenuScript {},
    freischaltungScript {}, messeScript {}, awardsScript {}, newGameScript {}, produktionScript {}, bueroScript {},
}
