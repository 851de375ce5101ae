-- Armchairs and sofas. They stand on one cell with their back to the wall. Whoever sits there is at x -0.05 and looks
-- into the room, towards -x.
local function seat(kind, ...)
    model { "Object" .. kind, on_wall(at(0, 0, -0.02, ...)) }
end
-- Arms left and right of a seat, a back behind it.
local function upholstered(cloth, cushion, width, arm)
    arm = arm or 0.13
    local inner = width - 2 * arm
    return {
        box { cloth, { 0, 0.07, 0.02 }, { width, 0.22, 0.7 }, round = 0.06 }, box { cloth, { 0, 0.2, 0.28 }, { width, 0.56, 0.18 }, round = 0.08 },
        box { cloth, { -width / 2 + arm / 2, 0.2, -0.02 }, { arm, 0.32, 0.68 }, round = 0.06 }, box { cloth, { width / 2 - arm / 2, 0.2, -0.02 }, { arm, 0.32, 0.68 }, round = 0.06 },
        box { cushion, { 0, 0.26, -0.05 }, { inner, 0.15, 0.56 }, round = 0.06 }, box { cushion, { 0, 0.38, 0.18 }, { inner - 0.02, 0.32, 0.13 }, round = 0.055, turn = { -8, 0, 0 } },
        legs("walnut", width - 0.08, 0.6, 0.08, 0.05),
    }
end
seat(15, upholstered("walnut", "walnut2", 0.8))
seat(16, upholstered("teal", "mint", 0.8))
seat(17, ball { "coral", { 0, 0.16, -0.04 }, 0.42, squash = { 1, 0.48, 1 } }, ball { "coral", { 0, 0.36, 0.22 }, 0.3, squash = { 1.3, 1.05, 0.6 } },
    ball { "orange", { 0, 0.3, -0.07 }, 0.26, squash = { 1, 0.3, 0.9 } })
seat(83, upholstered("navy", "blue", 0.96, 0.1), box { "yellow", { -0.22, 0.42, 0.05 }, { 0.24, 0.22, 0.09 }, round = 0.045, turn = { -14, 10, 8 } })
seat(84, upholstered("black", "dark", 0.96, 0.11), box { "dark", { 0, 0.405, -0.05 }, { 0.015, 0.02, 0.5 } })
seat(85, box { "moss", { 0, 0.06, 0.05 }, { 0.98, 0.24, 0.66 }, round = 0.05 }, box { "green", { 0, 0.28, -0.04 }, { 0.96, 0.13, 0.5 }, round = 0.055 }, box { "moss", { 0, 0.2, 0.3 }, { 0.98, 0.56, 0.15 }, round = 0.06 },
    box { "cream", { 0.28, 0.42, 0.12 }, { 0.24, 0.22, 0.09 }, round = 0.045, turn = { -14, -8, 0 } }, box { "orange", { -0.24, 0.42, 0.12 }, { 0.22, 0.2, 0.09 }, round = 0.045, turn = { -14, 12, 0 } })
seat(96, upholstered("slate", "grey", 0.82), box { "grey", { 0, 0.2, -0.5 }, { 0.5, 0.1, 0.26 }, round = 0.045, turn = { 14, 0, 0 } }, box { "dark", { 0.44, 0.24, 0.05 }, { 0.03, 0.16, 0.03 }, turn = { -20, 0, 0 } })
seat(97, tube { "chrome", { 0, 0, 0 }, 0.26, 0.03 }, tube { "chrome", { 0, 0.02, 0 }, 0.04, 0.2 }, ball { "white", { 0, 0.62, 0.03 }, 0.46, squash = { 0.9, 1, 0.86 } },
    ball { "red", { 0, 0.6, -0.09 }, 0.4, squash = { 0.88, 0.96, 0.86 } }, box { "coral", { 0, 0.34, -0.18 }, { 0.5, 0.14, 0.4 }, round = 0.06 })
seat(98, upholstered("dark", "walnut", 0.86, 0.16), ball { "walnut2", { -0.1, 0.6, 0.1 }, 0.05 }, ball { "walnut2", { 0.1, 0.6, 0.1 }, 0.05 }, box { "walnut", { 0, 0.74, 0.2 }, { 0.34, 0.16, 0.12 }, round = 0.05 },
    box { "walnut", { 0, 0.16, -0.46 }, { 0.44, 0.16, 0.26 }, round = 0.06 }, box { "signal", { 0.35, 0.53, -0.2 }, { 0.06, 0.02, 0.12 } })
