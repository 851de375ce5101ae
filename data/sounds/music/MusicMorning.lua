-- Coffee, first light, nobody in a hurry.
tempo(78, 0.12)

local home = "Cmaj9 Am9 Dm9 G13"
local tune = "E5/2 G5/2 E5/2 D5/2  C5/6 -/2  F5/2 E5/2 D5/2 A4/2  B4/6 -/2"
local groove = { kick = "x.....o.x.......", rim = "...o..x...o.x...", shaker = "o.x.o.x.o.x.o.x." }

section { chords = home, keys = "1..3..2." }
section { chords = home, keys = "x..x..x.", keysBy = guitar, bass = "r..5..r.", lead = tune, shaker = groove.shaker }
section { chords = "Fmaj9 Fm6 Em7 Am9", keys = "x..x..2.", bass = "r..5....",
  lead = "A4/2 C5/2 E5/4  D5/4 C5/4  B4/2 D5/2 G5/4  E5/6 -/2",
  kick = groove.kick, rim = groove.rim, shaker = groove.shaker }
section { chords = "Dm9 G9sus Cmaj9 Cmaj9", keys = "x..x..2.", bass = "r..5....",
  lead = "F5/3 E5/3 D5/2  C5/4 D5/4  E5/8  -/8", kick = groove.kick, rim = groove.rim, shaker = groove.shaker }
section { chords = home, keys = "1.3.4.3.", bass = "r.......", leadBy = flute, mix = { lead = 0.16 },
  lead = "G5/6 E5/2  E5/6 -/2  A5/4 F5/4  D5/6 -/2" }
section { chords = home, keys = "x..x..x.", keysBy = guitar, bass = "r..5..r.", lead = tune,
  kick = groove.kick, rim = groove.rim, shaker = groove.shaker }
section { chords = "Dm9 G9sus", keys = "1..3..2.", bass = "r......." }
ending "Cmaj9"
