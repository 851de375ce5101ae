-- People. One body for all; hair, clothes and skin differ by model, the colours by object: dye 1 skin, 2 hair,
-- 3 shirt, 4 trousers. They look along z, the way they walk.

local function walk()
    local length, swing = 0.7, 32
    local function swinging(part, way, by)
        return move { part, { 0, turn = { way * by, 0, 0 } }, { length / 2, turn = { -way * by, 0, 0 } },
            { length, turn = { way * by, 0, 0 } } }
    end
    return clip { "Walk", loops = true,
        swinging("legL", 1, swing), swinging("legR", -1, swing),
        move { "shinL", { 0, turn = { 25, 0, 0 } }, { length / 2, turn = { 5, 0, 0 } }, { length * 0.8, turn = { 48, 0, 0 } },
            { length, turn = { 25, 0, 0 } } },
        move { "shinR", { 0, turn = { 5, 0, 0 } }, { length * 0.3, turn = { 48, 0, 0 } }, { length / 2, turn = { 25, 0, 0 } },
            { length, turn = { 5, 0, 0 } } },
        swinging("armL", -1, 28), swinging("armR", 1, 28),
        move { "handL", { 0, turn = { -20, 0, 0 } } }, move { "handR", { 0, turn = { -20, 0, 0 } } },
        move { "body", { 0 }, { length / 4, shift = { 0, 0.025, 0 } }, { length / 2 }, { length * 0.75, shift = { 0, 0.025, 0 } },
            { length } },
    }
end

-- Sitting on something 0.44 high; what the arms do differs.
local function seated(name, length, ...)
    return clip { name, loops = true, length = length,
        move { "body", { 0, shift = { 0, -0.08, 0 } } },
        move { "legL", { 0, turn = { -88, 6, 0 } } }, move { "legR", { 0, turn = { -88, -6, 0 } } },
        move { "shinL", { 0, turn = { 86, 0, 0 } } }, move { "shinR", { 0, turn = { 86, 0, 0 } } },
        ...
    }
end

