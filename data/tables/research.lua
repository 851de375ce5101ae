-- What research costs, how much work it is and what its results cost, with a line for each item in the order of its
-- text table. Money is in dollars. One beginner does about 22 points of work in a week, a master 200.

local function column(rows, number)
    local values = {}
    for i, row in ipairs(rows) do values[i] = row[number] end
    return values
end
-- For each row the same value, except for the items that are known to the world from the start.
local function start(rows, others, known, items)
    local values = {}
    for i in ipairs(rows) do values[i] = others end
    for _, item in ipairs(items or {}) do values[item + 1] = known end
    return values
end

-- Group (0 graphics, 1 sound, 2 gameplay and technology), price, work, and the cost for each game and each engine
-- that gets the feature. The more work it was to find out, the more it is to put it into a game. Every game has some
-- graphics and some sound, so the first ones of each are part of what the plainest game costs, and most of the work
-- that it makes.
local features = {
    { 2,    5000, 260,   2000 }, -- 0 Animated Characters
    { 2,    6500, 260,   2600 }, -- 1 Scrolling
    { 2,    6500, 260,   2600 }, -- 2 Save Games
    { 2,    6500, 260,   2600 }, -- 3 Difficulty Levels
    { 2,    9000, 260,   3300 }, -- 4 Joystick Support
    { 2,   12000, 260,   4200 }, -- 5 Still-Picture Scenes
    { 2,   17000, 270,   5500 }, -- 6 Split-Screen Mode
    { 2,   22000, 270,   7000 }, -- 7 Parallax Scrolling
    { 2,   29000, 270,   8900 }, -- 8 Clever Opponents
    { 2,   36000, 270,  11000 }, -- 9 Custom Difficulty
    { 2,   55000, 380,  16000 }, -- 10 Level Editor
    { 2,   65000, 380,  18900 }, -- 11 Network Play
    { 2,   75000, 400,  22000 }, -- 12 Selectable Resolution
    { 2,   90000, 400,  26000 }, -- 13 Video Cutscenes
    { 2,  115000, 400,  34000 }, -- 14 Free Camera
    { 2,  165000, 420,  47000 }, -- 15 Vibration Effects
    { 2,  200000, 440,  58000 }, -- 16 Online Mode
    { 2,  250000, 460,  70000 }, -- 17 Mod Support
    { 2,  370000, 480, 104000 }, -- 18 Real-Time Cutscenes
    { 2,  450000, 500, 128000 }, -- 19 Adaptive Difficulty
    { 0,       0, 800,  1000 }, -- 20 Block Graphics
    { 0,    5000, 620,  10000 }, -- 21 4-Colour Graphics
    { 0,   12000, 640,  12200 }, -- 22 16-Colour Graphics
    { 0,   22000, 660,  15000 }, -- 23 256-Colour Graphics
    { 0,   55000, 380,  16000 }, -- 24 Light Effects
    { 0,  115000, 680,  42000 }, -- 25 Textured 3D Graphics
    { 0,  150000, 420,  43000 }, -- 26 Particle Effects
    { 0,  185000, 700,  61000 }, -- 27 Accelerated 3D Graphics
    { 0,  220000, 440,  64000 }, -- 28 Dynamic Lighting
    { 0,  340000, 720, 105000 }, -- 29 Shader 3D Graphics
    { 1,       0, 800,  1000 }, -- 30 Beeper Sound
    { 1,    5000, 260,   2000 }, -- 31 Title Tune
    { 1,   29000, 620,  16900 }, -- 32 Synthesiser Sound
    { 1,   36000, 270,  11000 }, -- 33 Three-Voice Music
    { 1,   55000, 660,  24000 }, -- 34 Sampled Sound
    { 1,   55000, 380,  16000 }, -- 35 Sampled Music
    { 1,   90000, 400,  26000 }, -- 36 Voice Acting
    { 1,  115000, 400,  34000 }, -- 37 Adaptive Music
    { 1,  200000, 440,  58000 }, -- 38 Room Acoustics
    { 1,  320000, 700,  98000 }, -- 39 Surround Sound
    { 1,  370000, 480, 104000 }, -- 40 Orchestral Music
    { 2,  480000, 500, 137000 }, -- 41 Cloud Saves
    { 0,  650000, 540, 183000 }, -- 42 Ultra-HD Textures
    { 2,  520000, 520, 145000 }, -- 43 Procedural Worlds
    { 0,  550000, 520, 155000 }, -- 44 Stereoscopic 3D
    { 2,  450000, 500, 128000 }, -- 45 Gesture Control
    { 2,  420000, 500, 120000 }, -- 46 Achievements
    { 2,  730000, 540, 204000 }, -- 47 Cross-Platform Play
    { 2,  340000, 480,  97000 }, -- 48 Online Leaderboards
    { 0,  220000, 440,  64000 }, -- 49 Facial Animation
    { 2,  400000, 480, 112000 }, -- 50 Multi-Core Support
    { 2,  320000, 480,  90000 }, -- 51 Physics Simulation
    { 2,  800000, 560, 226000 }, -- 52 Streamer Mode
}

-- Price and work.
local genres = {
    {  10000, 150 }, -- 0 Skill Game
    {  10000, 150 }, -- 1 Arcade
    {  10000, 150 }, -- 2 Puzzle
    {  10000, 150 }, -- 3 Platformer
    {  10000, 150 }, -- 4 Role-Playing
    {  10000, 150 }, -- 5 Adventure
    {  13000, 160 }, -- 6 Strategy
    {  13000, 160 }, -- 7 Sports
    {  18000, 160 }, -- 8 Fighting
    {  18000, 160 }, -- 9 Simulation
    {  13000, 160 }, -- 10 Business Sim
    {  25000, 160 }, -- 11 Building
    { 110000, 200 }, -- 12 Real-Time Strategy
    { 110000, 200 }, -- 13 First-Person Shooter
    { 130000, 200 }, -- 14 Third-Person Shooter
    { 155000, 200 }, -- 15 Interactive Movie
}

