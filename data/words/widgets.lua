-- The words that panels are written with. Each takes a table, or just a text:
--
--     panel "Loan" {
--         states = "loan", title = "Loan",
--         row { label "Credit limit", value { name = "Limit" } },
--         buttons { quiet { "Take 10,000", "loanScript.Take", 10000 }, button { "OK", "JA" } },
--         cancel "CANCEL",
--     }
--
-- In it stand first its text or picture, if it has one; for what can be clicked, either a word for its dialog,
-- which is then its name too, or a call and what it takes; and parts and components, in the order in which they are
-- laid out. `name`, `at`, `tag`, `active`, `into` and `widgets` mean what they mean for every object; `hint` is a
-- tooltip; `calls` are several calls; all other keys are layout values and those of the content (see the fields of
-- Layout, Widget, Label and so on).

local function set(...)
    local all = {}
    for _, word in ipairs { ... } do all[word] = true end
    return all
end

local objectKeys = set("name", "tag", "active", "layer", "at", "into", "widgets", "parent")
local contentKeys = {
    Label = set("letters", "color", "side", "oneLine"),
    PictureBox = set("tint", "share", "radius", "round", "cover", "inked"),
    Bar = set("share", "color"),
    Toggle = set("on"),
    Slider = set("low", "high", "value", "whole", "balance"),
    TextInput = set("text", "prompt", "longest", "whole", "letters"),
    Chart = set("points", "top", "unit"),
    Scroll = set("usualHeight", "keepsBarRoom"),
}
local content = { Label = Label, PictureBox = PictureBox, Bar = Bar, Toggle = Toggle, Slider = Slider,
                  TextInput = TextInput, Chart = Chart, Scroll = Scroll }

