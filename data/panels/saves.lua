-- Where companies are saved, loaded and deleted, and what is asked before somebody leaves.

local function slots(makeRow)
    local rows = { columns = 1 }
    for slot = 0, 11 do
        rows[#rows + 1] = row {
            gap = 8,
            listrow {
                grow = 1, makeRow { slot = slot },
                label { name = "Text_Savegame", width = 130, letters = "strong", oneLine = true },
                label { name = "Text_Savename", grow = 1 },
                note { name = "Text_Savedate", width = 150 },
            },
            quiet { "Delete", minWidth = 90, deleteSaveButton { slot = slot } },
        }
    end
    return list(rows)
end

panel "Save Game" {
    states = 78, title = "Save game", width = 1120,
    slots(savegameButton),
    buttons { quiet { "Delete all", "statistikScript.GUI_Save_Game", "ALLE" } },
    cancel { "startmenuScript.SetMenuState", 209 },
}

panel "Load Game" {
    states = 79, title = "Load game", width = 1120,
    slots(loadgameButton),
    cancel { "statistikScript.GUI_Load_Game", "EXIT" },
}

-- The back key says no.
local function answers(method)
    return buttons { quiet { "No", method, "NEIN", backkey() }, button { "Yes", method, "JA" } }
end

panel "Overwrite Save" {
    states = 100, title = "Overwrite this save?", width = 620, widgets = "statistikScript.GUI_Save_Game_Really_Objects",
    card { label { at = 0, letters = "strong" }, label { at = 1 } },
    answers "statistikScript.GUI_Save_Game_Really",
}

panel "Delete Save" {
    states = { 151, 152 }, title = "Delete this save?", width = 620,
    card { label { name = "Deleted Slot", letters = "strong" }, label { name = "Deleted Company" } },
    answers "statistikScript.GUI_Save_Loeschen",
}

panel "Delete All Saves" {
    states = 260, title = "Delete all saves?", width = 520,
    answers "statistikScript.GUI_Wirklich_Alle_Saves_Loeschen",
}

panel "Leave Game" {
    states = { 80, 135 }, title = "Leave this game?", width = 520,
    answers "statistikScript.GUI_Wirklich_Spiel_beenden",
}

panel "Quit Game" {
    states = 259, title = "Quit the game?", width = 520,
    answers "statistikScript.GUI_Wirklich_Back_To_Windows",
}

main { saveScript {}, statistikScript { wl_saveSlot = "Deleted Slot", wl_saveName = "Deleted Company" } }