local function clips()
    return {
        clip { "Stand", loops = true, length = 3,
            move { "chest", { 0 }, { 1.5, turn = { 1.5, 0, 0 } }, { 3 } },
            move { "head", { 0 }, { 0.8, turn = { 0, 9, 0 } }, { 1.9, turn = { 2, -8, 0 } }, { 3 } },
            move { "armL", { 0, turn = { 0, 0, -4 } } }, move { "armR", { 0, turn = { 0, 0, 4 } } },
        },
        walk(),
        seated("Sit", 2.4, -- at the keyboard
            move { "chest", { 0, turn = { 6, 0, 0 } }, { 1.2, turn = { 7.5, 0, 0 } }, { 2.4, turn = { 6, 0, 0 } } },
            move { "head", { 0, turn = { 4, 0, 0 } }, { 0.9, turn = { 6, 7, 0 } }, { 1.7, turn = { 8, -4, 0 } }, { 2.4, turn = { 4, 0, 0 } } },
            move { "armL", { 0, turn = { -42, 8, 0 } }, { 0.2, turn = { -46, 8, 0 } }, { 0.4, turn = { -42, 8, 0 } },
                { 1.2, turn = { -42, 8, 0 } }, { 1.4, turn = { -46, 8, 0 } }, { 1.6, turn = { -42, 8, 0 } }, { 2.4, turn = { -42, 8, 0 } } },
            move { "armR", { 0, turn = { -45, -8, 0 } }, { 0.3, turn = { -41, -8, 0 } }, { 0.6, turn = { -45, -8, 0 } },
                { 0.9, turn = { -41, -8, 0 } }, { 2.0, turn = { -45, -8, 0 } }, { 2.2, turn = { -41, -8, 0 } }, { 2.4, turn = { -45, -8, 0 } } },
            move { "handL", { 0, turn = { -48, 0, 0 } } }, move { "handR", { 0, turn = { -48, 0, 0 } } }),
        seated("Idle", 6, -- with nothing to do: hands behind the head
            move { "chest", { 0, turn = { -9, 0, 0 } }, { 3, turn = { -12, 0, 0 } }, { 6, turn = { -9, 0, 0 } } },
            move { "head", { 0, turn = { -8, 0, 0 } }, { 2, turn = { -8, 18, 0 } }, { 4.5, turn = { -12, -14, 0 } }, { 6, turn = { -8, 0, 0 } } },
            move { "armL", { 0, turn = { -150, -40, 0 } } }, move { "armR", { 0, turn = { -150, 40, 0 } } },
            move { "handL", { 0, turn = { -100, 0, 0 } } }, move { "handR", { 0, turn = { -100, 0, 0 } } }),
        seated("Sick", 4, -- slumped, with a hand at the nose, and a sneeze
            move { "chest", { 0, turn = { 22, 0, 0 } }, { 2.6, turn = { 22, 0, 0 } }, { 3.1, turn = { 4, 0, 0 } }, { 3.25, turn = { 30, 0, 0 } }, { 4, turn = { 22, 0, 0 } } },
            move { "head", { 0, turn = { 22, 0, 0 } }, { 2.6, turn = { 22, 0, 0 } }, { 3.1, turn = { -14, 0, 0 } }, { 3.25, turn = { 28, 0, 0 } }, { 4, turn = { 22, 0, 0 } } },
            move { "armL", { 0, turn = { -24, 0, -6 } } }, move { "armR", { 0, turn = { -66, -20, 0 } } }, move { "handR", { 0, turn = { -112, 0, 0 } } }),
        seated("Chat", 3, -- turned to a neighbour
            move { "chest", { 0, turn = { -4, 28, 0 } } },
            move { "head", { 0, turn = { 0, 32, 0 } }, { 1, turn = { 7, 38, 0 } }, { 2, turn = { -4, 26, 0 } }, { 3, turn = { 0, 32, 0 } } },
            move { "armR", { 0, turn = { -30, 0, 0 } }, { 0.5, turn = { -55, 20, 0 } }, { 1, turn = { -30, 0, 0 } }, { 1.6, turn = { -50, 10, 0 } }, { 3, turn = { -30, 0, 0 } } },
            move { "handR", { 0, turn = { -55, 0, 0 } } }, move { "armL", { 0, turn = { -22, 0, 0 } } }, move { "handL", { 0, turn = { -52, 0, 0 } } }),
        seated("Sessel", 5, -- leaning back
            move { "chest", { 0, turn = { -14, 0, 0 } } },
            move { "head", { 0, turn = { 8, 0, 0 } }, { 2, turn = { 8, 14, 0 } }, { 3.5, turn = { 10, -10, 0 } }, { 5, turn = { 8, 0, 0 } } },
            move { "armL", { 0, turn = { -22, 0, -18 } } }, move { "armR", { 0, turn = { -22, 0, 18 } } },
            move { "handL", { 0, turn = { -52, 0, 0 } } }, move { "handR", { 0, turn = { -52, 0, 0 } } }),
        seated("WC", 4, -- with something to read
            move { "chest", { 0, turn = { 14, 0, 0 } } }, move { "head", { 0, turn = { 10, 0, 0 } }, { 2, turn = { 14, 5, 0 } }, { 4, turn = { 10, 0, 0 } } },
            move { "armL", { 0, turn = { -30, 14, 0 } } }, move { "armR", { 0, turn = { -30, -14, 0 } } },
            move { "handL", { 0, turn = { -62, 0, 0 } } }, move { "handR", { 0, turn = { -62, 0, 0 } } }),
        clip { "Hang", loops = true, length = 1, -- carried by the collar
            move { "legL", { 0, turn = { 16, 0, 0 } }, { 0.5, turn = { -20, 0, 0 } }, { 1, turn = { 16, 0, 0 } } },
            move { "legR", { 0, turn = { -20, 0, 0 } }, { 0.5, turn = { 16, 0, 0 } }, { 1, turn = { -20, 0, 0 } } },
            move { "shinL", { 0, turn = { 24, 0, 0 } } }, move { "shinR", { 0, turn = { 24, 0, 0 } } },
            move { "armL", { 0, turn = { 0, 0, -70 } }, { 0.5, turn = { 20, 0, -55 } }, { 1, turn = { 0, 0, -70 } } },
            move { "armR", { 0, turn = { 20, 0, 55 } }, { 0.5, turn = { 0, 0, 70 } }, { 1, turn = { 20, 0, 55 } } },
        },
        clip { "Music", loops = true, length = 1, -- dancing before the jukebox
            move { "body", { 0, shift = { -0.03, 0, 0 } }, { 0.25, shift = { 0, 0.03, 0 } }, { 0.5, shift = { 0.03, 0, 0 } }, { 0.75, shift = { 0, 0.03, 0 } }, { 1, shift = { -0.03, 0, 0 } } },
            move { "chest", { 0, turn = { 0, 12, 5 } }, { 0.5, turn = { 0, -12, -5 } }, { 1, turn = { 0, 12, 5 } } },
            move { "armL", { 0, turn = { -60, 0, -20 } }, { 0.5, turn = { -95, 0, -20 } }, { 1, turn = { -60, 0, -20 } } },
            move { "armR", { 0, turn = { -95, 0, 20 } }, { 0.5, turn = { -60, 0, 20 } }, { 1, turn = { -95, 0, 20 } } },
            move { "handL", { 0, turn = { -50, 0, 0 } } }, move { "handR", { 0, turn = { -50, 0, 0 } } },
        },
        clip { "Arcade", loops = true, length = 0.8, -- both hands on the buttons
            move { "chest", { 0, turn = { 10, 3, 0 } }, { 0.4, turn = { 10, -3, 0 } }, { 0.8, turn = { 10, 3, 0 } } },
            move { "armL", { 0, turn = { -50, 10, 0 } }, { 0.3, turn = { -44, 10, 0 } }, { 0.8, turn = { -50, 10, 0 } } },
            move { "armR", { 0, turn = { -44, -10, 0 } }, { 0.2, turn = { -52, -10, 0 } }, { 0.4, turn = { -44, -10, 0 } }, { 0.6, turn = { -52, -10, 0 } }, { 0.8, turn = { -44, -10, 0 } } },
            move { "handL", { 0, turn = { -35, 0, 0 } } }, move { "handR", { 0, turn = { -35, 0, 0 } } },
        },
        clip { "Drink", loops = true, length = 3,
            move { "armR", { 0, turn = { -25, -10, 0 } }, { 0.8, turn = { -70, -18, 0 } }, { 1.6, turn = { -70, -18, 0 } }, { 2.4, turn = { -25, -10, 0 } }, { 3, turn = { -25, -10, 0 } } },
            move { "handR", { 0, turn = { -65, 0, 0 } }, { 0.8, turn = { -115, 0, 0 } }, { 1.6, turn = { -115, 0, 0 } }, { 2.4, turn = { -65, 0, 0 } }, { 3, turn = { -65, 0, 0 } } },
            move { "head", { 0 }, { 0.8, turn = { -14, 0, 0 } }, { 1.6, turn = { -14, 0, 0 } }, { 2.4 }, { 3 } },
        },
        clip { "Snack", loops = true, length = 1.6,
            move { "armR", { 0, turn = { -30, -12, 0 } }, { 0.5, turn = { -62, -20, 0 } }, { 1.1, turn = { -30, -12, 0 } }, { 1.6, turn = { -30, -12, 0 } } },
            move { "handR", { 0, turn = { -70, 0, 0 } }, { 0.5, turn = { -118, 0, 0 } }, { 1.1, turn = { -70, 0, 0 } }, { 1.6, turn = { -70, 0, 0 } } },
            move { "armL", { 0, turn = { -30, 12, 0 } } }, move { "handL", { 0, turn = { -70, 0, 0 } } },
        },
        clip { "Schrank_High", loops = true, length = 2, -- looking for something on a high shelf
            move { "armL", { 0, turn = { -140, 0, 0 } }, { 1, turn = { -155, 15, 0 } }, { 2, turn = { -140, 0, 0 } } },
            move { "armR", { 0, turn = { -120, 0, 0 } }, { 0.6, turn = { -145, -15, 0 } }, { 2, turn = { -120, 0, 0 } } },
            move { "head", { 0, turn = { -18, -10, 0 } }, { 1, turn = { -18, 10, 0 } }, { 2, turn = { -18, -10, 0 } } },
        },
        clip { "Schrank_Low", loops = true, length = 1.5, -- bent down to a drawer
            move { "chest", { 0, turn = { 38, 0, 0 } }, { 0.7, turn = { 44, 8, 0 } }, { 1.5, turn = { 38, 0, 0 } } },
            move { "armL", { 0, turn = { -70, 0, 0 } }, { 0.7, turn = { -55, 0, 0 } }, { 1.5, turn = { -70, 0, 0 } } },
            move { "armR", { 0, turn = { -55, 0, 0 } }, { 0.7, turn = { -75, 0, 0 } }, { 1.5, turn = { -55, 0, 0 } } },
        },
        clip { "Trash", length = 2,
            move { "armR", { 0 }, { 0.5, turn = { 35, 0, 0 } }, { 0.8, turn = { -95, 0, 0 } }, { 1.2, turn = { -80, 0, 0 } }, { 2 } },
            move { "chest", { 0 }, { 0.5, turn = { -6, -12, 0 } }, { 0.8, turn = { 10, 12, 0 } }, { 2 } },
        },
        clip { "Desk", loops = true, length = 3, -- a chat at somebody's desk
            move { "armR", { 0, turn = { -30, 0, 0 } }, { 0.5, turn = { -55, 20, 0 } }, { 1, turn = { -30, 0, 0 } }, { 1.6, turn = { -50, 10, 0 } }, { 3, turn = { -30, 0, 0 } } },
            move { "handR", { 0, turn = { -55, 0, 0 } } },
            move { "head", { 0, turn = { 6, 0, 0 } }, { 1, turn = { 0, 8, 0 } }, { 2, turn = { 10, -4, 0 } }, { 3, turn = { 6, 0, 0 } } },
        },
        clip { "Kopierer", length = 3.15,
            move { "armL", { 0 }, { 0.5, turn = { -60, 0, 0 } }, { 2.6, turn = { -60, 0, 0 } }, { 3.15 } },
            move { "armR", { 0 }, { 0.5, turn = { -50, 0, 0 } }, { 0.9, turn = { -62, 0, 0 } }, { 2.6, turn = { -50, 0, 0 } }, { 3.15 } },
            move { "chest", { 0 }, { 0.5, turn = { 12, 0, 0 } }, { 2.6, turn = { 12, 0, 0 } }, { 3.15 } },
        },
    }
