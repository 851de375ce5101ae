-- Rival studios, in the order of the studios in data/Text. Each has a logo, its stars (0 to 5: how good its games can
-- get) and what the whole company is worth at first, in millions of dollars. Money buys it more stars later.
local studios = {
    { 65, 1, 5 },  -- Wobblehoof Games
    { 124, 0, 3 }, -- Brummkreisel Soft
    { 94, 0, 4 },  -- Pantoffel & Töchter
    { 132, 2, 8 }, -- Quillbarrow Studios
    { 57, 1, 5 },  -- Mondkeks Digital
    { 30, 0, 3 },  -- Oxterlight
    { 71, 1, 6 },  -- Zahnrad Nord
    { 16, 1, 5 },  -- Cloudmarrow
    { 60, 0, 2 },  -- Seventeen Spoons
    { 93, 2, 7 },  -- Grumblewick Games
    { 98, 0, 4 },  -- Nebelhornisse
    { 79, 1, 4 },  -- Petit Tournevis
    { 40, 1, 5 },  -- Trottoir Bleu
    { 23, 3, 12 }, -- Mizukabu Works
    { 81, 1, 6 },  -- Kanelbolt Interactive
    { 24, 0, 3 },  -- Kaczomir Gry
    { 11, 2, 7 },  -- Teapot Meridian
    { 111, 2, 9 }, -- Ferrowalrus
    { 110, 3, 11 }, -- Ambergloam Arts
    { 3, 1, 5 },   -- Dustjacket Nine
    { 120, 0, 4 }, -- Marzipanzer
    { 15, 1, 6 },  -- Halfpenny Comet
    { 73, 0, 2 },  -- Rhubarb Engineers
    { 103, 2, 8 }, -- Sudden Marmot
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
