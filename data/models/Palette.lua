-- The colours of the world. Every model takes its materials from here, so that all looks made by one hand.
--   second  what the material can turn into: snow, a lit screen
--   glow    shines by itself, from 0 to 1; with a second colour only as far as it has turned into it
--   shine   reflects the sun, from 0 to 1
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
material { "mint",     "#9ccbb1" }
material { "teal",     "#4f9a97" }
material { "sky",      "#8ebfd8" }
material { "blue",     "#4f7fb0" }
material { "navy",     "#3c5377" }
material { "violet",   "#8778b3" }
material { "rose",     "#dba0a4" }

material { "steel",    "#aab2b8", shine = 0.35 }
material { "chrome",   "#d5dadd", shine = 0.6 }
material { "brass",    "#d3ad61", shine = 0.4 }
material { "beige",    "#d8ccb0" } -- plastic of old computers
material { "glass",    "#bfdbe3", shine = 0.5 }
material { "water",    "#7fb9cf", shine = 0.4 }

material { "screen",   "#2f3a44", second = "#9fdcf2", glow = 0.9, shine = 0.2 }
material { "phosphor", "#27352e", second = "#8fe0a0", glow = 0.9, shine = 0.2 }
material { "lamp",     "#fff0c9", glow = 0.8 }
material { "signal",   "#4c4f55", second = "#7ee08a", glow = 1 }

-- Outdoors; snow covers what has it as its second colour.
material { "grass",    "#93b56a", second = "#eef2f4" }
material { "meadow",   "#86a95f", second = "#e6ecef" }
material { "pavement", "#c9c2b4", second = "#eef1f3" }
material { "kerb",     "#aaa498", second = "#e4e8ea" }
material { "asphalt",  "#7b7d82", second = "#dde2e6" }
material { "marking",  "#ece7db", second = "#eef1f3" }
material { "leaf",     "#7ba455", second = "#dfe8e4" }
material { "leaf2",    "#98b85f", second = "#e5ece5" }
material { "fir",      "#4f7d5a", second = "#d6e2e0" }
material { "trunk",    "#8d6b4f" }
material { "earth",    "#8a6a52" }
material { "brick",    "#c77f63" }
material { "plaster",  "#ecdfc8" }
material { "roof",     "#9b5f4e", second = "#eef1f3" }

-- Floors and walls of the rooms.
material { "wall",     "#f1e8d8" }
material { "wallTop",  "#fbf7ee" }
material { "skirting", "#cbb592" }
material { "carpet",   "#a9b7b8" }

material { "skin",     "#edbf9c", dye = 1 }
material { "hair",     "#6b4a35", dye = 2 }
material { "shirt",    "#5f93b8", dye = 3 }
material { "trousers", "#4a556b", dye = 4 }

-- In the air.
material { "spark",    "#ffe9a3", glow = 1 }
material { "rain",     "#c3dbe6", glow = 0.5 }
