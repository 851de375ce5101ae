-- What people look like. Their figures (templates/people.lua) and their photos (pictures/Photos.lua) are made from
-- this. An employee's `slot` is the place in the list, counted from 0, and is stored: append, never reorder.
--
-- style  men: short, curls, beard (with a tie), bald (with glasses); women: long, bun (with a collar), ponytail, bob

local skin = { fair = "#f3d0b5", light = "#edbf9c", tan = "#d9a377", olive = "#c98d66", brown = "#a56d47", dark = "#7d4e33" }
local hair = { black = "#2f2a2a", brown = "#5b3a29", chestnut = "#7a3b1f", red = "#b5532a", blond = "#d8a657", gray = "#b9b6b2" }
local trousers = { jeans = "#4a6591", navy = "#3b4660", slate = "#5a6270", khaki = "#a8946c", brown = "#6b5240" }

local models = { short = "Man1", curls = "Man2", beard = "Man3", bald = "Man4", long = "Woman1", bun = "Woman2", ponytail = "Woman3", bob = "Woman4" }

local function person(female)
    return function(style, tone, colour, shirt, legs)
        return { female = female, model = models[style], skin = skin[tone], hair = hair[colour], shirt = shirt, trousers = trousers[legs] }
    end
end
local man, woman = person(false), person(true)

employee_looks = {
    man("curls", "light", "red", "#f2b84b", "jeans"),
    woman("bun", "fair", "brown", "#8778b3", "navy"),
    woman("ponytail", "tan", "blond", "#4a9fd8", "slate"),
    woman("bob", "dark", "black", "#f2c94c", "jeans"),
    man("beard", "olive", "black", "#7fa8d6", "navy"),
    man("bald", "fair", "gray", "#6a9c57", "brown"),
    woman("long", "olive", "black", "#d9577e", "jeans"),
    man("short", "dark", "black", "#e08a4b", "slate"),
    woman("bob", "fair", "red", "#3f8f8a", "khaki"),
    man("short", "fair", "blond", "#cf5f50", "jeans"),
    woman("bun", "brown", "black", "#8fc06b", "brown"),
    man("curls", "brown", "black", "#8778b3", "khaki"),
    woman("long", "fair", "blond", "#6a9c57", "navy"),
    man("beard", "light", "chestnut", "#c9ced6", "slate"),
    woman("ponytail", "light", "chestnut", "#cf5f50", "khaki"),
    man("bald", "dark", "black", "#4a7fb5", "khaki"),
    woman("bun", "light", "gray", "#4a7fb5", "slate"),
    man("curls", "fair", "blond", "#3d4654", "jeans"),
    woman("long", "dark", "brown", "#f0e6d2", "brown"),
    man("short", "tan", "brown", "#f0e6d2", "navy"),
    woman("ponytail", "brown", "black", "#e08a4b", "navy"),
    man("beard", "tan", "gray", "#94704f", "jeans"),
    woman("bob", "tan", "brown", "#3d4654", "slate"),
    man("bald", "olive", "brown", "#d9577e", "navy"),
}

-- The boss, by the gender that the player chose.
boss_looks = {
    man("short", "light", "brown", "#2a9d8f", "navy"),
    woman("long", "light", "chestnut", "#e9785a", "navy"),
}
