-- The colours of the world. Every model takes its materials from here, so that all looks made by one hand.
--   second  what the material can turn into: snow, a lit screen
--   glow    shines by itself, from 0 to 1; with a second colour only as far as it has turned into it
--   shine   reflects the sun, from 0 to 1
--   mottle  how uneven it is
--   with    turns together with another material
--   dye     each object may bring its own colour for it
material { "white",    "#f3efe6" }
material { "cream",    "#e9dfc9" }
material { "sand",     "#d9c7a3" }
material { "grey",     "#b9b6ae" }
material { "stone",    "#8f8d88" }
material { "slate",    "#5d6269" }
material { "dark",     "#3a3d43" }
material { "black",    "#26282d", shine = 0.15 }

material { "birch",    "#dcb98a" }
material { "oak",      "#c4935e" }
material { "walnut",   "#8a5f42" }
material { "cork",     "#c9a06c" }
material { "card",     "#c79f6d" }

material { "red",      "#cf5b4c" }
material { "coral",    "#e58a6c" }
material { "orange",   "#e8a04f" }
material { "yellow",   "#efc75e" }
material { "green",    "#7da65d" }
material { "moss",     "#567d4b" }
material { "leaf",     "#7ba455" }
material { "leaf2",    "#98b85f" }
material { "mint",     "#9ccbb1" }
material { "teal",     "#4f9a97" }
material { "sky",      "#8ebfd8" }
material { "blue",     "#4f7fb0" }
material { "navy",     "#3c5377" }
material { "violet",   "#8778b3" }
material { "rose",     "#dba0a4" }

material { "steel",    "#aab2b8", shine = 0.35 }
material { "chrome",   "#d5dadd", shine = 0.6 }
material { "gold",     "#e8bf55", shine = 0.6 }
material { "marble",   "#ece9e6", shine = 0.25 }
material { "brass",    "#d3ad61", shine = 0.4 }
material { "beige",    "#d8ccb0" } -- plastic of old computers
material { "glass",    "#bfdbe3", shine = 0.5 }
material { "water",    "#7fb9cf", shine = 0.4 }

material { "screen",   "#2f3a44", second = "#9fdcf2", glow = 0.9, shine = 0.2 }
material { "phosphor", "#27352e", second = "#8fe0a0", glow = 0.9, shine = 0.2 }
material { "lamp",     "#fff0c9", glow = 0.8 }
material { "signal",   "#4c4f55", second = "#7ee08a", glow = 1 }

material { "neon1",    "#f08fb4", glow = 0.95 }
material { "neon2",    "#7fd4f0", glow = 0.95 }
material { "neon3",    "#ffd97a", glow = 0.95 }
material { "disc",     "#dfe6ee", shine = 0.7 }
material { "tape",     "#e3cfa9" }
material { "server_light", "#8df0a4", glow = 1 }
material { "red_light", "#f0695a", glow = 0.9 }
material { "mirror",   "#cfe0e6", shine = 0.6 }
material { "board",    "#4d6a5c" }
material { "pool",     "#4f9a6d" }
material { "pingpong", "#4d83a8" }
material { "popcorn",  "#f6e3a6" }

-- Outdoors; the second colour is snow. It falls on three of them, and the rest turn white with these.
material { "grass",    "#97b569", second = "#eef2f4", mottle = 0.13 }
material { "pavement", "#c9c2b4", second = "#eef1f3", mottle = 0.05 }
material { "kerb",     "#aaa498", second = "#e4e8ea", with = "pavement" }
material { "asphalt",  "#7b7d82", second = "#dde2e6", mottle = 0.06, with = "pavement" }
material { "marking",  "#ece7db", second = "#eef1f3", with = "pavement" }
material { "foliage",  "#7ba455", second = "#dfe8e4" }
material { "foliage2", "#98b85f", second = "#e5ece5", with = "foliage" }
material { "fir",      "#4f7d5a", second = "#d6e2e0", with = "foliage" }
material { "roof",     "#9b5f4e", second = "#eef1f3", with = "foliage" }
material { "roof2",    "#5d6269", second = "#eef1f3", with = "foliage" }
material { "roof3",    "#b56f55", second = "#eef1f3", with = "foliage" }
material { "roof4",    "#bdbab3", second = "#eef1f3", with = "foliage" }
material { "trunk",    "#8d6b4f" }
material { "earth",    "#8a6a52" }
material { "brick",    "#c77f63" }
material { "brick2",   "#b56f55" }
material { "concrete", "#bdbab3", mottle = 0.06 }
material { "plaster",  "#ecdfc8", mottle = 0.05 }

