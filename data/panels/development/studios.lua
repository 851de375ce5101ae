main { improvementScript {} }

panel "Studio" {
    states = { "gameplayStudio", "soundStudio", "graphicsStudio", "motionStudio" }, title = "", width = 900,
    field { "Game", "GAME" },
    gallery { columns = 3, height = 306,
        option { letters = "caption", note { name = "Price", oneLine = true }, label { name = "Obstacle", letters = "tiny", side = "middle", minHeight = 18 } } },
    buttons { costs "Cost", quiet { "All or none", "ALLES" }, quiet { "No animation", "NOTHING0" }, quiet { "No film", "NOTHING1" }, button { "Start", "JA" } },
    cancel "CANCEL",
}

gamelist "Studio Games" {
    states = { "gameplayStudioGames", "soundStudioGames", "graphicsStudioGames", "motionStudioGames" }, width = 820,
    empty = "No game is in development", cell { "Improvements", width = 240, side = "start", improvements("Improvements", 36) },
}
