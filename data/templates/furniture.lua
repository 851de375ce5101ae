-- What goes with furniture. The pieces themselves are in data/tables/furniture.lua.

template "Furniture Mark" { object "Mark" { layer = 22, ModelView { model = "PreviewFloor", shadow = false } } }

template "Press Bar" { stack { name = "Press Bar", look = "tag", anchor = "bottom", width = 64, padding = 4, bar { height = 8 } } }
