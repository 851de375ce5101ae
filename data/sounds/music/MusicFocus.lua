-- For long evenings of work: few notes, much air.
tempo(70)

local home, away = "Am9 Fmaj9 Cmaj9 G6", "Dm9 Em7 Fmaj9 G9sus"

section { chords = home, keys = "1.2.3.2." }
section { chords = home, keys = "1.2.4.2.", bass = "r.......", lead = "E5/4 -/4  C5/4 D5/4  E5/6 G5/2  D5/6 -/2" }
section { chords = away, keys = "1.3.2.4.", bass = "r...5...", lead = "F5/4 E5/4  D5/6 -/2  C5/4 A4/4  C5/4 D5/4",
  shaker = "o...o...o...o..." }
section { chords = home, keys = "x...3.2.", bass = "r.....5.", leadBy = flute, mix = { lead = 0.15 },
  lead = "B4/4 C5/4  A4/8  G4/4 E5/4  D5/6 -/2", kick = "x.......o.......", shaker = "o.x.o.x.o.x.o.x." }
section { chords = away, keys = "x...3.2.", bass = "r.....5.", lead = "A4/4 F5/4  E5/4 D5/4  C5/4 E5/4  D5/8",
  kick = "x.......o.......", shaker = "o.x.o.x.o.x.o.x." }
section { chords = home, keys = "1.2.5.2.", bass = "r.......", lead = "-/8  E5/4 C5/4  -/8  B4/4 D5/4" }
ending "Am9"
