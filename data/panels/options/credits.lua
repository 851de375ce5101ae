panel "Credits" {
    states = "credits", title = "Credits", width = 560,
    scroll { scrollingBar {}, label { name = "CreditsText", side = "middle" } },
    cancel { go "options" },
}
main { startmenuScript { creditsText = "CreditsText" } }
