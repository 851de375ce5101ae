-- Furniture by its kind, drawn from its model. The dearest desks are shown with their later monitor.
local dearest = 52 -- and those after it
for kind = 1, 121 do
    local desktop = monitors[kind] and monitors[kind][kind < dearest and 1 or 2]
    picture { 96, 96, models = { "Object" .. kind, desktop, mugs[kind] and "Mug" }, pitch = 28, yaw = 50 }
end
