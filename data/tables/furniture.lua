-- All that can be bought for the building, as the catalogue lists it. data/words/furniture.lua makes the templates.
--
-- A row is: kind, price, quality, build, and what else sets it apart. The kind is the number of its model, "Object12",
-- and of its lines in Objects_EN.txt and ObjectsTooltip_EN.txt. Saves know it: never give one to another piece. A new
-- one takes the next number, and data/pictures/Objects.lua has to draw one more. What stands on a desk is in
-- data/shared/monitors.lua.
--
-- `bonusSpeed` follows the price, whatever room a workplace is for: a dearer one is never slower.

-- ---- Builds: what room a piece takes before it is turned, and where people go.
--   cells   its footprint: x from, x to, z from, z to, around its own cell
--   solid   the same in metres, for what nobody walks through
--   walk    where people walk to: x, z and the way they look; at a workplace that is the seat
--   spot    where they stand or sit during a break
-- The other keys are those of ObjectUses, ObjectShape and objectScript, and of the parts in words/furniture.lua.

local desk     = { isDesk = true, cells = { -1, 0, -1, 1 }, solid = { -1.38, 0.38, 0, 0.85 }, walk = { -0.5, -0.42, 0 } }
local boss     = { isDesk = true, cells = { -1, 1, -1, 1 }, solid = { -1.2, 1.2, -0.15, 0.88 }, walk = { 0, -0.68, 0 } }
local school   = { isDesk = true, cells = { -1, 0, 0, 1 }, solid = { -1.25, 0.25, 0.58, 1.26 }, walk = { -0.5, 0.1, 0 }, screens = true }
local bench    = { isDesk = true, cells = { -1, 0, 0, 1 }, solid = { -1.38, 0.38, 0.55, 1.38 }, walk = { -0.5, 0, 0 }, screens = true }
local graphics = { isDesk = true, cells = { -1, 1, -1, 1 }, solid = { -1.2, 1.2, -0.05, 0.88 }, walk = { 0, -0.5, 0 }, screens = true }
local mixer    = { isDesk = true, cells = { -3, 0, -2, 1 }, solid = { -3.1, 0.1, -0.5, 1.35 }, walk = { -1.5, -1, 0 }, screens = true }
local stage    = { isDesk = true, cells = { -1, 2, -2, 1 }, walk = { 1.8, -2.1, 0 }, screens = true, actor = { 0.5, -0.5, 200 } }

local press  = { isProduktion = true, cells = { -2, 1, 0, 1 }, solid = { -2.35, 1.35, 0.05, 1.35 } }
local shelf  = { isLagerplatz = true, cells = { -1, 0, 0, 1 }, solid = { -1.42, 0.42, 0.05, 0.95 } }
local server = { isServer = true, cells = { 0, 0, 0, 1 }, solid = { -0.42, 0.42, 0, 1.05 } }

-- On one cell. What has a back has it at +x.
local small   = { solid = { -0.22, 0.22, -0.22, 0.22 } }
local block   = { solid = { -0.3, 0.4, -0.42, 0.42 } }
local slim    = { solid = { 0.15, 0.4, -0.4, 0.4 }, onlyOnWall = true }
local cabinet = { solid = { -0.15, 0.4, -0.45, 0.45 }, walk = { -0.9, 0, 90 }, spot = { -0.6, 0, 90 } }
local machine = { solid = { -0.28, 0.4, -0.42, 0.42 }, walk = { -0.9, 0, 90 }, spot = { -0.7, 0, 90 } }
local seat    = { isSessel = true, solid = block.solid, walk = { -0.9, 0, 90 }, spot = { -0.05, 0, 270 } }
local toilet  = { isWC = true, onlyOnWall = true, solid = block.solid, walk = { -0.9, 0, 270 }, spot = { 0.02, 0, 270 } }
local hanging = { onlyOnWall = true, onWallFlach = true }

local rug   = { onFloor = true, cells = { -1, 1, -1, 1 } }
local cafe  = { cells = { 0, 0, -1, 1 }, solid = { -0.33, 0.33, -0.58, 0.58 } }
local large = { cells = { -1, 0, -1, 1 }, solid = { -1.4, 0.4, -0.55, 0.55 } }

