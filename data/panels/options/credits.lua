panel "Credits" {
    states = "credits", title = "Credits", width = 560,
    scroll { scrollingBar {}, label { name = "Text", side = "middle" } },
    cancel "CANCEL",
}
