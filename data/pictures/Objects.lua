-- Furniture. Work: blue. Comfort: peach. Fun: lilac. Storage: sand. Decoration: green. Sanitary: silver.

icon("🪵", sky, "🖥️")     -- Chipboard Desk
icon("🌲", sky, "🖥️")     -- Pine Desk
icon("♨️", silver)        -- Radiator
icon("🖨️", sky)          -- Copier
icon("🪴", lime)         -- Rubber Plant
icon("🏆", lime)         -- Trophy Cabinet
icon("⭕", lime)         -- Round Rug
icon("🚽", silver)       -- Toilet Cubicle
icon("🚽", silver, "📏") -- Compact Toilet
icon("🚰", peach)        -- Water Cooler
icon("💿", sky, "⚙️")     -- Small Press
icon("🥤", peach)        -- Drinks Machine
icon("🍫", peach)        -- Snack Machine
icon("🕹️", lilac)        -- Arcade Machine
icon("🛋️", peach, "🐄")   -- Leather Armchair
icon("🛋️", peach, "🧵")   -- Fabric Armchair
icon("🫘", peach)        -- Beanbag
icon("🗄️", sand)         -- Grey Filing Cabinet
icon("🗄️", sand, "🟩")    -- Green Filing Cabinet
icon("🗄️", sand, "🔥")    -- Fireproof Cabinet
icon("🚪", sand, "🌳")   -- Oak Wardrobe
icon("🚪", sand, "⬜")   -- White Wardrobe
icon("🔒", sand)         -- Steel Locker
icon("🗃️", sand, "🌳")    -- Oak Sideboard
icon("🗃️", sand, "⬜")    -- White Sideboard
icon("🗃️", sand, "⬛")    -- Black Sideboard
icon("🌀", silver)       -- Pedestal Fan
icon("☕", peach)        -- Coffee Machine
icon("🗑️", silver)       -- Waste Bin
icon("🎶", lilac)        -- Jukebox
icon("⚽", lilac)        -- Table Football
icon("🎱", lilac)        -- Pool Table
icon("🏓", lilac)        -- Table Tennis
icon("🏒", lilac)        -- Air Hockey
icon("🍷", peach)        -- Bistro Table
icon("🍽️", peach)        -- Dining Table
icon("🍸", peach)        -- Bar Table
icon("🍳", peach)        -- Kitchen Unit
icon("♟️", lilac)         -- Chess Table
icon("📚", sand)         -- Pine Bookcase
icon("📚", sand, "⬛")   -- Black Bookcase
icon("📚", sand, "🧊")   -- Cube Shelf
icon("💡", lime)         -- Floor Lamp
icon("🚽", silver, "🤖") -- High-Tech Toilet
icon("🧼", silver)       -- Washbasin
icon("🕰️", lime)         -- Wall Clock
icon("📌", lime)         -- Notice Board
icon("🖥️", sky, "⬜")     -- Grey Office Desk
icon("🖥️", sky, "🌳")     -- Beech Desk
icon("🖥️", sky, "🔩")     -- Steel Desk
icon("🖥️", sky, "💎")     -- Glass Desk
icon("🖥️", sky, "💺")     -- Ergonomic Desk
icon("🖥️", sky, "↕️")     -- Adjustable Desk
icon("🖥️", sky, "🌟")     -- Dream Desk
icon("🏫", sky)          -- School Desk
icon("📝", sky)          -- Seminar Desk
icon("📲", sky)          -- Digital Learning Desk
icon("🧮", sky)          -- Blackboard
icon("💼", sky)          -- Folding Boss Desk
icon("💼", sky, "🪑")    -- Modest Boss Desk
icon("💼", sky, "🌳")    -- Oak Boss Desk
icon("💼", sky, "🌰")    -- Walnut Boss Desk
icon("💼", sky, "🐄")    -- Leather-Top Boss Desk
icon("💼", sky, "🏛️")     -- Marble Boss Desk
icon("💼", sky, "👑")    -- Gilded Boss Desk
icon("🚀", sky)          -- Command Bridge
icon("📦", sand)         -- Small Shelf
icon("💿", sky, "✌️")     -- Twin Press
icon("💿", sky, "🏭")    -- Pressing Line
icon("📦", sand, "🪵")   -- Pallet Shelf
icon("💾", sky)          -- Server Box
icon("💾", sky, "🗼")    -- Server Tower
icon("💾", sky, "🗄️")     -- Server Rack
icon("📦", sand, "⬆️")    -- High Shelf
icon("📦", sand, "✌️")    -- Twin Rack
icon("⛑️", silver)        -- First-Aid Cabinet
icon("🍦", peach)        -- Freezer
icon("🦓", lime)         -- Striped Rug
icon("🧞", lime)         -- Oriental Rug
icon("🧯", silver)       -- Fire Extinguisher
icon("🛡️", lime)         -- Suit of Armour
icon("🌍", lime)         -- Globe
icon("🛋️", peach)        -- Two-Seat Sofa
icon("🛋️", peach, "👑")   -- Leather Sofa
icon("🛋️", peach, "📐")   -- Corner Bench
icon("🌴", lime)         -- Yucca Palm
icon("🌵", lime)         -- Giant Cactus
icon("🏞️", lime)         -- Landscape Painting
icon("🎨", lime)         -- Abstract Painting
icon("👾", lime)         -- Game Poster
icon("🗺️", lime)         -- World Map
icon("💨", silver)       -- Hand Dryer
icon("🧺", silver)       -- Towel Cabinet
icon("🧹", silver)       -- Cleaning Trolley
icon("🎯", lilac)        -- Dartboard
icon("😌", peach)        -- Recliner
icon("🥚", peach)        -- Egg Chair
icon("💆", peach)        -- Massage Chair
icon("📦", sand, "🏋️")    -- Heavy-Duty Shelf
icon("🎚️", sky)          -- Small Mixing Desk
icon("🎛️", sky)          -- Studio Mixing Desk
icon("🎛️", sky, "👑")     -- Grand Mixing Desk
icon("📦", sand, "🤖")   -- Robot Warehouse
icon("💾", sky, "⚡")    -- Blade Server
icon("🟦", sky, "✏️")     -- Pixel Desk
icon("🎨", sky)          -- Graphics Workstation
icon("🖌️", sky)          -- Pen-Display Desk
icon("💿", sky, "🤖")    -- Robot Press
icon("🎥", sky)          -- Small Capture Stage
icon("🎥", sky, "🏃")    -- Capture Stage
icon("🎥", sky, "🤸")    -- Full-Body Stage
icon("🎰", lilac)        -- Pinball Machine
icon("🍿", peach)        -- Popcorn Cart
icon("🔧", sky)          -- Soldering Bench
icon("🔌", sky)          -- Electronics Bench
icon("🕹️", sky, "🔧")     -- Prototype Bench
icon("💾", sky, "🌐")    -- Server Cluster
icon("🪞", silver)       -- Wall Mirror
icon("🌈", lime)         -- Neon Sign
icon("🐠", lime)         -- Aquarium
icon("🚽", silver, "👑") -- Deluxe Cubicle
