-- What each feature adds to a game: gameplay, graphics, sound, technology.
main { gameRules { featurePoints = {
    {  3,  15,   0,   5 }, -- 0 Animated Characters
    {  5,  15,   0,   5 }, -- 1 Scrolling
    { 20,   0,   0,  50 }, -- 2 Save Games
    { 10,   0,   0,  15 }, -- 3 Difficulty Levels
    { 10,   0,   0,  15 }, -- 4 Joystick Support
    {  5,  20,   0,  15 }, -- 5 Still-Picture Scenes
    { 20,   0,   0,  10 }, -- 6 Split-Screen Mode
    {  7,  30,   0,  10 }, -- 7 Parallax Scrolling
    { 20,   0,   0,  50 }, -- 8 Clever Opponents
    { 20,   0,   0,  25 }, -- 9 Custom Difficulty
    { 20,   0,   0,  15 }, -- 10 Level Editor
    { 10,   0,   0,  15 }, -- 11 Network Play
    {  5,  10,   0,  15 }, -- 12 Selectable Resolution
    { 10,  40,   0,  25 }, -- 13 Video Cutscenes
    {  9,  30,   0,  15 }, -- 14 Free Camera
    { 10,   0,   0,  15 }, -- 15 Vibration Effects
    { 20,   0,   0,  20 }, -- 16 Online Mode
    { 10,   0,   0,  25 }, -- 17 Mod Support
    { 15,  60,   0,  35 }, -- 18 Real-Time Cutscenes
    { 30,   0,   0,  35 }, -- 19 Adaptive Difficulty
    {  3,  20,   0,   5 }, -- 20 Block Graphics
    {  6,  50,   0,   5 }, -- 21 4-Colour Graphics
    {  9, 100,   0,   5 }, -- 22 16-Colour Graphics
    { 12, 200,   0,   5 }, -- 23 256-Colour Graphics
    { 15,  50,   0,   5 }, -- 24 Light Effects
    { 18, 300,   0,   5 }, -- 25 Textured 3D Graphics
    { 21, 100,   0,   5 }, -- 26 Particle Effects
    { 24, 400,   0,   5 }, -- 27 Accelerated 3D Graphics
    { 27, 100,   0,   5 }, -- 28 Dynamic Lighting
    { 30, 500,   0,   5 }, -- 29 Shader 3D Graphics
    {  3,   0,  10,   0 }, -- 30 Beeper Sound
    {  6,   0,  10,   0 }, -- 31 Title Tune
    {  9,   0,  50,   0 }, -- 32 Synthesiser Sound
    { 12,   0,  50,   0 }, -- 33 Three-Voice Music
    { 15,   0, 100,   0 }, -- 34 Sampled Sound
    { 18,   0, 100,   0 }, -- 35 Sampled Music
    { 21,   0,  70,   0 }, -- 36 Voice Acting
    { 24,   0,  80,   0 }, -- 37 Adaptive Music
    { 27,   0,  90,   0 }, -- 38 Room Acoustics
    { 30,   0, 200,   0 }, -- 39 Surround Sound
    { 33,   0, 200,   0 }, -- 40 Orchestral Music
    { 10,   0,   0,  50 }, -- 41 Cloud Saves
    { 10, 100,   0,   0 }, -- 42 Ultra-HD Textures
    { 30,   0,   0,  10 }, -- 43 Procedural Worlds
    { 10,  80,   0,   0 }, -- 44 Stereoscopic 3D
    { 20,   0,   0,  50 }, -- 45 Gesture Control
    { 30,   0,   0,   5 }, -- 46 Achievements
    { 30,   0,   0,  30 }, -- 47 Cross-Platform Play
    { 20,   0,   0,  25 }, -- 48 Online Leaderboards
    { 20,  50,   0,  10 }, -- 49 Facial Animation
    { 10,   0,   0, 100 }, -- 50 Multi-Core Support
    { 50,   0,   0, 100 }, -- 51 Physics Simulation
    {  0,   0,   0,   0 }, -- 52 Streamer Mode
} } }
