-- Words for the options: each names the setting that it shows.

function switch(text, setting) return toggle { text, name = setting, optionScript { setting = setting } } end
function dial(text, setting, atOnce)
    return row { label { text, width = 220 }, slider { name = setting, optionScript { setting = setting, atOnce = atOnce } } }
end

-- The buttons below a page of options.
function optionbuttons()
    return buttons { quiet { "Cancel", go "options", backkey() }, button { "OK", "OK" } }
end
