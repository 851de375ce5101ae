-- What lies over a building. The game knows each widget by its `at`, a name in src/hud/hud.hpp.
-- Whatever waits for its moment is hidden here.

local bars = "interfaceScript.GUI_RenderBars"

-- A figure with its sign.
local function figure(sign, given)
    return row { gap = 6, hint = given.hint, icon { sign, width = 26, height = 26 }, label { at = given.at, letters = "strong", oneLine = true } }
end

-- ---- Above: the company on the left, the time on the right

local company = row {
    name = "Company Bar", look = "bar", padding = { 8, 6, 18, 6 }, gap = 18, minHeight = 56,
    row { gap = 10,
        picture { at = "companyLogo", width = 44, height = 44, radius = 10 },
        column { name = "Company Names", gap = 0,
            label { at = "companyName", letters = "strong", oneLine = true, maxWidth = 190 },
            row { gap = 6, pack = "start", picture { at = "flag", width = 18, height = 13 }, note { at = "playerName", oneLine = true } },
        },
    },
    row { at = "moneyTip", gap = 6, icon { "Icons/money", width = 26, height = 26 }, label { at = "money", letters = "strong", oneLine = true } },
    row { gap = 6, icon { at = "fansMood", width = 26, height = 26 }, label { at = "fans", letters = "strong", oneLine = true } },
    figure("Icons/furniture", { at = "roomQuality", hint = "The quality of all your furniture. Good people look at it before they sign." }),
}

local dots = { gap = 5, height = 7 }
for week = 1, 4 do dots[week] = stack { at = "weekDot" .. week, look = "dot", width = 7, height = 7 } end

local function speed(word, hint)
    return stack { bars, word, at = word, width = 46, height = 44, hint = hint, padding = { 12, 11 }, picture { "Icons/" .. word, inked = true } }
end
local time = row {
    name = "Time Bar", look = "bar", padding = { 16, 6, 8, 6 }, gap = 14, minHeight = 56,
    column { at = "dateTip", gap = 5, pack = "middle", label { at = "date", letters = "strong", oneLine = true, minWidth = 128 }, row(dots) },
    row { gap = 4,
        speed("pause", "Pause (1 or Space)"), speed("speed1", "Normal speed (2)"),
        speed("speed2", "Double speed (3)"), speed("speed3", "Quadruple speed (4)") },
}

-- ---- On the left: fashion, offers, and what goes on in the world

-- At the largest interface sizes the card of an employee needs their place.
local function besideCard() return givesWay { to = "Employee Card" } end

local function trend(sign, genre, topic)
    return row { gap = 6, icon { sign, width = 18, height = 18 }, icon { at = genre, width = 26, height = 26 }, label { at = topic, oneLine = true, grow = 1 } }
end
local trends = column {
    at = "trends", look = "bar", padding = { 12, 8 }, gap = 4, minWidth = 216, maxWidth = 280,
    trend("Icons/trend_up", "trendGenre", "trendTopic"), trend("Icons/trend_down", "antiTrendGenre", "antiTrendTopic"),
    row { gap = 8, bar { at = "trendBar", height = 6 }, note { at = "trendWeeks" } },
}

local function offer(at, count, sign, word, hint)
    return stack { bars, word, at = at, active = false, look = "light", width = 48, height = 48, hint = hint,
        icon { "Icons/" .. sign, width = 30, height = 30, anchor = "middle" },
        stack { look = "count", minWidth = 20, height = 20, padding = { 5, 0 }, anchor = "top right", label { at = count, letters = "tiny", side = "middle", oneLine = true } } }
end
local offers = row { besideCard(), gap = 6, pack = "start",
    offer("contractGameButton", "contractGameCount", "contract_game", "contract_auftragsspiel", "A client wants a whole game from you."),
    offer("contractWorkButton", "contractWorkCount", "contract_work", "contract_programmierung", "New contract work waits for a development room."),
    offer("productionButton", "productionCount", "production", "contract_produktion", "New production contracts wait in the production rooms."),
    offer("publishingButton", "publishingCount", "publisher", "publishings", "Other studios are looking for a publisher."),
}

local function sign(at, name, hint)
    return stack { at = at, active = false, look = "bar", width = 40, height = 40, padding = 7, hint = hint, picture { "Icons/" .. name } }
end
local signs = row { besideCard(), gap = 4, pack = "start", wrap = true, maxWidth = 216,
    sign("complaint", "warning"), sign("noStorage", "full_shelf", "The warehouse is full. Production waits until there is room on the shelves."),
    sign("gameCrash", "game_crash", "Games market crash: games sell only half as well."), sign("gameBoom", "game_boom", "Everybody plays: games sell fifty percent more copies."),
    sign("powerCosts", "power", "Electricity is expensive: servers cost twice as much."), sign("contractLull", "contract_lull", "Contracts have dried up: no new offers for now."),
    sign("consoleCosts", "console_costs", "Parts are scarce: every console costs 100 dollars more to build."), sign("staffShortage", "staff_shortage", "Staff shortage: nobody new applies."),
    sign("legends", "legends", "Legendary developers apply more often."), sign("bankCrisis", "bank_crisis", "Banking crisis: interest on your credit is three times as high."),
}

