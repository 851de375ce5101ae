main { finishingScript {} }

local unfinishedwork = label { "Other rooms are still working on this game. Its release ends that, and you get nothing back.", name = "Unfinished", color = "bad" }

question "Game Finished" {
    states = "gameFinished", title = "", width = 840, yes = "Release", no = "Not yet",
    gamecard(), gamepoints(), improvementmarks(),
    note "A finished game can wait in its room while others remove its bugs or polish it.", unfinishedwork,
}

question "Confirm Release" { states = "confirmRelease", title = "Release it now?", width = 680, gamecard(), unfinishedwork }

panel "Release Hub" {
    states = "releaseHub", title = "", width = 900,
    gameline(), gamepoints(), improvementmarks(),
    row { gap = 8,
        choice { "Icons/publisher", "Find a publisher", "PUBLISHER", about = "A publisher takes the work and most of the money.", grow = 1, width = 300 },
        choice { "Icons/production", "Publish it yourself", "VERTRIEB", about = "You keep the money, but you need copies, shelves and nerve.", grow = 1, width = 300 },
        choice { "Icons/free_to_play", "Release", "F2P", about = "It needs no copies and no publisher, only servers.", grow = 1 } },
    copyneeds(),
    buttons { pack = "start", align = "middle", quiet { "Discard", "VERWERFEN" },
        note { "You can publish by yourself once production is unlocked.", name = "No Production", grow = 1, side = "end" } },
}

question "Discard Game" {
    states = "discardGame", title = "Discard this game?", width = 680, yes = "Discard", yesLook = "danger",
    gamecard(), label "The game is gone for good, and you get none of its costs back.",
}

panel "Publisher Search" {
    states = "publisherSearch", title = "Choose a publisher", width = 1040,
    gameline(), note "One click signs the contract.", publisherlist(380, "No publisher wants this game"),
    note { "The other publishers only take better games.", name = "Choosy" },
    cancel "CANCEL",
}
