#pragma once
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"
#include "games/gameScript.hpp"
#include "games/newGameScript.hpp"
#include "rooms/roomScript.hpp"

// A family of dialogs about the game that the player is designing.
class Designing : public Family {
protected:
    gameScript& Project() const { return *ngS_->gS_; }
    void ShowCosts() const;

    // Any will do; so far, each building comes with the boss's.
    static bool ExistAnChefbuero() { return CountRooms(RoomType::office) > 0; }
    // What the studio hasn't got yet is bought in an office.
    void GoShopping(int shop, int refusal) const { Open(ExistAnChefbuero() ? shop : refusal); }

    // The four `platformslots` of the open dialog, and the button that leads to more dev kits.
    void PlatformSlots_Init() const;
    void PlatformSlots(Word word, int picker, int refusal) const;

    // Its `focussliders` and `languagetiles`: as they stand at first, and what the player makes of them.
    void FocusAndLanguages_Init();
    void FocusAndLanguages(Word word);
    virtual std::array<int, 4>& Weights() { return ngS_->weights; } // where those sliders stand

    Main<newGameScript> ngS_;
};
