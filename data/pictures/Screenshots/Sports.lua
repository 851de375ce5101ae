-- Seen from above, and from the stands on later machines.
local function field(level, roll, add, grass, light, ball, one, other, lines)
    add(box(0, 0, 320, 240, level < 2 and "#000000" or grass))
    if level >= 10 then
        add(gradient("#34406b", "#8ba0c9", 0, 0, 320, 70))
        for row = 0, 4 do for i = 0, 40 do add(disc(i * 8 + row % 2 * 4, 34 + row * 8, 3.4, pick({ red, yellow, white, blue, peach, ink }, roll(6)))) end end
        add(box(0, 70, 320, 8, white))
        for i = 0, 3 do add(letters { pick({ "FIZZ", "NOODLE", "PIXL", "ZOOM" }, i + level), 40 + i * 80, 74, 8, ink }) end
    end
    local top = level >= 10 and 78 or 0
    if level >= 4 then for i = 0, 7, 2 do add(box(i * 40, top, 40, 240 - top, light)) end end
    if lines then
        add(stroke(("M8 %gH312V232H8zM160 %gV232"):format(top + 10, top + 10), 3, white))
        add(stroke(("M160 %ga34 %g 0 1 0 .1 0"):format((top + 240) / 2 - 26, 26), 3, white))
        add(stroke(("M8 %gh34v70h-34M312 %gh-34v70h34"):format(top / 2 + 86, top / 2 + 86), 3, white))
    end
    for i = 1, level < 4 and 3 or 5 do
        local y = top + 40 + (i * 47 + roll(30)) % (190 - top)
        add(figure(level, one, 20 + (i * 53 + roll(20)) % 150, y, level < 4 and 40 or 34))
        add(figure(level, other, 165 + (i * 41 + roll(30)) % 140, y + 10, level < 4 and 40 or 34, true))
    end
    add(figure(level, ball, 150 + roll(30), (top + 260) / 2, level < 3 and 20 or 15))
end

local function race(level, roll, add)
    add(sky(level, "#7fb9d9", "#e6f0f2", 110), hills(110, 40, "#6fae5c", roll(60)), box(0, 108, 320, 132, "#79ad5e"))
    if level >= 5 then for i = 0, 5 do add(path(("M%g 108h8l%g 132h-%gz"):format(i * 60, (i - 2.5) * 60, 40), "#6fa054")) end end
    add(path("M140 108h40l150 132h-340z", "#5c5c68"), path("M157 108h6l14 132h-34z", white))
    for i = 0, 4 do add(box(140, 122 + i * i * 8, 40, 3 + i * 1.5, "#5c5c68")) end
    add(figure(level, "🏎️", 100, 150, 30), figure(level, "🏎️", 200, 168, 42), figure(level, "🏎️", 150, 230, level < 3 and 70 or 84))
end

scenes(function(level, roll, add)
    local kind = level % 4
    if kind == 0 then field(level, roll, add, "#5d9450", "#6fa85c", "⚽", "🏃", "🏃‍♀️", true)
    elseif kind == 1 then race(level, roll, add)
    elseif kind == 2 then field(level, roll, add, "#c98f52", "#d29c60", "🏀", "⛹️", "⛹️‍♀️", true)
    else field(level, roll, add, "#dce8ee", "#cfe0ea", "⚫", "⛷️", "🏂", false) end

    local home, guest = roll(4) - 1, roll(4) - 1
    if level < 7 then add(score(level, home * 10 + guest + 10))
    else
        add(box(110, 8, 100, 22, "#1d2440dd", 6), letters { ("%d : %d"):format(home, guest), 160, 19, 15, white })
        add(disc(124, 19, 6, blue), disc(196, 19, 6, red))
    end
end)
