-- How an applicant or an employee looks in lists and cards. ShowPerson of src/staff/person.hpp fills it.

skills = {
    { "Game design", "gameplay", "DESIGN" }, { "Programming", "technique", "PROGRAMM" }, { "Graphics", "graphics", "GRAFIK" },
    { "Sound", "sound", "SOUND" }, { "Office", "office", "BUERO" }, { "Speed", "clock" }, { "Stamina", "power" },
}

function photo(size) return stack { look = "photo", width = size, height = size, picture { name = "Photo", radius = 10 } } end

function specialties(size)
    return row { gap = 4, align = "middle", icon { name = "Genre", width = size, height = size }, icon { name = "Feature", width = size, height = size } }
end

-- All seven skills below each other.
function skillbars(letters, width)
    local lines = { gap = letters and 2 or 8 }
    for i, skill in ipairs(skills) do
        lines[i] = row { gap = 8, align = "middle", icon { "Icons/" .. skill[2], width = 20, height = 20 },
            label { skill[1], letters = letters, width = width, minWidth = width, oneLine = true },
            bar { name = "Skill " .. i - 1 .. " Bar", height = 8, minWidth = 30 },
            label { name = "Skill " .. i - 1, letters = letters, side = "end", width = 44, minWidth = 44, oneLine = true } }
    end
    return column(lines)
end

-- ---- Columns of a ranking of people

personcell = {}

function personcell.tick() return cell { width = 52, toggle { name = "Tick", padding = { 52, 0, 0, 0 } } } end

-- Where room is short, its second line wraps.
function personcell.who(size)
    return cell { "Staff", fills = true, row { gap = 10, align = "middle", photo(size or 48),
        column { gap = 0, grow = 1, width = 60, label { name = "Name", letters = "strong", oneLine = true },
            row { gap = 8, align = "middle", pack = "start", wrap = true, note { name = "Level", oneLine = true }, note { name = "Salary", oneLine = true }, specialties(22) } } } }
end

-- One of the five trades, from 1 on, under its sign.
function personcell.trade(i, width)
    return cell { sign = "Icons/" .. skills[i][2], hint = skills[i][1], sort = skills[i][3], width = width or 56,
        label { name = "Skill " .. i - 1, side = "end", oneLine = true }, bar { name = "Skill " .. i - 1 .. " Bar", height = 5, grow = 0, width = width or 56 } }
end

-- A list with all five; the cells given follow them.
function people(given)
    local made = { empty = given.empty, height = given.height, personcell.tick(), personcell.who() }
    for i = 1, 5 do made[#made + 1] = personcell.trade(i) end
    made[#made + 1] = cell { sign = "Icons/furniture", name = "Demand", width = 48, hint = "The office quality that they ask for" }
    for _, more in ipairs(given) do made[#made + 1] = more end
    return ranking(made)
end

-- The page of one person, with whatever shows the name.
function personpage(name)
    local function specialty(kind)
        return row { gap = 8, align = "middle", icon { name = kind, width = 36, height = 36 }, label { name = kind .. " Name", grow = 1 } }
    end
    return row { name = "Person", gap = 24,
        card { width = 320, gap = 10, row { pack = "middle", photo(128) }, name, label { name = "Level", side = "middle" },
            figure("Salary", "Salary"), figure("Wants office quality", "Demand", "The office quality that they ask for") },
        column { grow = 1, gap = 12, pack = "middle", skillbars(nil, 170),
            column { gap = 4, note "Specialities", grid { columns = 2, gap = 8, specialty "Genre", specialty "Feature" } } } }
end

-- The buttons below that page, behind the reason why one of them is greyed out.
function personbuttons(remark, ...)
    return buttons { align = "middle", note { remark, name = "Remark", grow = 1 }, ... }
end

-- The switch that saves carrying everybody to a room, for wherever staff have none.
function findworktip()
    return row { gap = 6, icon { "Icons/find_work", width = 18, height = 18, inked = true }, note "Staff look for work by themselves (Shift + F1)" }
end
