-- The boss and the employees, one template for each look of data/shared/looks.lua.

local function person(name, look, record)
    record.female = look.female
    template(name) { object "Character" { tag = "Character",
        characterScript(record), pathfindScript {},
        object "GFX" { ModelView { model = look.model, clip = "Stand", dyes = { look.skin, look.hair, look.shirt, look.trousers } } },
    } }
    return name
end

local employees = {}
for i, look in ipairs(employee_looks) do
    local slot = i - 1
    employees[i] = person("Employee " .. slot, look, { slot = slot, fotoSprite = "Photos/" .. slot })
end

main {
    neuesPersonalScript { employeeTemplates = employees },
    mainScript { prefabsPlayer = {
        person("Boss Man", boss_looks[1], { ID = 1, fotoSprite = "Photos/boss_man" }),
        person("Boss Woman", boss_looks[2], { ID = 1, fotoSprite = "Photos/boss_woman" }),
    } },
}