-- Sizes of games, then the six improvements of gameplay, graphics, sound and motion capture.
local others = {
    {    5000,  100 }, -- 0 B
    {   30000,  200 }, -- 1 B+
    {  150000,  400 }, -- 2 A
    {  600000,  700 }, -- 3 AA
    { 2000000, 1000 }, -- 4 AAA
}
for _ = 1, 4 do
    for _, improvement in ipairs { { 10000, 100 }, { 25000, 150 }, { 50000, 200 },
                                   { 100000, 250 }, { 200000, 300 }, { 400000, 350 } } do
        others[#others + 1] = improvement
    end
end

-- Parts of consoles. To build one into a console costs several times its price.
local parts = {
    {   60000,  340 }, -- 0 8-Bit Chip
    {  500000,  500 }, -- 1 Faster 8-Bit Chip
    {  650000,  620 }, -- 2 16-Bit Chip
    {  800000,  740 }, -- 3 Turbo 16-Bit Chip
    {  950000,  860 }, -- 4 32-Bit Chip
    { 1250000, 1100 }, -- 5 64-Bit Chip
    { 1550000, 1340 }, -- 6 Triple-Core Chip
    { 1900000, 1620 }, -- 7 Eight-Core Chip
    { 2150000, 1820 }, -- 8 Overclocked 8-Core Chip
    {   60000,  340 }, -- 9 One-Button Joystick
    {  390000,  460 }, -- 10 Two-Button Gamepad
    {  600000,  580 }, -- 11 Four-Button Gamepad
    {  900000,  820 }, -- 12 Gamepad with Triggers
    { 1200000, 1060 }, -- 13 Twin-Stick Gamepad
    { 1650000, 1420 }, -- 14 Wireless Gamepad
    {   60000,  340 }, -- 15 4 KB Cartridge
    {  500000,  500 }, -- 16 128 KB Cartridge
    {  800000,  740 }, -- 17 CD Drive
    { 1150000, 1020 }, -- 18 DVD Drive
    { 1500000, 1300 }, -- 19 HD Disc Drive
    { 2200000, 1860 }, -- 20 4K Disc Drive
    {   60000,  340 }, -- 21 Woodgrain Case
    {  390000,  460 }, -- 22 Beige Box
    {  700000,  660 }, -- 23 Angular Case
    { 1000000,  900 }, -- 24 Rounded Case
    { 1500000, 1300 }, -- 25 Slim Upright Case
    {   60000,  340 }, -- 26 2 KB Memory
    {  390000,  460 }, -- 27 16 KB Memory
    {  600000,  580 }, -- 28 64 KB Memory
    {  700000,  660 }, -- 29 256 KB Memory
    {  850000,  780 }, -- 30 1 MB Memory
    { 1100000,  980 }, -- 31 8 MB Memory
    { 1250000, 1100 }, -- 32 32 MB Memory
    { 1350000, 1180 }, -- 33 64 MB Memory
    { 1450000, 1260 }, -- 34 128 MB Memory
    { 1600000, 1380 }, -- 35 512 MB Memory
    { 1800000, 1540 }, -- 36 2 GB Memory
    { 2000000, 1700 }, -- 37 8 GB Memory
    { 2150000, 1820 }, -- 38 12 GB Memory
    { 2300000, 1940 }, -- 39 16 GB Memory
    { 1950000, 1660 }, -- 40 Touchpad Gamepad
    { 2250000, 1900 }, -- 41 Twelve-Core Chip
    { 2350000, 1980 }, -- 42 Sixteen-Core Chip
    { 2300000, 1940 }, -- 43 Solid-State Drive
    {  170000,  380 }, -- 44 Card-Sized Case
    {  390000,  460 }, -- 45 Folding Case
    {  750000,  700 }, -- 46 Brick Case
    { 1050000,  940 }, -- 47 Pocket Case
    { 1550000, 1340 }, -- 48 Widescreen Case
    {  170000,  380 }, -- 49 Soldered-In Game
    {  550000,  540 }, -- 50 32 KB Mini Cartridge
    {  850000,  780 }, -- 51 512 KB Mini Cartridge
    { 1200000, 1060 }, -- 52 8 MB Mini Cartridge
    { 1550000, 1340 }, -- 53 1 GB Game Card
    { 2000000, 1700 }, -- 54 32 GB Game Card
    {  170000,  380 }, -- 55 Segment Display
    {  650000,  620 }, -- 56 Grey Dot Screen
    {  950000,  860 }, -- 57 Colour Screen
    { 1250000, 1100 }, -- 58 Backlit Colour Screen
}

main { mainScript {
    features_typ = column(features, 1), featuresCosts = column(features, 4),
    forschungsKosten_Features = column(features, 2), forschungsPoints_Features = column(features, 3),
    forschungsKosten_Genre = column(genres, 1), forschungsPoints_Genre = column(genres, 2),
    forschungsKosten_Sonstiges = column(others, 1), forschungsPoints_Sonstiges = column(others, 2),
    forschungsKosten_Konsolen = column(parts, 1), forschungsPoints_Konsolen = column(parts, 2),

    forschung_Features = start(features, 0, 1, { 20, 30 }),
    forschung_FeaturesExist = start(features, false, true, { 20, 30 }),
    forschung_Genre = start(genres, 0), forschung_GenreExist = start(genres, false, true, { 0, 1, 2 }),
    forschung_Sonstiges = start(others, 0),
    forschung_Konsolen = start(parts, 0), forschung_KonsolenExist = start(parts, false),
} }
