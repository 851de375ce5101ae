-- Words for the options: each names the setting that it shows.

function switch(text, setting) return toggle { text, optionScript { setting = setting } } end
function dial(text, setting, atOnce)
    return row { label { text, width = 220 }, slider { optionScript { setting = setting, atOnce = atOnce } } }
end

-- The buttons below a page of options.
function optionbuttons(method)
    return buttons { quiet { "Cancel", "startmenuScript.SetMenuState", 209, backkey() }, button { "OK", method, "OK" } }
end