-- Floors, and the paint on the walls, by the kind of the room.
material { "inside",   "#ece4d5", dye = 1 }
material { "wall",     "#efe6d6" }
material { "wallTop",  "#fbf7ee" }
material { "skirting", "#f7f1e4" }
material { "leafwood", "#b98a5c" }
material { "seam",     "#a5957d" }
material { "plank",    "#d4ae7d" }
material { "walnut2",  "#96694a" }
material { "ash",      "#d8c9b0" }
material { "ash2",     "#cfbfa4" }
material { "tile",     "#dfe3df" }
material { "tile2",    "#a9cdd0" }
material { "tile3",    "#d3d6d8" }
material { "coral2",   "#e3b59b" }
material { "raised",   "#a9b0b8" }
material { "screed",   "#b7b1a6", mottle = 0.07 }
material { "screed2",  "#a8a69f", mottle = 0.07 }
material { "mat",      "#5b6472", mottle = 0.05 }
material { "carpet1",  "#c98d7c", mottle = 0.05 }
material { "carpet2",  "#8fa8a0", mottle = 0.05 }
material { "carpet3",  "#8d9bb3", mottle = 0.05 }
material { "carpet4",  "#7d6f8c", mottle = 0.05 }
material { "paint0",   "#cfdde0" } -- development
material { "paint1",   "#d9c4a0" } -- office
material { "paint2",   "#c9dfd2" } -- research
material { "paint3",   "#d8d3c6" } -- production
material { "paint4",   "#efc9ae" } -- marketing
material { "paint5",   "#cfe0c4" } -- support
material { "paint6",   "#bfdfe2" } -- toilet
material { "paint7",   "#f1d9a3" } -- break room
material { "paint8",   "#b9bfd0" } -- motion capture
material { "paint9",   "#c3cbd6" } -- servers
material { "paint10",  "#dcd3e6" } -- quality assurance
material { "paint11",  "#d6cdb9" } -- warehouse
material { "paint12",  "#d5e3bf" } -- training
material { "paint13",  "#cdbfdc" } -- sound
material { "paint14",  "#f0d3d0" } -- graphics
material { "paint15",  "#cad8e6" } -- consoles
material { "preview",  "#8fd19a", glow = 0.25 }
material { "refused",  "#e07a6c", glow = 0.25 }

-- What each object may colour in its own way.
material { "skin",     "#edbf9c", dye = 1 }
material { "hair",     "#6b4a35", dye = 2 }
material { "shirt",    "#5f93b8", dye = 3 }
material { "trousers", "#4a556b", dye = 4 }
material { "lack",     "#c9574b", dye = 1, shine = 0.4 } -- of cars
material { "ground",   "#c3b9a7", dye = 1, mottle = 0.05 } -- the floors and walls of the twelve buildings
material { "ground2",  "#b9af9d", dye = 2, mottle = 0.05 }
material { "joint",    "#aaa08f", dye = 3 }
material { "shoe",     "#4b4039" }

-- In the air.
material { "spark",    "#ffe9a3", glow = 1 }
material { "rain",     "#c3dbe6", glow = 0.5 }
material { "lampLight", "#ffe9b0", glow = 0.5 }
