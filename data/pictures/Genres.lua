icon("🎯", teal)  -- Skill
icon("👾", violet) -- Arcade
icon("🧩", green) -- Puzzle
icon("🍄", orange, "⭐") -- Platformer