end

local function leg(side, x)
    return part { "leg" .. side, pivot = { x, 0.52, 0 },
        box { "trousers", { x, 0.27, 0 }, { 0.15, 0.27, 0.17 }, round = 0.05 },
        part { "shin" .. side, pivot = { x, 0.29, 0 },
            box { "trousers", { x, 0.06, 0 }, { 0.13, 0.25, 0.15 }, round = 0.045 },
            box { "shoe", { x, 0, 0.03 }, { 0.14, 0.08, 0.24 }, round = 0.035 },
        },
    }
end

local function arm(side, x, sleeve)
    return part { "arm" .. side, pivot = { x, 0.91, 0 },
        box { "shirt", { x, 0.7, 0 }, { 0.11, 0.25, 0.13 }, round = 0.045 },
        part { "hand" .. side, pivot = { x, 0.73, 0 },
            box { sleeve, { x, 0.55, 0 }, { 0.095, 0.2, 0.11 }, round = 0.04 },
            ball { "skin", { x, 0.53, 0 }, 0.06 },
        },
    }
end

-- A little, since the player sees everybody from above.
local function looking_up(...)
    return group { at = { 0, 1.17, 0 }, turn = { -20, 0, 0 }, at(0, -1.17, 0, ...) }
end

-- What a person wears besides: more shapes on the chest and the head.
local function person(name, look, moves)
    model { name,
        part { "body", pivot = { 0, 0.52, 0 },
            box { "trousers", { 0, 0.47, 0 }, { 0.32, 0.14, 0.2 }, round = 0.06 },
            leg("L", -0.085), leg("R", 0.085),
            part { "chest", pivot = { 0, 0.57, 0 },
                box { "shirt", { 0, 0.55, 0 }, { 0.35, 0.42, 0.22 }, round = 0.08 },
                look.chest or {},
                arm("L", -0.225, look.sleeve or "shirt"), arm("R", 0.225, look.sleeve or "shirt"),
                part { "head", pivot = { 0, 0.97, 0 },
                    tube { "skin", { 0, 0.93, 0 }, 0.055, 0.08 },
                    looking_up(
                        ball { "skin", { 0, 1.17, 0 }, 0.195, squash = { 0.95, 1.05, 0.98 } },
                        ball { "black", { -0.07, 1.18, 0.178 }, 0.026, squash = { 0.85, 1.15, 0.6 } }, ball { "black", { 0.07, 1.18, 0.178 }, 0.026, squash = { 0.85, 1.15, 0.6 } },
                        ball { "skin", { 0, 1.13, 0.19 }, 0.026 }, look.hair),
                },
            },
        },
        moves or clips(),
    }
