/*
 * Reads what the save slots contain, shows them for saving or loading, and asks before anything is
 * overwritten, deleted or left behind. The texts in slotStrings also carry the state of a slot,
 * because empty, outdated and corrupted are special values of them. A click that needs a question
 * first puts its slot into one of the two buffers, and the question reads it from there when it is
 * answered.
 */
#include "company/states/office.hpp"
#include "company/states/options.hpp"
#include "company/states/refusals.hpp"
#include "company/states/title.hpp"
#include "dialogs/family.hpp"
#include "engine/input/screen.hpp"
#include "hud/interruption.hpp"
#include "savegame/saveScript.hpp"

// Where the player saves, loads and deletes companies, or leaves the game.
class saveDialogScript : public Family {
public:
    // Both lists show the slots as they are when the list opens.
    void LoadSlotStrings() {
        for (int slot = 0; slot < saveScript::slots; ++slot) {
            slotStrings[slot] = saveS_->LoadSlot(slot);
            slotTimeStrings[slot] = saveS_->LoadSavedate(slot);
        }
        const bool saving = In(MenuState::saveList);
        // Deleting everything is possible as soon as one slot isn't empty. The button is touched
        // only in the list for saving.
        if (saving)
            page["ALLE"].interactable(std::ranges::count(slotStrings, saveScript::empty) < saveScript::slots);
        Ranked(page["List"], Numbers(saveScript::slots))
            .click([this, saving](int slot) { saving ? Save(slot) : Load(slot); })
            .click("Delete",
                   [this](int slot) {
                       saveSlotLoeschenBuffer = slot;
                       Open(MenuState::deleteFromLoadList);
                   })
            .show([this, saving](Row row, int slot) {
                row["Label"].text(SlotLabel(slot));
                row["Company"].text(Caption(slotStrings[slot]));
                row["Date"].text(slotTimeStrings[slot]);
                // When saving, an empty slot can be clicked as well; when loading, only a taken
                // one.
                row->interactable(saving || IsTaken(slot));
                row["Delete"].interactable(IsTaken(slot));
            });
    }

    void GUI_Save_Game(Word word) {
        if (word == "ALLE") Open(MenuState::deleteAllSaves);
        if (word == "EXIT") Back();
    }
    void GUI_Load_Game(Word word) {
        // The list can be reached with or without a running company, so the way out is chosen here
        // instead of using Back().
        if (word == "EXIT") Open(mS_->InBuilding() ? MenuState::options : MenuState::title);
    }

    void GUI_Save_Game_Really(Word word) {
        ShowSlot(saveSlotBuffer);
        if (word == "JA") Write(saveSlotBuffer);
    }
    void GUI_Save_Loeschen(Word word) {
        ShowSlot(saveSlotLoeschenBuffer);
        if (word == "JA") saveS_->DeleteSave(saveSlotLoeschenBuffer);
    }
    void GUI_Wirklich_Alle_Saves_Loeschen(Word word) {
        if (word != "JA") return;
        for (int slot = 0; slot < saveScript::slots; ++slot)
            saveS_->DeleteSave(slot);
        // This save isn't reached by the loop over the slots, so it is deleted by itself.
        saveS_->DeleteSave(saveScript::handOver);
    }

    void GUI_Wirklich_Spiel_beenden(Word word) {
        if (word != "JA") return;
        Close();
        world().loadScene("sceneMain");
    }
    // A running company is left for the one in the slot.
    void GUI_Load_Game_Really(Word word) {
        ShowSlot(saveSlotBuffer);
        if (word == "JA") lS_->LoadOldGame(saveSlotBuffer);
    }
    void GUI_Wirklich_Back_To_Windows(Word word) {
        // If an interruption was ended, that already settles the "NEIN", and going back as well
        // would be one step too many.
        if (word == "NEIN" && !EndInterruption()) Back();
        if (word == "JA") screen().quit = true;
    }

private:
    // Outdated and corrupted saves count as taken. They can therefore be deleted, and clicking one
    // in the list for loading leads to an explanation.
    bool IsTaken(int slot) const { return slotStrings[slot] != saveScript::empty; }

    // The autosave stands between the sixth and the seventh and has no number.
    std::string SlotLabel(int slot) const {
        if (slot == saveScript::autosave) return Caption("Autosave");
        // With the autosave at index 6, index 5 becomes "Slot 6" and index 7 becomes "Slot 7", so
        // the numbers run on without a gap.
        return Caption("Slot") + " " + std::to_string(slot < saveScript::autosave ? slot + 1 : slot);
    }

    void ShowSlot(int slot) {
        page["Label"].text(SlotLabel(slot));
        page["Company"].text(Caption(slotStrings[slot]));
    }

    // Another running game may have taken it meanwhile.
    void Save(int slot) {
        // Only this slot is read again, and the fresh text decides between writing at once and
        // asking. The question then shows the fresh text too.
        slotStrings[slot] = saveS_->LoadSlot(slot);
        if (!IsTaken(slot)) return Write(slot);
        saveSlotBuffer = slot;
        Open(MenuState::overwriteSave);
    }
    void Write(int slot) {
        Close();
        saveS_->SaveBuffer(slot);
    }

    void Load(int slot) {
        // The order picks the message: an outdated save is reported as such before CheckSlot()
        // gets a chance to call it corrupted.
        if (slotStrings[slot] == saveScript::outdated) return Open(MenuState::saveOutdated);
        if (slotStrings[slot] == saveScript::corrupted || !saveS_->CheckSlot(slot))
            return Open(MenuState::saveCorrupted);
        // Without a running company there is nothing to lose, so the save is loaded without a
        // question.
        if (!mS_->InBuilding()) return lS_->LoadOldGame(slot);
        saveSlotBuffer = slot;
        Open(MenuState::leaveForSave);
    }

    Page page;
    std::array<std::string, saveScript::slots> slotStrings, slotTimeStrings;
    int saveSlotBuffer = 0, saveSlotLoeschenBuffer = 0; // to be overwritten or loaded, to be deleted
    Main<saveScript> saveS_;
};

using S = saveDialogScript;
using namespace MenuState;
// Deleting a slot and leaving the game are each registered for two states, so that one handler can
// serve questions asked from different places.
static const auto known =
    family<S>()
        .dialog<&S::GUI_Save_Game, &S::LoadSlotStrings>({{saveList, options}})
        .dialog<&S::GUI_Load_Game, &S::LoadSlotStrings>({{loadList, options}})
        .question<&S::GUI_Save_Game_Really>({{overwriteSave, saveList}})
        .question<&S::GUI_Save_Loeschen>({{deleteFromLoadList, loadList}, {deleteFromSaveList, saveList}})
        .question<&S::GUI_Wirklich_Alle_Saves_Loeschen>({{deleteAllSaves, saveList}})
        .question<&S::GUI_Wirklich_Spiel_beenden>({{leaveGame, options}, {leaveBankrupt, bankrupt}})
        .question<&S::GUI_Load_Game_Really>({{leaveForSave, loadList}})
        .dialog<&S::GUI_Wirklich_Back_To_Windows>({{quitGame, options}});
