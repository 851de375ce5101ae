#pragma once
#include "business/warehouse.hpp"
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
    // What the studio must still build if it wants to sell copies of the game by itself.
    void ShowNeeds() const {
        const bool copies = Game().typ != GameType::f2p && mS_->freischaltungRoomProduktion;
        const std::string needs = copies ? NeededForCopies() : "";
        Page()["Needs"].text(Labelled(Caption("To sell copies yourself, you still need"), needs));
        Page()["Needs"].show(!needs.empty());
    }
    // When it comes out, by the slider of a page that asks for it.
    void TakeDelay() const {
        Game().wochen_bis_veroeffentlicht = int(Page()["Delay Slider"].value());
        Page()["Delay"].text(Weeks(Game().wochen_bis_veroeffentlicht));
    }
    // How good a finished game of another studio is, in stars of five.
    static int StarsOf(const gameScript& game) { return int(game.wertungGesamt / 18); }

    Main<gameMenuScripts> gmS_;
};
