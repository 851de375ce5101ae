local function setting(text, position, word)
    return row { label { text, grow = 1 }, label { at = position, letters = "strong" },
        quiet { "Change", word } }
end

panel "Graphics Options" {
    states = "graphicsOptions", title = "Graphics options", widgets = "startmenuScript.GUI_Options_Grafik_Objects",
    setting("Quality", 0, "QUALITY"), setting("Resolution", 1, "RESOLUTION"),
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
    list { name = "Resolutions" },
    cancel { go "graphicsOptions" },
}
template "Resolution Row" {
    listrow { look = "quiet", label { name = "Text_Res", grow = 1 }, label { "✓", name = "Mark", letters = "strong", color = "accent" } },
}
main { startmenuScript { resolutionContentPanel = "Resolutions", rowResolution = "Resolution Row" } }
