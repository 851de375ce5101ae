-- The engines of other studios, in the order in which they come onto the market: the genre that they suit, their
-- price, and the percentage of each game's income that their makers keep. When they come stands in
-- tables/history.lua, their names in the engines of data/Text; numbers without an engine stay free.
local engines = {
    [0] = { 0, 4500, 5 }, -- Pebblewright, 1980
    [1] = { 1, 10000, 4 }, -- Tinfrog, 1981
    [2] = { 2, 18000, 6 }, -- Rumblewick, 1982
    [3] = { 4, 27000, 5 }, -- Copperwhisk, 1983
    [4] = { 3, 33000, 7 }, -- Wicklamp, 1984
    [5] = { 5, 50000, 5 }, -- Marbleroot, 1985
    [6] = { 7, 60000, 4 }, -- Gnomotor, 1986
    [7] = { 6, 90000, 6 }, -- Dovetwist, 1987
    [8] = { 8, 105000, 8 }, -- Kettlegear, 1988
    [9] = { 9, 150000, 5 }, -- Paperlynx, 1989
    [10] = { 10, 220000, 6 }, -- Brickwhistle, 1990
    [11] = { 12, 250000, 7 }, -- Vectopod, 1991
    [12] = { 13, 290000, 8 }, -- Polyphantine, 1992
    [13] = { 11, 330000, 5 }, -- Quadrollo, 1993
    [14] = { 14, 420000, 6 }, -- Wireweasel, 1994
    [15] = { 13, 470000, 8 }, -- Moltenbyte, 1995
    [19] = { 12, 850000, 7 }, -- Shadewarbler, 1999
    [21] = { 4, 1050000, 6 }, -- Lumipede, 2001
    [22] = { 13, 1150000, 9 }, -- Octoforge, 2002
    [23] = { 9, 1250000, 6 }, -- Ragdollop, 2004
    [25] = { 14, 1550000, 8 }, -- Parallaxon, 2005
    [27] = { 7, 2000000, 7 }, -- Voxhound, 2007
    [28] = { 13, 3150000, 9 }, -- Raymander, 2011
    [29] = { 15, 3650000, 10 }, -- Photomole, 2016
    [30] = { 14, 4300000, 8 }, -- Infinimill, 2020
}

local templates = {}
for number, engine in pairs(engines) do
    local name = "Engine " .. number + 1
    templates[number] = name
    template(name) {
        object("ENGINE_" .. number + 1) {
            tag = "Engine",
            engineScript { ID = number + 1, fertig = true, genre = engine[1], preis = engine[2], lizenzabgaben = engine[3] },
        },
    }
end
main { mainScript { prefabsEngines = numbered(templates) } }

-- What every company starts with.
template "Basic Engine" {
    object "ENGINE_0" { tag = "Engine", engineScript { ID = 0, fertig = true, imBesitz = true, genre = 0 } },
}

-- What the player's own engines begin as, and those of a saved company.
template "Engine" { object "Engine" { tag = "Engine", engineScript {} } }
