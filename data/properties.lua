-- The twelve buildings, from the garage to the campus. Their scenes (words/building.lua) and their pictures
-- (pictures/Properties.lua) are made from this. Prices and rents are those of the easiest difficulty.
--
-- size     cells across and deep; the outermost are a corridor that can't be built on
-- cut      rectangles that are no part of it: x, z, width, depth, from its corner in front on the left
-- pillars  the first one's x and z, and how far apart they stand along both
-- door     where the way in is, along the front
-- style    of its outer walls: 1 plaster, 2 brick, 3 concrete, 4 white with glass
properties = {
    [0] = { price = 5000, rent = 400, style = 2, size = { 14, 10 }, door = 6, around = "backyard" },
    { price = 50000, rent = 1200, style = 1, size = { 18, 14 }, door = 3, cut = { { 14, 0, 4, 3 } }, around = "street" },
    { price = 100000, rent = 2000, style = 1, size = { 24, 18 }, door = 5, cut = { { 15, 11, 9, 7 } }, around = "bakery" },
    { price = 180000, rent = 3000, style = 2, size = { 44, 11 }, door = 20, around = "railway" },
    { price = 450000, rent = 6000, style = 2, size = { 30, 24 }, door = 14, pillars = { 8, 8, 7, 8 }, around = "street" },
    { price = 1000000, rent = 12000, style = 2, size = { 46, 24 }, door = 22, cut = { { 0, 0, 10, 7 }, { 36, 0, 10, 7 } }, around = "canal" },
    { price = 2000000, rent = 20000, style = 1, size = { 36, 40 }, door = 17, cut = { { 0, 0, 9, 12 }, { 27, 0, 9, 12 } }, pillars = { 11, 22, 13, 9 }, around = "cinema" },
    { price = 4000000, rent = 32000, style = 3, size = { 62, 32 }, door = 30, pillars = { 10, 11, 10, 10 }, around = "railway" },
    { price = 9000000, rent = 55000, style = 4, size = { 54, 52 }, door = 26, cut = { { 20, 19, 14, 14 } }, around = "plaza" },
    { price = 20000000, rent = 90000, style = 1, size = { 68, 58 }, door = 8, cut = { { 24, 0, 20, 20 } }, pillars = { 12, 29, 11, 14 }, around = "plaza" },
    { price = 45000000, rent = 150000, style = 3, size = { 84, 66 }, door = 41, around = "airfield" },
    { price = 100000000, rent = 260000, style = 4, size = { 95, 95 }, door = 47, around = "park",
      cut = { { 0, 0, 16, 16 }, { 79, 0, 16, 16 }, { 0, 79, 16, 16 }, { 79, 79, 16, 16 }, { 38, 38, 19, 19 } } },
}
