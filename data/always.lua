-- What every scene has.

-- One of each outlives the scenes; whatever a later scene brings removes itself.
object "TouchAssistant" { TouchAssistant {} }
object "Achievements" { tag = "StoreArc", StoreArc {} }

-- What the interface lies on, from the back to the front.
local function canvas(name, order, padding, given)
    local made = { Canvas { order = order }, Widget { padding = padding }, canvasScript {} }
    for _, part in ipairs(given or {}) do made[#made + 1] = part end
    return object(name)(made)
end

canvas("CanvasOverlays", -1, 0)
canvas("CanvasRoomButtons", 0, 0)
canvas("Canvas", 1, 0)
canvas("CanvasUI", 2, 16)
canvas("CanvasTooltip", 3, 0, {
    stack { name = "Tooltip", active = false, look = "tooltip", padding = { 14, 10 }, anchor = "bottom left", maxWidth = 420, label {} },
})

main { mainScript {
    myCanvas_ = "Canvas", CanvasOverlays = "CanvasOverlays", CanvasRoomButtons_ = "CanvasRoomButtons", CanvasUI = "CanvasUI", CanvasTooltip = "CanvasTooltip",
    tooltipMain = "Tooltip", tooltipText = "Tooltip",
} }
