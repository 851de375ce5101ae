main { improvementScript {} }

panel "Studio" {
    states = { "gameplayStudio", "soundStudio", "graphicsStudio", "motionStudio" }, title = "", width = 820,
    field { "Game", "GAME" },
    offers(3, 270, 56),
    buttons { costs "Cost", quiet { "All or none", "ALLES" }, button { "Start", "JA" } },
    cancel "CANCEL",
}

local steps = { gap = 4 }
for slot = 0, 5 do steps[slot + 1] = icon { name = "Step " .. slot, width = 36, height = 36 } end

gamelist "Studio Games" {
    states = { "gameplayStudioGames", "soundStudioGames", "graphicsStudioGames", "motionStudioGames" }, width = 820,
    empty = "No game is in development", cell { width = 240, row(steps) },
}
