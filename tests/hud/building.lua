-- A building without walls, for tests of its interface: see hud_test.cpp.
files { "building/controllers" }

object "Sun" { Sun {} }
object "Camera" { position = { 0, 15, 0 }, angles = { 50, 45, 0 }, Camera {}, cameraScript {} }
main { Dispatcher {} }
