-- What runs over a monitor while somebody works: lines of a program, each { indent, length }. The last joins the first.
local lines = {}
for i, line in ipairs { { 0, 30 }, { 1, 42 }, { 1, 24 }, { 2, 34 }, { 2, 18 }, { 1, 38 }, { 0, 10 }, { 0, 46 } } do
    lines[i] = box(4 + 7 * line[1], 8 * i - 6, line[2], 4, i % 3 == 0 and "#ffffff" or "#23405a", 2)
end
drawing(64, 64, lines).name = "code"
