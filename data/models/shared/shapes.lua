-- Words on top of the plain shapes, for all models. One cell of the floor is 1 wide; a person is 1.4 high.
-- Everything is described as one stands before it: x to the right, y up, z away, its place in the middle of
-- its underside.

-- Moves and turns a few shapes together.
function at(x, y, z, ...)
    return group { at = { x, y, z }, ... }
end
function turned_by(yaw, ...)
    return group { turn = { 0, yaw, 0 }, ... }
end

-- What stands or hangs on a wall has the wall at +x when its object isn't turned.
function on_wall(...)
    return group { turn = { 0, 90, 0 }, ... }
end

-- Four legs under a top of this width and depth.
function legs(material, width, depth, height, thick)
    thick = thick or 0.05
    local x, z = width / 2 - thick, depth / 2 - thick
    local all = {}
    for i, place in ipairs { { -x, -z }, { x, -z }, { -x, z }, { x, z } } do
        all[i] = box { material, { place[1], 0, place[2] }, { thick, height, thick }, round = thick / 5 }
    end
    return all
end

-- The fronts of drawers, one above the other, each with its handle; z is where the front stands.
function drawers(material, handle, x, y, z, width, height, count)
    local all = {}
    local each = height / count
    for i = 1, count do
        local low = y + (i - 1) * each
        all[#all + 1] = box { material, { x, low + 0.015, z }, { width - 0.03, each - 0.03, 0.03 }, round = 0.01 }
        all[#all + 1] = box { handle, { x, low + each * 0.62, z - 0.025 }, { width * 0.3, 0.025, 0.025 }, round = 0.008 }
    end
    return all
end

-- Two doors side by side.
function doors(material, handle, y, z, width, height)
    local all = {}
    for _, side in ipairs { -1, 1 } do
        all[#all + 1] = box { material, { side * width / 4, y + 0.015, z }, { width / 2 - 0.025, height - 0.03, 0.03 }, round = 0.01 }
        all[#all + 1] = box { handle, { side * 0.045, y + height * 0.45, z - 0.025 }, { 0.02, 0.12, 0.025 }, round = 0.008 }
    end
    return all
end

-- A row of books, discs or folders that starts at x. The same numbers give the same row.
function books(x, y, z, width, height, seed)
    local colours = { "red", "navy", "cream", "teal", "orange", "slate", "moss", "white", "violet", "yellow" }
    local all = {}
    local position, n = x, seed or 1
    while position < x + width - 0.03 do
        n = (n * 37 + 11) % 101
        local thick = 0.03 + (n % 4) * 0.01
        if n % 9 ~= 0 then
            all[#all + 1] = box { colours[n % #colours + 1], { position + thick / 2, y, z },
                { thick - 0.004, height * (0.72 + (n % 5) * 0.06), 0.14 }, round = 0.004 }
        end
        position = position + thick
    end
    return all
end

-- Leaves that lean outwards around a middle: the number of them, how long, wide and steep they are.
function fronds(material, y, count, length, width, steep, turn)
    local all = {}
    for i = 1, count do
        all[i] = group { at = { 0, y, 0 }, turn = { 0, i * 360 / count + (turn or 0), 0 },
            slab { material, { 0, 0, 0 }, 0.012, { -width / 2, length * 0.45 }, { 0, 0 }, { width / 2, length * 0.45 },
                { 0, length }, turn = { 90 - steep, 0, 0 }, round = 0.003, closed = true } }
    end
    return all
end

function pot(material, radius, height)
    return {
        turned { material, { 0, 0, 0 }, { 0, 0 }, { radius * 0.72, 0 }, { radius * 0.94, height * 0.78 },
            { radius, height * 0.8 }, { radius, height }, { radius * 0.86, height }, { radius * 0.84, height * 0.9 } },
        tube { "earth", { 0, height * 0.82, 0 }, radius * 0.86, 0.02, round = 0 },
    }
end
