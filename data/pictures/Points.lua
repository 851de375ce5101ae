-- Work that was just done, rising from a desk.
for points = 0, 10 do
    drawing(64, 64, disc(32, 32, 26, ink), disc(32, 32, 23, yellow), letters { tostring(points), 32, 32, 28, ink })
end
