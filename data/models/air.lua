model { "Puff", ball { "cream", { 0, 0, 0 }, 0.5, sides = 9 } }
model { "Spark", ball { "spark", { 0, 0, 0 }, 0.5, sides = 6 } }
model { "Drop", box { "rain", { 0, 0, 0 }, { 0.018, 0.45, 0.018 }, round = 0, turn = { 0, 0, 4 } } }
model { "Flake", ball { "white", { 0, 0, 0 }, 0.035, sides = 5 } }
