local function setting(text, position, word)
    return row { label { text, grow = 1 }, label { at = position, letters = "strong" },
        quiet { "Change", "startmenuScript.GUI_Options_Grafik", word } }
end

panel "Graphics Options" {
    states = 211, title = "Graphics options", widgets = "startmenuScript.GUI_Options_Grafik_Objects",
    setting("Quality", 0, "QUALITY"), setting("Resolution", 1, "RESOLUTION"),
    column {
        gap = 0,
        switch("Full screen", "fullscreen"), switch("Vertical sync off", "vsync"),
        switch("No window animation", "windowAnim"), switch("No sky, no weather", "background"),
        switch("No rain, no snow", "disableRain"), switch("Furniture stands still", "disableObjectAnimation"),
    },
    optionbuttons "startmenuScript.GUI_Options_Grafik",
}

local function quality(text, word, value)
    return listrow { "startmenuScript.GUI_Options_Quality", word, qualityButton { quality = value },
        label { text, grow = 1 }, label { "✓", name = "Mark", letters = "strong", color = "accent" } }
end
panel "Quality" {
    states = 213, title = "Quality", width = 420,
    column { gap = 4, quality("Very low", "VERY_LOW", 3), quality("Low", "LOW", 0), quality("Medium", "MID", 1), quality("High", "HIGH", 2) },
    cancel { "startmenuScript.SetMenuState", 211 },
}

panel "Resolution" {
    states = 212, title = "Resolution", width = 420,
    list { name = "Resolutions" },
    cancel { "startmenuScript.SetMenuState", 211 },
}
template "Resolution Row" {
    listrow { label { name = "Text_Res", grow = 1 }, label { "✓", name = "Mark", letters = "strong", color = "accent" } },
}
main { startmenuScript { resolutionContentPanel = "Resolutions", rowResolution = "Resolution Row" } }
