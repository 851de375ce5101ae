icon("🎯", mint)         -- Skill Game
icon("👾", lilac)        -- Arcade
icon("🧩", lime)         -- Puzzle
icon("🍄", peach, "👟")  -- Platformer
icon("🐉", sand, "⚔️")    -- Role-Playing
icon("🧭", sky)          -- Adventure
icon("♟️", silver)        -- Strategy
icon("⚽", lime)         -- Sports
icon("🥊", rose)         -- Fighting
icon("✈️", sky)           -- Simulation
icon("💰", sand, "📈")   -- Business Sim
icon("🏰", mint, "🔨")   -- Building
icon("🛡️", peach, "⏱️")   -- Real-Time Strategy
icon("🔫", silver, "👁️")  -- First-Person Shooter
icon("🪖", lime, "💥")   -- Third-Person Shooter
icon("🎬", rose)         -- Interactive Movie
