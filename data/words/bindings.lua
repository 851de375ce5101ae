-- Where the words of widgets.lua meet the game. What the player reads is written in English in the data files;
-- these functions give the components that show it in the player's language, or that make a panel a dialog.

-- For a label with this text; nil: the text stays as it is written.
function translation(text) return nil end

-- For a widget with this tooltip.
function tooltip(text) return Tooltip { text = text } end

-- For a panel that shows in these dialog states.
function dialog(states) return nil end

-- For the button that the back key presses.
function backkey() return nil end
