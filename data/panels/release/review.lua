main { reactionScript {} }

notice "Experience" {
    states = "experience", title = "New experience", width = 1000,
    gallery { columns = 6, height = 140, option { look = "card", stars "Stars" } },
}

notice "Competition" {
    states = "competition", title = "Rivals on the market", width = 680,
    subject { icon { name = "Picture", width = 88, height = 88 }, figure("Games of this genre", "Genre"), figure("Games on this topic", "Topic") },
}

local ratings = { gap = 6, grow = 1, pack = "middle" }
for i, rating in ipairs { "Gameplay", "Graphics", "Sound", "Controls" } do
    ratings[i] = row { align = "middle", label { rating, width = 110, oneLine = true }, meter("Rating " .. i - 1) }
end

local marks = { wrap = true, gap = 6, pack = "start", minHeight = 74, align = "start" }
for i, mark in ipairs {
    { "Recommended", "award" }, { "Masterpiece", "trophy" }, { "Good genre pair", "fits" }, { "Great graphics", "graphics" }, { "Great sound", "sound" },
    { "Topic in fashion", "trend_up" }, { "Genre in fashion", "trend_up" }, { "Extras in the box", "gift" }, { "Too many bugs", "bug" },
} do
    marks[i] = row { name = "Mark " .. i - 1, look = i <= 2 and "prize" or "card", padding = { 10, 5 }, gap = 6, align = "middle",
        icon { "Icons/" .. mark[2], width = 24, height = 24 }, label { mark[1], letters = "caption", oneLine = true } }
end

panel "Review" {
    states = "review", width = 1040, look = "page", padding = 20,
    column { name = "Game", gap = 14,
        row { look = "masthead", padding = { 20, 6 }, align = "middle", minHeight = 48, width = 940,
            label { "JOYSTICK WEEKLY", letters = "title", grow = 1 }, label { name = "Released", padding = { 0, 0, 50, 0 } } },
        row { gap = 24, padding = { 8, 0 },
            column { width = 440, gap = 12, screenshot(440), row(marks) },
            column { grow = 1, width = 400, gap = 4, gamename "title", note { name = "About" }, note { name = "Makers" },
                line(), label { name = "Verdict", padding = { 0, 6 } } } },
        card { flow = "row", gap = 28, align = "middle", platformicons(52), column(ratings),
            column { look = "masthead", width = 170, height = 120, gap = 0, pack = "middle", align = "middle", label { name = "Overall", letters = "score" }, label "Overall" } },
    },
    cancel "CANCEL",
}

notice "New Trend" {
    states = "newTrend", title = "You set a new trend!", width = 720, ok = "Great!",
    gamecard { row { gap = 8, pack = "start", align = "middle", icon "Icons/trend_up", genreicons(44) } },
}

notice "Angry Fans" {
    states = "angryFans", title = "Your fans are angry",
    row { gap = 20, align = "middle", picture { "Icons/fans_unhappy", width = 88, height = 88 },
        column { grow = 1, label "Not this genre and topic again! Some fans leave.", title { name = "Lost", color = "bad" } } },
}
