/*
 * Turns the words of buttons and the keys into changes of the game's state. Tables tie each word
 * to its key, widget or dialog, and the methods look up an entry and act on it. Dialogs are opened
 * by writing the menu state, and while one is set, offers, speed keys and the main bar rest. The
 * view switches work all the same. At the end stand the lists of finished work, unlocks and
 * running games.
 */
#include "hud/hudButtons.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "company/states/contracts.hpp"
#include "company/states/office.hpp"
#include "company/states/options.hpp"
#include "company/states/refusals.hpp"
#include "company/states/staff.hpp"
#include "company/states/statistics.hpp"
#include "engine/input/input.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/ui.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/listScript.hpp"
#include "rooms/roomScript.hpp"
#include <algorithm>

// The two menu states at the end of a row belong together: the first opens the offers if a
// suitable room is found, the second tells the player that there is none.
const OfferButton offerButtons[4] = {
    {"contract_auftragsspiel", &monatsScript::amountAuftragsSpiele, Hud::contractGameButton,
     Hud::contractGameCount, RoomType::development, MenuState::contractGames, MenuState::noDevelopmentRoom},
    {"contract_programmierung", &monatsScript::amountAuftraegeProgrammierung, Hud::contractWorkButton,
     Hud::contractWorkCount, RoomType::development, MenuState::contractWork, MenuState::noDevelopmentRoom},
    {"contract_produktion", &monatsScript::amountAuftraegeProduktion, Hud::productionButton,
     Hud::productionCount, RoomType::production, MenuState::productionContracts, MenuState::noProductionRoom},
    {"publishings", &monatsScript::amountAuftraegePublishingAngebote, Hud::publishingButton,
     Hud::publishingCount, RoomType::office, MenuState::publishingOffers, MenuState::noOfficeForOffers},
};

// Options has no key here, so PressedKey passes it over. Escape reaches it by its word.
const MainButton mainButtons[7] = {
    {"RAUM", SDLK_F1, MenuState::roomCatalogue, Hud::roomsButton},
    {"OBJEKTE", SDLK_F2, MenuState::furnitureCatalogue, Hud::furnitureButton},
    {"PERSONAL", SDLK_F3, MenuState::staffMenu, Hud::staffButton},
    {"STATISTIK", SDLK_F4, MenuState::statistics, Hud::statisticsButton},
    {"IMMOBILIE", SDLK_F5, MenuState::properties, Hud::propertyButton},
    {"BANK", SDLK_F6, MenuState::bank, Hud::bankButton},
    {"OPTIONS", SDLK_UNKNOWN, MenuState::options, Hud::optionsButton},
};

namespace {
// The entry of a button table with this word, or none.
template <class Table> auto Find(const Table& table, std::string_view word) {
    // The result points into the table, so it is valid for as long as the table is.
    auto found =
        std::find_if(std::begin(table), std::end(table), [word](auto& entry) { return entry.word == word; });
    return found == std::end(table) ? nullptr : &*found;
}

// The entry whose key went down in this frame, or none. The last one counts. Keys do nothing for somebody who
// is writing a text.
template <class Table> auto PressedKey(const Table& table) {
    decltype(Find(table, "")) pressed = nullptr;
    for (auto& entry : table)
        if (entry.key != SDLK_UNKNOWN && !ui().focused() && input().pressed(entry.key)) pressed = &entry;
    return pressed;
}
} // namespace

// ---- The bars

void interfaceScript::PressBar(std::string_view button) {
    // Sounds for every press, even if an open dialog then holds the offer back.
    mS_->SoundKlick();
    if (const ViewSwitch* view = Find(viewSwitches, button)) {
        // A reference to the option inside mainScript, so turning it over changes the game at
        // once, and the new value is what gets saved.
        bool& on = (*mS_).*view->on;
        on = !on;
        preferences().set(view->word, int(on));
        preferences().save();
        if (view->on == &GameOptions::invisWalls) lS_->SetWallTransparent(on);
    } else if (const SpeedButton* speed = Find(speedButtons, button)) {
        mS_->gameSpeedOrg = speed->speed;
    } else if (const OfferButton* offer = Find(offerButtons, button)) {
        if (mS_->menuState == MenuState::none) OpenOffers(*offer);
    }
}

void interfaceScript::UseKeys() {
    // These keys need Shift. They stand before the menu test, so views can be switched while a
    // dialog is open.
    if (const ViewSwitch* view = PressedKey(viewSwitches); view && input().shiftHeld()) PressBar(view->word);

    if (mS_->menuState != MenuState::none) return;
    if (Pressed(SDLK_DELETE)) RemoveAllWorkIcons();
    if (const SpeedButton* speed = PressedKey(speedButtons)) SetSpeed(speed->speed);
    if (!Pressed(SDLK_SPACE)) return;
    // Space stops the time, and goes on at the speed that it stopped.
    if (mS_->gameSpeedOrg > 0) {
        spacePause_ = mS_->gameSpeedOrg;
        SetSpeed(0);
    } else {
        // Stopped at speed 3, the time goes on at 3, and the stored speed falls back to 0. If
        // something other than Space had stopped it, 0 is stored, and it goes on at 1.
        SetSpeed(std::max(1, std::exchange(spacePause_, 0)));
    }
}