local progress = row { besideCard(), gap = 6, pack = "start",
    row { "interfaceScript.ButtonUnlocks", at = "unlockAnimation", look = "light", padding = { 10, 6 }, gap = 6, minHeight = 44, hint = "What you have unlocked so far. Click for the list.",
        icon { "Icons/key", width = 22, height = 22 }, label { at = "unlockCount", letters = "strong" } },
    row { look = "bar", padding = { 10, 6 }, gap = 6, minHeight = 44, hint = "Reputation with your clients. It grows with every contract you deliver and raises your pay.",
        icon { "Icons/support", width = 22, height = 22 }, label { at = "reputation", letters = "strong" } },
}

-- ---- On the right: the player's console and games

main { consoleDisplay {} }
local console = column {
    at = "console", active = false, look = "bar", padding = 12, gap = 6, width = 250,
    row { gap = 8, icon { at = "consolePicture", width = 40, height = 40 }, label { at = "consoleName", letters = "strong", oneLine = true, grow = 1 }, icon { at = "consoleSize", width = 24, height = 24 },
        iconbutton { "Consoles/none", "consoleDisplay.SwitchKonsole", at = "consoleSwitch", inked = false, hint = "Switch between console and handheld" } },
    row { note "Units sold", value { at = "consoleSold" } },
    row { note "Last week", value { at = "consoleSoldWeek" } },
    row { note "Market share", value { at = "consoleShare" } },
    row { align = "middle", note { "Quality", width = 84, oneLine = true }, bar { at = "consoleQuality", height = 8, width = 16 } },
    row { align = "middle", note { "Marketing", width = 84, oneLine = true }, bar { at = "consoleMarketing", height = 8, width = 16 }, note { at = "consoleMarketingPercent", oneLine = true } },
}
local games = column { name = "Games on Sale", anchor = "high right", width = 250, gap = 8, givesWay {}, console,
    -- The games are as wide as the console above them; their scroll bar lies in the margin of the screen.
    row { padding = { 0, 0, -8, 0 }, list { at = "gamesOnSale", gap = 6, minHeight = 0, padding = { 0, 0, -10, 0 }, keepsBarRoom = true } } }

-- ---- Below: the large dialogs, and what shows in the building

local function opener(at, sign, text, word, hint)
    return tile { "interfaceScript.GUI_MainButtons", word, at = at, look = "row", width = 85, minWidth = 0, minHeight = 64, gap = 2, padding = { 2, 6 }, hint = hint,
        icon { "Icons/" .. sign, width = 32, height = 32 }, label { text, letters = "caption", side = "middle", oneLine = true } }
end
local mainBar = row {
    name = "Main Bar", at = "mainBar", active = false, look = "bar", anchor = "bottom", padding = 6, gap = 2, givesWay {},
    opener("roomsButton", "room", "Rooms", "RAUM", "Build rooms (F1)"), opener("furnitureButton", "furniture", "Furniture", "OBJEKTE", "Buy furniture and machines (F2)"),
    opener("staffButton", "staff", "Staff", "PERSONAL", "Hire and manage staff (F3)"), opener("statisticsButton", "statistics", "Statistics", "STATISTIK", "Statistics (F4)"),
    opener("propertyButton", "property", "Property", "IMMOBILIE", "Move to another building (F5)"), opener("bankButton", "bank", "Bank", "BANK", "Bank (F6)"),
    opener("optionsButton", "technique", "Options", "OPTIONS", "Options (Esc)"),
}

local function view(word, sign, hint)
    return iconbutton { "Icons/" .. sign, bars, word, at = word, look = "row", width = 44, height = 44, padding = 10, hint = hint }
end
local views = grid {
    name = "View Bar", look = "bar", anchor = "bottom right", columns = 4, padding = 4, gap = 0, givesWay {},
    view("mitarbeiterKI", "find_work", "Staff look for work by themselves (Shift + F1)"), view("grabEmployees", "lift_staff", "Staff can be picked up (Shift + F2)"),
    view("grabObjects", "lift_furniture", "Furniture can be picked up (Shift + F3)"), view("invisWalls", "walls", "Walls at full height (Shift + F4)"),
    view("invisInfos", "displays", "Hide the displays above the rooms (Shift + F5)"), view("invisConnections", "links", "Hide the lines between rooms (Shift + F6)"),
    view("lockGames", "pin", "Keep the list of your games open"),
}

