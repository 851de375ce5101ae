/*
 * Closes the game at once outside a building; inside one, it opens the question unless already
 * open.
 */
#include "frontend/quitting.hpp"
#include "company/mainScript.hpp"
#include "company/states/options.hpp"
#include "engine/input/screen.hpp"
#include "hud/interruption.hpp"

void AskToQuit() {
    const Main<mainScript> mS_;
    if (!mS_ || !mS_->InBuilding())
        screen().quit = true;
    else if (mS_->menuState != MenuState::quitGame)
        Interrupt(MenuState::quitGame);
}
