-- How a game looks in lists and dialogs. ShowGame of src/dialogs/gameRows.hpp fills all of it.
--
--     ranking { gamecell.game { sort = "NAME" }, gamecell.date { sort = "DATUM" }, gamecell.score(),
--               cell { "Updates", name = "Updates", width = 90 } }

function screenshot(width)
    return picture { name = "Screenshot", width = width, height = width * 9 // 16, radius = width > 100 and 10 or 6, cover = true }
end

function genreicons(size)
    return row { gap = 4, align = "middle", icon { name = "Genre", width = size, height = size }, icon { name = "Subgenre", width = size, height = size } }
end

function platformicons(size)
    local made = { gap = 4, align = "middle" }
    for slot = 0, 3 do made[slot + 1] = icon { name = "Platform" .. slot, width = size, height = size } end
    return row(made)
end

-- The name, and signs for whatever is special about the game.
local marks = {
    { "Subscription", "server", "Subscription game" }, { "Free", "free_to_play", "Free-to-play game" },
    { "Budget", "money", "Budget edition" }, { "Bundle", "gift", "Game bundle" }, { "Addon", "addon", "Add-on" },
    { "Remaster", "update", "Remaster" }, { "Sequel", "more", "Sequel" }, { "Contract", "contract_game", "Contract game" },
}
function gamename(letters)
    local made = { gap = 6, align = "middle", label { name = "Name", letters = letters or "strong", oneLine = true },
        icon { name = "Studio", width = 22, height = 22, active = false } }
    for _, mark in ipairs(marks) do
        made[#made + 1] = icon { "Icons/" .. mark[2], name = mark[1], hint = mark[3], width = 20, height = 20, active = false }
    end
    return row(made)
end

-- The game that a dialog is about, named "Game"; figures may follow below its name: gamecard { figure("Price", "Price") }.
function gamecard(given)
    return card { name = "Game", flow = "row", gap = 20, align = "middle", screenshot(176),
        column { grow = 1, gap = 6, gamename "title", note { name = "About" }, table.unpack(given or {}) } }
end

-- ---- Columns of a ranking. Each takes what a cell takes: `sort`, `hint`, another `width` or heading.

gamecell = {}
local function add(word, heading, usual)
    gamecell[word] = function(given)
        local made = usual()
        table.insert(made, 1, heading)
        for key, value in pairs(given or {}) do made[key] = value end
        return cell(made)
    end
end

add("game", "Game", function()
    return { row { gap = 12, align = "middle", screenshot(80), column { gap = 0, grow = 1, gamename(), note { name = "About", oneLine = true } } } }
end)
add("pin", "Pinned", function() return { width = 64, side = "start", toggle { name = "Pin", padding = { 52, 0, 0, 0 }, hint = "Pinned entries stay at the top when you sort." } } end)
add("genre", "Genre", function() return { width = 76, side = "start", genreicons(36) } end)
add("platforms", "Platforms", function() return { width = 140, side = "start", platformicons(32) } end)
add("size", "Size", function() return { width = 56, side = "start", icon { name = "Size", width = 36, height = 36 } } end)
for word, figure in pairs {
    date = { "Date", "Date", 140 }, score = { "Review", "Score", 76 }, sold = { "Copies sold", "Sold", 130 },
    weeks = { "Weeks on sale", "Weeks", 130 }, profit = { "Profit", "Profit", 150 }, price = { "Price", "Price", 70 },
    stock = { "In stock", "Stock", 120 }, waiting = { "Waiting list", "Waiting", 120 }, bugs = { "Bugs", "Bugs", 70 },
    subscribers = { "Subscribers", "Subscribers", 130 }, hype = { "Hype", "Hype", 70 }, income = { "Income", "Income", 130 }, weekly = { "Copies a week", "Weekly", 130 },
    wait = { "Available in", "Wait", 120 },
} do
    add(word, figure[1], function() return { name = figure[2], width = figure[3] } end)
end

-- A panel that is one list of games; these cells follow the game's own. `above` and `below` stand around it, and
-- `ranked` counts its rows.
function gamelist(name)
    return function(given)
        local states, title, width, above, below = take(given, "states", "title", "width", "above", "below")
        table.insert(given, 1, gamecell.game { sort = take(given, "sort") })
        if take(given, "ranked") then table.insert(given, 1, cell { name = "Rank", width = 56 }) end
        local made = { states = states, title = title or "Choose a game", width = width or 1080, ranking(given), cancel "CANCEL", below }
        if above then table.insert(made, 1, above) end
        return panel(name)(made)
    end
end

-- ---- What the work on a game has come to. ShowWork fills both.

function gamepoints()
    local made = { columns = 5, gap = 8 }
    for i, kind in ipairs { { "Gameplay", "gameplay" }, { "Graphics", "graphics" }, { "Sound", "sound" }, { "Technology", "technique" }, { "Bugs", "bug" } } do
        made[i] = stack { look = "card", padding = 10,
            column { gap = 0, align = "middle", icon("Icons/" .. kind[2]), title { name = "Points " .. i - 1 }, note { kind[1], oneLine = true } },
            icon { "Icons/trophy", name = "Record " .. i - 1, width = 26, height = 26, anchor = "top right", hint = "New studio record!", active = false } }
    end
    return grid(made)
end

-- The marks of one studio.
function improvements(name, size)
    local made = { name = name, gap = 2 }
    for slot = 0, 5 do made[slot + 1] = icon { name = "Mark " .. slot, width = size, height = size } end
    return row(made)
end

function improvementmarks()
    local made = { gap = 24, pack = "middle", hint = "What your studios have improved in this game." }
    for i, studio in ipairs { "Gameplay", "Sound", "Graphics", "Motion capture" } do
        made[i] = column { gap = 0, align = "middle", improvements("Improvements " .. i - 1, 28), note { studio, oneLine = true } }
    end
    return row(made)
end

function developmentcosts()
    return figure("Development costs", "Costs", "Includes all later work and the salaries of everybody who worked on the game.")
end

-- The game that a dialog is about, where there is only room for a line.
function gameline()
    return row { name = "Game", align = "middle", screenshot(96), column { gap = 0, grow = 1, gamename "title", note { name = "About", oneLine = true } } }
end

-- What the studio lacks to sell copies by itself.
function copyneeds() return label { name = "Needs", color = "bad" } end
