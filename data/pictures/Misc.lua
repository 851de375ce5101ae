-- What can be researched besides topics, genres and features.
sign("B", silver)
sign("B+", silver)
sign("A", sand)
sign("AA", sand, orange)
sign("AAA", peach, red)

icon("⚖️", lime)    -- Fairer Rules
icon("🎓", lime)   -- Better Tutorial
icon("🎮", lime)   -- Snappier Controls
icon("📋", lime)   -- Clearer Menus
icon("🎚️", lime)    -- Fine Balancing
icon("🙋", lime)   -- Big Playtest

icon("🧹", sky)    -- Tidier Interface
icon("🏃", sky)    -- Smoother Animations
icon("🏔️", sky)     -- Richer Backgrounds
icon("🌗", sky)    -- Finer Shadows
icon("🎬", sky)    -- Better Scene Direction
icon("🎞️", sky)     -- Detailed Cutscenes

icon("💥", lilac)  -- Crisper Effects
icon("🤫", lilac)  -- Less Noise
icon("🐦", lilac)  -- Livelier Ambience
icon("🎛️", lilac)   -- Better Mix
icon("🎼", lilac)  -- Rearranged Music
icon("🎙️", lilac)   -- Re-Recorded Voices

icon("🚶", rose)   -- Animation 1: Walking
icon("👥", peach)  -- Film 1: Extras
icon("🤸", rose)   -- Animation 2: Stunts
icon("💬", peach)  -- Film 2: Dialogue
icon("🖐️", rose)    -- Animation 3: Fingers
icon("🌟", peach)  -- Film 3: Leading Role
