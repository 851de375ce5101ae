row {
    name = "Loading", parent = "CanvasUI", menuScript { states = { "loading" }, animate = false },
    look = "panel", anchor = "middle", padding = { 40, 26 }, gap = 18, align = "middle",
    picture { "Setup/kettle", width = 64, height = 64 }, label { "Loading ...", letters = "title" },
}
