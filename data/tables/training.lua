-- Each trade has the same three courses. Every work point teaches whoever made it a little.
local levels = {
    { price = 2000, points = 60, from = 1980 },
    { price = 10000, points = 150, from = 1986 },
    { price = 40000, points = 300, from = 1994 },
}

local prices, points, years = {}, {}, {}
for course = 1, 15 do
    local level = levels[(course - 1) % 3 + 1]
    prices[course], points[course], years[course] = level.price, level.points, level.from - 1979
end
main { trainingScript { training_preis = prices, training_needpoints = points, training_freischaltung_jahr = years } }
