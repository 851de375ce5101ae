main { saveDialogScript {} }

local function slots()
    return gallery { listrow { align = "middle", padding = { 12, 0, 0, 0 },
        label { name = "Label", width = 130, letters = "strong", oneLine = true },
        label { name = "Company", grow = 1 }, note { name = "Date", width = 150 },
        quiet { "Delete", name = "Delete", minWidth = 90 },
    } }
end
panel "Save Game" { states = "saveList", title = "Save game", width = 1120, slots(), buttons { quiet { "Delete all", "ALLE" } }, cancel "EXIT" }
panel "Load Game" { states = "loadList", title = "Load game", width = 1120, slots(), cancel "EXIT" }

local function slot() return card { label { name = "Label", letters = "strong" }, label { name = "Company" } } end
question "Overwrite Save" { states = "overwriteSave", title = "Overwrite this save?", width = 620, slot() }
question "Delete Save" { states = { "deleteFromLoadList", "deleteFromSaveList" }, title = "Delete this save?", yesLook = "danger", width = 620, slot() }
question "Delete All Saves" { states = "deleteAllSaves", title = "Delete all saves?", yesLook = "danger" }

local unsaved = "What you haven't saved is lost."
question "Leave Game" { states = { "leaveGame", "leaveBankrupt" }, title = "Leave this game?", note(unsaved) }
question "Load Save" { states = "leaveForSave", title = "Load game", yes = "OK", no = "Cancel", width = 620, slot(), note(unsaved) }
-- In front of all else, since the cross of the window asks it at any moment.
question "Quit Game" { states = "quitGame", parent = "CanvasTooltip", title = "Quit the game?", note(unsaved) }