// At once, where the buttons' choice shows in the next frame.
void interfaceScript::SetSpeed(int speed) {
    mS_->SoundKlick();
    mS_->gameSpeed = mS_->gameSpeedOrg = speed;
}

// ---- Offers

void interfaceScript::OpenOffers(const OfferButton& offer) {
    bool found = false;
    if (offer.roomType != RoomType::office) {
        // The search opens the dialog itself when it finds a room, so only the office branch has
        // to set the state.
        found = SearchFreeRoomForAuftrag(offer.dialog, offer.roomType);
    } else {
        // An office signs while it works.
        found = CountRooms(RoomType::office) > 0;
        if (found) mS_->menuState = offer.dialog;
    }
    if (!found) mS_->menuState = offer.refusal;
}

bool interfaceScript::SearchFreeRoomForAuftrag(int state, int roomType) {
    for (const roomScript& room : Rooms()) {
        // Takes the first room of the type without work. Dialog and room are set together, and
        // neither changes if no room is free.
        if (room.typ != roomType || room.IsOnWork()) continue;
        mS_->menuState = state;
        mS_->selectedRoomID = room.ID;
        return true;
    }
    return false;
}

// ---- The main bar

void interfaceScript::GUI_MainButtons(std::string_view button) {
    if (!mS_->InBuilding()) return;
    // Some dialogs answer themselves within a frame: the bar needn't flicker for them.
    framesOfDialog_ = mS_->menuState == MenuState::none ? 0 : framesOfDialog_ + 1;
    // In the first frame of a dialog the bar stays as it was, and from the second on it is hidden.
    // Presses and keys are ignored in both cases.
    if (framesOfDialog_ == 1) return;

    Widget& bar = interface_Objects[Hud::mainBar];
    const bool shown = framesOfDialog_ == 0 && !mS_->invisInterface;
    // Must come before show(), after which the bar would count as shown and never play its
    // opening.
    if (shown && !bar.shown()) bar.play("open");
    bar.show(shown);
    if (!shown) return;

    const MainButton* pressed = Find(mainButtons, button);
    if (!input().shiftHeld() && !input().ctrlHeld()) {
        // A key wins over a button pressed in the same frame.
        if (const MainButton* main = PressedKey(mainButtons)) pressed = main;
        // Read and cleared in one go, so a press of Escape acts once. It closes only one thing:
        // room options first, then the list of unlocks, and with neither open it calls up the
        // options dialog.
        if (std::exchange(key_esc, false)) {
            if (mS_->showRoomOptions) return roomScript::CloseAllOptions();
            if (interface_Objects[Hud::unlockSwitch].checked()) return ButtonUnlocks();
            pressed = Find(mainButtons, "OPTIONS");
        }
    }
    // A button that is disabled blocks its key as well.
    if (!pressed || !interface_Objects[pressed->button].interactable()) return;
    mS_->SoundKlick();
    mS_->menuState = pressed->dialog;
}

// ---- Icons of finished work, unlocks, running games

void interfaceScript::RemoveAllWorkIcons() {
    RemoveAllChilds(interface_Objects[Hud::workIcons]);
}

void interfaceScript::ButtonUnlocks() {
    Widget& list = interface_Objects[Hud::unlockSwitch];
    list.check(!list.checked());
}

void interfaceScript::RenderMyGames() {
    if (!mS_->myPanel_RenderMyGames) return;
    constexpr float away = 500;
    const float goal = mS_->ShowsOverlays() ? 0 : away;
    // The way left shrinks to nine tenths in each sixtieth of a second, whatever the frame rate:
    // from 500 towards 0 it is 450, then 405. Locked games skip this and stand at 0 at once.
    slidOut_ = mS_->lockGames ? 0 : goal + (slidOut_ - goal) * std::pow(0.9f, 60 * seconds_);
    // The shrinking alone would hardly ever arrive, so the last half unit is jumped. The strip
    // then rests, and the test below spares it a new layout in each frame.
    if (std::abs(slidOut_ - goal) < 0.5f) slidOut_ = goal;
    Widget& strip = *mS_->myPanel_RenderMyGames;
    if (strip.padding.left == slidOut_) return;
    strip.padding.left = slidOut_;
    // The opposite amount on the right moves the content aside without making it narrower.
    strip.padding.right = -slidOut_;
    strip.changed();
}
