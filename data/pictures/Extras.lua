-- What can come in the box of a game.
icon("📄", silver) -- plain manual
icon("📘", sky) -- colour manual
icon("🖼️", sand) -- poster
icon("⭐", lilac) -- stickers
icon("🎈", rose) -- balloon
icon("🃏", mint) -- cards
icon("🖊️", peach) -- pen
icon("👕", lime) -- T-shirt
