-- The staff's photos by `slot`, and those of the boss by name.
local function photo(look)
    return drawing(64, 64, tile(sky), path("M12 62v-4c0-16 40-16 40 0v4z", look.shirt), disc(32, 25, 16, look.hair), disc(32, 29, 13, look.skin))
end
for _, look in ipairs(employee_looks) do photo(look) end
for _, look in ipairs(boss_looks) do photo(look).name = look.female and "boss_woman" or "boss_man" end
