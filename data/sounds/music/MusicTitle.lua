-- A friendly welcome; the tune comes back brighter.
tempo(84, 0.08)

local home, away = "Fmaj9 Am7 Bbmaj9 C9sus", "Dm9 G13 Bbmaj9 C9sus"
local tune = "A4/3 C5/3 D5/2  C5/6 -/2  D5/3 C5/3 A4/2  G4/6 -/2"
local answer = "A4/3 C5/3 F5/2  E5/4 C5/4  D5/3 F5/3 D5/2  C5/6 -/2"

section { chords = home, keys = "1.2.3.4." }
section { chords = home, keys = "x..x..3.", bass = "r.....5.", lead = tune, shaker = "x.o.x.o.x.o.x.o." }
section { chords = home, keys = "x..x..3.", bass = "r.....5.", lead = answer,
  kick = "x.......x.o.....", rim = "....x.......x...", shaker = "x.o.x.o.x.o.x.o." }
section { chords = away, keys = "x.2.x.3.", bass = "r...5...", leadBy = flute, mix = { lead = 0.16 },
  lead = "F5/4 E5/2 D5/2  D5/6 -/2  C5/3 D5/3 F5/2  G5/6 -/2",
  kick = "x.......x.o.....", rim = "....x.......x...", shaker = "x.o.x.o.x.o.x.o." }
section { chords = home, keys = "1.3.2.4.", bass = "r.......", leadBy = guitar, lead = tune, shaker = "..o...o...o...o." }
section { chords = home, keys = "x..x..3.", bass = "r.....58", lead = answer,
  kick = "x.......x.o.....", rim = "....x.......x...", shaker = "x.o.x.o.x.o.x.o." }
section { chords = "Bbmaj9 C9sus", keys = "1.2.3.4.", bass = "r......." }
ending "Fmaj9"
