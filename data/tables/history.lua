-- What the world invents, month by month. Each line makes something known: a feature, a genre or a part of a
-- console that can be researched from then on, a protection against copying, or the engine of another studio. The
-- names are the English ones of data/Text/EN. When platforms come and go stands in data/Text/Platforms.txt.
--
-- A console part is up to date until the year in which the next one of its kind appears.

main { mainScript { history = {
    { 1980, 3, "feature", "4-Colour Graphics" },
    { 1980, 3, "part", "2 KB Memory" },
    { 1980, 4, "genre", "Role-Playing" },
    { 1980, 4, "part", "8-Bit Chip" },
    { 1980, 5, "part", "One-Button Joystick" },
    { 1980, 6, "part", "4 KB Cartridge" },
    { 1980, 6, "engine", "Pebblewright" },
    { 1980, 7, "part", "Woodgrain Case" },
    { 1980, 8, "feature", "Animated Characters" },
    { 1980, 9, "genre", "Platformer" },
    { 1980, 10, "feature", "Title Tune" },
    { 1980, 11, "genre", "Adventure" },

    { 1981, 1, "genre", "Business Sim" },
    { 1981, 2, "feature", "Save Games" },
    { 1981, 6, "engine", "Tinfrog" },
    { 1981, 7, "feature", "Scrolling" },
    { 1981, 8, "feature", "Difficulty Levels" },
    { 1981, 8, "part", "Card-Sized Case" },
    { 1981, 9, "genre", "Sports" },
    { 1981, 10, "genre", "Strategy" },
    { 1981, 10, "part", "Soldered-In Game" },
    { 1981, 11, "part", "Segment Display" },
    { 1981, 11, "protection", "Wobbly Tape" },

    { 1982, 1, "feature", "Joystick Support" },
    { 1982, 4, "genre", "Fighting" },
    { 1982, 6, "engine", "Rumblewick" },
    { 1982, 8, "genre", "Simulation" },

    { 1983, 2, "feature", "Still-Picture Scenes" },
    { 1983, 3, "feature", "16-Colour Graphics" },
    { 1983, 3, "part", "16 KB Memory" },
    { 1983, 4, "part", "Two-Button Gamepad" },
    { 1983, 6, "engine", "Copperwhisk" },
    { 1983, 7, "part", "Beige Box" },
    { 1983, 9, "genre", "Building" },
    { 1983, 9, "part", "Folding Case" },
    { 1983, 11, "protection", "Crooked Sector" },

    { 1984, 2, "part", "128 KB Cartridge" },
    { 1984, 4, "part", "Faster 8-Bit Chip" },
    { 1984, 7, "feature", "Split-Screen Mode" },
    { 1984, 8, "engine", "Wicklamp" },

    { 1985, 6, "feature", "Parallax Scrolling" },
    { 1985, 6, "feature", "256-Colour Graphics" },
    { 1985, 6, "engine", "Marbleroot" },
    { 1985, 10, "part", "32 KB Mini Cartridge" },
    { 1985, 11, "protection", "Manual Quiz" },

    { 1986, 3, "feature", "Synthesiser Sound" },
    { 1986, 3, "part", "64 KB Memory" },
    { 1986, 4, "part", "Four-Button Gamepad" },
    { 1986, 6, "engine", "Gnomotor" },
    { 1986, 8, "feature", "Clever Opponents" },

    { 1987, 4, "feature", "Custom Difficulty" },
    { 1987, 4, "part", "16-Bit Chip" },
    { 1987, 6, "engine", "Dovetwist" },
    { 1987, 7, "feature", "Three-Voice Music" },
    { 1987, 11, "part", "Grey Dot Screen" },
    { 1987, 11, "protection", "Code Wheel" },

    { 1988, 3, "part", "256 KB Memory" },
    { 1988, 6, "engine", "Kettlegear" },
    { 1988, 7, "part", "Angular Case" },

    { 1989, 4, "feature", "Light Effects" },
    { 1989, 5, "feature", "Level Editor" },
    { 1989, 5, "genre", "Real-Time Strategy" },
    { 1989, 6, "engine", "Paperlynx" },
    { 1989, 9, "feature", "Sampled Sound" },
    { 1989, 9, "part", "Brick Case" },
    { 1989, 10, "feature", "Sampled Music" },
    { 1989, 11, "genre", "First-Person Shooter" },
    { 1989, 11, "protection", "Unreadable Card" },

    { 1990, 2, "part", "CD Drive" },
    { 1990, 4, "feature", "Network Play" },
    { 1990, 4, "part", "Turbo 16-Bit Chip" },
    { 1990, 6, "engine", "Brickwhistle" },
    { 1990, 9, "genre", "Third-Person Shooter" },

    { 1991, 3, "part", "1 MB Memory" },
    { 1991, 4, "genre", "Interactive Movie" },
    { 1991, 6, "feature", "Selectable Resolution" },
    { 1991, 6, "engine", "Vectopod" },
    { 1991, 10, "part", "512 KB Mini Cartridge" },
    { 1991, 11, "protection", "Printer-Port Plug" },

    { 1992, 3, "feature", "Voice Acting" },
    { 1992, 3, "engine", "Polyphantine" },
    { 1992, 4, "feature", "Video Cutscenes" },
    { 1992, 4, "part", "Gamepad with Triggers" },

    { 1993, 4, "part", "32-Bit Chip" },
    { 1993, 6, "engine", "Quadrollo" },
    { 1993, 11, "part", "Colour Screen" },
    { 1993, 11, "protection", "Serial Number" },

    { 1994, 2, "feature", "Free Camera" },
    { 1994, 2, "feature", "Textured 3D Graphics" },
    { 1994, 6, "engine", "Wireweasel" },
    { 1994, 7, "part", "Rounded Case" },
    { 1994, 9, "feature", "Adaptive Music" },

    { 1995, 6, "engine", "Moltenbyte" },
    { 1995, 9, "part", "Pocket Case" },
    { 1995, 11, "protection", "Overlong Disc" },

    { 1996, 3, "part", "8 MB Memory" },
    { 1996, 8, "feature", "Particle Effects" },

    { 1997, 2, "part", "DVD Drive" },
    { 1997, 7, "feature", "Vibration Effects" },
    { 1997, 11, "protection", "Disc Fingerprint" },

    { 1998, 4, "feature", "Accelerated 3D Graphics" },
    { 1998, 4, "part", "Twin-Stick Gamepad" },
    { 1998, 10, "part", "8 MB Mini Cartridge" },

    { 1999, 2, "feature", "Online Mode" },
    { 1999, 3, "part", "32 MB Memory" },
    { 1999, 4, "part", "64-Bit Chip" },
    { 1999, 5, "feature", "Room Acoustics" },
    { 1999, 6, "engine", "Shadewarbler" },
    { 1999, 11, "part", "Backlit Colour Screen" },
    { 1999, 11, "protection", "Hidden Last Track" },

    { 2000, 2, "feature", "Dynamic Lighting" },
    { 2000, 7, "feature", "Facial Animation" },

    { 2001, 3, "part", "64 MB Memory" },
    { 2001, 4, "engine", "Lumipede" },
    { 2001, 5, "feature", "Mod Support" },
    { 2001, 11, "protection", "Double Ring" },

    { 2002, 6, "engine", "Octoforge" },

    { 2003, 3, "part", "128 MB Memory" },
    { 2003, 11, "protection", "Watchdog Driver" },

    { 2004, 2, "part", "HD Disc Drive" },
    { 2004, 7, "feature", "Physics Simulation" },
    { 2004, 7, "part", "Slim Upright Case" },
    { 2004, 8, "engine", "Ragdollop" },
    { 2004, 10, "feature", "Surround Sound" },

    { 2005, 4, "part", "Triple-Core Chip" },
    { 2005, 6, "feature", "Shader 3D Graphics" },
    { 2005, 6, "engine", "Parallaxon" },
    { 2005, 7, "feature", "Online Leaderboards" },
    { 2005, 9, "part", "Widescreen Case" },
    { 2005, 10, "part", "1 GB Game Card" },
    { 2005, 11, "protection", "Phone Activation" },

    { 2006, 3, "part", "512 MB Memory" },
    { 2006, 9, "feature", "Real-Time Cutscenes" },
    { 2006, 11, "feature", "Orchestral Music" },

    { 2007, 4, "part", "Wireless Gamepad" },
    { 2007, 6, "engine", "Voxhound" },
    { 2007, 7, "feature", "Multi-Core Support" },
    { 2007, 11, "protection", "Three Installs Only" },

    { 2008, 6, "feature", "Achievements" },

    { 2009, 1, "feature", "Adaptive Difficulty" },
    { 2009, 5, "feature", "Gesture Control" },
    { 2009, 11, "protection", "Permanent Connection" },

    { 2010, 2, "feature", "Cloud Saves" },
    { 2010, 3, "part", "2 GB Memory" },

    { 2011, 4, "feature", "Procedural Worlds" },
    { 2011, 6, "engine", "Raymander" },
    { 2011, 11, "protection", "Account Lock" },

    { 2012, 4, "part", "Eight-Core Chip" },
    { 2012, 5, "feature", "Stereoscopic 3D" },

    { 2013, 4, "part", "Touchpad Gamepad" },
    { 2013, 11, "protection", "Code Maze" },

    { 2014, 3, "part", "8 GB Memory" },
    { 2014, 10, "part", "32 GB Game Card" },

    { 2015, 3, "feature", "Ultra-HD Textures" },
    { 2015, 11, "protection", "Missing Piece Server" },

    { 2016, 6, "engine", "Photomole" },

    { 2017, 3, "part", "12 GB Memory" },
    { 2017, 4, "part", "Overclocked 8-Core Chip" },
    { 2017, 7, "feature", "Cross-Platform Play" },
    { 2017, 11, "protection", "Onion Shell" },

    { 2018, 2, "part", "4K Disc Drive" },

    { 2019, 4, "part", "Twelve-Core Chip" },
    { 2019, 7, "feature", "Streamer Mode" },

    { 2020, 2, "part", "Solid-State Drive" },
    { 2020, 3, "part", "16 GB Memory" },
    { 2020, 6, "engine", "Infinimill" },

    { 2021, 4, "part", "Sixteen-Core Chip" },
} } }
