-- What every scene has.

-- One of each outlives the scenes; whatever a later scene brings removes itself.
object "TouchAssistant" {
    -- `Widget = true` shows the on-screen control. Nothing in the game listens to it.
    TouchAssistant {
        Widget = false, canvas = "Touch Canvas", ControlButton = "Touch Button", ControlPanel = "Touch Panel", TouchPanel = "Touch Pad",
        cursor = "Touch Cursor", rotateLeft = "Touch Left", rotateRight = "Touch Right", slider = "Touch Slider",
    },
    stack { name = "Touch Canvas", active = false, padding = 12, Canvas { order = 4 },
        column { name = "Touch Panel", look = "bar", anchor = "bottom left", width = 200, padding = 12,
            stack { name = "Touch Pad", look = "card", height = 176,
                stack { name = "Touch Cursor", active = false, look = "step", anchor = "middle", width = 28, height = 28 } },
            row { pack = "apart", iconbutton { "Icons/left", name = "Touch Left" }, iconbutton { "Icons/right", name = "Touch Right" } },
            slider { name = "Touch Slider", value = 0.5 },
        },
        stack { name = "Touch Button", look = "bar", anchor = "top", width = 56, height = 56, padding = 12, picture { "Icons/menu", inked = true } },
    },
}
object "Achievements" { tag = "StoreArc", StoreArc {} }

-- What the interface lies on, from the back to the front.
local function canvas(name, order, padding, given, dialogs)
    local made = { Canvas { order = order, sheer = order < 0 }, Widget { padding = padding }, canvasScript { dialogs = dialogs } }
    for _, part in ipairs(given or {}) do made[#made + 1] = part end
    return object(name)(made)
end

canvas("CanvasOverlays", -1, 0)
canvas("CanvasRoomButtons", 0, 0, { roomButtonSpacing {} })
canvas("Canvas", 1, 0)
canvas("CanvasUI", 2, 16, {}, dialogCanvas)
canvas("CanvasTooltip", 3, 0, {
    stack { name = "Tooltip", active = false, look = "tooltip", padding = { 14, 10 }, anchor = "bottom left", maxWidth = 420, label {} },
})

main { roomSigns {}, mainScript {
    myCanvas_ = "Canvas", CanvasOverlays = "CanvasOverlays", CanvasRoomButtons_ = "CanvasRoomButtons", CanvasUI = "CanvasUI", CanvasTooltip = "CanvasTooltip",
    tooltipMain = "Tooltip", tooltipText = "Tooltip",
} }
