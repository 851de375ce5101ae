-- What games cost and how big they can get.

main { mainScript {
    devKostenTyp = { 500, 300000, 200000 },                      -- retail, subscription, free to play
    devKostenSize = { 1000, 10000, 40000, 120000, 300000 },     -- B, B+, A, AA, AAA
    languageCosts = 5000,                                       -- of each language; the company's own is free
    maxFeaturesSize = { 8, 12, 18, 26, 36 },
    -- Parts of an add-on, as a share of what the game has cost: bug fixes, loading times, items, costumes, missions,
    -- maps, music, landscapes.
    addonCosts = { 0.02, 0.03, 0.05, 0.05, 0.1, 0.08, 0.05, 0.07 },
    -- The genre that sells better where the studio lives.
    verkaufsbonus = {
        7,  -- USA: sports
        1,  -- United Kingdom: arcade
        10, -- Germany: business simulations
        5,  -- France: adventures
        8,  -- Spain: fighting
        9,  -- Italy: simulations
        3,  -- Brazil: platformers
        4,  -- China: role-playing
        4,  -- Japan: role-playing
        0,  -- Australia: games of skill
        6,  -- Poland: strategy
        12, -- South Korea: real-time strategy
        11, -- Sweden: building
        2,  -- Netherlands: puzzles
    },
} }

-- Copy protection: the price, and what it adds to the cost of each game that uses it. The first system was never
-- sold.
local price, perGame = { 0 }, { 0 }
for system = 1, 19 do
    price[system + 1] = 10000 * system
    perGame[system + 1] = 1000 * system
end
main { mainScript { kopierschutz_preis = price, kopierschutz_devKosten = perGame } }
