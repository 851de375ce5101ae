-- The monitor on each kind of desk of tables/furniture.lua, before the year 2000 and from then on. The catalogue's
-- pictures (pictures/Objects.lua) show one of the two.
local plain, good, best = { "Monitor1980", "Monitor2000" }, { "Monitor1990", "Monitor2010" }, { "Monitor1990", "Monitor2020" }
monitors = {
    [1] = plain, [2] = plain, [48] = plain, [49] = plain,
    [50] = good, [51] = good, [52] = good,
    [53] = best, [54] = best,
}
-- The colour of the mug beside it, where there is one.
mugs = { [1] = "#e58a6c", [2] = "#4f9a97", [48] = "#efc75e", [49] = "#cf5b4c", [50] = "#f3efe6", [51] = "#3a3d43", [52] = "#9ccbb1" }
