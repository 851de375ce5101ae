main { konsolenEntwicklungScript {} }

local function machine(width) return picture { name = "Picture", width = width, height = width * 7 // 8 } end
local function kind(caption, word) return tile { word, padding = 20, machine(176), title(caption), note { name = "Model", minHeight = 20 } } end

panel "Console Menu" {
    states = { "consoleMenu", "consolePriceMenu", "withdrawConsoleMenu" }, title = "", width = 680,
    grid { columns = 2, kind("Console", "KONSOLE"), kind("Handheld", "HANDHELD") },
    cancel "CANCEL",
}

question "Confirm New Console" { states = "confirmNewConsole", title = "New console", width = 640,
    subject { machine(112), label "It stays on the market until the new model is finished." }, label "A new model replaces the old one. Go ahead?" }

local colours = { gap = 6, pack = "middle" }
for i, colour in ipairs { "#3b404c", "#d9d5cb", "#c7503f", "#3f6fae", "#4f9463" } do
    colours[i] = tile { "FARBE" .. i - 1, minWidth = 0, padding = 10, hint = "Colour", picture { "Icons/dot", tint = colour, width = 32, height = 32 } }
end

panel "Console Design" {
    states = "consoleDesign", title = "New console", width = 940,
    row { input { name = "Typed", prompt = "Name", letters = "lead" }, quiet { "Random name", "RANDOM" } },
    row { gap = 20,
        card { width = 420, pack = "middle", align = "middle", picture { name = "Machine", width = 304, height = 266 }, row(colours) },
        column { grow = 1, gap = 6, field { "", "CHIP" }, field { "", "SPEICHER" }, field { "", "MEDIUM" }, field { "", "CONTROLLER" }, field { "", "DESIGN" } } },
    buttons { costs(), button { "Start development", "JA" } },
    cancel "CANCEL",
}

panel "Console Part" {
    states = { "consoleChip", "consoleController", "consoleMedium", "consoleCase", "consoleMemory" }, title = "", width = 940,
    offers(5, 420, 68),
    buttons { costs() },
    cancel "CANCEL",
}

question "Cancel Console" { states = "cancelConsole", title = "Cancel this console?", width = 640, yesLook = "danger", subject { machine(112), figure("You get back", "Refund") } }

notice "Console Finished" {
    states = "consoleFinished", title = "Your console is finished!", width = 760, ok = "Great!",
    subject { machine(272), row { pack = "start", stars("Stars", 40) }, figure("Hardware points", "Points"),
        row { align = "middle", pack = "apart", label "The largest games that run on it", icon { name = "Size", width = 48, height = 48 } } },
}

local presets = { name = "Presets", columns = 6, gap = 6 }
for i, price in ipairs { 99, 199, 299, 399, 499, 599 } do presets[i] = quiet { "$" .. price, "PREIS" .. price, minWidth = 0, padding = 8 } end

panel "Console Price" {
    states = "consolePrice", title = "Console price", width = 800,
    subject { machine(112), row { align = "middle", label { "Production costs", minWidth = 200 }, meter "Unit" }, figure("Profit per unit", "Margin") },
    grid { columns = 2, row { align = "middle", label { "Price", minWidth = 140 }, input { name = "Price", whole = true, longest = 4 } },
        toggle { "Automatic price", name = "Automatic", hint = "The price follows the production costs and stays just above them." } },
    grid(presets),
    grid { columns = 2, row { align = "middle", label { "Dev kit fee", minWidth = 140 }, input { name = "Fee", whole = true, longest = 7 } },
        toggle { "Allow other studios", name = "Others", hint = "Other studios may make games for your console if they buy your dev kit." } },
    label { "Other studios get your dev kit for free.", name = "Free" },
    buttons { button { "OK", "JA" } },
    cancel "CANCEL",
}

question "Withdraw Console" { states = "withdrawConsole", title = "Take it off the market?", width = 640, yesLook = "danger",
    subject { machine(112), label "Its sales end for good, and no new games are made for it." } }
