-- The sun is out and the build is green.
tempo(92, 0.15)

local home, away = "Gmaj9 Em9 Cmaj9 D9sus", "Am9 Bm7 Cmaj9 D9sus"
local tune = "B4/2 D5/2 G5/3 F#5/1  E5/4 D5/4  E5/3 D5/3 B4/2  A4/6 -/2"
local beatOf = { kick = "x.....x.x.......", rim = "....x.......x..o", shaker = "x.o.x.o.x.o.x.oo" }

section { chords = home, keys = "x..2..3.", shaker = beatOf.shaker }
section { chords = home, keys = "x..x.2..", bass = "r..r..5.", lead = tune, leadBy = guitar,
  kick = beatOf.kick, rim = beatOf.rim, shaker = beatOf.shaker }
section { chords = away, keys = "x.x..x..", bass = "r..r..8.",
  lead = "C5/2 E5/2 A5/4  F#5/4 D5/4  G5/3 E5/3 C5/2  D5/6 -/2",
  kick = beatOf.kick, rim = beatOf.rim, shaker = beatOf.shaker }
section { chords = home, keys = "x..x.2..", bass = "r..r..5.", lead = tune,
  kick = beatOf.kick, rim = beatOf.rim, shaker = beatOf.shaker }
section { chords = away, keys = "1.2.3.4.", bass = "r.......", leadBy = flute, mix = { lead = 0.15 },
  lead = "E5/8  D5/6 -/2  G5/4 E5/4  A5/8" }
section { chords = home, keys = "x..x.2..", bass = "r..r..5.", lead = "D5/3 B4/3 D5/2  G5/6 -/2  E5/2 G5/2 E5/4  D5/6 -/2",
  kick = beatOf.kick, rim = beatOf.rim, shaker = beatOf.shaker }
section { chords = away, keys = "x.x..x..", bass = "r..r..8.", lead = "C5/2 E5/2 A5/4  F#5/4 D5/4  G5/3 E5/3 C5/2  D5/6 -/2",
  kick = beatOf.kick, rim = beatOf.rim, shaker = beatOf.shaker }
section { chords = home, keys = "x..2..3.", bass = "r......." }
ending "Gmaj9"
