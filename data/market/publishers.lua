-- Publishers, in the order of the publishers in data/Text. Each has a logo, its power on the market (1 to 5: how much
-- better a game sells), what the studio gets for each copy in dollars, and the score that a game must reach.
-- The big ones are choosy; the small ones pay more for a copy, but sell fewer. Two take whatever they are offered.
local publishers = {
    { 10, 3, 7, 55 },    -- Pemberquist Publishing
    { 105, 4, 6, 70 },   -- Halverdink Media
    { 96, 2, 7, 40 },    -- Drossel & Klamm
    { 88, 5, 6, 80 },    -- Grandvole International
    { 69, 1, 4, 0 },     -- Suttermaul Leisure
    { 20, 3, 7, 60 },    -- Quadrivold
    { 54, 2, 5, 30 },    -- Northpaddle Software
    { 67, 2, 8, 55 },    -- Lorgnette Loisirs
    { 114, 3, 5, 35 },   -- Belloweather Retail
    { 35, 4, 7, 75 },    -- Kumonezu Entertainment
    { 109, 1, 8, 60 },   -- Ducat & Dapper
    { 13, 2, 6, 35 },    -- Mammutblatt Verlag
    { 5, 3, 6, 45 },     -- Oldhatch Home Media
    { 100, 5, 6, 75 },   -- Parchmont Global
    { 85, 4, 7, 80 },    -- Silverthimble Group
    { 129, 1, 6, 20 },   -- Trelawnix
    { 26, 3, 7, 75 },    -- Wendelgold
    { 112, 2, 4, 15 },   -- Zephyrine Trading
    { 70, 1, 5, 10 },    -- Cobblewright & Co.
    { 59, 1, 8, 40 },    -- Eiderhavn Forlag
    { 55, 2, 8, 50 },    -- Fjordbrisk Media
    { 83, 4, 6, 65 },    -- Gatterwaldt AG
    { 6, 3, 7, 65 },     -- Harbourlynx
    { 22, 1, 4, 0 },     -- Inkermoss Brothers
    { 50, 1, 8, 70 },    -- Juniperquay
    { 119, 2, 5, 25 },   -- Caramoro Giochi
    { 122, 1, 7, 30 },   -- Tamborilha Jogos
    { 89, 3, 4, 20 },    -- Moonrake Distribution
}

for id, publisher in ipairs(publishers) do
    object("PUBLISHER_" .. id) {
        tag = "Publisher",
        publisherScript {
            ID = id, bmpLogoID = publisher[1], marktDominanz = publisher[2], anteil = publisher[3],
            mindestSpielspass = publisher[4],
        },
    }
end
