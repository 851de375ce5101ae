/*
 * Fills the rows of the save lists and acts on their clicks. When a row starts, it hooks Action to
 * its widget and has the captions read anew; from then on its step copies them to the screen or
 * sets whether it can be clicked. Action either does the work at once or stores the slot in the
 * statistikScript and opens a page that asks first.
 */
#include "savegame/saveRows.hpp"
#include "controller/logicScript.hpp"
#include "controller/mainScript.hpp"
#include "engine/store/preferences.hpp"
#include "frontend/startmenuScript.hpp"
#include "savegame/saveStates.hpp"
#include "statistics/statistikScript.hpp"

static const auto saving = component<savegameButton>().data<&savegameButton::slot>();
static const auto loading = component<loadgameButton>().data<&loadgameButton::slot>();
static const auto deleting = component<deleteSaveButton>().data<&deleteSaveButton::slot>();

namespace {

// The row's object must have a Widget, which is used without a check. The handler keeps a
// reference to the row, so the row has to live as long as its widget can be clicked.
template <class Row> Widget& Begin(Row& row, statistikScript& pages) {
    Widget& widget = *row.object().template get<Widget>();
    widget.onClick([&row] { row.Action(); });
    pages.LoadSlotStrings();
    return widget;
}

void ShowSlot(const Component& row, const statistikScript& pages, int slot) {
    Widget& widget = *row.object().get<Widget>();
    widget.part("Text_Savename").text(pages.slotStrings.at(size_t(slot)));
    widget.part("Text_Savedate").text(pages.slotTimeStrings.at(size_t(slot)));
}

// There is nothing to load or to delete in an empty slot.
bool IsTaken(const statistikScript& pages, int slot) {
    // Captions for outdated and corrupted files count as taken too, so such files can still be
    // deleted, and a click on them in the load list leads to an explanation.
    return pages.slotStrings.at(size_t(slot)) != saveScript::empty;
}

} // namespace

void savegameButton::start() {
    Begin(*this, *sS_).part("Text_Savegame").text(sS_->SlotLabel(slot));
}

void savegameButton::step(float) {
    if (mS_->menuState == SaveState::saveList) ShowSlot(*this, *sS_, slot);
}

void savegameButton::Action() {
    // Set first, because SaveBuffer may replace it with notSaved, and the question about
    // overwriting replaces it as well.
    mS_->menuState = MenuState::none;
    if (sS_->slotStrings.at(size_t(slot)) == saveScript::empty) {
        saveS_->SaveBuffer(slot);
    } else {
        sS_->saveSlotBuffer = slot;
        mS_->menuState = SaveState::overwrite;
    }
}

void loadgameButton::start() {
    Begin(*this, *sS_).part("Text_Savegame").text(sS_->SlotLabel(slot));
}

void loadgameButton::step(float) {
    if (mS_->menuState != SaveState::loadList) return;
    ShowSlot(*this, *sS_, slot);
    object().get<Widget>()->interactable(IsTaken(*sS_, slot));
}

// The captions sort out the plain cases. CheckSlot, which reads the file and has every record
// family check it, comes last, and also catches a file that changed since the list was opened.
void loadgameButton::Action() {
    const std::string& caption = sS_->slotStrings.at(size_t(slot));
    if (caption == saveScript::empty) return;
    if (caption == saveScript::outdated) return Refuse(SaveState::outdated);
    if (caption == saveScript::corrupted || !saveS_->CheckSlot(slot)) return Refuse(SaveState::corrupted);
    preferences().set("tutorialDeaktivieren", 1); // whoever has a company knows how it goes
    lS_->LoadOldGame(slot);
}

void loadgameButton::Refuse(int errorState) {
    // Must be stored before menuState changes, or the page that the player came from would be
    // forgotten.
    startmenuScript_->menuStateOld = mS_->menuState;
    mS_->menuState = errorState;
}

void deleteSaveButton::start() {
    Begin(*this, *sS_);
}

void deleteSaveButton::step(float) {
    object().get<Widget>()->interactable(IsTaken(*sS_, slot));
}

void deleteSaveButton::Action() {
    if (!IsTaken(*sS_, slot)) return;
    // GUI_Save_Loeschen reads this slot, and tells from the state set below to which list it
    // returns. On any other page menuState stays as it is.
    sS_->saveSlotLoeschenBuffer = slot;
    if (mS_->menuState == SaveState::loadList)
        mS_->menuState = SaveState::deleteFromLoadList;
    else if (mS_->menuState == SaveState::saveList)
        mS_->menuState = SaveState::deleteFromSaveList;
}
