-- Furniture by its place in the catalogue, drawn from its model. The best desks are shown with their later monitor.
local firstOfTheBest = 52
for kind = 1, 121 do
    local desktop = monitors[kind] and monitors[kind][kind < firstOfTheBest and 1 or 2]
    picture { 96, 96, models = { "Object" .. kind, desktop }, pitch = 28, yaw = 50 }
end
