-- The look of the whole interface: warm paper, dark ink, one calm colour for what can be done.
-- Letters keep a contrast of 4.5 to what they stand on. "warm" and "sun" are too light for them.

colors {
    ink = "#3a3342", muted = "#5e5568", light = "#ffffff",
    paper = "#fdf8f0", sand = "#f3eadd", line = "#e4d8c6",
    accent = "#1a796e", track = "#ded3c3", shadow = "#3a281c38",
    warm = "#e9785a", sun = "#f2b84b", good = "#1b6e3c", bad = "#ad3326",
}

-- The first are the ordinary letters.
letters { "body", size = 18 }
letters { "small", size = 15, color = "muted" }
letters { "caption", size = 14 }
letters { "tiny", size = 13, bold = true }
letters { "strong", like = "body", bold = true }
letters { "title", size = 26, bold = true, spacing = 1.2 }
letters { "huge", size = 40, bold = true, spacing = 1.1 }
letters { "logo", size = 64, bold = true, spacing = 1.05 }
letters { "advice", size = 16, spacing = 1.15 }
letters { "lead", size = 21 }
letters { "quote", size = 22, bold = true, color = "bad", spacing = 1.2 }

surface { "panel", fill = "paper", radius = 22, shadow = 36, ink = "ink" }
surface { "backdrop", fill = "paper", ink = "ink" }
surface { "bar", fill = "paper", radius = 16, shadow = 16, ink = "ink" }
surface { "card", fill = "sand", radius = 14, ink = "ink" }
surface { "step", fill = "accent", radius = 14, ink = "light" }
surface { "letter", fill = "#fffdf4", radius = 3, border = "#d9c9a3", borderWidth = 1, shadow = 6, ink = "#27406b" }
-- The tutorial.
surface { "advice", fill = "#fdeab8", radius = 16, shadow = 16, border = "sun", borderWidth = 2, ink = "ink" }
surface { "highlight", fill = "#f2b84b24", radius = 16, border = "#f08a1c", borderWidth = 5, sheer = true }
-- The awards night.
surface { "stage", fill = "#4a1626", radius = 22, shadow = 36, border = "#d9a94b", borderWidth = 3, ink = "light" }
surface { "envelope", fill = "#2f0d18", radius = 12, ink = "light" }
-- The games magazine.
surface { "page", fill = "light", radius = 6, shadow = 36, ink = "ink" }
surface { "masthead", fill = "#b9372a", ink = "light" }
surface { "scores", fill = "sand", ink = "ink" }
surface { "rule", fill = "ink" }
surface { "prize", fill = "#f8dc9c", radius = 22, border = "#d9a94b", borderWidth = 2, shadow = 8, ink = "ink" }
surface { "field", fill = "light", radius = 12, border = "line", borderWidth = 2, ink = "ink", off = "sand" }
surface { "photo", fill = "#cfe2f2", radius = 10, sheer = true }
surface { "line", fill = "line" }
surface { "tooltip", fill = "#3a3342f2", radius = 10, shadow = 14, ink = "light", sheer = true }

surface { "button", fill = "accent", over = "#1e8276", pressed = "#14635a", off = "#d5cdc0",
          radius = 14, shadow = 6, ink = "light", inkOff = "#746c60" }
surface { "quiet", like = "button", fill = "#ece1d0", over = "#f4eadb", pressed = "#ddd0bc", off = "#f6efe4", ink = "ink", shadow = 0 }
surface { "danger", like = "button", fill = "#b9472a", over = "#c34f32", pressed = "#9e3b21" }
surface { "light", like = "button", fill = "paper", over = "#ffffff", pressed = "#efe5d5", off = "#f3ecdf", ink = "ink" }
surface { "plain", like = "light", shadow = 0 }
surface { "chosen", like = "quiet", fill = "#d5ebe4", over = "#dff1eb", pressed = "#c5e2d9", off = "#d5ebe4", border = "accent", borderWidth = 2, inkOff = "ink" }
-- On the bars over a building; the game tints the dots.
surface { "dot", fill = "light", radius = 4 }
surface { "sales", fill = "accent", radius = 2 }
surface { "count", fill = "#c34f32", radius = 10, ink = "light" }
surface { "seal", fill = "paper", radius = 14, ink = "ink", sheer = true }
surface { "band", fill = "#2a9d8f30", border = "accent", borderWidth = 2, radius = 4, sheer = true }

-- Signs and messages that hang over the building let the pointer through.
surface { "message", like = "bar", sheer = true }
surface { "tag", fill = "#fdf8f0e8", radius = 10, ink = "ink", sheer = true }
surface { "stalk", fill = "paper", sheer = true }
surface { "row", fill = "#ffffff00", over = "#f6eddf", pressed = "#ece0cd", radius = 10, ink = "ink", off = "#ffffff00",
          inkOff = "muted" }

animation { "open", seconds = 0.16, alpha = { 0, 1 }, scale = { 0.94, 1.015, 1 } }
animation { "attention", seconds = 1.1, loop = true, scale = { 1, 1.05, 1 } }
animation { "beckon", seconds = 1.1, loop = true, scale = { 1, 1.2, 1 } }
animation { "breathe", seconds = 2.4, loop = true, scale = { 1, 1.025, 1 } }
animation { "glow", seconds = 1.1, loop = true, alpha = { 1, 0.45, 1 } }
animation { "blink", seconds = 0.9, loop = true, alpha = { 1, 0.25, 1 } }
animation { "slide", seconds = 0.35, x = { 320, 40, 0 }, alpha = { 0, 0.8, 1 } }
