-- The last lamp in the office.
tempo(66, 0.1)

local home, away = "Ebmaj9 Cm9 Abmaj9 Bb9sus", "Fm9 Gm7 Abmaj9 Bb9sus"
local tune = "G4/4 Bb4/4  D5/4 C5/4  C5/3 Eb5/3 C5/2  Bb4/6 -/2"

section { chords = home, keys = "1.2.3.4." }
section { chords = home, keys = "x...2.3.", bass = "r.....5.", lead = tune }
section { chords = away, keys = "x...2.3.", bass = "r...5...", leadBy = flute, mix = { lead = 0.15 },
  lead = "Ab4/2 C5/2 Eb5/4  D5/4 Bb4/4  C5/4 G5/4  F5/6 -/2", kick = "x.......o.......", shaker = "o...x...o...x..." }
section { chords = home, keys = "1.3.2.4.", bass = "r.....8.", leadBy = guitar, lead = tune,
  kick = "x.......o.......", rim = "............o...", shaker = "o...x...o...x..." }
section { chords = away, keys = "1.2.4.2.", bass = "r.......", lead = "Eb5/8  D5/6 -/2  C5/4 Eb5/4  F5/8" }
ending "Ebmaj9"
