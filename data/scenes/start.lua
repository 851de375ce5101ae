-- What opens first: the kettle, for a moment, then the title.
object "Canvas" { Canvas {}, Widget { look = "backdrop" } }

local function kettle(given)
    given.parent, given.anchor, given.align, given.height = "Canvas", "middle", "middle", 230
    table.insert(given, 1, picture { "Setup/kettle", width = 160, height = 160 })
    return column(given)
end

kettle { name = "Logo", Splash { fadeInDuration = 0.15, stayDuration = 0.1, fadeOutDuration = 0, sound = "SoundLogo", m_FadeOutSeconds = 2 } }
kettle { name = "Loading", active = false,
    object "Loading Text" { Label { text = "Loading ...", letters = "title" }, HardcodedLoadingTextController {} } }

object "Start" { SplashManager { splash = { "Logo" }, LoadingScreen = "Loading" } }
