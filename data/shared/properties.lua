-- The twelve buildings, from the garage to the campus. Their scenes (words/building.lua) and their pictures
-- (pictures/Properties.lua) are made from this. Prices and rents are those of the easiest difficulty.
-- A rectangle is x, z, width and depth, from the building's corner in front on the left.
--
-- size     cells across and deep; the outermost are a darker border that can't be built on
-- cut      rectangles that are no part of it
-- pillars  the first one's x and z, and how far apart they stand along both
-- door     where the way in is, along the front
-- style    of its outer walls: 1 plaster, 2 brick, 3 concrete, 4 white with glass
-- paint    of those walls inside
-- floor    its pattern, one of models/building.lua, its colour, and a second one if the pattern takes two
-- inlays   rectangles of floor in another pattern and colour
-- theme    what is on its walls and around it, in words/surroundings.lua
properties = {
    [0] = { theme = "garage", price = 5000, rent = 400, size = { 14, 10 }, door = 6,
      style = 2, paint = "#e3ddd0", floor = { "Slab", "#bcb8af" },
      inlays = { { "Stain", "#aaa69d", 9, 3, 1, 1 }, { "Stain", "#aaa69d", 6, 5, 1, 1 } } },
    { theme = "shop", price = 10000, rent = 1000, size = { 18, 14 }, door = 3, cut = { { 14, 0, 4, 3 } },
      style = 1, paint = "#d5e4d6", floor = { "Tiles", "#ddd6c6", "#c4c2bd" } },
    { theme = "bakery", price = 40000, rent = 5200, size = { 24, 18 }, door = 5, cut = { { 15, 11, 9, 7 } },
      style = 1, paint = "#f3e6c8", floor = { "Tiles", "#cfa98c", "#c8a083" } },
    { theme = "signalBox", price = 100000, rent = 9000, size = { 44, 11 }, door = 20,
      style = 2, paint = "#d9dfc6", floor = { "Boards", "#b9a482", "#b19b78" } },
    { theme = "loft", price = 300000, rent = 15000, size = { 30, 24 }, door = 14, pillars = { 8, 8, 7, 8 },
      style = 2, paint = "#c98a70", floor = { "Boards", "#cdbfa8", "#c5b69d" } },
    { theme = "canal", price = 750000, rent = 21000, size = { 46, 24 }, door = 22, cut = { { 0, 0, 10, 7 }, { 36, 0, 10, 7 } },
      style = 2, paint = "#bd8b72", floor = { "Boards", "#a38c73", "#9b846b" } },
    { theme = "cinema", price = 1700000, rent = 33000, size = { 36, 40 }, door = 17, cut = { { 0, 0, 9, 12 }, { 27, 0, 9, 12 } },
      pillars = { 11, 22, 13, 9 }, style = 1, paint = "#c9a56e", floor = { "Carpet", "#80606c" },
      inlays = { { "Carpet", "#a5686a", 16, 0, 3, 36 }, { "Boards", "#a98a66", 9, 36, 18, 4 } } },
    { theme = "depot", price = 4000000, rent = 51000, size = { 62, 32 }, door = 30, pillars = { 10, 11, 10, 10 },
      style = 3, paint = "#dcdcd2", floor = { "Slab", "#b7b4ab" },
      inlays = { { "Track", "#85837f", 1, 6, 61, 1 }, { "Track", "#85837f", 1, 16, 61, 1 }, { "Track", "#85837f", 1, 26, 61, 1 } } },
    { theme = "offices", price = 9000000, rent = 85000, size = { 54, 52 }, door = 26, cut = { { 20, 19, 14, 14 } },
      style = 4, paint = "#eef0f0", floor = { "Slab", "#aab3bc" },
      inlays = { { "Slab", "#d3d6d6", 17, 16, 20, 20 }, { "Slab", "#d3d6d6", 25, 0, 3, 16 } } },
    { theme = "store", price = 20000000, rent = 138000, size = { 68, 58 }, door = 8, cut = { { 24, 0, 20, 20 } }, pillars = { 12, 29, 11, 14 },
      style = 1, paint = "#f0dcc8", floor = { "Slab", "#d9cdb8" },
      inlays = { { "Slab", "#b9a089", 7, 0, 3, 37 }, { "Slab", "#b9a089", 58, 0, 3, 37 }, { "Slab", "#b9a089", 7, 35, 54, 3 }, { "Slab", "#b9a089", 33, 20, 3, 38 } } },
    { theme = "hangar", price = 45000000, rent = 228000, size = { 84, 66 }, door = 41,
      style = 3, paint = "#c9d0d4", floor = { "Slab", "#c0c2c0" },
      inlays = { { "Line", "#e0bd5a", 20, 14, 1, 52 }, { "Line", "#e0bd5a", 41, 4, 1, 62 }, { "Line", "#e0bd5a", 62, 14, 1, 52 },
                 { "Slab", "#d8c68e", 16, 13, 9, 1 }, { "Slab", "#d8c68e", 58, 13, 9, 1 } } },
    { theme = "campus", price = 100000000, rent = 393000, size = { 95, 95 }, door = 47,
      cut = { { 0, 0, 16, 16 }, { 79, 0, 16, 16 }, { 0, 79, 16, 16 }, { 79, 79, 16, 16 }, { 38, 38, 19, 19 } },
      style = 4, paint = "#f3f1ea", floor = { "Slab", "#d5d0c4" },
      inlays = { { "Slab", "#c4b394", 35, 35, 25, 25 }, { "Slab", "#a9c4bd", 46, 0, 3, 35 }, { "Slab", "#d9b4a0", 46, 60, 3, 35 },
                 { "Slab", "#b4b4d0", 0, 46, 35, 3 }, { "Slab", "#dcca92", 60, 46, 35, 3 } } },
}

-- A colour with this share of its light.
function shaded(colour, share)
    return (colour:gsub("%x%x", function(part) return ("%02x"):format(math.floor(tonumber(part, 16) * share)) end))
end