-- ---- In the middle: what comes and goes. Messages are in nobody's way: the pointer goes through them.

local saved = row { at = "gameSaved", anchor = "top", active = false, look = "message", letsThrough {}, padding = { 16, 10 }, gap = 10,
    icon { "Icons/fits", width = 26, height = 26 }, label { "Game saved", letters = "strong" } }
-- On the left, where the fewest rooms and signs lie.
local news = stack { givesWay {}, row {
    into = { "interfaceScript.RenderNachricht_Objects", 3 }, active = false, look = "message", letsThrough {}, padding = { 12, 10, 16, 10 }, gap = 12, width = 280,
    picture { into = { "interfaceScript.RenderNachricht_Objects", 2 }, width = 44, height = 44 },
    column { gap = 2, grow = 1, label { into = { "interfaceScript.RenderNachricht_Objects", 0 }, letters = "strong" }, label { into = { "interfaceScript.RenderNachricht_Objects", 1 } } } } }
local advice = row {
    into = { "interfaceScript.RenderGameHinweis_Objects", 1 }, active = false, look = "message", letsThrough {}, padding = { 14, 12, 20, 12 }, gap = 12, width = 360,
    icon { "Icons/help", width = 40, height = 40 }, label { into = { "interfaceScript.RenderGameHinweis_Objects", 0 }, grow = 1 },
}
-- As wide as the bar below, so that its icons grow from the left end of that.
local finished = row { width = 619,
    row { at = "finishedWork", gap = 6, align = "middle", catches = true,
        iconbutton { "Icons/close", "interfaceScript.RemoveAllWorkIcons", at = "removeWorkIcons", active = false, look = "light", width = 44, height = 44, padding = 12, hint = "Put away all icons of finished work" },
        row { at = "workIcons", gap = 6 },
    },
}

-- ---- While employees are carried

local groups = column { at = "groupKeys", active = false, look = "bar", anchor = "bottom", padding = { 20, 10 }, gap = 2, align = "middle",
    label { "Click a room to put them down.", letters = "strong" },
    findworktip(),
    row { gap = 20, note "Ctrl + F1 to F12: group", note "Hold Del to ungroup" } }

-- ---- The list of unlocks

local unlocks = { columns = 3, gap = 4 }
for id = 0, 20 do
    unlocks[#unlocks + 1] = row { gap = 6, padding = { 0, 2 }, itemUnlock { id = id, iconTrue = "Icons/fits", iconFalse = "Icons/locked" },
        icon { width = 26, height = 26 },
        column { gap = 0, grow = 1, label { letters = "strong", setTextScript { textArray = "freischaltung_Title", textID = id } },
            note { setTextScript { textArray = "freischaltung_Short", textID = id } } } }
end
-- Between the figures on the left and the games on the right.
local unlockPanel = stack { anchor = "top left", padding = { 224, 0, 0, 0 },
    column { at = "unlockPanel", active = false, look = "panel", padding = 16, width = 824, toggle { at = "unlockSwitch", active = false }, list(unlocks) } }

column {
    name = "HUD", parent = "Canvas", widgets = "interfaceScript.interface_Objects", padding = 10, gap = 8,
    row { pack = "apart", gap = 12, company, time },
    stack { grow = 1,
        column { anchor = "top left", gap = 8, align = "start",
            column { name = "Market Cards", gap = 8, align = "start", givesWay {}, trends, progress, offers, signs }, news },
        games, saved,
        column { anchor = "bottom", align = "middle", gap = 8, givesWay {}, advice, finished },
        unlockPanel },
    stack { minHeight = 76, mainBar, groups, views },
}
-- In front of the dialog that asks for the money.
column { name = "Money Short", parent = "CanvasTooltip", anchor = "top", padding = { 0, 74, 0, 0 },
    row { into = { "interfaceScript.interface_Objects", "moneyShort" }, active = false, look = "tooltip", padding = { 16, 10 }, gap = 10,
        icon { "Icons/money", width = 26, height = 26 }, label { "Not enough money!", letters = "strong" } } }
stack { name = "Rubber Band", parent = "Canvas", into = { "interfaceScript.interface_Objects", "rubberBand" }, active = false, look = "band", anchor = "bottom left" }

main { mainScript { myPanel_RenderMyGames = "Games on Sale",
    colors = numbered { [1] = "accent", [2] = "good", [5] = "bad", [12] = "bad",
        -- Lines over the building: to a room, from an employee, sound, graphics, motion, support, coordination.
        [8] = "#e9785a", [9] = "#ffffff", [10] = "#8f7bd8", [11] = "#e25c9c", [13] = "#57b85f", [15] = "#3f9be0", [16] = "#f2b84b" } } }
