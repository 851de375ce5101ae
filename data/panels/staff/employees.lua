main { employeesScript {} }

local function room() return cell { sign = "Icons/room", hint = "The room in which they work", width = 32, icon { name = "Room", width = 32, height = 32 } } end

local function staff()
    return people { empty = "Nobody works here yet.", height = 360, room(),
        cell { sign = "Icons/locked", hint = "Stays where you put them, even without work.", width = 52, toggle { name = "Stays", padding = { 52, 0, 0, 0 } } } }
end

local function count(name, picture, hint)
    return row { name = name, hint = hint, gap = 4, align = "middle", icon { picture, width = 28, height = 28 }, label { letters = "strong", oneLine = true } }
end
local counts = { gap = 16, pack = "start", wrap = true, count("All", "Icons/staff", "All") }
for _, typ in ipairs { 0, 14, 13, 10, 8, 2, 15, 4, 5, 12 } do counts[#counts + 1] = count("Room " .. typ, "Rooms/" .. typ) end
counts[#counts + 1] = count("None", "Icons/no_room", "No room")

panel "Staff Overview" {
    states = "staffList", title = "Staff overview", width = 1140,
    row(counts), staff(),
    buttons { quiet { "Fire", "ENTLASSEN" }, button { "Pick up", "SELECT" } },
    cancel "CANCEL",
}

local wanted = { gap = 6, align = "middle", minHeight = 48, padding = { 0, 0, 64, 0 }, title { name = "Title", oneLine = true, grow = 1 }, note "This work calls for" }
for i = 1, 5 do wanted[#wanted + 1] = icon { "Icons/" .. skills[i][2], name = "Trade " .. i - 1, hint = skills[i][1] } end
wanted[#wanted + 1] = icon { "Icons/tutorial", name = "Learning", hint = "Training" }

panel "Staff in Room" {
    states = "staffInRoom", width = 1140,
    row(wanted), staff(),
    buttons { quiet { "Send all to a room", "VERSENDEN" }, quiet { "Pick up all", "ALL" }, spacer {}, quiet { "Fire", "ENTLASSEN" }, button { "Pick up", "SELECT" } },
    cancel "CANCEL",
}

panel "Employee" {
    states = { "employee", "employeeInRoom" }, title = "Staff", width = 880,
    personpage(input { name = "Name", grow = 0 }),
    personbuttons("That's you. Nobody can fire you, however much they'd like to.", quiet { "Fire", "ENTLASSEN" }, button { "Pick up", "SELECT" }),
    cancel "CANCEL",
}

question "Fire" {
    states = "fireEmployee", title = "Really fire them?", yes = "Fire", yesLook = "danger",
    card { label { name = "Names", letters = "strong" }, figure("Staff", "Count"), figure("Severance pay", "Severance") },
}

local groups = { gap = 4 }
for group = 1, 12 do groups[group] = quiet { tostring(group), "GROUP" .. group, minWidth = 48, grow = 1, padding = 4 } end
local ungrouped = { height = 330, empty = "Everybody is in a group.", personcell.who(36), room() }
-- The members show the one trade by which the others are sorted.
local sorted = { gap = 6, align = "middle" }
for i = 1, 5 do
    ungrouped[#ungrouped + 1] = personcell.trade(i, 38)
    sorted[i] = icon { "Icons/" .. skills[i][2], name = "Trade " .. i - 1, hint = skills[i][1], width = 22, height = 22 }
end
sorted[6] = column { gap = 2, grow = 1, label { name = "Sorted", side = "end", oneLine = true }, bar { name = "Sorted Bar", height = 5, grow = 0, width = 40 } }

panel "Staff Groups" {
    states = "staffGroups", title = "Staff groups", width = 1250,
    row(groups),
    row { grow = 1, gap = 16,
        column { width = 540, grow = 1, gap = 4, label { "No group", letters = "strong" }, ranking(ungrouped) },
        column { width = 370, grow = 1, gap = 4, label { "In this group", letters = "strong" },
            ranking { name = "Members", height = 330, empty = "Click somebody on the left to add them.", personcell.who(36), room(), cell { width = 70, row(sorted) } } } },
    buttons { button { "Pick up", "SELECT" } },
    cancel "CANCEL",
}
