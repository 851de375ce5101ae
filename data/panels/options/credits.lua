panel "Credits" {
    states = 216, title = "Credits", width = 560,
    scroll { label { name = "CreditsText", side = "middle" } },
    cancel { "startmenuScript.SetMenuState", 209 },
}
main { startmenuScript { creditsText = "CreditsText" } }
