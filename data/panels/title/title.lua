-- The title. Its buttons lie beside the studio that can be seen behind them.
local function choice(text, word, look)
    return button { text, word, look = look, width = 300, minHeight = 58 }
end

column {
    name = "Title", parent = "CanvasUI", dialog "title",
    anchor = "left", padding = { 48, 0 }, gap = 14, align = "start",
    label { name = "Game Name", letters = "logo" },
    label { "Build the studio that builds the games.", letters = "lead" },
    spacer { height = 18 },
    choice("New game", "NEW_GAME", "button"),
    choice("Load game", "LOAD_GAME", "light"),
    choice("Options", "OPTIONS", "light"),
    choice("Quit", "QUIT", "light"),
}
