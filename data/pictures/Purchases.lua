-- What players can buy in a free-to-play game.
icon("🎩", lilac) -- costumes
icon("💖", rose) -- lives
icon("⚔️", sand) -- weapons
icon("⏩", sky) -- waiting
icon("🎁", mint) -- boxes
icon("📺", silver) -- adverts
