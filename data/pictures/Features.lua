-- Gameplay: green. Graphics: blue. Sound: violet. Technique: gray.

-- As many colours on a screen as the graphics could show then.
local function graphics(columns, colors)
    local parts, side = { tile(sky), box(10, 10, 44, 44, ink, 4) }, 40 / columns
    for row = 0, columns - 1 do
        for column = 0, columns - 1 do
            local color = colors[(row * 5 + column * 3) % #colors + 1]
            parts[#parts + 1] = box(12 + column * side, 12 + row * side, side - 0.6, side - 0.6, color)
        end
    end
    return drawing(64, 64, parts)
end

icon("🕺", lime)       -- Animated Characters
icon("↔️", lime)        -- Scrolling
icon("💾", lime)       -- Save Games
icon("🌶️", lime)        -- Difficulty Levels
icon("🕹️", lime)        -- Joystick Support
icon("🖼️", lime)        -- Still-Picture Scenes
icon("📺", lime, "👬") -- Split-Screen Mode
icon("🏞️", lime)        -- Parallax Scrolling
icon("🧠", lime)       -- Clever Opponents
icon("🎚️", lime)        -- Custom Difficulty
icon("📐", lime)       -- Level Editor
icon("🔌", silver)     -- Network Play
icon("🖥️", silver)      -- Selectable Resolution
icon("📼", lime)       -- Video Cutscenes
icon("🎥", lime)       -- Free Camera
icon("📳", silver)     -- Vibration Effects
icon("🌐", silver)     -- Online Mode
icon("🧰", lime)       -- Mod Support
icon("🎬", lime)       -- Real-Time Cutscenes
icon("🧠", lime, "📈") -- Adaptive Difficulty
graphics(2, { white, gray })                                            -- Block Graphics
graphics(4, { "#5ec4bf", "#c76fb5", white, ink })                       -- 4-Colour Graphics
graphics(6, { red, yellow, green, blue, white, violet, orange, teal })  -- 16-Colour Graphics
graphics(9, { red, orange, yellow, green, teal, blue, violet, brown, rose, peach, sand, lime, mint })
icon("💡", sky)        -- Light Effects
icon("🧱", sky)        -- Textured 3D Graphics
icon("🎆", sky)        -- Particle Effects
icon("🧊", sky, "⚡")  -- Accelerated 3D Graphics
icon("🔦", sky)        -- Dynamic Lighting
icon("🔮", sky)        -- Shader 3D Graphics
icon("📟", lilac)      -- Beeper Sound
icon("🎵", lilac)      -- Title Tune
icon("🎹", lilac)      -- Synthesiser Sound
icon("🎶", lilac)      -- Three-Voice Music
icon("🥁", lilac)      -- Sampled Sound
icon("🎸", lilac)      -- Sampled Music
icon("🎙️", lilac)       -- Voice Acting
icon("🎼", lilac)      -- Adaptive Music
icon("🏛️", lilac, "🔊") -- Room Acoustics
icon("🎧", lilac)      -- Surround Sound
icon("🎻", lilac)      -- Orchestral Music
icon("☁️", sky, "💾")    -- Cloud Saves
icon("🗿", sky, "🔍")  -- Ultra-HD Textures
icon("🌍", lime)       -- Procedural Worlds
icon("👓", sky)        -- Stereoscopic 3D
icon("👋", silver)     -- Gesture Control
icon("🏆", lime)       -- Achievements
icon("🤝", silver)     -- Cross-Platform Play
icon("🥇", lime)       -- Online Leaderboards
icon("😮", sky)        -- Facial Animation
icon("🧵", silver)     -- Multi-Core Support
icon("🎱", lime)       -- Physics Simulation
icon("📡", silver)     -- Streamer Mode
