local function to(text, word, picture)
    return listrow {
        word, look = "quiet", minHeight = 58, padding = { 16, 8 },
        icon { "Setup/" .. picture, width = 36, height = 36 }, label { text, letters = "strong", grow = 1 },
    }
end

panel "Options" {
    states = "options", title = "Options", width = 640,
    grid {
        columns = 2, to("Gameplay", "GAMEPLAY", "gameplay"), to("Graphics", "GRAFIK", "graphics"),
        to("Sound", "SOUND", "sound"), to("Language", "LANGUAGE", "language"),
    },
    grid { name = "In Title", columns = 2, to("Load game", "LOAD", "load"), to("Credits", "CREDITS", "credits") },
    grid {
        name = "In Building", columns = 2, to("Save game", "SAVE", "save"), to("Load game", "LOAD", "load"),
        to("Back to the title", "LEAVEGAME", "title"), to("Quit to desktop", "WINDOWS", "quit"),
    },
    cancel "EXIT",
}
