icon("🧒", sand)  -- children
icon("🧑‍🎤", mint) -- teenagers
icon("🧔", sky)   -- adults
icon("👵", lilac) -- seniors
icon("🌍", peach) -- everyone
