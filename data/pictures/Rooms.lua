icon("💻", sky)         -- Development Room
icon("💼", sand)        -- Office
icon("🔬", mint)        -- Research Room
icon("💿", peach)       -- Production
icon("📣", rose)        -- Marketing
icon("🎧", mint)        -- Support
icon("🚽", silver)      -- Toilet
icon("☕", sand)        -- Break Room
icon("🏃", lilac, "🎥") -- Motion Capture
icon("🗄️", silver, "⚡") -- Server Room
icon("🐞", lime)        -- Quality Assurance
icon("📦", peach)       -- Warehouse
icon("🎓", sky)         -- Training Room
icon("🎹", lilac)       -- Sound Studio
icon("🎨", rose)        -- Graphics Studio
icon("🕹️", mint, "🔧")   -- Console Development