end

-- Hair is a cap that sits on the back of the head, and what hangs or stands on it.
local function cap(low)
    return ball { "hair", { 0, 1.2, -0.025 }, 0.212, squash = { 0.98, low or 0.98, 0.97 } }
end
local short = { cap(), box { "hair", { 0, 1.285, 0.085 }, { 0.28, 0.1, 0.13 }, round = 0.045 } }

local men = {
    { hair = short, sleeve = "skin" },
    { hair = { cap(), ball { "hair", { -0.08, 1.36, 0.06 }, 0.09 }, ball { "hair", { 0.06, 1.38, 0.04 }, 0.1 }, ball { "hair", { 0, 1.34, -0.1 }, 0.12 } } },
    { hair = { short, box { "hair", { 0, 0.99, 0.1 }, { 0.26, 0.14, 0.16 }, round = 0.06 } },
      chest = { box { "white", { 0, 0.8, 0.1 }, { 0.1, 0.16, 0.03 }, round = 0.01 }, box { "red", { 0, 0.68, 0.112 }, { 0.045, 0.26, 0.02 }, round = 0.008 } } },
    { hair = { ball { "hair", { 0, 1.13, -0.045 }, 0.2, squash = { 1.04, 0.75, 0.9 } },
               box { "black", { -0.07, 1.145, 0.185 }, { 0.09, 0.07, 0.015 }, round = 0.005 }, box { "black", { 0.07, 1.145, 0.185 }, { 0.09, 0.07, 0.015 }, round = 0.005 },
               box { "glass", { -0.07, 1.157, 0.194 }, { 0.065, 0.045, 0.01 }, round = 0.004 }, box { "glass", { 0.07, 1.157, 0.194 }, { 0.065, 0.045, 0.01 }, round = 0.004 } } },
}
local fringe = box { "hair", { 0, 1.28, 0.09 }, { 0.29, 0.1, 0.12 }, round = 0.045 }
local women = {
    { hair = { cap(), fringe, box { "hair", { 0, 0.86, -0.13 }, { 0.36, 0.4, 0.13 }, round = 0.06 } }, sleeve = "skin" },
    { hair = { cap(), fringe, ball { "hair", { 0, 1.4, -0.1 }, 0.1 } },
      chest = { box { "cream", { 0, 0.9, 0.02 }, { 0.24, 0.06, 0.2 }, round = 0.025 } } },
    { hair = { cap(), fringe, ball { "hair", { 0, 1.24, -0.22 }, 0.07 }, box { "hair", { 0, 0.9, -0.24 }, { 0.11, 0.34, 0.1 }, round = 0.045, turn = { -8, 0, 0 } } } },
    { hair = { cap(), fringe, box { "hair", { -0.17, 1.0, 0.0 }, { 0.09, 0.26, 0.22 }, round = 0.04 }, box { "hair", { 0.17, 1.0, 0.0 }, { 0.09, 0.26, 0.22 }, round = 0.04 } }, sleeve = "skin" },
}
for i, look in ipairs(men) do person("Man" .. i, look) end
for i, look in ipairs(women) do person("Woman" .. i, look) end

