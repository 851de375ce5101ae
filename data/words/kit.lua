-- What dialogs have in common, made of the words of widgets.lua. data/panels/business shows most of it at work.

-- Takes the named entries out of a table, and gives them in that order.
function take(given, ...)
    local taken, count = {}, select("#", ...)
    for i, key in ipairs { ... } do taken[i], given[key] = given[key], nil end
    return table.unpack(taken, 1, count)
end

-- ---- Figures. The game finds each by its name.

-- A caption, and its value at the right end of the line.
function figure(text, name, hint) return row { hint = hint, label(text), value { name = name } } end

-- The same with a caption that the game writes too: "Share Caption" and "Share".
function entry(name) return row { label { name = name .. " Caption" }, value { name = name } } end

-- The same with a sign behind it that tells whether it will do: "Topic" and "Topic Fit".
function verdict(text, name)
    return row { align = "middle", label(text), value { name = name, oneLine = true }, icon { name = name .. " Fit", width = 26, height = 26 } }
end

-- The game gives it Stars(lit, of).
function stars(name, height) return picture { "Stars/0of3", name = name, height = height or 18 } end

-- A bar with its figure: "Effect Bar" and "Effect".
function meter(name)
    return row { gap = 8, grow = 1, bar { name = name .. " Bar", height = 10 }, label { name = name, side = "end", minWidth = 52, oneLine = true } }
end

-- A curve over months with its first and last date, for ShowMonths.
function monthchart(caption, height)
    return column { gap = 2, chart { name = "Chart", height = height },
        row { padding = { 60, 0, 4, 0 }, note { name = "From", width = 140 }, note { caption, side = "middle", grow = 1 }, note { name = "To", width = 140, side = "end" } } }
end

-- What a question is about: its picture, the label "Name", and figures below that.
function subject(given)
    return card { flow = "row", gap = 20, align = "middle", given[1],
        column { grow = 1, gap = 8, title { name = "Name" }, table.unpack(given, 2) } }
end

-- ---- Panels

