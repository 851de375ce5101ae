-- What opens first: the kettle, for a moment. The title is made behind it.
object "Start" { Canvas { order = 5 }, Widget { look = "backdrop" }, SplashManager { splash = { "Logo" }, LoadingScreen = "Loading", titleMusic = "MusicTitle" } }

local function kettle(given)
    given.parent, given.anchor, given.align, given.height = "Start", "middle", "middle", 230
    table.insert(given, 1, picture { "Setup/kettle", width = 160, height = 160 })
    return column(given)
end

kettle { name = "Logo", Splash { fadeInDuration = 0.1, stayDuration = 0, fadeOutDuration = 0, sound = "SoundLogo", m_FadeOutSeconds = 2 } }
kettle { name = "Loading", active = false,
    object "Loading Text" { Label { text = "Loading ...", letters = "title" }, HardcodedLoadingTextController {} } }