-- ---- The actor of the motion-capture stage, in a suit with markers

-- A move goes from one pose to another and back. A pose is the turns of the parts; `hop` lifts or lowers the body.
local function rehearsal(number, length, from, to)
    local made = { "Anim" .. number, loops = true, length = length }
    for _, limb in ipairs { "body", "chest", "head", "armL", "armR", "handL", "handR", "legL", "legR", "shinL", "shinR" } do
        local function key(time, pose)
            return { time, turn = pose[limb] or { 0, 0, 0 }, shift = { 0, limb == "body" and pose.hop or 0, 0 } }
        end
        made[#made + 1] = move { limb, key(0, from), key(length / 2, to), key(length, from) }
    end
    return clip(made)
end

local function pitch(degrees) return { degrees, 0, 0 } end
local function yaw(degrees) return { 0, degrees, 0 } end
local function roll(degrees) return { 0, 0, degrees } end

local rehearsals = {}
for number, act in ipairs {
    { 0.8, {}, { hop = 0.14, armL = roll(-160), armR = roll(160), legL = roll(-20), legR = roll(20) } }, -- jumping jacks
    { 0.6, { chest = yaw(20), armL = pitch(-90), armR = pitch(-30), handR = pitch(-110) }, { chest = yaw(-20), armR = pitch(-90), armL = pitch(-30), handL = pitch(-110) } }, -- boxing
    { 0.5, { legL = pitch(-60), shinL = pitch(80), armR = pitch(-50), armL = pitch(40) }, { legR = pitch(-60), shinR = pitch(80), armL = pitch(-50), armR = pitch(40) } }, -- running
    { 1.6, {}, { hop = -0.17, legL = pitch(-60), legR = pitch(-60), shinL = pitch(95), shinR = pitch(95), armL = pitch(-90), armR = pitch(-90) } }, -- squats
    { 1.1, { armL = roll(-30), armR = roll(30) }, { chest = pitch(-18), legR = pitch(-95), armL = roll(-70), armR = roll(70) } }, -- a kick
    { 1.0, { chest = pitch(-10), armL = pitch(-165), armR = pitch(-165) }, { chest = pitch(25), armL = pitch(-50), armR = pitch(-50), legL = pitch(-25) } }, -- a sword
    { 0.7, { armR = roll(125) }, { armR = roll(170), head = roll(8) } }, -- waving
    { 2.4, {}, { chest = pitch(60), armR = pitch(-60), handR = roll(-70), armL = pitch(30) } }, -- a bow
    { 2.0, { body = roll(-14), armL = roll(-90), armR = roll(90) }, { body = roll(14), armL = roll(-90), armR = roll(90) } }, -- a tightrope
    { 1.2, { armL = pitch(-170), armR = pitch(-100), legR = pitch(-60), shinR = pitch(70) }, { armR = pitch(-170), armL = pitch(-100), legL = pitch(-60), shinL = pitch(70) } }, -- a ladder
    { 1.8, { body = yaw(-25), head = roll(18), armL = pitch(-90), armR = pitch(-80) }, { body = yaw(25), head = roll(18), armL = pitch(-80), armR = pitch(-90) } }, -- a zombie
    { 0.9, { body = yaw(-30), armR = roll(150), legL = roll(-12) }, { body = yaw(30), armR = { -30, 0, -25 }, legR = roll(12) } }, -- the disco
} do
    rehearsals[number] = rehearsal(number, table.unpack(act))
end

local markers = {}
for _, side in ipairs { -1, 1 } do
    for _, height in ipairs { 0.62, 0.9 } do markers[#markers + 1] = ball { "white", { side * 0.11, height, 0.11 }, 0.035 } end
end
person("Actor", { chest = markers, hair = { cap(), ball { "white", { 0, 1.42, 0 }, 0.04 }, ball { "white", { -0.2, 1.26, 0 }, 0.04 }, ball { "white", { 0.2, 1.26, 0 }, 0.04 } } }, rehearsals)
