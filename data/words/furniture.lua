-- Makes the templates "Object1", "Object2" ... and the catalogue from the rows of data/tables/furniture.lua.
--
-- Beside the fields of objectScript a row may ask for these parts:
--   animation   the clip that it plays all the time
--   screens     its own screens, which shine while somebody works there as monitors do
--   programmes  its screen shows games, and noise between them
--   actor       where one stands and rehearses: x, z and the way he looks
--   cubicle     a door that closes behind its visitor
--   light       the model of what a lamp throws on the floor while it rains
--   sound       what it hums while it is in view

local furnishings = 13 -- their layer, as in objectScript.hpp
local gap = 0.1        -- between the footprints of neighbours

local function area(x0, x1, z0, z1) return { (x0 + x1) / 2, 0, (z0 + z1) / 2, x1 - x0, 0, z1 - z0 } end

local function place(name, at)
    return at and object(name) { position = { at[1], 0, at[2] }, angles = { 0, at[3], 0 } }
end

local function actor(at)
    return at and object "Actor" { position = { at[1], 0.04, at[2] }, angles = { 0, at[3], 0 }, motionCaptureCharScript {},
        ModelView { model = "Actor", dyes = { "#e8b896", "#2f3550", "#3f6fd1", "#3f6fd1" } } }
end

local function piece(row)
    local kind, fields = row[1], {}
    for _, given in ipairs { row[4], row } do
        for key, value in pairs(given) do
            if type(key) == "string" then fields[key] = value end
        end
    end
    local function take(key)
        local value = fields[key]
        fields[key] = nil
        return value
    end
    local function add(to, part) to[#to + 1] = part or nil end

    local cells, reach = take "cells" or { 0, 0, 0, 0 }, (1 - gap) / 2
    fields.footprint = area(cells[1] - reach, cells[2] + reach, cells[3] - reach, cells[4] + reach)
    fields.solid = fields.solid and area(table.unpack(fields.solid))
    fields.typ, fields.selObj, fields.price, fields.quality = kind, kind - 1, row[2], row[3]

    local desktop, light, sound = monitors[kind], take "light", take "sound"
    local looks = { layer = furnishings, ModelView { model = "Object" .. kind, clip = take "animation", lit = 1 }, Solid {} }
    add(looks, desktop and object "Monitor" { ModelView { model = desktop[1] }, screenScript { matOn = "Screens/code", speedY = -0.12 },
        monitorScript { monitorNew = desktop[2] } })
    add(looks, mugs[kind] and object "Mug" { ModelView { model = "Mug", dyes = { mugs[kind] } }, lodScript {} })
    add(looks, take "screens" and screenScript {})
    add(looks, take "programmes" and tvScript { bmpRauschen = "Icons/noise", bmpTextures = { "Screenshots/Arcade/3", "Screenshots/Platformer/5", "Screenshots/Sports/2" } })
    add(looks, light and object "Light" { tag = "lightCone", ModelView { model = light, shadow = false } })
    add(looks, take "cubicle" and doorWCScript {})
    add(looks, actor(take "actor"))

    local whole = { tag = "Object", object "GFX"(looks) }
    add(whole, place("Waypoint", take "walk"))
    add(whole, place("Position", take "spot"))
    add(whole, objectScript(fields))
    add(whole, fields.isProduktion and pressScript { overlay = "Press Bar" })
    add(whole, fields.isLagerplatz and shelfScript {})
    add(whole, sound and soundScript { sound = sound })
    template("Object" .. kind) { object "Furniture"(whole) }
end

function furniture(categories)
    local templates, lists = {}, {}
    for category, rows in ipairs(categories) do
        lists[category] = {}
        for i, row in ipairs(rows) do
            piece(row)
            templates[row[1]], lists[category][i] = "Object" .. row[1], row[1] - 1
        end
    end
    main { buildObjectScript { objectTemplates = templates, categories = lists, mark = "Furniture Mark" } }
end
