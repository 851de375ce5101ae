/*
 * Turns the words of the buttons on the save, load, delete and leave pages into a new menuState
 * and the saving, deleting or leaving that goes with it. The questions about one slot learn which
 * it is from saveSlotBuffer or saveSlotLoeschenBuffer, which the row buttons fill before they open
 * the page. The lists show captions from slotStrings, so these are read again after a deletion.
 */
#include "savegame/saveDialogs.hpp"
#include "controller/mainScript.hpp"
#include "engine/input/screen.hpp"
#include "savegame/saveStates.hpp"
#include "text/textScript.hpp"

void SaveDialogs::LoadSlotStrings() {
    for (int slot = 0; slot < saveScript::slots; ++slot) {
        slotStrings[size_t(slot)] = saveS_->LoadSlot(slot);
        slotTimeStrings[size_t(slot)] = saveS_->LoadSavedate(slot);
    }
}

std::string SaveDialogs::SlotLabel(int slot) const {
    // With the autosave at index 6, index 5 is shown as 6 and index 7 as 7, so the numbers run on
    // without a gap.
    if (slot == saveScript::autosave) return tS_->text[528];
    // The autosave stands between the sixth and the seventh and has no number.
    return tS_->text[527] + " " + std::to_string(slot < saveScript::autosave ? slot + 1 : slot);
}

void SaveDialogs::GUI_Save_Game(std::string_view word) {
    if (word == "ALLE") mS_->menuState = SaveState::deleteAll;
}

void SaveDialogs::GUI_Load_Game(std::string_view word) {
    if (word == "EXIT") mS_->menuState = mS_->InBuilding() ? SaveState::options : MenuState::title;
}

void SaveDialogs::GUI_Save_Game_Really(std::string_view word) {
    GUI_Save_Game_Really_Objects[0].text(SlotLabel(saveSlotBuffer));
    GUI_Save_Game_Really_Objects[1].text(saveS_->LoadSlot(saveSlotBuffer));
    if (word == "NEIN") mS_->menuState = SaveState::saveList;
    if (word == "JA") {
        // Must come before SaveBuffer, which sets menuState to notSaved when it fails; the other
        // way round that message would be lost.
        mS_->menuState = MenuState::none;
        saveS_->SaveBuffer(saveSlotBuffer);
    }
}

void SaveDialogs::GUI_Save_Loeschen(std::string_view word) {
    wl_saveSlot->text(SlotLabel(saveSlotLoeschenBuffer));
    wl_saveName->text(saveS_->LoadSlot(saveSlotLoeschenBuffer));
    // The calls of every frame, with their empty word, end here. Without this the page would close
    // as soon as it opened.
    if (word != "JA" && word != "NEIN") return;
    if (word == "JA") {
        saveS_->DeleteSave(saveSlotLoeschenBuffer);
        LoadSlotStrings();
    }
    // menuState still tells from which list the question was asked, so it is read before it is
    // overwritten.
    bool loading = mS_->menuState == SaveState::deleteFromLoadList;
    mS_->menuState = loading ? SaveState::loadList : SaveState::saveList;
}

void SaveDialogs::GUI_Wirklich_Alle_Saves_Loeschen(std::string_view word) {
    if (word != "JA" && word != "NEIN") return;
    if (word == "JA") {
        for (int slot = 0; slot < saveScript::slots; ++slot)
            saveS_->DeleteSave(slot);
        // The loop goes over the slots of the lists only; the hand-over file is named separately.
        saveS_->DeleteSave(saveScript::handOver);
        LoadSlotStrings();
    }
    mS_->menuState = SaveState::saveList;
}

void SaveDialogs::GUI_Wirklich_Spiel_beenden(std::string_view word) {
    // The page serves two callers, and "NEIN" goes back to the one it was opened from.
    if (word == "NEIN")
        mS_->menuState =
            mS_->menuState == SaveState::leaveBankrupt ? SaveState::bankrupt : SaveState::options;
    if (word == "JA") {
        mS_->menuState = MenuState::none;
        world().loadScene("sceneMain");
    }
}

void SaveDialogs::GUI_Wirklich_Back_To_Windows(std::string_view word) {
    if (word == "NEIN") mS_->menuState = SaveState::options;
    if (word == "JA") screen().quit = true;
}
