-- Any number of stars out of up to five: "Stars/2of5".
local function star(x, color)
    return path(("M%g 3l4 8.6 9.4 1.2-6.9 6.5 1.8 9.3-8.3-4.6-8.3 4.6 1.8-9.3-6.9-6.5 9.4-1.2z"):format(x), color)
end

for places = 1, 5 do
    for count = 0, places do
        local parts = {}
        for i = 1, places do parts[i] = star(i * 30 - 14, i <= count and yellow or "#d9d5cb") end
        drawing(places * 30 + 2, 32, parts).name = count .. "of" .. places
    end
end