-- Sorts what was given to a word into its text (for words that have one), its call, and what stands in it.
local function sorted(given, hasText)
    if type(given) ~= "table" then given = { given } end
    local text, call, parts = nil, {}, {}
    for i, item in ipairs(given) do
        if type(item) == "table" then parts[#parts + 1] = item
        elseif i == 1 and hasText then text = item
        else call[#call + 1] = item end
    end
    return given, text, call, parts
end

-- What scrolls by itself, or holds something that does: a panel puts no scroll view around it. And what is a list
-- of rows, which everybody expects to scroll.
local scrolling, rows = {}, {}
-- The buttons that look like the point of their panel.
local prominent = {}

-- An object with a Widget. `usual` are its layout values unless the data says otherwise, `kind` is its content
-- and `values` what that begins with.
local function widget(given, usual, kind, values)
    local given, text, call, parts = sorted(given, kind == "Label" or kind == "PictureBox")
    local made, layout, inner = {}, {}, {}
    for key, value in pairs(usual) do layout[key] = value end
    for key, value in pairs(values or {}) do inner[key] = value end
    for key, value in pairs(given) do
        if type(key) == "number" then -- sorted already
        elseif objectKeys[key] then made[key] = value
        elseif kind and contentKeys[kind] and contentKeys[kind][key] then inner[key] = value
        elseif key == "hint" then parts[#parts + 1] = tooltip(value)
        else layout[key] = value end
    end
    if #call == 1 and not call[1]:find("%.") then
        layout.calls, made.name = answer(call[1]), made.name or call[1]
    elseif #call > 0 then
        layout.calls = call
    end
    if kind == "Label" and text then
        inner.text = text
        if text ~= "" then parts[#parts + 1] = translation(text) end
    elseif kind == "PictureBox" and text then
        inner.picture = text
    elseif inner.prompt then
        parts[#parts + 1] = translation(inner.prompt)
    end
    if kind == "Scroll" and layout.flow == "grid" then parts[#parts + 1] = following() end
    made[1] = Widget(layout)
    if kind then made[2] = content[kind](inner) end
    local whole = object(made)
    scrolling[whole], prominent[whole] = kind == "Scroll", layout.look == "button"
    rows[whole] = scrolling[whole] and (layout.columns or 1) == 1
    for _, part in ipairs(parts) do
        made[#made + 1] = part
        scrolling[whole], rows[whole] = scrolling[whole] or scrolling[part], rows[whole] or rows[part]
    end
    return whole
end

-- ---- Plain words: their layout values, their content, and what that begins with

local finger = 48 -- canvas units that a finger hits without care
local buttonText = { letters = "strong", side = "middle", oneLine = true }

local words = {
    -- Texts. A value is a figure at the right end of its row; the game writes it.
    label = { {}, "Label" },
    title = { {}, "Label", { letters = "title" } },
    note = { {}, "Label", { letters = "small" } },
    value = { { grow = 1 }, "Label", { letters = "strong", side = "end" } },

    picture = { {}, "PictureBox" },
    icon = { { width = 32, height = 32 }, "PictureBox" },
    bar = { { grow = 1, height = 14 }, "Bar" },
    chart = { { height = 260 }, "Chart" },

    -- What the hand uses. A quiet button is one of several, or the one that isn't the point of the panel; a tile is
    -- a large one with a picture and texts below each other.
    button = { { look = "button", minHeight = finger, minWidth = 120, padding = { 22, 8 } }, "Label", buttonText },
    quiet = { { look = "quiet", minHeight = finger, minWidth = 120, padding = { 22, 8 } }, "Label", buttonText },
    iconbutton = { { look = "quiet", width = finger, height = finger, padding = 9 }, "PictureBox", { inked = true } },
    tile = { { look = "quiet", flow = "column", align = "middle", gap = 4, minWidth = 88, padding = 10 } },
    slider = { { grow = 1, minHeight = finger }, "Slider" },
    input = { { look = "field", grow = 1, minHeight = finger, padding = { 14, 8 } }, "TextInput" },

    -- Containers. A list is for rows that the game fills in, each a listrow; with `columns` it is a grid.
    stack = { {} },
    row = { { flow = "row", gap = 12 } },
    column = { { flow = "column", gap = 12 } },
    grid = { { flow = "grid", gap = 12 } },
    card = { { flow = "column", gap = 8, look = "card", padding = 16 } },
    scroll = { { flow = "column", gap = 12, grow = 1 }, "Scroll" },
    list = { { flow = "grid", columns = 1, gap = 4, grow = 1, minHeight = 160 }, "Scroll" },
    listrow = { { flow = "row", gap = 12, look = "row", minHeight = finger, padding = { 12, 6 } } },
    spacer = { { grow = 1 } },
    line = { { look = "line", height = 2 } },

    -- Buttons that lead to the neighbouring panels; `here` is the one that is open.
    tabs = { { flow = "row", gap = 4, look = "card", padding = 4 } },
    tab = { { look = "row", grow = 1, minHeight = finger, padding = { 12, 6 } }, "Label", buttonText },
    here = { { look = "button", grow = 1, minHeight = finger, padding = { 12, 6 } }, "Label", buttonText },
}
for word, usual in pairs(words) do
    _ENV[word] = function(given) return widget(given or {}, table.unpack(usual)) end
end

-- A switch; its text says what happens when it is on.
function toggle(given)
    local given, text, call, parts = sorted(given, true)
    local made = { flow = "row", minHeight = finger, padding = { 60, 4, 0, 4 } }
    for key, value in pairs(given) do if type(key) ~= "number" then made[key] = value end end
    for i, item in ipairs(call) do made[i] = item end
    if text then made[#made + 1] = label { text, grow = 1 } end
    for _, part in ipairs(parts) do made[#made + 1] = part end
    return widget(made, {}, "Toggle")
end

-- ---- Panels

local feet, crosses = {}, {}

-- The last row of a panel; it stays in view when the rest scrolls. The return key presses the `button` at its end.
function buttons(given)
    if prominent[given[#given]] then table.insert(given[#given], leading()) end
    local made = widget(given, { flow = "row", gap = 12, pack = "end" })
    feet[made] = true
    return made
end

-- The cross in the panel's corner. The back key presses it too, unless it has another use there.
function cancel(given, withoutKey)
    if type(given) == "string" then given = { given } end
    table.insert(given, 1, "×")
    if not withoutKey then given[#given + 1] = backkey() end
    given.hint = "Close"
    local made = widget(given, { look = "quiet", width = finger, height = finger, anchor = "top right" }, "Label",
                        { letters = "title", side = "middle" })
    crosses[made] = true
    return made
end

-- A dialog: a title (named "Title") or a `head` of its own, whatever stands in it, and buttons.
-- Where the room is short its lists of rows scroll. A panel without such lists, and one that is `rigid` or has a
-- `height`, is shown smaller instead, and scrolls as a whole if that is not enough.
function panel(name)
    return function(given)
        local _, _, _, parts = sorted(given)
        local body, below, corner, filled, whole = {}, {}, {}, false, true
        for _, part in ipairs(parts) do
            if feet[part] then below[#below + 1] = part
            elseif crosses[part] then corner[#corner + 1] = part
            else body[#body + 1] = part end
            filled, whole = filled or scrolling[part], whole and not rows[part]
        end
        body.grow = 1
        local inside = { gap = 16 }
        if given.title then
            inside[1] = row { minHeight = finger, padding = { 0, 0, #corner > 0 and finger or 0, 0 }, title { given.title, name = "Title" } }
        end
        inside[#inside + 1] = given.head
        inside[#inside + 1] = filled and not given.rigid and column(body) or scroll(body)
        for _, row in ipairs(below) do inside[#inside + 1] = row end

        local made = { name = name, column(inside) }
        for key, value in pairs(given) do if type(key) ~= "number" then made[key] = value end end
        made.title, made.states, made.joypad, made.rigid, made.head = nil, nil, nil, nil, nil
        if given.states then
            made[#made + 1] = dialog(given.states, given.joypad, whole or given.rigid or given.height ~= nil)
            made.parent = made.parent or dialogCanvas
        end
        for _, cross in ipairs(corner) do made[#made + 1] = cross end
        return widget(made, { look = "panel", width = 640, padding = { 28, 20, 28, 24 }, anchor = "middle" })
    end
end