-- A panel that ends in "No" and "Yes", whose words are NEIN and JA. The back key says no.
function question(name)
    return function(given)
        local yes, no, look = take(given, "yes", "no", "yesLook")
        given.width = given.width or 560
        given[#given + 1] = buttons { quiet { no or "No", "NEIN", backkey() }, button { yes or "Yes", "JA", look = look } }
        return panel(name)(given)
    end
end

-- A strip at the foot of the screen, for what the player does in the building itself.
function strip(name)
    return function(given)
        local states, width = take(given, "states", "width")
        given.align, given.gap = "middle", 10
        return panel(name) { states = states, joypad = false, anchor = "bottom", width = width or 760, padding = { 16, 12 }, row(given) }
    end
end

-- A sign and a word or figure on a picture: "Lock" and "Lock Text".
function badge(name, sign, anchor, hint)
    return row { name = name, anchor = anchor, look = "bar", padding = { 6, 3 }, gap = 3, hint = hint, align = "middle",
        icon { "Icons/" .. sign, width = 18, height = 18 }, label { name = name .. " Text", letters = "caption", oneLine = true } }
end

-- In the corner of a picture that may be locked. Its ground hides the picture's own badge, which would shine through
-- where both are pale.
function padlock(size)
    return stack { name = "Lock", look = "seal", active = false, anchor = "bottom right", width = size or 28, height = size or 28, padding = 3, picture "Icons/locked" }
end

-- A large button of a menu, for a grid of them: choice { "Icons/bank", "Bank", "BANK" }. In place of the word may
-- stand go "bank"; `about` is a line below the caption.
function choice(given)
    local sign, text, about = table.remove(given, 1), table.remove(given, 1), take(given, "about")
    given.look, given.minHeight, given.padding, given.align = "quiet", 64, { 16, 8 }, "middle"
    given[#given + 1] = icon { sign, width = 40, height = 40 }
    given[#given + 1] = column { gap = 0, grow = 1, label { text, letters = "strong" }, about and note(about) }
    given[#given + 1] = icon { "Icons/locked", name = "Lock", width = 24, height = 24, active = false }
    return listrow(given)
end

-- A panel of such buttons, with `columns` side by side.
function menu(name)
    return function(given)
        local states, title, columns = take(given, "states", "title", "columns")
        given.columns, given.gap = columns or 1, 8
        return panel(name) { states = states, title = title, width = 160 + 400 * given.columns, grid(given), cancel "CANCEL" }
    end
end

-- A panel that only tells something, and ends in "OK", whose word is JA.
function notice(name)
    return function(given)
        given[#given + 1] = buttons { button { take(given, "ok") or "OK", "JA", backkey() } }
        return panel(name)(given)
    end
end

-- ---- Lists, which the game fills with Ranked. Both are named "List" unless they say otherwise, and take
-- `empty`, what to say without rows, and `height`.

local function filled(given, above, pattern, rows)
    local empty, height = take(given, "empty", "height")
    rows.name, rows.usualHeight, rows.minHeight = "Rows", height or 400, 0
    return column {
        name = given.name or "List", gap = 6, grow = given.width and 0 or 1, width = given.width,
        listScript { rows = "Rows", row = "Row", empty = "Empty" },
        stack { active = false, pattern },
        above,
        stack { grow = 1, list(rows), label { empty or "Nothing here yet", color = "muted", name = "Empty", active = false, anchor = "middle", side = "middle" } },
    }
end

local function heading(text, word, given)
    given.padding, given.minHeight, given.minWidth = { 8, 4 }, 36, 0
    local side, sign = take(given, "side", "sign")
    given[1] = sign and icon { sign, width = 24, height = 24, anchor = side == "end" and "right" or "left" }
        or label { text, letters = word and "caption" or "small", side = side, oneLine = true, anchor = "wide" }
    if word then given.name, given.look, given.calls = word, "quiet", { "listScript.Sort", word } end
    return stack(given)
end

-- Buttons that sort by something that has no column: sorts = { { "Name", "NAME" }, { "Date", "DATUM" } }.
local function sorter(sorts)
    local made = { gap = 4, pack = "start", align = "middle", wrap = true, active = sorts ~= nil, note { "Sort by", padding = { 8, 0 } } }
    for _, sort in ipairs(sorts or {}) do made[#made + 1] = heading(sort[1], sort[2], {}) end
    return row(made)
end

-- A column of a ranking: its heading, if it has one, then what stands below each other in it, or the `name` of a
-- plain label. With a `width` it is a column of figures, without it takes the room that is left. `sort` is the
-- word of its heading; `side` and `hint` are those of heading and label. A `sign` stands in place of a heading.
-- What stands in a cell that `fills` is as wide as the cell.
function cell(given) return given end

-- Rows in columns below their headings. A cell { name = "Rank" } counts them.
function ranking(given)
    local headings, cells = { gap = 4, padding = { 4, 0, 22, 0 } }, { name = "Row", gap = 4, padding = 4 }
    for i, one in ipairs(given) do
        local text = type(one[1]) == "string" and table.remove(one, 1)
        local side = one.side or one.width and "end" or "start"
        local function sized(made, room)
            if one.width then made.width = one.width + room else made.width, made.grow = 60, one.grow or 1 end
            return made
        end
        headings[i] = (text or one.sign) and heading(text, one.sort, sized({ side = side, hint = one.hint, sign = one.sign }, 16)) or stack(sized({}, 16))
        local inside = sized({ gap = 2, pack = "middle", padding = { 8, 0 }, table.unpack(one) }, 16)
        if #one == 0 then
            inside[1] = label { name = one.name, side = side, letters = not one.width and "strong" or nil, oneLine = true }
        elseif not one.fills and (#one > 1 or side == "start") then
            inside.align = side
        end
        cells[i] = column(inside)
    end
    return filled(given, column { gap = 6, sorter(given.sorts), row(headings) }, listrow(cells), { gap = 2, keepsBarRoom = true })
end

-- Rows or tiles of a design of their own, with `columns` side by side: gallery { columns = 4, tile { ... } }.
-- More than forty are all as high as the first.
function gallery(given)
    given[1].name = "Row"
    return filled(given, sorter(given.sorts), given[1], { columns = given.columns or 1, gap = given.gap or 6 })
end
