-- How genres, platforms, engines and the like look in lists and forms. src/dialogs/thingRows.hpp fills them.

-- What was chosen, on the button that opens its picker.
function field(given, look, height)
    local caption = table.remove(given, 1)
    given.look, given.minHeight, given.align, given.padding = look or "quiet", height or 68, "middle", { 12, 8 }
    given[#given + 1] = icon { name = "Picture", width = 48, height = 48 }
    given[#given + 1] = column { gap = 0, grow = 1, width = 60, note { caption, name = "Caption", oneLine = true }, label { name = "Text", letters = "strong", oneLine = not height } }
    given[#given + 1] = icon { "Icons/locked", name = "Lock", width = 24, height = 24, active = false }
    return listrow(given)
end

-- For the foot of a panel: what all that is chosen will cost.
function costs(caption)
    return row { name = "Cost Line", grow = 1, gap = 8, align = "middle", pack = "start", icon "Icons/money", label(caption or "Development cost"), label { name = "Costs", letters = "strong", oneLine = true } }
end

-- What a question costs that takes servers away.
function onlineplayers()
    return column { name = "Online Players", gap = 4, figure("Players", "Players"), label "Players without a server leave for good." }
end

-- A picture above a few words, as one of several to choose from. Further parts follow below.
function option(given)
    local size = take(given, "size") or 56
    given.gap, given.padding = 4, { 6, 10 }
    table.insert(given, 1, stack { icon { name = "Picture", width = size, height = size }, padlock() })
    table.insert(given, 2, label { name = "Name", letters = take(given, "letters") or "strong", side = "middle" })
    return tile(given)
end

-- A genre or a topic, with the studio's experience.
function subjectrow(size, more)
    return listrow { look = "quiet", align = "middle", gap = 8, icon { name = "Picture", width = size, height = size },
        column { gap = 2, grow = 1, width = 60, align = "start", label { name = "Name", letters = "strong" }, row { align = "middle", stars("Stars", 14), more } },
        icon { name = "Trend", width = 28, height = 28 } }
end

function flags(given)
    given.gap = 4
    for language = 0, 9 do given[#given + 1] = icon { name = "Flag " .. language, width = 30, height = 30 } end
    return row(given)
end

function languagetiles()
    return gallery { name = "Languages", columns = 5, height = 112,
        listrow { look = "quiet", gap = 8, align = "middle", icon { name = "Picture" }, label { name = "Name", oneLine = true } } }
end

-- The three groups of features side by side.
function featurelists(height, empty)
    local made = { gap = 8, grow = 1 }
    for i, group in ipairs { { "Graphics features", "feature_graphics" }, { "Sound features", "feature_sound" }, { "Gameplay and technology", "gameplay" } } do
        made[i] = card { grow = 1, width = 200, gap = 6, padding = 8, row { gap = 8, padding = { 6, 0 }, align = "middle", pack = "start", icon { "Icons/" .. group[2], width = 24, height = 24 }, label { group[1], letters = "strong", oneLine = true } },
            gallery { name = "Features " .. i - 1, height = height, gap = 4, empty = empty,
                listrow { look = "plain", gap = 8, padding = { 8, 4 }, align = "middle", icon { name = "Picture", width = 36, height = 36 },
                    column { gap = 0, grow = 1, width = 60, label { name = "Name", oneLine = true }, note { name = "Price" } },
                    icon { "Icons/fits", name = "Tick", width = 22, height = 22 }, icon { "Icons/locked", name = "Lock", width = 20, height = 20 } } } }
    end
    return row(made)
end

-- The four slots for a game's platforms, and the way to more dev kits.
function platformslots()
    local made = { columns = 4 }
    for slot = 1, 4 do
        made[slot] = tile { "P" .. slot, height = 344, gap = 6, padding = 14, hint = slot > 1 and "More platforms reach more players. Each needs its dev kit." or nil,
            row { gap = 6, height = 30, align = "middle", label { tostring(slot), letters = "strong" }, icon { "Icons/locked", name = "Lock", width = 24, height = 24 },
                icon { "Icons/update", name = "New", width = 24, height = 24, hint = "New platform" } },
            picture { name = "Picture", width = 150, height = 130 }, label { name = "Text", letters = "strong", side = "middle" },
            note { name = "Detail", side = "middle" }, spacer(),
            column { name = "Figures", gap = 4, width = 196, row { pack = "middle", stars "Stars" },
                row { note "Market share", value { name = "Share" } }, row { note "Cost", value { name = "Price" } } } }
    end
    return column { grid(made), choice { "Icons/devkit", "Buy dev kits", "BUY", about = "You can only make games for platforms whose dev kit you own." } }
end

-- `sorted`: its headings can be clicked.
function enginelist(sorted)
    return ranking {
        cell { width = 36, icon { name = "Picture", width = 36, height = 36 } },
        cell { "Engine", row { gap = 8, align = "middle", label { name = "Name", letters = "strong", oneLine = true },
            icon { "Icons/crown", name = "Own", width = 22, height = 22, hint = "Made by your studio" } } },
        cell { "Genre", name = "Genre", width = 200, sort = sorted and "GENRE" },
        cell { "Features", name = "Features", width = 124, sort = sorted and "FEATURES" },
        cell { "Revenue share", name = "Share", width = 130 },
        cell { "Price", name = "Price", width = 130, sort = sorted and "PREIS" },
    }
end

-- What other studios pay for an engine.
function engineterms()
    return column { name = "Terms", gap = 4,
        row { align = "middle", label { "Licence price", minWidth = 150 }, input { name = "Price", whole = true, longest = 9 } },
        setting("Revenue share", "Share", 0, 30, 10) }
end

function licencelist(empty)
    return ranking { empty = empty,
        cell { width = 36, icon { name = "Picture", width = 36, height = 36 } },
        cell { "Licence", name = "Name" },
        cell { "Popularity", width = 200, meter "Popularity" },
        cell { "Games", name = "Games", width = 80 },
        cell { "Price", name = "Price", width = 130 },
    }
end

function protectionlist(empty)
    return ranking { empty = empty,
        cell { width = 36, icon { "Icons/copy_protection", width = 36, height = 36 } },
        cell { "Copy protection", name = "Name" },
        cell { "Effect", width = 200, meter "Effect" },
        cell { "Cost for each game", name = "Cost", width = 170 },
        cell { "Price", name = "Price", width = 130 },
    }
end

-- `more`: a last column.
function platformlist(price, more)
    return ranking {
        cell { width = 56, picture { name = "Picture", width = 56, height = 48 } },
        cell { "Platform", label { name = "Name", letters = "strong", oneLine = true }, stars "Stars" },
        cell { "Size", width = 64, side = "start", hint = "The largest games that run on it", icon { name = "Size", width = 40, height = 40 } },
        cell { "Release date", name = "Date", width = 170, sort = "DATUM" },
        cell { "Games", name = "Games", width = 84, sort = "GAMES" },
        cell { "Market share", name = "Share", width = 124, sort = "MARKT" },
        cell { price or "Price", name = "Price", width = 130, sort = "PREIS" },
        more,
    }
end

-- What the staff care for.
function focussliders()
    local made = { gap = 4, padding = { 16, 8 }, hint = "What gets more attention gets better. Together it has to be 100%." }
    local function figure(name) return label { name = name, letters = "strong", side = "end", width = 60 } end
    for i, weight in ipairs { { "Graphics", "graphics" }, { "Sound", "sound" }, { "Technology", "technique" }, { "Gameplay", "gameplay" } } do
        made[i] = row { align = "middle", icon("Icons/" .. weight[2]), label { weight[1], width = 170, oneLine = true },
            slider { name = "Weight " .. i - 1, low = 0, high = 20, whole = true }, figure("Share " .. i - 1) }
    end
    made[5] = line()
    -- Its bar begins and ends where the sliders do.
    made[6] = row { align = "middle", minHeight = 40, label { "Points given out", letters = "strong", width = 227, oneLine = true },
        bar { name = "Total Bar", height = 10, padding = { 0, 0, 13, 0 } }, figure "Total" }
    return card(made)
end

local conceptends = { { "Gameplay", "Graphics" }, { "Story", "Game length" }, { "Atmosphere", "Functions" },
    { "Game depth", "Easy to learn" }, { "Core gamers", "Casual gamers" } }

-- The sliders of a concept. A bulb marks the side on which the ideal lies, once the studio knows it. Those of an
-- old game are `fixed`, and may have a sign behind them.
function conceptsliders(given)
    local fixed = take(given, "fixed")
    given.gap, given.padding = 0, { 16, 8 }
    for i, ends in ipairs(conceptends) do
        local function bulb(side)
            return stack { width = 26, active = not fixed, icon { "Icons/help", name = side .. " " .. i - 1, width = 26, height = 26, anchor = "middle" } }
        end
        given[i] = row { align = "middle", gap = 8, label { ends[1], width = fixed and 140 or 180, minWidth = 140, side = "end", oneLine = true }, bulb "Low",
            slider { name = "Slider " .. i - 1, low = 0, high = 10, whole = true, balance = true, disabled = fixed, minHeight = fixed and 36 or 48, height = fixed and 36 or 48 },
            bulb "High", label { ends[2], width = fixed and 140 or 180, minWidth = 140, oneLine = true }, icon { name = "Fit " .. i - 1, width = 26, height = 26, active = fixed == true } }
    end
    return card(given)
end

-- Options with a price, any number of which can be switched on.
function offers(columns, height, size)
    return gallery { columns = columns, height = height, option { size = size or 48, letters = "caption", note { name = "Price", oneLine = true } } }
end

-- A slider with its caption and its value: "Weeks Slider" and "Weeks".
function setting(caption, name, low, high, value)
    return row { align = "middle", label { caption, name = name .. " Caption", minWidth = 150 }, slider { name = name .. " Slider", low = low, high = high, value = value or low, whole = true },
        label { name = name, letters = "strong", side = "end", width = 100, oneLine = true } }
end

function publisherlist(height, empty)
    local hearts = { gap = 2 }
    for i = 0, 2 do hearts[i + 1] = icon { "Icons/heart", name = "Heart " .. i, width = 24, height = 24 } end
    return ranking { height = height, empty = empty,
        cell { width = 44, icon { name = "Picture", width = 44, height = 44 } },
        cell { "Publisher", name = "Name" },
        cell { "Fan base", width = 230, side = "start", sort = "FANBASE", hint = "Games of this genre sell better with them.", row { gap = 8, align = "middle", pack = "start", icon { name = "Genre" }, label { name = "Fans", oneLine = true } } },
        cell { "Market position", width = 130, side = "start", sort = "MARKT", hint = "The more stars, the more copies they sell.", stars "Stars" },
        cell { "Relationship", width = 100, side = "start", sort = "BEZIEHUNG", hint = "The more games they sell for you, the weaker the games they accept.", row(hearts) },
        cell { "Money per copy", name = "Pay", width = 130, sort = "GEWINN" },
    }
end

-- The switch "Automatic" of a list of jobs.
function repeats(caption, word)
    return toggle { caption or "Repeat automatically", word, name = "Automatic", hint = "When this job is done, the next one of its kind begins by itself." }
end

-- The last column of a list of offers.
function turndown() return cell { width = 48, iconbutton { "Icons/bin", name = "Remove", hint = "Turn it down" } } end

-- A panel that is one list of the studio's consoles; these cells follow the console's own.
function consolelist(name)
    return function(given)
        local states, title, width = take(given, "states", "title", "width")
        table.insert(given, 1, cell { width = 64, picture { name = "Picture", width = 64, height = 56 } })
        table.insert(given, 2, cell { "Console", label { name = "Name", letters = "strong", oneLine = true }, note { name = "Date" } })
        if take(given, "ranked") then table.insert(given, 1, cell { name = "Rank", width = 44 }) end
        given.empty = "You have no console of your own"
        return panel(name) { states = states, title = title or "Choose a console", width = width or 720, ranking(given), cancel "CANCEL" }
    end
end
