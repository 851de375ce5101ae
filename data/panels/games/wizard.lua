main { wizardScript {} }

local pages = { "Idea", "Platforms", "Concept", "Focus", "Features" }

-- The first page says what kind of project it is, the others which game.
local function head(number)
    local made = { gap = 12, padding = { 0, 0, 68, 0 }, minHeight = 48, align = "middle",
        number == 1 and title { name = "Title", grow = 1, width = 100, oneLine = true }
        or row { name = "Game", grow = 1, width = 100, align = "middle", icon { name = "Genre", width = 44, height = 44 },
            column { gap = 0, grow = 1, width = 60, gamename(), note { name = "About", oneLine = true } } } }
    for i, name in ipairs(pages) do
        -- Under each page's name a line, so that nobody takes it for a button.
        made[#made + 1] = column { gap = 5, label { name, letters = "caption", color = i > number and "muted" or nil, oneLine = true },
            line { look = i <= number and "step" or "line", height = 4 } }
    end
    return row(made)
end

-- All pages have one size, and show how far the player has come.
local function page(number, state, body)
    local rigid = number < #pages -- on a low screen only the lists of features can give way
    body.minHeight, body.grow = rigid and 464 or 0, 1
    panel("Wizard " .. number) {
        states = state, width = 1040, height = 640, rigid = rigid,
        head = head(number), column(body),
        buttons { quiet { "Back", "BACK", number > 1 and backkey() or nil, active = number > 1 }, costs(), button { number == #pages and "Start development" or "Next", "JA" } },
        cancel("CANCEL", number > 1),
    }
end

local suffixes = { name = "Suffixes", columns = 4, gap = 8 }
for i = 1, 4 do suffixes[i] = quiet { "", "SUFFIX" .. i - 1 } end

-- One choice of the idea. Below it stands the studio's experience, or a word about it. An engine's name may be of any length.
local function pick(caption, word, hint)
    return listrow { word, hint = hint, look = "light", grow = 1, minHeight = 92, align = "middle", padding = { 12, 4 },
        stack { icon { name = "Picture", width = 60, height = 60 }, padlock() },
        column { gap = 0, grow = 1, width = 60, note { caption, oneLine = true }, label { name = "Text", letters = "strong", oneLine = word == "ENGINE" },
            row { name = "Standing", active = false, gap = 8, align = "middle", pack = "start", minHeight = 22,
                stars("Stars", 16), icon { name = "Trend", width = 22, height = 22 } },
            note { name = "Detail" } } }
end
local function group(question, ...) return card { grow = 1, width = 200, padding = 12, label { question, letters = "strong" }, ... } end

page(1, "wizardIdea", {
    row { input { name = "Name", prompt = "Name", letters = "lead", longest = 60 }, quiet { "Random name", "RANDOM" } },
    grid(suffixes),
    row { grow = 1,
        group("What is it about?", pick("Topic", "THEMA"),
            pick("Second topic", "SUBTHEMA", "A second topic makes a game richer, if it fits the genre."),
            pick("Licence", "LIZENZ", "A famous licence sells copies before anybody has seen the game.")),
        group("How does it play?", pick("Main genre", "MAINGENRE"),
            pick("Sub-genre", "SUBGENRE", "A good pair of genres lifts the reviews."), pick("Target group", "ZIELGRUPPE")),
        group("How is it made?", pick("Size", "SIZE", "A bigger game has room for more features and costs more to make."),
            pick("Game type", "TYP"), pick("Engine", "ENGINE", "It decides which features your games can have.")),
    },
})

page(2, "wizardPlatforms", {
    label { "Where will it run?", letters = "strong" },
    platformslots(),
})

page(3, "wizardConcept", {
    conceptsliders { grow = 1, pack = "middle" },
    row { gap = 8, align = "middle", icon { "Icons/help", width = 22, height = 22 },
        column { gap = 0, grow = 1, note "Every genre has its ideal concept. Experience shows you on which side it lies.",
            note "How much work goes into gameplay and graphics is set on the next page." } },
    grid { columns = 2, gap = 8,
        choice { "Icons/diskette", "Use an old concept", "KONZEPT" }, choice { "Icons/game_report", "Use a game report", "BERICHT" },
        choice { "Icons/mail", "Read fan letters", "FAN" }, field { "Copy protection", "COPY" } },
})

page(4, "wizardFocus", {
    focussliders(),
    row { align = "middle", label { "Languages", letters = "strong" }, column { gap = 0, grow = 1, note "Every language brings new buyers.", note { name = "Language Costs" } },
        quiet { "All or none", "SPRACHE" } },
    languagetiles(),
})

page(5, "wizardFeatures", {
    row { align = "middle", label { name = "Count", letters = "strong", minWidth = 170 }, bar { name = "Count Bar", height = 10 },
        quiet { "All or none", "ENABLE" }, quiet { "Take a loan", "BANK" } },
    featurelists(356, "Your engine has nothing of this kind"),
})
