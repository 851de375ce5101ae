-- Where the words of widgets.lua meet the game. What the player reads is written in English in the data files;
-- these functions give the components that show it in the player's language, or that make a panel a dialog.

-- For a label with this text, or a text input with this prompt.
function translation(text) return setTextScript { english = text } end

-- For a widget with this tooltip.
function tooltip(text) return tooltipScript { english = text } end

-- For a panel that shows in this dialog state, or in these. `joypad` is false where the arrows move the view. One
-- that should be seen `whole` is shown smaller where it would have to scroll.
function dialog(states, joypad, whole)
    return menuScript { states = type(states) == "table" and states or { states }, joypad = joypad ~= false, whole = whole }
end

-- For the button that has the focus when its panel opens, and for a list whose rows can have it.
function leading() return firstFocus {} end
function following() return ScrollRectEnsureVisible { Snap = true } end

-- Where such panels lie.
dialogCanvas = "Dialogs"

-- What a button calls that has only a word: the dialog of its panel gets it.
function answer(word) return { "menuScript.Answer", word } end

-- For a button that does nothing but open the dialog of this state.
function go(state) return leadsTo { state = state } end

-- For the button that the back key presses.
function backkey() return cancelScript {} end
