-- Rival studios, in the order of the studios in data/Text. Each has a logo, its stars (0 to 5: how good its games can
-- get) and what the whole company is worth at first, in millions of dollars. Money buys it more stars later. Each
-- gains about three millions a year, whatever it is worth, so a cheap one would be the best business of all.
local studios = {
    { 65, 1, 40 },  -- Wobblehoof Games
    { 124, 0, 24 }, -- Brummkreisel Soft
    { 94, 0, 32 },  -- Pantoffel & Töchter
    { 132, 2, 64 }, -- Quillbarrow Studios
    { 57, 1, 40 },  -- Mondkeks Digital
    { 30, 0, 24 },  -- Oxterlight
    { 71, 1, 48 },  -- Zahnrad Nord
    { 16, 1, 40 },  -- Cloudmarrow
    { 60, 0, 16 },  -- Seventeen Spoons
    { 93, 2, 56 },  -- Grumblewick Games
    { 98, 0, 32 },  -- Nebelhornisse
    { 79, 1, 32 },  -- Petit Tournevis
    { 40, 1, 40 },  -- Trottoir Bleu
    { 23, 3, 96 }, -- Mizukabu Works
    { 81, 1, 48 },  -- Kanelbolt Interactive
    { 24, 0, 24 },  -- Kaczomir Gry
    { 11, 2, 56 },  -- Teapot Meridian
    { 111, 2, 72 }, -- Ferrowalrus
    { 110, 3, 88 }, -- Ambergloam Arts
    { 3, 1, 40 },   -- Dustjacket Nine
    { 120, 0, 32 }, -- Marzipanzer
    { 15, 1, 48 },  -- Halfpenny Comet
    { 73, 0, 16 },  -- Rhubarb Engineers
    { 103, 2, 64 }, -- Sudden Marmot
}

local templates = {}
for id, studio in ipairs(studios) do
    templates[id] = "Studio " .. id
    template(templates[id]) {
        object("NPC_" .. id) {
            tag = "NPC",
            npcScript { ID = id, bmpLogoID = studio[1], stars = studio[2], firmenwert = studio[3] * 1000000 },
        },
    }
end
main { mainScript { prefabNPCs = templates } }
