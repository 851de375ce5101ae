-- The staff's photos by `slot`, and those of the boss by name.
local function photo(look)
    return picture { 64, 64, models = { look.model }, dyes = { look.skin, look.hair, look.shirt, look.trousers },
        pitch = 16, yaw = 165, close = { 1.13, 0.39 } }
end

for _, look in ipairs(employee_looks) do photo(look) end
for _, look in ipairs(boss_looks) do photo(look).name = look.female and "boss_woman" or "boss_man" end
