-- Looks of the boss, by gender, and of employees. The boss is always employee number 1.
local skin = { "#edbf9c", "#c98d66", "#8d5a3b", "#f3d0b5" }
local function dressed(model, hair, shirt, trousers, tone)
    return ModelView { model = model, clip = "Stand", dyes = { skin[tone or 1], hair, shirt, trousers or "#4a556b" } }
end

template "Boss Man" { object "CHAR_1" { tag = "Character", layer = 14,
    characterScript { ID = 1, fotoSprite = "Icons/male" }, dressed("Man1", "#4a3428", "#2a9d8f"), Solid {} } }
template "Boss Woman" { object "CHAR_1" { tag = "Character", layer = 14,
    characterScript { ID = 1, fotoSprite = "Icons/female" }, dressed("Woman1", "#7a3b1f", "#e9785a"), Solid {} } }

-- Rises from whoever has done a piece of work. Idle ones wait out of sight.
template "Work Point" { object "Work Point" { tag = "DevPoint_I" } }

main { mainScript { prefabsPlayer = { "Boss Man", "Boss Woman" } } }
