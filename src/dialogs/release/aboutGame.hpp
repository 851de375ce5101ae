#pragma once
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "games/gameMenuScripts.hpp"

// A family of dialogs about the one game that their opener has named.
class AboutGame : public Family {
public:
    void ShowCard() { ShowGame(Page()["Game"], Game()); }

protected:
    gameScript& Game() const { return *gmS_->selGameS_; }
    // How good a finished game of another studio is, in stars of five.
    static int StarsOf(const gameScript& game) { return int(game.wertungGesamt / 18); }

    Main<gameMenuScripts> gmS_;
};
