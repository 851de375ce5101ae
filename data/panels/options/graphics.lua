local function setting(text, word)
    return row { label { text, grow = 1 }, label { name = text, letters = "strong" },
        quiet { "Change", word } }
end

panel "Graphics Options" {
    states = "graphicsOptions", title = "Graphics options",
    setting("Quality", "QUALITY"), setting("Resolution", "RESOLUTION"),
    column {
        gap = 0,
        switch("Full screen", "fullscreen"), switch("Vertical sync off", "vsync"),
        switch("No window animation", "windowAnim"), switch("No landscape, no weather", "background"),
        switch("No rain, no snow", "disableRain"), switch("Furniture stands still", "disableObjectAnimation"),
    },
    optionbuttons(),
}

local function quality(text, word, value)
    return listrow { word, look = "quiet", qualityButton { quality = value },
        label { text, grow = 1 }, label { "✓", name = "Mark", letters = "strong", color = "accent" } }
end
panel "Quality" {
    states = "qualities", title = "Quality", width = 420,
    column { gap = 4, quality("Very low", "VERY_LOW", 3), quality("Low", "LOW", 0), quality("Medium", "MID", 1), quality("High", "HIGH", 2) },
    cancel { go "graphicsOptions" },
}

panel "Resolution" {
    states = "resolutions", title = "Resolution", width = 420,
    gallery { listrow { look = "quiet", label { name = "Name", grow = 1 }, label { "✓", name = "Mark", letters = "strong", color = "accent" } } },
    cancel "CANCEL",
}
