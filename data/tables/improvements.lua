-- The six improvements of gameplay, sound, graphics and motion capture: what each costs for a game, and what it
-- adds to the best point that an employee can make while working on it.
local prices, bonus = { 2000, 5000, 15000, 50000, 120000, 250000 }, { 0, 1, 2, 3, 4, 5 }
main { studioScript {
    preisImp = { prices, prices, prices, { 40000, 60000, 100000, 150000, 250000, 400000 } },
    stars = { bonus, bonus, bonus, { 0, 0, 0, 0, 0, 0 } },
} }
