object "Sun" { angles = { 50, 32, 0 }, Sun { sky = "#cfe0c0" } }
object "CameraOutline" { Highlight { color = "#ffd23f", warning = "#f0281e" }, characterLightScript {} }
object "Town" {}
