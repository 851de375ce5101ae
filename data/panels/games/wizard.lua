main { wizardScript {} }

local pages = { "Idea", "Platforms", "Concept", "Focus", "Features" }

-- All pages have one size, and show how far the player has come.
local function page(number, state, given)
    local steps = { gap = 6, padding = { 0, 0, 60, 0 }, minHeight = 48, align = "middle", title { "New game project", grow = 1, oneLine = true } }
    for i, name in ipairs(pages) do
        steps[#steps + 1] = label { name, look = i == number and "step" or "card", letters = "caption", padding = { 12, 7 }, oneLine = true }
    end
    table.insert(given, 1, row(steps))
    given.states, given.width, given.height = state, 1000, 640
    given[#given + 1] = buttons { costs(), quiet { "Back", "BACK", active = number > 1 },
        button { number == #pages and "Start development" or "Next", "JA" } }
    given[#given + 1] = cancel "CANCEL"
    panel("Wizard " .. number)(given)
end

local suffixes = { name = "Suffixes", columns = 4, gap = 8 }
for i, suffix in ipairs { "Remastered", "Special Edition", "Anniversary Edition", "Gold Edition" } do suffixes[i] = quiet { suffix, "SUFFIX" .. i - 1 } end

local function pick(given) return field(given, "light", 96) end

page(1, "wizardIdea", {
    row { input { name = "Name", prompt = "Name", letters = "lead", longest = 60 }, quiet { "Random name", "RANDOM" } },
    grid(suffixes),
    grid { columns = 3, grow = 1,
        card { label { "What is it about?", letters = "strong" },
            pick { "Topic", "THEMA" }, pick { "Second topic", "SUBTHEMA", hint = "A second topic makes a game richer, if it fits the genre." },
            pick { "Licence", "LIZENZ", hint = "A famous licence sells copies before anybody has seen the game." } },
        card { label { "How does it play?", letters = "strong" },
            pick { "Main genre", "MAINGENRE" }, pick { "Sub-genre", "SUBGENRE", hint = "A good pair of genres lifts the reviews." },
            pick { "Target group", "ZIELGRUPPE" } },
        card { label { "How is it made?", letters = "strong" },
            pick { "Size", "SIZE", hint = "A bigger game has room for more features and costs more to make." },
            pick { "Game type", "TYP" }, pick { "Engine", "ENGINE" } },
    },
})

page(2, "wizardPlatforms", {
    label { "Where will it run?", letters = "strong" },
    platformslots(340),
    row { pack = "start", quiet { "Buy dev kits", "BUY" } },
})

page(3, "wizardConcept", {
    conceptsliders { hint = "Every genre has its ideal concept. Experience shows you on which side it lies." },
    grid { columns = 3, quiet { "Use an old concept", "KONZEPT" }, quiet { "Use a game report", "BERICHT" }, quiet { "Read fan letters", "FAN" } },
    grid { columns = 3, field { "Copy protection", "COPY" } },
})

page(4, "wizardFocus", {
    focussliders(),
    row { align = "middle", label { "Languages", letters = "strong" }, note { "Every language costs 5,000 dollars. Your own one is free.", grow = 1 },
        quiet { "All languages", "SPRACHE" } },
    languagetiles(),
})

page(5, "wizardFeatures", {
    row { align = "middle", label { name = "Count", letters = "strong", grow = 1 }, quiet { "All or none", "ENABLE" }, quiet { "Get a loan", "BANK" } },
    featurelists(366),
})
