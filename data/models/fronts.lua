-- The sides of a building that the camera looks over.
model { "LowWall", box { "stone", { 0, -0.1, -0.44 }, { 1, 0.32, 0.12 }, round = 0 }, box { "cream", { 0, 0.22, -0.44 }, { 1, 0.05, 0.17 }, round = 0 } }
model { "Doorstep", box { "stone", { 0, -0.1, -0.62 }, { 1, 0.1, 0.48 }, round = 0.01 }, box { "dark", { 0, 0, -0.66 }, { 0.7, 0.015, 0.3 }, round = 0 } }