furniture {
    { -- 1: desks
        { 1,    500, 1, desk, bonusSpeed = 50 },
        { 2,    800, 1, desk, bonusSpeed = 51 },
        { 48,  1200, 1, desk, bonusSpeed = 52 },
        { 49,  2000, 2, desk, bonusSpeed = 54 },
        { 50,  3000, 2, desk, bonusSpeed = 56 },
        { 51,  4500, 2, desk, bonusSpeed = 58 },
        { 52,  7000, 3, desk, bonusSpeed = 60 },
        { 53, 10000, 3, desk, bonusSpeed = 62 },
        { 54, 15000, 3, desk, bonusSpeed = 65 },
    },
    { -- 2: the boss's desks
        { 59,    5000,  25, boss, unlocks = 3, bonusSpeed = 59 },
        { 60,   20000,  60, boss, unlocks = 6, bonusSpeed = 65 },
        { 61,   60000, 110, boss, unlocks = 9, bonusSpeed = 68 },
        { 62,  150000, 180, boss, unlocks = 12, bonusSpeed = 69 },
        { 63,  400000, 270, boss, unlocks = 15, bonusSpeed = 70 },
        { 64, 1000000, 380, boss, unlocks = 18, bonusSpeed = 71 },
        { 65, 2500000, 520, boss, unlocks = 19, bonusSpeed = 72 },
        { 66, 6000000, 700, boss, unlocks = 20, bonusSpeed = 73, screens = true },
    },
    { -- 3: graphics studio
        { 105,  8000, 1, graphics, bonusSpeed = 61 },
        { 106, 25000, 2, graphics, bonusSpeed = 66 },
        { 107, 60000, 3, graphics, bonusSpeed = 68, walk = { 0, -0.55, 0 } },
    },
    { -- 4: sound studio
        { 100, 12000, 1, mixer, bonusSpeed = 63 },
        { 101, 35000, 2, mixer, bonusSpeed = 66 },
        { 102, 80000, 3, mixer, bonusSpeed = 68, walk = { -1.5, -1.1, 0 } },
    },
    { -- 5: cupboards and shelves
        { 21, 500, 2, cabinet, isSchrankHigh = true },
        { 22, 450, 2, cabinet, isSchrankHigh = true },
        { 23, 200, 1, cabinet, isSchrankHigh = true },
        { 40, 180, 1, cabinet, isSchrankHigh = true },
        { 41, 350, 2, cabinet, isSchrankHigh = true },
        { 42, 320, 2, cabinet, isSchrankHigh = true },
        { 24, 300, 2, cabinet, isSchrankLow = true },
        { 25, 160, 1, cabinet, isSchrankLow = true },
        { 26, 340, 2, cabinet, isSchrankLow = true },
        { 18, 120, 1, cabinet, isSchrankLow = true },
        { 19, 140, 1, cabinet, isSchrankLow = true },
        { 20, 380, 2, cabinet, isSchrankLow = true },
        { 6,  700, 3, cabinet, isSchrankHigh = true },
    },
    { -- 6: armchairs and sofas
        { 15,  600, 2, seat },
        { 16,  300, 1, seat },
        { 17,  150, 1, seat },
        { 83,  550, 2, seat },
        { 84, 1200, 3, seat },
        { 85,  500, 2, seat },
        { 96,  800, 2, seat },
        { 97, 1500, 3, seat },
        { 98, 2500, 3, seat },
    },
    { -- 7: decor and useful things
        { 46,   60, 1, hanging },
        { 47,   50, 1, hanging },
        { 29,   40, 1, machine, isTrash = true, solid = { 0, 0.37, -0.19, 0.19 }, walk = { -0.5, 0, 90 }, spot = { -0.4, 0, 90 } },
        { 120, 600, 3, block, solid = { -0.4, 0.4, -0.26, 0.26 }, sound = "SoundAquarium" },
        { 27,  120, 1, small, isVentilator = true, animation = "turn" },
        { 3,   200, 1, slim, isHeizung = true },
        { 4,   650, 2, machine, isKopierer = true },
        { 5,    80, 1, small, isPflanze = true },
        { 86,  180, 2, small, isPflanze = true },
        { 87,  200, 2, small, isPflanze = true },
        { 7,   100, 1, rug },
        { 43,  110, 1, small, light = "LampLight" },
        { 119, 400, 3, hanging },
        { 76, 1500, 1, hanging, isArzt = true },
        { 78,  200, 2, rug },
        { 79,  450, 3, rug },
        { 80,  100, 1, slim, isFeuerloescher = true, solid = { 0.15, 0.37, -0.12, 0.12 } },
        { 81,  550, 3, small },
        { 82,  260, 2, small },
        { 88,  200, 2, hanging },
        { 89,  240, 2, hanging },
        { 90,   40, 1, hanging },
        { 91,   90, 1, hanging },
        { 118, 220, 2, hanging },
    },
    { -- 8: training room
        { 55,  1500, 1, school, bonusSpeed = 53 },
        { 56,  5000, 2, school, bonusSpeed = 59 },
        { 57, 14000, 3, school, bonusSpeed = 65 },
        { 58,   250, 2, hanging },
    },
    { -- 9: break room
        { 12,  1200, 2, machine, isDrink = true },
        { 13,  1200, 2, machine, isSnack = true },
        { 14,  2500, 3, machine, isArcade = true, programmes = true },
        { 30,  2000, 3, machine, isMusic = true },
        { 77,   600, 1, block, isFreezer = true },
        { 31,  1000, 2, large },
        { 32,  3000, 3, large },
        { 33,   900, 2, large },
        { 34,  2200, 3, large },
        { 35,   200, 1, cafe },
        { 36,   700, 2, large, solid = { -1.3, 0.3, -0.8, 0.8 } },
        { 37,   250, 1, block, solid = { -0.4, 0.35, -0.4, 0.28 } },
        { 38,  1100, 2, block, onlyOnWall = true },
        { 39,   450, 2, cafe },
        { 28,   800, 2, machine, isDrink = true },
        { 10,   300, 1, machine, isDrink = true, solid = { -0.15, 0.27, -0.2, 0.2 }, spot = { -0.55, 0, 90 } },
        { 112, 2800, 3, machine, isArcade = true },
        { 113,  900, 2, machine, isSnack = true },
        { 95,   120, 1, hanging },
    },
    { -- 10: servers, and the players that each serves
        { 71,    50000, 1, server, capacity = 10000, upkeep = 10000 },
        { 72,   110000, 1, server, capacity = 25000, upkeep = 15000 },
        { 73,   200000, 2, server, capacity = 50000, upkeep = 20000 },
        { 75,   360000, 2, server, capacity = 100000, upkeep = 25000 },
        { 104,  650000, 3, server, capacity = 200000, upkeep = 30000 },
        { 117, 1200000, 3, server, capacity = 400000, upkeep = 35000 },
    },
    { -- 11: presses, and the copies that each makes at a time
        { 11,   20000, 1, press, capacity = 1000, upkeep = 300 },
        { 68,   57000, 2, press, capacity = 3000, upkeep = 400 },
        { 69,   90000, 2, press, capacity = 5000, upkeep = 500 },
        { 108, 170000, 3, press, capacity = 10000, upkeep = 1000 },
    },
    { -- 12: shelves, and the copies that each holds
        { 67,   2000, 1, shelf, capacity = 20000 },
        { 70,   3800, 1, shelf, capacity = 40000 },
        { 74,   5400, 2, shelf, capacity = 60000 },
        { 99,  10000, 2, shelf, capacity = 120000 },
        { 103, 24000, 3, shelf, capacity = 300000, animation = "work" },
    },
    { -- 13: toilet
        { 8,    600, 1, toilet, cubicle = true },
        { 121, 1800, 3, toilet, cubicle = true },
        { 45,   250, 1, slim, solid = { -0.15, 0.4, -0.3, 0.3 } },
        { 9,    350, 1, toilet },
        { 44,  2200, 3, toilet },
        { 92,   150, 1, hanging },
        { 93,   280, 2, block, solid = { 0, 0.4, -0.32, 0.32 } },
        { 94,   120, 1, block },
    },
    { -- 14: motion capture
        { 109,  40000, 1, stage, bonusSpeed = 66 },
        { 110, 100000, 2, stage, bonusSpeed = 68 },
        { 111, 250000, 3, stage, bonusSpeed = 70 },
    },
    { -- 15: console development
        { 114,  20000, 1, bench, bonusSpeed = 65 },
        { 115,  55000, 2, bench, bonusSpeed = 67 },
        { 116, 130000, 3, bench, bonusSpeed = 69 },
    },
}
