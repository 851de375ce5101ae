#pragma once
#include "engine/ui/widget.hpp"
#include "savegame/saveScript.hpp"

class mainScript;
class textScript;

// The pages on which the player saves, loads and deletes companies or leaves the game. A part of
// statistikScript, whose name the panels know them by. Each method is called every frame while its page is
// open, with an empty word, and with the word of a button when that is pressed.
class SaveDialogs {
public:
    // The captions and dates of the slots, as they were when a list was opened.
    void LoadSlotStrings();
    std::array<std::string, saveScript::slots> slotStrings, slotTimeStrings;
    // "Slot 3", or "Autosave".
    std::string SlotLabel(int slot) const;

    void GUI_Save_Game(std::string_view word);
    void GUI_Load_Game(std::string_view word);

    // Overwrite a slot?
    void GUI_Save_Game_Really(std::string_view word);
    WidgetList GUI_Save_Game_Really_Objects; // label, caption
    int saveSlotBuffer = 0;

    // Delete a slot? Delete all?
    void GUI_Save_Loeschen(std::string_view word);
    Ref<Widget> wl_saveSlot, wl_saveName;
    int saveSlotLoeschenBuffer = 0;
    void GUI_Wirklich_Alle_Saves_Loeschen(std::string_view word);

    // Back to the title? Out of the game?
    void GUI_Wirklich_Spiel_beenden(std::string_view word);
    void GUI_Wirklich_Back_To_Windows(std::string_view word);

private:
    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<saveScript> saveS_;
};
