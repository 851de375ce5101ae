main { reactionScript {} }

local lessons = { wrap = true, gap = 8, pack = "middle" }
for i = 0, 7 do lessons[i + 1] = option { name = "Lesson " .. i, look = "card", width = 168, stars "Stars" } end

notice "Experience" {
    states = "experience", title = "New experience", width = 760,
    label "Your studio has learned from this game. Each star helps the next one.",
    row(lessons),
}

notice "Competition" {
    states = "competition", title = "Rivals on the market", width = 680,
    subject { icon { name = "Picture", width = 88, height = 88 }, figure("Games of this genre", "Genre"), figure("Games on this topic", "Topic") },
    note "The more such games are on sale, the fewer buyers are left for yours.",
}

-- ---- The page of the magazine

local function sign(mark, size) return icon { "Icons/" .. mark[2], width = size, height = size } end

local seals = { name = "Seals", gap = 6, anchor = "top left", padding = 10, align = "start" }
for i, mark in ipairs { { "Recommended", "award" }, { "Masterpiece", "trophy" } } do
    seals[i] = row { name = mark[1], look = "prize", padding = { 10, 5, 14, 5 }, gap = 6, align = "middle", sign(mark, 32), label { mark[1], letters = "strong", oneLine = true } }
end

local concept = "Not every slider of its concept stood where this genre wants it. A game report by Quality Assurance tells you more."
local reasons = { name = "Reasons", wrap = true, gap = 6, pack = "start", grow = 1, width = 300, align = "middle" }
for i, mark in ipairs {
    { "Good genre pair", "fits" }, { "Great graphics", "graphics" }, { "Great sound", "sound" }, { "Topic in fashion", "trend_up" },
    { "Genre in fashion", "trend_up" }, { "Extras in the box", "gift" },
    { "Weak concept", "fits_not", concept }, { "Concept not ideal", "help", concept },
    { "Odd topic", "topic", "Not every topic of this game suits its genre. A game report by Quality Assurance tells you more." },
    { "Weak spot", "trend_down", "An excellent game has no weak spot. Here one low score pulls the overall score down." },
    { "Too many bugs", "bug" },
    { "Little polish", "trend_down", "The press expects improvements by now. First they have to be researched, then your studios can make them before the release." },
    { "Little new content", "trend_down" },
    { "Few languages", "localisation" },
} do
    reasons[i] = row { name = mark[1], padding = { 0, 0, 10, 0 }, gap = 4, align = "middle", hint = mark[3], sign(mark, 22), label { mark[1], letters = "caption", oneLine = true } }
end

local ratings = { gap = 8, padding = { 16, 12, 16, 16 }, grow = 1, pack = "apart" }
for i, rating in ipairs { "Gameplay", "Graphics", "Sound", "Technology" } do
    local name = "Rating " .. i - 1
    ratings[i] = column { gap = 3, row { label { rating, oneLine = true }, value { name = name } }, bar { name = name .. " Bar", height = 10, grow = 0, color = "bad" } }
end

local function rule(height) return line { look = "rule", height = height } end

panel "Review" {
    states = "review", width = 1060, look = "page", padding = { 28, 20, 28, 16 },
    column { name = "Game", gap = 10,
        row { align = "middle", gap = 16, minHeight = 48, padding = { 0, 0, 64, 0 },
            row { look = "masthead", padding = { 18, 4 }, label { "THE PAUSE KEY", letters = "title", oneLine = true } },
            label { "On test", letters = "strong", color = "bad", grow = 1, oneLine = true }, note { name = "Released" } },
        rule(4),
        row { align = "middle", gap = 20,
            column { gap = 0, grow = 1, width = 400, label { name = "Name", letters = "huge" },
                row { gap = 16, pack = "start", label { name = "About", letters = "strong", color = "bad", oneLine = true }, label { name = "Makers", color = "muted", oneLine = true } } },
            platformicons(52) },
        row { gap = 22,
            column { width = 416, gap = 12,
                stack { picture { name = "Screenshot", width = 416, height = 234, cover = true }, column(seals) },
                row { gap = 8, align = "start", label { "“", letters = "logo", color = "bad" },
                    label { name = "Verdict", letters = "quote", grow = 1, width = 200, padding = { 0, 8, 0, 0 } } } },
            column { grow = 1, width = 200, gap = 8, label { name = "Lead", letters = "strong" }, label { name = "Article" } },
            column { look = "scores", width = 230, gap = 0,
                column { look = "masthead", height = 116, gap = 0, pack = "middle", align = "middle",
                    hint = "This isn't an average. A concept or topic that doesn't suit the genre, bugs and missing improvements lower it.", label "Overall", label { name = "Overall", letters = "logo" } },
                column(ratings) } },
        rule(1),
        row { minHeight = 24, row(reasons) },
    },
    cancel "CANCEL",
}

notice "New Trend" {
    states = "newTrend", title = "You set a new trend!", width = 720, ok = "Great!",
    gamecard { row { gap = 8, pack = "start", align = "middle", icon "Icons/trend_up", genreicons(44) } },
    label "Everybody wants more of this. Its genre and its topic are now in fashion.",
}

notice "Angry Fans" {
    states = "angryFans", title = "Your fans are angry",
    row { gap = 20, align = "middle", picture { "Icons/fans_unhappy", width = 88, height = 88 },
        column { grow = 1, label "Not this genre and topic again! Some fans leave.", title { name = "Lost", color = "bad" } } },
}
