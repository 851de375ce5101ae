-- The parts of an add-on.
icon("🩹", rose) -- bug fixes
icon("⏱️", silver) -- loading times
icon("🗡️", sand) -- items
icon("👗", lilac) -- costumes
icon("🎯", peach) -- missions
icon("🗺️", mint) -- maps
icon("🎼", sky) -- music
icon("🏞️", lime) -- landscapes
